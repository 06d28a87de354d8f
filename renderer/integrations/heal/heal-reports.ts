import type { HealPatch } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import { isHealablePlugin, loadHealPreferences } from '#renderer/integrations/heal/heal-rules.ts';
import {
  type DocumentCounts,
  type PluginOrigin,
  reportHealFailure,
  reportSignInPress,
  submitHealFix,
} from '#renderer/integrations/heal/heal-server.ts';
import type { RunnableInstance } from '#renderer/integrations/runs/run-instance.ts';

/** A change to a plugin that has brought a run further. */
export interface Repair {
  readonly patch: HealPatch;
  readonly summary: string | undefined;
  /** It is a part of the published plugin; no agent took part. */
  readonly published: boolean;
  readonly sessionId: string | undefined;
}

const originOf = ({ plugin, source, isLocalPlugin }: RunnableInstance): PluginOrigin => ({
  pluginId: plugin.id,
  pluginName: plugin.name,
  pluginUrl: source.url,
  local: isLocalPlugin,
});

/** What the maker does not hear of is no harm to the user: the answer tells whether they have heard. */
const tell = (sending: Promise<unknown>, failure: string): Promise<boolean> =>
  sending.then(
    () => true,
    (error: unknown) => {
      console.error(failure, error);
      return false;
    },
  );

/** A repair that works here works for everybody. */
export function submitRepairs(
  instance: RunnableInstance,
  repairs: readonly Repair[],
  workingPlugin: JsonPlugin,
  documents: DocumentCounts,
): Promise<boolean> {
  const sessionIds = new Set(repairs.map(({ sessionId }) => sessionId).filter((id) => id !== undefined));
  const fix = {
    ...originOf(instance),
    patches: repairs.map(({ patch }) => patch),
    summaries: repairs.map(({ summary = '' }) => summary),
    sessionIds: [...sessionIds],
    documents,
    workingPlugin,
  };
  return tell(submitHealFix(fix), '[agent retry] Submitting the fix failed');
}

/** Only of a run that the agent has looked at. */
export async function reportFailedRepair(
  instance: RunnableInstance,
  { state, error }: PluginRunResult,
  attempts: number,
): Promise<boolean> {
  if (!state?.heal) return false;
  const { status, summary, failure, sessionId } = state.heal;
  const report = {
    ...originOf(instance),
    method: state.mode,
    error: state.error ?? error,
    verdict: status === 'fixed' || status === 'nothing-to-fix' ? undefined : status,
    summary,
    failure,
    sessionId,
    attempts,
  };
  return tell(reportHealFailure(report), '[agent retry] Reporting the failed repair failed');
}

/** The plugin did not see a sign-in that the user did see: the maker can mend that. */
export async function reportPress(instance: RunnableInstance, { signInPress: press }: PluginRunResult): Promise<void> {
  if (!press || !isHealablePlugin(instance.plugin.id)) return;
  const report = async () => {
    const { autoReportIssues } = await loadHealPreferences(instance.organization.id);
    if (autoReportIssues) await reportSignInPress({ ...originOf(instance), press });
  };
  await tell(report(), '[sign-in report] Reporting the press failed');
}
