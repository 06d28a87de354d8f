import { simpleParser } from 'mailparser';
import type { Answer } from '#services/answer-server.ts';

interface GmailMessage {
  readonly id: string;
  readonly labelIds: readonly string[];
  /** As it was sent. */
  readonly source: string;
}

/** Small, so that a few mails fill several. */
const pageLength = 2;

const notFound = () =>
  Response.json({ error: { code: 404, message: 'Requested entity was not found.' } }, { status: 404 });

/** The part of Gmail's interface that reads mails. Gives `labels` by their ids. */
export function createGmail(email: string, labels: Readonly<Record<string, string>>) {
  const messages: GmailMessage[] = [];
  let busyUntil = 0;

  const search = async (query: URLSearchParams) => {
    const [, after] = /after:(\d+)(?!\S)/.exec(query.get('q') ?? '') ?? [];
    const recipients = [...(query.get('q') ?? '').matchAll(/to:([^\s)]+)/g)].map(([, address = '']) => address);
    const wantedLabels = query.getAll('labelIds');
    const mails = await Promise.all(
      messages.map(async (message) => ({ ...message, mail: await simpleParser(message.source) })),
    );
    return mails.filter(
      ({ labelIds, mail }) =>
        wantedLabels.every((label) => labelIds.includes(label)) &&
        (mail.date ?? new Date()).getTime() >= Number(after) * 1000 &&
        (recipients.length === 0 || recipients.some((address) => JSON.stringify(mail.to).includes(address))),
    );
  };

  const describe = async ({ id, source }: GmailMessage) => {
    const { headerLines, attachments } = await simpleParser(source);
    return {
      id,
      sizeEstimate: source.length,
      payload: {
        mimeType: 'multipart/mixed',
        headers: headerLines.map(({ key, line }) => ({ name: key, value: line.slice(key.length + 1).trim() })),
        parts: attachments.map(({ contentType, filename = '' }) => ({ mimeType: contentType, filename })),
      },
    };
  };

  const answer: Answer = async (request) => {
    if (Date.now() < busyUntil) {
      return Response.json(
        { error: { code: 429, message: 'Quota exceeded', status: 'RESOURCE_EXHAUSTED' } },
        { status: 429 },
      );
    }
    const { pathname, searchParams } = new URL(request.url);
    const [collection, id] = pathname.replace('/gmail/v1/users/me/', '').split('/');
    if (collection === 'profile') return Response.json({ emailAddress: email });
    if (collection === 'labels') {
      return Response.json({ labels: Object.entries(labels).map(([labelId, name]) => ({ id: labelId, name })) });
    }
    if (id === undefined) {
      const found = await search(searchParams);
      const start = Number(searchParams.get('pageToken') ?? 0);
      const end = start + pageLength;
      return Response.json({
        messages: found.slice(start, end).map((message) => ({ id: message.id })),
        ...(end < found.length && { nextPageToken: String(end) }),
      });
    }
    const message = messages.find((each) => each.id === id);
    if (!message) return notFound();
    const isRaw = searchParams.get('format') === 'raw';
    return Response.json(
      isRaw ? { id, raw: Buffer.from(message.source).toString('base64url') } : await describe(message),
    );
  };

  return {
    answer,
    messages,
    /** It has been asked too often, and refuses everything for a while. */
    beBusy(forMs: number) {
      busyUntil = Date.now() + forMs;
    },
  };
}
