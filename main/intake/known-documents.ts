import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { splitDocumentKey } from '#main/data/shared/document-key.ts';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import { describeError } from '#main/logging/describe-error.ts';

const eachDocument = { $each: { $onError: 'catch' } } as const;

/** What an integration has collected before. */
export interface KnownDocument {
  /** At its source. */
  readonly id: string;
  /** Of a mailed document that was deleted for good the key of its mail. */
  readonly invoiceNumber?: string | undefined;
  /** Absent also of a mailed document that was deleted for good. */
  readonly email?: EmailMetadata | undefined;
}

export const loadKnownDocuments = Effect.fn('loadKnownDocuments')(
  function* (orgId: string, instanceId: string) {
    const start = Date.now();
    const organization = yield* MainJazzClient.use((jazz) =>
      jazz.loadOrganization(orgId, {
        invoices: eachDocument,
        unsortedInvoices: eachDocument,
        deletedDocuments: eachDocument,
        permanentlyDeletedDocumentIds: true,
      }),
    );
    const { invoices, unsortedInvoices, deletedDocuments, permanentlyDeletedDocumentIds } = organization;
    const documentsByKey = [
      ...[invoices, unsortedInvoices, deletedDocuments].flatMap((documents) =>
        documents.$jazz.raw.keys().map((key) => {
          const document = documents[key];
          if (!document?.$isLoaded) return [key, {}] as const;
          return [key, { invoiceNumber: document.invoiceId, email: document.metadata?.email }] as const;
        }),
      ),
      ...Object.entries(permanentlyDeletedDocumentIds ?? {}).map(
        ([key, invoiceNumber]) => [key, { invoiceNumber }] as const,
      ),
    ];
    const known = documentsByKey.flatMap(([key, document]): KnownDocument[] => {
      const { partialInstanceId, invoiceId: id } = splitDocumentKey(key);
      return id !== undefined && instanceId.endsWith(partialInstanceId) ? [{ id, ...document }] : [];
    });
    yield* Effect.logInfo(`Found ${known.length} known documents in ${Date.now() - start}ms`);
    return known;
  },
  // Collecting a document again costs time, but it is never stored twice.
  Effect.catch((error) =>
    Effect.as(
      Effect.logError(`Could not load known documents, none are skipped: ${describeError(error)}`),
      [] as KnownDocument[],
    ),
  ),
);

/** Ids and invoice numbers, so that the steps of a run can skip these documents. */
export const loadKnownDocumentIds = (orgId: string, instanceId: string) =>
  Effect.map(loadKnownDocuments(orgId, instanceId), (documents) => [
    ...new Set(documents.flatMap(({ id, invoiceNumber }) => (invoiceNumber ? [id, invoiceNumber] : [id]))),
  ]);
