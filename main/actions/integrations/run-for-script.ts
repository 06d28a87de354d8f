import { Effect } from 'effect';
import { findInstance } from '#main/actions/integrations/plugin-instances.ts';
import { runIntegration, type RunOutcome, type RunRequest } from '#main/actions/integrations/run-integration.ts';

interface ScriptRunRequest extends Omit<RunRequest, 'caller'> {
  readonly instanceId: string;
}

/** Runs an integration for a script on this machine. Whatever goes wrong is told in the answer. */
export const runForScript = ({ instanceId, ...request }: ScriptRunRequest) =>
  findInstance(request.orgId, instanceId).pipe(
    Effect.flatMap((instance) => runIntegration(instance, { ...request, caller: 'cli' })),
    Effect.catch(({ message }) => Effect.succeed<RunOutcome>({ result: 'error', error: message })),
    Effect.map(describeOutcome),
  );

function describeOutcome({ result, state, summary, error }: RunOutcome) {
  const { documentResult, warnings = [], pagination = [] } = state ?? {};
  const isPartial = warnings.length > 0 || (documentResult?.failed ?? 0) > 0;
  const outcomes = {
    paused: 'paused',
    cancelled: 'cancelled',
    error: state?.status === 'needs-auth' ? 'not-authenticated' : 'failed',
    success: isPartial ? 'partial' : 'ok',
  } as const;
  const outcome = outcomes[result];
  const success = outcome === 'ok' || outcome === 'paused';
  const message = result === 'paused' ? 'Breakpoint hit. Use dev:continue to resume execution.' : undefined;
  return { success, outcome, result, summary, documentResult, warnings, pagination, error, message };
}
