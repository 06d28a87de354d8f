import { initialize, initializeSync } from 'cojson-core-wasm';
import { WasmCrypto } from 'cojson/crypto/WasmCrypto';
import { findAllocator } from '#main/data/shared/framework-parts.ts';

/** For about 20,000 documents. What is not used takes no memory. */
const reservedBytes = 128 * 2 ** 20;

/** Node reads the framework's WebAssembly four times as fast without `fetch`. A page would stand still meanwhile. */
const load: () => unknown = 'Buffer' in globalThis ? initializeSync : initialize;

/**
 * The sync framework keeps the records' histories in WebAssembly memory, which grows in small steps. The JavaScript
 * engine collects garbage at each of them, and loading an organization takes twice the work.
 */
async function reserveMemory(): Promise<void> {
  // The framework types it as if it gave nothing.
  const allocator = findAllocator((await load()) as object);
  if (!allocator) return;
  const { __wbindgen_malloc: allocate, __wbindgen_free: free } = allocator;
  free(allocate(reservedBytes, 1), reservedBytes, 1);
}

let start: Promise<void> | undefined;
WasmCrypto.setInit(() => (start ??= reserveMemory()));
