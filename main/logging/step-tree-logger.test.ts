import { stripVTControlCharacters } from 'node:util';
import { Effect, Logger } from 'effect';
import { expect, it } from 'vitest';
import { makeStepTreeLogger } from '#main/logging/step-tree-logger.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';

const step = (index: number, length: number) => ({ type: 'step', index, length }) as const;

it.each<{ name: string; message: string; depth?: StepDepth; fields?: object; expected: string }>([
  { name: 'outside a step', message: 'hello', expected: '[Info] hello' },
  { name: 'a first step', message: 'Running', depth: [step(0, 3)], expected: '├─ 1/3 ⚡️click selector: #submit' },
  {
    name: 'a last step with a long value',
    message: 'Running',
    depth: [step(2, 3)],
    fields: { url: 'https://portal.example/invoices/2026' },
    expected: '└─ 3/3 ⚡️click url: https://portal.example/i...',
  },
  {
    name: 'a child',
    message: 'Running',
    depth: [step(1, 3), step(0, 2)],
    expected: '│  ├─ 1/2 ⚡️click selector: #submit',
  },
  {
    name: 'a child of the last step, inside an if and a snippet',
    message: 'Running',
    depth: [
      step(2, 3),
      { type: 'ifResult', result: true },
      { type: 'snippet' },
      { type: 'iteration', index: 1, length: 5 },
    ],
    expected: '   ├─ 2/5 ⚡️click selector: #submit',
  },
  { name: 'what a step logs', message: 'clicked', depth: [step(0, 3)], expected: '│  ├─ clicked' },
])('draws $name', async ({ message, depth, fields = { selector: '#submit' }, expected }) => {
  const lines: string[] = [];
  const logger = Logger.layer([makeStepTreeLogger((line) => lines.push(stripVTControlCharacters(line)))]);
  const annotations = depth ? { depth, step: { action: 'click', ...fields } } : {};

  await Effect.runPromise(Effect.log(message).pipe(Effect.annotateLogs(annotations), Effect.provide(logger)));

  expect(lines).toEqual([expected]);
});
