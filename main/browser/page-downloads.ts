import { EventEmitter, once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { Effect, Queue } from 'effect';
import { BrowserError } from '#main/browser/browser-window.ts';
import type { Download } from '#shell/tabs/tab-downloads.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** A step that wants the file begins no later than this after the one that has asked the page for it. */
const stepPauseMs = 200;

/** Catches the PDFs that a page downloads, and keeps each until somebody asks for it. */
export class PageDownloads {
  private readonly ended = Effect.runSync(Queue.unbounded<Effect.Effect<string, BrowserError>>());
  /** Those under way, by their files. */
  private readonly awaited = new Map<string, Download>();
  private readonly events = new EventEmitter<{ wanted: [] }>();
  private waiting = 0;
  /** What the page was asked for before this time is for nobody any more. */
  private since = 0;
  /** Somebody has given up waiting for a download that had not even begun. */
  private isOneMissing = false;
  private folder: string | undefined;
  private count = 0;
  private readonly tab: Tab;

  constructor(tab: Tab) {
    this.tab = tab;
    tab.onDownload((download) => {
      const { suggestedName, mimeType, startedAt } = download;
      if (!isPdf(suggestedName, mimeType)) return undefined;
      if (startedAt < this.since) {
        this.isOneMissing = false;
        return undefined;
      }
      this.folder ??= mkdtempSync(path.join(tmpdir(), 'quillkite-'));
      // The name that the site suggests says nothing that anybody needs, and may be hostile.
      const file = path.join(this.folder, `${++this.count}.pdf`);
      void this.keep(file, download);
      return file;
    });
    tab.onPdf(() => this.isWanted());
  }

  /** The oldest download that nobody has taken, or the next. Its file is the caller's to delete. */
  readonly next: Effect.Effect<string, BrowserError> = Effect.suspend(() => {
    this.waiting++;
    this.events.emit('wanted');
    return Effect.flatten(Queue.take(this.ended));
  }).pipe(
    Effect.onInterrupt(() =>
      Effect.sync(() => {
        this.isOneMissing = this.awaited.size === 0;
        this.forget();
      }),
    ),
    Effect.ensuring(Effect.sync(() => this.waiting--)),
    Effect.flatMap((file) => (this.isOneMissing ? this.untilCertain(file) : Effect.succeed(file))),
  );

  /** The next caller would take what the page was asked for until now for what it has asked for itself. */
  forget(): void {
    this.since = Date.now();
    for (const { cancel } of this.awaited.values()) cancel();
    this.awaited.clear();
    Effect.runSync(Queue.clear(this.ended));
  }

  /** The missing one may have come at last. Then another follows at once, and nobody can tell which is whose. */
  private untilCertain(file: string): Effect.Effect<string, BrowserError> {
    const look = Effect.suspend(() => {
      this.isOneMissing = false;
      if (!this.awaited.size && !Queue.sizeUnsafe(this.ended)) return Effect.succeed(file);
      this.forget();
      return new BrowserError({ message: 'The download of an earlier document came late, at the same time' });
    });
    return Effect.delay(look, 500);
  }

  private async isWanted(): Promise<boolean> {
    if (this.waiting === 0) {
      await once(this.events, 'wanted', { signal: AbortSignal.timeout(stepPauseMs) }).catch(() => undefined);
    }
    return this.waiting > 0;
  }

  private async keep(file: string, download: Download): Promise<void> {
    this.awaited.set(file, download);
    const state = await download.ended;
    if (!this.awaited.delete(file)) return rm(file, { force: true });
    const outcome =
      state === 'completed'
        ? Effect.succeed(file)
        : Effect.fail(new BrowserError({ message: `Download failed with state ${state}` }));
    Queue.offerUnsafe(this.ended, outcome);
  }

  stop(): void {
    this.tab.onDownload(() => undefined);
    this.tab.onPdf(undefined);
    this.forget();
    if (this.folder) void rm(this.folder, { recursive: true, force: true });
  }
}

/** A download without any name is taken for one too: portals make their invoices so. */
function isPdf(suggestedName: string, mimeType: string): boolean {
  const name = suggestedName.trim();
  return mimeType.toLowerCase().includes('application/pdf') || /^(?:undefined)?$|\.pdf$/i.test(name);
}
