import type { Account } from 'jazz-tools';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { Document } from '#main/data/shared/document.ts';
import { documentExportPath, uniqueExportFileName } from '#main/exports/shared/export-path.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import type { ExportPatterns } from '#main/exports/shared/path-pattern.ts';
import { writeZip, type ZipEntry } from '#main/exports/shared/write-zip.ts';
import { buildDocumentsCsv, type CsvRow } from '#renderer/exports/files/documents-csv.ts';
import { loadDocumentPdf } from '#renderer/exports/files/load-document-pdf.ts';
import { workAhead } from '#renderer/exports/files/work-ahead.ts';
import { forEachInSlices } from '#renderer/kit/for-each-in-steps.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface FileExport {
  readonly folder: string;
  readonly documents: readonly DocumentSummary[];
  readonly patterns: ExportPatterns | undefined;
  /** Folders as in the patterns; otherwise all files lie side by side. */
  readonly usePattern: boolean;
  readonly includeCsv: boolean;
  /** The name of the ZIP file that takes all of them. */
  readonly zipName?: string | undefined;
  readonly account: Account;
  readonly onProgress: (finished: number) => void;
  /** Hears why a document is missing, or the list of them. */
  readonly onProblem: (error: unknown, document?: DocumentSummary) => void;
}

interface ExportedFile extends CsvRow {
  readonly record: Document;
}

/** Files are read ahead: the other side writes meanwhile. */
const loadedAtOnce = 10;
const writtenAtOnce = 4;

/** Many files that don't come may take minutes. The other side gives up a page of which it hears nothing for one. */
const longestSilenceMs = 10_000;

/** The files that can be had, each with its place. `afterEach` also follows those that can't. */
async function* loadFiles(
  { documents, account, patterns, usePattern, onProgress, onProblem }: FileExport,
  afterEach?: () => Promise<void>,
) {
  let finished = 0;
  const load = async (document: DocumentSummary) => {
    const file = await loadDocumentPdf(document, account).catch((error: unknown) => onProblem(error, document));
    return { document, file };
  };
  for await (const { document, file } of workAhead(documents, load, loadedAtOnce)) {
    onProgress(++finished);
    await afterEach?.();
    if (!file) continue;
    try {
      const filePath = documentExportPath(document, { export: patterns }, { usePattern });
      const content = new Uint8Array(await file.blob.arrayBuffer());
      yield { record: file.record, content, document, filePath };
    } catch (error) {
      onProblem(error, document);
    }
  }
}

interface WriteOptions {
  /** Those of other documents, even when they hold the same. */
  readonly besideOthers?: string[];
  readonly piece?: { transferId: string; position: number; isLast: boolean };
}

/** What lies in the folder already stays as it is. Answers where the file has found its place. */
async function write(filePath: string, content: Uint8Array, { besideOthers = [], piece }: WriteOptions = {}) {
  const contentBase64 = content.toBase64();
  const result = await rpcClient.exports.writeFile({ filePath, contentBase64, besideOthers, ...(piece && { piece }) });
  if (!result.success) throw new Error(result.error);
  return result.filePath;
}

/** Writes the documents below the folder. Tells which can't be had or written. */
export async function writeExport(work: FileExport) {
  let firstTime = 0;
  const mark = ({ record }: ExportedFile) => {
    if (markFirstExport(record)) firstTime++;
  };
  const exported = await (work.zipName === undefined ? writeFiles(work, mark) : writeArchive(work, work.zipName));
  // Those of an archive are there only now.
  if (work.zipName !== undefined) await forEachInSlices(exported, mark);
  const written = new Set(exported.map(({ document }) => document));
  const leftOut = work.documents.filter((document) => !written.has(document));
  return { successful: exported.length, firstTime, alreadyExported: exported.length - firstTime, leftOut };
}

async function writeFiles(work: FileExport, onWritten: (file: ExportedFile) => void): Promise<ExportedFile[]> {
  const exported: ExportedFile[] = [];
  /** Documents of one name go one after another: each has to know the files of those before it. */
  const namesakes = new Map<string, { besideOthers: string[]; last: Promise<unknown> }>();
  const writeFile = async ({ content, ...file }: ExportedFile & { content: Uint8Array }) => {
    const path = `${work.folder}/${file.filePath}`;
    const group = namesakes.get(path.toLowerCase()) ?? { besideOthers: [], last: Promise.resolve() };
    namesakes.set(path.toLowerCase(), group);
    const written = group.last.then(() => write(path, content, group));
    group.last = written.then((taken) => group.besideOthers.push(taken)).catch(() => undefined);
    try {
      const filePath = (await written).slice(work.folder.length + 1);
      onWritten(file);
      return { ...file, filePath };
    } catch (error) {
      work.onProblem(error, file.document);
      return undefined;
    }
  };
  for await (const file of workAhead(loadFiles(work), writeFile, writtenAtOnce)) if (file) exported.push(file);
  if (work.includeCsv && exported.length > 0) {
    const list = new TextEncoder().encode(buildDocumentsCsv(exported));
    await write(`${work.folder}/documents.csv`, list).catch(work.onProblem);
  }
  return exported;
}

/** In pieces: an archive may be larger than the memory. */
async function writeArchive(work: FileExport, zipName: string): Promise<ExportedFile[]> {
  const exported: ExportedFile[] = [];
  const transferId = crypto.randomUUID();
  let position = 0;
  let writtenAt = 0;
  const writePiece = async (piece: Uint8Array, isLast: boolean) => {
    if (exported.length === 0) return;
    await write(`${work.folder}/${zipName}`, piece, { piece: { transferId, position, isLast } });
    position += piece.length;
    writtenAt = Date.now();
  };
  const showPatience = async () => {
    if (position > 0 && Date.now() - writtenAt > longestSilenceMs) await writePiece(new Uint8Array(), false);
  };
  const used = new Set<string>();
  async function* entries(): AsyncGenerator<ZipEntry> {
    for await (const { content, ...file } of loadFiles(work, showPatience)) {
      const filePath = uniqueExportFileName(file.filePath, used);
      exported.push({ ...file, filePath });
      yield { path: filePath, content };
    }
    if (work.includeCsv && exported.length > 0) {
      yield { path: 'documents.csv', content: new TextEncoder().encode(buildDocumentsCsv(exported)) };
    }
  }
  await writeZip(entries(), (piece) => writePiece(piece, false));
  await writePiece(new Uint8Array(), true);
  return exported;
}
