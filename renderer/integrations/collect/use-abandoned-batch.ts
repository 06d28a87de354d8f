import { atom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import type { BrowserBatch, BrowserBatchItem } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { browserSnapshotAtom } from '#renderer/browser/browser-state.ts';
import { followNewDocuments } from '#renderer/integrations/collect/new-documents.ts';
import { finishBrowserBatch } from '#renderer/integrations/collect/run-all-batch.ts';
import { idleRunAllState, runAllStatesAtom, setRunAllState } from '#renderer/integrations/collect/run-all-state.ts';

const abandonedBatchAtom = atom((get) => {
  const states = get(runAllStatesAtom);
  return get(browserSnapshotAtom).batches.find(({ orgId }) => !states[orgId]);
});

/**
 * While all integrations run, the page leads them. One that is loaded anew in the middle ends what is left of that, and
 * shows how far it came. Mounted once.
 */
export function useAbandonedBatch(): void {
  const abandoned = useAtomValue(abandonedBatchAtom);
  useEffect(() => {
    if (abandoned) endAbandonedBatch(abandoned);
  }, [abandoned]);
}

function endAbandonedBatch({ orgId, batchRunId, items }: BrowserBatch): void {
  const listIds = (...statuses: BrowserBatchItem['status'][]) =>
    items.filter(({ status }) => statuses.includes(status)).map(({ instanceId }) => instanceId);
  setRunAllState(orgId, {
    ...idleRunAllState,
    status: 'stopped',
    batchRunId,
    queue: items.map(({ instanceId }) => instanceId),
    completed: listIds('completed'),
    failed: listIds('failed'),
    skipped: listIds('skipped'),
  });
  followNewDocuments(orgId);
  // Nobody would collect after these sign-ins. What is being collected comes to its end by itself.
  for (const instanceId of listIds('checking', 'active')) browserActions.cancelRun(instanceId);
  finishBrowserBatch(orgId);
}
