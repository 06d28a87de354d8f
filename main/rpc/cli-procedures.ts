import { z } from 'zod';
import { procedure } from '#main/rpc/procedure.ts';
import { getCliStatus, setCliEnabled } from '#main/rpc/scripts/cli-access.ts';

/** The `cli` namespace, for pages alone: no script decides whether scripts may reach the program. */
export function createCliProcedures() {
  return {
    getStatus: procedure.handler(() => getCliStatus()),

    setEnabled: procedure
      .input(z.object({ enabled: z.boolean() }))
      .handler(({ input: { enabled }, context: { cliServerControl } }) => setCliEnabled(enabled, cliServerControl)),
  };
}
