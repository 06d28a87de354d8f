import os from 'node:os';
import path from 'node:path';
import { cliDataFolder, installAppImageCli, removeDeadAppImageCli } from '#main/agents/command/appimage-command.ts';
import {
  getCliLinkStatus,
  linkCli,
  type LinkConflict,
  type LinkPaths,
  unlinkCli,
} from '#main/agents/command/cli-link.ts';
import type { CliServerControl } from '#main/rpc/procedure.ts';
import { isPackaged } from '#main/settings/build-kind.ts';
import { settings } from '#main/settings/settings.ts';
import { findLastingFolder } from '#shell/native/start-command.ts';

interface CliStatus {
  readonly supported: boolean;
  readonly enabled: boolean;
  readonly conflict: LinkConflict | null;
  readonly unsupportedReason: string | null;
  /** The command is there, but terminals do not look into this folder. */
  readonly pathHintDirectory: string | null;
}

interface CliSource {
  readonly command: string;
  readonly linkPaths: LinkPaths;
  /** Without those that belong to an installer. */
  readonly unlinkPaths: LinkPaths;
  readonly prepare?: () => Promise<void>;
}

const program = path.resolve(import.meta.dirname, '..');
const lastingFolder = findLastingFolder(program);
const name = 'quillkite';

function getCliSource(): CliSource | undefined {
  if (!isPackaged || process.platform === 'win32') return undefined;
  const fallback = path.join(os.homedir(), '.local', 'bin', name);
  const { APPDIR, APPIMAGE } = process.env;
  // Both are also set for what was started from another program's AppImage.
  if (APPIMAGE && APPDIR === program) {
    const linkPaths = { preferred: fallback, fallback };
    const client = path.join(program, 'resources', 'cli', 'client.mjs');
    const prepare = () => installAppImageCli(APPIMAGE, client);
    return { command: path.join(cliDataFolder(), name), linkPaths, unlinkPaths: linkPaths, prepare };
  }
  const command = path.join(lastingFolder, 'resources', 'cli', name);
  if (process.platform === 'darwin') {
    const linkPaths = { preferred: path.join('/usr/local/bin', name), fallback };
    return { command, linkPaths, unlinkPaths: linkPaths };
  }
  const linkPaths = { preferred: path.join('/usr/bin', name), fallback };
  return { command, linkPaths, unlinkPaths: { preferred: fallback, fallback } };
}

const defaultLinkPaths = () => ({
  preferred: path.join('/usr/local/bin', name),
  fallback: path.join(os.homedir(), '.local', 'bin', name),
});

export async function getCliStatus(): Promise<CliStatus> {
  const source = getCliSource();
  const status = await getCliLinkStatus(source?.command, source?.linkPaths ?? defaultLinkPaths());
  const { conflict, unsupportedReason, linked, linkPath } = status;
  const folder = linked && linkPath ? path.dirname(linkPath) : undefined;
  const searched = (process.env.PATH ?? '').split(path.delimiter).map((entry) => entry.replace(/\/+$/, ''));
  const isHidden = process.platform === 'linux' && folder !== undefined && !searched.includes(folder);
  return {
    supported: process.platform !== 'win32',
    enabled: settings.get('cliEnabled') ?? false,
    conflict,
    unsupportedReason,
    pathHintDirectory: isHidden ? folder : null,
  };
}

async function install({ command, linkPaths, prepare }: CliSource): Promise<void> {
  await prepare?.();
  await linkCli(command, linkPaths);
}

/** Scripts reach the program also where the command cannot be linked; the status says why. */
export async function setCliEnabled(isEnabled: boolean, control: CliServerControl): Promise<CliStatus> {
  await (isEnabled ? control.startCliServer() : control.stopCliServer());
  settings.set({ cliEnabled: isEnabled });
  const source = getCliSource();
  try {
    if (source) await (isEnabled ? install(source) : unlinkCli(source.command, source.unlinkPaths));
  } catch (error) {
    console.warn(`Failed to ${isEnabled ? 'link' : 'unlink'} Quillkite CLI`, error);
  }
  return getCliStatus();
}

/** Leads the command of an AppImage to the file that was started last, and takes the place of one that is gone. */
export async function refreshCliWrapper(): Promise<void> {
  const source = getCliSource();
  if (!source) return;
  try {
    const isDue = source.prepare !== undefined || (await removeDeadAppImageCli(source.linkPaths.fallback));
    if (isDue && settings.get('cliEnabled')) await install(source);
  } catch (error) {
    console.warn('Failed to refresh Quillkite CLI', error);
  }
}
