import { afterAll, beforeAll, expect, it } from 'vitest';
import { OtherDocument } from '#main/data/shared/document.ts';
import { VendorList } from '#main/data/shared/vendor.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { migrateOrganizationVendors } from '#main/intake/shared/migrate-organization-vendors.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

/** A list as an earlier version has stored it: its vendors lack the newer fields. */
async function storeVendors(vendors: Record<string, unknown>[]) {
  const { raw } = sync.group.$jazz;
  const ids = vendors.map((vendor) => raw.createMap({ detectRules: [], ignoreRules: [], ...vendor }).id);
  const resolve = { $each: true } as const;
  const list = await VendorList.load(raw.createList(ids as never).id, { loadAs: sync.owner.account, resolve });
  if (!list.$isLoaded) throw new Error('The list does not load');
  return list;
}

it('brings the vendors of earlier versions into one list, once, and gives old mails their vendor', async () => {
  const { organization, group } = sync;
  const shared = { name: 'Both', key: 'BOTH' };
  organization.$jazz.set('ignoredVendors', await storeVendors([shared]));
  organization.$jazz.set(
    'acceptedVendors',
    await storeVendors([shared, { name: 'Auto', key: 'AUTO', autoAccept: true }, { name: 'Hand', key: 'A@B.EXAMPLE' }]),
  );
  const email = { from: { address: 'a@b.example', name: 'B' } };
  const fields = { type: 'other', provider: 'mail', date: new Date(2026, 1), metadata: { email } } as const;
  const mail = OtherDocument.create({ _id: 'mail', ...fields } as never, group);
  const { unsortedInvoices } = await organization.$jazz.ensureLoaded({ resolve: { unsortedInvoices: true } });
  unsortedInvoices.$jazz.set('mail', mail);

  // A list that cannot be had now is waited for: its vendors would never be taken over.
  const lists = organization.$jazz.raw;
  const ignoredVendors = lists.get('ignoredVendors');
  lists.set('ignoredVendors', 'co_zNobodyHasThisRecord');
  expect(await migrateOrganizationVendors(organization)).toBe(false);
  lists.set('ignoredVendors', ignoredVendors);

  expect(await migrateOrganizationVendors(organization)).toBe(true);

  const { vendors } = await organization.$jazz.ensureLoaded({ resolve: { vendors: { $each: true } } });
  expect(vendors.map(({ name, acceptanceMode }) => [name, acceptanceMode])).toEqual([
    ['Both', 'ignored'],
    ['Auto', 'auto_accepted'],
    ['Hand', 'manual_review'],
  ]);
  expect(mail.vendor).toMatchObject({ name: 'Hand' });
  expect(await migrateOrganizationVendors(organization)).toBe(false);
});
