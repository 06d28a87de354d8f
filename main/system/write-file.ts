import { randomUUID } from 'node:crypto';
import { type FileHandle, link, lstat, mkdir, open, readdir, rename, rm, stat } from 'node:fs/promises';
import path from 'node:path';

/** One that is still being written, under another name beside its place: nobody ever sees half a file. */
interface UnfinishedFile {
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
  return { file, unfinished, handle, size: 0 };
}

const replaceFile = ({ unfinished, file }: UnfinishedFile) => rename(unfinished, file);

/** Fails when the name is taken, also by a program that wants it at the same moment. */
async function claimName({ unfinished, file }: UnfinishedFile): Promise<void> {
  try {
    await link(unfinished, file);
    await rm(unfinished);
  } catch (error) {
    if (isTaken(error)) throw error;
    // Memory sticks and some network drives know no second name for a file.
    await (await open(file, 'wx')).close();
    await rename(unfinished, file);
  }
}

const isTaken = (error: unknown) => (error as NodeJS.ErrnoException).code === 'EEXIST';

/** With the last piece it gets its name. After a failure nothing is left of it. */
async function append(
  target: UnfinishedFile,
  piece: Uint8Array,
  isLast: boolean,
  takeName = replaceFile,
): Promise<void> {
  try {
    await target.handle.writeFile(piece);
    target.size += piece.length;
    if (!isLast) return;
    // Some systems tell only now that the disk is full, and would keep an empty file after a power cut.
    await target.handle.sync();
    await target.handle.close();
    await takeName(target);
  } catch (error) {
    await discard(target);
    throw error;
  }
}

async function discard({ handle, unfinished }: UnfinishedFile): Promise<void> {
  await handle.close().catch(() => undefined);
  await rm(unfinished, { force: true });
}

/** Takes the place of a file that is there. */
export async function writeWholeFile(file: string, content: Uint8Array): Promise<void> {
  await append(await createFile(file), content, true);
}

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
): Promise<void> {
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
    await append(transfer.target, content, isLast);
  } catch (error) {
    end();
    throw error;
  }
  if (isLast) end();
}
