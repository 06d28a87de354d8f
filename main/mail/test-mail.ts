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

const encode = (content: Uint8Array | string) =>
  (
    Buffer.from(content)
      .toString('base64')
      .match(/.{1,76}/g) ?? []
  ).join('\n');

/** For tests: a mail as a server keeps it. */
export function makeMail({ attachments = [], text = 'Hello', head = [], ...fields }: MailContent = {}): string {
  const {
    from = 'Shop <billing@shop.test>',
    to = 'anna@acme.test',
    subject = 'Your order',
    date = 'Thu, 05 Feb 2026 10:00:00 +0000',
  } = fields;
  const hasId = head.some((line) => /^message-id:/i.test(line));
  const boundary = `part-${randomUUID()}`;
  const parts = attachments.map(({ name, type = 'application/pdf', content }) =>
    [
      `--${boundary}`,
      `Content-Type: ${type}`,
      `Content-Disposition: attachment${name === undefined ? '' : `; filename="${name}"`}`,
      // Mails may be attached only as they are.
      ...(type === 'message/rfc822'
        ? ['', String(content)]
        : ['Content-Transfer-Encoding: base64', '', encode(content)]),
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
    `Content-Type: multipart/mixed; boundary=${boundary}`,
    '',
    `--${boundary}`,
    'Content-Type: text/plain; charset=utf-8',
    '',
    text,
    ...parts,
    `--${boundary}--`,
    '',
  ].join('\n');
}
