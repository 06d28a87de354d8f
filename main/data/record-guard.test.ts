import { co } from 'jazz-tools';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { Document, DocumentMap, PluginInstanceList } from '#main/data/shared/document.ts';
import type { ExportDestination } from '#main/data/shared/export-destination.ts';
import { ExportDestinationList } from '#main/data/shared/export-destination.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { removeEmptyEntries } from '#main/data/shared/record-guard.ts';
import { Vendor, VendorList } from '#main/data/shared/vendor.ts';
import { startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

/** As another program stores it. */
const store = (fields: object) => sync.group.$jazz.raw.createMap(fields as never);
const storeList = (values: readonly unknown[]) => sync.group.$jazz.raw.createList(values as never);

describe('a value that is not of its kind', () => {
  it.each([
    { stored: { name: 5 }, read: { name: '' } },
    { stored: { name: null }, read: { name: '' } },
    { stored: { domain: { constructor: 5 } }, read: { domain: undefined } },
    { stored: { aliases: 'Acme' }, read: { aliases: undefined } },
    { stored: { aliases: ['Acme', 5, null] }, read: { aliases: ['Acme'] } },
    { stored: { hasInteracted: 'yes' }, read: { hasInteracted: undefined } },
    { stored: { acceptanceMode: 'toString' }, read: { acceptanceMode: undefined } },
    { stored: { acceptanceMode: 'ask_the_boss' }, read: { acceptanceMode: 'ask_the_boss' } },
    { stored: { lastInvoiceReceivedAt: 'invoice 5' }, read: { lastInvoiceReceivedAt: undefined } },
    { stored: { lastInvoiceReceivedAt: 5 }, read: { lastInvoiceReceivedAt: undefined } },
  ])('is missing, and stays stored: $stored', async ({ stored, read }) => {
    const raw = store(stored);
    const vendor = await Vendor.load(raw.id, { loadAs: sync.owner.account });
    expect(vendor).toMatchObject(read);
    const [field = ''] = Object.keys(stored);
    expect({ [field]: raw.lastEditAt(field)?.value }).toEqual(stored);
  });

  it('takes no other value of the same object with it', async () => {
    const email = { from: 'old@shop.test', to: 5, subject: [], mailKey: 'a', filename: null, later: { is: 'kept' } };
    const { id } = store({ type: 'invoice', metadata: { plugin: { a: 'b', c: 5 }, email } });
    const document = await Document.load(id, { loadAs: sync.owner.account });
    if (!document.$isLoaded) throw new Error('unreachable');
    expect(document.metadata).toEqual({
      plugin: { a: 'b' },
      email: { from: 'old@shop.test', to: { address: '' }, subject: '', mailKey: 'a', later: { is: 'kept' } },
    });
    expect(document.metadata).toBe(document.metadata);
  });

  it('is an empty list where several stand for one thing', async () => {
    const image = await co.image().load(store({ originalSize: 5 }).id, { loadAs: sync.owner.account });
    expect(image.$isLoaded && image.originalSize).toEqual([]);
  });

  it('leaves an organization with the collections that it had', async () => {
    const { id: invoices } = store({});
    const raw = store({ name: 'Acme', invoices });
    for (const odd of [5, { a: 1 }, 'Acme', null]) raw.set('invoices', odd);
    const organization = await Organization.load(raw.id, { loadAs: sync.owner.account, resolve: { invoices: true } });
    expect(organization.$isLoaded && organization.invoices.$jazz.id).toBe(invoices);
  });
});

it.each(['constructor', '__proto__', 'toString', 'hasOwnProperty', 'then', ''])(
  'takes "%s" for a key like any other',
  async (key) => {
    const document = store({ type: 'invoice', [key]: 5 });
    const documents = store({});
    documents.set(key, document.id);
    documents.set('odd', 5);
    const loadAs = sync.member.account;
    const loaded = await DocumentMap.load(documents.id, { loadAs, resolve: { $each: true } });
    expect(loaded.$isLoaded && loaded.$jazz.raw.keys()).toEqual([key]);
    expect(await Document.load(document.id, { loadAs })).toMatchObject({ $isLoaded: true, type: 'invoice' });
  },
);

it('leaves out what names no record, or one of another kind, and loads the rest of a list', async () => {
  const { id: vendor } = store({ name: 'Shop' });
  const raw = storeList([null, vendor, 5, storeList([]).id]);
  const list = await VendorList.load(raw.id, {
    loadAs: sync.owner.account,
    resolve: { $each: { $onError: 'catch' } },
  });
  if (!list.$isLoaded) throw new Error('unreachable');
  expect(list.map(({ $isLoaded }) => $isLoaded)).toEqual([true, false]);

  expect(await PluginInstanceList.load(vendor, { loadAs: sync.owner.account })).toMatchObject({ $isLoaded: false });

  removeEmptyEntries(list);
  expect(raw.core.getValidSortedTransactions().flatMap(({ changes }) => changes)).toHaveLength(6);
});

it('goes on with the other records while one changes to a kind of a later version', async () => {
  const [webhook, later, odd] = ['webhook', 'sftp', { constructor: 5 }].map((type) => store({ type, url: 'a' }));
  if (!webhook || !later || !odd) throw new Error('unreachable');
  const { id } = storeList([webhook.id, later.id, odd.id]);
  const options = { loadAs: sync.owner.account, resolve: { $each: { $onError: 'catch' } } } as const;
  const seen: unknown[] = [];
  const end = ExportDestinationList.subscribe(id, options, (list) =>
    seen.push(
      list.map((destination: ExportDestination | { $isLoaded: false }) => destination.$isLoaded && destination.type),
    ),
  );
  await expect.poll(() => seen.at(-1)).toEqual(['webhook', false, false]);
  webhook.set('type', 'sftp');
  await expect.poll(() => seen.at(-1)).toEqual([false, false, false]);
  end();
});
