import { isUtf8 } from 'node:buffer';
import { type AttachmentStream, MailParser, type MessageText, type ParsedMail, simpleParser } from 'mailparser';

const options = {
  checksumAlgo: false,
  maxChildNodes: 10_000,
  // Only what is needed of the text, which may be of any size.
  skipHtmlToText: true,
  skipTextToHtml: true,
  skipImageLinks: true,
} as const;

const maxHeadLength = 1_000_000;
const windowsText = new TextDecoder('windows-1252');
const lineEnd = Buffer.from('\n');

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

export const parseMail = (source: Buffer): Promise<ParsedMail> => simpleParser(readableHead(source), options);

export interface MailFile {
  readonly type: string;
  readonly name: string;
  readonly content: Buffer;
}

type Attachment = ParsedMail['attachments'][number];

/** A mail may leave its type empty, which the parser gives as `false`. */
export const toMailFile = ({
  contentType,
  filename = '',
  content,
}: Pick<Attachment, 'contentType' | 'filename' | 'content'>): MailFile => ({
  type: contentType || '',
  name: filename,
  content,
});

/** Takes no part of a mail for a text, whose bytes would be lost. */
class FileParser extends MailParser {
  readonly textTypes: readonly string[] = [];
}

/** Also those that a mail gives out for texts. */
export async function readAllFiles(source: Buffer): Promise<MailFile[]> {
  const parser = new FileParser(options);
  parser.end(source);
  const files: MailFile[] = [];
  for await (const part of parser as AsyncIterable<AttachmentStream | MessageText>) {
    if (part.type !== 'attachment') continue;
    const chunks: Buffer[] = [];
    for await (const chunk of part.content) chunks.push(chunk as Buffer);
    part.release?.();
    files.push(toMailFile({ ...part, content: Buffer.concat(chunks) }));
  }
  return files;
}
