import type { Document } from '#main/data/shared/document.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';

/** The documents of one vendor that wait for review, the newest first. */
export interface InboxGroup {
  /** Of the vendor; empty for documents without one. */
  key: string;
  vendor?: Vendor | undefined;
  documents: readonly Document[];
}

/** Who wrote last comes first, documents without a vendor last. */
export function groupInbox(documents: readonly Document[], vendors: readonly Vendor[]): InboxGroup[] {
  const vendorsById = new Map(vendors.map((vendor) => [vendor.$jazz.id, vendor]));
  const groups = new Map<string, { key: string; vendor?: Vendor | undefined; documents: Document[] }>();
  for (const document of documents) {
    const vendorId = document.$jazz.refs.vendor?.id;
    const vendor = vendorId === undefined ? undefined : vendorsById.get(vendorId);
    // One whose vendor has not loaded yet shows once it has.
    if (document.provider !== 'mail' || (vendorId !== undefined && !vendor?.key)) continue;
    const key = vendor?.key ?? '';
    const group = groups.get(key);
    if (group) group.documents.push(document);
    else groups.set(key, { key, vendor, documents: [document] });
  }
  const timeOf = ({ vendor }: InboxGroup) => vendor?.lastInvoiceReceivedAt?.getTime() ?? 0;
  return [...groups.values()].toSorted((a, b) => timeOf(b) - timeOf(a));
}

export const getGroupName = ({ key, vendor }: InboxGroup): string => [vendor?.name, key].find(Boolean) ?? '';

export function searchInbox(groups: readonly InboxGroup[], search: string): readonly InboxGroup[] {
  if (search.trim() === '') return groups;
  const text = search.toLowerCase();
  return groups.filter((group) =>
    [getGroupName(group), group.vendor?.domain ?? ''].some((field) => field.toLowerCase().includes(text)),
  );
}

export interface InboxChoice {
  vendorKey?: string | undefined;
  documentId?: string | undefined;
  /** Whose list has the keyboard. */
  column: 'vendors' | 'invoices';
}

const firstDocumentOf = ({ key, documents: [first] }: InboxGroup): InboxChoice => ({
  vendorKey: key,
  documentId: first?.$jazz.id,
  column: 'invoices',
});

/** What is open: as chosen, or what comes closest to that once it is gone. */
export function resolveChoice(groups: readonly InboxGroup[], choice: InboxChoice): InboxChoice {
  const group = groups.find(({ key }) => key === choice.vendorKey);
  if (!group) return groups[0] ? firstDocumentOf(groups[0]) : { column: 'vendors' };
  const isThere = group.documents.some(({ $jazz }) => $jazz.id === choice.documentId);
  return isThere ? choice : firstDocumentOf(group);
}

/**
 * What comes after documents of a vendor were decided, given the groups as they were before: the vendor's next
 * document, else the next vendor, beginning again at the top.
 */
export function findNextChoice(
  groups: readonly InboxGroup[],
  vendorKey: string,
  decided: readonly Document[],
): InboxChoice {
  const place = groups.findIndex(({ key }) => key === vendorKey);
  const group = groups[place];
  if (!group) return groups[0] ? firstDocumentOf(groups[0]) : { column: 'vendors' };
  const isLeft = (document: Document) => !decided.includes(document);
  const last = decided.at(-1);
  const after = last ? group.documents.slice(group.documents.indexOf(last) + 1) : [];
  const next = after.find(isLeft) ?? group.documents.find(isLeft);
  if (next) return { vendorKey, documentId: next.$jazz.id, column: 'invoices' };
  const [following] = [...groups.slice(place + 1), ...groups.slice(0, place)];
  return following ? firstDocumentOf(following) : { column: 'vendors' };
}
