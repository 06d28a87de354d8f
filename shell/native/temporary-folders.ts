import { mkdtempSync } from 'node:fs';
import { readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { isRunning } from '#shell/native/is-running.ts';

/** For files that nobody else may read. Whoever makes it removes it; after a kill the next start does. */
export const createTemporaryFolder = (name: string): string =>
  mkdtempSync(path.join(tmpdir(), `${name}-${process.pid}-`));

/** Removes what programs of this name have left that were killed. */
export async function removeLeftFolders(name: string): Promise<void> {
  for (const folder of await readdir(tmpdir())) {
    const [, pid] = /-(\d+)-\w{6}$/.exec(folder) ?? [];
    if (!folder.startsWith(`${name}-`) || !pid || isRunning(Number(pid))) continue;
    await rm(path.join(tmpdir(), folder), { recursive: true, force: true }).catch((error: unknown) => {
      // Of another user, perhaps.
      console.warn('A temporary folder stays', error);
    });
  }
}
