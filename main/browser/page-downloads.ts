import { EventEmitter, once } from 'node:events';
import { open, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { Effect } from 'effect';
import { BrowserError } from '#main/browser/browser-window.ts';
import type { ChooseDownload, Downloads, PageDownload } from '#main/browser/choose-download.ts';
import type { NetworkQuiet } from '#main/browser/network-quiet.ts';
import { createTemporaryFolder } from '#shell/native/temporary-folders.ts';
import type { Download } from '#shell/tabs/tab-downloads.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** A step that wants the file begins no later than this after the one that has asked the page for it. */
const stepPauseMs = 200;
/** Time alone may tell whose a file is. */
const lookAgainMs = 250;
/** More than any list has, and far less than a disk. */
const maxKept = 1000;
const maxKeptBytes = 2_000_000_000;

/** Catches the PDFs that a page downloads, and keeps each until somebody takes it. */
export class PageDownloads implements Downloads {
  all: readonly PageDownload[] = [];
  changedAt = 0;
  requestedAt = 0;
  private readonly events = new EventEmitter<{ wanted: []; changed: [] }>();
  private waiting = 0;
  /** What the page was asked for before this time is for nobody any more. */
  private since = 0;
  private folder: string | undefined;
  private count = 0;
  private readonly running = new Set<Download>();
  private readonly tab: Tab;
  private readonly quiet: NetworkQuiet;
  private readonly noteRequest = () => {
    this.requestedAt = Date.now();
  };

  constructor(tab: Tab, quiet: NetworkQuiet) {
    this.tab = tab;
    this.quiet = quiet;
    tab.on('request-start', this.noteRequest);
    tab.onDownload((download) => (mayBePdf(download) && this.hasRoom() ? this.follow(download) : undefined));
    tab.onPdf(() => this.isWanted());
  }

  findLastAnswer(since: number): number {
    return this.quiet.findLastAnswer(since);
  }

  /** Answers with the file of the chosen download, which is the caller's to delete. */
  take<E, R>(choose: ChooseDownload<E, R>): Effect.Effect<string, BrowserError | E, R> {
    const look = Effect.suspend(() => choose(this));
    const lookLater = Effect.andThen(
      Effect.promise(() => this.untilChanged()),
      look,
    );
    const begin = Effect.sync(() => {
      this.waiting++;
      this.events.emit('wanted');
    });
    return Effect.gen(function* () {
      yield* begin;
      let found = yield* look;
      while (!found) found = yield* lookLater;
      return found;
    }).pipe(
      Effect.onInterrupt(() => Effect.sync(() => this.forget())),
      Effect.ensuring(Effect.sync(() => this.waiting--)),
      Effect.flatMap((found) => {
        this.all = this.all.filter((other) => other !== found);
        const { file, state } = found;
        if (state === 'completed') return Effect.succeed(file);
        return new BrowserError({ message: `Download failed with state ${state}` });
      }),
    );
  }

  /** The next caller would take what the page was asked for until now for what it has asked for itself. */
  forget(): void {
    this.since = Date.now();
    for (const { cancel } of this.running) cancel();
    for (const { file } of this.all) void rm(file, { force: true });
    this.all = [];
  }

  /** A PDF that the page has shown in its own place. */
  async addShown(address: string, data: Uint8Array): Promise<void> {
    const file = this.createPath();
    await writeFile(file, data);
    this.add({ file, address, askedAt: Date.now(), state: 'completed', pdfBytes: data.length });
  }

  stop(): void {
    this.tab.off('request-start', this.noteRequest);
    this.tab.onDownload(() => undefined);
    this.tab.onPdf(undefined);
    this.forget();
    if (this.folder) void rm(this.folder, { recursive: true, force: true });
  }

  private follow(download: Download): string | undefined {
    const { suggestedName, url, startedAt } = download;
    const isMadeByPage = /^(?:blob|data):/.test(url);
    if (!isMadeByPage && startedAt < this.since) return undefined;
    const found: PageDownload = {
      file: this.createPath(),
      address: isMadeByPage ? suggestedName : `${suggestedName} ${url}`,
      askedAt: isMadeByPage ? Date.now() : startedAt,
      pdfBytes: 0,
    };
    this.add(found);
    void this.finish(found, download);
    return found.file;
  }

  private async finish(found: PageDownload, download: Download): Promise<void> {
    this.running.add(download);
    const state = await download.ended;
    this.running.delete(download);
    found.pdfBytes = await measurePdf(found.file);
    if (!found.pdfBytes && !isNamedPdf(download)) {
      this.all = this.all.filter((other) => other !== found);
      await rm(found.file, { force: true });
    }
    found.state = state;
    this.tellChange();
  }

  /** A page may give files without end. */
  private hasRoom(): boolean {
    return this.all.length < maxKept && this.all.reduce((sum, { pdfBytes }) => sum + pdfBytes, 0) < maxKeptBytes;
  }

  private add(download: PageDownload): void {
    this.all = [...this.all, download].toSorted((a, b) => a.askedAt - b.askedAt);
    this.tellChange();
  }

  private tellChange(): void {
    this.changedAt = Date.now();
    this.events.emit('changed');
  }

  private async untilChanged(): Promise<void> {
    await once(this.events, 'changed', { signal: AbortSignal.timeout(lookAgainMs) }).catch(() => undefined);
  }

  /** The name that a site suggests says nothing that a file needs, and may be hostile. */
  private createPath(): string {
    this.folder ??= createTemporaryFolder('quillkite-downloads');
    return path.join(this.folder, `${++this.count}.pdf`);
  }

  private async isWanted(): Promise<boolean> {
    if (this.waiting === 0) {
      await once(this.events, 'wanted', { signal: AbortSignal.timeout(stepPauseMs) }).catch(() => undefined);
    }
    return this.waiting > 0;
  }
}

/** A download without any name is taken for one too: portals make their invoices so. */
const isNamedPdf = ({ suggestedName, mimeType }: Download) =>
  /application\/pdf/i.test(mimeType) || /^(?:undefined)?$|\.pdf$/i.test(suggestedName.trim());

/** Servers that do not know a file's type say one of these, or nothing. */
const mayBePdf = (download: Download) =>
  isNamedPdf(download) || /^$|octet-stream|binary|download|text\/(?:html|plain)/i.test(download.mimeType);

/** Gives 0 for other files, and for those that were never saved. */
async function measurePdf(file: string): Promise<number> {
  try {
    await using handle = await open(file);
    const { buffer, bytesRead } = await handle.read(Buffer.alloc(1024), 0, 1024, 0);
    return buffer.subarray(0, bytesRead).includes('%PDF-') ? (await handle.stat()).size : 0;
  } catch {
    return 0;
  }
}
