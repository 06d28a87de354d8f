import { useState } from 'react';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { stopRunAll } from '#renderer/integrations/collect/run-all-session.ts';
import { useCollectInstances } from '#renderer/integrations/collect/use-collect-instances.ts';
import {
  entryPriority,
  isAsking,
  isBusy,
  isEntryActive,
  summarizeActivity,
} from '#renderer/integrations/dock/activity-entries.ts';
import { useActivityEntries } from '#renderer/integrations/dock/use-activity-entries.ts';
import { useDockAttention } from '#renderer/integrations/dock/use-dock-attention.ts';
import { noteStop } from '#renderer/integrations/runs/watch-stops.ts';

export type Dock = ReturnType<typeof useDock>;

/** What the dock shows, and what the user has done with it. */
export function useDock() {
  const orgId = useCurrentOrgId();
  const { instances } = useCollectInstances();
  const [dismissed, setDismissed] = useState<ReadonlySet<string>>(new Set());
  /** Ids of integrations: while the list is open, nothing in it moves. */
  const [pinnedOrder, setPinnedOrder] = useState<readonly string[]>();
  const [isHovered, setIsHovered] = useState(false);
  const { entries, isRunAll, isStopped } = useActivityEntries(instances, dismissed);
  const summary = summarizeActivity(entries, { isRunAll, isStopped });

  const [wasDone, setWasDone] = useState(summary.isDone);
  if (wasDone !== summary.isDone) {
    setWasDone(summary.isDone);
    if (!summary.isDone) {
      // What is new stands alone: the runs before it have been seen.
      const active = new Set(entries.filter(isEntryActive).map(({ dismissKey }) => dismissKey));
      const ended = entries.filter(({ dismissKey }) => !active.has(dismissKey));
      setDismissed(new Set([...dismissed, ...ended.map(({ dismissKey }) => dismissKey)]));
      setPinnedOrder(undefined);
    }
  }

  const placeOf = (instanceId: string) => {
    const place = pinnedOrder?.indexOf(instanceId) ?? -1;
    return place === -1 ? Infinity : place;
  };
  const shown = entries.toSorted((one, other) =>
    pinnedOrder
      ? placeOf(one.instance.$jazz.id) - placeOf(other.instance.$jazz.id) || 0
      : entryPriority(one) - entryPriority(other),
  );
  const dismiss = () => {
    setDismissed(new Set([...dismissed, ...shown.map(({ dismissKey }) => dismissKey)]));
    setPinnedOrder(undefined);
    setIsHovered(false);
  };
  useDockAttention(!summary.isDone || isHovered || summary.needsHelp !== undefined || shown.length === 0, dismiss);

  return {
    shown,
    summary,
    isExpanded: pinnedOrder !== undefined && shown.length > 1,
    toggle: () => setPinnedOrder(pinnedOrder ? undefined : shown.map(({ instance }) => instance.$jazz.id)),
    dismiss,
    setIsHovered,
    stopAll: () => {
      if (orgId) void stopRunAll(orgId);
      for (const { instance } of shown.filter((entry) => isBusy(entry) || isAsking(entry))) {
        // A repair may be between two runs.
        noteStop(instance.$jazz.id);
        browserActions.cancelRun(instance.$jazz.id);
      }
    },
  };
}
