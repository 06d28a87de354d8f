import { execFile } from 'node:child_process';
import { copyFile, mkdir, mkdtemp, rm, truncate, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);

/** For tests: puts a disk of its own in place of a folder, where the system lets us make one. */
export async function mountTestDisk(folder: string) {
  const place = await mkdtemp(path.join(tmpdir(), 'disk-'));
  const disk = path.join(place, 'disk');
  const mount = (file: string) => run('mount', ['-o', 'loop,commit=600', file, folder]);
  const unmount = () => run('umount', ['-l', folder]);
  try {
    await mkdir(folder, { recursive: true });
    await writeFile(disk, '');
    await truncate(disk, 50_000_000);
    await run('mkfs.ext4', ['-q', disk]);
    await mount(disk);
  } catch (error) {
    console.warn('This test goes without a disk of its own', error);
    await rm(place, { recursive: true });
    return undefined;
  }
  return {
    /** Leaves what had reached the disk itself, as a power cut does. */
    async cutPower() {
      const later = path.join(place, 'later');
      await copyFile(disk, later);
      await unmount();
      await mount(later);
    },
    async [Symbol.asyncDispose]() {
      await unmount();
      await rm(place, { recursive: true });
    },
  };
}
