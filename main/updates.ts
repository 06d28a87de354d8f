import { EventEmitter } from 'node:events';
import { version } from '#package.json';
import type { Progress, Update, Updater } from '#shell/updater.ts';

export type UpdateEvent =
  | { type: 'checking' | 'not-available' | 'idle' }
  /** With a page where people get it when the program cannot replace itself. */
  | { type: 'available'; info: Update; downloadPage?: string | undefined }
  | { type: 'downloaded'; info: Update }
  | { type: 'downloading'; progress: Progress }
  | { type: 'error'; error: { message: string } };

/** What pages hear of updates. */
export const updaterEvents = new EventEmitter<{ event: [UpdateEvent] }>();

/** Builds for testing keep their version. */
const isTestBuild = version.includes('-test.');

const noUpdaterText = 'This program does not update itself, as it runs from its sources or names no source of updates';

let updater: Updater | undefined;
let downloadedVersion: string | undefined;

function emit(event: UpdateEvent): void {
  updaterEvents.emit('event', event);
}

/** Version of the update that waits for its installation. */
export function getDownloadedUpdateVersion(): string | undefined {
  return downloadedVersion;
}

/** Looks for an update now and downloads it in the background; it is installed when the program ends. */
export function initAutoUpdater(shellUpdater: Updater): void {
  if (isTestBuild) {
    console.log('[Updater] Test build, auto-update disabled');
    return;
  }
  if (!updater) {
    updater = shellUpdater;
    connect(updater);
  }
  runUpdateCheck().catch((error: unknown) => console.error('[Updater] The check failed', error));
}

function connect(source: Updater): void {
  source.downloadAtOnce = true;
  source.on('available', (info, downloadPage) => emit({ type: 'available', info, downloadPage }));
  source.on('not-available', () => emit({ type: 'not-available' }));
  source.on('progress', (progress) => emit({ type: 'downloading', progress }));
  source.on('error', ({ message }) => {
    console.warn('[Updater]', message);
    emit({ type: 'error', error: { message } });
  });
  source.on('downloaded', (info) => {
    downloadedVersion = info.version;
    emit({ type: 'downloaded', info });
  });
}

export async function runUpdateCheck(): Promise<void> {
  emit({ type: 'checking' });
  if (isTestBuild) emit({ type: 'not-available' });
  else if (updater) await updater.check();
  else {
    console.log('[Updater]', noUpdaterText);
    emit({ type: 'idle' });
  }
}

export async function downloadUpdate(): Promise<void> {
  await getUpdater().download();
}

/** Begins to end the program; then the update is installed and the new version starts. */
export function installUpdateNow(): void {
  if (!downloadedVersion) throw new Error('No update has been downloaded');
  // Not waited for: whoever asked gets the answer while the program still can give one.
  getUpdater()
    .quitAndInstall()
    .catch((error: unknown) => console.error('[Updater] The installation failed', error));
}

function getUpdater(): Updater {
  if (!updater) throw new Error(noUpdaterText);
  return updater;
}
