import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import { splitDocumentKey } from '#main/data/shared/document-key.ts';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import { findDocumentsWithoutFile } from '#main/intake/missing-files.ts';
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
  /** Others see it without its file: collecting it again brings that. */
  readonly lacksFile?: boolean;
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
    const findId = (key: string) => {
      const { partialInstanceId, invoiceId: id } = splitDocumentKey(key);
      return instanceId.endsWith(partialInstanceId) ? id : undefined;
    };
    const listed = [invoices, unsortedInvoices, deletedDocuments].flatMap((documents) =>
      documents.$jazz.raw.keys().flatMap((key) => {
        const document = documents[key]?.$isLoaded ? documents[key] : undefined;
        // One of an integration that was removed belongs to the one that has found it again.
        const isFoundAgain = document && referencedId(document, 'instance') === instanceId;
        const sourceId = isFoundAgain ? splitDocumentKey(key).invoiceId : findId(key);
        if (sourceId === undefined) return [];
        const id = referencedId(documents, key) ?? '';
        return [{ id, sourceId, documents, document }];
      }),
    );
    // Nobody needs the files of the trash.
    const withoutFile = new Set(
      yield* findDocumentsWithoutFile(listed.filter(({ documents }) => documents !== deletedDocuments)),
    );
    const known: KnownDocument[] = listed.map((each) => ({
      id: each.sourceId,
      invoiceNumber: each.document?.invoiceId,
      email: each.document?.metadata?.email,
      lacksFile: withoutFile.has(each),
    }));
    for (const [key, invoiceNumber] of Object.entries(permanentlyDeletedDocumentIds ?? {})) {
      const id = findId(key);
      if (id !== undefined) known.push({ id, invoiceNumber });
    }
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
    ...new Set(
      documents.flatMap(({ id, invoiceNumber, lacksFile }) => {
        if (lacksFile) return [];
        return invoiceNumber ? [id, invoiceNumber] : [id];
      }),
    ),
  ]);
