import { mkdirSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';

function applicationDataFolder(): string {
  const home = os.homedir();
  if (process.platform === 'darwin') return path.join(home, 'Library', 'Application Support');
  if (process.platform === 'win32') return process.env.APPDATA ?? path.join(home, 'AppData', 'Roaming');
  return process.env.XDG_CONFIG_HOME ?? path.join(home, '.config');
}

const portableFolder = process.env.QUILLKITE_USER_DATA;

/** Everything that the main process stores lies in this folder. */
export const userDataFolder = portableFolder
  ? path.resolve(portableFolder)
  : path.join(applicationDataFolder(), 'quillkite');

try {
  mkdirSync(userDataFolder, { recursive: true, mode: 0o700 });
} catch (error) {
  console.error('Failed to create userData path', error);
}
