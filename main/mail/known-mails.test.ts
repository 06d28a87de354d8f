import { expect, it } from 'vitest';
import { KnownMails } from '#main/mail/known-mails.ts';

it('gives documents that were stored by the head of a mail to one of the mails with that head', () => {
  const headKey = 'fallback-2026-02-05-billingshop-Yourorder 2026-02-05T10:00:00.000Z';
  const email = {
    from: { name: '', address: 'billing@shop.test' },
    to: { address: '' },
    subject: '',
    mailKey: headKey,
  };
  const known = new KnownMails([{ id: '1', email }]);
  const [first, second] = ['one', 'two'].map((text) => Buffer.from(`Subject: Your order\r\n\r\n${text}`));
  if (!first || !second) throw new Error('It needs two mails');
  expect(known.findContentKey(headKey, first)).toBe(headKey);
  expect(known.hasMail(known.findContentKey(headKey, second))).toBe(false);
  expect(known.findContentKey(headKey, first)).toBe(headKey);
});
