import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { credentialsSchema } from '#main/data/shared/account.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

/** The `exports` namespace. */
export function createExportsProcedures() {
  return {
    setJazzCredentials: procedure.input(credentialsSchema).handler(async ({ input }) => {
      await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(input)));
      return { success: true };
    }),
  };
}
