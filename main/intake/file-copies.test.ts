import { readdirSync } from 'node:fs';
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { expect, it } from 'vitest';
import { keepCopies } from '#main/intake/file-copies.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

it.runIf(process.platform === 'linux')('a thousand files are copied without as many open at once', async () => {
  const folder = path.join(userDataFolder, 'dropped');
  await mkdir(folder);
  const files = Array.from({ length: 1000 }, (_, index) => ({
    id: String(index),
    filepath: path.join(folder, String(index)),
    organizationId: 'co_z1',
  }));
  for (const { filepath } of files) await writeFile(filepath, filepath);

  let mostOpen = 0;
  const count = setInterval(() => (mostOpen = Math.max(mostOpen, readdirSync('/proc/self/fd').length)), 1);
  await keepCopies(files).finally(() => clearInterval(count));
  expect(mostOpen).toBeLessThan(500);
  expect(await readdir(path.join(userDataFolder, 'begun-work', 'files'))).toHaveLength(files.length);
});
