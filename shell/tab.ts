import { randomUUID } from 'node:crypto';
import { EventEmitter, once } from 'node:events';
import type { DevToolsConnection, DevToolsSession } from '#shell/protocol.ts';
import { type Frame, TabFrames } from '#shell/tab-frames.ts';

export interface PostBody {
  contentType: string;
  data: Uint8Array;
}

/** The page behind a tab, once the process of its session runs. */
export interface TabPage {
  connection: DevToolsConnection;
  session: DevToolsSession;
  targetId: string;
}

interface TabEvents {
  loading: [isLoading: boolean];
  'navigation-start': [url: string];
  navigated: [url: string, inPage: boolean];
  title: [string];
  loaded: [];
  failed: [Error];
  child: [Tab];
  crashed: [];
  closed: [];
}

/** Every call on a closed tab fails with it. */
export class TabClosedError extends Error {
  override readonly name = 'TabClosedError';
  override readonly message = 'The tab was closed';
}

/** A vendor's page. It works at full speed whether or not somebody looks at it. */
export class Tab extends EventEmitter<TabEvents> {
  readonly id = randomUUID();
  url = '';
  title = '';
  canGoBack = false;
  canGoForward = false;
  isClosed = false;
  isFocused = false;
  private readonly opened: Promise<TabPage & { frames: TabFrames }>;
  private lastEvent: Promise<unknown> = Promise.resolve();

  constructor(page: Promise<TabPage>) {
    super();
    this.setMaxListeners(0);
    this.opened = page.then((opened) => this.start(opened));
    this.opened.catch((error: unknown) => {
      console.error('A tab did not open', error);
      this.end();
    });
  }

  /** Completes with the page's load event; fails with the engine's name of the fault, "net::ERR_…". */
  async load(url: string): Promise<void> {
    const { session } = await this.page();
    const finished = this.nextLoad();
    finished.catch(() => undefined);
    const { errorText, loaderId } = await session.send('Page.navigate', { url });
    if (errorText) throw new Error(errorText);
    // Without a loader only the part after "#" has changed.
    if (loaderId) await finished;
  }

  async close(): Promise<void> {
    if (this.isClosed) return;
    const closed = new Promise<void>((resolve) => this.once('closed', resolve));
    const { connection, targetId } = await this.page();
    connection.browser.tell('Target.closeTarget', { targetId });
    await closed;
  }

  /** The value of a script's last expression, in the main frame or the given one. A promise is awaited. */
  async evaluate(script: string, options: { frame?: Frame; timeoutMs?: number } = {}): Promise<unknown> {
    const { frame, timeoutMs } = options;
    const { session: main, frames } = await this.page();
    const { session, contextId } = frame ? await frames.findContext(frame) : { session: main, contextId: undefined };
    const answer = session.send('Runtime.evaluate', {
      expression: script,
      contextId,
      returnByValue: true,
      awaitPromise: true,
      userGesture: true,
      // Frees the page from an endless loop, a little after the caller was told.
      timeout: timeoutMs && timeoutMs + 50,
    });
    const { result, exceptionDetails } = await this.untilClosed(timeoutMs ? within(answer, timeoutMs) : answer);
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  }

  /** The direct children of the main frame. */
  async frames(): Promise<Frame[]> {
    return (await this.page()).frames.list();
  }

  /** Runs a script in every document to come, in all frames, before the document's own scripts. */
  async onEveryDocument(script: string): Promise<void> {
    await (await this.page()).frames.addScript({ source: script });
  }

  async click(x: number, y: number): Promise<void> {
    const { session } = await this.page();
    const left = { x, y, button: 'left', clickCount: 1 } as const;
    await session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x, y });
    await session.send('Input.dispatchMouseEvent', { ...left, type: 'mousePressed', buttons: 1 });
    await session.send('Input.dispatchMouseEvent', { ...left, type: 'mouseReleased' });
  }

  private async page() {
    if (this.isClosed) throw new TabClosedError();
    return this.untilClosed(this.opened);
  }

  private start(page: TabPage) {
    const { connection, session, targetId } = page;
    const frames = new TabFrames(connection, session, targetId);
    const isMain = ({ frameId }: { frameId: string }) => frameId === targetId;

    session.once('detached', () => this.end());
    session.on('Inspector.targetCrashed', () => this.emit('crashed'));
    session.on('Page.frameStartedNavigating', (event) => {
      if (isMain(event)) this.report(() => this.emit('navigation-start', event.url));
    });
    session.on('Page.frameStartedLoading', (event) => {
      if (isMain(event)) this.report(() => this.emit('loading', true));
    });
    session.on('Page.frameStoppedLoading', (event) => {
      if (isMain(event)) this.report(() => this.emit('loading', false));
    });
    session.on('Page.loadEventFired', () => this.report(() => this.emit('loaded')));
    session.on('Page.frameNavigated', ({ frame }) => {
      if (frame.parentId) return;
      this.reportNavigation(session, frame.url + (frame.urlFragment ?? ''), false);
      if (frame.unreachableUrl)
        this.report(() => this.emit('failed', new Error(`${frame.unreachableUrl} did not load`)));
    });
    session.on('Page.navigatedWithinDocument', (event) => {
      if (isMain(event)) this.reportNavigation(session, event.url, true);
    });

    session.tell('Emulation.setDeviceMetricsOverride', {
      width: 1280,
      height: 800,
      deviceScaleFactor: 0,
      mobile: false,
    });
    // Otherwise a pop-up in front stops the page.
    session.tell('Emulation.setFocusEmulationEnabled', { enabled: true });
    session.tell('Runtime.runIfWaitingForDebugger');
    return { ...page, frames };
  }

  private reportNavigation(session: DevToolsSession, url: string, inPage: boolean): void {
    const history = session.send('Page.getNavigationHistory').catch(() => undefined);
    this.report(async () => {
      const { currentIndex = 0, entries = [] } = (await history) ?? {};
      this.url = url;
      // The first entry is the empty page that every tab starts with.
      this.canGoBack = currentIndex > (entries[0]?.url === 'about:blank' ? 1 : 0);
      this.canGoForward = currentIndex < entries.length - 1;
      this.emit('navigated', url, inPage);
    });
  }

  /** Events keep their order although some first ask the browser. */
  private report(event: () => unknown): void {
    this.lastEvent = this.lastEvent.then(event).catch((error: unknown) => console.error(error));
  }

  private end(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.emit('closed');
    this.removeAllListeners();
  }

  private nextLoad(): Promise<void> {
    return this.untilClosed(new Promise((resolve) => this.once('loaded', resolve)));
  }

  private async untilClosed<Result>(answer: Promise<Result>): Promise<Result> {
    const answered = new AbortController();
    const closed = once(this, 'closed', { signal: answered.signal }).then(() => {
      throw new TabClosedError();
    });
    return Promise.race([answer, closed]).finally(() => answered.abort());
  }
}

async function within<Result>(answer: Promise<Result>, timeoutMs: number): Promise<Result> {
  let timer: NodeJS.Timeout | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`The script took longer than ${timeoutMs} ms`)), timeoutMs);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}
