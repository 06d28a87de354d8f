import { setImmediate } from 'node:timers/promises';
import { cojsonInternals } from 'cojson';
import { Effect } from 'effect';
import { co, type Group } from 'jazz-tools';
import { createImageFactory } from 'jazz-tools/media';
import { filesKeptFromPage, largeFileBytes } from '#main/data/files-kept-from-page.ts';
import { type PdfAnalysis, PdfError } from '#main/intake/pdf/pdf-analysis.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

const FileStream = co.fileStream();

/** Writes in small pieces between which the process goes on. */
export async function createFileStream(bytes: Uint8Array, mimeType: string, owner: Group) {
  const file = FileStream.create({ owner });
  if (bytes.length > largeFileBytes) filesKeptFromPage.add(file.$jazz.id);
  file.start({ mimeType, totalSizeBytes: bytes.length });
  const pieceLength = cojsonInternals.TRANSACTION_CONFIG.MAX_RECOMMENDED_TX_SIZE;
  for (let start = 0; start < bytes.length; start += pieceLength) {
    file.push(bytes.subarray(start, start + pieceLength));
    await setImmediate();
  }
  file.end();
  return file;
}

export const jsonFileStream = (value: unknown, owner: Group) =>
  createFileStream(new TextEncoder().encode(JSON.stringify(value)), 'application/json', owner);

export const htmlFileStream = (html: string, owner: Group) =>
  createFileStream(new TextEncoder().encode(html), 'text/html', owner);

/** A PNG with the smaller versions that pages show first, by the length of their longer side. */
interface Source {
  png: Uint8Array;
  size: { width: number; height: number };
  scaled: Map<number, Uint8Array>;
}

const placeholderSide = 8;
/** The sizes that the framework makes of a progressive image. */
const progressiveSides = [256, 512, 1024, 2048];

interface SyncedImageOptions {
  owner: Group;
  maxSize?: number;
  progressive?: boolean;
  placeholder?: 'blur';
}

/** Stores a PNG so that pages can show it small at once and sharp soon after. */
export const createSyncedImage = Effect.fn('createSyncedImage')(function* (
  pdf: PdfAnalysis['Service'],
  png: Uint8Array,
  { owner, maxSize, progressive, placeholder }: SyncedImageOptions,
) {
  const { size } = yield* Effect.try({ try: () => readPng(png), catch: asPdfError });
  const sides = [
    ...(placeholder ? [placeholderSide] : []),
    ...(progressive ? progressiveSides : []),
    ...(maxSize ? [maxSize] : []),
  ];
  const smaller = [...new Set(sides)].filter((side) => side < Math.max(size.width, size.height));
  const pictures = smaller.length > 0 ? yield* pdf.scalePicture(png, smaller) : [];
  const scaled = new Map(smaller.map((side, index) => [side, pictures[index] ?? png]));
  return yield* Effect.tryPromise({
    try: () => buildImage({ png, size, scaled }, { owner, maxSize, progressive, placeholder: placeholder ?? false }),
    catch: asPdfError,
  });
});

const buildImage = createImageFactory<Source, Uint8Array>({
  createFileStreamFromSource: (source, owner) =>
    createFileStream(source instanceof Uint8Array ? source : source.png, 'image/png', owner as Group),
  getImageSize: ({ size }) => Promise.resolve(size),
  getPlaceholderBase64: ({ png, scaled }) => {
    const placeholder = Buffer.from(scaled.get(placeholderSide) ?? png).toString('base64');
    return Promise.resolve(`data:image/png;base64,${placeholder}`);
  },
  resize: ({ png, scaled }, width, height) => Promise.resolve(scaled.get(Math.max(width, height)) ?? png),
});

const asPdfError = (error: unknown) => new PdfError({ cause: getErrorMessage(error) });

/** Stores a screenshot, given as data address, in its full size alone. */
export async function screenshotToImage(screenshot: string, owner: Group) {
  const png = Buffer.from(screenshot.replace(/^data:image\/[\w+.-]+;base64,/, ''), 'base64');
  return buildImage(readPng(png), { owner, placeholder: false });
}

function readPng(png: Uint8Array): Source {
  const file = Buffer.from(png.buffer, png.byteOffset, png.byteLength);
  if (file.length < 24 || file.toString('latin1', 1, 4) !== 'PNG') throw new Error('Expected a supported image buffer');
  // The first chunk of every PNG tells its size.
  return { png, size: { width: file.readUInt32BE(16), height: file.readUInt32BE(20) }, scaled: new Map() };
}
