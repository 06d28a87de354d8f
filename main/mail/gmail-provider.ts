import { Effect, Schedule, type Scope, Semaphore } from 'effect';
import { parseAddressHeader } from 'mailparser';
import { z } from 'zod';
import {
  type EmailProvider,
  EmailProviderError,
  type MailAccount,
  type Mailbox,
  type MailEnvelope,
  mailMessageId,
} from '#main/mail/email-provider.ts';
import { holdsFileInText } from '#main/mail/find-pdfs.ts';
import { firstPerson } from '#main/mail/mail-parties.ts';
import { anyPdf, looksLikePdf } from '#main/mail/pdf-file.ts';
import { ServerPatience, silenceText } from '#main/mail/server-patience.ts';
import { parseJson } from '#main/system/parse-text.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** Those that are folders to the user. */
const shownSystemLabels = new Set(['INBOX', 'SENT', 'TRASH', 'SPAM', 'DRAFT', 'ALL_MAIL']);
const gmailSystemLabels = new Set([
  ...shownSystemLabels,
  'IMPORTANT',
  'STARRED',
  'UNREAD',
  'CATEGORY_PERSONAL',
  'CATEGORY_SOCIAL',
  'CATEGORY_PROMOTIONS',
  'CATEGORY_UPDATES',
  'CATEGORY_FORUMS',
]);

interface GmailPart {
  readonly mimeType?: string | undefined;
  readonly filename?: string | undefined;
  readonly headers?: readonly { readonly name: string; readonly value: string }[] | undefined;
  readonly body?: { readonly data?: string | undefined } | undefined;
  readonly parts?: readonly GmailPart[] | undefined;
}

const partFormat: z.ZodType<GmailPart> = z.lazy(() =>
  z.object({
    mimeType: z.string().optional(),
    filename: z.string().optional(),
    headers: z.array(z.object({ name: z.string(), value: z.string() })).optional(),
    body: z.object({ data: z.string().optional() }).optional(),
    parts: z.array(partFormat).optional(),
  }),
);

const messageFormat = z.object({
  id: z.string(),
  internalDate: z.string().optional(),
  sizeEstimate: z.number().optional(),
  payload: partFormat.optional(),
  raw: z.string().optional(),
});
type GmailMessage = z.infer<typeof messageFormat>;

const labelsFormat = z.object({
  labels: z.array(z.object({ id: z.string(), name: z.string(), type: z.string().optional() })).default([]),
});
const listFormat = z.object({
  messages: z.array(z.object({ id: z.string() })).default([]),
  nextPageToken: z.string().optional(),
});
const errorFormat = z.object({
  error: z.object({
    message: z.string().optional(),
    status: z.string().optional(),
    errors: z.array(z.object({ reason: z.string().optional() })).default([]),
  }),
});

const signInProblem =
  /401|403|invalid_grant|invalid credentials|insufficientpermissions|insufficient authentication scopes/i;

function describeGmailError({ status, statusText }: Response, answer: unknown): string {
  const { error } = errorFormat.safeParse(answer).data ?? {};
  const texts = [`HTTP ${status}`, error?.status ?? statusText, error?.errors[0]?.reason, error?.message];
  return [...new Set(texts.filter(Boolean))].join('; ');
}

function gmailError(text: string): EmailProviderError {
  const provider = 'gmail';
  // Too many requests are refused with 403 as well.
  if (signInProblem.test(text) && !isTooMuch(text)) {
    return new EmailProviderError({ cause: `Gmail authentication failed: ${text}`, provider, isAuthError: true });
  }
  return new EmailProviderError({ cause: `Gmail API error: ${text}`, provider, isNetworkError: true });
}

const isGone = ({ cause }: EmailProviderError) => cause.includes('HTTP 404');
const isTooMuch = (text: string) => /HTTP 429|rate.?limit|quota/i.test(text);

/** Gmail refuses whoever asks too often, at worst until the next minute: large mailboxes take some of them. */
const retryWhenTooMuch = <Result>(request: Effect.Effect<Result, EmailProviderError>) =>
  Effect.retry(request, {
    while: ({ cause }) => isTooMuch(cause),
    times: 10,
    schedule: Schedule.exponential('100 millis'),
  });

/** A Google account, by the interface that Google offers beside IMAP. */
export const createGmailProvider = Effect.fnUntraced(function* (
  account: MailAccount,
): Effect.fn.Return<EmailProvider, EmailProviderError, Scope.Scope> {
  const { renewAccessToken } = account;
  const site = process.env['GMAIL_API_URL'];
  let accessToken = account.password;
  if (!site) return yield* gmailError('The address of the Gmail interface is not set');
  if (!accessToken && renewAccessToken) accessToken = yield* renewAccessToken;
  if (!accessToken) {
    const cause = 'No OAuth credentials provided for Gmail';
    return yield* new EmailProviderError({ cause, provider: 'gmail', isAuthError: true });
  }

  const renewing = yield* Semaphore.make(1);
  /** Once for all requests that are refused at the same time: a refresh token may be good for one renewal. */
  const renew = (refusedToken: string, renewal: Effect.Effect<string, EmailProviderError>) =>
    renewing.withPermits(1)(
      Effect.gen(function* () {
        if (accessToken === refusedToken) accessToken = yield* renewal;
      }),
    );

  const patience = new ServerPatience();
  const requestOnce = (path: string, query: URLSearchParams) =>
    Effect.tryPromise({
      try: async (signal) => {
        if (patience.isOver) throw new Error(silenceText);
        const noteSilence = patience.begin();
        const silence = new AbortController();
        // A large mail may take longer, as long as something of it comes.
        const timer = setTimeout(() => {
          noteSilence();
          silence.abort(new Error(silenceText));
        }, patience.limitMs);
        try {
          const response = await fetch(`${site}/gmail/v1/users/me/${path}?${query.toString()}`, {
            headers: { Authorization: `Bearer ${accessToken}` },
            signal: AbortSignal.any([signal, silence.signal]),
          });
          const parts: Uint8Array[] = [];
          for await (const part of response.body ?? []) {
            parts.push(part);
            timer.refresh();
          }
          return { response, answer: parseJson(Buffer.concat(parts).toString()) };
        } finally {
          clearTimeout(timer);
        }
      },
      catch: (error) => gmailError(getErrorMessage(error)),
    });

  const request = <Answer>(
    format: z.ZodType<Answer>,
    path: string,
    query: Readonly<Record<string, string>> | URLSearchParams = {},
  ) =>
    Effect.gen(function* () {
      const search = new URLSearchParams(query);
      const usedToken = accessToken;
      let { response, answer } = yield* requestOnce(path, search);
      if (response.status === 401 && renewAccessToken) {
        yield* renew(usedToken, renewAccessToken);
        ({ response, answer } = yield* requestOnce(path, search));
      }
      if (!response.ok) return yield* gmailError(describeGmailError(response, answer));
      const reading = format.safeParse(answer);
      return reading.success ? reading.data : yield* gmailError(`The answer to ${path} has another form`);
    }).pipe(retryWhenTooMuch);

  const profile = request(z.object({ emailAddress: z.string() }), 'profile');
  const { emailAddress } = yield* profile;
  yield* Effect.logInfo(`Authenticated with Gmail as ${emailAddress}`);
  yield* Effect.addFinalizer(() => Effect.logInfo('Gmail provider closed'));

  const listLabels = Effect.map(request(labelsFormat, 'labels'), ({ labels }) => labels);
  let knownLabels: Effect.Success<typeof listLabels> | undefined;
  let openLabel: string | undefined;

  const resolveGmailLabel = Effect.fnUntraced(function* (name: string) {
    knownLabels ??= yield* listLabels;
    const label = knownLabels.find(({ id }) => id === name) ?? knownLabels.find((each) => each.name === name);
    if (label) return label.id;
    if (gmailSystemLabels.has(name.toUpperCase())) return name.toUpperCase();
    const cause = `Failed to open mailbox ${name}: There is no such label`;
    return yield* new EmailProviderError({ cause, provider: 'gmail' });
  });

  const getAll = <Result>(
    ids: readonly string[],
    format: 'full' | 'raw',
    concurrency: number,
    read: (message: GmailMessage) => Result,
  ) =>
    Effect.forEach(
      ids,
      (id) =>
        request(messageFormat, `messages/${encodeURIComponent(id)}`, { format }).pipe(
          Effect.map((message) => [read(message)]),
          Effect.catchIf(isGone, () => Effect.succeed([])),
        ),
      { concurrency },
    ).pipe(Effect.map((results) => results.flat()));

  return {
    isAuthenticated: Effect.match(profile, { onSuccess: () => true, onFailure: () => false }),

    listMailboxes: Effect.map(listLabels, (labels) =>
      labels.flatMap(({ id, name, type }): Mailbox[] => {
        const isShown = shownSystemLabels.has(id);
        if (!isShown && (type === 'system' || gmailSystemLabels.has(id))) return [];
        const specialUse = isShown ? id : undefined;
        return [{ name, path: id, separator: '/', flags: [], specialUse, subscribed: true }];
      }),
    ),

    openMailbox: Effect.fnUntraced(function* (path) {
      openLabel = yield* resolveGmailLabel(path);
      return 'lasting';
    }),

    search: Effect.fnUntraced(function* ({ sentSince, recipients = [] }) {
      // In seconds: Gmail begins a day when it begins in California.
      const terms = [`after:${Math.floor(sentSince.getTime() / 1000)}`];
      const query = new URLSearchParams({ maxResults: '500' });
      // All mails have no label of their own.
      if (openLabel !== undefined && openLabel !== 'ALL_MAIL') query.append('labelIds', openLabel);
      if (openLabel === 'SPAM' || openLabel === 'TRASH') query.set('includeSpamTrash', 'true');
      const to = recipients.map((recipient) => `to:${recipient}`).join(' OR ');
      if (to) terms.push(recipients.length > 1 ? `(${to})` : to);
      query.set('q', terms.join(' '));

      const ids: string[] = [];
      for (;;) {
        const { messages, nextPageToken } = yield* request(listFormat, 'messages', query);
        ids.push(...messages.map(({ id }) => id));
        if (nextPageToken === undefined) return ids;
        if (nextPageToken === query.get('pageToken')) return yield* gmailError('The list of mails does not end');
        query.set('pageToken', nextPageToken);
      }
    }),

    fetchStructureBatch: (ids) =>
      getAll(ids, 'full', 25, (message) => ({
        envelope: readEnvelope(message),
        hasPdfAttachment: message.payload && hasPdfPart(message.payload),
        size: message.sizeEstimate ?? 0,
      })),

    fetchMessageBatch: (ids) =>
      getAll(ids, 'raw', 5, ({ id, raw = '' }) => ({ uid: id, source: Buffer.from(raw, 'base64url') })),
  };
});

function readEnvelope({ id, internalDate, payload }: GmailMessage): MailEnvelope {
  const read = (wanted: string) => payload?.headers?.find(({ name }) => name.toLowerCase() === wanted)?.value ?? '';
  const dates = [new Date(read('date')), new Date(Number(internalDate ?? Number.NaN)), new Date(0)];
  const date = dates.find((each) => !Number.isNaN(each.getTime())) ?? new Date(0);
  const sender = firstPerson(parseAddressHeader(read('from'))).address;
  const subject = read('subject');
  return { uid: id, messageId: mailMessageId(read('message-id'), date, sender, subject), date, sender, subject };
}

const hasPdfPart = (part: GmailPart): boolean | undefined =>
  anyPdf([isPdfPart(part), ...(part.parts ?? []).map(hasPdfPart)]);

function isPdfPart({ mimeType, filename, headers = [], body }: GmailPart): boolean | undefined {
  const isNamedInHead = headers.some(({ name, value }) => {
    const text = value.toLowerCase();
    const describesFile = /^content-(?:type|disposition)$/i.test(name);
    return text.includes('application/pdf') || (describesFile && text.includes('.pdf'));
  });
  if (isNamedInHead) return true;
  // Only texts are sent along, files are not.
  if (body?.data === undefined || filename) return looksLikePdf({ type: mimeType, name: filename });
  return holdsFileInText(Buffer.from(body.data, 'base64url').toString('latin1')) ? undefined : false;
}
