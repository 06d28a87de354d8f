import type { ParsedMail } from 'mailparser';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import { cutText } from '#main/logging/cut-text.ts';
import type { MessageStructure } from '#main/mail/email-provider.ts';
import { findPdfs } from '#main/mail/find-pdfs.ts';
import { forwardedMailSender } from '#main/mail/forwarded-mail.ts';
import { envelopeParties, firstPerson, type MailPerson } from '#main/mail/mail-parties.ts';
import { type MailFile, parseMail } from '#main/mail/parse-mail.ts';
import { findVendorPortalLink, isVendorPortalSender, type ReceiptLink } from '#main/mail/receipt-portals.ts';

export interface PdfAttachment {
  readonly filename?: string | undefined;
  readonly content: Uint8Array;
}

/** What a mail holds for us. */
export interface ReadMail {
  readonly metadata: EmailMetadata;
  readonly receiptLink?: ReceiptLink | undefined;
  readonly pdfs: readonly PdfAttachment[];
  /** Names of files that may hold more, and cannot be opened. */
  readonly lockedFiles: readonly string[];
}

/** Nobody reads more of a name or a subject, and every member's device keeps it. */
const maxTextLength = 500;
const shorten = (text: string) => cutText(text, maxTextLength);
const shortenPerson = ({ name, address }: MailPerson) => ({ name: shorten(name), address: shorten(address) });

/** What the server has said of a mail before. */
type Announced = Pick<MessageStructure, 'size' | 'hasPdfAttachment'>;

/** Fails when the server has sent something else than the mail, or only a part of it. */
export async function readMail(source: Uint8Array, announced: Announced): Promise<ReadMail> {
  const bytes = Buffer.from(source.buffer, source.byteOffset, source.byteLength);
  const mail = await parseMail(bytes);
  const { pdfs, locked } = await findPdfs(bytes, mail);
  demandContent(mail, { bytes, pdfs, announced });
  return {
    metadata: mailMetadata(mail),
    receiptLink: findVendorPortalLink(mail),
    pdfs: pdfs.flatMap(({ name, content }) =>
      content.length > 0 ? [{ filename: shorten(name) || undefined, content }] : [],
    ),
    lockedFiles: locked.map(({ name, type }) => shorten(name || type)),
  };
}

interface Received {
  readonly bytes: Buffer;
  readonly pdfs: readonly MailFile[];
  readonly announced: Announced;
}

function demandContent({ headers, from }: ParsedMail, { bytes, pdfs, announced }: Received): void {
  if (bytes.length === 0) throw new Error('The server sent nothing of the mail');
  const type = headers.get('content-type') as { params?: { boundary?: string } } | undefined;
  const boundary = type?.params?.boundary;
  const hasEnd =
    boundary === undefined ? pdfs.every(({ content }) => content.includes('%%EOF')) : bytes.includes(`--${boundary}--`);
  // Some servers count wrong, and some mails never had an end.
  const isWhole = bytes.length >= announced.size;
  if (!hasEnd && !isWhole) throw new Error('The server sent only a part of the mail');
  const isExpected =
    pdfs.length > 0 ||
    (announced.hasPdfAttachment === undefined && (isWhole || boundary !== undefined)) ||
    (announced.hasPdfAttachment === true && isWhole && hasEnd) ||
    (announced.hasPdfAttachment === false && isVendorPortalSender(firstPerson(from).address));
  if (!isExpected) throw new Error('The server sent something else than the mail');
}

function mailMetadata(mail: ParsedMail): EmailMetadata {
  const original = forwardedMailSender(mail);
  const { from, to } = envelopeParties(mail);
  return {
    from: shortenPerson(original ?? from),
    ...(original && { forwardedBy: shortenPerson(firstPerson(mail.from)) }),
    to: { address: shorten(to.address) },
    subject: shorten(mail.subject ?? ''),
  };
}
