import { readdir, readFile, rename, rm, rmdir } from 'node:fs/promises';
import path from 'node:path';

/**
 * The folder of a program that replaces itself holds each version in a folder of its own, whose name begins so. Beside
 * them lie the few files that start the newest one.
 */
export const versionPrefix = 'app-';

const isVersion = (name: string) => /^app-\d/.test(name);

/** Lies in the folder of a version and names all files that it brought, one a line. */
export const fileList = 'files.txt';

/**
 * Moves what was unpacked into the program's folder and gives the names of its versions. What else lies there stays.
 * Each step is one that the system does wholly or not at all, and the program starts after each of them.
 */
export async function installVersion(unpacked: string, program: string): Promise<string[]> {
  const names = (await readdir(unpacked)).filter(isVersion);
  if (names.length === 0) throw new Error('The update holds no program');
  await moveInto(unpacked, program);
  return names;
}

async function moveInto(source: string, target: string): Promise<void> {
  const entries = await readdir(source, { withFileTypes: true });
  // The files beside a version lead to it, so they come last.
  const ordered = entries.toSorted((first, second) => Number(second.isDirectory()) - Number(first.isDirectory()));
  for (const entry of ordered) {
    const [from, to] = [path.join(source, entry.name), path.join(target, entry.name)];
    const moved = rename(from, to);
    // A folder with content is in the way: another program may have installed the same version.
    await (entry.isDirectory() ? moved.catch(() => moveInto(from, to)) : moved);
  }
}

/** Removes the files that older versions brought, and nothing that somebody else has laid beside them. */
export async function removeOtherVersions(program: string, kept: readonly string[]): Promise<void> {
  for (const name of await readdir(program)) {
    if (isVersion(name) && !kept.includes(name)) await removeVersion(path.join(program, name));
  }
}

async function removeVersion(folder: string): Promise<void> {
  const list = path.join(folder, fileList);
  // Without a list it is no version of this program, or one that was removed but for the empty folder.
  const text = await readFile(list, 'utf8').catch(() => '');
  const files = text.split('\n').filter((file) => path.join(folder, file).startsWith(folder + path.sep));
  for (const file of files) await rm(path.join(folder, file), { force: true });
  const folders = new Set(files.flatMap(findParents));
  const deepestFirst = [...folders].toSorted((first, second) => second.length - first.length);
  // Those that still hold something stay.
  for (const name of deepestFirst) await rmdir(path.join(folder, name)).catch(() => undefined);
  // It comes last: whoever is interrupted can go on by it.
  if (files.length > 0) await rm(list, { force: true });
  await rmdir(folder).catch(() => undefined);
}

/** The folders on the way to a file. */
function findParents(file: string): string[] {
  const parts = file.split('/').slice(0, -1);
  return parts.map((_part, index) => parts.slice(0, index + 1).join('/'));
}
