import type { DevToolsSession } from '#shell/protocol.ts';
import type { TabHost } from '#shell/tabs/tab-page.ts';

/** Reading this much takes the main process about a second. */
const maxEventBytes = 300_000_000;
const periodMs = 30_000;

/** What a page and its frames ask their servers for. */
export class TabTraffic {
  /** The last one in whichever frame; a download begins as one. */
  lastDocument = { url: '', mimeType: '' };
  /** By the requests under way, the document that each is for. */
  private readonly documents = new Map<string, string>();
  private readonly host: TabHost;

  constructor(host: TabHost) {
    this.host = host;
  }

  /** For the session of the page and those of its frames. */
  follow(session: DevToolsSession): void {
    session.on('Network.requestWillBeSent', ({ requestId, loaderId }) => {
      this.documents.set(requestId, loaderId);
      this.host.requestStarted(requestId);
    });
    session.on('Network.loadingFinished', ({ requestId }) => this.end(requestId));
    session.on('Network.loadingFailed', ({ requestId }) => this.end(requestId));
    session.on('Network.responseReceived', ({ type, response: { url, mimeType } }) => {
      if (type === 'Document') this.lastDocument = { url, mimeType };
    });
    this.endFloods(session);
    // Nobody reads bodies here, so none are kept.
    session.tell('Network.enable', { maxTotalBufferSize: 0, maxPostDataSize: 1 });
  }

  /** The page has moved on, and nobody waits any more for what was asked for before: some servers never answer. */
  moveOn(document?: string): void {
    for (const [requestId, of] of this.documents) if (of !== document) this.end(requestId);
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

  private end(requestId: string): void {
    this.documents.delete(requestId);
    this.host.requestEnded(requestId);
  }
}
