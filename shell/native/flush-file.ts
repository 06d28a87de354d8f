import { open } from 'node:fs/promises';

/** Ends when what was written to the file outlives a power cut. A file that is gone has nothing left to lose. */
export async function flushFile(file: string): Promise<void> {
  try {
    // Only Windows demands the right to write.
    await using handle = await open(file, process.platform === 'win32' ? 'r+' : 'r');
    await handle.datasync();
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
  }
}

/** Ends when the names in the folder outlive a power cut as well. */
export async function flushFolder(folder: string): Promise<void> {
  // Windows lets nobody do that.
  if (process.platform === 'win32') return;
  await using handle = await open(folder);
  await handle.sync();
}
