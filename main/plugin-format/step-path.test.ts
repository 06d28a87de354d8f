import { expect, it } from 'vitest';
import { pluginFormat } from '#main/plugin-format/plugin-format.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { replaceStepAtDepth } from '#main/plugin-format/step-path.ts';

const runJs = (script: string) => ({ action: 'runJs', script }) as const;
const plugin = pluginFormat.parse({
  id: 'acme',
  name: 'Acme',
  checkAuth: [],
  startAuth: [],
  getDocuments: [
    { action: 'if', script: '1', then: [runJs('then')], else: [runJs('other'), runJs('else')] },
    { action: 'extractAll', script: '[]', forEach: [runJs('each')] },
    { action: 'runSnippet', snippet: 'getInvoiceFromStripeUrl', args: { url: '' } },
  ],
});

const step = (index: number) => ({ type: 'step', index, length: 9 }) as const;
const turn = { type: 'iteration', index: 7, length: 9 } as const;
const otherwise = { type: 'ifResult', result: false } as const;

it.each<{ depth: StepDepth; replaces?: string; error?: string }>([
  { depth: [step(0), otherwise, step(1)], replaces: 'else' },
  { depth: [step(1), turn, step(0)], replaces: 'each' },
  { depth: [], error: 'The patch has no step path.' },
  { depth: [otherwise], error: 'Unexpected ifResult entry in the step path.' },
  { depth: [step(1), turn, step(1)], error: 'No step 2 in getDocuments at that path.' },
  {
    depth: [step(2), { type: 'snippet' }, step(0)],
    error: 'The step is inside a snippet, which lives in the snippet library.',
  },
  { depth: [step(0), otherwise], error: 'The step path did not resolve.' },
])('$replaces$error', ({ depth, replaces, error }) => {
  const before = JSON.stringify(plugin);
  const result = replaceStepAtDepth(plugin, 'getDocuments', depth, runJs('new'));
  expect(result.ok ? JSON.stringify(result.plugin) : result.error).toBe(
    error ?? before.replace(`"script":"${replaces}"`, '"script":"new"'),
  );
  expect(JSON.stringify(plugin)).toBe(before);
});
