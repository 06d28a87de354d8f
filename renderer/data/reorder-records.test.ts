import { expect, test } from 'vitest';
import { findMove } from '#renderer/data/reorder-records.ts';

test.each([
  { name: 'up, past one that is not shown', wanted: ['c', 'a', 'b'], result: ['c', 'a', 'archived', 'b'] },
  { name: 'down by one', wanted: ['b', 'a', 'c'], result: ['b', 'a', 'archived', 'c'] },
  { name: 'nowhere', wanted: ['a', 'b', 'c'], result: ['a', 'archived', 'b', 'c'] },
])('an entry is dragged $name', ({ wanted, result }) => {
  const stored = ['a', 'archived', 'b', 'c'];
  const move = findMove(stored, ['a', 'b', 'c'], wanted);
  if (move) stored.splice(move.to, 0, ...stored.splice(move.from, 1));
  expect(stored).toEqual(result);
});
