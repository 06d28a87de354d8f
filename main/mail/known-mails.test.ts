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

it('has a mail read once more, for the same document, when others see that without its file', () => {
  const mailKey = '<1@shop.test> 2026-02-05T10:00:00.000Z';
  const email = { from: { name: '', address: 'billing@shop.test' }, to: { address: '' }, subject: '', mailKey };
  const known = new KnownMails([{ id: 'first', email, lacksFile: true }]);
  expect([known.hasMail(mailKey), known.hasDocument('first')]).toEqual([false, false]);
  expect(known.chooseMailId(mailKey, '17')).toBe('first');
});

it('goes on reading the mailbox when a colleague has stored an impossible number of documents with a mail', () => {
  const mailKey = '<1@shop.test> 2026-02-05T10:00:00.000Z';
  const email = { from: 'billing@shop.test', to: { address: '' }, subject: '', mailKey, documentCount: 1e12 };
  expect(new KnownMails([{ id: 'first-1', email }]).hasMail(mailKey)).toBe(false);
});
