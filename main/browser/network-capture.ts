import type { Protocol } from 'devtools-protocol';
import type { CapturedNetworkRequest } from '#main/browser/browser-window.ts';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** Of one answer, and of all together: a page that waits for a person may ask for news all day. */
const maxBytes = 50_000_000;
/** What a page sends is rarely more; of a longer body nothing is told. */
const maxPostDataSize = 1_000_000;
/** So many requests nobody waits for. The older ones will never be answered. */
const maxInProgress = 500;

type RequestInProgress = Omit<CapturedNetworkRequest, 'responseBody'>;

/** Keeps what a page's scripts ask their server for, as long as somebody uses it. */
export class NetworkCapture {
  /** Newest first. */
  requests: readonly CapturedNetworkRequest[] = [];
  private readonly tab: Tab;
  private readonly users = new Set<object>();
  private protocol: Promise<DevToolsSession> | undefined;

  constructor(tab: Tab) {
    this.tab = tab;
  }

  /** Tells whether capture began with this call. */
  async start(user: object): Promise<boolean> {
    this.users.add(user);
    if (this.protocol) return false;
    const opening = this.listen();
    this.protocol = opening;
    try {
      await opening;
      return true;
    } catch (error) {
      console.warn('The network traffic of a page cannot be read', error);
      this.protocol = undefined;
      return false;
    }
  }

  stop(user: object): void {
    if (!this.users.delete(user) || this.users.size > 0) return;
    const ending = this.protocol;
    this.protocol = undefined;
    this.requests = [];
    // The tab may be gone, and the session with it.
    ending?.then((protocol) => protocol.detach()).catch(() => undefined);
  }

  clear(): void {
    this.requests = [];
  }

  private async listen(): Promise<DevToolsSession> {
    const protocol = await this.tab.openProtocol();
    const inProgress = new Map<string, RequestInProgress>();
    protocol.on('Network.requestWillBeSent', ({ requestId, type, request }) => {
      if (type !== 'XHR' && type !== 'Fetch') return;
      const { url, method, postData, headers } = request;
      inProgress.set(requestId, { url, method, requestBody: postData, requestHeaders: headers });
      const [oldest = ''] = inProgress.keys();
      if (inProgress.size > maxInProgress) inProgress.delete(oldest);
    });
    protocol.on('Network.responseReceived', ({ requestId, response: { headers, status } }) => {
      const request = inProgress.get(requestId);
      if (request) inProgress.set(requestId, { ...request, responseHeaders: headers, statusCode: status });
    });
    protocol.on('Network.loadingFailed', ({ requestId }) => inProgress.delete(requestId));
    protocol.on('Network.loadingFinished', ({ requestId }) => {
      const request = inProgress.get(requestId);
      inProgress.delete(requestId);
      if (request) void this.keep(protocol, requestId, request);
    });
    await protocol.send('Network.enable', {
      maxResourceBufferSize: maxBytes,
      maxTotalBufferSize: maxBytes,
      maxPostDataSize,
    });
    return protocol;
  }

  private async keep(protocol: DevToolsSession, requestId: string, request: RequestInProgress): Promise<void> {
    // The browser forgets a body when its page goes away or it is too large.
    const body = await protocol.send('Network.getResponseBody', { requestId }).catch(() => undefined);
    if (body && (await this.protocol) === protocol) {
      this.requests = keepNewest([{ ...request, responseBody: decodeBody(body) }, ...this.requests]);
    }
  }
}

const decodeBody = ({ body, base64Encoded }: Protocol.Network.GetResponseBodyResponse) =>
  base64Encoded ? Buffer.from(body, 'base64').toString() : body;

/** Of headers and the like. */
const bytesBesideBodies = 5000;

function keepNewest(requests: readonly CapturedNetworkRequest[]): CapturedNetworkRequest[] {
  let room = maxBytes;
  return requests.filter(({ url, requestBody = '', responseBody }) => {
    const hasRoom = room > 0;
    room -= url.length + requestBody.length + responseBody.length + bytesBesideBodies;
    return hasRoom;
  });
}
