import type { Protocol } from 'devtools-protocol';
import type { TabPage } from '#shell/tabs/tab-page.ts';
import type { PostBody } from '#shell/tabs/tab-requests.ts';

interface PopupRequest {
  url: string;
  post?: PostBody;
}

export type DecidePopup = (request: PopupRequest) => 'same-tab' | 'child' | 'refused';

interface PopupOpener {
  /** Goes on in the opener's own tab. */
  load: (request: PopupRequest, referrer: string | undefined) => void;
  /** Makes the new page a tab, whose first request may still wait. */
  adopt: (page: TabPage, firstRequest?: Protocol.Fetch.RequestPausedEvent) => void;
}

/** More than a person could want at once. */
const maxOpenPopups = 10;
/** Sites lead an empty window to its address sooner. */
const emptyMs = 2000;

/** Decides about each page that a site opens as soon as its address is known. */
export class TabPopups {
  decide: DecidePopup = () => 'same-tab';
  private readonly opener: PopupOpener;
  private readonly open = new Set<TabPage>();
  /** All that the site has open, also those that its windows have opened in turn. */
  private siteWindows = new Set<TabPage>();
  /** Those without an address so far, and since when: perhaps the site only writes into them. */
  private readonly empty = new Map<TabPage, number>();
  private hasRefused = false;

  constructor(opener: PopupOpener) {
    this.opener = opener;
  }

  /** For a page that was opened from another: it is treated alike, and counts as one of the same site. */
  inherit({ decide, siteWindows }: TabPopups): void {
    this.decide = decide;
    this.siteWindows = siteWindows;
  }

  /** Takes a page that waits at its start. */
  take(page: TabPage): void {
    const { session } = page;
    if (this.siteWindows.size >= maxOpenPopups && !this.closeOldestEmpty()) {
      if (!this.hasRefused) console.warn(`A site opened more than ${maxOpenPopups} windows; the others stay closed`);
      this.hasRefused = true;
      // The page that opens it stands still as long as this one does.
      session.tell('Runtime.runIfWaitingForDebugger');
      closePage(page);
      return;
    }
    this.open.add(page);
    this.siteWindows.add(page);
    this.empty.set(page, Date.now());
    session.once('detached', () => this.forget(page));

    // The address comes later, when the program may already want something else. Only a refusal counts at once.
    const { decide: decideAtOpening } = this;
    const settle = (request: PopupRequest, paused?: Protocol.Fetch.RequestPausedEvent) => {
      const decision = this.decide(request) === 'refused' ? 'refused' : decideAtOpening(request);
      const isChild = decision === 'child';
      // An empty window may still be led to an address by the page that opened it.
      if (!isChild && request.url === 'about:blank') return;
      this.empty.delete(page);
      session.off('Fetch.requestPaused', onRequest);
      session.off('Page.frameNavigated', onNavigated);
      if (isChild) this.opener.adopt(page, paused);
      else {
        closePage(page);
        if (decision === 'same-tab') this.opener.load(request, paused?.request.headers.Referer);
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
    // A site's worker would answer before the request is seen here.
    session.tell('Network.enable', { maxTotalBufferSize: 0 });
    session.tell('Network.setBypassServiceWorker', { bypass: true });
    session.tell('Fetch.enable', { patterns: [{ resourceType: 'Document' }] });
    session.tell('Runtime.runIfWaitingForDebugger');
  }

  /** Nobody leads them anywhere once the page that opened them is gone. */
  closeEmpty(): void {
    for (const page of this.empty.keys()) closePage(page);
  }

  closeAll(): void {
    for (const page of this.open) closePage(page);
  }

  /** Makes room for a window that a person may have asked for. */
  private closeOldestEmpty(): boolean {
    const [oldest] = this.empty;
    if (!oldest || Date.now() - oldest[1] < emptyMs) return false;
    this.forget(oldest[0]);
    closePage(oldest[0]);
    return true;
  }

  private forget(page: TabPage): void {
    this.open.delete(page);
    this.siteWindows.delete(page);
    this.empty.delete(page);
  }
}

function closePage({ connection, targetId }: TabPage): void {
  connection.browser.tell('Target.closeTarget', { targetId });
}

function postOf({ method, headers, postDataEntries = [] }: Protocol.Network.Request): PostBody | undefined {
  if (method !== 'POST') return undefined;
  const data = Buffer.concat(postDataEntries.map(({ bytes = '' }) => Buffer.from(bytes, 'base64')));
  return { contentType: headers['Content-Type'] ?? 'application/x-www-form-urlencoded', data };
}
