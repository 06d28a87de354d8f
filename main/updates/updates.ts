import { EventEmitter } from 'node:events';
import { readFileSync, watchFile } from 'node:fs';
import path from 'node:path';
import { z } from 'zod';
import type { LabelKey } from '#i18n/translations.ts';
import { currentTranslator } from '#main/settings/translator.ts';
import { isDiskFull } from '#main/system/disk-full.ts';
import { version } from '#package.json';
import { UpdateError, type UpdateFailure } from '#shell/update-server.ts';
import type { Progress, Update, Updater } from '#shell/updater.ts';

export type UpdateEvent =
  | { type: 'checking' | 'idle' }
  /** `isAnswer` for who has asked where no page shows the outcome. */
  | { type: 'not-available'; isAnswer?: boolean }
  /** With a page where people get it when the program cannot replace itself. */
  | { type: 'available'; info: Update; downloadPage?: string | undefined }
  | { type: 'downloaded'; info: Pick<Update, 'version'> }
  | { type: 'downloading'; progress: Progress }
  | { type: 'error'; error: { message: string } };

/** What pages hear of updates. */
export const updaterEvents = new EventEmitter<{ event: [UpdateEvent] }>();

/** Builds for testing keep their version. */
const isTestBuild = version.includes('-test.');

const noUpdaterText = 'This program does not update itself, as it runs from its sources or names no source of updates';

let updater: Updater | undefined;
/** Ends the program and starts it anew. */
let restart: (() => Promise<void>) | undefined;
/** What the next start takes. */
let next: Pick<Update, 'version'> | undefined;
/** What people have to fetch by themselves. */
let offered: Extract<UpdateEvent, { type: 'available' }> | undefined;
/** Somebody else has put the next version there, so there is no other to look for. */
let isReplaced = false;

function emit(event: UpdateEvent): void {
  updaterEvents.emit('event', event);
}

/** Version of the update that waits for the next start. */
export function getDownloadedUpdateVersion(): string | undefined {
  return next?.version;
}

/** For pages that opened later than the event came. */
export function getOfferedUpdate() {
  return offered;
}

function offer(info: Pick<Update, 'version'>): void {
  next = info;
  emit({ type: 'downloaded', info });
}

const programInfo = z.object({ version: z.string() });

/**
 * The system's installer, or a program from the same folder with other data, may install another version while this one
 * runs. What has not been loaded by then may be gone, and pages fail until the program starts anew: people are asked to
 * have it do so.
 */
export function watchProgram(folder: string, startAnew: () => Promise<void>): void {
  restart = startAnew;
  const file = path.join(folder, 'package.json');
  watchFile(file, { persistent: false }, (current, previous) => {
    // Removed, or its rights were changed.
    if (current.ino === 0 || (current.ino === previous.ino && current.mtimeMs === previous.mtimeMs)) return;
    try {
      const info = programInfo.parse(JSON.parse(readFileSync(file, 'utf8')));
      // The one that this program has installed itself.
      if (info.version === next?.version) return;
      console.log('[Updater] Another version has taken the place of this one', info.version);
      isReplaced = true;
      offer(info);
    } catch (error) {
      console.warn('[Updater] The files of the program have changed while it runs', error);
    }
  });
}

/** Looks for an update now and downloads it in the background; the next start takes it. */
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
  source.on('available', (info, downloadPage) => {
    const event = { type: 'available', info, downloadPage } as const;
    if (downloadPage) offered = event;
    emit(event);
  });
  source.on('not-available', () => emit({ type: 'not-available' }));
  source.on('progress', (progress) => emit({ type: 'downloading', progress }));
  source.on('error', (error) => {
    console.warn('[Updater]', error.message);
    // A version that waits is ready all the same, and looks for others once it runs.
    if (next) offer(next);
    else emit({ type: 'error', error: { message: explain(error) } });
  });
  source.on('downloaded', offer);
}

const failureTexts: Record<UpdateFailure, LabelKey> = {
  unreachable: 'app.updateUnreachable',
  unusable: 'app.updateUnusable',
  broken: 'app.updateBroken',
  'read-only': 'app.updateReadOnly',
};

/** What people can do about it. */
function explain(error: Error): string {
  const t = currentTranslator();
  if (isDiskFull(error)) return t('app.diskFull');
  return error instanceof UpdateError ? t(failureTexts[error.reason]) : error.message;
}

export async function runUpdateCheck(): Promise<void> {
  emit({ type: 'checking' });
  if (isReplaced && next) offer(next);
  else if (isTestBuild) emit({ type: 'not-available' });
  else if (updater) await updater.check();
  else {
    console.log('[Updater]', noUpdaterText);
    emit({ type: 'idle' });
  }
}

/** From the menu. Only a page that the user has not opened tells that there is no update. */
export async function answerUpdateCheck(): Promise<void> {
  let last: UpdateEvent | undefined;
  const note = (event: UpdateEvent) => (last = event);
  updaterEvents.on('event', note);
  await runUpdateCheck().finally(() => updaterEvents.off('event', note));
  if (last?.type === 'not-available') emit({ type: 'not-available', isAnswer: true });
}

export async function downloadUpdate(): Promise<void> {
  await getUpdater().download();
}

/** Begins to end the program; then the new version starts. */
export function installUpdateNow(): void {
  if (!next || !restart) throw new Error('No update has been downloaded');
  // Not waited for: whoever asked gets the answer while the program still can give one.
  restart().catch((error: unknown) => console.error('[Updater] The installation failed', error));
}

function getUpdater(): Updater {
  if (!updater) throw new Error(noUpdaterText);
  return updater;
}
