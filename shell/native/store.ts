import { randomUUID } from 'node:crypto';
import { mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { readFile, rename } from 'node:fs/promises';
import path from 'node:path';
import type { StoreKey } from '#shell/native/store-key.ts';

/** Values that survive the end of the program. A change is in the file when the call returns. */
export interface Store<T extends object> {
  /** Where the unreadable file lies whose place this store has taken. */
  readonly unreadableFile?: string | undefined;
  get<K extends keyof T>(key: K): T[K] | undefined;
  set<K extends keyof T>(key: K, value: T[K]): void;
  delete(key: keyof T): void;
}

/** Opens a JSON file, sealed when there is a key. A damaged file is kept under another name. */
export async function openStore<T extends object>(file: string, key?: StoreKey): Promise<Store<T>> {
  let { values, unreadableFile } = await readValues<T>(file, key);

  const write = (next: Partial<T>) => {
    const text = JSON.stringify(next, null, 2);
    replaceFile(file, key ? key.seal(text) : `${text}\n`);
    // Only now: a value that could not be written must not look stored.
    values = next;
  };
  return {
    unreadableFile,
    get: (name) => values[name],
    set: (name, value) => write({ ...values, [name]: value }),
    delete(name) {
      const { [name]: _removed, ...others } = values;
      write(others as Partial<T>);
    },
  };
}

interface StoredValues<T> {
  values: Partial<T>;
  unreadableFile?: string;
}

async function readValues<T extends object>(file: string, key?: StoreKey): Promise<StoredValues<T>> {
  try {
    const text = await readFile(file, 'utf8');
    const values: unknown = JSON.parse(key ? key.open(text) : text);
    if (typeof values !== 'object' || values === null || Array.isArray(values)) {
      throw new Error('It does not hold named values');
    }
    return { values };
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return { values: {} };
    const unreadableFile = `${file}.unreadable-${new Date().toISOString().replaceAll(':', '-')}`;
    await rename(file, unreadableFile);
    console.warn(
      `${file} could not be read. It is kept as ${unreadableFile}; an empty one takes its place. ${String(error)}`,
    );
    return { values: {}, unreadableFile };
  }
}

/** Never leaves half a file, even when the program is killed. */
function replaceFile(file: string, text: string): void {
  mkdirSync(path.dirname(file), { recursive: true, mode: 0o700 });
  const next = `${file}.${randomUUID()}`;
  try {
    writeFileSync(next, text, { mode: 0o600, flush: true });
    renameSync(next, file);
  } catch (error) {
    rmSync(next, { force: true });
    throw error;
  }
}
