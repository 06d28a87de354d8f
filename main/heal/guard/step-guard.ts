import { randomUUID } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Protocol } from 'devtools-protocol';
import { Effect } from 'effect';
import limitSockets from '#main/heal/guard/limit-sockets.js?raw';
import { closeSideWays, PageGuard, type PausedRequest } from '#main/heal/guard/page-guard.ts';
import type { VendorPlaces } from '#main/heal/guard/vendor-places.ts';
import { maskSecrets, type SecretMask } from '#main/logging/shared/secret-mask.ts';
import { decodePercents } from '#main/system/parse-text.ts';
import type { DevToolsSession } from '#shell/protocol.ts';

/** What steps were kept from. Pictures and counters are missed by nobody. */
export interface RefusedRequest {
  readonly kind: 'change' | 'visit';
  readonly address: string;
}

interface StepGuardOptions {
  readonly places: VendorPlaces;
  /** Hides passwords and the like. */
  readonly hideSettings: SecretMask;
  readonly untilQuiet: Effect.Effect<unknown, unknown>;
  readonly tell: (refused: RefusedRequest) => void;
}

/** What nobody needs for a list or a file. */
const changingMethods = new Set(['DELETE', 'PUT', 'PATCH']);
const dataTypes = /json|xml|html|csv|pdf|octet|javascript/i;
const maxAnswerBytes = 5_000_000;
const readingMs = 2000;
/** A page that does not come to rest is worked with all the same. */
const restMs = 5000;

/**
 * Holds steps that an agent has written to reading invoices, whatever their scripts try.
 *
 * The vendor's pages work as they do for everyone. One in which a script of such a step has run may ask for more, and
 * send what a list or a file needs, but only where the vendor's own pages have led, and it changes nothing.
 */
export class StepGuard extends PageGuard {
  /** By it, scripts of pages are told that sockets are limited from now on. */
  private readonly socketLimit = `_${randomUUID().replaceAll('-', '')}`;
  protected readonly pageScript: string;
  private readonly places: VendorPlaces;
  /** Hosts to which links have led. Anybody may have left a link in a portal, and gets nothing of the account. */
  private readonly linked = new Set<string>();
  private readonly untilQuiet: StepGuardOptions['untilQuiet'];
  private readonly tell: StepGuardOptions['tell'];
  private readonly hideSettings: SecretMask;
  /** A link may then lead to the service that needs the password. */
  isSigningIn = false;
  private isWatching = false;
  /** Something of the steps may still be at work. */
  private hasWatched = false;
  private isActing = false;
  /** Scripts of the steps have run in the page, or can reach into it. */
  private isTouched = false;
  /** A step has pressed something in it. */
  private isPressed = false;
  private loadedAt = 0;
  /** By document that no script of the steps can reach, its origin. */
  private readonly untouched = new Map<string, string>();
  private readonly untouchedWindows = new Set<string>();
  private readonly ownRequests = new Set<string>();
  private readonly ownChanges = new Set<string>();
  private readonly appScripts = new Map<string, DevToolsSession>();
  /** Answers that may name other places, while the browser hands them over. */
  private readonly readings = new Set<Promise<void>>();
  private readonly secrets = new Set<string>();
  private readonly tokens = new Set<string>();
  private hideSecrets: SecretMask;
  /** Steps have seen what stands in the page. */
  private isSeen = false;
  /** Without cookies, by which counters know people again. */
  private hideTokens = maskSecrets([]);
  /** Steps that knew them have made the address of the page. */
  private tellsSecrets = false;
  /** The page has been opened by the steps, not by the vendor. */
  private isLed = false;
  /** Where a step is about to lead. */
  private expected: string | undefined;

  constructor(session: DevToolsSession, { places, hideSettings, untilQuiet, tell }: StepGuardOptions) {
    super(session);
    this.places = places;
    this.hideSettings = hideSettings;
    this.hideSecrets = hideSettings;
    this.untilQuiet = untilQuiet;
    this.tell = tell;
    const limit = limitSockets.trim().replace(/;$/, '');
    this.pageScript = `${closeSideWays};(${limit})('${this.socketLimit}', ${JSON.stringify(places.listOpen())});`;
  }

  override async start(): Promise<void> {
    await super.start();
    // One that an earlier run has left.
    this.isTouched = /^https?:/.test(this.address);
  }

  /** From here on steps run that an agent has written, or that such steps have led somewhere. */
  watchSteps(isWatching: boolean): void {
    this.isWatching = isWatching;
    this.hasWatched ||= isWatching;
  }

  /** The person may go on in the page, once nothing of the steps is left in it. */
  async release(): Promise<void> {
    if (this.isTouched) await this.session.send('Page.navigate', { url: this.address });
    this.isWatching = false;
  }

  /** A step may go on with what an answer names before that has been read here. */
  async untilRead(): Promise<void> {
    await Promise.all(this.readings);
  }

  /** Whether a step may lead there. */
  mayVisit(address: string): boolean {
    // Others belong to the site that the page shows.
    const target = URL.canParse(address, this.address) ? new URL(address, this.address).href : undefined;
    this.expected = target?.replace(/#.*/, '');
    if (!this.isWatching || !/^https?:/i.test(address) || !this.expected) return true;
    const isLinked = this.linked.has(new URL(this.expected).host) && !holds(this.hideSecrets, address);
    const mayVisit = isLinked || this.places.isOpen(address) || this.places.isNamed(address);
    if (!mayVisit) this.tell({ kind: 'visit', address });
    return mayVisit;
  }

  /** Whether a step may tell the page this: one to which a link has led could spell it as it likes. */
  mayTell(...told: readonly unknown[]): boolean {
    const mayTell = !this.isAway || !holds(this.hideSecrets, JSON.stringify(told));
    if (!mayTell) this.tell({ kind: 'visit', address: this.address });
    return mayTell;
  }

  /** The page is no part of the portal: as a rule the person signs in there. */
  get isElsewhere(): boolean {
    return this.isWatching && /^https?:/.test(this.address) && !this.places.isOpen(this.address);
  }

  /** For what a step does with the page as a person would. */
  readonly press = <A, E, R>(work: Effect.Effect<A, E, R>): Effect.Effect<A, E, R> =>
    Effect.suspend(() => {
      this.isPressed = true;
      // A page that is about to go no longer tells them.
      return this.isTouched ? work : Effect.andThen(this.learnLinks, work);
    });

  private readonly learnLinks = Effect.promise(async () => {
    for (const link of await this.readLinks()) this.places.learnAddresses(link, this.address);
  });

  /**
   * The answer of a script that does nothing but look: the browser itself ends every other. Nothing of it remains in the
   * page.
   */
  async read(expression: string): Promise<unknown> {
    const options = { throwOnSideEffect: true, returnByValue: true, timeout: readingMs };
    const answer = await this.session.send('Runtime.evaluate', { expression, ...options }).catch(() => undefined);
    if (!answer || answer.exceptionDetails) return undefined;
    if (this.isWatching && !this.isSeen && !this.isElsewhere) {
      this.isSeen = true;
      await this.learnSecrets().catch(() => undefined);
    }
    return answer.result.value;
  }

  /** For any other script of a step. What the page wants to load by itself comes first. */
  readonly run = <A, E, R>(script: Effect.Effect<A, E, R>, isInFrame: boolean): Effect.Effect<A, E, R> =>
    Effect.suspend(() => {
      if (!this.isWatching) return script;
      const prepare = this.isTouched && !isInFrame ? Effect.void : this.beforeTouch;
      const begin = Effect.sync(() => {
        this.isActing = true;
        this.touch(isInFrame);
      });
      const end = Effect.sync(() => void (this.isActing = false));
      return Effect.andThen(
        prepare,
        Effect.acquireUseRelease(
          begin,
          () => script,
          () => end,
        ),
      );
    });

  private readonly beforeTouch = Effect.suspend(() => {
    const rest = Math.max(0, this.loadedAt + restMs - Date.now());
    return Effect.all([
      Effect.ignore(Effect.timeout(this.untilQuiet, rest)),
      this.learnLinks,
      Effect.promise(async () => {
        if (!this.isElsewhere) await this.learnSecrets().catch(() => undefined);
        const expression = `globalThis.${this.socketLimit}?.(${JSON.stringify(this.places.listOpen())})`;
        const limited = this.session.send('Runtime.evaluate', { expression }).catch(() => undefined);
        // A page that hangs does this, too, before it runs anything else.
        await Promise.race([limited, sleep(restMs)]);
      }),
    ]);
  });

  private async learnSecrets(): Promise<void> {
    const { cookies, tokens } = await this.readSessionSecrets();
    // A sign-in also keeps who signs in, and where, which other services are told.
    for (const token of tokens) if (!/^https?:|^\S+@\S+$/.test(token)) this.tokens.add(token);
    for (const secret of [...cookies, ...tokens]) this.secrets.add(secret);
    this.hideTokens = maskSecrets([...this.tokens]);
    const hideSession = maskSecrets([...this.secrets]);
    this.hideSecrets = (value) => hideSession(this.hideSettings(value));
  }

  private touch(isInFrame: boolean): void {
    this.isTouched = true;
    this.untouchedWindows.clear();
    const reached = originOf(this.address);
    for (const [document, origin] of this.untouched) {
      // A script cannot look into documents of others, unless it runs there.
      if (isInFrame || origin === reached) this.untouched.delete(document);
    }
  }

  protected override watchWindow(session: DevToolsSession, windowId: string): void {
    this.frames.set(windowId, windowId);
    if (!this.isTouched) this.untouchedWindows.add(windowId);
    this.follow(session, windowId).catch(() => undefined);
  }

  protected async watch(session: DevToolsSession): Promise<void> {
    const answers = new Map<string, { readonly isData: boolean; readonly question: string }>();
    const questions = new Map<string, string>();
    session.on('Network.requestWillBeSent', ({ requestId, request }) => {
      questions.set(requestId, `${request.url} ${request.postData ?? ''}`);
    });
    session.on('Network.responseReceived', ({ requestId, loaderId, type, response }) => {
      const { url, mimeType } = response;
      if (!/^https?:/.test(url)) return;
      const isOwn = !this.hasWatched || this.untouched.has(loaderId);
      const isData = (type === 'XHR' || type === 'Fetch') && dataTypes.test(mimeType);
      if (isOwn && isData) this.learnPlace(url);
      if (isOwn && type === 'Script' && !this.isAway) this.appScripts.set(requestId, session);
      if (isData || type === 'Document') answers.set(requestId, { isData, question: questions.get(requestId) ?? url });
      questions.delete(requestId);
    });
    session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      const answer = answers.get(requestId);
      answers.delete(requestId);
      if (!answer || encodedDataLength > maxAnswerBytes) return;
      const learning = session
        .send('Network.getResponseBody', { requestId })
        .then(({ body }) => this.places.learnAddresses(body, answer.question))
        .catch(() => undefined);
      // A page that waits for what is to be decided hands over nothing, and a closed frame never does.
      const reading = Promise.race([learning, sleep(readingMs)]).finally(() => this.readings.delete(reading));
      this.readings.add(reading);
    });
    session.on('Network.webSocketCreated', ({ url }) => {
      if (!this.isTouched) this.places.learnSource(url);
    });
    await session.send('Network.enable', { maxTotalBufferSize: 50_000_000, maxResourceBufferSize: maxAnswerBytes });
  }

  protected noteDocument({ id, loaderId, url }: Protocol.Page.Frame, navigation: string): void {
    const isMain = id === this.mainFrameId;
    if (isMain) {
      this.untouched.clear();
      this.askers.clear();
      this.loadedAt = Date.now();
      this.isPressed = false;
      this.isSeen = false;
      this.tellsSecrets = this.isLed && this.hideSecrets(decodePercents(url)) !== decodePercents(url);
    }
    // One out of the history comes back as it was left, and others than those of the web may be the steps' own.
    const isNew = navigation === 'Navigation' && /^https?:/.test(url) && !this.isActing;
    if (isMain) this.isTouched = !isNew;
    if (isNew && (!this.isTouched || originOf(url) !== originOf(this.address))) {
      this.untouched.set(loaderId, originOf(url));
    }
  }

  protected noteRefusal(paused: PausedRequest): void {
    const { request, resourceType } = paused;
    const { url, method } = request;
    if (changingMethods.has(method)) this.tell({ kind: 'change', address: url });
    else if (resourceType === 'Document' || holds(this.hideTokens, sentBy(paused)))
      this.tell({ kind: 'visit', address: url });
  }

  protected async mayPass(paused: PausedRequest): Promise<boolean> {
    const { requestId, request, redirectedRequestId, resourceType, frameId } = paused;
    const { url, method } = request;
    if (!/^https?:/i.test(url)) return true;
    const change = changingMethods.has(method) && `${method} ${url.replace(/[?#].*/, '')}`;
    const isRedirected = redirectedRequestId !== undefined;
    if (isRedirected && !this.maySendOn(this.addresses.get(redirectedRequestId) ?? '', url)) return false;
    const isOwn = isRedirected ? this.ownRequests.has(redirectedRequestId) : await this.isOfVendorAlone(paused);
    if (resourceType === 'Document' && frameId === this.mainFrameId) this.isLed = !isOwn && !isRedirected;
    const isFree = isOwn && !(this.isWatching && this.isPressed);
    if (!isFree && change && !this.ownChanges.has(change)) return false;
    if (!isOwn && !(await this.mayAsk(paused))) return false;
    // Last, as it asks others for the name, which may tell something too.
    if (!this.places.isOpen(url) && !(await this.places.isWithinReach(url))) return false;
    if (!isOwn) return true;
    this.ownRequests.add(requestId);
    if (change) this.ownChanges.add(change);
    if (resourceType === 'Document') this.learnPlace(url, this.isPressed);
    else if (/^(?:Script|Stylesheet|Font)$/.test(resourceType)) this.places.learnFile(url);
    return true;
  }

  /** A link has led out of the portal. */
  private get isAway(): boolean {
    return this.isElsewhere && !this.isSigningIn;
  }

  private learnPlace(url: string, isLink = false): void {
    if (this.isAway || (isLink && this.isWatching && !this.isSigningIn)) this.linked.add(new URL(url).host);
    else this.places.learnSource(url);
  }

  /** Whether the vendor's pages send it by themselves. */
  private async isOfVendorAlone(paused: PausedRequest): Promise<boolean> {
    if (!this.hasWatched) return true;
    const { request, resourceType, frameId } = paused;
    if (request.url === this.expected) {
      this.expected = undefined;
      return false;
    }
    const isWary = this.tellsSecrets || this.isAway;
    if (isWary && !this.places.isOpen(request.url) && this.holdsSecret(paused)) return false;
    // Whoever can reach a window can lead it, and all frames in it, elsewhere.
    if (resourceType === 'Document') {
      await this.untilTold(() => this.frames.has(frameId));
      const windowId = this.frames.get(frameId);
      // A step has asked for a file, without any page.
      if (windowId === undefined) return !this.isWatching;
      return windowId === this.mainFrameId ? !this.isTouched : this.untouchedWindows.has(windowId);
    }
    return this.untouched.has((await this.findAsker(paused)) ?? '');
  }

  private async mayAsk(paused: PausedRequest): Promise<boolean> {
    const { request, resourceType, redirectedRequestId } = paused;
    const { url, method, headers } = request;
    if (this.places.isOpen(url)) return true;
    if (redirectedRequestId !== undefined) return !holds(this.hideTokens, sentBy(paused));
    if (holds(this.hideSecrets, Object.values(headers).join(' '))) return false;
    await this.untilRead();
    if (method === 'GET' && this.places.isNamed(url)) return true;
    // Billing often lies at another company, to which a link leads.
    const isLinked = originOf(url) === originOf(this.address) || this.linked.has(new URL(url).host);
    if (isLinked && !this.holdsSecret(paused)) return true;
    if (/^(?:Script|Stylesheet|Font)$/.test(resourceType)) {
      return this.places.isPartOfApp(url) && !this.holdsSecret(paused);
    }
    return /^(?:Document|XHR|Fetch)$/.test(resourceType) && this.isNamedByApp(url);
  }

  /** A server that sends on to whatever address it is given finds it in its own, which a link of the vendor may have. */
  private maySendOn(sender: string, url: string): boolean {
    if (!this.hasWatched || this.places.isOpen(url) || this.places.isNamed(sender)) return true;
    return !decodePercents(sender).includes(new URL(url).hostname);
  }

  private holdsSecret(paused: PausedRequest): boolean {
    return holds(this.hideSecrets, sentBy(paused));
  }

  /** In the scripts of the vendor's pages, in which nobody else can leave a word. */
  private async isNamedByApp(address: string): Promise<boolean> {
    const { hostname } = new URL(address);
    const searches = Array.from(this.appScripts, async ([requestId, session]) => {
      const { result } = await session.send('Network.searchInResponseBody', { requestId, query: `//${hostname}` });
      return result.length > 0;
    });
    const found = await Promise.allSettled(searches);
    return found.some((search) => search.status === 'fulfilled' && search.value);
  }
}

const sentBy = ({ request: { url, postData = '' } }: PausedRequest) => `${url} ${postData}`;

function holds(hide: SecretMask, text: string): boolean {
  const sent = decodePercents(text);
  return hide(sent) !== sent;
}

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : '');
