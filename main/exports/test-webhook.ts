import { Effect } from 'effect';
import { loadPdf } from '#main/data/load-pdf.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { Document } from '#main/data/shared/document.ts';
import { ExportSyncError } from '#main/exports/export-sync-error.ts';
import { describeForExport } from '#main/exports/exported-document.ts';
import { sendToDestination } from '#main/exports/send-to-destination.ts';

interface WebhookTest {
  readonly url: string;
  readonly headers?: Record<string, string> | undefined;
  readonly organizationId: string;
}

const refuse = (message: string) => new ExportSyncError({ message });

/** Sends the organization's first document with a file, as a destination with these settings would get it. */
export const testWebhook = Effect.fn('testWebhook')(function* ({ organizationId, url, headers }: WebhookTest) {
  const jazz = yield* MainJazzClient;
  const account = yield* jazz.getAccount;
  const { invoices } = yield* jazz
    .loadOrganization(organizationId, { invoices: true })
    .pipe(Effect.mapError(() => refuse('Organization not found')));
  const ids = invoices.$jazz.raw.keys().map((key) => referencedId(invoices, key) ?? '');
  if (ids.length === 0) {
    return yield* refuse('No invoices found in your organization. Please add an invoice first.');
  }
  const first = yield* Effect.promise(() => loadFirst(ids, account));
  const pdfId = first && referencedId(first, 'pdf');
  if (!first || !pdfId) return yield* refuse('Test invoice not found');

  const pdf = yield* loadPdf(pdfId, account);
  const { error, messageId } = yield* sendToDestination({
    organizationId,
    destination: { type: 'webhook', url, headers },
    document: yield* Effect.promise(() => describeForExport(first, account)),
    pdf: pdf ?? new Uint8Array(),
    filename: 'test.pdf',
    mayHaveArrived: false,
    isTaken: () => false,
  });
  return error === undefined ? { responseData: messageId ?? '' } : yield* refuse(error);
});

async function loadFirst(ids: readonly string[], account: MainProcessAccount): Promise<Document | undefined> {
  for (const id of ids) {
    const document = await Document.load(id, { loadAs: account, skipRetry: true });
    if (document.$isLoaded && referencedId(document, 'pdf')) return document;
  }
  return undefined;
}
