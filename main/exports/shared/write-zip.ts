import { Zip, ZipPassThrough } from 'fflate';

export interface ZipEntry {
  /** With slashes between its folders. */
  readonly path: string;
  readonly content: Uint8Array;
}

/** Small enough for one call, and for one go between two frames. */
const pieceBytes = 4 * 1024 ** 2;

/**
 * Size and checksum follow each file, which the library says only before it: 7-Zip wants to read it in the list of all
 * files too. `unzip` takes names as UTF-8 only from a Unix system, which also tells who may read the files.
 */
const unixFile = { flag: 0b100, os: 3, attrs: 0o100644 << 16 };

/**
 * Makes a ZIP file piece by piece: only the entry that is being written is in memory. `write` gets the pieces one
 * after the other. PDFs are compressed already, so entries are stored as they are.
 */
export async function writeZip(
  entries: Iterable<ZipEntry> | AsyncIterable<ZipEntry>,
  write: (piece: Uint8Array) => Promise<void>,
): Promise<void> {
  let waiting: Uint8Array[] = [];
  const writeWaiting = async () => {
    const piece = joinBytes(waiting);
    waiting = [];
    await write(piece);
  };
  const zip = new Zip((error, bytes) => {
    if (error) throw error;
    waiting.push(bytes);
  });

  for await (const { path, content } of entries) {
    const entry = Object.assign(new ZipPassThrough(path), unixFile);
    zip.add(entry);
    let start = 0;
    do {
      const end = start + pieceBytes;
      entry.push(content.subarray(start, end), end >= content.length);
      if (waiting.reduce((sum, { length }) => sum + length, 0) >= pieceBytes) await writeWaiting();
      start = end;
    } while (start < content.length);
  }
  zip.end();
  await writeWaiting();
}

export function joinBytes(parts: readonly Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let position = 0;
  for (const part of parts) {
    whole.set(part, position);
    position += part.length;
  }
  return whole;
}
