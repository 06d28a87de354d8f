import { setTimeout as sleep } from 'node:timers/promises';
import { randomDocumentId } from '#main/intake/document-id.ts';
import { importLocalInvoice, type LocalFile } from '#main/intake/import-local-invoice.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { settings } from '#main/settings/settings.ts';
import { onShutdown } from '#main/system/shutdown.ts';

const running = new Map<Promise<void>, LocalFile>();
const quitting = new AbortController();
const patienceMs = 2500;

export const runImport = (filepath: string, organizationId: string): Promise<void> =>
  runFile({ id: randomDocumentId(), filepath, organizationId });

async function runFile(file: LocalFile): Promise<void> {
  const run = runMain(importLocalInvoice(file), { signal: quitting.signal });
  running.set(run, file);
  try {
    await run;
  } finally {
    running.delete(run);
  }
}

/** Hundreds of files may have been dropped at once. */
export async function finishImports(): Promise<void> {
  while (running.size > 0) await Promise.allSettled(running.keys());
}

/**
 * What does not end in time is stopped, and follows at the next start: read without its helpers, a document would be
 * stored without its text.
 */
export function stopImportsAtEnd(): void {
  onShutdown('runs', 'imported files', async () => {
    await Promise.race([finishImports(), sleep(patienceMs)]);
    try {
      if (running.size > 0) settings.set({ unfinishedImports: [...running.values()] });
    } finally {
      quitting.abort();
    }
  });
}

export function resumeImports(): void {
  const files = settings.get('unfinishedImports');
  if (!files) return;
  settings.delete('unfinishedImports');
  for (const file of files) {
    runFile(file).catch((error: unknown) => console.error(`${file.filepath} was not imported`, error));
  }
}
