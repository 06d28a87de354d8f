import type { DevToolsSession } from '#shell/protocol.ts';

/** Reading this much takes the main process about a second. */
const maxEventBytes = 300_000_000;
const periodMs = 30_000;
/** A script makes a file of an answer no later than this. */
const makingMs = 1000;
const maxDocuments = 50;

interface PageRequest {
  /** The one that it is for. */
  document: string;
  startedAt: number;
  /** Of its answer, where the server tells how long that is. */
  bytesLeft?: number;
}

interface RequestedDocument {
  startedAt: number;
  mimeType: string;
}

interface TrafficListener {
  started: (requestId: string, url: string) => void;
  /** The answer has begun. Some never end. */
  answered: (requestId: string) => void;
  /** Has its whole answer, or will get none any more. */
  ended: (requestId: string, isWhole: boolean) => void;
}

/** What a page and its frames ask their servers for. */
export class TabTraffic {
  private readonly underWay = new Map<string, PageRequest>();
  /** The last ones of all frames, by their addresses; a download begins as one. */
  private readonly documents = new Map<string, RequestedDocument>();
  private lastAnswer = { startedAt: 0, endedAt: 0 };
  private lastStart = 0;
  private readonly listener: TrafficListener;

  constructor(listener: TrafficListener) {
    this.listener = listener;
  }

  /** For the session of the page and those of its frames. */
  follow(session: DevToolsSession): void {
    session.on('Network.requestWillBeSent', ({ requestId, loaderId, type, request }) => {
      // A redirected request begins again under its id.
      const { startedAt = this.noteStart() } = this.underWay.get(requestId) ?? {};
      this.underWay.set(requestId, { document: loaderId, startedAt });
      if (type === 'Document') this.noteDocument(request.url, { startedAt, mimeType: '' });
      this.listener.started(requestId, request.url);
    });
    session.on('Network.loadingFinished', ({ requestId }) => {
      const { startedAt } = this.underWay.get(requestId) ?? {};
      if (startedAt !== undefined) this.lastAnswer = { startedAt, endedAt: Date.now() };
      this.end(requestId, true);
    });
    session.on('Network.loadingFailed', ({ requestId }) => this.end(requestId));
    session.on('Network.responseReceived', ({ requestId, type, response: { url, mimeType, headers } }) => {
      this.listener.answered(requestId);
      const request = this.underWay.get(requestId);
      const { 'content-length': length, 'content-encoding': encoding } = lowerCaseNames(headers);
      if (request && length !== undefined && encoding === undefined) request.bytesLeft = Number(length);
      // Has no end: the page is told its news through it.
      if (mimeType === 'text/event-stream') this.end(requestId);
      if (type === 'Document') this.noteDocument(url, { startedAt: Date.now(), ...this.documents.get(url), mimeType });
    });
    session.on('Network.dataReceived', ({ requestId, dataLength }) => {
      const request = this.underWay.get(requestId);
      if (request?.bytesLeft === undefined) return;
      request.bytesLeft -= dataLength;
      // The browser tells of no end when the page does not read what it got.
      if (request.bytesLeft <= 0) this.listener.ended(requestId, true);
    });
    session.on('Fetch.requestPaused', ({ requestId, networkId, request: { url }, ...answer }) => {
      // What a link saves under a name is asked for without the page.
      if (networkId) return;
      const { responseHeaders, responseErrorReason } = answer;
      if (responseHeaders || responseErrorReason) this.listener.ended(requestId, true);
      else this.listener.started(requestId, url);
      const type = responseHeaders?.find(({ name }) => name.toLowerCase() === 'content-type');
      const { startedAt = this.noteStart() } = (responseHeaders && this.documents.get(url)) ?? {};
      this.noteDocument(url, { startedAt, mimeType: type?.value ?? '' });
    });
    this.endFloods(session);
    // Nobody reads bodies here, so none are kept.
    session.tell('Network.enable', { maxTotalBufferSize: 0, maxPostDataSize: 1 });
  }

  /** Another document is there, and nobody waits any more for what those before it have asked for. */
  moveOn(document: string): void {
    for (const [requestId, request] of this.underWay) if (request.document !== document) this.end(requestId);
  }

  endAll(): void {
    for (const requestId of this.underWay.keys()) this.end(requestId);
  }

  /** Has been asked for as a page or a frame, not by a script. */
  isDocument(url: string): boolean {
    return this.documents.has(url);
  }

  /** Type of a download, and when the page was made to ask for it. */
  findOrigin(url: string): RequestedDocument {
    const { startedAt, endedAt } = this.lastAnswer;
    // Files that scripts make have no request of their own. That of others may be told a moment later.
    const isMade = !/^https?:/i.test(url) && Date.now() - endedAt < makingMs;
    return this.documents.get(url) ?? { startedAt: isMade ? startedAt : this.noteStart(), mimeType: '' };
  }

  /** A busy program hears of several in one moment. They keep their order, by which files are told apart. */
  private noteStart(): number {
    const now = Date.now();
    this.lastStart = Math.floor(this.lastStart) === now ? this.lastStart + 0.001 : now;
    return this.lastStart;
  }

  private noteDocument(url: string, document: RequestedDocument): void {
    this.documents.delete(url);
    this.documents.set(url, document);
    const [oldest = ''] = this.documents.keys();
    if (this.documents.size > maxDocuments) this.documents.delete(oldest);
  }

  /** A page can have so much told about it, such as addresses that hold whole pictures, that nothing else is heard. */
  private endFloods(session: DevToolsSession): void {
    let heard = { bytes: 0, since: 0 };
    session.on('event', (_method, _params, bytes) => {
      const now = Date.now();
      if (now - heard.since > periodMs) heard = { bytes: 0, since: now };
      heard.bytes += bytes;
      if (heard.bytes < maxEventBytes) return;
      session.tell('Page.crash');
      heard.bytes = 0;
    });
  }

  private end(requestId: string, isWhole = false): void {
    if (this.underWay.delete(requestId)) this.listener.ended(requestId, isWhole);
  }
}

const lowerCaseNames = (headers: Readonly<Record<string, string>>): Partial<Record<string, string>> =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));
