import { once } from 'node:events';
import { createServer, type AddressInfo, type Socket } from 'node:net';

interface OddMail {
  /** As it was sent, with one PDF. */
  readonly source: string;
  /** What the server sends in its place. */
  content?: string | undefined;
}

/** Says of each mail that it has a text and a PDF. */
const structure =
  '(("text" "plain" NIL NIL NIL "7bit" 5 1 NIL NIL NIL NIL)' +
  '("application" "pdf" ("name" "invoice.pdf") NIL NIL "base64" 900 NIL ("attachment" ("filename" "invoice.pdf")) NIL NIL) "mixed")';

const quote = (text: string | undefined) => (text === undefined ? 'NIL' : `"${text}"`);

function describeHead({ source }: OddMail): string {
  const read = (name: string) => new RegExp(`^${name}: (.*)`, 'im').exec(source)?.[1];
  const person = '((NIL NIL "billing" "shop.test"))';
  const people = `${person} ${person} ${person} ${person} NIL NIL NIL`;
  return `(${quote(read('date'))} ${quote(read('subject'))} ${people} ${quote(read('message-id'))})`;
}

/**
 * For tests: a mail server with one folder that does what real ones do on bad days. Once `silentAt` is set, it answers
 * no command any more that contains this text.
 */
export async function startOddImapServer(...mails: OddMail[]) {
  const state = { silentAt: undefined as string | undefined, silenceCount: 0 };
  const sockets = new Set<Socket>();

  const answer = (command: string, parameters: string): string[] => {
    if (command === 'CAPABILITY') return ['* CAPABILITY IMAP4rev1'];
    if (command === 'LIST') return [String.raw`* LIST () "/" INBOX`];
    if (command === 'EXAMINE') return [`* ${mails.length} EXISTS`, '* OK [UIDVALIDITY 1] ok', '* OK [UIDNEXT 99] ok'];
    if (parameters.startsWith('SEARCH')) {
      const isForUndated = parameters.includes('SENTBEFORE');
      return [`* SEARCH ${isForUndated ? '' : mails.map((_, index) => index + 1).join(' ')}`];
    }
    const [, range = ''] = /^FETCH (\S+)/.exec(parameters) ?? [];
    return range.split(',').flatMap((part) => {
      const [first = 0, last = first] = part.split(':').map(Number);
      return mails.slice(Math.max(first - 1, 0), last).map((mail, index) => {
        const uid = first + index;
        const content = mail.content ?? mail.source;
        return parameters.includes('BODYSTRUCTURE')
          ? `* ${uid} FETCH (UID ${uid} BODYSTRUCTURE ${structure} ENVELOPE ${describeHead(mail)} RFC822.SIZE ${mail.source.length})`
          : `* ${uid} FETCH (UID ${uid} BODY[] {${content.length}}\r\n${content})`;
      });
    });
  };

  const server = createServer((socket) => {
    sockets.add(socket.on('close', () => sockets.delete(socket)).on('error', () => undefined));
    socket.write('* OK ready\r\n');
    socket.on('data', (data) => {
      for (const line of data.toString().split('\r\n').filter(Boolean)) {
        const [, tag = '', command = '', parameters = ''] = /^(\S+) (\S+) ?(.*)/.exec(line) ?? [];
        if (state.silentAt !== undefined && line.includes(state.silentAt)) {
          state.silenceCount++;
          return;
        }
        socket.write([...answer(command, parameters), `${tag} OK done`, ''].join('\r\n'));
      }
    });
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return Object.assign(state, {
    config: {
      type: 'imap',
      imapServer: '127.0.0.1',
      imapPort: String((server.address() as AddressInfo).port),
      imapUsername: 'anna',
      imapPassword: 'secret',
    },
    [Symbol.asyncDispose]: async () => {
      for (const socket of sockets) socket.destroy();
      await new Promise((resolve) => server.close(resolve));
    },
  });
}
