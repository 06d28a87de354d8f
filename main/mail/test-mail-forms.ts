import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { makeMail } from '#main/mail/test-mail.ts';

const head = (subject: string) =>
  [
    'From: Shop <billing@shop.test>',
    'To: anna@acme.test',
    `Subject: ${subject}`,
    'Date: Thu, 05 Feb 2026 10:00:00 +0000',
    `Message-ID: <${subject.replaceAll(' ', '.')}@shop.test>`,
    'MIME-Version: 1.0',
  ].join('\n');

const base64 = (content: Uint8Array | string) => Buffer.from(content).toString('base64').replaceAll(/.{76}/g, '$&\n');

const encodeByte = (code: number) => String.fromCharCode(code === 0 ? 96 : code + 32);

/** As `uuencode` writes it. */
function uuencode(name: string, content: Uint8Array): string {
  const lines = Array.from({ length: Math.ceil(content.length / 45) }, (_, index) => {
    const bytes = Buffer.alloc(45);
    const line = content.subarray(index * 45, index * 45 + 45);
    bytes.set(line);
    const bits = Array.from(bytes.subarray(0, Math.ceil(line.length / 3) * 3), (byte) =>
      byte.toString(2).padStart(8, '0'),
    ).join('');
    return encodeByte(line.length) + (bits.match(/.{6}/g) ?? []).map((six) => encodeByte(parseInt(six, 2))).join('');
  });
  return [`begin 644 ${name}`, ...lines, '`', 'end', ''].join('\n');
}

const mixed = (subject: string, ...parts: string[]) =>
  [
    `${head(subject)}\nContent-Type: multipart/mixed; boundary=part\n`,
    'Content-Type: text/html\n\n<p>Hello</p>',
    ...parts,
  ].join('\n--part\n') + '\n--part--\n';

interface MailForm {
  readonly name: string;
  /** The file names of the documents that it must bring. Without one, the mail is named as not readable. */
  readonly files: readonly string[];
  readonly write: (pdf: Uint8Array, subject: string) => string;
}

/** A mail whose part with the PDF in Base64 has this head. */
const withHead = (partHead: string) => (pdf: Uint8Array, subject: string) =>
  mixed(subject, `${partHead}\nContent-Transfer-Encoding: base64\n\n${base64(pdf)}`);

const inner = (pdf: Uint8Array) => makeMail({ subject: 'Inner', attachments: [{ name: 'inner.pdf', content: pdf }] });

const outlookFile = (pdf: Uint8Array) =>
  Buffer.concat([Buffer.from('789f3e22', 'hex'), Buffer.from('invoice.pdf\0'), pdf]);

const forms: readonly MailForm[] = [
  {
    name: 'name without quotation marks',
    files: ['Rechnung 123.pdf'],
    write: withHead(
      'Content-Type: application/octet-stream\nContent-Disposition: attachment; filename=Rechnung 123.pdf',
    ),
  },
  {
    name: 'neither type nor name',
    files: ['invoice.pdf'],
    write: withHead('Content-Type: application/octet-stream\nContent-Disposition: attachment'),
  },
  {
    name: 'name without ending',
    files: ['Rechnung'],
    write: withHead('Content-Type: application/octet-stream; name="Rechnung"'),
  },
  {
    name: 'type of its own',
    files: ['Rechnung'],
    write: withHead('Content-Type: application/x-download; name="Rechnung"'),
  },
  {
    name: 'empty type',
    files: ['Rechnung.pdf'],
    write: withHead('Content-Type:\nContent-Disposition: attachment; filename="Rechnung.pdf"'),
  },
  {
    name: 'empty type without name',
    files: ['invoice.pdf'],
    write: withHead('Content-Type: \nContent-Disposition: attachment'),
  },
  {
    name: 'no type',
    files: ['Rechnung.pdf'],
    write: withHead('Content-Disposition: attachment; filename="Rechnung.pdf"'),
  },
  {
    name: 'text with a name',
    files: ['Rechnung.pdf'],
    write: withHead('Content-Type: text/plain; name="Rechnung.pdf"'),
  },
  { name: 'text without a name', files: ['invoice.pdf'], write: withHead('Content-Type: text/plain') },
  {
    name: 'attached text',
    files: ['invoice.pdf'],
    write: withHead('Content-Type: text/plain\nContent-Disposition: attachment'),
  },
  {
    name: 'mail in Base64',
    files: ['inner.pdf'],
    write: (pdf, subject) => withHead('Content-Type: message/rfc822')(Buffer.from(inner(pdf)), subject),
  },
  {
    name: 'mail as a file',
    files: ['inner.pdf'],
    write: (pdf, subject) =>
      withHead('Content-Type: application/octet-stream; name="Rechnung.eml"')(Buffer.from(inner(pdf)), subject),
  },
  {
    name: 'uuencoded part',
    files: ['Rechnung.pdf'],
    write: (pdf, subject) =>
      mixed(
        subject,
        `Content-Type: application/pdf; name="Rechnung.pdf"\nContent-Transfer-Encoding: x-uuencode\n\n${uuencode('Rechnung.pdf', pdf)}`,
      ),
  },
  {
    name: 'uuencoded in the text',
    files: ['Rechnung 1.pdf', 'Rechnung 2.pdf'],
    write: (pdf, subject) =>
      `${head(subject)}\n\nHello\n\n${uuencode('Rechnung 1.pdf', pdf)}\n${uuencode('Rechnung 2.pdf', pdf)}`,
  },
  {
    name: 'Base64 that is not announced',
    files: ['Rechnung.pdf'],
    write: (pdf, subject) => mixed(subject, `Content-Type: application/pdf; name="Rechnung.pdf"\n\n${base64(pdf)}`),
  },
  {
    name: 'nothing but the PDF',
    files: ['invoice.pdf'],
    write: (pdf, subject) =>
      `${head(subject)}\nContent-Type: application/octet-stream\nContent-Transfer-Encoding: base64\n\n${base64(pdf)}`,
  },
  { name: 'type that only looks right', files: ['scan'], write: withHead('Content-Type: image/pdf; name=scan') },
  {
    name: 'mail in a mail',
    files: ['inner.pdf'],
    write: (pdf, subject) =>
      withHead('Content-Type: message/rfc822')(
        Buffer.from(withHead('Content-Type: message/rfc822')(Buffer.from(inner(pdf)), 'middle')),
        subject,
      ),
  },
  {
    name: 'mail that is shown',
    files: ['inner.pdf'],
    write: (pdf, subject) =>
      mixed(subject, 'Content-Type: message/rfc822\nContent-Disposition: inline\n\n' + inner(pdf)),
  },
  {
    name: 'uuencoded beside the text',
    files: ['r.pdf'],
    write: (pdf, subject) => mixed(subject, 'Content-Type: text/plain\n\nHi\n' + uuencode('r.pdf', pdf)),
  },
  {
    name: 'mail without type or name',
    files: ['inner.pdf'],
    write: (pdf, subject) =>
      withHead('Content-Type: application/octet-stream; name=Nachricht')(Buffer.from(inner(pdf)), subject),
  },
  {
    name: 'encoding in quotation marks',
    files: ['r.pdf'],
    write: (pdf, subject) =>
      withHead('Content-Type: application/pdf; name=r.pdf')(pdf, subject).replace(
        'Encoding: base64',
        'Encoding: "base64"',
      ),
  },
  {
    name: 'nothing but the PDF, as text',
    files: ['invoice.pdf'],
    write: (pdf, subject) =>
      `${head(subject)}\nContent-Type: text/plain\nContent-Transfer-Encoding: base64\n\n${base64(pdf)}`,
  },
  {
    name: 'digest',
    files: ['inner.pdf'],
    write: (pdf, subject) =>
      `${head(subject)}\nContent-Type: multipart/digest; boundary=part\n\n--part\n\n${inner(pdf)}\n--part--\n`,
  },
  {
    name: 'mail of Outlook',
    files: [],
    write: (pdf, subject) =>
      withHead('Content-Type: application/ms-tnef; name="winmail.dat"')(outlookFile(pdf), subject),
  },
  {
    name: 'signed as a whole',
    files: [],
    write: (pdf, subject) =>
      withHead('Content-Type: application/pkcs7-mime; smime-type=signed-data; name="smime.p7m"')(
        Buffer.concat([Buffer.from('3082', 'hex'), Buffer.from(inner(pdf))]),
        subject,
      ),
  },
];

/** For tests: PDFs in mails as programs of all kinds write them, each mail with its form as subject. */
export const mailForms = forms.map(({ name, files, write }) => {
  // The name says enough of what it is.
  const pdf = makePdf({ text: `Invoice, ${name}` });
  return { name, files, pdf, mail: write(pdf, name) };
});
