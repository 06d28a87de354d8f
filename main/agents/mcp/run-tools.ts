import { Effect } from 'effect';
import { z } from 'zod';
import { runIntegration } from '#main/actions/integrations/run-integration.ts';
import { describeRun, findStepState } from '#main/actions/integrations/run-states.ts';
import {
  defineMcpTool,
  findIntegration,
  integrationIdParameter,
  MCPOrgContext,
} from '#main/agents/mcp/define-mcp-tool.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { isoDayFormat } from '#main/plugin-format/iso-day.ts';
import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import { runModeFormat } from '#main/plugin-format/run-request.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';

const breakpointFormat = z.array(
  z.object({ index: z.number(), length: z.number(), type: z.enum(['step', 'iteration']) }),
);

export const runTools = [
  defineMcpTool({
    name: 'integrations_run',
    description:
      'Run a connected integration to sign in, check authentication, configure options, or collect documents.',
    parameters: {
      integrationId: integrationIdParameter,
      mode: runModeFormat,
      keepBrowserOpen: z
        .boolean()
        .default(true)
        .describe('Keep the browser open after the run so MCP tools can continue to interact'),
      breakpoint: breakpointFormat.optional(),
      startDate: isoDayFormat
        .optional()
        .describe('Only collect documents from this date (YYYY-MM-DD). Defaults to the organization start date.'),
    },
    describeProgress: ({ integrationId }) =>
      PluginStatusHandler.use((handler) =>
        Effect.succeed(`${countNewDocuments(handler.getStateRaw(integrationId))} new documents so far`),
      ),
    operation: Effect.fnUntraced(
      function* ({ integrationId, ...request }) {
        const { orgId } = yield* MCPOrgContext;
        const instance = yield* findIntegration(integrationId);
        const archived = isPluginInstanceArchived(instance) || undefined;
        const outcome = yield* runIntegration(instance, { ...request, orgId, caller: 'mcp', devMode: true });
        const { result, summary, error } = outcome;
        const message = result === 'paused' ? 'Breakpoint hit. Use debug_continue to resume execution.' : undefined;
        return { success: true, archived, result, summary, error, message };
      },
      Effect.catchTags({
        PluginRunError: ({ message: error }) => Effect.succeed({ success: false, result: 'error' as const, error }),
        PluginDevError: ({ message: error }) => Effect.succeed({ success: false, result: 'error' as const, error }),
      }),
    ),
  }),

  defineMcpTool({
    name: 'debug_continue',
    description: 'Resume execution from a breakpoint',
    parameters: { integrationId: integrationIdParameter },
    operation: Effect.fnUntraced(function* ({ integrationId }) {
      yield* findIntegration(integrationId);
      const run = runningInstances.get(integrationId);
      if (!run) return { success: false, message: 'No integration currently running or paused' };
      yield* run.debuggerNext;
      return { success: true, message: 'Plugin execution resumed' };
    }),
  }),

  defineMcpTool({
    name: 'debug_state',
    description: 'Get the state summary of the current integration run',
    parameters: { integrationId: integrationIdParameter },
    operation: Effect.fnUntraced(
      function* ({ integrationId }) {
        const { orgId } = yield* MCPOrgContext;
        const { plugin, summary } = yield* describeRun(orgId, integrationId);
        return summary ?? (plugin ? 'No plugin state available' : 'Plugin not found');
      },
      (answer, { integrationId }) =>
        Effect.catchTag(answer, 'PluginDevError', () => Effect.succeed(`Integration ${integrationId} not found`)),
    ),
  }),

  defineMcpTool({
    name: 'debug_step_state',
    description: 'Get internal state at a specific step path. Includes the full state up to that step.',
    parameters: {
      integrationId: integrationIdParameter,
      stepPath: z.string().describe('The path of the executed step, e.g., "s-0" or "s-1/if-true/s-2"'),
    },
    operation: Effect.fnUntraced(function* ({ integrationId, stepPath }) {
      yield* findIntegration(integrationId);
      const found = yield* findStepState(integrationId, stepPath);
      if (!found) return 'No plugin state available';
      const { step, stepIds } = found;
      const some = stepIds.slice(0, 20).join(', ');
      return step ?? `No step for stepPath found. Available steps (${stepIds.length}): ${some}`;
    }),
  }),
];
