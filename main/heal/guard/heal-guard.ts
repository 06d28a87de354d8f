import { setTimeout as sleep } from 'node:timers/promises';
import type { Protocol } from 'devtools-protocol';
import { Effect } from 'effect';
import { BrowserWindow, type WindowOpenPolicy } from '#main/browser/browser-window.ts';
import guardScript from '#main/heal/guard/guard-script.js?raw';
import { isReadingRequest } from '#main/heal/guard/read-only-scripts.ts';
import { findSite } from '#main/heal/guard/sites.ts';
import type { DevToolsSession } from '#shell/protocol.ts';

type PausedRequest = Protocol.Fetch.RequestPausedEvent;

/** Ways to a server into which the browser cannot look. For pages, and for workers, which know no other script of ours. */
const closeSideWays = `
  WebSocket.prototype.send = () => undefined;
  if (globalThis.BackgroundFetchManager) BackgroundFetchManager.prototype.fetch = () => undefined;
  for (const name of ['SharedWorker', 'WebSocketStream', 'WebTransport']) Reflect.deleteProperty(globalThis, name);`;

/** Many sites keep the sign-in not in a cookie but here, often inside of JSON. */
const listStoredTokens = `[localStorage, sessionStorage].flatMap((storage) =>
  Object.entries(storage).flatMap(([name, value]) => [
    ...(/token|secret|auth/i.test(name) ? [value] : []),
    ...Array.from(value.matchAll(/"\\w*(?:token|secret)\\w*":"([^"]+)"/gi), ([, token]) => token),
  ]))`;

/** Settings such as "dark" stand in cookies as well, and in half of all pages. */
const minimumSecretLength = 16;

/**
 * Lets the agent look around in a signed-in account without changing it, whatever its scripts try.
 *
 * A page loads as it does for everyone. Once the agent has done something in it, it and all that it holds may only
 * read, until another page takes its place. The tab stays on the sites of the vendor throughout.
 */
export class HealGuard {
  private readonly session: DevToolsSession;
  private readonly sites: ReadonlySet<string>;
  private readonly untilQuiet: Effect.Effect<unknown, unknown>;
  private mainFrameId = '';
  private isActing = false;
  /** Documents in which the agent has done nothing. */
  private readonly untouched = new Set<string>();
  /** By request, the document that asks. */
  private readonly askers = new Map<string, string>();
  private blocked: string | undefined;

  constructor(session: DevToolsSession, sites: ReadonlySet<string>, untilQuiet: Effect.Effect<unknown, unknown>) {
    this.session = session;
    this.sites = sites;
    this.untilQuiet = untilQuiet;
  }

  async start(): Promise<void> {
    const { frameTree } = await this.session.send('Page.getFrameTree');
    this.mainFrameId = frameTree.frame.id;
    const addAll = ({ frame, childFrames = [] }: Protocol.Page.FrameTree) => {
      this.untouched.add(frame.loaderId);
      childFrames.forEach(addAll);
    };
    addAll(frameTree);
    // A page that loads unseen would come into the tab unguarded.
    this.session.tell('Page.setPrerenderingAllowed', { isAllowed: false });
    await this.follow(this.session);
  }

  /**
   * Does something for the agent in the page, or in one that takes its place meanwhile: either may only read from then on.
   * What a new page wants to load comes first.
   */
  readonly act = <A, E, R>(work: Effect.Effect<A, E, R>): Effect.Effect<A, E, R> =>
    Effect.suspend(() =>
      this.untouched.size > 0 ? Effect.ignore(Effect.timeout(this.untilQuiet, '5 seconds')) : Effect.void,
    ).pipe(
      Effect.andThen(
        Effect.acquireUseRelease(
          Effect.sync(() => {
            this.isActing = true;
            this.untouched.clear();
          }),
          () => work,
          () => Effect.sync(() => void (this.isActing = false)),
        ),
      ),
    );

  isOwnSite(address: string): boolean {
    return !/^https?:/i.test(address) || this.sites.has(findSite(address) ?? '');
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
    const stored = this.session
      .send('Runtime.evaluate', { expression: listStoredTokens, returnByValue: true })
      .catch(() => undefined);
    // A page that hangs, or is about to go, answers neither this nor the agent.
    const { result } = (await Promise.race([stored, sleep(1000)])) ?? {};
    // Pages without an address of the web have no storage.
    const tokens = Array.isArray(result?.value) ? (result.value as string[]) : [];
    return [...cookies.map(({ value }) => value), ...tokens].filter(({ length }) => length >= minimumSecretLength);
  }

  /** Of the page or one of its frames or workers, before they run; the latter know only some of the commands. */
  private async follow(session: DevToolsSession): Promise<void> {
    session.on('Runtime.bindingCalled', ({ name, payload }) => {
      if (name === '__qkHealBlocked') this.blocked = payload.slice(0, 500);
    });
    session.on('Page.frameNavigated', ({ frame, type }) => this.noteDocument(frame, type));
    session.on('Network.requestWillBeSent', ({ requestId, loaderId }) => void this.askers.set(requestId, loaderId));
    session.on('Fetch.requestPaused', (paused) => void this.decide(session, paused));
    session.on('Target.attachedToTarget', ({ sessionId }) => {
      const child = session.sibling(sessionId);
      this.follow(child).catch(() => undefined);
      child.tell('Runtime.evaluate', { expression: closeSideWays });
      child.tell('Runtime.runIfWaitingForDebugger');
    });
    await Promise.all([
      session.send('Runtime.addBinding', { name: '__qkHealBlocked' }),
      session.send('Page.enable'),
      session.send('Network.enable', { maxTotalBufferSize: 0 }),
      // It would send what the page has asked for by itself, out of sight.
      session.send('Network.setBypassServiceWorker', { bypass: true }),
      session.send('Fetch.enable', { patterns: [{}] }),
      session.send('Page.addScriptToEvaluateOnNewDocument', {
        source: `${closeSideWays}\n${guardScript}`,
        runImmediately: true,
      }),
      session.send('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true }),
    ]);
  }

  private noteDocument({ id, loaderId, url }: Protocol.Page.Frame, type: string): void {
    const isMain = id === this.mainFrameId;
    if (isMain) {
      this.untouched.clear();
      this.askers.clear();
    }
    // One out of the history comes back as it was left, and others than those of the web may be the agent's own.
    const isNew = type === 'Navigation' && /^https?:/.test(url) && !this.isActing;
    if (isNew && (isMain || this.untouched.size > 0)) this.untouched.add(loaderId);
  }

  private async decide(session: DevToolsSession, paused: PausedRequest): Promise<void> {
    const { requestId, request, resourceType } = paused;
    if (await this.mayPass(session, paused)) {
      session.tell('Fetch.continueRequest', { requestId });
      return;
    }
    if (resourceType !== 'Ping') this.blocked ??= `${request.method} ${request.url}`.slice(0, 500);
    // Without a content the page stays where it is.
    if (resourceType === 'Document') session.tell('Fetch.fulfillRequest', { requestId, responseCode: 204 });
    else session.tell('Fetch.failRequest', { requestId, errorReason: 'BlockedByClient' });
  }

  private async mayPass(session: DevToolsSession, paused: PausedRequest): Promise<boolean> {
    const { request, resourceType, frameId, networkId = '' } = paused;
    const isReading = isReadingRequest(request);
    if (resourceType === 'Document') {
      const isUntouched = this.untouched.size > 0;
      const mayLeave = isUntouched && frameId !== this.mainFrameId;
      return (isReading || isUntouched) && (mayLeave || this.isOwnSite(request.url));
    }
    if (isReading) return true;
    // The browser may name the asker a moment later, but it does so before it answers anything else. A page that waits
    // for this very request answers nothing.
    if (!this.askers.has(networkId)) {
      const answer = session.send('Runtime.evaluate', { expression: '0' }).catch(() => undefined);
      await Promise.race([answer, sleep(500)]);
    }
    return this.untouched.has(this.askers.get(networkId) ?? '');
  }
}

/**
 * Guards the tab until the caller's scope closes. Then the page is loaded anew: what scripts of the agent have left in it
 * could do later what is refused now.
 */
export const openHealGuard = Effect.fnUntraced(function* (
  sites: ReadonlySet<string>,
  policyAfterwards: WindowOpenPolicy,
) {
  const tab = yield* BrowserWindow;
  const guard = new HealGuard(yield* tab.openProtocol(), sites, tab.waitForNetworkIdle());
  yield* Effect.acquireRelease(tab.setWindowOpenPolicy('read-only'), () =>
    Effect.ignore(tab.setWindowOpenPolicy(policyAfterwards)),
  );
  const renew = Effect.flatMap(tab.getURL(), (url) => tab.navigate(url)).pipe(
    Effect.timeout('10 seconds'),
    Effect.catch(() => tab.navigate('about:blank')),
    Effect.ignore,
  );
  yield* Effect.acquireRelease(
    Effect.promise(() => guard.start()),
    () => renew,
  );
  return guard;
});
