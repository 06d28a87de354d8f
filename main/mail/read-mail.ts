import { isUtf8 } from 'node:buffer';
import { type Attachment, type ParsedMail, simpleParser } from 'mailparser';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import { cutText } from '#main/logging/cut-text.ts';
import type { MessageStructure } from '#main/mail/email-provider.ts';
import { forwardedMailSender } from '#main/mail/forwarded-mail.ts';
import { envelopeParties, firstPerson, type MailPerson } from '#main/mail/mail-parties.ts';
import { isPdfFile } from '#main/mail/pdf-file.ts';
import { findVendorPortalLink, isVendorPortalSender, type ReceiptLink } from '#main/mail/receipt-portals.ts';

export interface PdfAttachment {
  readonly filename?: string | undefined;
  readonly content: Uint8Array;
}

const maxHeadLength = 1_000_000;
const windowsText = new TextDecoder('windows-1252');
const lineEnd = Buffer.from('\n');

/** What a mail holds for us. */
export interface ReadMail {
  readonly metadata: EmailMetadata;
  readonly receiptLink?: ReceiptLink | undefined;
  readonly pdfs: readonly PdfAttachment[];
}

/** Old programs write names and subjects in the characters of Windows, and don't say so. */
function readableHead(source: Buffer): Buffer {
  const { index: end = 0 } = /\r?\n\r?\n/.exec(source.toString('latin1', 0, maxHeadLength)) ?? {};
  const head = source.subarray(0, end);
  if (isUtf8(head)) return source;
  const lines = head.toString('latin1').split('\n');
  const readable = lines.map((text) => {
    const line = Buffer.from(text, 'latin1');
    return isUtf8(line) ? line : Buffer.from(windowsText.decode(line));
  });
  return Buffer.concat([...readable.flatMap((line) => [line, lineEnd]).slice(0, -1), source.subarray(end)]);
}

const parse = (source: Buffer) =>
  simpleParser(readableHead(source), {
    checksumAlgo: false,
    maxChildNodes: 10_000,
    // Only what is needed of the text, which may be of any size.
    skipHtmlToText: true,
    skipTextToHtml: true,
    skipImageLinks: true,
  });

/** Nobody reads more of a name or a subject, and every member's device keeps it. */
const maxTextLength = 500;
const shorten = (text: string) => cutText(text, maxTextLength);
const shortenPerson = ({ name, address }: MailPerson) => ({ name: shorten(name), address: shorten(address) });

/** Mails in mails in mails may be made without end. */
const maxDepth = 5;

/** Also of the mails that are attached to it. */
async function findPdfs({ attachments }: ParsedMail, depth = 0): Promise<PdfAttachment[]> {
  const found = await Promise.all(
    attachments.map(async (attachment: Attachment) => {
      const { filename, contentType, content } = attachment;
      if (isPdfFile({ type: contentType, name: filename }))
        return [{ filename: filename && shorten(filename), content }];
      if (contentType !== 'message/rfc822' || depth === maxDepth) return [];
      return findPdfs(await parse(content), depth + 1);
    }),
  );
  return found.flat();
}

/** What the server has said of a mail before. */
type Announced = Pick<MessageStructure, 'size' | 'hasPdfAttachment'>;

/** Fails when the server has sent something else than the mail, or only a part of it. */
export async function readMail(source: Uint8Array, announced: Announced): Promise<ReadMail> {
  const bytes = Buffer.from(source.buffer, source.byteOffset, source.byteLength);
  const mail = await parse(bytes);
  const pdfs = await findPdfs(mail);
  demandContent(mail, { bytes, pdfs, announced });
  return {
    metadata: mailMetadata(mail),
    receiptLink: findVendorPortalLink(mail),
    pdfs: pdfs.filter(({ content }) => content.length > 0),
  };
}

interface Received {
  readonly bytes: Buffer;
  readonly pdfs: readonly PdfAttachment[];
  readonly announced: Announced;
}

function demandContent({ headers, from }: ParsedMail, { bytes, pdfs, announced }: Received): void {
  if (bytes.length === 0) throw new Error('The server sent nothing of the mail');
  const type = headers.get('content-type') as { params?: { boundary?: string } } | undefined;
  const boundary = type?.params?.boundary;
  const hasEnd =
    boundary === undefined
      ? pdfs.every(({ content }) => Buffer.from(content).includes('%%EOF'))
      : bytes.includes(`--${boundary}--`);
  // Some servers count wrong, and some mails never had an end.
  const isWhole = bytes.length >= announced.size;
  if (!hasEnd && !isWhole) throw new Error('The server sent only a part of the mail');
  const isExpected =
    pdfs.length > 0 ||
    announced.hasPdfAttachment === undefined ||
    (announced.hasPdfAttachment
      ? boundary !== undefined && hasEnd && isWhole
      : isVendorPortalSender(firstPerson(from).address));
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
