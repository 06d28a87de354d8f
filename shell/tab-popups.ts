import type { Protocol } from 'devtools-protocol';
import type { TabPage } from '#shell/tab-page.ts';
import type { PostBody } from '#shell/tab-requests.ts';

export interface PopupRequest {
  url: string;
  post?: PostBody;
}

export type DecidePopup = (request: PopupRequest) => 'same-tab' | 'child';

interface PopupOpener {
  /** Goes on in the opener's own tab. */
  load: (request: PopupRequest, referrer: string | undefined) => void;
  /** Makes the new page a tab, whose first request may still wait. */
  adopt: (page: TabPage, firstRequest?: Protocol.Fetch.RequestPausedEvent) => void;
}

/** More than a person could want at once. */
const maxOpenPopups = 10;

/** Decides about each page that a site opens as soon as its address is known. */
export class TabPopups {
  decide: DecidePopup = () => 'same-tab';
  private readonly opener: PopupOpener;
  private readonly open = new Set<TabPage>();
  private hasRefused = false;

  constructor(opener: PopupOpener) {
    this.opener = opener;
  }

  /** Takes a page that waits at its start. */
  take(page: TabPage): void {
    const { connection, session, targetId } = page;
    const close = () => connection.browser.tell('Target.closeTarget', { targetId });
    if (this.open.size >= maxOpenPopups) {
      if (!this.hasRefused) console.warn(`A site opened more than ${maxOpenPopups} windows; the others stay closed`);
      this.hasRefused = true;
      // The page that opens it stands still as long as this one does.
      session.tell('Runtime.runIfWaitingForDebugger');
      close();
      return;
    }
    this.open.add(page);
    session.once('detached', () => this.open.delete(page));

    const settle = (request: PopupRequest, paused?: Protocol.Fetch.RequestPausedEvent) => {
      const isChild = this.decide(request) === 'child';
      // An empty window may still be led to an address by the page that opened it.
      if (!isChild && request.url === 'about:blank') return;
      session.off('Fetch.requestPaused', onRequest);
      session.off('Page.frameNavigated', onNavigated);
      if (isChild) this.opener.adopt(page, paused);
      else {
        close();
        this.opener.load(request, paused?.request.headers.Referer);
      }
    };
    const onRequest = (paused: Protocol.Fetch.RequestPausedEvent) => {
      settle({ url: paused.request.url, post: postOf(paused.request) }, paused);
    };
    // Only addresses without a request, such as those of blobs, get here first.
    const onNavigated = ({ frame }: Protocol.Page.FrameNavigatedEvent) => settle({ url: frame.url });
    session.on('Fetch.requestPaused', onRequest);
    session.on('Page.frameNavigated', onNavigated);
    session.tell('Page.enable');
    session.tell('Fetch.enable', { patterns: [{ resourceType: 'Document' }] });
    session.tell('Runtime.runIfWaitingForDebugger');
  }

  closeAll(): void {
    for (const { connection, targetId } of this.open) connection.browser.tell('Target.closeTarget', { targetId });
  }
}

function postOf({ method, headers, postDataEntries = [] }: Protocol.Network.Request): PostBody | undefined {
  if (method !== 'POST') return undefined;
  const data = Buffer.concat(postDataEntries.map(({ bytes = '' }) => Buffer.from(bytes, 'base64')));
  return { contentType: headers['Content-Type'] ?? 'application/x-www-form-urlencoded', data };
}
