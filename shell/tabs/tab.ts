import { randomUUID } from 'node:crypto';
import { EventEmitter, once } from 'node:events';
import { setTimeout } from 'node:timers/promises';
import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { PageTrouble } from '#shell/shared/tab-view-messages.ts';
import type { ChoosePath, Download } from '#shell/tabs/tab-downloads.ts';
import { type Frame, TabFrames } from '#shell/tabs/tab-frames.ts';
import { type NavigationEvents, TabNavigation } from '#shell/tabs/tab-navigation.ts';
import type { TabPage } from '#shell/tabs/tab-page.ts';
import { TabPdfs, type WantsPdf } from '#shell/tabs/tab-pdfs.ts';
import { type DecidePopup, TabPopups } from '#shell/tabs/tab-popups.ts';
import { type PostBody, TabRequests, type UserAgentRules } from '#shell/tabs/tab-requests.ts';
import { TabTraffic } from '#shell/tabs/tab-traffic.ts';
import { followTrouble } from '#shell/tabs/tab-trouble.ts';
import { type TabViewer, TabViewers } from '#shell/tabs/tab-viewers.ts';
import { unlessAborted } from '#shell/tabs/unless-aborted.ts';

interface TabEvents extends NavigationEvents {
  child: [Tab];
  /** The page's process died. The tab stays, and the next load or reload brings it back. */
  crashed: [];
  /** Comes with each change of the property. */
  trouble: [PageTrouble | undefined];
  closed: [];
  /** Of the page and of the windows that it has opened. */
  'request-start': [id: string, url: string];
  'request-answer': [id: string];
  'request-end': [id: string, isWhole: boolean];
}

interface OpenedPage extends TabPage {
  frames: TabFrames;
  requests: TabRequests;
}

/** After that long without an answer a page does nothing else than run a script. */
const maxBusyMs = 1000;
const doNothing = () => undefined;

interface OpenedBySite {
  /** Still waits. */
  firstRequest?: Protocol.Fetch.RequestPausedEvent | undefined;
  userAgentRules?: UserAgentRules;
}

interface PageSize {
  width: number;
  height: number;
}

const unseenSize: PageSize = { width: 1280, height: 800 };

/** Every call on a closed tab fails with it. */
class TabClosedError extends Error {
  override readonly name = 'TabClosedError';
  override readonly message = 'The tab was closed';
}

/** A page does so when its answer is larger than the browser's processes can hand on, for one. */
class PageCrashedError extends Error {
  override readonly name = 'PageCrashedError';
  override readonly message = 'The page stopped working. Perhaps it was asked for more than fits into one answer.';
}

/** A vendor's page. It works at full speed whether or not somebody looks at it. */
export class Tab extends EventEmitter<TabEvents> {
  readonly id = randomUUID();
  isClosed = false;
  /** The page takes it for a print of its own. */
  isPrinting = false;
  /** Its process died, and no document has come since. */
  private isLost = false;
  /** What keeps a person from seeing the page. */
  trouble: PageTrouble | undefined;
  /** Absent after the process of the page has ended. */
  private opened: Promise<OpenedPage> | undefined;
  /** Pages that a site has opened end with their process. */
  private readonly reopen: (() => Promise<OpenedPage>) | undefined;
  private readonly navigation = new TabNavigation((name, ...event) => {
    if (name === 'navigated') this.isLost = false;
    this.emit(name, ...(event as never));
  });
  private readonly popups = new TabPopups({
    load: (request, referrer) => {
      this.load(request.url, request.post, referrer).catch((error: Error) => {
        // As a rule a download has taken the place of the page.
        if (error.message !== 'net::ERR_ABORTED') console.warn(error);
      });
    },
    adopt: (page, firstRequest) => {
      const child = new Tab(page, { firstRequest, userAgentRules: this.userAgentRules });
      child.popups.inherit(this.popups);
      child.on('request-start', (...request) => this.emit('request-start', ...request));
      child.on('request-answer', (id) => this.emit('request-answer', id));
      child.on('request-end', (...request) => this.emit('request-end', ...request));
      // A page that nobody takes would stay unseen for ever.
      if (!this.emit('child', child)) void child.close();
    },
  });
  userAgentRules: UserAgentRules = { choose: () => undefined, alsoAsk: [] };
  private choosePath: ChoosePath = () => undefined;
  private frameTree: TabFrames | undefined;
  private readonly traffic = new TabTraffic({
    started: (...request) => this.emit('request-start', ...request),
    answered: (id) => this.emit('request-answer', id),
    ended: (...request) => this.emit('request-end', ...request),
  });
  private readonly pdfs = new TabPdfs((url) => this.traffic.isDocument(url));
  private readonly viewers = new TabViewers();
  private zoom = 1;
  private readonly documentScripts: string[] = [];
  private abortLoad: (reason: string) => void = doNothing;
  private lastLoad = 0;
  private readonly leftOut: string[] = [];

  /** Opens a page, or takes one that a site has opened. */
  constructor(page: (() => Promise<TabPage>) | TabPage, { firstRequest, userAgentRules }: OpenedBySite = {}) {
    super();
    if (userAgentRules) this.userAgentRules = userAgentRules;
    this.setMaxListeners(0);
    followTrouble(this, (trouble) => {
      if (trouble === this.trouble) return;
      this.trouble = trouble;
      this.emit('trouble', trouble);
    });
    if (typeof page === 'function') {
      this.reopen = () => this.open(page);
      void this.reopen();
    } else this.opened = Promise.resolve(this.start(page, firstRequest));
  }

  get url(): string {
    return this.navigation.url;
  }

  get title(): string {
    return this.navigation.title;
  }

  get canGoBack(): boolean {
    return this.navigation.canGoBack;
  }

  get canGoForward(): boolean {
    return this.navigation.canGoForward;
  }

  get isSecure(): boolean {
    return this.navigation.isSecure;
  }

  get isFocused(): boolean {
    return this.viewers.isFocused;
  }

  /** When the person last moved the pointer in it or pressed a key. */
  get usedAt(): number {
    return this.viewers.usedAt;
  }

  /** Completes with the page's load event; fails with the engine's name of the fault, "net::ERR_…". */
  async load(url: string, post?: PostBody, referrer?: string): Promise<void> {
    const load = ++this.lastLoad;
    const { session, requests } = await this.page();
    await this.endPageScript(session);
    // Another address was asked for while the page held this one up, and would be aborted by it.
    if (load !== this.lastLoad) throw new Error('net::ERR_ABORTED');
    requests.postNext(post);
    const { errorText, loaderId } = await this.whileAlive(session.send('Page.navigate', { url, referrer }));
    if (errorText) throw new Error(errorText);
    // Without a loader only the part after "#" has changed.
    if (loaderId && !this.navigation.hasLoaded(loaderId)) await this.whileAlive(this.nextLoad());
    await this.navigation.untilTold();
  }

  /** From now on the site's pages get nothing from these addresses, and need not wait for it. */
  async leaveOut(addresses: readonly string[]): Promise<void> {
    // A query may be new each time.
    this.leftOut.push(...addresses.map((address) => address.replace(/(?<=[^/])\?.*/, '?*')));
    const { session } = await this.page();
    await session.send('Network.setBlockedURLs', { urls: this.leftOut });
  }

  back(): void {
    this.move(-1);
  }

  forward(): void {
    this.move(1);
  }

  reload(): void {
    if (!this.isLost) {
      this.tell(async ({ session }) => {
        await this.endPageScript(session);
        session.tell('Page.reload', {});
      });
      return;
    }
    // A new process has nothing to load again, and takes a moment to start.
    this.emit('loading', true);
    this.load(this.url).catch(doNothing);
  }

  stop(): void {
    this.tell(({ session }) => session.tell('Page.stopLoading'));
    this.abortLoad('net::ERR_ABORTED');
  }

  /** Gives the keyboard to the page; one that nobody sees yet gets it as soon as it is shown. */
  focus(): void {
    this.viewers.focus();
  }

  async close(): Promise<void> {
    if (this.isClosed) return;
    if (!this.opened) {
      this.end();
      return;
    }
    const closed = new Promise<void>((resolve) => this.once('closed', resolve));
    const { connection, targetId } = await this.page();
    connection.browser.tell('Target.closeTarget', { targetId });
    await closed;
  }

  /**
   * The value of a script's last expression, in the main frame or the given one. A promise is awaited. The signal ends
   * the wait, and also a script that keeps the page from everything else.
   */
  async evaluate(script: string, options: { frame?: Frame; signal?: AbortSignal } = {}): Promise<unknown> {
    const { frame, signal } = options;
    const { session: main, frames } = await this.page();
    // Only another load brings it back.
    if (this.trouble === 'crashed' && !this.isLost) throw new PageCrashedError();
    const { session, contextId } = frame ? await frames.findContext(frame) : { session: main, contextId: undefined };
    const answer = session.send('Runtime.evaluate', {
      expression: script,
      contextId,
      returnByValue: true,
      awaitPromise: true,
      userGesture: true,
    });
    signal?.addEventListener('abort', () => void this.endBusyScript(session), { once: true });
    const { result, exceptionDetails } = await unlessAborted(this.whileAlive(answer), signal);
    if (exceptionDetails) throw new Error(describeException(exceptionDetails));
    return result.value;
  }

  /** The direct children of the main frame. */
  async frames(): Promise<Frame[]> {
    return (await this.page()).frames.list();
  }

  /** Runs a script in every document to come, in all frames, before the document's own scripts. */
  async onEveryDocument(script: string): Promise<void> {
    const { frames } = await this.page();
    this.documentScripts.push(script);
    await frames.addScript({ source: script });
  }

  /** In the page's own pixels. */
  async click(pageX: number, pageY: number): Promise<void> {
    const { session } = await this.page();
    const [x, y] = [pageX * this.zoom, pageY * this.zoom];
    const left = { x, y, button: 'left', clickCount: 1 } as const;
    await session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x, y });
    await session.send('Input.dispatchMouseEvent', { ...left, type: 'mousePressed', buttons: 1 });
    await session.send('Input.dispatchMouseEvent', { ...left, type: 'mouseReleased' });
  }

  /** What happens to pages that the site opens. By default they go on in this tab. */
  onPopup(decide: DecidePopup): void {
    this.popups.decide = decide;
  }

  /** Where downloads are saved. By default they are cancelled. */
  onDownload(choosePath: ChoosePath): void {
    this.choosePath = choosePath;
  }

  /**
   * Decides whether a PDF that the site wants to show is downloaded, and the page stays as it is. By default it is
   * shown.
   */
  onPdf(wantsFile: WantsPdf | undefined): void {
    this.pdfs.wantsFile = wantsFile;
  }

  /** The bytes of a PDF that the tab shows, as the site has sent them; nothing if it came while nobody listened. */
  findShownPdf(url: string): Uint8Array | undefined {
    return this.pdfs.findShown(url);
  }

  /** The page on sheets of A4. */
  async printToPdf(): Promise<Uint8Array> {
    const { session } = await this.page();
    this.isPrinting = true;
    try {
      const { data } = await this.whileAlive(session.send('Page.printToPDF', { paperWidth: 8.27, paperHeight: 11.69 }));
      return Buffer.from(data, 'base64');
    } finally {
      this.isPrinting = false;
    }
  }

  /** The visible part of the page as a PNG image. */
  async screenshot(scale: number): Promise<Uint8Array> {
    const { session } = await this.page();
    const { cssVisualViewport } = await this.whileAlive(session.send('Page.getLayoutMetrics'));
    const { pageX: x, pageY: y, clientWidth: width, clientHeight: height } = cssVisualViewport;
    const clip = { x, y, width, height, scale };
    const { data } = await this.whileAlive(session.send('Page.captureScreenshot', { format: 'png', clip }));
    return Buffer.from(data, 'base64');
  }

  /** A protocol session of its own: detaching it leaves the tab as it is. */
  async openProtocol(): Promise<DevToolsSession> {
    const { connection, targetId } = await this.page();
    const { sessionId } = await connection.browser.send('Target.attachToTarget', { targetId, flatten: true });
    return connection.session(sessionId);
  }

  /** Whoever shows the page sets its size and answers its dialogs. */
  showIn(viewer: TabViewer): void {
    this.viewers.add(viewer);
    this.tell(({ requests }) => {
      if (requests.isLockedOut) this.reload();
    });
  }

  /** The page gets back the size that it has while nobody sees it. */
  hideFrom(viewer: TabViewer): void {
    if (this.viewers.remove(viewer) && !this.isLost) this.resize(unseenSize).catch(doNothing);
  }

  /** Completes when the page has been told. */
  async resize(size: PageSize, zoom = 1): Promise<void> {
    const { session } = await this.page();
    this.zoom = zoom;
    setSize(session, size, zoom);
  }

  /** `alsoAsk` has patterns of addresses that get another one than the page around them. */
  setUserAgent(choose: UserAgentRules['choose'], alsoAsk: string[] = []): void {
    this.userAgentRules = { choose, alsoAsk };
    this.tell(({ requests }) => requests.applyRules(this.userAgentRules));
  }

  ownsFrame(frameId: string): boolean {
    return this.frameTree?.has(frameId) ?? false;
  }

  /** Answers with the path that was chosen for a download of this tab. */
  beginDownload(download: Omit<Download, 'mimeType' | 'startedAt'>): string | undefined {
    const full = { ...download, ...this.traffic.findOrigin(download.url) };
    const isForPerson = this.viewers.hasAskedAt(full.startedAt);
    return (isForPerson ? undefined : this.choosePath(full)) ?? this.viewers.saveDownload(full);
  }

  /** Takes a page that the site has opened from this one. */
  takePopup(page: TabPage): void {
    this.viewers.freeze();
    this.popups.take(page);
  }

  private async page(): Promise<OpenedPage> {
    const opened = this.isClosed ? undefined : (this.opened ?? this.reopen?.());
    if (!opened) throw new TabClosedError();
    return this.whileAlive(opened);
  }

  private open(openPage: () => Promise<TabPage>): Promise<OpenedPage> {
    const opened = openPage().then((page) => this.start(page));
    this.opened = opened;
    opened.catch((error: unknown) => {
      console.error('A tab did not open', error);
      this.end();
    });
    return opened;
  }

  /** For commands whose outcome shows in the page. */
  private tell(command: (page: OpenedPage) => void | Promise<void>): void {
    this.page().then(command).catch(doNothing);
  }

  private move(steps: number): void {
    this.tell(async ({ session }) => {
      await this.endPageScript(session);
      const { currentIndex, entries } = await session.send('Page.getNavigationHistory');
      const entry = entries[currentIndex + steps];
      if (entry) session.tell('Page.navigateToHistoryEntry', { entryId: entry.id });
    });
  }

  private start(page: TabPage, firstRequest?: Protocol.Fetch.RequestPausedEvent): OpenedPage {
    const { session, targetId, host } = page;
    const requests = new TabRequests(session, targetId, this.userAgentRules, {
      engine: host.userAgent,
      ask: (dialog) => this.viewers.ask(dialog),
      passAnswer: (answer) => void this.pdfs.pass(session, answer),
    });
    const frames = new TabFrames(session, targetId, {
      onSession: (frameSession, frameAddress) => {
        this.traffic.follow(frameSession);
        if (frameAddress === undefined) return;
        requests.followFrame(frameSession, frameAddress);
        this.pdfs.follow(frameSession);
      },
      onServiceWorker: (worker) => this.pdfs.follow(worker, [{ requestStage: 'Response' }]),
    });
    session.on('Page.frameNavigated', ({ frame }) => {
      if (frame.parentId) return;
      this.traffic.moveOn(frame.loaderId);
      this.popups.closeEmpty();
    });
    for (const source of this.documentScripts) void frames.addScript({ source });
    this.frameTree = frames;
    this.navigation.follow(session, targetId);
    this.followPage(page);
    setSize(session, unseenSize);
    // Otherwise a pop-up in front stops the page.
    session.tell('Emulation.setFocusEmulationEnabled', { enabled: true });
    if (firstRequest) {
      requests.continue(firstRequest);
      requests.bypassWorker(false);
    }
    session.tell('Runtime.runIfWaitingForDebugger');
    return { ...page, frames, requests };
  }

  private followPage({ connection, session, targetId, host }: TabPage): void {
    session.once('detached', () => {
      this.traffic.endAll();
      const hasDied = connection.isClosed && !host.isEnding;
      if (hasDied) this.emit('crashed');
      if (hasDied && this.reopen) {
        this.isLost = true;
        this.opened = undefined;
      } else this.end();
    });
    session.on('Inspector.targetCrashed', () => this.emit('crashed'));
    this.viewers.answerDialogs(session, targetId);
  }

  /** A page that is busy for ever, or asks again and again, could not be left. */
  private async endPageScript(session: DevToolsSession): Promise<void> {
    if (this.trouble === 'crashed') return;
    if (!this.viewers.isAsking) {
      await this.endBusyScript(session);
      return;
    }
    this.viewers.endQuestions();
    if (await isFree(session)) return;
    // Scripts that ask without end cannot be ended alone.
    const crashed = once(this, 'crashed');
    session.tell('Page.crash');
    await crashed;
  }

  private async endBusyScript(session: DevToolsSession): Promise<void> {
    // A dialog holds the page up as well, but its answer is somebody's to give.
    if (!(await isFree(session)) && !this.viewers.isAsking) session.tell('Runtime.terminateExecution');
  }

  private end(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    this.viewers.end();
    this.popups.closeAll();
    this.emit('closed');
    this.removeAllListeners();
  }

  private nextLoad(): Promise<void> {
    return new Promise((resolve, reject) => {
      this.once('loaded', resolve);
      // A document that is stopped has no load event.
      this.abortLoad = (reason) => reject(new Error(reason));
    });
  }

  private async whileAlive<Result>(answer: Promise<Result>): Promise<Result> {
    const answered = new AbortController();
    const fail = async (event: 'closed' | 'crashed', error: Error) => {
      await once(this, event, { signal: answered.signal });
      throw error;
    };
    const failures = [fail('closed', new TabClosedError()), fail('crashed', new PageCrashedError())];
    return Promise.race([answer, ...failures]).finally(() => answered.abort());
  }
}

async function isFree(session: DevToolsSession): Promise<boolean> {
  const answered = session.send('Runtime.evaluate', { expression: '0' }).then(
    () => true,
    () => true,
  );
  return Promise.race([answered, setTimeout(maxBusyMs, false, { ref: false })]);
}

/** A larger zoom leaves the page less room, as in every browser. */
function setSize(session: DevToolsSession, { width, height }: PageSize, zoom = 1): void {
  session.tell('Emulation.setVisibleSize', { width, height });
  session.tell('Emulation.setDeviceMetricsOverride', {
    width: Math.round(width / zoom),
    height: Math.round(height / zoom),
    scale: zoom,
    deviceScaleFactor: 0,
    mobile: false,
    dontSetVisibleSize: true,
  });
}

/** Scripts may throw anything, not just errors. */
const describeException = ({ exception, text }: Protocol.Runtime.ExceptionDetails) =>
  exception?.description ?? `${text} ${String(exception?.value)}`;
