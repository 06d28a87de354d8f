import { type Attachment, type ParsedMail, simpleParser } from 'mailparser';
import type { EmailMetadata } from '#main/data/shared/document.ts';
import { cutText } from '#main/logging/cut-text.ts';
import { forwardedMailSender } from '#main/mail/forwarded-mail.ts';
import { envelopeParties, firstPerson, type MailPerson } from '#main/mail/mail-parties.ts';
import { isPdfFile } from '#main/mail/pdf-file.ts';
import { findVendorPortalLink, type ReceiptLink } from '#main/mail/receipt-portals.ts';

export interface PdfAttachment {
  readonly filename?: string | undefined;
  readonly content: Uint8Array;
}

/** What a mail holds for us. */
export interface ReadMail {
  readonly metadata: EmailMetadata;
  readonly receiptLink?: ReceiptLink | undefined;
  readonly pdfs: readonly PdfAttachment[];
}

const parse = (source: Buffer) =>
  simpleParser(source, {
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
  return found.flat().filter(({ content }) => content.length > 0);
}

export async function readMail(source: Uint8Array): Promise<ReadMail> {
  const mail = await parse(Buffer.from(source.buffer, source.byteOffset, source.byteLength));
  return {
    metadata: mailMetadata(mail),
    receiptLink: findVendorPortalLink(mail),
    pdfs: await findPdfs(mail),
  };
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
