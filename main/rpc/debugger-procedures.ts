import { z } from 'zod';
import { runStepInWindow } from '#main/plugins/run-step-in-window.ts';
import { stepDepthFormat } from '#main/plugins/shared/step-depth.ts';
import { stepFormat } from '#main/plugins/shared/step-format.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

/** The `debugger` namespace: for those who develop a plugin in the tab of its integration. */
export function createDebuggerProcedures() {
  return {
    runInWindow: procedure
      .input(
        z.object({
          pluginId: z.string(),
          instanceId: z.string(),
          browserContextId: z.string().optional(),
          step: stepFormat,
          depth: stepDepthFormat.optional(),
          state: z.record(z.string(), z.unknown()).optional(),
        }),
      )
      .handler(({ input }) => runMain(runStepInWindow(input))),
  };
}
