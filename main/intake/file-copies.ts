import { constants, existsSync } from 'node:fs';
import { chmod, copyFile, mkdir, readdir, rename, rm, stat } from 'node:fs/promises';
import path from 'node:path';
import { Array as Arrays } from 'effect';
import { userDataFolder } from '#main/settings/user-data.ts';
import { flushFile, flushFolder } from '#shell/native/flush-file.ts';

export interface LocalFile {
  /** Of the document that it becomes: the same file given twice under one id is stored once. */
  readonly id: string;
  readonly filepath: string;
  readonly organizationId: string;
}

const folder = path.join(userDataFolder, 'begun-work', 'files');
const copyOf = (id: string) => path.join(folder, id);
const draftEnding = '.draft';

/** Larger files would take the memory of every member's device. */
export const maxMegabytes = 100;

/**
 * Keeps files as they are now, also through a power cut: a scanner may write the next page over one before its turn comes,
 * and people empty the folder from which they have dropped them. One that was copied before stays as it was then.
 */
export async function keepCopies(files: readonly LocalFile[]): Promise<void> {
  try {
    await mkdir(folder, { recursive: true, mode: 0o700 });
    // Many at once: the disk then writes them in one go. All would take every file that this process may have open.
    for (const some of Arrays.chunksOf(files, 100)) await Promise.all(some.map(keepCopy));
    await flushFolder(folder);
  } catch (error) {
    console.warn('Copies of files to import may not outlive a power cut', error);
  }
}

async function keepCopy({ id, filepath }: LocalFile): Promise<void> {
  const copy = copyOf(id);
  if (existsSync(copy)) return;
  try {
    const status = await stat(filepath);
    // Whoever opens a pipe waits until somebody writes to it.
    if (!status.isFile() || status.size > maxMegabytes * 1_000_000) return;
    const draft = `${copy}${draftEnding}`;
    await copyFile(filepath, draft, constants.COPYFILE_FICLONE);
    // On Windows, the copy of a file that nobody may write could not be flushed. Memory sticks know no such rights.
    await chmod(draft, 0o600).catch(() => undefined);
    await flushFile(draft);
    await rename(draft, copy);
  } catch (error) {
    // Whoever imports it reads the file itself, and says what is wrong with it.
    console.warn('A file to import is not copied', error);
  }
}

/** Where the file can be read as it was when people gave it to us. */
export const findContent = ({ id, filepath }: LocalFile): string => (existsSync(copyOf(id)) ? copyOf(id) : filepath);

export const forgetCopy = (id: string): Promise<void> => rm(copyOf(id), { force: true });

/** Leaves the copies of these documents alone. */
export async function forgetOtherCopies(ids: ReadonlyMap<string, unknown>): Promise<void> {
  const names = await readdir(folder).catch(() => []);
  const others = names.filter((name) => !ids.has(path.basename(name, draftEnding)));
  await Promise.all(others.map((name) => forgetCopy(name)));
}
