import type { StatsFs } from 'node:fs';
import { copyFile, mkdir, rename, rm, statfs } from 'node:fs/promises';
import path from 'node:path';
import type { DevToolsSession } from '#shell/protocol.ts';

export type DownloadEnd = 'completed' | 'canceled' | 'interrupted';

export interface Download {
  suggestedName: string;
  url: string;
  mimeType: string;
  /** When the page was made to ask for it. */
  startedAt: number;
  ended: Promise<DownloadEnd>;
  cancel: () => void;
}

/** Where to save a download. One without a place is cancelled. */
export type ChoosePath = (download: Download) => string | undefined;

interface RunningDownload {
  /** Absent once it was refused. */
  target: string | undefined;
  end: (state: DownloadEnd) => void;
}

/** Far more than a document has. */
const maxBytes = 1_000_000_000;
/** One that goes on after so much, and does not tell its size, leaves a part of the disk to others. */
const largeBytes = 100_000_000;
const reservedBytes = 1_000_000_000;

const doNothing = () => undefined;

/** The downloads of one process. A file gets its name only when it is complete. */
export class TabDownloads {
  private readonly folder: string;
  private readonly running = new Map<string, RunningDownload>();

  constructor(folder: string) {
    this.folder = folder;
  }

  /** `begin` gives the download to the tab whose frame asked for it. */
  async watch(
    browser: DevToolsSession,
    begin: (frameId: string, download: Omit<Download, 'mimeType' | 'startedAt'>) => string | undefined,
  ): Promise<void> {
    // Left behind when the program was killed.
    await rm(this.folder, { recursive: true, force: true });
    await mkdir(this.folder, { recursive: true, mode: 0o700 });

    browser.on('Browser.downloadWillBegin', ({ frameId, guid, url, suggestedFilename }) => {
      const download: RunningDownload = { target: undefined, end: doNothing };
      const ended = new Promise<DownloadEnd>((resolve) => (download.end = resolve));
      const cancel = () => browser.tell('Browser.cancelDownload', { guid });
      download.target = begin(frameId, { suggestedName: suggestedFilename, url, ended, cancel });
      this.running.set(guid, download);
      if (!download.target) cancel();
    });
    browser.on('Browser.downloadProgress', ({ guid, state, receivedBytes, totalBytes }) => {
      const download = this.running.get(guid);
      if (!download) return;
      if (state === 'inProgress') {
        void this.endIfTooLarge(receivedBytes, totalBytes, () => browser.tell('Browser.cancelDownload', { guid }));
        return;
      }
      this.running.delete(guid);
      const { target, end } = download;
      const file = path.join(this.folder, guid);
      if (state === 'completed' && target) {
        moveFile(file, target).then(
          () => end('completed'),
          (error: unknown) => {
            console.error(`A finished download could not be saved as ${target}`, error);
            end('interrupted');
          },
        );
      } else end(target ? 'interrupted' : 'canceled');
    });
    await browser.send('Browser.setDownloadBehavior', {
      behavior: 'allowAndName',
      downloadPath: this.folder,
      eventsEnabled: true,
    });
  }

  private async endIfTooLarge(received: number, total: number, cancel: () => void): Promise<void> {
    const disk = await statfs(this.folder).catch(() => undefined);
    if (!isTooLarge(received, total, disk)) return;
    console.warn('A download was ended, as it would have filled the disk');
    cancel();
  }

  /** The process has ended, and its downloads with it. */
  interrupt(): void {
    for (const { end } of this.running.values()) end('interrupted');
    this.running.clear();
  }
}

/** A site can send without end. One that does not tell the size says 0. */
export function isTooLarge(
  received: number,
  total: number,
  disk: Pick<StatsFs, 'blocks' | 'bavail' | 'bsize'> | undefined,
): boolean {
  if (Math.max(received, total) >= maxBytes) return true;
  const needed = total > 0 ? total - received : received > largeBytes ? reservedBytes : 0;
  // Some drives do not tell either what is free on them.
  return disk !== undefined && disk.blocks > 0 && disk.bavail * disk.bsize < needed;
}

async function moveFile(from: string, to: string): Promise<void> {
  try {
    await rename(from, to);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EXDEV') throw error;
    // The chosen folder lies on another disk.
    await copyFile(from, to);
    await rm(from);
  }
}
