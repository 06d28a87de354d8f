import type { EmailAddress, HeaderValue, ParsedMail } from 'mailparser';

export interface MailPerson {
  readonly name: string;
  readonly address: string;
}

interface MailParties {
  readonly from: MailPerson;
  readonly to: MailPerson;
}

/** Longer ones are none, and would be looked through for minutes. */
const maxHeaderLength = 1000;

const emailAddress = /[\w.%+-]+@[a-z\d.-]+\.[a-z]{2,}/i;

const cleanAddress = (address = '') => address.trim().replace(/^</, '').replace(/>$/, '').toLowerCase();

/** The members of a group stand in its place. */
const flattenGroups = (people: readonly EmailAddress[]): EmailAddress[] =>
  people.flatMap((person) => person.group ?? person);

export function firstPerson(header: ParsedMail['to']): MailPerson {
  const [person] = flattenGroups([header ?? []].flat().flatMap(({ value }) => value));
  return { name: person?.name ?? '', address: cleanAddress(person?.address) };
}

function readHeaderText(value: HeaderValue | undefined): string {
  if (typeof value === 'string') return value;
  if (Array.isArray(value)) return value.map(readHeaderText).find(Boolean) ?? '';
  return value && 'text' in value && typeof value.text === 'string' ? value.text : '';
}

/** What a mail server has written onto the envelope. */
function findEnvelopePerson({ headers }: ParsedMail, names: readonly string[]): MailPerson | undefined {
  for (const name of names) {
    const text = readHeaderText(headers.get(name)).slice(0, maxHeaderLength);
    const [address] = emailAddress.exec(text) ?? [];
    if (address)
      return {
        name: text
          .replace(address, '')
          .replaceAll(/[<>"']/g, '')
          .trim(),
        address: cleanAddress(address),
      };
  }
  return undefined;
}

/** Who really sent a mail, and to whom: forwarding services put the recipient's own address into the headers. */
export function envelopeParties(mail: ParsedMail): MailParties {
  const sender = firstPerson(mail.from);
  const recipient = firstPerson(mail.to);
  const envelopeSender = findEnvelopePerson(mail, ['x-envelope-from', 'return-path']);
  const isFromOneself = sender.address === recipient.address && envelopeSender?.address !== sender.address;
  return {
    from: (!sender.address || isFromOneself ? envelopeSender : undefined) ?? sender,
    to: recipient.address ? recipient : (findEnvelopePerson(mail, ['x-envelope-to']) ?? recipient),
  };
}
