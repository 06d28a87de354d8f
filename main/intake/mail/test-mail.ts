import { randomUUID } from 'node:crypto';

interface MailContent {
  from?: string;
  to?: string;
  subject?: string;
  date?: string;
  /** Further lines of the head. */
  head?: readonly string[];
  text?: string;
  attachments?: readonly { name?: string; type?: string; content: Uint8Array | string }[];
}

/** For tests: a mail as a server keeps it. */
export function makeMail({ attachments = [], text = 'Hello', head = [], ...fields }: MailContent = {}): string {
  const {
    from = 'Shop <billing@shop.test>',
    to = 'anna@acme.test',
    subject = 'Your order',
    date = 'Thu, 05 Feb 2026 10:00:00 +0000',
  } = fields;
  const hasId = head.some((line) => /^message-id:/i.test(line));
  const parts = attachments.map(({ name, type = 'application/pdf', content }) =>
    [
      '--part',
      `Content-Type: ${type}`,
      `Content-Disposition: attachment${name === undefined ? '' : `; filename="${name}"`}`,
      'Content-Transfer-Encoding: base64',
      '',
      (
        Buffer.from(content)
          .toString('base64')
          .match(/.{1,76}/g) ?? []
      ).join('\n'),
    ].join('\n'),
  );
  return [
    `From: ${from}`,
    `To: ${to}`,
    `Subject: ${subject}`,
    `Date: ${date}`,
    ...(hasId ? [] : [`Message-ID: <${randomUUID()}@shop.test>`]),
    ...head,
    'MIME-Version: 1.0',
    'Content-Type: multipart/mixed; boundary=part',
    '',
    '--part',
    'Content-Type: text/plain; charset=utf-8',
    '',
    text,
    ...parts,
    '--part--',
    '',
  ].join('\n');
}
