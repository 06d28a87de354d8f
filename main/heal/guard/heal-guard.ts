import { setTimeout as sleep } from 'node:timers/promises';
import type { Protocol } from 'devtools-protocol';
import { Effect } from 'effect';
import guardScript from '#main/heal/guard/guard-script.js?raw';
import { hearPages } from '#main/heal/guard/hear-pages.ts';
import { OpenPlaces } from '#main/heal/guard/open-places.ts';
import { PressGuard } from '#main/heal/guard/press-guard.ts';
import { isReadingRequest } from '#main/heal/guard/read-only-scripts.ts';
import type { DevToolsSession } from '#shell/protocol.ts';

type PausedRequest = Protocol.Fetch.RequestPausedEvent;

/** Ways to a server into which the browser cannot look. For pages, and for workers, which know no other script of ours. */
const closeSideWays = `
  WebSocket = class extends EventTarget {
    readyState = 3;
    send() {}
    close() {}
  };
  for (const name of ['WebTransport', 'WebSocketStream', 'RTCPeerConnection', 'webkitRTCPeerConnection', 'SharedWorker']) {
    Reflect.deleteProperty(globalThis, name);
  }`;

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
const minimumSecretLength = 16;

/**
 * Lets the agent look around in a signed-in account without changing it or telling others of it, whatever its scripts
 * try. It has a browser of its own, all of whose requests come by here.
 *
 * A page loads as it does for everyone. Once the agent has done something in it, it and all that it holds may only
 * read, until another page takes its place. The tab stays on the sites of the vendor throughout.
 */
export class HealGuard {
  private readonly session: DevToolsSession;
  private readonly places: OpenPlaces;
  private readonly untilQuiet: Effect.Effect<unknown, unknown>;
  private readonly presses = new PressGuard((label) => void (this.blocked = label), { includePeople: true });
  private mainFrameId = '';
  private address = '';
  private isActing = false;
  /** The agent has had no influence so far on what the pages load. */
  private isFirstPage = true;
  private readonly sessions = new Set<DevToolsSession>();
  private readonly frames = new Set<string>();
  /** Documents in which the agent has done nothing. */
  private readonly untouched = new Set<string>();
  /** By request, the document that asks. */
  private readonly askers = new Map<string, string>();
  /** By request, where it went. */
  private readonly addresses = new Map<string, string>();
  private blocked: string | undefined;

  constructor(session: DevToolsSession, sites: ReadonlySet<string>, untilQuiet: Effect.Effect<unknown, unknown>) {
    this.session = session;
    this.places = new OpenPlaces(sites);
    this.untilQuiet = untilQuiet;
  }

  /** Comes before the first page. */
  async start(): Promise<void> {
    const { frameTree } = await this.session.send('Page.getFrameTree');
    this.mainFrameId = frameTree.frame.id;
    // A page that loads unseen would come into the tab unguarded.
    this.session.tell('Page.setPrerenderingAllowed', { isAllowed: false });
    const { browser } = this.session;
    browser.on('Fetch.requestPaused', (paused) => void this.decide(browser, paused));
    // Windows that the page opens. They wait at their start until the tab, which hears of them next, lets them run.
    browser.prependListener('Target.attachedToTarget', ({ sessionId }) => {
      const script = { source: closeSideWays, runImmediately: true };
      browser.sibling(sessionId).tell('Page.addScriptToEvaluateOnNewDocument', script);
    });
    await browser.send('Fetch.enable', { patterns: [{}] });
    await this.follow(this.session);
  }

  /**
   * Does something for the agent in the page, or in one that takes its place meanwhile: either may only read from then on.
   * What a new page wants to load comes first.
   */
  readonly act = <A, E, R>(work: Effect.Effect<A, E, R>): Effect.Effect<A, E, R> =>
    Effect.suspend(() =>
      this.untouched.size > 0
        ? Effect.andThen(
            Effect.ignore(Effect.timeout(this.untilQuiet, '5 seconds')),
            Effect.promise(() => this.learnLinks()),
          )
        : Effect.void,
    ).pipe(
      Effect.andThen(
        Effect.acquireUseRelease(
          Effect.sync(() => {
            this.isActing = true;
            this.isFirstPage = false;
            this.untouched.clear();
          }),
          () => work,
          () => Effect.sync(() => void (this.isActing = false)),
        ),
      ),
    );

  /** Tells whether the agent may go there, and from then on reckons with what its address may hold. */
  mayVisit(address: string): boolean {
    this.isFirstPage = false;
    return this.places.isOpen(address);
  }

  /** What was refused since the last call: the label of a button, or a request. */
  takeBlockedLabel(): string | undefined {
    const label = this.blocked;
    this.blocked = undefined;
    return label;
  }

  /** Whoever has them is signed in. */
  async listSessionSecrets(): Promise<string[]> {
    const { cookies } = await this.session.send('Network.getCookies', {});
    const tokens = await this.readList(listStoredTokens, 5000);
    return [...cookies.map(({ value }) => value), ...tokens].filter(({ length }) => length >= minimumSecretLength);
  }

  /** Invoices often lie elsewhere. */
  private async learnLinks(): Promise<void> {
    const page = this.address;
    for (const link of await this.readList(listLinks)) this.places.learnLink(link, page);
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
  private async follow(session: DevToolsSession): Promise<void> {
    this.sessions.add(session);
    session.once('detached', () => this.sessions.delete(session));
    session.on('Page.frameAttached', ({ frameId }) => void this.frames.add(frameId));
    session.on('Page.frameNavigated', ({ frame, type }) => this.noteDocument(frame, type));
    session.on('Network.requestWillBeSent', ({ requestId, loaderId }) => void this.askers.set(requestId, loaderId));
    session.on('Network.responseReceived', ({ type, response: { url, mimeType } }) => {
      const isData = (type === 'XHR' || type === 'Fetch') && mimeType.includes('json');
      if (this.isFirstPage && isData) this.places.learn(url, true);
    });
    session.on('Target.attachedToTarget', ({ sessionId }) => {
      const child = session.sibling(sessionId);
      this.follow(child).catch(() => undefined);
      child.tell('Runtime.evaluate', { expression: closeSideWays });
      child.tell('Runtime.runIfWaitingForDebugger');
    });
    await Promise.all([
      hearPages(session, '__qkHealBlocked', (request) => void (this.blocked = request.slice(0, 500))),
      session.send('Page.enable'),
      session.send('Network.enable', { maxTotalBufferSize: 0 }),
      // It would send what the page has asked for by itself, out of sight.
      session.send('Network.setBypassServiceWorker', { bypass: true }),
      session.send('Page.addScriptToEvaluateOnNewDocument', {
        source: `${closeSideWays}\n${guardScript}`,
        runImmediately: true,
      }),
      this.presses.follow(session),
      session.send('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true }),
    ]);
  }

  private noteDocument({ id, loaderId, url }: Protocol.Page.Frame, type: string): void {
    const isMain = id === this.mainFrameId;
    if (isMain) {
      this.address = url;
      this.untouched.clear();
      this.askers.clear();
    }
    // One out of the history comes back as it was left, and others than those of the web may be the agent's own.
    const isNew = type === 'Navigation' && /^https?:/.test(url) && !this.isActing;
    if (isNew && (isMain || this.untouched.size > 0)) this.untouched.add(loaderId);
  }

  private async decide(browser: DevToolsSession, paused: PausedRequest): Promise<void> {
    const { requestId, request, resourceType } = paused;
    if (await this.mayPass(paused)) {
      this.addresses.set(requestId, request.url);
      browser.tell('Fetch.continueRequest', { requestId });
      return;
    }
    if (resourceType !== 'Ping') this.blocked ??= `${request.method} ${request.url}`.slice(0, 500);
    // Without a content the page stays where it is.
    if (resourceType === 'Document') browser.tell('Fetch.fulfillRequest', { requestId, responseCode: 204 });
    else browser.tell('Fetch.failRequest', { requestId, errorReason: 'BlockedByClient' });
  }

  private async mayPass({
    request,
    resourceType: type,
    frameId,
    networkId = '',
    redirectedRequestId = '',
  }: PausedRequest): Promise<boolean> {
    const { url } = request;
    const isReading = isReadingRequest(request);
    const isDocument = type === 'Document';
    if (this.isFirstPage) {
      this.places.learn(url, isDocument);
      return true;
    }
    if (isDocument && frameId === this.mainFrameId) {
      return (isReading || this.untouched.size > 0) && this.places.isOpen(url);
    }
    const isUntouched = await this.isOfUntouchedPage(isDocument, frameId, networkId);
    const isFile = isDocument && !this.frames.has(frameId);
    const mayLoad = this.places.mayLoad({
      url,
      type: isFile ? 'File' : type,
      referrer: request.headers['Referer'],
      redirectedFrom: this.addresses.get(redirectedRequestId),
      untouchedPage: isUntouched ? this.address : undefined,
    });
    return mayLoad && (isReading || isUntouched);
  }

  private async isOfUntouchedPage(isDocument: boolean, frameId: string, networkId: string): Promise<boolean> {
    if (this.untouched.size === 0) return false;
    const isKnown = () => (isDocument ? this.frames.has(frameId) : this.askers.has(networkId));
    // The browser may tell of it a moment later, but it does so before it answers anything else. A page that waits for
    // this very request answers nothing.
    if (!isKnown()) {
      const answers = [...this.sessions].map((session) => session.send('Runtime.evaluate', { expression: '0' }));
      await Promise.race([Promise.allSettled(answers), sleep(500)]);
    }
    return isKnown() && (isDocument || this.untouched.has(this.askers.get(networkId) ?? ''));
  }
}
