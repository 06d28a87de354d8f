import { init, type WrappedPdfiumModule } from '@embedpdf/pdfium';

/** The functions of the PDF engine, which work in a memory of their own. */
export type Pdfium = WrappedPdfiumModule & { readonly memory: PdfiumMemory };

interface PdfiumMemory {
  /** The caller frees it. */
  allocate(length: number): number;
  free(address: number): void;
  write(bytes: Uint8Array, address: number): void;
  /** A copy. */
  read(address: number, length: number): Uint8Array<ArrayBuffer>;
}

/** Enough for scans of large sheets. A file that is made to take more ends the engine. */
const maxBytes = 512 * 1024 * 1024;

/** Parts of the package that its types leave out; all that reaches into them stands in this file. */
interface InnerModule {
  readonly HEAPU8?: Uint8Array<ArrayBuffer>;
  readonly wasmExports: Partial<Record<'malloc' | 'free', (value: number) => number>>;
}
interface InnerImports {
  readonly env: Record<string, ((bytes: number) => number) | undefined>;
}

/** Node has it, but its types do not. */
declare const WebAssembly: {
  compile(binary: Uint8Array): Promise<object>;
  readonly Instance: new (program: object, imports: InnerImports) => object;
};

export async function startPdfium(binary: Uint8Array<ArrayBuffer>): Promise<Pdfium> {
  const program = await WebAssembly.compile(binary);
  const engine = await init({
    instantiateWasm(imports: InnerImports, start: (instance: object) => object) {
      limitGrowth(imports);
      return start(new WebAssembly.Instance(program, imports));
    },
  });
  const memory = reachMemory(engine.pdfium as unknown as InnerModule);
  engine.PDFiumExt_Init();
  return { ...engine, memory };
}

function limitGrowth({ env }: InnerImports): void {
  const grow = env['emscripten_resize_heap'];
  if (grow) env['emscripten_resize_heap'] = (bytes) => (bytes > maxBytes ? 0 : grow(bytes));
  else console.error('This version of the PDF engine has no limit for its memory');
}

function reachMemory(module: InnerModule): PdfiumMemory {
  const { malloc, free } = module.wasmExports;
  // Always read anew: the array is replaced when the memory grows.
  const bytes = () => {
    if (!(module.HEAPU8 instanceof Uint8Array)) throw new Error('The memory of the PDF engine cannot be read');
    return module.HEAPU8;
  };
  if (!malloc || !free || bytes().length === 0) throw new Error('The memory of the PDF engine cannot be reached');
  return {
    allocate(length) {
      const address = malloc(length);
      if (address === 0) throw new Error(`The PDF engine has no memory for ${length} bytes`);
      return address;
    },
    free: (address) => void free(address),
    write: (source, address) => bytes().set(source, address),
    read: (address, length) => bytes().slice(address, address + length),
  };
}
