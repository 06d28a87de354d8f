import { type Dirent, existsSync } from 'node:fs';
import { readdir, readFile, rename, rm, rmdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { flushFile } from '#shell/native/flush-file.ts';
import { isRunning } from '#shell/native/is-running.ts';

/**
 * The folder of a program that replaces itself holds each version in a folder of its own, whose name begins so. Beside
 * them lie the few files that start the newest one.
 */
export const versionPrefix = 'app-';

const isVersion = (name: string) => /^app-\d/.test(name);

/** Lies in the folder of a version and names all files that it brought, one a line. */
export const fileList = 'files.txt';

/** Lies beside the versions and tells which one starts. */
const infoFile = 'package.json';

/** That of the program in the folder, if there is one. */
export async function readVersion(program: string): Promise<string | undefined> {
  try {
    const { version } = JSON.parse(await readFile(path.join(program, infoFile), 'utf8')) as { version?: unknown };
    return typeof version === 'string' ? version : undefined;
  } catch {
    return undefined;
  }
}

/** What keeps unpacked files from being the given version, whole and alone. */
export async function findVersionProblem(unpacked: string, version: string): Promise<string | undefined> {
  const name = `${versionPrefix}${version}`;
  const names = (await readdir(unpacked)).filter(isVersion);
  if (names.join() !== name || (await readVersion(unpacked)) !== version) {
    return `The update holds ${names.join() || 'no program'} in place of ${name}`;
  }
  const files = await readFile(path.join(unpacked, name, fileList), 'utf8').catch(() => fileList);
  const missing = files.split('\n').find((file) => !existsSync(path.join(unpacked, name, file)));
  return missing && `The update lacks ${missing}`;
}

/**
 * Moves what was unpacked into the program's folder. What else lies there stays. Each step is one that the system does
 * wholly or not at all, and the program starts after each of them, also after a power cut.
 */
export async function installVersion(unpacked: string, program: string): Promise<void> {
  const entries = await readdir(unpacked, { recursive: true, withFileTypes: true });
  for (const entry of entries) if (entry.isFile()) await flushFile(path.join(entry.parentPath, entry.name));
  await moveInto(unpacked, program);
}

/** The files beside a version lead to it, so they come after it; and what tells that it is there comes last. */
const findTurn = (entry: Dirent) => (entry.isDirectory() ? 0 : entry.name === infoFile ? 2 : 1);

async function moveInto(source: string, target: string): Promise<void> {
  const entries = await readdir(source, { withFileTypes: true });
  for (const entry of entries.toSorted((first, second) => findTurn(first) - findTurn(second))) {
    const [from, to] = [path.join(source, entry.name), path.join(target, entry.name)];
    const moved = rename(from, to);
    // A folder with content is in the way: another program may have installed the same version.
    await (entry.isDirectory() ? moved.catch(() => moveInto(from, to)) : moved);
  }
}

/** Removes what ended processes have left: names that begin so, then with their number. Tells whether others still run. */
export async function removeDead(folder: string, prefix: string): Promise<boolean> {
  const names = (await readdir(folder)).filter((name) => name.startsWith(prefix));
  const dead = names.filter((name) => !isRunning(Number.parseInt(name.slice(prefix.length), 10)));
  for (const name of dead) {
    await rm(path.join(folder, name), { recursive: true, force: true }).catch((error: unknown) =>
      console.warn('What an ended program has left stays', error),
    );
  }
  return dead.length < names.length;
}

/** In the folder of a version lies a file for each process that runs it. */
const markPrefix = '.running-';

/** Programs with other data may run from the same folder: none removes the version on which this one runs. */
export async function markRunning(versionFolder: string): Promise<void> {
  await removeDead(versionFolder, markPrefix);
  await writeFile(path.join(versionFolder, `${markPrefix}${process.pid}`), '');
}

/** Removes the files that older versions brought, and nothing that somebody else has laid beside them. */
export async function removeOtherVersions(program: string, kept: readonly string[]): Promise<void> {
  for (const name of await readdir(program)) {
    if (!isVersion(name) || kept.includes(name)) continue;
    const folder = path.join(program, name);
    if (!(await removeDead(folder, markPrefix))) await removeVersion(folder);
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
