import { expect, it } from 'vitest';
import type { StepRunNode } from '#main/plugin-format/run-state.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { listStepRows } from '#renderer/integrations/steps/step-rows.ts';

const wait = (): Step => ({ action: 'sleep', duration: 1 });
const loop = (forEach: Step[]): Step => ({ action: 'extractAll', selector: 'tr', forEach });
const node = (id: string, counts: Partial<StepRunNode>) =>
  [id, { id, status: 'success', depth: [], logs: [], ...counts }] as const;

it('gives every step the address that runs give it, in the turns that are shown', () => {
  const condition: Step = { action: 'if', selector: 'a', then: [wait()], else: [loop([wait(), loop([wait()])])] };
  const steps: Step[] = [
    condition,
    { action: 'runSnippet', snippet: 'open', args: { url: '' }, steps: [wait()] },
    loop([wait()]),
  ];
  const rows = listStepRows(steps, {
    iterations: { 's-0/if-false': 2, 's-0/if-false/s-0': 9 },
    loops: new Map([
      node('s-0/if-false/s-0', { iterationCount: 1, ignoredIterationCount: 2 }),
      node('s-0/if-false/s-0/i-2/s-1', { iterationCount: 4 }),
      node('s-2', { iterationCount: 0 }),
    ]),
  });
  const cards = rows.filter(({ type }) => type === 'step');

  expect(cards.map(({ id }) => id)).toEqual([
    's-0',
    's-0/if-true/s-0',
    's-0/if-false/s-0',
    's-0/if-false/s-0/i-2/s-0',
    's-0/if-false/s-0/i-2/s-1',
    's-0/if-false/s-0/i-2/s-1/i-3/s-0',
    's-1',
    's-1/snippet/s-0',
    's-2',
    's-2/i-0/s-0',
  ]);
  expect(cards.filter(({ isInSnippet }) => isInSnippet).map(({ id }) => id)).toEqual(['s-1/snippet/s-0']);
  expect(cards.filter(({ isSkipped }) => isSkipped).map(({ id }) => id)).toEqual(['s-2/i-0/s-0']);
});
