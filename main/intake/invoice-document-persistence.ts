import { Cause, Context, Data, Effect, Layer, Schedule } from 'effect';
import type { Loaded } from 'jazz-tools';
import { demandWriter } from '#main/data/demand-writer.ts';
import { JazzLoadError } from '#main/data/jazz-errors.ts';
import { loadCollection } from '#main/data/load-collection.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import { isHere } from '#main/data/shared/create-once.ts';
import { documentKey } from '#main/data/shared/document-key.ts';
import { findCollection } from '#main/data/shared/document-lifecycle.ts';
import { readDocumentValues } from '#main/data/shared/document-values.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { isDeletedOrganization, type Organization } from '#main/data/shared/organization.ts';
import { isRemovedInstance } from '#main/data/shared/plugin-instances.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';
import { findCollectedBefore } from '#main/intake/collected-before.ts';
import { createDocumentRecord, type PersistInvoiceInput, replaceFiles } from '#main/intake/document-record.ts';
import { findDocumentsWithoutFile } from '#main/intake/missing-files.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { tellPages } from '#main/intake/scrape-event-bus.ts';
import type { DocumentCollection } from '#main/intake/shared/scrape-event.ts';
import { findOrCreateVendor } from '#main/intake/shared/vendor-rules.ts';
import { type UnreadDocument, unreadDocuments } from '#main/intake/unread-documents.ts';
import { describeError } from '#main/logging/describe-error.ts';
import { currentTranslator } from '#main/settings/translator.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

class PersistInvoiceDocumentError extends Data.TaggedError('PersistInvoiceDocumentError')<{
  readonly cause: unknown;
}> {
  override readonly message = `Failed to persist imported document: ${getErrorMessage(this.cause)}`;
  /** For the user, when the cause has something to say to them. */
  get description(): string | undefined {
    return (Object(this.cause) as { description?: string }).description;
  }
}

class OrganizationDeletedError extends Data.TaggedError('OrganizationDeletedError') {
  override readonly message = 'The organization has been deleted';
  /** For the user. */
  get description(): string {
    return currentTranslator()('app.organizationDeleted');
  }
}

type PersistInvoiceResult = 'stored' | 'already-exists';

interface InvoicePersistence {
  /** Stores a document once. Its failures are logged and announced before the caller gets them. */
  persistInvoice(input: PersistInvoiceInput): Effect.Effect<PersistInvoiceResult, PersistInvoiceDocumentError>;
}

/** What has not reached this device before the connection went holds up no document. */
const ifThere = { $onError: 'catch' } as const;
const collections = { ...documentCollections, permanentlyDeletedDocumentIds: ifThere, preferences: ifThere } as const;
type OrganizationWithCollections = Loaded<typeof Organization, typeof collections>;

/** Every collected or imported document ends here, as a record of its organization. */
export class InvoiceDocumentPersistence extends Context.Service<InvoiceDocumentPersistence, InvoicePersistence>()(
  'InvoiceDocumentPersistence',
) {
  static readonly layer = Layer.effect(
    InvoiceDocumentPersistence,
    Effect.gen(function* () {
      const jazz = yield* MainJazzClient;
      const pdfAnalysis = yield* PdfAnalysis;

      const lookUp = (...search: Parameters<typeof findStored>) =>
        jazz.endWithoutConnection(findStored(...search)).pipe(Effect.provideService(MainJazzClient, jazz));

      const persist = Effect.fn('persistInvoice')(function* (input: PersistInvoiceInput) {
        if (input.fileContent.length === 0) return yield* Effect.fail(new Error('PDF data was empty'));
        const key = documentKey(input.id, input.instanceId);
        const organization = yield* jazz.loadOrganization(input.organizationId, collections);
        yield* demandWriter(organization);
        const { isThere, incomplete } = yield* lookUp(organization, key, input);
        if (isThere && !incomplete) return 'already-exists';
        yield* demandSource(organization, input);

        // What a full disk has not taken yet waits in memory: no further file joins it.
        yield* jazz.secureChanges;
        if (incomplete?.document) {
          yield* replaceFiles(pdfAnalysis, input, incomplete.document);
          yield* jazz.secureChanges;
          return 'stored';
        }
        const { vendor, shouldAutoProcess, ...destination } = yield* jazz.endWithoutConnection(
          chooseCollection(organization, input),
        );
        // Of one whose record never came, somebody may already have decided where it belongs.
        const collection = incomplete?.collection ?? destination.collection;
        const { organizationId } = input;
        tellPages({ type: 'invoicePersisting', uniqueId: key, organizationId, collection });
        const { document, pdf } = yield* createDocumentRecord(pdfAnalysis, input, {
          owner: organization.$jazz.owner,
          key,
          vendor,
          isTaken: (id) => {
            const neverCame = id === incomplete?.id && !isHere(organization.$jazz.localNode, id);
            return !neverCame && hasHeld(organization, key, id);
          },
        });
        // Before it shows anywhere: a row whose file is lost would stay empty for everybody.
        yield* jazz.secureChanges;
        const documentJazzId = document.$jazz.id;
        const pdfJazzId = pdf.$jazz.id;
        if (shouldAutoProcess) {
          const { id: accountID } = (yield* jazz.getAccount).$jazz;
          const before = readDocumentValues(document);
          yield* keepUnread({ accountID, organizationId, documentJazzId, pdfJazzId, before, failures: 0 });
        }
        // Another run may have stored it meanwhile. From here on nothing can come between.
        if (isKnown(organization, key) && !incomplete) {
          // Under the same id it is the other run's document, which is still to be read.
          if (!hasHeld(organization, key, documentJazzId)) unreadDocuments.finish(documentJazzId);
          return 'already-exists';
        }
        yield* demandSource(organization, input).pipe(
          Effect.tapError(() => Effect.sync(() => unreadDocuments.finish(documentJazzId))),
        );
        organization[collection].$jazz.set(key, document);
        yield* jazz.secureChanges.pipe(
          Effect.tapError(() =>
            Effect.sync(() => {
              organization[collection].$jazz.delete(key);
              unreadDocuments.finish(documentJazzId);
            }),
          ),
        );
        tellPages({
          ...describeInput(input),
          type: 'invoicePersisted',
          uniqueId: key,
          collection,
          date: input.date,
          amount: input.amount,
          currency: input.currency,
          documentJazzId,
          pdfJazzId,
          shouldAutoProcess,
        });
        return 'stored';
      });

      return {
        persistInvoice: (input) =>
          persist(input).pipe(
            // Records that cannot be written throw, so a defect is a failure like the others; a stopped run is none.
            Effect.catchCause((cause) =>
              Cause.hasInterruptsOnly(cause)
                ? Effect.interrupt
                : Effect.fail(new PersistInvoiceDocumentError({ cause: Cause.squash(cause) })),
            ),
            // What has something to say to the user, such as that they may only read, stays as it is. An organization that
            // does not load has been tried for a minute.
            Effect.retry({
              while: ({ description, cause }) => description === undefined && !(cause instanceof JazzLoadError),
              schedule: Schedule.exponential('500 millis', 4),
              times: 2,
            }),
            Effect.tapError(({ cause }) => {
              const error = describeError(cause);
              tellPages({ ...describeInput(input), type: 'invoicePersistFailed', error });
              return Effect.logError(`Failed to persist imported document: ${error}`);
            }),
          ),
      };
    }),
  );
}

/** Before the document shows anywhere: it is read even when the program ends before a page has heard of it. */
const keepUnread = (document: UnreadDocument) =>
  Effect.tryPromise(() => unreadDocuments.add(document.documentJazzId, document)).pipe(
    Effect.onInterrupt(() => Effect.sync(() => unreadDocuments.finish(document.documentJazzId))),
    // The document itself may still reach the server, and is read as long as the program runs.
    Effect.catch((error) => Effect.logError('That a document waits for AI extraction could not be kept', error)),
  );

const describeInput = ({ documentType, plugin, instanceId, id, invoiceId, organizationId }: PersistInvoiceInput) => ({
  documentType,
  plugin,
  instanceId,
  id,
  invoiceId,
  organizationId,
});

/** Fails when the organization or the integration has been removed, on whichever device: what comes later is lost there. */
const demandSource = (organization: Organization, { instanceId }: PersistInvoiceInput): Effect.Effect<void, Error> => {
  if (isDeletedOrganization(organization)) return Effect.fail(new OrganizationDeletedError());
  // Nothing waits for the list of integrations, which may be missing here without a connection.
  const isRemoved = isRemovedInstance(organization, instanceId);
  return isRemoved ? Effect.fail(new Error('The integration has been removed')) : Effect.void;
};

/** Also documents in the trash and those deleted for good must not come back. */
function isKnown(organization: OrganizationWithCollections, key: string): boolean {
  const { invoices, unsortedInvoices, deletedDocuments, permanentlyDeletedDocumentIds } = organization;
  return (
    [invoices, unsortedInvoices, deletedDocuments].some(({ $jazz }) => $jazz.has(key)) ||
    (permanentlyDeletedDocumentIds?.$isLoaded === true && permanentlyDeletedDocumentIds.$jazz.has(key))
  );
}

/** Whether the document is there, and what of it, when others see it without its file. */
const findStored = Effect.fn('findStored')(function* (
  organization: OrganizationWithCollections,
  key: string,
  input: PersistInvoiceInput,
) {
  const isThere = isKnown(organization, key);
  const earlier = isThere ? undefined : yield* findCollectedBefore(organization, input);
  // The next run knows it by that.
  earlier?.document.$jazz.raw.set('instance', input.instanceId);
  const incomplete = yield* findWithoutFile(organization, earlier?.document._id ?? key);
  return { isThere: isThere || earlier !== undefined, incomplete };
});

/** Nobody needs the files of the trash. */
const findWithoutFile = Effect.fn('findWithoutFile')(function* (
  organization: OrganizationWithCollections,
  key: string,
) {
  const jazz = yield* MainJazzClient;
  const collection = findCollection(key, organization);
  const id = collection && referencedId(organization[collection], key);
  if (!id || collection === 'deletedDocuments' || !(yield* jazz.isConnected)) return undefined;
  const account = yield* jazz.getAccount;
  const listed = yield* Effect.promise(() => loadCollection(organization, collection, account, [id]));
  const [incomplete] = yield* findDocumentsWithoutFile(listed);
  return incomplete && { ...incomplete, collection };
});

/** Whether the document has been in one of the collections. One that is collected again after its deletion is new. */
const hasHeld = (
  { invoices, unsortedInvoices, deletedDocuments }: OrganizationWithCollections,
  key: string,
  id: string,
) =>
  [invoices, unsortedInvoices, deletedDocuments].some(({ $jazz }) =>
    [...$jazz.raw.editsAt(key)].some(({ value }) => value === id),
  );

interface Destination {
  collection: DocumentCollection;
  /** Whether the document goes on to AI extraction by itself. */
  shouldAutoProcess: boolean;
  vendor?: Vendor;
}

/** Mails go where their vendor's mode sends them; everything else is accepted. */
const chooseCollection = Effect.fn('chooseCollection')(function* (
  organization: OrganizationWithCollections,
  { plugin, metadata, date }: PersistInvoiceInput,
): Effect.fn.Return<Destination, unknown> {
  const preferences = organization.preferences?.$isLoaded ? organization.preferences : undefined;
  if (plugin === 'local') {
    return { collection: 'invoices', shouldAutoProcess: preferences?.autoProcessLocalImports ?? true };
  }
  if (plugin !== 'mail') return { collection: 'invoices', shouldAutoProcess: false };

  const { vendor, shouldAutoAccept, shouldAutoIgnore } = yield* findVendor(organization, metadata, date);
  if (shouldAutoAccept) {
    return { vendor, collection: 'invoices', shouldAutoProcess: preferences?.autoProcessEmailAccepted ?? false };
  }
  const collection = shouldAutoIgnore ? 'deletedDocuments' : 'unsortedInvoices';
  return { vendor, collection, shouldAutoProcess: false };
});

const findVendor = (organization: OrganizationWithCollections, metadata: PersistInvoiceInput['metadata'], date: Date) =>
  Effect.tryPromise(async () => {
    const { $jazz } = organization;
    const loaded = await $jazz.ensureLoaded({ resolve: { vendors: { $each: { $onError: 'catch' } } } });
    return findOrCreateVendor(loaded, metadata, date);
  }).pipe(
    // In the inbox somebody can still give it one; refused, it would be missing.
    Effect.catch((error) =>
      Effect.as(
        Effect.logError('A mailed document is stored without a vendor, as the list of vendors does not load', error),
        { vendor: undefined, shouldAutoAccept: false, shouldAutoIgnore: false },
      ),
    ),
  );
