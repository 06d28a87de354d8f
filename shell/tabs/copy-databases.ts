import { cp, readdir, stat } from 'node:fs/promises';
import path from 'node:path';

/** Of one site. A sign-in takes a few kilobytes; what is larger holds mails or files. */
const maxBytes = 5_000_000;

/**
 * Copies what pages have stored in IndexedDB, from one profile of the browser to another that has not started yet. The
 * first may be at work meanwhile: if that spoils a copy, the site finds nothing there.
 */
export async function copyDatabases(from: string, to: string, isWanted: (origin: string) => boolean): Promise<void> {
  const [source, target] = [from, to].map((profile) => path.join(profile, 'Default/IndexedDB')) as [string, string];
  // Nothing has ever been stored.
  const names = await readdir(source).catch(() => []);
  for (const name of names) {
    // Such as "https_portal.example_0.indexeddb.leveldb".
    const [, scheme, host] = /^(https?)_(.+)_\d+\.indexeddb\./.exec(name) ?? [];
    if (!scheme || !isWanted(`${scheme}://${host}`)) continue;
    try {
      const folder = path.join(source, name);
      const files = await readdir(folder, { recursive: true });
      const sizes = await Promise.all(files.map(async (file) => (await stat(path.join(folder, file))).size));
      if (sizes.reduce((sum, size) => sum + size, 0) > maxBytes) continue;
      await cp(folder, path.join(target, name), { recursive: true, filter: (file) => path.basename(file) !== 'LOCK' });
    } catch (error) {
      console.warn(`The databases of ${host} could not be copied`, error);
    }
  }
}
