import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, it } from 'vitest';
import { createTemporaryFolder, removeLeftFolders } from '#shell/native/temporary-folders.ts';

it('removes what a program has left that was killed, and nothing of those that run', async () => {
  const name = `test-${process.pid}`;
  const { pid } = spawnSync('true');
  const left = mkdtempSync(path.join(tmpdir(), `${name}-print-${pid}-`));
  const used = createTemporaryFolder(`${name}-print`);
  const other = mkdtempSync(path.join(tmpdir(), `${name}-`));
  await removeLeftFolders(name);
  expect([left, used, other].map(existsSync)).toEqual([false, true, true]);
  for (const folder of [used, other]) rmSync(folder, { recursive: true });
});
