import { type DocumentValues, readDocumentValues } from '#main/data/shared/document-values.ts';
import type { Document } from '#main/data/shared/document.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import type { MappedAiFields } from '#renderer/documents/ai/ai-fields.ts';

/** Leaves out what somebody has changed in the document since it was handed to the extraction. */
export function keepChanges(found: MappedAiFields, document: Document, before: DocumentValues): MappedAiFields {
  const now = readDocumentValues(document);
  const unless = <Value>(changed: readonly string[], value: Value) =>
    changed.some((field) => now.fields[field] !== before.fields[field]) ? undefined : value;
  const attributes = Object.entries(found.customAttributes ?? {}).filter(
    ([key]) => readEntry(now.attributes, key) === readEntry(before.attributes, key),
  );
  return {
    ...found,
    vendorName: unless(['vendor'], found.vendorName),
    vendorFriendlyName: unless(['vendor'], found.vendorFriendlyName),
    date: unless(['date'], found.date),
    total: unless(['amount'], found.total),
    currency: unless(['currency'], found.currency),
    documentType: unless(['type'], found.documentType),
    invoiceId: unless(['documentId', 'invoiceId'], found.invoiceId),
    customAttributes: Object.fromEntries(attributes),
  };
}
