import { appendFileSync, createReadStream, mkdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { open } from 'node:fs/promises';
import path from 'node:path';
import type { CojsonInternalTypes, RawCoID } from 'cojson';
import { flushFile } from '#shell/native/flush-file.ts';

export interface Change extends CojsonInternalTypes.NewContentMessage {
  /** Other records whose changes the server did not have either. */
  readonly refersTo?: readonly RawCoID[];
}

/** Where a change lies in its file, in bytes. */
export interface Place {
  readonly start: number;
  readonly length: number;
}

/** Changes of records on disk, each on a line of its own. */
export class ChangeFile {
  private readonly path: string;

  constructor(filepath: string) {
    this.path = filepath;
    mkdirSync(path.dirname(filepath), { recursive: true, mode: 0o700 });
  }

  append(change: Change): Place {
    const line = Buffer.from(toLine(change));
    appendFileSync(this.path, line, { mode: 0o600 });
    return { start: statSync(this.path).size - line.length + 1, length: line.length - 1 };
  }

  flush(): Promise<void> {
    return flushFile(this.path);
  }

  /** Leaves these changes alone in it. */
  replace(changes: readonly Change[]): void {
    if (changes.length === 0) {
      rmSync(this.path, { force: true });
      return;
    }
    const draft = `${this.path}.draft`;
    writeFileSync(draft, changes.map(toLine).join(''), { mode: 0o600 });
    renameSync(draft, this.path);
  }

  /** Ends with whether there is a file. It is read in parts: it can be longer than a text may be. */
  async read(take: (change: Change, place: Place) => void): Promise<boolean> {
    // Each character is a byte.
    const encoding = 'latin1';
    let start = 0;
    const takeLine = (line: string) => {
      const change = parseChange(Buffer.from(line, encoding));
      if (change) take(change, { start, length: line.length });
      start += line.length + 1;
    };
    let rest = '';
    try {
      for await (const part of createReadStream(this.path, { encoding, highWaterMark: 1_000_000 })) {
        const lines = `${rest}${part}`.split('\n');
        rest = lines.pop() ?? '';
        lines.forEach(takeLine);
      }
      takeLine(rest);
      return true;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return false;
      throw error;
    }
  }

  /** What lies at these places, one after the other. */
  async *readAt(places: readonly Place[]): AsyncGenerator<Change> {
    await using file = await open(this.path);
    for (const { start, length } of places) {
      const { buffer } = await file.read(Buffer.alloc(length), 0, length, start);
      yield JSON.parse(buffer.toString()) as Change;
    }
  }
}

const toLine = (change: Change) => `\n${JSON.stringify(change)}`;

/** A line is incomplete when the disk was full or the process was killed while it was written. */
function parseChange(line: Buffer): Change | undefined {
  try {
    return JSON.parse(line.toString()) as Change;
  } catch {
    return undefined;
  }
}
