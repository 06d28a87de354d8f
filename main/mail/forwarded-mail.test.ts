import type { ParsedMail } from 'mailparser';
import { expect, it } from 'vitest';
import { forwardedMailSender } from '#main/mail/forwarded-mail.ts';

const findSender = (mail: Partial<ParsedMail>) => forwardedMailSender(mail as ParsedMail);

it.each([
  {
    program: 'Gmail',
    subject: 'Fwd: Flyers',
    text: '---------- Forwarded message ---------\nVon: Shop <a@shop.test>\nDate: Mo., 2. Feb. 2026\nSubject: Flyers\nTo: <b@acme.test>\n\nHello',
  },
  {
    program: 'Apple Mail',
    subject: 'Flyers',
    text: 'Anfang der weitergeleiteten Nachricht:\n\n> Von: Shop <a@shop.test>\n> Betreff: Flyers\n> Datum: 2. Februar 2026\n> An: b@acme.test\n> \n> Hello',
  },
  {
    program: 'Outlook',
    subject: 'WG: Flyers',
    html: '<p>See below</p><hr><b>Von:</b> Shop &lt;a@shop.test&gt;<br><b>Gesendet:</b> Montag, 2. Februar 2026<br><b>An:</b> b@acme.test<br><b>Betreff:</b> Flyers<p>Hello',
  },
])('finds who wrote what $program has forwarded', ({ program: _program, ...mail }) => {
  expect(findSender(mail)).toEqual({ name: 'Shop', address: 'a@shop.test' });
});

it.each([
  ['', ' '],
  ['', '\n'],
  ['', '> \n'],
  ['', 'From: <'],
  ['From: ', '<> '],
  ['Von: a\n', 'On a, "b" <c> '],
])('does not hang at a text with %j and then full of %j', (start, part) => {
  // Of the processor, which others may be using.
  const before = process.cpuUsage();
  findSender({ subject: 'Fwd: Flyers', text: start + part.repeat(50_000) });
  expect(process.cpuUsage(before).user / 1000).toBeLessThan(5000);
});
