import { setTimeout } from 'node:timers/promises';
import type { DevToolsSession } from '#shell/protocol.ts';

export interface NavigationEvents {
  loading: [isLoading: boolean];
  'navigation-start': [url: string];
  navigated: [url: string, inPage: boolean];
  title: [string];
  /** The whole document is there. What it shows may still be missing, or never come. */
  received: [];
  loaded: [];
  failed: [Error];
}

type Tell = <Name extends keyof NavigationEvents>(name: Name, ...event: NavigationEvents[Name]) => void;

const titlePauseMs = 100;
const maxTitleLength = 500;
/** More than any server takes. */
const maxAddressLength = 32_000;

/** Gives the first title that differs. */
const nextTitleScript = (last: string) => `new Promise((resolve) => {
  const read = () => {
    const title = document.title.slice(0, ${maxTitleLength});
    if (title === ${JSON.stringify(last)}) return;
    changes.disconnect();
    resolve(title);
  };
  const changes = new MutationObserver(read);
  changes.observe(document.head ?? document, { childList: true, characterData: true, subtree: true });
  read();
})`;

const doNothing = () => undefined;

/** Follows a page from document to document, and tells of it in the right order. */
export class TabNavigation {
  url = '';
  title = '';
  canGoBack = false;
  canGoForward = false;
  /** The document came over an encrypted connection with a certificate that is in order. */
  isSecure = false;
  private readonly tell: Tell;
  private newestAddress = '';
  private readonly securityStates = new Map<string, string>();
  /** The loader of the last document whose load event came. */
  private loadedDocument = '';
  private lastEvent: Promise<unknown> = Promise.resolve();

  constructor(tell: Tell) {
    this.tell = tell;
  }

  follow(session: DevToolsSession, mainFrameId: string): void {
    const isMain = ({ frameId }: { frameId: string }) => frameId === mainFrameId;
    let loader = '';
    let received = '';
    let failure = '';
    session.on('Page.frameStartedNavigating', (event) => {
      if (isMain(event)) this.report(() => this.tell('navigation-start', event.url));
    });
    session.on('Page.frameStartedLoading', (event) => {
      if (isMain(event)) this.report(() => this.tell('loading', true));
    });
    session.on('Page.frameStoppedLoading', (event) => {
      if (isMain(event)) this.report(() => this.tell('loading', false));
    });
    session.on('Page.domContentEventFired', () => void this.followTitle(session, mainFrameId).catch(doNothing));
    session.on('Page.loadEventFired', () => {
      this.loadedDocument = loader;
      this.report(() => this.tell('loaded'));
    });
    session.on('Network.loadingFinished', ({ requestId }) => {
      // Those of frames and of all that a document needs end here as well.
      if (requestId !== loader && !requestId.includes('.')) received = requestId;
      if (requestId === loader) this.report(() => this.tell('received'));
    });
    session.on('Network.loadingFailed', ({ type, errorText }) => {
      if (type === 'Document') failure = errorText;
    });
    session.on('Network.responseReceived', ({ type, response: { url, securityState } }) => {
      if (type !== 'Document') return;
      // Of a page that comes back out of the history there is no response.
      this.securityStates.set(URL.parse(url)?.origin ?? url, securityState);
    });
    session.on('Page.frameNavigated', ({ frame }) => {
      if (frame.parentId) return;
      loader = frame.loaderId;
      const isSecure = !frame.unreachableUrl && this.securityStates.get(frame.securityOrigin) === 'secure';
      this.report(() => (this.isSecure = isSecure));
      this.reportAddress(session, frame.unreachableUrl ?? frame.url + (frame.urlFragment ?? ''), false);
      if (received === loader) this.report(() => this.tell('received'));
      if (frame.unreachableUrl) this.report(() => this.tell('failed', new Error(failure || 'net::ERR_FAILED')));
    });
    session.on('Page.navigatedWithinDocument', (event) => {
      if (isMain(event)) this.reportAddress(session, event.url, true);
    });
  }

  hasLoaded(loader: string): boolean {
    return loader === this.loadedDocument;
  }

  /** Completes when listeners know of all that has happened by now. */
  async untilTold(): Promise<void> {
    await this.lastEvent;
  }

  /** No event tells of titles, so each question waits for the next one, until its document is gone. */
  private async followTitle(session: DevToolsSession, frameId: string): Promise<void> {
    const world = await session.send('Page.createIsolatedWorld', { frameId, worldName: 'shellTitle' });
    for (;;) {
      const { result } = await session.send('Runtime.evaluate', {
        expression: nextTitleScript(this.title),
        contextId: world.executionContextId,
        awaitPromise: true,
      });
      if (typeof result.value !== 'string') return;
      const title = result.value;
      this.title = title;
      this.report(() => this.tell('title', title));
      // Some pages blink with theirs.
      await setTimeout(titlePauseMs);
    }
  }

  private reportAddress(session: DevToolsSession, address: string, inPage: boolean): void {
    this.newestAddress = address;
    const url = address.slice(0, maxAddressLength);
    // The browser names the whole history at once, and a hundred megabytes of such addresses fit into one.
    if (url !== address) session.tell('Page.resetNavigationHistory');
    this.report(async () => {
      await this.readHistory(session, address);
      this.url = url;
      this.tell('navigated', url, inPage);
    });
  }

  /**
   * The page tells of a new address a moment before the browser has noted it; until then asking may even fail. Some
   * pages change theirs faster than the browser answers.
   */
  private async readHistory(session: DevToolsSession, address: string): Promise<void> {
    for (let attempt = 1; attempt <= 20 && address === this.newestAddress; attempt++) {
      const history = await session.send('Page.getNavigationHistory').catch(doNothing);
      const { currentIndex = 0, entries = [] } = history ?? {};
      // The first entry is the empty page that every tab starts with.
      this.canGoBack = currentIndex > (entries[0]?.url === 'about:blank' ? 1 : 0);
      this.canGoForward = currentIndex < entries.length - 1;
      if (entries[currentIndex]?.url === address) return;
      await setTimeout(10);
    }
  }

  /** Events keep their order although some first ask the browser. */
  private report(event: () => unknown): void {
    this.lastEvent = this.lastEvent.then(event).catch((error: unknown) => console.error(error));
  }
}
