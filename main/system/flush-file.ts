import { open } from 'node:fs/promises';

/** Ends when what was written to the file outlives a power cut. A file that is gone has nothing left to lose. */
export async function flushFile(file: string): Promise<void> {
  try {
    await using handle = await open(file, 'r+');
    await handle.datasync();
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
  }
}
