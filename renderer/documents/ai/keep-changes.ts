import { readAttributes } from '#main/data/shared/document-attributes.ts';
import type { Document } from '#main/data/shared/document.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import type { MappedAiFields } from '#renderer/documents/ai/ai-fields.ts';

/** What a document says at a moment, as far as an extraction may change it. */
export interface DocumentValues {
  readonly get: (field: string) => unknown;
  readonly attributes: Readonly<Record<string, unknown>>;
}

const fields = ['vendor', 'date', 'amount', 'currency', 'type', 'documentId', 'invoiceId'];

export function readDocumentValues(document: Document): DocumentValues {
  const values = new Map(fields.map((field) => [field, document.$jazz.raw.get(field as never) as unknown]));
  return { get: (field) => values.get(field), attributes: readAttributes(document) ?? {} };
}

/** Leaves out what somebody has changed in the document since it was handed to the extraction. */
export function keepChanges(found: MappedAiFields, document: Document, before: DocumentValues): MappedAiFields {
  const now = readDocumentValues(document);
  const unless = <Value>(changed: readonly string[], value: Value) =>
    changed.some((field) => now.get(field) !== before.get(field)) ? undefined : value;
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
