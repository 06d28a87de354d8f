import { atom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import type { BrowserBatchItem } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { browserSnapshotAtom } from '#renderer/browser/browser-state.ts';
import { finishBrowserBatch } from '#renderer/integrations/collect/run-all-batch.ts';
import { idleRunAllState, runAllStateAtom } from '#renderer/integrations/collect/run-all-state.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

const isAbandonedAtom = atom((get) => get(browserSnapshotAtom).batch.active && get(runAllStateAtom).status === 'idle');

/**
 * While all integrations run, the page leads them. One that is loaded anew in the middle ends what is left of that, and
 * shows how far it came. Mounted once.
 */
export function useAbandonedBatch(): void {
  const isAbandoned = useAtomValue(isAbandonedAtom);
  useEffect(() => {
    if (isAbandoned) endAbandonedBatch();
  }, [isAbandoned]);
}

function endAbandonedBatch(): void {
  const { items } = runStore.get(browserSnapshotAtom).batch;
  const listIds = (...statuses: BrowserBatchItem['status'][]) =>
    items.filter(({ status }) => statuses.includes(status)).map(({ instanceId }) => instanceId);
  runStore.set(runAllStateAtom, {
    ...idleRunAllState,
    status: 'stopped',
    queue: items.map(({ instanceId }) => instanceId),
    completed: listIds('completed'),
    failed: listIds('failed'),
    skipped: listIds('skipped'),
  });
  // Nobody would collect after these sign-ins. What is being collected comes to its end by itself.
  for (const instanceId of listIds('checking', 'active')) browserActions.cancelRun(instanceId);
  finishBrowserBatch();
}
