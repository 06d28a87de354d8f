import { readFile } from 'node:fs/promises';
import { Context, Effect } from 'effect';
import { Timeout } from '#main/browser/automation-browser.ts';
import type { ChooseDownload, PageDownload } from '#main/browser/choose-download.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { expandTexts } from '#main/plugin-format/expand-template.ts';
import type { Variables } from '#main/plugin-format/run-state.ts';
import type { DocumentStep } from '#main/plugin-format/step-format.ts';
import { findByExclusion, findOnly, findUnnamed, type FoundFile } from '#main/plugins/steps/file-owners.ts';
import { RowNumbers } from '#main/plugins/steps/row-numbers.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { readVariable } from '#main/plugins/steps/variables.ts';

/** A page that has given a file, and for so long no better one, gives no other. */
const usualPauseMs = 2000;
/** The same in a list as long as it is not known whether its files name their rows. */
const firstPauseMs = 10_000;
/** A page makes a file of an answer no later than this. */
const makingMs = 1000;
/** So much later may come what the page is busy with. The next row would take it for its own. */
const lateMs = 5000;

const timeoutCause = 'Timeout waiting for PDF download';

/** The turn of one row of a list. */
interface RowTurn {
  readonly row: string;
  /** When its steps have begun; absent when none of them can make the page ask for a file. */
  readonly askedAt: number | undefined;
  readonly files: ListFiles;
}

/** Absent outside of lists. */
export const CurrentRow = Context.Reference<RowTurn | undefined>('step/current-row', { defaultValue: () => undefined });

/** What a document step will call its document, as far as that is known. */
export function describeNumbers(document: DocumentStep['document'], state: Variables): unknown[] {
  const described = typeof document === 'string' ? readVariable(document, state) : expandTexts(document, state);
  const { id, invoiceId } = Object(described) as { readonly id?: unknown; readonly invoiceId?: unknown };
  return [id, invoiceId];
}

export type ListFiles = ReturnType<typeof createListFiles>;

/**
 * Tells the rows of a list their files. Pages may give them all at once, late or together with others, so neither time nor
 * order tells whose they are, but the number that is printed in them. Only where none is, a row gets the one file that has
 * come in its turn.
 */
export function createListFiles() {
  const { numbers, read } = createFileReader();
  const taken: FoundFile[] = [];
  /** Rows that have gone without, and whose files may still come. */
  const missing = new Set<string>();
  /** A row's only file has named none. */
  let areUnnamed = false;
  /** Something comes with an invoice, which names it too, and may be there sooner. Unknown until the first row has its file. */
  let hasCompany: boolean | undefined;
  let firstTurnAt = Infinity;

  const take = (file: FoundFile) => {
    taken.push(file);
    return file.download;
  };

  /** Fails when no file has come in time of which it is certain. */
  const choose = ({ row, askedAt = Infinity }: RowTurn, timeoutMs: number): ChooseDownload<Timeout, PdfAnalysis> => {
    const deadline = Date.now() + timeoutMs;
    firstTurnAt = Math.min(firstTurnAt, askedAt);
    return Effect.fnUntraced(function* (downloads) {
      const { all, changedAt, requestedAt } = downloads;
      const ended = all.filter(({ state }) => state);
      const found = yield* Effect.forEach(ended, read);
      const areNamed = taken.length > 0 || found.some(({ rows }) => rows.length > 0);
      // Nobody has asked for this row's file in the turns of those before it.
      const files = found.filter(({ download }) => download.askedAt >= askedAt || download.askedAt < firstTurnAt);
      const now = Date.now();
      const isBusy = ended.length < all.length;
      const isOver = now >= deadline + (isBusy || requestedAt >= askedAt ? lateMs : 0);
      // An invoice may have to be made first, while what comes with it is there at once.
      const isAtRestFor = (pauseMs: number) =>
        !isBusy && (isOver || (now - changedAt >= pauseMs && now - downloads.findLastAnswer(askedAt) >= makingMs));
      const sure = files.find(({ rows }) => rows.length === 1 && rows[0] === row);
      const own = files.filter(({ download }) => download.askedAt >= askedAt);
      if (sure) {
        if (own.includes(sure)) {
          if (hasCompany !== false && !isOver && !isAtRestFor(usualPauseMs)) return undefined;
          hasCompany = hasCompany === true || own.length > 1;
        }
        return take(sure);
      }
      if (isAtRestFor(areNamed || areUnnamed ? usualPauseMs : firstPauseMs)) {
        const excluded = findByExclusion(row, [...taken, ...files]);
        const named =
          files.find((file) => file === excluded) ??
          findOnly(own, ({ rows }) => rows.includes(row) && !rows.some((other) => missing.has(other)));
        if (named) return take(named);
        const unnamed = findUnnamed(row, files, own)?.download;
        // What has failed, or is no PDF, needs no name.
        if (unnamed && (!areNamed || !unnamed.pdfBytes)) {
          areUnnamed = true;
          return unnamed;
        }
      }
      if (!isOver) return undefined;
      missing.add(row);
      const cause = own.length > 0 ? 'The page gave files, but nothing tells which one is of this row' : timeoutCause;
      return yield* new Timeout({ cause });
    });
  };

  const isOfOther = Effect.fnUntraced(function* (row: string, pdf: Uint8Array) {
    const rows = numbers.search(yield* readText(pdf))();
    return rows.length === 1 && rows[0] !== row;
  });

  return { numbers, choose, isOfOther };
}

/** Whatever a page shows or sends for a row, a file that names another one alone is that one's. */
export const refuseFileOfOther = Effect.fnUntraced(function* (pdf: Uint8Array) {
  const turn = yield* CurrentRow;
  if (!turn || !(yield* turn.files.isOfOther(turn.row, pdf))) return pdf;
  const cause = 'The portal gave the file of another document';
  return yield* new PluginError({ cause, description: cause, plugin: 'JSON', isPublicError: true });
});

/** Outside of lists steps follow each other as the plugin wants it: what does not name the document comes in turn. */
export function chooseNextDownload(names: readonly unknown[], timeoutMs: number): ChooseDownload<Timeout, PdfAnalysis> {
  const { numbers, read } = createFileReader();
  numbers.add('', names);
  const deadline = Date.now() + timeoutMs;
  return Effect.fnUntraced(function* ({ all, changedAt }) {
    const files = yield* Effect.forEach(
      all.filter(({ state }) => state),
      read,
    );
    const named = files.find(({ rows }) => rows.length > 0);
    if (named) return named.download;
    const now = Date.now();
    const isOver = now >= deadline;
    const [oldest] = all;
    if (oldest?.state && (isOver || now - changedAt >= usualPauseMs)) return oldest;
    return isOver ? yield* new Timeout({ cause: timeoutCause }) : undefined;
  });
}

/** Reads each file once. */
function createFileReader() {
  const numbers = new RowNumbers();
  const readings = new WeakMap<PageDownload, () => FoundFile>();
  const read = Effect.fnUntraced(function* (download: PageDownload) {
    const reading = readings.get(download);
    if (reading) return reading();
    const findRows = numbers.search(yield* readTextOf(download));
    const findAddressRows = numbers.search(download.address);
    const look = () => ({ download, rows: findRows(), addressRows: findAddressRows() });
    readings.set(download, look);
    return look();
  });
  return { numbers, read };
}

const readTextOf = Effect.fnUntraced(function* ({ file, pdfBytes }: PageDownload) {
  return pdfBytes ? yield* readText(yield* Effect.promise(() => readFile(file))) : '';
});

/** A scan has none. */
const readText = (pdf: Uint8Array) =>
  PdfAnalysis.use((analysis) => analysis.extractPdfText(pdf)).pipe(
    Effect.match({ onSuccess: ({ textContent }) => textContent, onFailure: () => '' }),
  );
