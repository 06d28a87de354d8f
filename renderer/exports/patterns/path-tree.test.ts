import { expect, it } from 'vitest';
import { buildPathTree } from '#renderer/exports/patterns/path-tree.ts';

it('puts lists before folders and folders before files, each path once', () => {
  const tree = buildPathTree(['b/x.pdf', 'a/y.pdf', 'documents.csv', 'c.pdf', 'b/x.pdf']);
  expect(tree.map(({ name, isFolder, children }) => [name, isFolder, children?.length])).toEqual([
    ['documents.csv', false, undefined],
    ['a', true, 1],
    ['b', true, 1],
    ['c.pdf', false, undefined],
  ]);
});
