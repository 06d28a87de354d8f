import { rm } from 'node:fs/promises';
import path from 'node:path';
import { findDownloadsFolder, reserveFile } from '#shell/native/save-download.ts';
import type { PageOutcome } from '#shell/shared/tab-view-messages.ts';
import { printPage, type PrintRequest } from '#shell/tabs/print-page.ts';
import type { Download } from '#shell/tabs/tab-downloads.ts';

/** So long browsers let a page act on a press. */
const pressHoldsMs = 5000;
/** A page does at once what it is pressed for. */
const reactionMs = 500;
/** Between a person's press and the download that it asks for; some servers make their documents first. */
const downloadPatienceMs = 60_000;
/** A site may give several files for one press. */
const maxDownloadsAtOnce = 20;

/**
 * Downloads and prints of a page that somebody looks at. Pages begin them by themselves, too, so there must have been a
 * press in the page before.
 */
export class PageOutput {
  private readonly request: Omit<PrintRequest, 'pdf'>;
  private readonly report: (outcome: PageOutcome) => void;
  private pressedAt = 0;
  private downloadsSincePress = 0;
  private printedAt = 0;
  private isPrinting = false;

  constructor(request: Omit<PrintRequest, 'pdf'>, report: (outcome: PageOutcome) => void) {
    this.request = request;
    this.report = report;
  }

  notePress(): void {
    this.pressedAt = Date.now();
    this.downloadsSincePress = 0;
  }

  /** What the page does now may be what the person wants of it. */
  get followsPress(): boolean {
    return Date.now() - this.pressedAt < pressHoldsMs;
  }

  followsPressAt(time: number): boolean {
    return time >= this.pressedAt && time - this.pressedAt < reactionMs;
  }

  /** Answers with the file that the download gets. */
  save({ suggestedName, ended }: Download): string | undefined {
    const isWanted = Date.now() - this.pressedAt < downloadPatienceMs;
    if (!isWanted || ++this.downloadsSincePress > maxDownloadsAtOnce) return undefined;
    try {
      const file = reserveFile(findDownloadsFolder(), suggestedName);
      void this.reportDownload(file, ended);
      return file;
    } catch (error) {
      console.warn('A download has no place', error);
      this.report({ type: 'not-saved' });
      return undefined;
    }
  }

  /** The page itself, or the PDF in it with that address. */
  async print(pdf?: string): Promise<void> {
    if (this.request.tab.isPrinting || this.isPrinting || this.pressedAt <= this.printedAt) return;
    this.isPrinting = true;
    try {
      const { accepted, reason } = await printPage({ ...this.request, pdf });
      if (!accepted && reason !== 'cancelled') throw new Error(reason);
    } catch (error) {
      console.warn('A page could not be printed', error);
      this.report({ type: 'not-printed' });
    } finally {
      this.isPrinting = false;
      this.printedAt = Date.now();
    }
  }

  private async reportDownload(file: string, ended: Download['ended']): Promise<void> {
    const isComplete = (await ended) === 'completed';
    this.report(isComplete ? { type: 'saved', name: path.basename(file) } : { type: 'not-saved' });
    if (!isComplete) await rm(file, { force: true });
  }
}
