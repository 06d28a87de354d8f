import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import type { LabelKey } from '#i18n/translations.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { instanceStandingAtom, needsUser } from '#renderer/integrations/collect/instance-standing.ts';
import { type RunAllLane, runAllItemStateAtom, runAllLane } from '#renderer/integrations/collect/run-all-item.ts';
import { useIsRunAllRunning } from '#renderer/integrations/collect/run-all-state.ts';

type CollectGroup = RunAllLane | 'fine' | 'archived';

/** In the order of the page. */
export const collectGroupLabels = {
  'needs-you': 'runall.groupNeedsYou',
  running: 'runall.groupRunning',
  'up-next': 'runall.groupUpNext',
  done: 'runall.groupDone',
  skipped: 'runall.groupSkipped',
  fine: 'runall.groupIntegrations',
  archived: 'integrations.archived',
} as const satisfies Record<CollectGroup, LabelKey>;

const groupOrder = Object.keys(collectGroupLabels) as CollectGroup[];

/** What needs the user comes first; while all run, the others stand by how far they are. */
export function useCollectGroups(instances: readonly PluginInstance[]) {
  const isRunning = useIsRunAllRunning();
  const groupsAtom = useMemo(
    () =>
      atom((get) => {
        const findGroup = (instance: PluginInstance): CollectGroup => {
          const { id } = instance.$jazz;
          if (isPluginInstanceArchived(instance)) return 'archived';
          if (isRunning) return runAllLane(get(runAllItemStateAtom(id)));
          return needsUser(get(instanceStandingAtom(id))) ? 'needs-you' : 'fine';
        };
        // As text: nothing is drawn anew while it stays the same.
        return instances.map(findGroup).join(' ');
      }),
    [instances, isRunning],
  );
  const groups = useAtomValue(groupsAtom);
  return useMemo(() => {
    const groupOfEach = groups.split(' ');
    return groupOrder.flatMap((group) => {
      const members = instances.filter((_, index) => groupOfEach[index] === group);
      return members.length > 0 ? [{ group, members }] : [];
    });
  }, [groups, instances]);
}
