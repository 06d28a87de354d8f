import { readdir, rm } from 'node:fs/promises';
import path from 'node:path';
import { version } from '#package.json';

/** The launcher of a package has Node keep compiled scripts in a folder for this version. Those of others go. */
export async function removeOldCompileCaches(): Promise<void> {
  const { NODE_COMPILE_CACHE: own = '', PROGRAM_LAUNCHER } = process.env;
  if (!PROGRAM_LAUNCHER || path.basename(own) !== version) return;
  const folder = path.dirname(own);
  const others = (await readdir(folder)).filter((name) => name !== version);
  await Promise.all(others.map((name) => rm(path.join(folder, name), { recursive: true, force: true })));
}
