import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { splitDocumentKey } from '#main/data/shared/document-key.ts';
import { describeError } from '#main/logging/describe-error.ts';

const eachDocument = { $each: { $onError: 'catch' } } as const;

/** Ids and invoice numbers of what an integration has collected before, so that a run can skip them. */
export const loadKnownDocumentIds = Effect.fn('loadKnownDocumentIds')(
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
    const numbersByKey = [
      ...[invoices, unsortedInvoices, deletedDocuments].flatMap((documents) =>
        documents.$jazz.raw.keys().map((key) => {
          const document = documents[key];
          return [key, document?.$isLoaded ? document.invoiceId : undefined] as const;
        }),
      ),
      ...Object.entries(permanentlyDeletedDocumentIds ?? {}),
    ];
    const ids = new Set<string>();
    for (const [key, invoiceNumber] of numbersByKey) {
      const { partialInstanceId, invoiceId } = splitDocumentKey(key);
      if (invoiceId === undefined || !instanceId.endsWith(partialInstanceId)) continue;
      ids.add(invoiceId);
      if (invoiceNumber) ids.add(invoiceNumber);
    }
    yield* Effect.logInfo(`Found ${ids.size} known documents in ${Date.now() - start}ms`);
    return [...ids];
  },
  // Collecting a document again costs time, but it is never stored twice.
  Effect.catch((error) =>
    Effect.as(
      Effect.logError(`Could not load known documents, none are skipped: ${describeError(error)}`),
      [] as string[],
    ),
  ),
);
