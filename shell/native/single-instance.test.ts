import { spawnSync } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { requestSingleInstance } from '#shell/native/single-instance.ts';

test.each([
  { name: 'in a short folder', below: '' },
  { name: 'in a folder too long for a socket', below: 'x'.repeat(120) },
])('of many starts after a killed program one becomes the first and hears the others, $name', async ({ below }) => {
  const parent = await mkdtemp(path.join(tmpdir(), 'instance-'));
  onTestFinished(() => rm(parent, { recursive: true }));
  const folder = path.join(parent, below);
  const heard = new Set<unknown>();
  const start = (data: number) =>
    requestSingleInstance(folder, { argv: ['link'], cwd: '/', data }, (second) => heard.add(second.data));
  if (!below) {
    const script = `require('net').createServer().listen(process.argv[1], () => process.kill(process.pid, 'SIGKILL'))`;
    spawnSync(process.execPath, ['-e', script, path.join(folder, 'instance.sock')]);
  }

  const numbers = [0, 1, 2, 3, 4, 5, 6, 7];
  const isFirst = await Promise.all(numbers.map(start));
  expect(isFirst.filter(Boolean)).toHaveLength(1);
  await expect.poll(() => heard).toEqual(new Set(numbers.filter((number) => !isFirst[number])));
});
