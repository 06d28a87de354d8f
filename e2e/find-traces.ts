import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';

/** The files of a folder in which a text stands, also as the browser writes it. */
export async function findTraces(folder: string, text: string): Promise<string[]> {
  const files = await readdir(folder, { recursive: true, withFileTypes: true });
  const found = await Promise.all(
    files.map(async (file) => {
      const name = path.join(file.parentPath, file.name);
      const content = file.isFile() ? await readFile(name).catch(ignoreRemoved) : Buffer.alloc(0);
      return content.includes(text) || content.includes(Buffer.from(text, 'utf16le')) ? [name] : [];
    }),
  );
  return found.flat();
}

/** The browser tidies up its cache meanwhile. */
function ignoreRemoved(error: NodeJS.ErrnoException): Buffer {
  if (error.code !== 'ENOENT') throw error;
  return Buffer.alloc(0);
}
