import { Context, Data, type Duration, Effect } from 'effect';
import type { z } from 'zod';
import type { CapturedNetworkRequest, TabError, WindowOpenPolicy } from '#main/browser/browser-window.ts';
import type { ChooseDownload } from '#main/browser/choose-download.ts';
import type { AttentionReason } from '#main/browser/tabs/tab-broker.ts';

export class AutomationBrowserError extends Data.TaggedError('AutomationBrowserError')<{
  readonly cause: string;
  /** The cause is written for the user. */
  readonly isPublicError?: boolean;
  /** The script has done its work, but what it gave is too large to be had. */
  readonly isResultTooLarge?: boolean;
  /** Of a click: no such element has come, or the page has taken it away since it was seen. */
  readonly element?: 'missing' | 'gone' | undefined;
}> {
  override get message() {
    return this.cause;
  }
}

/** For a script of which only the work and the truth count: what is too large to be had is something all the same. */
export const orTrueWhenTooLarge = <E, R>(script: Effect.Effect<unknown, E, R>) =>
  Effect.catchIf(
    script,
    (error) => error instanceof AutomationBrowserError && error.isResultTooLarge === true,
    () => Effect.succeed(true),
  );

/** Every time-out of the automation service and of the step runner. */
export class Timeout extends Data.TaggedError('Timeout')<{ readonly cause: string }> {
  override get message() {
    return this.cause;
  }
}

/**
 * While provided, page scripts run in the first child frame (true), in the frame whose address contains the text, or in
 * the page itself (false).
 */
export class FrameTarget extends Context.Service<FrameTarget, { readonly srcPattern: boolean | string }>()(
  'FrameTarget',
) {}

/** While provided, replaces the 15 seconds that a page script may take. */
export class TimeoutSetting extends Context.Service<TimeoutSetting, { readonly timeout: Duration.Input }>()(
  'TimeoutSetting',
) {}

export type AutomationError = AutomationBrowserError | Timeout | TabError;

interface Lookup {
  /** Page-script expression of the element in which to look; the whole document when absent. */
  readonly scope?: string;
}

interface Wait extends Lookup {
  /** 10 seconds when absent. */
  readonly timeout?: Duration.Input;
}

/**
 * Works in the page of one tab as a careful person would.
 *
 * Selectors are CSS, or XPath when they begin with "/", "./" or ".[". `FrameTarget`
 * and `TimeoutSetting` are read from the caller's context.
 */
export class AutomationBrowser extends Context.Service<
  AutomationBrowser,
  {
    navigate(url: string): Effect.Effect<void, AutomationError>;
    waitForNavigation(): Effect.Effect<void, AutomationError>;
    waitForNetworkIdle(): Effect.Effect<void, AutomationError>;
    /**
     * Until the page has its answers to what it has asked for since then; without a time, since it was loaded. An idle
     * page may still wait for one that takes long.
     */
    waitForAnswers(since?: number): Effect.Effect<void, AutomationError>;
    getURL(): Effect.Effect<string, AutomationError>;
    /** "*" matches any run of characters, "?" one; a pattern beginning with "/" belongs to the current origin. */
    checkURL(pattern: string): Effect.Effect<boolean, AutomationError>;
    waitForURL(pattern: string, options?: { readonly timeout?: Duration.Input }): Effect.Effect<void, AutomationError>;

    /**
     * Runs a function, a statement list or an expression and checks its result against the shape. If the page goes away
     * meanwhile, the script runs in the next one, unless `whenPageLeaves` says what it has then come to.
     */
    executeInPage<A>(
      script: string,
      shape: z.ZodType<A>,
      args?: readonly unknown[],
      options?: { readonly whenPageLeaves: A },
    ): Effect.Effect<A, AutomationError | z.ZodError>;
    /** Checks every 500 ms, for 15 seconds, unless told otherwise. */
    waitForCondition(
      script: string,
      options?: { readonly timeout?: Duration.Input; readonly interval?: Duration.Input },
    ): Effect.Effect<void, AutomationError | z.ZodError>;

    findSelector(selector: string, options?: Lookup): Effect.Effect<boolean, AutomationError | z.ZodError>;
    waitForSelector(selector: string, options?: Wait): Effect.Effect<void, AutomationError | z.ZodError>;
    /** `native` sends trusted mouse input, except inside a frame. With a `timeout` of 0 the element must be there. */
    click(
      selector: string,
      options?: Wait & { readonly native?: boolean },
    ): Effect.Effect<void, AutomationError | z.ZodError>;
    type(selector: string, value: string, options?: Lookup): Effect.Effect<void, AutomationError | z.ZodError>;
    /** Succeeds without effect when no element matches. */
    selectDropdownValue(
      selector: string,
      value: string,
      options?: Lookup,
    ): Effect.Effect<void, AutomationError | z.ZodError>;

    /** The address is tried twice, each attempt for `timeoutMs` (10,000 when absent). */
    downloadPdf(
      url: string,
      options?: { readonly timeoutMs?: number; readonly headers?: Readonly<Record<string, string>> },
    ): Effect.Effect<Uint8Array, AutomationError>;
    downloadBase64Pdf(base64: string): Effect.Effect<Uint8Array, AutomationError>;
    /** The page printed, or the PDF that it shows. */
    getPdf(): Effect.Effect<Uint8Array, AutomationError | z.ZodError>;
    /**
     * Takes a PDF that the tab has downloaded, or that a site has shown in its place, however long that takes: the
     * chosen one, or else the oldest.
     */
    waitForPdfDownload<E = never, R = never>(
      choose?: ChooseDownload<E, R>,
    ): Effect.Effect<Uint8Array, AutomationError | E, R>;
    /** Keeps what the page was asked for until now from later callers, however late it comes. */
    forgetDownloads(): Effect.Effect<void>;

    getHtml(): Effect.Effect<string, AutomationError>;
    screenshot(): Effect.Effect<string, AutomationError>;
    /** Newest first. */
    getNetworkResponses(): Effect.Effect<readonly CapturedNetworkRequest[], AutomationError>;
    startNetworkCapture(): Effect.Effect<boolean, AutomationError>;
    clearNetworkResponses(): Effect.Effect<void, AutomationError>;
    clearCookies(): Effect.Effect<void, AutomationError>;
    setWindowOpenPolicy(policy: WindowOpenPolicy): Effect.Effect<void, AutomationError>;

    showBrowser(reason?: AttentionReason): Effect.Effect<void, AutomationError>;
    hideBrowser(): Effect.Effect<void, AutomationError>;
    closeBrowser(): Effect.Effect<void, AutomationError>;
  }
>()('@services/AutomationBrowser') {}
