import type { Effect } from 'effect';
import type { DownloadEnd } from '#shell/tabs/tab-downloads.ts';

/** A PDF that a page has given, or is about to. */
export interface PageDownload {
  readonly file: string;
  /** What the site calls it, and where it lies. */
  readonly address: string;
  /** When the page was made to ask for it; when it was there, if the page has made it by itself. */
  readonly askedAt: number;
  /** Absent while it is under way. */
  state?: DownloadEnd;
  /** Of what has come; else 0. A file of another kind has only been called a PDF. */
  pdfBytes: number;
}

export interface Downloads {
  /** Those that nobody has taken, in the order in which the page was asked for them. */
  readonly all: readonly PageDownload[];
  /** When one has last begun or ended. */
  readonly changedAt: number;
  /** When the page has last asked its servers for anything. */
  readonly requestedAt: number;
  /** When it had its last answer to what it has asked for since then; Infinity while its servers owe it one. */
  findLastAnswer: (since: number) => number;
}

/** Finds the caller's own download. It is asked again after each change, and every moment, until it has. */
export type ChooseDownload<E = never, R = never> = (
  downloads: Downloads,
) => Effect.Effect<PageDownload | undefined, E, R>;
