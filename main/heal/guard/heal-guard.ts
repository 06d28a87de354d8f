import type { Protocol } from 'devtools-protocol';
import { Effect } from 'effect';
import guardScript from '#main/heal/guard/guard-script.js?raw';
import { hearPages } from '#main/heal/guard/hear-pages.ts';
import { OpenPlaces } from '#main/heal/guard/open-places.ts';
import { closeSideWays, closeSockets, PageGuard, type PausedRequest } from '#main/heal/guard/page-guard.ts';
import { PressGuard } from '#main/heal/guard/press-guard.ts';
import { isReadingRequest } from '#main/heal/guard/read-only-scripts.ts';
import type { DevToolsSession } from '#shell/protocol.ts';

/**
 * Lets the agent look around in a signed-in account without changing it or telling others of it, whatever its scripts
 * try. It has a browser of its own, all of whose requests come by here.
 *
 * A page loads as it does for everyone. Once the agent has done something in it, it and all that it holds may only
 * read, until another page takes its place. The tab stays on the sites of the vendor throughout.
 */
export class HealGuard extends PageGuard {
  protected readonly pageScript = `${closeSideWays}${closeSockets}\n${guardScript}`;
  private readonly places: OpenPlaces;
  private readonly untilQuiet: Effect.Effect<unknown, unknown>;
  private readonly presses = new PressGuard((label) => void (this.blocked = label), { includePeople: true });
  private isActing = false;
  /** The agent has had no influence so far on what the pages load. */
  private isFirstPage = true;
  /** Documents in which the agent has done nothing. */
  private readonly untouched = new Set<string>();
  private blocked: string | undefined;

  constructor(session: DevToolsSession, sites: ReadonlySet<string>, untilQuiet: Effect.Effect<unknown, unknown>) {
    super(session);
    this.places = new OpenPlaces(sites);
    this.untilQuiet = untilQuiet;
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

  private async learnLinks(): Promise<void> {
    const page = this.address;
    for (const link of await this.readLinks()) this.places.learnLink(link, page);
  }

  protected async watch(session: DevToolsSession): Promise<void> {
    session.on('Network.responseReceived', ({ type, response: { url, mimeType } }) => {
      const isData = (type === 'XHR' || type === 'Fetch') && mimeType.includes('json');
      if (this.isFirstPage && isData) this.places.learn(url, true);
    });
    await Promise.all([
      hearPages(session, '__qkHealBlocked', (request) => void (this.blocked = request.slice(0, 500))),
      session.send('Network.enable', { maxTotalBufferSize: 0 }),
      this.presses.follow(session),
    ]);
  }

  protected noteDocument({ id, loaderId, url }: Protocol.Page.Frame, navigation: string): void {
    const isMain = id === this.mainFrameId;
    if (isMain) {
      this.untouched.clear();
      this.askers.clear();
    }
    // One out of the history comes back as it was left, and others than those of the web may be the agent's own.
    const isNew = navigation === 'Navigation' && /^https?:/.test(url) && !this.isActing;
    if (isNew && (isMain || this.untouched.size > 0)) this.untouched.add(loaderId);
  }

  protected noteRefusal({ request, resourceType }: PausedRequest): void {
    if (resourceType !== 'Ping') this.blocked ??= `${request.method} ${request.url}`.slice(0, 500);
  }

  protected async mayPass(paused: PausedRequest): Promise<boolean> {
    const { request, resourceType: type, frameId, redirectedRequestId = '' } = paused;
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
    const isUntouched = await this.isOfUntouchedPage(paused);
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

  private async isOfUntouchedPage(paused: PausedRequest): Promise<boolean> {
    if (this.untouched.size === 0) return false;
    if (paused.resourceType === 'Document') return this.untilTold(() => this.frames.has(paused.frameId));
    return this.untouched.has((await this.findAsker(paused)) ?? '');
  }
}
