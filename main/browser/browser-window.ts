import { Context, Data, type Effect, type Scope } from 'effect';
import type { ChooseDownload } from '#main/browser/choose-download.ts';
import type { AttentionReason, BrowserTabHandle, TabEvent, TabRequest } from '#main/browser/tabs/tab-broker.ts';
import type { DevToolsSession } from '#shell/protocol.ts';

export class WindowContext extends Context.Service<WindowContext, TabRequest>()('@config/WindowContext') {}

export class BrowserError extends Data.TaggedError('BrowserError')<{
  readonly message: string;
  /**
   * page-left: the page went away under the command, because it was loaded anew or led elsewhere.
   * aborted: something else took the place of a navigation, such as a download.
   * network: the address could not be reached.
   */
  readonly reason?: 'page-left' | 'aborted' | 'network' | undefined;
}> {}

/** The page or its window no longer exists, as a rule because the user closed the tab. */
export class BrowserWindowClosedError extends Data.TaggedError('BrowserWindowClosedError') {
  override readonly message = 'Browser window was closed';
}

export type TabError = BrowserError | BrowserWindowClosedError;

export interface CapturedNetworkRequest {
  readonly url: string;
  readonly method: string;
  readonly responseBody: string;
  readonly requestBody?: string;
  readonly requestHeaders?: Readonly<Record<string, string>>;
  readonly responseHeaders?: Readonly<Record<string, string>>;
  readonly statusCode?: number;
}

export interface FetchedBytes {
  readonly data: Uint8Array;
  readonly status: number;
  /** Empty when the response names none. */
  readonly contentType: string;
  readonly finalUrl: string;
  readonly redirected: boolean;
}

/** "read-only" is "same-view" without forms that are sent to a new window. */
export type WindowOpenPolicy = 'same-view' | 'allow-child-windows' | 'read-only';

/** One tab of the collection browser at the lowest level: no time-outs and no retries. */
export class BrowserWindow extends Context.Service<
  BrowserWindow,
  {
    getURL(): Effect.Effect<string, TabError>;
    navigate(url: string): Effect.Effect<void, TabError>;
    waitForNavigation(): Effect.Effect<void, TabError>;
    waitForNetworkIdle(): Effect.Effect<void, TabError>;
    /** Until the page has its answers to what it has asked for since then; without a time, since it was loaded. */
    waitForAnswers(since?: number): Effect.Effect<void, TabError>;
    /** Newest first; empty while nothing was captured. */
    getNetworkResponses(): Effect.Effect<readonly CapturedNetworkRequest[], TabError>;
    /** false when capture runs already or could not start. */
    startNetworkCapture(): Effect.Effect<boolean, TabError>;
    clearNetworkResponses(): Effect.Effect<void, TabError>;
    setWindowOpenPolicy(policy: WindowOpenPolicy): Effect.Effect<void, TabError>;
    /** Completes at the next occurrence of the event. */
    on(event: 'close' | 'closed' | 'sign-in-confirmed'): Effect.Effect<TabEvent, TabError>;
    /** The file of the chosen PDF download. The caller deletes it. */
    waitForDownload<E, R>(choose: ChooseDownload<E, R>): Effect.Effect<string, TabError | E, R>;
    /** Offers a PDF that the tab has shown like a download. */
    addShownPdf(url: string, data: Uint8Array): Effect.Effect<void>;
    /** The page's downloads until now are for nobody who still comes, nor are those that it has been asked for. */
    forgetDownloads(): Effect.Effect<void>;
    /** What the site has sent for a PDF that the tab shows under the address. */
    findShownPdf(url: string): Uint8Array | undefined;
    fetchBytes(url: string, headers?: Readonly<Record<string, string>>): Effect.Effect<FetchedBytes, TabError>;
    clearCookies(): Effect.Effect<void, TabError>;
    getHtml(): Effect.Effect<string, TabError>;
    clickAt(point: { readonly x: number; readonly y: number }): Effect.Effect<void, TabError>;
    /** Interrupting it also ends a script that keeps the page from everything else. */
    evaluate(script: string): Effect.Effect<unknown, TabError>;
    /** In the first child frame (true), the one whose address contains the text, or the page itself (false). */
    evaluateInFrame(frame: boolean | string, script: string): Effect.Effect<unknown, TabError>;
    printToPdf(): Effect.Effect<Uint8Array, TabError>;
    show(reason?: AttentionReason): Effect.Effect<void, TabError>;
    hide(): Effect.Effect<void, TabError>;
    close(): Effect.Effect<void, TabError>;
    /** The visible page as a PNG data URL. */
    screenshot(): Effect.Effect<string, TabError>;
    /** A session of its own with the page. What it has changed ends with the caller's scope. */
    openProtocol(): Effect.Effect<DevToolsSession, TabError, Scope.Scope>;
    /**
     * An empty tab in a browser of its own, which begins with the cookies and the storage of this one, and with the
     * databases of the wanted sites. All that happens there is gone when the caller's scope closes.
     */
    openCopy(isWanted: (origin: string) => boolean): Effect.Effect<BrowserTabHandle, TabError, Scope.Scope>;
  }
>()('@services/BrowserWindow') {}
