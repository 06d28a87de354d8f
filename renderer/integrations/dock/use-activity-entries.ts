import { useAtomValue } from 'jotai';
import type { PluginInstance } from '#main/data/shared/document.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { listRemaining, useRunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import { type ActivityEntry, getActivityKind } from '#renderer/integrations/dock/activity-entries.ts';
import { healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { usePluginRunStates } from '#renderer/integrations/runs/run-states.ts';
import { isPluginRunBusy } from '#renderer/integrations/runs/run-status.ts';

/**
 * Who takes part while all integrations run, then every other run that goes on or has something to tell.
 *
 * Runs of other organizations go on too, but can't be looked after from here.
 */
export function useActivityEntries(instances: readonly PluginInstance[], dismissed: ReadonlySet<string>) {
  const states = usePluginRunStates();
  const healStates = useAtomValue(healStatesAtom);
  const runAll = useRunAllState();
  const isRunAll = runAll.status === 'running';
  const remainingIds = new Set(listRemaining(runAll));
  const placeInBatch = new Map(runAll.queue.map((id, index) => [id, index]));
  const placeOf = ({ instance }: ActivityEntry) => placeInBatch.get(instance.$jazz.id) ?? placeInBatch.size;

  const entries = instances.flatMap((instance): ActivityEntry[] => {
    const { id } = instance.$jazz;
    // One that waits for its turn tells of an earlier run, or of its sign-in alone. Who was stopped before got none.
    const isQueued = isRunAll && remainingIds.has(id) && !(id in runAll.activePhases);
    const hasRun = (states[id]?.runId ?? '') in runAll.newDocuments;
    if (!isRunAll && remainingIds.has(id) && !hasRun) return [];
    const state = isQueued ? undefined : states[id];
    const batchKey = placeInBatch.has(id) ? runAll.batchRunId : undefined;
    // After the batch was put away, a run of its own tells something new.
    const isOfBatch = batchKey !== undefined && !dismissed.has(batchKey);
    const dismissKey = isOfBatch ? batchKey : state && findDismissKey(state);
    if (!dismissKey || dismissed.has(dismissKey)) return [];
    return [{ instance, state, dismissKey, kind: getActivityKind(state, healStates[id]) }];
  });
  const isStopped = runAll.status === 'stopped' && entries.some(({ dismissKey }) => dismissKey === runAll.batchRunId);
  return { entries: entries.toSorted((one, other) => placeOf(one) - placeOf(other)), isRunAll, isStopped };
}

/** Nothing for an integration that has only been checked. */
function findDismissKey({ status, getDocuments, runContext, runId }: PluginRunState): string | undefined {
  const tellsSomething = isPluginRunBusy(status) || status === 'error' || status === 'needs-dynamic-configuration';
  if (!tellsSomething && getDocuments.length === 0) return undefined;
  const key = runContext?.triggerSource === 'run_all' ? runContext.batchRunId : runId;
  return key ?? undefined;
}
