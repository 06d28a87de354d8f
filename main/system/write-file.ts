import { createHash, randomUUID } from 'node:crypto';
import { createReadStream } from 'node:fs';
import { type FileHandle, link, lstat, mkdir, open, readdir, rename, rm, stat } from 'node:fs/promises';
import path from 'node:path';
import { pipeline } from 'node:stream/promises';
import { numberPath } from '#main/system/shared/number-path.ts';
import { flushFolder } from '#shell/native/flush-file.ts';

/** One that is still being written, under another name beside its place: nobody ever sees half a file. */
interface UnfinishedFile {
  /** As the caller calls it. */
  readonly wanted: string;
  readonly file: string;
  readonly unfinished: string;
  readonly handle: FileHandle;
  size: number;
}

const tidyFolders = new Set<string>();

/** A program that was killed has left its unfinished file behind. */
async function removeLeftovers(folder: string): Promise<void> {
  if (tidyFolders.has(folder)) return;
  tidyFolders.add(folder);
  for (const name of await readdir(folder)) {
    if (!/^\.quillkite-.+\.part$/.test(name)) continue;
    const file = path.join(folder, name);
    const found = await stat(file).catch(() => undefined);
    // Another computer may be writing into the same folder.
    if (found && found.mtimeMs < performance.timeOrigin) await rm(file, { force: true });
  }
}

/**
 * Node writes names on Windows as they are. But other programs there leave out dots at the end, and could neither open
 * nor delete a folder called "Acme Inc.".
 */
export const toWindowsPath = (file: string): string => path.win32.resolve(file).replaceAll(/[. ]+(?=\\|$)/g, '');

export const toSystemPath = (file: string) => (process.platform === 'win32' ? toWindowsPath(file) : file);

/** Creates missing folders. */
async function createFile(wanted: string): Promise<UnfinishedFile> {
  const file = toSystemPath(wanted);
  const folder = path.dirname(file);
  await mkdir(folder, { recursive: true });
  await removeLeftovers(folder);
  const unfinished = path.join(folder, `.quillkite-${randomUUID()}.part`);
  const handle = await open(unfinished, 'wx').catch((error: Error) => {
    // The user knows the folder and the file, not the name that it has meanwhile.
    throw new Error(error.message.replace(unfinished, file), { cause: error });
  });
  return { wanted, file, unfinished, handle, size: 0 };
}

/** Gives a file its name, and answers which one. */
type TakeName = (target: UnfinishedFile) => Promise<string>;

const replaceFile: TakeName = async ({ unfinished, file, wanted }) => {
  await rename(unfinished, file);
  return wanted;
};

/** Fails when the name is taken, also by a program that wants it at the same moment. */
async function claimName({ unfinished, file, wanted }: UnfinishedFile): Promise<string> {
  try {
    await link(unfinished, file);
    await rm(unfinished);
  } catch (error) {
    if (isTaken(error)) throw error;
    // Memory sticks and some network drives know no second name for a file.
    await (await open(file, 'wx')).close();
    await rename(unfinished, file);
  }
  return wanted;
}

/** What is there stays, and an equal file does for this one as well, but none of `others`: they belong to somebody. */
const takeFreeName =
  (others: readonly string[]): TakeName =>
  async (target) => {
    const taken = new Set(others.map((file) => file.toLowerCase()));
    for (;;) {
      const wanted = numberPath(target.wanted, (candidate) => taken.has(candidate.toLowerCase()));
      const file = toSystemPath(wanted);
      try {
        return await claimName({ ...target, wanted, file });
      } catch (error) {
        if (!isTaken(error)) throw error;
      }
      if (await isSameFile(file, target)) {
        await rm(target.unfinished);
        return wanted;
      }
      taken.add(wanted.toLowerCase());
    }
  };

async function isSameFile(file: string, { unfinished, size }: UnfinishedFile): Promise<boolean> {
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile() || found.size !== size) return false;
  const [theirs, ours] = await Promise.all([file, unfinished].map((each) => digest(each).catch(() => undefined)));
  return theirs !== undefined && theirs === ours;
}

async function digest(file: string): Promise<string> {
  const hash = createHash('sha256');
  await pipeline(createReadStream(file), hash);
  return hash.digest('hex');
}

const isTaken = (error: unknown) => (error as NodeJS.ErrnoException).code === 'EEXIST';

/** With the last piece it gets its name, which is the answer. After a failure nothing is left of it. */
async function append(
  target: UnfinishedFile,
  piece: Uint8Array,
  isLast: boolean,
  takeName: TakeName = replaceFile,
): Promise<string> {
  try {
    await target.handle.writeFile(piece);
    target.size += piece.length;
    if (!isLast) return target.wanted;
    // Some systems tell only now that the disk is full, and would keep an empty file after a power cut.
    await target.handle.sync();
    await target.handle.close();
    const written = await takeName(target);
    // Some network drives cannot.
    await flushFolder(path.dirname(target.file)).catch(() => undefined);
    return written;
  } catch (error) {
    await discard(target);
    throw error;
  }
}

async function discard({ handle, unfinished }: UnfinishedFile): Promise<void> {
  await handle.close().catch(() => undefined);
  await rm(unfinished, { force: true });
}

/**
 * Takes the place of a file that is there. With `others` it replaces none: it takes the next free name, or the equal file
 * that is there. Answers where it lies.
 */
export const writeWholeFile = async (file: string, content: Uint8Array, others?: readonly string[]): Promise<string> =>
  append(await createFile(file), content, true, others && takeFreeName(others));

/** Writes a file that was not there. False when something has its name already, whoever made it. */
export async function writeNewFile(file: string, content: Uint8Array): Promise<boolean> {
  if (await lstat(toSystemPath(file)).catch(() => undefined)) return false;
  try {
    await append(await createFile(file), content, true, claimName);
    return true;
  } catch (error) {
    if (isTaken(error)) return false;
    throw error;
  }
}

export interface FilePiece {
  /** The same for all pieces of a file. */
  readonly transferId: string;
  /** Bytes of the pieces before. */
  readonly position: number;
  readonly isLast: boolean;
}

const transfers = new Map<string, { target: UnfinishedFile; giveUp: NodeJS.Timeout }>();
/** A page that has closed sends no more. */
const patienceMs = 60_000;

/** For files that are too large for one call. The file is there after the last piece. */
export async function writeFilePiece(
  file: string,
  content: Uint8Array,
  { transferId, position, isLast }: FilePiece,
  others?: readonly string[],
): Promise<string> {
  if (position === 0) {
    const target = await createFile(file);
    const giveUp = setTimeout(() => {
      transfers.delete(transferId);
      void discard(target);
    }, patienceMs);
    transfers.set(transferId, { target, giveUp: giveUp.unref() });
  }
  const transfer = transfers.get(transferId);
  if (transfer?.target.size !== position) throw new Error('A piece of the file is missing');
  transfer.giveUp.refresh();
  const end = () => {
    clearTimeout(transfer.giveUp);
    transfers.delete(transferId);
  };
  try {
    const written = await append(transfer.target, content, isLast, others && takeFreeName(others));
    if (isLast) end();
    return written;
  } catch (error) {
    end();
    throw error;
  }
}
