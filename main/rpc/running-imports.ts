import { setTimeout as sleep } from 'node:timers/promises';
import { importLocalInvoice } from '#main/intake/import-local-invoice.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { onShutdown } from '#main/shutdown.ts';

const running = new Set<Promise<void>>();
const quitting = new AbortController();
const patienceMs = 2500;

export async function runImport(filepath: string, organizationId: string): Promise<void> {
  const run = runMain(importLocalInvoice(filepath, organizationId), { signal: quitting.signal });
  running.add(run);
  try {
    await run;
  } finally {
    running.delete(run);
  }
}

/** Hundreds of files may have been dropped at once. */
export async function finishImports(): Promise<void> {
  while (running.size > 0) await Promise.allSettled(running);
}

/** What does not end in time is stopped: read without its helpers, a document would be stored without its text. */
export function stopImportsAtEnd(): void {
  onShutdown('runs', 'imported files', async () => {
    await Promise.race([finishImports(), sleep(patienceMs)]);
    quitting.abort();
  });
}
