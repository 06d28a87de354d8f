import { expect, it } from 'vitest';
import type { Document } from '#main/data/shared/document.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';
import {
  findNextChoice,
  groupInbox,
  type InboxChoice,
  type InboxGroup,
  resolveChoice,
} from '#renderer/documents/inbox/inbox-groups.ts';

const mail = (id: string, vendor?: string) =>
  ({ provider: 'mail', $jazz: { id, refs: { vendor: vendor && { id: vendor } } } }) as unknown as Document;
const vendor = (key: string, lastInvoiceReceivedAt?: Date) =>
  ({ key, lastInvoiceReceivedAt, $jazz: { id: key } }) as unknown as Vendor;

it('puts the vendor who wrote last first, and mail without a vendor last', () => {
  const vendors = [vendor('old', new Date(1)), vendor('new', new Date(2))];
  const documents = [mail('1', 'old'), mail('2'), mail('3', 'new'), mail('4', 'old'), mail('5', 'not loaded')];
  const groups = groupInbox(documents, vendors).map(({ key, documents: own }) => [
    key,
    ...own.map(({ $jazz }) => $jazz.id),
  ]);
  expect(groups).toEqual([
    ['new', '3'],
    ['old', '1', '4'],
    ['', '2'],
  ]);
});

const [a1, a2, a3, b1] = [mail('a1'), mail('a2'), mail('a3'), mail('b1')];
const groups: InboxGroup[] = [
  { key: 'a', documents: [a1, a2, a3] },
  { key: 'b', documents: [b1] },
];

it.each([
  { name: 'the one after it', vendorKey: 'a', decided: [a2], next: 'a3' },
  { name: 'from the end the first', vendorKey: 'a', decided: [a3], next: 'a1' },
  { name: 'after the last of a vendor the next vendor', vendorKey: 'a', decided: [a1, a2, a3], next: 'b1' },
  { name: 'after the last vendor the first', vendorKey: 'b', decided: [b1], next: 'a1' },
])('a decision leads to $name', ({ vendorKey, decided, next }) => {
  expect(findNextChoice(groups, vendorKey, decided).documentId).toBe(next);
});

it.each<{ name: string; choice: InboxChoice; shown: unknown }>([
  { name: 'nothing was chosen', choice: { column: 'vendors' }, shown: ['a', 'a1', 'invoices'] },
  {
    name: 'somebody else took the document',
    choice: { vendorKey: 'b', documentId: 'gone', column: 'vendors' },
    shown: ['b', 'b1', 'invoices'],
  },
  {
    name: 'all is there',
    choice: { vendorKey: 'a', documentId: 'a2', column: 'vendors' },
    shown: ['a', 'a2', 'vendors'],
  },
])('something is open when $name', ({ choice, shown }) => {
  const { vendorKey, documentId, column } = resolveChoice(groups, choice);
  expect([vendorKey, documentId, column]).toEqual(shown);
});
