import EmailForwardParser from 'email-forward-parser';
import { convert } from 'html-to-text';
import type { ParsedMail } from 'mailparser';
import type { MailPerson } from '#main/mail/mail-parties.ts';

/** Beside the subjects that the parser knows in many languages. */
const forwardMarkers =
  /forwarded message ?:|-{5,10}\s*forwarded message\s*-{5,10}|anfang der weitergeleiteten nachricht ?:|weitergeleitete nachricht/i;

/** The head of a forwarded mail stands near the beginning. */
const maxLength = { text: 20_000, html: 200_000 };

/** No line that tells a sender is longer, and the parser takes minutes for one of a few thousand characters. */
const maxLineLength = 200;

/** The parser takes minutes for a text that is long or mostly white space. */
const condense = (text: string) =>
  text
    .slice(0, maxLength.html)
    .replaceAll(/[^\S\n]+/g, ' ')
    .replaceAll(/ ?\n ?/g, '\n')
    .replaceAll(/\n(?:[> ]*\n){2,}/g, '\n\n')
    .split('\n')
    .map((line) => line.slice(0, maxLineLength))
    .join('\n')
    .slice(0, maxLength.text);

function mailBodyText({ text, html }: ParsedMail): string {
  if (text) return text;
  if (!html) return '';
  return convert(html.slice(0, maxLength.html), {
    limits: { maxDepth: 500 },
    wordwrap: false,
    preserveNewlines: true,
    selectors: [
      { selector: 'a', options: { ignoreHref: true } },
      { selector: 'img', format: 'skip' },
    ],
  });
}

/** Who wrote a mail that somebody else has forwarded. */
export function forwardedMailSender(mail: ParsedMail): MailPerson | undefined {
  const text = condense(mailBodyText(mail));
  if (!text) return undefined;
  const parser = new EmailForwardParser();
  if (!forwardMarkers.test(text) && !parser.read('', mail.subject ?? '').forwarded) return undefined;
  // With the subject of a forwarded mail the parser looks closely at the text, whatever the mail's own one is.
  const { name, address } = parser.read(text, 'Fwd: ').email.from;
  return address ? { name: name ?? '', address } : undefined;
}
