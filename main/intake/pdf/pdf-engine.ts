import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { readPageText } from '#main/intake/pdf/page-text.ts';
import { type Pdfium, startPdfium } from '#main/intake/pdf/pdfium.ts';
import { encodePng } from '#main/intake/pdf/png.ts';

export interface PdfRenderOptions {
  /** Pixels per PDF point. */
  scale: number;
  /** 32 bits: alpha, red, green, blue. */
  backgroundColor: number;
  /** Quarter turns clockwise, 0 to 3. */
  rotation: number;
  /** Larger pictures are drawn smaller, so that their longer side has no more pixels than this. */
  maxSide: number;
}

const defaultRenderOptions: PdfRenderOptions = {
  scale: 2,
  backgroundColor: 0xffffffff,
  rotation: 0,
  // An A4 page at 300 dpi is 3508 pixels high; a poster would need gigabytes.
  maxSide: 4096,
};

/** Tells the engine to write red, green, blue, alpha instead of blue first. */
const rgbaByteOrder = 0x10;

/** The one PDF engine of its thread, started by the first file. */
class PdfEngineHandler {
  private static instance: PdfEngineHandler | undefined;
  private engine: Pdfium | undefined;
  private starting: Promise<void> | undefined;

  static getInstance(): PdfEngineHandler {
    this.instance ??= new PdfEngineHandler();
    return this.instance;
  }

  initialize(): Promise<void> {
    this.starting ??= this.start().catch((error: unknown) => {
      this.starting = undefined;
      throw new Error('The PDF engine did not start', { cause: error });
    });
    return this.starting;
  }

  getEngine(): Pdfium {
    if (!this.engine) throw new Error('PDFHandler not initialized. Call initialize() first.');
    return this.engine;
  }

  private async start(): Promise<void> {
    this.engine = await startPdfium(await readEngineFile());
  }
}

/** The build puts the engine beside this script; run from source it lies in its package. */
async function readEngineFile(): Promise<Uint8Array<ArrayBuffer>> {
  const places = [
    () => fileURLToPath(new URL('pdfium.wasm', import.meta.url)),
    () => createRequire(import.meta.url).resolve('@embedpdf/pdfium/pdfium.wasm'),
  ];
  for (const place of places) {
    try {
      return new Uint8Array(await readFile(place()));
    } catch {
      // The next place may have it.
    }
  }
  throw new Error('The file pdfium.wasm could not be found');
}

/** Opens one file after another; each new one closes the one before. */
export class PdfDocumentLoader {
  private readonly options: PdfRenderOptions;
  private document: PdfDocument | undefined;

  constructor(options?: Partial<PdfRenderOptions>) {
    this.options = { ...defaultRenderOptions, ...options };
  }

  async load(bytes: Uint8Array): Promise<PdfDocument> {
    const handler = PdfEngineHandler.getInstance();
    await handler.initialize();
    this.close();
    this.document = new PdfDocument(handler.getEngine(), bytes, this.options);
    return this.document;
  }

  close(): void {
    this.document?.close();
    this.document = undefined;
  }
}

class PdfDocument {
  private readonly engine: Pdfium;
  private readonly options: PdfRenderOptions;
  private readonly address: number;
  private readonly handle: number;
  private isClosed = false;

  constructor(engine: Pdfium, bytes: Uint8Array, options: PdfRenderOptions) {
    this.engine = engine;
    this.options = options;
    this.address = engine.memory.allocate(bytes.length);
    engine.memory.write(bytes, this.address);
    this.handle = engine.FPDF_LoadMemDocument(this.address, bytes.length, '');
    if (this.handle === 0) {
      engine.memory.free(this.address);
      throw new Error('Failed to load PDF document');
    }
  }

  get pageCount(): number {
    if (this.isClosed) throw new Error('Document is closed');
    return this.engine.FPDF_GetPageCount(this.handle);
  }

  page(index: number): PdfPage {
    const { pageCount } = this;
    if (index < 0 || index >= pageCount) {
      throw new Error(`Page index ${index} out of range (0-${pageCount - 1})`);
    }
    return new PdfPage(this.engine, this.handle, index, this.options);
  }

  close(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.engine.FPDF_CloseDocument(this.handle);
    this.engine.memory.free(this.address);
  }
}

class PdfPage {
  private readonly engine: Pdfium;
  private readonly document: number;
  private readonly index: number;
  private readonly options: PdfRenderOptions;

  constructor(engine: Pdfium, document: number, index: number, options: PdfRenderOptions) {
    this.engine = engine;
    this.document = document;
    this.index = index;
    this.options = options;
  }

  getText(): string {
    return this.open((page) => readPageText(this.engine, page));
  }

  /** The page as PNG. */
  toImage(): Uint8Array {
    const { engine, options } = this;
    return this.open((page) => {
      const size = [engine.FPDF_GetPageWidthF(page), engine.FPDF_GetPageHeightF(page)] as const;
      const scale = Math.min(options.scale, options.maxSide / Math.max(...size));
      const [width, height] = size.map((points) => Math.max(1, Math.floor(points * scale))) as [number, number];
      const bitmap = engine.FPDFBitmap_Create(width, height, 0);
      if (bitmap === 0) throw new Error(`No memory for a picture of ${width} x ${height} pixels`);
      try {
        engine.FPDFBitmap_FillRect(bitmap, 0, 0, width, height, options.backgroundColor);
        engine.FPDF_RenderPageBitmap(bitmap, page, 0, 0, width, height, options.rotation, rgbaByteOrder);
        const start = engine.FPDFBitmap_GetBuffer(bitmap);
        return encodePng({ width, height, data: engine.memory.read(start, width * height * 4) });
      } finally {
        engine.FPDFBitmap_Destroy(bitmap);
      }
    });
  }

  private open<Result>(use: (page: number) => Result): Result {
    const page = this.engine.FPDF_LoadPage(this.document, this.index);
    if (page === 0) throw new Error(`Failed to load page ${this.index}`);
    try {
      return use(page);
    } finally {
      this.engine.FPDF_ClosePage(page);
    }
  }
}
