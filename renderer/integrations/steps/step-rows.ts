import type { StepRunNode } from '#main/plugin-format/run-state.ts';
import { getStepPathId, type StepDepth } from '#main/plugin-format/step-depth.ts';
import type { ExtractAllStep, Step } from '#main/plugin-format/step-format.ts';

interface Place {
  readonly depth: StepDepth;
  /** How far in it stands. */
  readonly level: number;
  /** Steps of a snippet are part of the program, not of the plugin. */
  readonly isInSnippet: boolean;
  /** Under a list that turned out empty. */
  readonly isSkipped: boolean;
}

export type StepRow = Place & { readonly id: string } & (
    | { readonly type: 'step'; readonly step: Step }
    | { readonly type: 'branch'; readonly result: boolean }
    | { readonly type: 'list'; readonly step: ExtractAllStep; readonly listId: string; readonly iteration: number }
  );

interface Shown {
  /** Of each list of steps, by its place in the plugin: the turn that its loops show. */
  readonly iterations: Readonly<Record<string, number>>;
  /** What the run has found for the loops, by their ids. */
  readonly loops: ReadonlyMap<string, StepRunNode>;
}

/** Where a step stands in the plugin: all turns of a loop have the same steps. */
export const getStepPlaceId = (depth: StepDepth): string =>
  getStepPathId(depth.filter(({ type }) => type !== 'iteration'));

export const countIterations = ({ iterationCount = 0, ignoredIterationCount = 0 }: Partial<StepRunNode> = {}) =>
  iterationCount + ignoredIterationCount;

const root: Place = { depth: [], level: 0, isInSnippet: false, isSkipped: false };

/** The tree of a method's steps as one flat list, so that only what is in view has to be drawn. */
export function listStepRows(steps: readonly Step[], shown: Shown, parent = root): StepRow[] {
  return steps.flatMap((step, index): StepRow[] => {
    const depth: StepDepth = [...parent.depth, { type: 'step', index, length: steps.length }];
    const id = getStepPathId(depth);
    const card: StepRow = { ...parent, type: 'step', id, depth, step };
    const inside = { ...parent, depth, level: parent.level + 1 };

    if (step.action === 'if') {
      const listBranch = (result: boolean, branch: readonly Step[] | undefined): StepRow[] => {
        if (!branch) return [];
        const place = { ...inside, depth: [...depth, { type: 'ifResult', result } as const] };
        return [{ ...place, type: 'branch', id: `${id}/${result}`, result }, ...listStepRows(branch, shown, place)];
      };
      return [card, ...listBranch(true, step.then), ...listBranch(false, step.else)];
    }
    if (step.action === 'extractAll') {
      const loop = shown.loops.get(id);
      const length = countIterations(loop);
      const listId = getStepPlaceId(parent.depth);
      // A later run may have found less.
      const iteration = Math.min(shown.iterations[listId] ?? 0, Math.max(length - 1, 0));
      const place = {
        ...inside,
        depth: [...depth, { type: 'iteration', index: iteration, length } as const],
        isSkipped: parent.isSkipped || loop?.iterationCount === 0,
      };
      const head: StepRow = { ...inside, type: 'list', id: `${id}/list`, step, listId, iteration };
      return [card, head, ...listStepRows(step.forEach, shown, place)];
    }
    return step.action === 'runSnippet'
      ? [
          card,
          ...listStepRows(step.steps, shown, { ...inside, depth: [...depth, { type: 'snippet' }], isInSnippet: true }),
        ]
      : [card];
  });
}
