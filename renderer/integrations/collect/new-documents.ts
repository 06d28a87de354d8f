import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import { activeRunStatuses } from '#main/plugin-format/run-state.ts';
import { changeRunAllState, readRunAllState, type RunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';

/** Counts for the latest run of all integrations until the next one. Each run makes the one before it forgotten. */
export function followNewDocuments(orgId: string): void {
  const { batchRunId } = readRunAllState(orgId);
  const follow = () => {
    const runAll = readRunAllState(orgId);
    if (runAll.batchRunId === batchRunId) takeNewDocuments(orgId, runAll);
    else end();
  };
  const end = runStore.sub(pluginRunStatesAtom, follow);
  follow();
}

function takeNewDocuments(orgId: string, { batchRunId, queue, skipped, newDocuments }: RunAllState): void {
  const states = runStore.get(pluginRunStatesAtom);
  const found = [...queue, ...skipped].flatMap((instanceId) => {
    const state = states[instanceId];
    if (!state?.runId) return [];
    const { runId, status, runContext } = state;
    // Those that wait for their turn still tell of an earlier run.
    const isNew = runId in newDocuments || activeRunStatuses.has(status) || runContext?.batchRunId === batchRunId;
    const count = countNewDocuments(state);
    return isNew && newDocuments[runId] !== count ? [[runId, count] as const] : [];
  });
  if (found.length === 0) return;
  changeRunAllState(orgId, () => ({ newDocuments: { ...newDocuments, ...Object.fromEntries(found) } }));
}

export const sumNewDocuments = ({ newDocuments }: RunAllState): number =>
  Object.values(newDocuments).reduce((sum, count) => sum + count, 0);
