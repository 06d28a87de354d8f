import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import {
  conditionMatches,
  findOrCreateVendor,
  isValidDetectRule,
  matchesDetectRule,
  matchesVendor,
  senderDomainUrl,
  type VendorMatch,
} from '#main/intake/shared/vendor-rules.ts';

const mail = (address: string, email: Partial<EmailMetadata> = {}) => ({
  email: { from: { name: '', address }, to: { address: 'me@acme.test' }, subject: 'Your invoice', ...email },
});
const portalMail = (name: string, domain = '') =>
  mail('receipts@portal.test', { browserExtract: { via: 'stripe', vendor: { name, domain } } });
const idOf = ({ vendor }: VendorMatch) => vendor?.$jazz.id;

describe('conditionMatches', () => {
  it.each([
    { type: '=', value: '*@shop.test', text: 'billing@shop.test', expected: true },
    { type: '=', value: '*@{shop,store}.test', text: 'a@store.test', expected: true },
    { type: '=', value: '*@shop.test', text: 'Billing@Shop.test', expected: false },
    { type: '=', value: '*', text: 'a/b', expected: false },
    { type: '!=', value: '*@shop.test', text: 'a@store.test', expected: true },
    { type: '!=', value: '*@shop.test', text: undefined, expected: false },
  ] as const)('$type $value with $text is $expected', ({ type, value, text, expected }) => {
    expect(conditionMatches({ type, value }, text)).toBe(expected);
  });
});

it('wants every list of a rule to hold, and at least one', () => {
  const emailFrom = [{ type: '=' as const, value: '*@shop.test' }];
  const emailSubject = [{ type: '=' as const, value: '*invoice' }];
  expect(matchesDetectRule(mail('a@shop.test'), { emailFrom, emailSubject })).toBe(true);
  expect(matchesDetectRule(mail('a@shop.test', { subject: 'News' }), { emailFrom, emailSubject })).toBe(false);
  expect(matchesDetectRule(mail('a@shop.test'), {})).toBe(false);
  expect(isValidDetectRule({ emailFrom: [{ type: '=', value: '' }] })).toBe(false);
});

it.each([
  ['a@mail.shop.com', 'https://shop.com'],
  ['billing@shop.co.uk', 'https://shop.co.uk'],
  ['billing@mail.shop.co.uk', 'https://shop.co.uk'],
  ['billing@eu.mail.shop.com', 'https://eu.mail.shop.com'],
  ['billing@mail.my-shop.com', 'https://mail.my-shop.com'],
  ['root@printer', 'https://printer'],
  ['nobody', ''],
])('takes %s to %s', (address, url) => {
  expect(senderDomainUrl(address)).toBe(url);
});

describe('findOrCreateVendor', () => {
  let sync: Awaited<ReturnType<typeof startTestSync>>;
  beforeAll(async () => {
    sync = await startTestSync();
  });
  afterAll(() => sync.close());
  const find = (metadata: ReturnType<typeof mail>, day = 1) =>
    findOrCreateVendor(sync.organization, metadata, new Date(2026, 0, day));

  it('makes one vendor for a sender and follows the newest document', async () => {
    const { vendor } = await find(mail('billing@shop.test'), 5);
    expect(vendor).toMatchObject({ key: 'BILLING@SHOP.TEST', name: 'shop.test', acceptanceMode: 'manual_review' });
    expect(idOf(await find(mail('Billing@shop.test'), 3))).toBe(vendor?.$jazz.id);
    expect(vendor?.lastInvoiceReceivedAt?.getDate()).toBe(5);
    await find(mail('billing@shop.test'), 9);
    expect(vendor?.lastInvoiceReceivedAt?.getDate()).toBe(9);
  });

  it('goes by what was decided about one of two vendors that were stored for the same sender', async () => {
    const { vendor } = await find(mail('twice@shop.test'));
    const { vendors } = await sync.organization.$jazz.ensureLoaded({ resolve: { vendors: true } });
    if (!vendor) throw new Error('unreachable');
    const { name, key, detectRules, lastInvoiceReceivedAt } = vendor;
    const fields = { name, key, detectRules, lastInvoiceReceivedAt, ignoreRules: [], hasInteracted: true } as const;
    vendors.$jazz.push(Vendor.create({ ...fields, acceptanceMode: 'ignored' }, sync.group));
    expect(await find(mail('twice@shop.test'))).toMatchObject({ shouldAutoIgnore: true });
  });

  it('makes a new vendor for the sender of one that was deleted', async () => {
    const { vendor } = await find(mail('spam@shop.test'));
    vendor?.$jazz.set('acceptanceMode', 'ignored');
    const { vendors } = await sync.organization.$jazz.ensureLoaded({ resolve: { vendors: true } });
    vendors.$jazz.remove((each) => each.$jazz.id === vendor?.$jazz.id);
    expect(await find(mail('spam@shop.test'))).toMatchObject({ shouldAutoIgnore: false });
  });

  it('writes a rule that matches this address alone', async () => {
    const address = "o'neil+[*]{a,b}!(c)?@shop.test";
    const { vendor } = await find(mail(address));
    expect(vendor && matchesVendor(mail(address), vendor)).toBe(true);
    expect(vendor && matchesVendor(mail("o'neil+xa!(c)x@shop.test"), vendor)).toBe(false);
  });

  it('finds the vendor of a portal by its name, else by its website', async () => {
    const { vendor } = await find(portalMail('Acme', 'https://acme.test/shop'));
    expect(vendor?.detectRules).toEqual([]);
    vendor?.$jazz.set('acceptanceMode', 'ignored');
    expect(await find(portalMail('ACME'))).toMatchObject({ shouldAutoAccept: false, shouldAutoIgnore: true });
    expect(idOf(await find(portalMail('Acme Ltd', 'https://acme.test')))).toBe(vendor?.$jazz.id);
    expect(idOf(await find(portalMail('Other', 'no address')))).not.toBe(vendor?.$jazz.id);
  });

  it('gives a mail without a sender no vendor', async () => {
    expect((await find(mail(''))).vendor).toBeUndefined();
  });
});
