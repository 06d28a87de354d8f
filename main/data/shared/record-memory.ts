import { initialize, type InitOutput } from 'cojson-core-wasm';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';

/** For about 20,000 documents. What is not used takes no memory. */
const reservedBytes = 128 * 2 ** 20;

/**
 * The sync framework keeps the records' histories in WebAssembly memory, which grows in small steps. The JavaScript
 * engine collects garbage at each of them, and loading an organization takes twice the work.
 */
async function reserveMemory(): Promise<void> {
  const { __wbindgen_malloc: allocate, __wbindgen_free: free } = (await initialize()) as unknown as InitOutput;
  free(allocate(reservedBytes, 1), reservedBytes, 1);
}

let start: Promise<void> | undefined;
WasmCrypto.setInit(() => (start ??= reserveMemory()));
