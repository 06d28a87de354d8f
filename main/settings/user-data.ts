import { accessSync, constants, mkdirSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { readStartParameters } from '#main/settings/start-parameters.ts';

const folderSwitch = '--user-data=';

function applicationDataFolder(): string {
  const home = os.homedir();
  if (process.platform === 'darwin') return path.join(home, 'Library', 'Application Support');
  if (process.platform === 'win32') return process.env.APPDATA ?? path.join(home, 'AppData', 'Roaming');
  return process.env.XDG_CONFIG_HOME ?? path.join(home, '.config');
}

const portableFolder =
  readStartParameters(process.argv)
    .find((parameter) => parameter.startsWith(folderSwitch))
    ?.slice(folderSwitch.length) ?? process.env.QUILLKITE_USER_DATA;

/** Everything that the main process stores lies in this folder. */
export const userDataFolder = portableFolder
  ? path.resolve(portableFolder)
  : path.join(applicationDataFolder(), 'quillkite');

/** Lead a start without this environment, such as the one for a link, to the same folder. */
export const userDataParameters = portableFolder ? [`${folderSwitch}${userDataFolder}`] : [];

/** Fails when nothing can be stored in it. */
export function createUserDataFolder(): void {
  try {
    mkdirSync(userDataFolder, { recursive: true, mode: 0o700 });
    accessSync(userDataFolder, constants.W_OK);
  } catch (cause) {
    throw new Error(`Failed to create userData path ${userDataFolder}: ${(cause as Error).message}`, { cause });
  }
}
