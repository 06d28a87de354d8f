import { expect, it } from 'vitest';
import { readMail } from '#main/mail/read-mail.ts';
import { makeMail } from '#main/mail/test-mail.ts';

it.each(['latin1', 'utf8'] as const)('reads names and subjects that are sent as they are, in %s', async (encoding) => {
  const mail = makeMail({ from: 'Bäckerei Jäger <a@shop.test>', subject: 'Rechnung für März', text: 'ä' });
  const announced = { size: 0, hasPdfAttachment: undefined };
  const { metadata } = await readMail(Buffer.from(mail, encoding), announced);
  expect(metadata).toMatchObject({ from: { name: 'Bäckerei Jäger' }, subject: 'Rechnung für März' });
});
