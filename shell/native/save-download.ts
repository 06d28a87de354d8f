import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';

/** Where the user's browser saves files. */
export function findDownloadsFolder(): string {
  const home = homedir();
  const config = path.join(process.env.XDG_CONFIG_HOME ?? path.join(home, '.config'), 'user-dirs.dirs');
  try {
    const [, folder] = /^XDG_DOWNLOAD_DIR="(.+)"$/m.exec(readFileSync(config, 'utf8')) ?? [];
    if (folder) return path.resolve(home, folder.replace('$HOME', home));
  } catch {
    // Only Linux has such a file, and not always.
  }
  return path.join(home, 'Downloads');
}

/** A new file in a folder, empty so far. Its name comes from outside: only the last part of it counts. */
export function reserveFile(folder: string, suggestedName: string): string {
  mkdirSync(folder, { recursive: true });
  const { name, ext } = path.parse(path.basename(suggestedName.replaceAll('\\', '/')).slice(-150) || 'download');
  for (let count = 0; ; count++) {
    const file = path.join(folder, `${name}${count ? ` (${count})` : ''}${ext}`);
    try {
      writeFileSync(file, '', { flag: 'wx' });
      return file;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    }
  }
}
