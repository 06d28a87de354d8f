import { resolveMx, resolveSrv } from 'node:dns/promises';
import { connect as connectPlain } from 'node:net';
import { connect as connectSecurely } from 'node:tls';
import { load } from 'cheerio/slim';
import { parse as parseHost } from 'tldts';

interface ImapSettings {
  readonly host: string;
  readonly port: number;
  /** Encrypted from the first byte on. */
  readonly secure: boolean;
}

const lookupTimeoutMs = 5000;

const settings = (host: string, port = 993): ImapSettings => ({ host, port, secure: port === 993 });

/** What a lookup does not find is no failure: there are others. */
const orNone = <Item>(lookup: Promise<readonly Item[]>) => lookup.catch((): readonly Item[] => []);

/** The mail server of an address: what its domain says, else the usual names. Only one that answers counts. */
export async function detectImapSettings(email: string): Promise<ImapSettings | null> {
  const domain = email.split('@').at(-1)?.trim().toLowerCase() ?? '';
  if (!email.includes('@') || !parseHost(domain).domain) return null;
  const lookups = [findServiceRecords(domain), findAutoconfiguration(domain, email), guessByMailExchanger(domain)];
  for (const candidates of lookups.map(orNone)) {
    const found = await findAnswering(await candidates);
    if (found) return found;
  }
  return findAnswering([`imap.${domain}`, `mail.${domain}`, domain].map((host) => settings(host)));
}

async function findServiceRecords(domain: string): Promise<ImapSettings[]> {
  const [secure, plain] = await Promise.all(
    ['_imaps', '_imap'].map((service) => orNone(resolveSrv(`${service}._tcp.${domain}`))),
  );
  return [...(secure ?? []), ...(plain ?? [])]
    .filter(({ name }) => name !== '.' && name !== '')
    .map(({ name, port }) => settings(name, port));
}

/** The document that mail programs ask a domain for. */
async function findAutoconfiguration(domain: string, email: string): Promise<ImapSettings[]> {
  const query = `mail/config-v1.1.xml?emailaddress=${encodeURIComponent(email)}`;
  const addresses = [`https://autoconfig.${domain}/${query}`, `https://${domain}/.well-known/autoconfig/${query}`];
  const answers = await Promise.all(
    addresses.map((address) =>
      orNone(
        fetch(address, { signal: AbortSignal.timeout(lookupTimeoutMs) }).then(async (response) =>
          response.ok ? readAutoconfiguration(await response.text()) : [],
        ),
      ),
    ),
  );
  return answers.flat();
}

function readAutoconfiguration(document: string): ImapSettings[] {
  const $ = load(document, { xml: true });
  return $('incomingServer[type="imap"]')
    .toArray()
    .map((server) => settings($('hostname', server).first().text().trim(), Number($('port', server).first().text())))
    .filter(({ host, port }) => host !== '' && port > 0)
    .toSorted((one, other) => Number(other.secure) - Number(one.secure));
}

/** Whoever takes in the mail of a domain keeps it as a rule. */
async function guessByMailExchanger(domain: string): Promise<ImapSettings[]> {
  const exchangers = await resolveMx(domain);
  const hosts = exchangers
    .toSorted((one, other) => one.priority - other.priority)
    .flatMap(({ exchange }) => parseHost(exchange).domain ?? []);
  return [...new Set(hosts)].flatMap((host) => [settings(`imap.${host}`), settings(`mail.${host}`)]);
}

async function findAnswering(candidates: readonly ImapSettings[]): Promise<ImapSettings | null> {
  const answers = await Promise.all(candidates.map(answersAsMailServer));
  return candidates.find((_, index) => answers[index]) ?? null;
}

/** Only the greeting: a wrong password would count against the user. */
const answersAsMailServer = ({ host, port, secure }: ImapSettings) =>
  new Promise<boolean>((resolve) => {
    const socket = secure ? connectSecurely({ host, port, servername: host }) : connectPlain({ host, port });
    const finish = (isServer: boolean) => {
      socket.destroy();
      resolve(isServer);
    };
    socket.setTimeout(lookupTimeoutMs, () => finish(false));
    socket.once('error', () => finish(false));
    socket.once('data', (greeting: Buffer) => finish(greeting.toString('latin1').startsWith('* OK')));
  });
