import { PdfDocumentLoader, type PdfRenderOptions } from '#main/intake/pdf/pdf-engine.ts';
import { decodePng, encodePng, scaleDown } from '#main/intake/pdf/png.ts';
import { answerTasks } from '#main/system/threads/answer-tasks.ts';

export interface PdfText {
  textContent: string;
  pageCount: number;
}

export interface PdfPageOptions extends Partial<Omit<PdfRenderOptions, 'scale'>> {
  /** Counted from 1. */
  pageNumber?: number;
  dpi?: number;
}

const tasks = {
  async extractPdfText(bytes: Uint8Array): Promise<PdfText> {
    return (await readPage(bytes, 0)).text;
  },

  async extractPdfFirstPage(
    bytes: Uint8Array,
    { pageNumber = 1, dpi = 300, ...options }: PdfPageOptions = {},
  ): Promise<{ text: PdfText; image?: Uint8Array }> {
    return readPage(bytes, pageNumber - 1, isEncryptedPdf(bytes) ? undefined : { ...options, scale: dpi / 72 });
  },

  /** The PNG in several sizes, each given by its longer side. */
  scalePicture(png: Uint8Array, longerSides: readonly number[]): Uint8Array[] {
    let picture = decodePng(png);
    const { width, height } = picture;
    const scaled = new Map<number, Uint8Array>();
    // Each size is made of the next larger one, which is much quicker than to begin with the whole picture again.
    for (const side of longerSides.toSorted((a, b) => b - a)) {
      const scale = side / Math.max(width, height);
      const scaledSide = (pixels: number) => Math.max(1, Math.round(pixels * scale));
      picture = scaleDown(picture, scaledSide(width), scaledSide(height));
      scaled.set(side, encodePng(picture));
    }
    return longerSides.flatMap((side) => scaled.get(side) ?? []);
  },
};

export type PdfTasks = typeof tasks;

async function readPage(bytes: Uint8Array, index: number, image?: Partial<PdfRenderOptions>) {
  if (bytes.length === 0) throw new Error('PDF data was empty');
  const loader = new PdfDocumentLoader(image);
  try {
    const document = await loader.load(bytes);
    const { pageCount } = document;
    if (pageCount === 0) return { text: { textContent: '', pageCount } };
    const page = document.page(index);
    return { text: { textContent: page.getText(), pageCount }, image: image && page.toImage() };
  } finally {
    loader.close();
  }
}

/** Looks at the last dictionary of the file, where a protected one names its encryption. */
function isEncryptedPdf(bytes: Uint8Array): boolean {
  const file = Buffer.from(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const [start, end] = [file.lastIndexOf('<<'), file.lastIndexOf('>>')]
    .map((at) => Math.max(0, at))
    .toSorted((a, b) => a - b);
  return file.subarray(start, end).includes('/Encrypt');
}

answerTasks(tasks);
