import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { init, type WrappedPdfiumModule } from '@embedpdf/pdfium';
import { encodePng } from '#main/intake/pdf/png.ts';

/** The package's types leave its memory out. Always read it anew: the array is replaced when the memory grows. */
type PdfEngine = WrappedPdfiumModule & { pdfium: { HEAPU8: Uint8Array } };

export interface PdfRenderOptions {
  /** Pixels per PDF point. */
  scale: number;
  /** 32 bits: alpha, red, green, blue. */
  backgroundColor: number;
  /** Quarter turns clockwise, 0 to 3. */
  rotation: number;
}

const defaultRenderOptions: PdfRenderOptions = { scale: 2, backgroundColor: 0xffffffff, rotation: 0 };

/** Keeps the picture of a poster-sized page within memory; an A4 page at 300 dpi is 3508 pixels high. */
const maxPictureSide = 4096;

/** Tells the engine to write red, green, blue, alpha instead of blue first. */
const rgbaByteOrder = 0x10;

/** The one PDF engine of its thread, started by the first file. */
export class PdfEngineHandler {
  private static instance: PdfEngineHandler | undefined;
  private engine: PdfEngine | undefined;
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

  getEngine(): PdfEngine {
    if (!this.engine) throw new Error('PDFHandler not initialized. Call initialize() first.');
    return this.engine;
  }

  private async start(): Promise<void> {
    const engine = (await init({ wasmBinary: await readEngineFile() })) as PdfEngine;
    engine.PDFiumExt_Init();
    this.engine = engine;
  }
}

/** The build puts the engine beside this script; run from source it lies in its package. */
async function readEngineFile(): Promise<ArrayBuffer> {
  const places = [
    () => fileURLToPath(new URL('pdfium.wasm', import.meta.url)),
    () => createRequire(import.meta.url).resolve('@embedpdf/pdfium/pdfium.wasm'),
  ];
  for (const place of places) {
    try {
      return new Uint8Array(await readFile(place())).buffer;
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

export class PdfDocument {
  private readonly engine: PdfEngine;
  private readonly options: PdfRenderOptions;
  private readonly address: number;
  private readonly handle: number;
  private isClosed = false;

  constructor(engine: PdfEngine, bytes: Uint8Array, options: PdfRenderOptions) {
    this.engine = engine;
    this.options = options;
    this.address = allocate(engine, bytes.length);
    engine.pdfium.HEAPU8.set(bytes, this.address);
    this.handle = engine.FPDF_LoadMemDocument(this.address, bytes.length, '');
    if (this.handle === 0) {
      engine.pdfium.wasmExports.free(this.address);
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
    this.engine.pdfium.wasmExports.free(this.address);
  }
}

export class PdfPage {
  private readonly engine: PdfEngine;
  private readonly document: number;
  private readonly index: number;
  private readonly options: PdfRenderOptions;

  constructor(engine: PdfEngine, document: number, index: number, options: PdfRenderOptions) {
    this.engine = engine;
    this.document = document;
    this.index = index;
    this.options = options;
  }

  getText(): string {
    const { engine } = this;
    return this.open((page) => {
      const text = engine.FPDFText_LoadPage(page);
      const count = engine.FPDFText_CountChars(text);
      if (count <= 0) {
        engine.FPDFText_ClosePage(text);
        return '';
      }
      const address = allocate(engine, (count + 1) * 2);
      try {
        engine.FPDFText_GetText(text, 0, count, address);
        const units = engine.pdfium.HEAPU8.slice(address, address + count * 2);
        return new TextDecoder('utf-16le').decode(units).trim();
      } finally {
        engine.pdfium.wasmExports.free(address);
        engine.FPDFText_ClosePage(text);
      }
    });
  }

  /** The page as PNG. */
  toImage(): Uint8Array {
    const { engine, options } = this;
    return this.open((page) => {
      const size = [engine.FPDF_GetPageWidthF(page), engine.FPDF_GetPageHeightF(page)] as const;
      const scale = Math.min(options.scale, maxPictureSide / Math.max(...size));
      const [width, height] = size.map((points) => Math.max(1, Math.floor(points * scale))) as [number, number];
      const bitmap = engine.FPDFBitmap_Create(width, height, 0);
      if (bitmap === 0) throw new Error(`No memory for a picture of ${width} x ${height} pixels`);
      try {
        engine.FPDFBitmap_FillRect(bitmap, 0, 0, width, height, options.backgroundColor);
        engine.FPDF_RenderPageBitmap(bitmap, page, 0, 0, width, height, options.rotation, rgbaByteOrder);
        const start = engine.FPDFBitmap_GetBuffer(bitmap);
        return encodePng({ width, height, data: engine.pdfium.HEAPU8.slice(start, start + width * height * 4) });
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

function allocate(engine: PdfEngine, length: number): number {
  const address = engine.pdfium.wasmExports.malloc(length);
  if (address === 0) throw new Error(`The PDF engine has no memory for ${length} bytes`);
  return address;
}
