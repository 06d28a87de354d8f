import { Effect, type Scope } from 'effect';
import {
  type FetchMessageObject,
  ImapFlow,
  type ImapFlowError,
  type MessageStructureObject,
  type SearchObject,
} from 'imapflow';
import { utcDay } from '#main/data/shared/document-day.ts';
import {
  type EmailProvider,
  type EmailProviderConfig,
  EmailProviderError,
  type MailAccount,
  type MailEnvelope,
  mailMessageId,
  type MessageStructure,
  providerLabels,
} from '#main/mail/email-provider.ts';
import { holdsFileInText } from '#main/mail/find-pdfs.ts';
import { anyPdf, looksLikePdf } from '#main/mail/pdf-file.ts';
import { ServerPatience, silenceText } from '#main/mail/server-patience.ts';

/** Mail programs on this computer may offer other programs an unencrypted connection. */
const isThisComputer = (server: string) => ['localhost', '127.0.0.1', '::1'].includes(server);

/** Those whose server has said nothing for too long. */
const silencedClients = new WeakSet<ImapFlow>();

function createImapClient(account: EmailProviderConfig, { limitMs }: ServerPatience): ImapFlow {
  const { type, server, port, username, password, sharedMailbox } = account;
  const user = type === 'microsoft' && sharedMailbox ? sharedMailbox : username;
  const client = new ImapFlow({
    host: server,
    port,
    secure: port === 993,
    // Elsewhere a password never goes over the network in clear, even when somebody on the way asks for it.
    ...(!isThisComputer(server) && port !== 993 && { doSTARTTLS: true }),
    auth: type === 'imap' ? { user, pass: password } : { user, accessToken: password },
    logger: false,
    disableAutoIdle: true,
    socketTimeout: limitMs,
    // A larger mail is no invoice, and would take the memory of every program on this computer.
    maxLiteralSize: 200_000_000,
  });
  // Whoever uses the connection learns of it. Without a listener the process would end.
  client.on('error', ({ code }: ImapFlowError) => {
    if (code === 'ETIMEOUT') silencedClients.add(client);
  });
  return client;
}

const connectImap = Effect.fnUntraced(function* (account: EmailProviderConfig, patience: ServerPatience) {
  const provider = providerLabels[account.type];
  const client = createImapClient(account, patience);
  const noteSilence = patience.begin();
  yield* Effect.tryPromise({
    try: () => client.connect(),
    catch: (error) => {
      const { authenticationFailed } = error as ImapFlowError;
      if (authenticationFailed) {
        return new EmailProviderError({ cause: describe(error), provider, isAuthError: true });
      }
      return new EmailProviderError({ cause: describe(error), provider, isNetworkError: true });
    },
  }).pipe(
    Effect.timeoutOrElse({
      duration: '15 seconds',
      orElse: () => {
        noteSilence();
        return Effect.fail(new EmailProviderError({ cause: 'Connection timeout', provider, isNetworkError: true }));
      },
    }),
    Effect.onError(() => Effect.sync(() => client.close())),
  );
  return client;
});

function describe(error: unknown): string {
  if (error instanceof AggregateError && error.errors.length > 0) return error.errors.map(describe).join('; ');
  const { message, responseText } = error as ImapFlowError;
  return [responseText, message].find(Boolean) ?? String(error);
}

/** Servers take a mail whose date they cannot read, such as "Do, 5. Feb 2026", for an older one. */
const firstMails = new Date('1971-01-01');

/** So much is read of a text to see whether it holds a file, which stands behind a few lines. In bytes. */
const looseTextLength = 20_000;
const maxLooseTexts = 10;

/** Any mail server. A connection that breaks is made anew, and what was asked last is asked again. */
export const createImapProvider = Effect.fnUntraced(function* (
  account: MailAccount,
): Effect.fn.Return<EmailProvider, EmailProviderError, Scope.Scope> {
  const provider = providerLabels[account.type];
  const patience = new ServerPatience();
  const connect = connectImap(account, patience).pipe(
    Effect.catchIf(needsNewToken(account), () => signInAgain(account, patience)),
  );
  let client = yield* connect;
  let openPath: string | undefined;
  yield* Effect.logInfo(`Connected to IMAP server ${account.server}`);
  yield* Effect.addFinalizer(() => {
    client.close();
    return Effect.logInfo(`Closed IMAP connection to ${account.server}`);
  });

  const reconnect = Effect.gen(function* () {
    yield* Effect.logInfo(`Connecting to ${account.server} again`);
    client = yield* connect;
    const path = openPath;
    if (path !== undefined) yield* ask(`Failed to open mailbox ${path}`, (connection) => open(connection, path));
  });

  const ask = <Result>(failure: string, question: (client: ImapFlow) => Promise<Result>) =>
    Effect.suspend(() => {
      const noteSilence = patience.begin();
      return Effect.tryPromise({
        try: () => question(client),
        catch: (error) => {
          const isSilent = silencedClients.has(client);
          if (isSilent) noteSilence();
          const cause = `${failure}: ${isSilent ? silenceText : describe(error)}`;
          return new EmailProviderError({ cause, provider, isNetworkError: !client.usable });
        },
      });
    });

  const askTwice = <Result>(failure: string, question: (client: ImapFlow) => Promise<Result>) =>
    Effect.gen(function* () {
      if (patience.isOver) {
        return yield* new EmailProviderError({ cause: `${failure}: ${silenceText}`, provider, isNetworkError: true });
      }
      if (!client.usable) yield* reconnect;
      return yield* ask(failure, question).pipe(
        Effect.catchIf(
          () => !client.usable && !silencedClients.has(client),
          () => Effect.andThen(reconnect, ask(failure, question)),
        ),
      );
    });

  return {
    isAuthenticated: Effect.sync(() => client.authenticated !== false),

    listMailboxes: askTwice('Failed to list mailboxes', async (connection) => {
      const mailboxes = await connection.list();
      // Some only hold others and cannot be opened.
      const folders = mailboxes.filter(({ flags }) => !flags.has(String.raw`\Noselect`));
      return folders.map(({ name, path, delimiter, flags, specialUse, subscribed }) => ({
        name,
        path,
        separator: delimiter || '/',
        flags: [...flags],
        specialUse,
        subscribed,
      }));
    }),

    openMailbox: (path) =>
      askTwice(`Failed to open mailbox ${path}`, async (connection) => {
        const numbering = await open(connection, path);
        openPath = path;
        return numbering;
      }),

    search: ({ sentSince, recipients = [] }) =>
      askTwice('Failed to search messages', async (connection) => {
        const [to, ...others] = recipients.map((recipient) => ({ to: recipient }));
        const toRecipients = others.length > 0 && to ? { or: [to, ...others] } : to;
        const find = async (query: SearchObject) => {
          const found = await connection.search({ ...query, ...toRecipients }, { uid: true });
          // An empty list would pass for a folder without new mails.
          if (!found) throw new Error('the server refused');
          return found.map(String);
        };
        const firstDay = utcDay(sentSince);
        const dated = await find({ sentSince: firstDay });
        return [...dated, ...(await find({ since: firstDay, sentBefore: firstMails }))];
      }),

    fetchStructureBatch: (uids) =>
      askTwice('Failed to fetch batch structures', async (connection) => {
        const query = { uid: true, envelope: true, bodyStructure: true, internalDate: true, size: true };
        const structures = new Map<number, MessageStructure>();
        const looseTexts = new Map<string, number[]>();
        // One by one: all that the server says of 200 mails fills some megabytes.
        for await (const message of connection.fetch(uids.join(','), query, { uid: true })) {
          const { uid, bodyStructure, size = 0 } = message;
          const hasPdfAttachment = bodyStructure && imapHasPdfPart(bodyStructure);
          structures.set(uid, { envelope: readEnvelope(message), hasPdfAttachment, size });
          if (hasPdfAttachment !== false || !bodyStructure) continue;
          for (const part of listLooseTexts(bodyStructure).slice(0, maxLooseTexts)) {
            looseTexts.set(part, [...(looseTexts.get(part) ?? []), uid]);
          }
        }
        for (const uid of await findFilesInTexts(connection, looseTexts)) {
          const structure = structures.get(uid);
          if (structure) structures.set(uid, { ...structure, hasPdfAttachment: undefined });
        }
        return [...structures.values()];
      }),

    fetchMessageBatch: (uids) =>
      askTwice('Failed to fetch batch messages', async (connection) => {
        const messages = await connection.fetchAll(uids.join(','), { uid: true, source: true }, { uid: true });
        return messages.map(({ uid, source = Buffer.alloc(0) }) => ({ uid: String(uid), source }));
      }),
  };
});

/** The mails of which a text holds a file, or may hold one where the server refuses to show it. */
async function findFilesInTexts(client: ImapFlow, texts: ReadonlyMap<string, readonly number[]>): Promise<Set<number>> {
  const found = new Set<number>();
  for (const [key, uids] of texts) {
    const query = { uid: true, bodyParts: [{ key, maxLength: looseTextLength }] };
    try {
      for await (const { uid, bodyParts } of client.fetch(uids.join(','), query, { uid: true })) {
        if (holdsFileInText(bodyParts?.get(key)?.toString('latin1') ?? '')) found.add(uid);
      }
    } catch (error) {
      if (!client.usable) throw error;
      console.warn('The mail server shows no single texts, so the whole mails are read', error);
      for (const uid of uids) found.add(uid);
    }
  }
  return found;
}

const open = async (client: ImapFlow, path: string) =>
  String((await client.mailboxOpen(path, { readOnly: true })).uidValidity);

const needsNewToken =
  ({ renewAccessToken }: MailAccount) =>
  ({ isAuthError }: EmailProviderError) =>
    isAuthError === true && renewAccessToken !== undefined;

const signInAgain = ({ renewAccessToken, ...account }: MailAccount, patience: ServerPatience) =>
  Effect.flatMap(renewAccessToken ?? Effect.succeed(account.password), (password) =>
    connectImap({ ...account, password }, patience),
  );

function readEnvelope({ uid, envelope = {}, internalDate }: FetchMessageObject): MailEnvelope {
  const { messageId, subject = '', from = [] } = envelope;
  const sender = from[0]?.address ?? '';
  const sent = [envelope.date, internalDate].flatMap((date) => (date ? [new Date(date)] : []));
  const date = sent.find((each) => !Number.isNaN(each.getTime())) ?? new Date(0);
  return { uid: String(uid), messageId: mailMessageId(messageId, date, sender, subject), date, sender, subject };
}

/** Also in the mails that are attached to a mail. */
const imapHasPdfPart = (node: MessageStructureObject): boolean | undefined =>
  anyPdf([isPdfPart(node), ...(node.childNodes ?? []).map(imapHasPdfPart)]);

const listNames = ({ parameters, dispositionParameters }: MessageStructureObject) =>
  [dispositionParameters?.['filename'], parameters?.['name']].filter((name) => name !== undefined);

const isText = (node: MessageStructureObject) =>
  node.type === 'text/plain' && node.disposition !== 'attachment' && listNames(node).length === 0;

function isPdfPart(node: MessageStructureObject): boolean | undefined {
  const { type, encoding = '' } = node;
  // Into an encoded mail the server doesn't look.
  if (isText(node) || (type === 'message/rfc822' && !/base64|quoted/.test(encoding))) return false;
  const names = listNames(node);
  return anyPdf((names.length > 0 ? names : ['']).map((name) => looksLikePdf({ type, name })));
}

/** The numbers of texts that may hold a file. One that the mail also has in another form doesn't. */
const listLooseTexts = (node: MessageStructureObject, container = ''): string[] =>
  isText(node) && container !== 'multipart/alternative'
    ? [node.part ?? '1']
    : (node.childNodes ?? []).flatMap((child) => listLooseTexts(child, node.type));
