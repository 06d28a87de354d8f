import { Organization, isAiSelfHealEnabled } from '#main/data/shared/organization.ts';
import { countSeenDocuments } from '#main/plugin-format/run-progress.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';

/** What the organization lets the agent do, as it is at this moment. */
export async function loadHealPreferences(orgId: string) {
  const organization = await Organization.load(orgId, { resolve: { preferences: true } });
  const preferences = organization.$isLoaded ? organization.preferences : undefined;
  return {
    selfHeal: organization.$isLoaded && isAiSelfHealEnabled(preferences),
    autoReportIssues: organization.$isLoaded && preferences?.autoReportIssues !== false,
  };
}

/** A mailbox has no page that could change. */
export const isHealablePlugin = (pluginId: string | undefined): boolean =>
  pluginId !== undefined && pluginId !== 'mail';

/** What the agent has written would have pressed something harmful. */
export const isWorkRefused = (state: PluginRunState | undefined): boolean => state?.heal?.status === 'failed';

/** A sign-in that failed is the user's matter. */
export const needsAgentHeal = (state: PluginRunState | undefined): boolean =>
  state?.status === 'error' && !state.stopped && state.mode !== 'startAuth' && !isWorkRefused(state);

/** The plugin itself ended the run, and knows why. */
export const isRunStopped = ({ stopped, state }: PluginRunResult): boolean => Boolean(stopped ?? state?.stopped);

export const isEmptyDocumentsRun = (state: PluginRunState | undefined): boolean =>
  state?.status === 'success' && state.mode === 'getDocuments' && countSeenDocuments(state.documentResult) === 0;

const checksKey = 'agent-empty-run-checks';
const checkIntervalMs = 7 * 86_400_000;

/** Once a week and integration at most. A yes counts as the check. */
export function shouldCheckEmptyRun(instanceId: string, state: PluginRunState | undefined): boolean {
  if (!isEmptyDocumentsRun(state)) return false;
  const checks = readChecks();
  const now = Date.now();
  // The clock may have been ahead.
  if (Math.abs(now - (checks[instanceId] ?? 0)) < checkIntervalMs) return false;
  localStorage.setItem(checksKey, JSON.stringify({ ...checks, [instanceId]: now }));
  return true;
}

function readChecks(): Record<string, number> {
  try {
    return (JSON.parse(localStorage.getItem(checksKey) ?? '{}') ?? {}) as Record<string, number>;
  } catch {
    return {}; // At worst the agent looks once more.
  }
}
