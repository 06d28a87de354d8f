import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { DialogAnswer, PageDialog } from '#shell/shared/tab-view-messages.ts';
import { pdfPatterns } from '#shell/tabs/tab-pdfs.ts';

export interface PostBody {
  contentType: string;
  data: Uint8Array;
}

export interface EngineUserAgent {
  /** What pages get as long as nothing is sent to override it. */
  native: string;
  /** The default: the native one without a hint that nobody sees the page. */
  engine: string;
}

/** Which user agent a tab shows to which address. */
export interface UserAgentRules {
  /** Without a choice the engine's own is used. */
  choose: (url: string) => string | undefined;
  /** Address patterns of requests that are asked about one by one, besides all documents. */
  alsoAsk: string[];
}

/** Gives nothing if nobody sees the tab. */
type AskPerson = (dialog: PageDialog) => Promise<DialogAnswer | undefined>;

interface RequestOptions {
  engine: EngineUserAgent;
  ask: AskPerson;
  /** Hands an answer on to the page. */
  passAnswer: (answer: Protocol.Fetch.RequestPausedEvent) => void;
}

/**
 * Holds each document request of a page until the user agent for its address is set, so that the request and the
 * page's scripts name the same one from the start. It also turns a load into a post, which the protocol cannot.
 */
export class TabRequests {
  /** The page's server asked for name and password when nobody was there to answer. */
  isLockedOut = false;
  private readonly session: DevToolsSession;
  private readonly mainFrameId: string;
  private readonly options: RequestOptions;
  private rules: UserAgentRules;
  /** Where the page is, or is about to go. */
  private address = 'about:blank';
  private userAgent: string;
  private nextPost: PostBody | undefined;

  constructor(session: DevToolsSession, mainFrameId: string, rules: UserAgentRules, options: RequestOptions) {
    this.session = session;
    this.mainFrameId = mainFrameId;
    this.options = options;
    this.rules = rules;
    this.userAgent = options.engine.native;
    session.on('Fetch.requestPaused', (event) => {
      if (event.responseStatusCode === undefined && !event.responseErrorReason) this.continue(event);
      else options.passAnswer(event);
    });
    session.on('Fetch.authRequired', (event) => void this.signIn(event));
    this.applyRules(rules);
  }

  applyRules(rules: UserAgentRules): void {
    this.rules = rules;
    const patterns = rules.alsoAsk.map((urlPattern): Protocol.Fetch.RequestPattern => ({ urlPattern }));
    this.session.tell('Fetch.enable', {
      patterns: [{ resourceType: 'Document' }, ...pdfPatterns, ...patterns],
      handleAuthRequests: true,
    });
    // Before the first document: what that one asks for would still name another.
    this.showUserAgent(this.chooseUserAgent(this.address));
  }

  /** A frame of another site has a process of its own, which does not know what the page around it was told. */
  followFrame(session: DevToolsSession, address: string): void {
    overrideUserAgent(session, this.chooseUserAgent(address), this.options.engine);
  }

  /** The next document is asked for with this body. */
  postNext(body: PostBody | undefined): void {
    this.nextPost = body;
    if (body) this.bypassWorker(true);
  }

  continue({ requestId, request, resourceType, frameId }: Protocol.Fetch.RequestPausedEvent): void {
    const userAgent = this.chooseUserAgent(request.url);
    const headers: Record<string, string> = { ...request.headers, 'User-Agent': userAgent };
    const changes: Partial<Protocol.Fetch.ContinueRequestRequest> = {};
    if (resourceType === 'Document' && frameId === this.mainFrameId) {
      this.address = request.url;
      this.isLockedOut = false;
      this.showUserAgent(userAgent);
      if (this.nextPost) {
        headers['Content-Type'] = this.nextPost.contentType;
        changes.method = 'POST';
        changes.postData = Buffer.from(this.nextPost.data).toString('base64');
      }
    }
    const headerList = Object.entries(headers).map(([name, value]) => ({ name, value }));
    this.session.tell('Fetch.continueRequest', { requestId, headers: headerList, ...changes });
    if (changes.method) {
      this.nextPost = undefined;
      this.bypassWorker(false);
    }
  }

  /** A site's worker would send what cannot be held here. */
  bypassWorker(bypass: boolean): void {
    this.session.tell('Network.setBypassServiceWorker', { bypass });
  }

  private async signIn({ requestId, frameId, authChallenge }: Protocol.Fetch.AuthRequiredEvent): Promise<void> {
    const answer = await this.options.ask({ type: 'sign-in', url: authChallenge.origin, message: '', defaultText: '' });
    if (!answer && frameId === this.mainFrameId) this.isLockedOut = true;
    this.session.tell('Fetch.continueWithAuth', {
      requestId,
      authChallengeResponse: answer?.accept
        ? { response: 'ProvideCredentials', username: answer.username, password: answer.text }
        : // Shows the page that comes with the refusal; otherwise there would be none.
          { response: 'CancelAuth' },
    });
  }

  private chooseUserAgent(address: string): string {
    return this.rules.choose(address) ?? this.options.engine.engine;
  }

  private showUserAgent(userAgent: string): void {
    if (userAgent === this.userAgent) return;
    this.userAgent = userAgent;
    overrideUserAgent(this.session, userAgent, this.options.engine);
  }
}

function overrideUserAgent(session: DevToolsSession, userAgent: string, { native }: EngineUserAgent): void {
  // An empty text gives the native one back.
  const isOwn = userAgent !== native;
  session.tell('Emulation.setUserAgentOverride', {
    userAgent: isOwn ? userAgent : '',
    userAgentMetadata: isOwn ? describeBrands(userAgent) : undefined,
  });
}

/** Browsers of this family also name themselves in headers of their own, which vanish unless they are given. */
function describeBrands(userAgent: string): Protocol.Emulation.UserAgentMetadata | undefined {
  const version = /Chrome\/(\d+)/.exec(userAgent)?.[1];
  if (!version) return undefined;
  const platforms = { Windows: 'Windows NT', macOS: 'Macintosh', Linux: 'Linux' };
  const [platform = ''] = Object.entries(platforms).find(([, token]) => userAgent.includes(token)) ?? [];
  const brands = [
    { brand: 'Not:A-Brand', version: '8' },
    { brand: 'Chromium', version },
  ];
  return { brands, platform, platformVersion: '', architecture: '', model: '', mobile: false };
}
