import { atom } from 'jotai';
import { PluginInstance, RunHistoryEntry } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { perInstance } from '#renderer/integrations/collect/per-instance.ts';
import { getRunTime } from '#renderer/integrations/settings/run-history-text.ts';

/** Runs by which an integration is judged. */
export const RECENT_RUNS_SHOWN = 5;

const RECENT_SUCCESS_WINDOW_MS = 86_400_000;

export interface RecentRuns {
  readonly pluginId: string;
  /** The newest ones, newest first. */
  readonly runs: readonly RunHistoryEntry[];
}

/** Followed while somebody looks. Undefined until they have loaded. */
export const recentRunsAtom = perInstance((instanceId) => {
  const runsAtom = atom<RecentRuns | undefined>(undefined);
  runsAtom.onMount = (show) => followRecentRuns(instanceId, show);
  return runsAtom;
});

function followRecentRuns(instanceId: string, show: (runs: RecentRuns) => void): () => void {
  let newest = 0;
  const take = async ({ pluginId, runHistory }: PluginInstance) => {
    const turn = ++newest;
    const ids = runHistory.$isLoaded ? [...runHistory.$jazz.refs].slice(-RECENT_RUNS_SHOWN).map(({ id }) => id) : [];
    // One that can't be read is left out, and the others count all the same.
    const runs = listLoaded(await Promise.all(ids.map((id) => RunHistoryEntry.load(id))));
    if (turn === newest) show({ pluginId, runs: runs.toSorted((one, other) => timeOf(other) - timeOf(one)) });
  };
  return PluginInstance.subscribe(
    instanceId,
    { resolve: { runHistory: { $onError: 'catch' } } },
    (instance) => void take(instance),
  );
}

/** Clocks differ by minutes. */
const toleranceMs = 3_600_000;

/** Of a run that bears a time to come nobody knows when it was: it must not pass for the latest until then. */
function timeOf(run: RunHistoryEntry): number {
  const time = getRunTime(run)?.getTime() ?? 0;
  return time > Date.now() + toleranceMs ? 0 : time;
}

/** The newest run within the window that succeeded. */
export const findRecentSuccess = (
  runs: readonly RunHistoryEntry[],
  windowMs = RECENT_SUCCESS_WINDOW_MS,
): RunHistoryEntry | undefined => runs.find((run) => run.result === 'success' && timeOf(run) >= Date.now() - windowMs);

/** It failed, or could not store all documents. */
export const hasRunFailures = (run: RunHistoryEntry | undefined): boolean =>
  run !== undefined && (run.result === 'error' || (run.documentsFound.invoices?.failed ?? 0) > 0);

/** Collected today, and nothing has gone wrong since. A run that somebody stopped spoils nothing. */
export const isRecentSuccess = (runs: readonly RunHistoryEntry[]): boolean =>
  findRecentSuccess(runs) !== undefined && !hasRunFailures(runs.find(({ result }) => result !== 'cancelled'));
