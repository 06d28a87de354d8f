import { expect, test } from 'vitest';
import { addRange, findNeighbour, type ListSelection, moveActive } from '#renderer/kit/keyboard-selection.ts';

const keys = Array.from({ length: 10 }, (_, index) => String(index));

/** "3 | 4 5" is row 3 active with rows 4 and 5 selected. */
const read = (text: string): ListSelection => {
  const [active = '', selected = ''] = text.split('|').map((part) => part.trim());
  return { activeKey: active || undefined, selectedKeys: selected.split(' ').filter(Boolean) };
};
const write = ({ activeKey = '', selectedKeys }: ListSelection) => `${activeKey} | ${selectedKeys.join(' ')}`;

test.each([
  { name: 'plain arrows move and keep the selection', start: '3 | 7', arrows: 'vv^', end: '4 | 7' },
  { name: 'the ends hold', start: '9 |', arrows: 'v', end: '9 | ' },
  { name: 'without an active row, down starts at the top', start: '|', arrows: 'V', end: '0 | 0' },
  { name: 'without an active row, up starts at the bottom', start: '|', arrows: 'A', end: '9 | 9' },
  { name: 'Shift selects from the active row on', start: '3 |', arrows: 'VV', end: '5 | 3 4 5' },
  { name: 'going back shrinks, then grows the other way', start: '3 |', arrows: 'VVAAA', end: '2 | 3 2' },
  { name: 'from inside a block it goes on at its edge', start: '4 | 2 3 4 5 6', arrows: 'V', end: '7 | 2 3 4 5 6 7' },
  { name: 'a block at the end only moves the active row', start: '7 | 6 7 8 9', arrows: 'V', end: '9 | 6 7 8 9' },
  { name: 'a block at the start does too', start: '1 | 0 1 2', arrows: 'A', end: '0 | 0 1 2' },
  { name: 'the last row selects itself', start: '9 |', arrows: 'V', end: '9 | 9' },
  { name: 'and goes when it is the only one', start: '9 | 9', arrows: 'V', end: '9 | ' },
  { name: 'rows that are no longer listed do no harm', start: 'gone | gone 3', arrows: 'V', end: '0 | gone 3 0' },
])('$name', ({ start, arrows, end }) => {
  let selection = read(start);
  for (const arrow of arrows) {
    selection = moveActive(keys, selection, 'vV'.includes(arrow) ? 'down' : 'up', 'VA'.includes(arrow));
  }
  expect(write(selection)).toBe(end);
});

test.each([
  { direction: 'down', left: '0 1 6 7', reached: '6' },
  { direction: 'up', left: '0 1 6 7', reached: '1' },
  { direction: 'down', left: '0 1', reached: '1' },
] as const)('after a deletion $direction goes on at $reached', ({ direction, left, reached }) => {
  expect(findNeighbour(keys, '4', left.split(' '), direction)).toBe(reached);
});

test('a range adds what is missing, whichever way it was drawn', () => {
  expect(addRange(keys, ['4'], '6', '3')).toEqual(['4', '3', '5', '6']);
  expect(addRange(keys, ['4'], undefined, '2')).toEqual(['4', '2']);
  expect(addRange(keys, ['4'], '6', 'gone')).toEqual(['4']);
});
