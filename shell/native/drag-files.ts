import { rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { createTemporaryFolder } from '#shell/native/temporary-folders.ts';
import type { DraggedFile } from '#shell/shared/page-api.ts';

/** Files on their way to another program, each drag in a fresh folder. They stay until the program ends. */
export class DragFiles {
  private readonly name: string;
  private readonly folders: string[] = [];

  constructor(name: string) {
    this.name = `${name}-drag`;
  }

  async write(files: readonly DraggedFile[]): Promise<string[]> {
    const folder = createTemporaryFolder(this.name);
    this.folders.push(folder);
    const written: string[] = [];
    for (const { fileName, data } of files) {
      const file = path.join(folder, uniqueName(path.basename(fileName.replaceAll('\\', '/')), written));
      await writeFile(file, Buffer.from(data, 'base64'));
      written.push(file);
    }
    return written;
  }

  async remove(): Promise<void> {
    await Promise.all(this.folders.map((folder) => rm(folder, { recursive: true, force: true })));
  }
}

function uniqueName(name: string, taken: readonly string[]): string {
  const { name: base, ext } = path.parse(name || 'document');
  const isTaken = (candidate: string) => taken.some((file) => path.basename(file) === candidate);
  let unique = `${base}${ext}`;
  for (let count = 2; isTaken(unique); count++) unique = `${base}-${count}${ext}`;
  return unique;
}
