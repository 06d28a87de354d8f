/*
 * Flattens the nested steps of a method into rows and draws those near the view. The iteration
 * picked for a loop is held here and goes, with the loop nodes of the run, into the row list, so a
 * pick in a loop head rebuilds the rows below it. Progress of other steps does not: each card
 * reads its own node.
 */
import { atom, useAtomValue } from 'jotai';
import { selectAtom } from 'jotai/utils';
import { useMemo, useState } from 'react';
import type { PluginMethod } from '#main/plugin-format/plugin-format.ts';
import type { StepRunNode } from '#main/plugin-format/run-state.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { pluginRunStatesAtom } from '#renderer/integrations/runs/run-states.ts';
import { LoopHead } from '#renderer/integrations/steps/loop-head.tsx';
import { NearRows } from '#renderer/integrations/steps/near-rows.tsx';
import { PluginStepCard } from '#renderer/integrations/steps/plugin-step-card.tsx';
import { useStepEditing } from '#renderer/integrations/steps/step-edit-context.tsx';
import { listStepRows, type StepRow } from '#renderer/integrations/steps/step-rows.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** In pixels. */
const indent = 20;
/** Further in, cards would become too narrow to be read. */
const deepestLevel = 8;

/** The steps of a method, each under the one that it belongs to. */
export function PluginStepTree({ steps }: { steps: readonly Step[] }) {
  const { t } = useI18n();
  const { instanceId, mode, isEditable } = useStepEditing();
  // By list id; a loop nobody has touched has no entry. It is held above the rows because NearRows
  // drops the state of rows that leave the view.
  const [iterations, setIterations] = useState<Readonly<Record<string, number>>>({});
  const loops = useLoopNodes(instanceId, mode);
  // Depends on `loops` keeping its identity while no loop node changes; a fresh map on every
  // render would rebuild the whole list each time.
  const rows = useMemo(() => listStepRows(steps, { iterations, loops }), [steps, iterations, loops]);

  const renderRow = (row: StepRow) => {
    switch (row.type) {
      case 'step':
        // Steps inside a snippet stay read-only even when the plugin itself can be edited.
        return (
          <PluginStepCard
            step={row.step}
            depth={row.depth}
            isEditable={isEditable && !row.isInSnippet}
            isSkipped={row.isSkipped}
          />
        );
      case 'branch':
        return <h4 className="text-ui font-medium">{t(row.result ? 'integrations.then' : 'integrations.else')}</h4>;
      // The update copies the current record, so picking an iteration in one loop leaves the picks
      // of the others alone.
      case 'list':
        return (
          <LoopHead
            depth={row.depth}
            variable={row.step.variable}
            iteration={row.iteration}
            onIterationChange={(iteration) => setIterations((current) => ({ ...current, [row.listId]: iteration }))}
          />
        );
    }
  };
  // Has to stay below the hooks, which must run whether or not there are rows.
  if (rows.length === 0) return <p className="text-ui text-muted">{t('integrations.empty')}</p>;
  // The padding and the dotted lines use the same capped width: level 3 gives 60 pixels, level 12
  // stops at 160. The line pattern repeats every 20 pixels, so it has to change together with
  // `indent`.
  return (
    <div>
      <NearRows rows={rows} getKey={({ id }) => id} usualHeight={96}>
        {(row) => (
          <div
            className={mergeClassNames('relative py-1', row.isInSnippet && 'bg-hover pr-2')}
            style={{ paddingLeft: Math.min(row.level, deepestLevel) * indent }}
          >
            <TreeLines level={row.level} />
            {renderRow(row)}
          </div>
        )}
      </NearRows>
    </div>
  );
}

/** One dotted line for each step around this one. */
const TreeLines = ({ level }: { level: number }) => (
  <span
    aria-hidden
    className="absolute inset-y-0 left-0 bg-[repeating-linear-gradient(to_right,transparent_0_9px,var(--line-strong)_9px_10px,transparent_10px_20px)] mask-[repeating-linear-gradient(#000_0_3px,transparent_3px_6px)]"
    style={{ width: Math.min(level, deepestLevel) * indent }}
  />
);

/** What the run has found for the loops of a method, by their addresses. Other steps leave it as it is. */
function useLoopNodes(instanceId: string, mode: PluginMethod): ReadonlyMap<string, StepRunNode> {
  // Atoms are told apart by identity, so they are kept between renders; new ones each time would
  // mean subscribing anew on every render.
  const loops = useMemo(() => {
    // An instance or method without a run gives an empty list.
    const found = atom((get) =>
      (get(pluginRunStatesAtom)[instanceId]?.[mode] ?? []).filter((node) => node.iterationCount !== undefined),
    );
    // Compares nodes by identity and order, which relies on a changed node being replaced by a new
    // object, not altered in place.
    const isSame = (before: readonly StepRunNode[], now: readonly StepRunNode[]) =>
      before.length === now.length && before.every((node, place) => node === now[place]);
    // Filtering makes a new array on every change of any run. This hands on the previous one while
    // the loop nodes are the same, so the map below is not rebuilt.
    const settled = selectAtom(found, (nodes) => nodes, isSame);
    return atom((get) => new Map(get(settled).map((node) => [node.id, node])));
  }, [instanceId, mode]);
  return useAtomValue(loops);
}
