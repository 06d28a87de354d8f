import { setTimeout as sleep } from 'node:timers/promises';
import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';

export type PausedRequest = Protocol.Fetch.RequestPausedEvent;
type Frame = Protocol.Page.Frame;

/** Ways to a server into which the browser cannot look. For pages, and for workers, which know no other script of ours. */
export const closeSideWays = `
  for (const name of ['WebTransport', 'WebSocketStream', 'RTCPeerConnection', 'webkitRTCPeerConnection', 'SharedWorker', 'PaymentRequest']) {
    Reflect.deleteProperty(globalThis, name);
  }`;
export const closeSockets = `
  WebSocket = class extends EventTarget {
    readyState = 3;
    send() {}
    close() {}
  };`;

/** Many sites keep the sign-in not in a cookie but here, often inside of JSON. */
const listStoredTokens = `(async () => {
  const settle = (request) => new Promise((done, fail) => {
    request.onsuccess = () => done(request.result);
    request.onerror = fail;
  });
  const readDatabase = async ({ name }) => {
    const database = await settle(indexedDB.open(name));
    const stores = [...database.objectStoreNames];
    const reading = stores.length > 0 && database.transaction(stores);
    const entries = await Promise.all(stores.map(async (store) => {
      const kept = reading.objectStore(store);
      const [keys, values] = await Promise.all([kept.getAllKeys(null, 500), kept.getAll(null, 500)].map(settle));
      return values.map((value, index) => [String(keys[index]), typeof value === 'string' ? value : JSON.stringify(value) ?? '']);
    }));
    database.close();
    return entries.flat();
  };
  const databases = await Promise.allSettled((await indexedDB.databases()).map(readDatabase));
  const stored = [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage));
  return [...stored, ...databases.flatMap(({ value = [] }) => value)].flatMap(([name, value]) => [
    ...(/token|secret|auth/i.test(name) ? [value] : []),
    ...Array.from(value.matchAll(/"\\w*(?:token|secret)\\w*":"([^"]+)"/gi), ([, token]) => token),
  ]);
})()`;

const listLinks = `Array.from(document.links, ({ href }) => href).filter((href) => /^https?:/.test(href))`;

/** Settings such as "dark" stand in cookies as well, and in half of all pages. */
const isLong = (value: string) => value.length >= 16;

/** The guard that decides, by browser. Without a later one it does so as long as the browser runs. */
const guards = new WeakMap<DevToolsSession, PageGuard>();

/** Decides about every request of a browser that is there for one tab alone. */
export abstract class PageGuard {
  protected readonly session: DevToolsSession;
  protected mainFrameId = '';
  protected address = '';
  protected readonly sessions = new Set<DevToolsSession>();
  /** By frame, the main frame of its window. */
  protected readonly frames = new Map<string, string>();
  /** By request, the document that asks. */
  protected readonly askers = new Map<string, string>();
  /** By the question whether a request is welcome, that request, of which the browser tells later. */
  private readonly causes = new Map<string, string>();
  /** By request, where it went. */
  protected readonly addresses = new Map<string, string>();

  constructor(session: DevToolsSession) {
    this.session = session;
  }

  /** Before the scripts of each document. */
  protected abstract readonly pageScript: string;
  protected abstract mayPass(paused: PausedRequest): Promise<boolean>;
  protected abstract noteRefusal(paused: PausedRequest): void;
  protected abstract noteDocument(frame: Frame, navigation: string): void;
  /** What else is to be known of a page or a frame. */
  protected abstract watch(session: DevToolsSession): Promise<unknown>;
  protected watchWindow(_session: DevToolsSession, _frameId: string): void {
    // One that nobody follows may do no more than the rest of the page.
  }

  /** Comes before the first page. */
  async start(): Promise<void> {
    const { frameTree } = await this.session.send('Page.getFrameTree');
    this.mainFrameId = frameTree.frame.id;
    this.address = frameTree.frame.url;
    this.frames.set(this.mainFrameId, this.mainFrameId);
    // A page that loads unseen would come into the tab unguarded.
    this.session.tell('Page.setPrerenderingAllowed', { isAllowed: false });
    const { browser } = this.session;
    const isFirst = !guards.has(browser);
    guards.set(browser, this);
    if (isFirst) {
      browser.on('Fetch.requestPaused', (paused) => void guards.get(browser)?.decide(browser, paused));
      // Windows that the page opens. They wait at their start until the tab, which hears of them next, lets them run.
      browser.prependListener('Target.attachedToTarget', ({ sessionId, targetInfo }) => {
        const guard = guards.get(browser);
        const window = browser.sibling(sessionId);
        const script = { source: guard?.pageScript ?? '', runImmediately: true };
        window.tell('Page.addScriptToEvaluateOnNewDocument', script);
        if (targetInfo.openerId) guard?.watchWindow(window, targetInfo.targetId);
      });
    }
    await browser.send('Fetch.enable', { patterns: [{}] });
    await this.follow(this.session);
  }

  /** Whoever has one of them is signed in. */
  async readSessionSecrets(): Promise<{ readonly cookies: string[]; readonly tokens: string[] }> {
    const { cookies } = await this.session.send('Network.getCookies', {});
    const tokens = await this.readList(listStoredTokens, 5000);
    return { cookies: cookies.map(({ value }) => value).filter(isLong), tokens: tokens.filter(isLong) };
  }

  /** Invoices often lie elsewhere. */
  protected readLinks(): Promise<string[]> {
    return this.readList(listLinks);
  }

  private async readList(expression: string, limitMs = 1000): Promise<string[]> {
    const answer = this.session
      .send('Runtime.evaluate', { expression, returnByValue: true, awaitPromise: true })
      .catch(() => undefined);
    // A page that hangs, or is about to go, answers neither this nor the agent.
    const { result } = (await Promise.race([answer, sleep(limitMs)])) ?? {};
    // Pages without an address of the web have no storage.
    return Array.isArray(result?.value) ? (result.value as string[]) : [];
  }

  /** Of the page or one of its frames or workers, before they run; the latter know only some of the commands. */
  protected async follow(session: DevToolsSession, windowId = this.mainFrameId): Promise<void> {
    this.sessions.add(session);
    session.once('detached', () => this.sessions.delete(session));
    session.on('Page.frameAttached', ({ frameId }) => void this.frames.set(frameId, windowId));
    session.on('Page.frameNavigated', ({ frame, type }) => {
      if (frame.id === this.mainFrameId) this.address = frame.url;
      this.noteDocument(frame, type);
    });
    session.on('Network.requestWillBeSent', ({ requestId, loaderId, initiator }) => {
      if (loaderId) this.askers.set(requestId, loaderId);
      else if (initiator.requestId) this.causes.set(requestId, initiator.requestId);
    });
    session.on('Target.attachedToTarget', ({ sessionId }) => {
      const child = session.sibling(sessionId);
      this.follow(child, windowId).catch(() => undefined);
      child.tell('Runtime.evaluate', { expression: closeSideWays + closeSockets });
      child.tell('Runtime.runIfWaitingForDebugger');
    });
    await Promise.all([
      this.watch(session),
      session.send('Page.enable'),
      // It would send what the page has asked for by itself, out of sight.
      session.send('Network.setBypassServiceWorker', { bypass: true }),
      session.send('Page.addScriptToEvaluateOnNewDocument', { source: this.pageScript, runImmediately: true }),
      session.send('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true }),
    ]);
  }

  async decide(browser: DevToolsSession, paused: PausedRequest): Promise<void> {
    const { requestId, request, resourceType } = paused;
    const mayPass = await this.mayPass(paused).catch((error: unknown) => {
      // The page would wait for ever.
      console.warn('A request could not be judged, and is refused', error);
      return false;
    });
    if (mayPass) {
      this.addresses.set(requestId, request.url);
      browser.tell('Fetch.continueRequest', { requestId });
      return;
    }
    this.noteRefusal(paused);
    // Without a content the page stays where it is.
    if (resourceType === 'Document') browser.tell('Fetch.fulfillRequest', { requestId, responseCode: 204 });
    else browser.tell('Fetch.failRequest', { requestId, errorReason: 'BlockedByClient' });
  }

  /** The document that asks; nothing when the browser does not tell. */
  protected async findAsker({ networkId = '' }: PausedRequest): Promise<string | undefined> {
    const find = () => this.askers.get(this.causes.get(networkId) ?? networkId);
    await this.untilTold(() => find() !== undefined);
    return find();
  }

  /** The browser may tell of it a moment later, but it does so before it answers anything else. */
  protected async untilTold(isTold: () => boolean): Promise<boolean> {
    if (isTold()) return true;
    const answers = [...this.sessions].map((session) => session.send('Runtime.evaluate', { expression: '0' }));
    // A page that waits for this very request answers nothing.
    await Promise.race([Promise.allSettled(answers), sleep(500)]);
    return isTold();
  }
}
