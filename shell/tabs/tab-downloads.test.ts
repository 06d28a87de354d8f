import { expect, test } from 'vitest';
import { isTooLarge } from '#shell/tabs/tab-downloads.ts';

const megabyte = 1_000_000;

test.each([
  { name: 'goes on while the disk has room for it', free: 5, received: 1, total: 2, isEnded: false },
  { name: 'goes on where the drive does not tell its size', free: undefined, received: 1, total: 2, isEnded: false },
  { name: 'goes on for a while without a size of its own', free: 5, received: 1, total: 0, isEnded: false },
  { name: 'ends when it would fill the disk', free: 5, received: 1, total: 10, isEnded: true },
  { name: 'ends before it has filled the disk without end', free: 900, received: 200, total: 0, isEnded: true },
  { name: 'ends when no document is so large', free: undefined, received: 1, total: 2000, isEnded: true },
])('a download $name', ({ free, received, total, isEnded }) => {
  const disk = { blocks: free === undefined ? 0 : 10_000, bavail: free ?? 0, bsize: megabyte };
  expect(isTooLarge(received * megabyte, total * megabyte, disk)).toBe(isEnded);
});
