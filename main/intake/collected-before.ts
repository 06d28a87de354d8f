import { Effect } from 'effect';
import { KeptRecords } from '#main/data/kept-records.ts';
import { loadCollection, type LoadedDocument } from '#main/data/load-collection.ts';
import { loadPdf } from '#main/data/load-pdf.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { referencedId } from '#main/data/referenced-id.ts';
import { isoDay } from '#main/data/shared/document-day.ts';
import { splitDocumentKey } from '#main/data/shared/document-key.ts';
import type { DocumentCollections } from '#main/data/shared/document-lifecycle.ts';
import { type Document, PdfExtraction } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { listRemovedInstances } from '#main/data/shared/plugin-instances.ts';
import type { PersistInvoiceInput } from '#main/intake/document-record.ts';

const texts = new KeptRecords(PdfExtraction, (_id, pdf) => (pdf.$isLoaded ? pdf.text : undefined));

/**
 * The same document, if the plugin has collected it for an integration that was removed since. Whoever adds the vendor
 * again would have all its invoices twice, and accounting too.
 */
export const findCollectedBefore = Effect.fn('findCollectedBefore')(function* (
  organization: Organization & DocumentCollections,
  input: PersistInvoiceInput,
) {
  const removed = listRemovedInstances(organization);
  if (input.plugin === 'local' || removed.length === 0) return undefined;
  const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  // What lies in the trash may come again.
  const listed = yield* Effect.promise(() =>
    Promise.all([
      loadCollection(organization, 'invoices', account),
      loadCollection(organization, 'unsortedInvoices', account),
    ]),
  );
  const documents = listed
    .flat()
    .filter((each) => each.document !== undefined)
    .filter((each) => each.document.provider === input.plugin && isOfOne(each, removed));
  const textIds = documents.map(({ document }) => referencedId(document, 'pdfExtracted'));
  const documentTexts = yield* Effect.promise(() => texts.loadNamed(textIds, account));
  const { text = '', pageCount } = input.pdfContent ?? {};
  const withSameText = documents.filter(
    ({ document }, index) => documentTexts[index] === text && document.pdfPageCount === pageCount,
  );

  const known = documents.find((each) => {
    const isSure = input.plugin === 'mail' || hasSameAmount(each.document, input) || withSameText.includes(each);
    return isSure && hasSameId(each.document, input) && hasSameDay(each.document, input);
  });
  if (known) return known;
  for (const each of withSameText) {
    const pdfId = referencedId(each.document, 'pdf');
    // Scans have no text: all of them would have to be loaded.
    if (!pdfId || (text === '' && !hasSameDay(each.document, input))) continue;
    const file = yield* loadPdf(pdfId, account);
    if (file && Buffer.compare(file, input.fileContent) === 0) return each;
  }
  return undefined;
});

const isOfOne = ({ document, instanceId }: LoadedDocument, instances: readonly string[]): boolean => {
  const { partialInstanceId } = splitDocumentKey(document._id);
  return instances.some((id) => (instanceId === undefined ? id.endsWith(partialInstanceId) : id === instanceId));
};

/** As it was collected: people and AI may have changed it since. */
const readFirst = (document: Document, field: 'amount' | 'date'): unknown =>
  [...document.$jazz.raw.editsAt(field)][0]?.value;

function hasSameDay(document: Document, { date }: PersistInvoiceInput): boolean {
  const first = new Date(readFirst(document, 'date') as string);
  return !Number.isNaN(first.getTime()) && isoDay(first) === isoDay(date);
}

const hasSameAmount = (document: Document, { amount }: PersistInvoiceInput): boolean =>
  amount !== undefined && readFirst(document, 'amount') === amount;

/** Of a mail the id alone may be the number that another mailbox has given to another one. */
function hasSameId(document: Document, { id, plugin, metadata }: PersistInvoiceInput): boolean {
  if (splitDocumentKey(document._id).invoiceId !== id) return false;
  const mailKey = metadata?.email?.mailKey;
  return plugin !== 'mail' || (mailKey !== undefined && document.metadata?.email?.mailKey === mailKey);
}
