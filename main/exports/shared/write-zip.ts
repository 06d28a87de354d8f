import { Zip, ZipPassThrough } from 'fflate';

export interface ZipEntry {
  /** With slashes between its folders. */
  readonly path: string;
  readonly content: Uint8Array;
}

/** What the format's 32-bit numbers can say. */
const maxZipBytes = 2 ** 32 - 1;

/** Small enough for one call, and for one go between two frames. */
const pieceBytes = 4 * 1024 ** 2;

/**
 * Makes a ZIP file piece by piece: only the entry that is being written is in memory. `write` gets the pieces one
 * after the other. PDFs are compressed already, so entries are stored as they are.
 */
export async function writeZip(
  entries: Iterable<ZipEntry> | AsyncIterable<ZipEntry>,
  write: (piece: Uint8Array) => Promise<void>,
): Promise<void> {
  let waiting: Uint8Array[] = [];
  let size = 0;
  const writeWaiting = async () => {
    const piece = joinBytes(waiting);
    size += piece.length;
    if (size > maxZipBytes) throw new Error('A ZIP file holds 4 GB at most');
    waiting = [];
    await write(piece);
  };
  const zip = new Zip((error, bytes) => {
    if (error) throw error;
    waiting.push(bytes);
  });

  for await (const { path, content } of entries) {
    const entry = new ZipPassThrough(path);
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
