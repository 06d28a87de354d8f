import type { ParsedMail } from 'mailparser';
import { type MailFile, parseMail, readAllFiles, toMailFile } from '#main/mail/parse-mail.ts';
import { isPdfFile } from '#main/mail/pdf-file.ts';

/** Mails in mails in mails may be made without end. */
const maxDepth = 5;

/** Where a file begins that a program has put into a text: as it is, in Base64, or as Unix did before there was MIME. */
const fileInText = /^(?:%PDF-|JVBERi0|begin [0-7]{3,4} \S)/m;

export const holdsFileInText = (text: string): boolean => fileInText.test(text);

/** What can be said of the files in a mail. */
interface FoundFiles {
  readonly pdfs: readonly MailFile[];
  /** Files that hold a PDF, or may hold one, and cannot be opened. */
  readonly locked: readonly MailFile[];
}

/** By their names or by what they hold, also those of the mails that are attached to it. */
export async function findPdfs(source: Buffer, mail: ParsedMail, depth = 0): Promise<FoundFiles> {
  const isTextAFile = [mail.text, mail.html].some((text) => text && holdsFileInText(text));
  const files = isTextAFile ? await readAllFiles(source) : mail.attachments.map(toMailFile);
  const found = await Promise.all(
    files.map(async (file): Promise<FoundFiles> => {
      if (isMail(file) && depth < maxDepth) {
        return findPdfs(file.content, await parseMail(file.content), depth + 1);
      }
      const pdfs = unpack(file).filter((each) => isPdfFile(each) || isPdfContent(each.content));
      return { pdfs, locked: pdfs.length === 0 && isLocked(file) ? [file] : [] };
    }),
  );
  return { pdfs: found.flatMap(({ pdfs }) => pdfs), locked: found.flatMap(({ locked }) => locked) };
}

/** Some programs put a mark of the character set before it. */
const isPdfContent = (content: Buffer) => /^(?:\u{ef}\u{bb}\u{bf})?\s*%PDF-/u.test(content.toString('latin1', 0, 1024));

function isMail({ type, name, content }: MailFile): boolean {
  if (isPdfContent(content)) return false;
  if (/^message\/(?:rfc822|global)$/.test(type) || /\.eml$/i.test(name)) return true;
  const head = content.toString('latin1', 0, 20_000);
  return /^[\w-]+: /.test(head) && /^mime-version:/im.test(head);
}

/** The kind of data that stands at the beginning of what is encrypted by S/MIME: 1.2.840.113549.1.7.3. */
const encryptedMark = Buffer.from('2a864886f70d010703', 'hex');

/** Outlook's own forms of a mail, a piece of a mail that was cut up, and one that is signed or encrypted as a whole. */
function isLocked({ type, name, content }: MailFile): boolean {
  const isClosed = /ms-tnef|ms-outlook|^message\/partial/.test(type) || /^winmail\.dat$|\.msg$/i.test(name);
  const isSealed = /pkcs7-mime/.test(type) || /\.p7m$/i.test(name);
  if (!isClosed && !isSealed) return false;
  // What an encrypted one holds, nobody knows.
  const isEncrypted = isSealed && content.subarray(0, 100).includes(encryptedMark);
  return isEncrypted || /%PDF-|\.pdf|application\/pdf/i.test(content.toString('latin1'));
}

/** Some programs encode files and don't say so. */
function unpack(file: MailFile): MailFile[] {
  const { type, content } = file;
  // Only before a file in a text there may be some text.
  const text = type.startsWith('text/') ? content.toString('latin1') : content.toString('latin1', 0, 1024).trimStart();
  const { 0: start, index } = fileInText.exec(text) ?? { index: 0 };
  if (index > 0 && !type.startsWith('text/')) return [file];
  if (start?.startsWith('begin')) return decodeUnixFiles(content.toString('latin1'));
  if (start !== 'JVBERi0') return [file];
  const [encoded] = content
    .toString('latin1', index)
    .trimStart()
    .split(/\n\r?\n|[^\w+/=\s]/, 1);
  return [{ ...file, content: Buffer.from(encoded ?? '', 'base64') }];
}

function decodeUnixFiles(text: string): MailFile[] {
  const files: { name: string; lines: Buffer[] }[] = [];
  let isOpen = false;
  for (const line of text.split(/\r?\n/)) {
    const [, name] = /^begin [0-7]{3,4} (\S.*)/.exec(line) ?? [];
    if (name !== undefined) files.push({ name, lines: [] });
    else if (isOpen && line !== 'end') files.at(-1)?.lines.push(decodeUnixLine(line));
    isOpen = name !== undefined || (isOpen && line !== 'end');
  }
  return files.map(({ name, lines }) => ({ type: '', name, content: Buffer.concat(lines) }));
}

const base64Digits = Buffer.from('ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/');

/** The first character tells how many bytes follow, each other one stands for six bits. */
function decodeUnixLine(line: string): Buffer {
  const codes = Buffer.from(line, 'latin1').map((code) => (code - 32) & 63);
  const [length = 0] = codes;
  const digits = Buffer.from(codes.subarray(1).map((code) => base64Digits[code] ?? 0));
  // Spaces at the end, which mean zero, get lost on the way.
  const encoded = digits.toString('latin1').padEnd(Math.ceil(length / 3) * 4, 'A');
  return Buffer.from(encoded, 'base64').subarray(0, length);
}
