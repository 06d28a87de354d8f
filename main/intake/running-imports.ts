import { setTimeout as sleep } from 'node:timers/promises';
import { type Context, Effect } from 'effect';
import { z } from 'zod';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { randomDocumentId } from '#main/intake/document-id.ts';
import { forgetCopy, forgetOtherCopies, keepCopies, type LocalFile } from '#main/intake/file-copies.ts';
import { importLocalInvoice } from '#main/intake/import-local-invoice.ts';
import { settings } from '#main/settings/settings.ts';
import { BegunWork } from '#main/system/begun-work.ts';
import { onShutdown } from '#main/system/shutdown.ts';

const begunImportSchema = z.object({
  filepath: z.string(),
  organizationId: z.string(),
  /** Absent when nobody was signed in yet: it is for whoever signs in next. */
  accountID: z.string().optional(),
});

/** By the id of the document that each becomes. */
const begunImports = new BegunWork('import', begunImportSchema);
type ImportServices = Effect.Services<ReturnType<typeof importLocalInvoice>>;

const running = new Map<string, Promise<boolean>>();
const patienceMs = 2500;
let pausing = new AbortController();

/**
 * The files are imported as they are now, even when the program ends before their turn: `runImport` then comes at the next
 * start.
 */
export const beginImports = Effect.fnUntraced(function* (files: readonly LocalFile[]) {
  const jazz = yield* MainJazzClient;
  const accountID = yield* jazz.accountID;
  yield* Effect.tryPromise(() =>
    Promise.all(files.map(({ id, ...file }) => begunImports.add(id, { ...file, accountID }))),
  ).pipe(
    // The disk is full, perhaps: the files may still reach the server.
    Effect.catch((error) => Effect.logError('Imports would not go on after the end of the program', error.cause)),
  );
  yield* Effect.promise(() => keepCopies(files));
});

/** Whether the file is stored as a document now. Else the program ends, or somebody signs out, and it follows later. */
export const runImport = Effect.fnUntraced(function* ({
  id = randomDocumentId(),
  ...file
}: Omit<LocalFile, 'id'> & Partial<LocalFile>) {
  const services = yield* Effect.context<ImportServices>();
  const run = running.get(id) ?? runFile({ id, ...file }, services).finally(() => running.delete(id));
  running.set(id, run);
  return yield* Effect.tryPromise({ try: () => run, catch: (error) => error });
});

async function runFile(file: LocalFile, services: Context.Context<ImportServices>): Promise<boolean> {
  const { id } = file;
  const { signal } = pausing;
  const run = Effect.runPromiseWith(services);
  if (!begunImports.all.has(id)) await run(beginImports([file]));
  try {
    await run(importLocalInvoice(file), { signal });
  } catch (error) {
    if (signal.aborted) return false;
    // Whoever asked hears of it and can ask again.
    begunImports.finish(id);
    throw error;
  }
  begunImports.finish(id);
  await forgetCopy(id);
  return true;
}

/** Those of failed imports are kept only while people can ask for another try. */
let hasOldCopies = true;

/** What was begun with the account and is not stored yet, also what is running now. */
export const listUnfinishedImports = Effect.fnUntraced(function* (account: string) {
  const earlier = settings.get('unfinishedImports');
  if (earlier) {
    yield* beginImports(earlier);
    settings.delete('unfinishedImports');
  }
  if (hasOldCopies) yield* Effect.promise(() => forgetOtherCopies(begunImports.all));
  hasOldCopies = false;
  return Array.from(begunImports.all).flatMap(([id, { accountID = account, filepath, organizationId }]) =>
    accountID === account ? [{ id, filepath, organizationId }] : [],
  );
});

/** Hundreds of files may have been dropped at once. */
export async function finishImports(): Promise<void> {
  while (running.size > 0) await Promise.allSettled(running.values());
}

/** Stops them; who signs in with the same account again goes on with them. */
export async function pauseImports(): Promise<void> {
  pausing.abort();
  pausing = new AbortController();
  await finishImports();
}

/** What does not end in time follows at the next start: read without its helpers, a document would lack its text. */
export function stopImportsAtEnd(): void {
  onShutdown('runs', 'imported files', async () => {
    await Promise.race([finishImports(), sleep(patienceMs)]);
    pausing.abort();
    await finishImports();
  });
}

export async function forgetImports(): Promise<void> {
  begunImports.clear();
  await forgetOtherCopies(begunImports.all);
}
