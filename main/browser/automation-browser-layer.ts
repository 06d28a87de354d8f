import { readFile, rm } from 'node:fs/promises';
import { type Duration, Effect, Layer, Option, Schedule } from 'effect';
import { z } from 'zod';
import {
  AutomationBrowser,
  AutomationBrowserError,
  type AutomationError,
  FrameTarget,
  orTrueWhenTooLarge,
  Timeout,
  TimeoutSetting,
} from '#main/browser/automation-browser.ts';
import { browserWindowLayer } from '#main/browser/browser-window-layer.ts';
import { BrowserError, BrowserWindow, type TabError, WindowContext } from '#main/browser/browser-window.ts';
import type { ChooseDownload } from '#main/browser/choose-download.ts';
import { describePdfFailure, fetchPdf } from '#main/browser/download-pdf.ts';
import {
  clickPointScript,
  selectOptionScript,
  syntheticClickScript,
  typeTextScript,
} from '#main/browser/page-actions.ts';
import { matchesAddress } from '#main/browser/page-address.ts';
import { elementLookupScript } from '#main/browser/page-scripts.ts';
import { validatePdfBytes } from '#main/browser/pdf-bytes.ts';
import type { TabRequest } from '#main/browser/tabs/tab-broker.ts';
import { readPageAnswer, wrapPageScript } from '#main/browser/wrap-page-script.ts';

type ScriptFailure = AutomationError | z.ZodError;

const scriptTimeout = 'Timeout executing in page';
const nothing = z.unknown().transform(() => undefined);
const pointFormat = z.object({ x: z.number(), y: z.number() });

/** Pages may have put something of their own in the place of `fetch`; a new frame has the browser's. */
const readBlob = `async (address) => {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  document.documentElement.append(frame);
  try {
    const { fetch, FileReader } = frame.contentWindow;
    const blob = await (await fetch(address)).blob();
    const text = await new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(reader.result.split(',')[1]);
      reader.onerror = () => reject(reader.error ?? new Error('Blob read failed'));
      reader.readAsDataURL(blob);
    });
    if (!text) throw new Error('Empty blob response');
    return text;
  } finally {
    frame.remove();
  }
}`;

/** Address of the PDF that the browser's viewer shows in place of a page. */
const findShownPdf = `document.contentType === 'application/pdf' || document.querySelector('body > embed[type="application/pdf"]')
  ? location.href : null`;
const chooseOldest: ChooseDownload = ({ all: [oldest] }) => Effect.succeed(oldest?.state && oldest);
const hideCaret = `(() => {
  const style = document.createElement('style');
  style.id = 'hide-cursor';
  style.textContent = '* { caret-color: transparent; }';
  document.head.append(style);
})()`;
const showCaret = `document.getElementById('hide-cursor')?.remove()`;

/**
 * The services of one program that works in the tab of the request, until its scope closes. Each call makes layers of
 * its own, so that no program gets the services of another.
 */
export const tabServicesLayer = (request: TabRequest) =>
  Layer.effect(
    AutomationBrowser,
    Effect.map(BrowserWindow, createAutomationBrowser).pipe(
      Effect.tap(() => Effect.logInfo('Creating Browser Window')),
    ),
  ).pipe(Layer.provideMerge(browserWindowLayer(request)), Layer.merge(Layer.succeed(WindowContext, request)));

export function createAutomationBrowser(tab: BrowserWindow['Service']): AutomationBrowser['Service'] {
  const executeInPage = Effect.fn('executeInPage')(function* <A>(
    script: string,
    shape: z.ZodType<A>,
    args: readonly unknown[] = [],
    options?: { readonly whenPageLeaves: A },
  ): Effect.fn.Return<A, ScriptFailure> {
    const frame = yield* Effect.serviceOption(FrameTarget);
    const setting = yield* Effect.serviceOption(TimeoutSetting);
    const wrapped = wrapPageScript(script, args);
    const answered = (
      Option.isSome(frame) ? tab.evaluateInFrame(frame.value.srcPattern, wrapped) : tab.evaluate(wrapped)
    ).pipe(
      options
        ? Effect.catchIf(hasLeftPage, () => Effect.succeed({ success: true, result: options.whenPageLeaves }))
        : untilPageStays,
    );
    const answer = yield* answered.pipe(
      within(Option.isSome(setting) ? setting.value.timeout : '15 seconds', scriptTimeout),
      Effect.catchTag('Timeout', () =>
        answered.pipe(
          within('5 seconds', 'Timeout executing script after retry'),
          Effect.tap(() => Effect.logInfo('Retry script execution after timeout was successful')),
        ),
      ),
      Effect.catchTag('BrowserError', ({ message }) => describeScriptFailure(script, args, message)),
    );
    return yield* readScriptValue(answer, shape);
  });

  const getURL = () => tab.getURL().pipe(untilPageStays, within('15 seconds', scriptTimeout));
  /** An address as a plugin gives it; one beginning with "/" belongs to the site that the page shows. */
  const resolveAddress = Effect.fnUntraced(function* (address: string) {
    if (/^(?:about:blank$|blob:|http)/.test(address)) return address;
    const origin = address.startsWith('/') ? URL.parse(yield* getURL())?.origin : undefined;
    if (origin && origin !== 'null') return origin + address;
    const hint = address.includes('.') ? ' (did you forget to use a template string?)' : '';
    return yield* new AutomationBrowserError({ cause: `Invalid URL: ${address}${hint}` });
  });
  const checkURL = Effect.fnUntraced(function* (pattern: string) {
    return matchesAddress(yield* getURL(), yield* resolveAddress(pattern));
  });

  const findSelector = (selector: string, { scope }: { scope?: string } = {}) =>
    executeInPage(`Boolean(${elementLookupScript(selector, scope)})`, z.boolean());
  const waitForSelector: AutomationBrowser['Service']['waitForSelector'] = (selector, options = {}) =>
    poll(findSelector(selector, options), {
      timeout: options.timeout ?? '10 seconds',
      cause: `Timeout waiting for selector ${selector}`,
    }).pipe(Effect.withSpan('waitForSelector'));

  const clickElement = Effect.fnUntraced(function* (selector: string, scope: string | undefined, isNative: boolean) {
    const frame = yield* Effect.serviceOption(FrameTarget);
    if (!isNative || Option.isSome(frame)) {
      // A page that goes away at a click has been clicked; the next one must not be.
      const options = { whenPageLeaves: true };
      if (yield* executeInPage(syntheticClickScript(selector, scope), z.boolean(), [], options)) return;
      return yield* failPublicly('Failed to click element', 'gone');
    }
    const point = yield* executeInPage(clickPointScript(selector, scope), pointFormat.nullable());
    if (!point) return yield* failPublicly('Failed to click element', 'gone');
    // The page may do something long with the click, or ask the user.
    yield* Effect.timeoutOption(tab.clickAt(point), '15 seconds');
  });

  const downloadPdf: AutomationBrowser['Service']['downloadPdf'] = (address, { timeoutMs = 10_000, headers } = {}) =>
    describePdfFailure({ address, timeoutMs }, (failures) =>
      Effect.flatMap(resolveAddress(address), (url): Effect.Effect<Uint8Array, ScriptFailure> =>
        url.startsWith('blob:')
          ? Effect.flatMap(executeInPage(readBlob, z.string(), [url]), downloadBase64Pdf)
          : fetchPdf(tab, url, { timeoutMs, headers, failures }),
      ),
    );

  /** Its address may give it only once, or another one the next time. */
  const readShownPdf = (address: string) => {
    const sent = tab.findShownPdf(address);
    return sent ? validatePdfBytes(sent, 'shown page') : downloadPdf(address);
  };

  /** In the tab, or in the frame in which the caller works. */
  const shownPdf = Effect.gen(function* () {
    const look = executeInPage(findShownPdf, z.string().nullable());
    const inTab = yield* Effect.provideService(look, FrameTarget, { srcPattern: false });
    return inTab ?? (yield* look);
  });

  const readDownload = Effect.fnUntraced(function* <E, R>(choose: ChooseDownload<E, R>) {
    const file = yield* tab.waitForDownload(choose);
    yield* Effect.logInfo(`Reading PDF from ${file}`);
    const bytes = yield* Effect.promise(() => readFile(file));
    yield* Effect.promise(() => rm(file));
    return yield* validatePdfBytes(bytes, 'downloaded file');
  });
  /** Sites that open a document in a new tab show it in this one, where the list was. */
  const catchShownPdf = Effect.gen(function* () {
    const look = Effect.orElseSucceed(shownPdf, () => null);
    const address = yield* look.pipe(Effect.delay('500 millis'), Effect.repeat({ while: (shown) => shown === null }));
    const back = executeInPage('history.back()', nothing, [], { whenPageLeaves: undefined });
    const bytes = yield* Effect.ensuring(
      readShownPdf(address ?? ''),
      back.pipe(
        Effect.andThen(look.pipe(Effect.delay('100 millis'), Effect.repeat({ while: (shown) => shown !== null }))),
        Effect.andThen(tab.waitForNetworkIdle()),
        Effect.timeout('5 seconds'),
        Effect.ignore,
      ),
    );
    yield* tab.addShownPdf(address ?? '', bytes);
  });

  return {
    navigate: Effect.fn('navigate')(function* (address: string) {
      const url = yield* resolveAddress(address);
      yield* tab.navigate(url).pipe(
        // A download takes the place of a page, which stays as it was.
        Effect.catchIf(
          (error) => address === 'about:blank' || hasReason('aborted')(error),
          () => Effect.void,
        ),
        within('20 seconds', `Timeout navigating to ${url}`),
        Effect.retry({ times: 3, schedule: Schedule.spaced('2 seconds'), while: isNetworkError }),
        Effect.tapError(({ message }) => Effect.logError(`Navigation failed after retries: ${message}`)),
      );
    }),
    waitForNavigation: () =>
      tab
        .waitForNavigation()
        .pipe(
          Effect.catchTag(
            'BrowserError',
            ({ message }) => new AutomationBrowserError({ cause: `Error waiting for navigation: ${message}` }),
          ),
        ),
    waitForNetworkIdle: () => tab.waitForNetworkIdle(),
    waitForAnswers: (since) => tab.waitForAnswers(since),
    getURL,
    checkURL,
    waitForURL: (pattern, { timeout = '10 seconds' } = {}) =>
      poll(checkURL(pattern), { timeout, cause: `Timeout waiting for URL ${pattern}` }),

    executeInPage,
    waitForCondition: createConditionWait(executeInPage),
    findSelector,
    waitForSelector,
    click: (selector, { scope, timeout, native = false } = {}) =>
      (timeout === 0 ? Effect.void : waitForSelector(selector, { scope, timeout })).pipe(
        Effect.catchTag('Timeout', () => failPublicly(`Timeout waiting for element to click: ${selector}`, 'missing')),
        Effect.andThen(
          Effect.mapError(clickElement(selector, scope, native), (error) =>
            failPublicly(error.message, isGone(error) ? 'gone' : undefined),
          ),
        ),
        // The page may have put another one in its place.
        Effect.retry({ times: 1, while: isGone }),
        Effect.withSpan('click'),
      ),
    type: (selector, value, { scope } = {}) => executeInPage(typeTextScript(selector, scope), nothing, [value]),
    selectDropdownValue: (selector, value, { scope } = {}) =>
      executeInPage(selectOptionScript(selector, scope), nothing, [value]),

    downloadPdf,
    downloadBase64Pdf,
    getPdf: Effect.fnUntraced(function* () {
      const address = yield* shownPdf;
      if (address !== null) return yield* readShownPdf(address);
      yield* tab.evaluate(hideCaret);
      const bytes = yield* Effect.ensuring(tab.printToPdf(), Effect.ignore(tab.evaluate(showCaret)));
      return yield* validatePdfBytes(bytes, 'printed page');
    }),
    forgetDownloads: () => tab.forgetDownloads(),
    waitForPdfDownload: (choose = chooseOldest) =>
      Effect.raceFirst(readDownload(choose), Effect.forever(catchShownPdf)),

    getHtml: () =>
      tab.getHtml().pipe(
        untilPageStays,
        within('15 seconds', scriptTimeout),
        Effect.mapError(({ message }) => new AutomationBrowserError({ cause: `Error getting HTML: ${message}` })),
      ),
    screenshot: () => tab.screenshot(),
    getNetworkResponses: () => tab.getNetworkResponses(),
    startNetworkCapture: () => tab.startNetworkCapture(),
    clearNetworkResponses: () => tab.clearNetworkResponses(),
    clearCookies: () => tab.clearCookies(),
    setWindowOpenPolicy: (policy) => tab.setWindowOpenPolicy(policy),
    showBrowser: (reason) => tab.show(reason),
    hideBrowser: () => tab.hide(),
    closeBrowser: () => tab.close(),
  };
}

/** Of the answer that a wrapped script has given. */
export const readScriptValue = Effect.fnUntraced(function* <A>(
  answer: unknown,
  shape: z.ZodType<A>,
): Effect.fn.Return<A, ScriptFailure> {
  const outcome = readPageAnswer(answer);
  if (!outcome.success) return yield* new AutomationBrowserError({ cause: outcome.error });
  if (outcome.isTooLarge) {
    return yield* new AutomationBrowserError({ cause: 'The script gave too much data', isResultTooLarge: true });
  }
  const reading = shape.safeParse(outcome.result, { reportInput: true });
  return reading.success ? reading.data : yield* Effect.fail(reading.error);
});

/** The first look comes after the interval: a page that has just been acted on may still show its old state. */
const poll = <E, R>(
  check: Effect.Effect<boolean, E, R>,
  { timeout, interval = 500, cause }: { timeout: Duration.Input; interval?: Duration.Input; cause: string },
) =>
  check.pipe(Effect.delay(interval), Effect.repeat({ until: (isMet) => isMet }), within(timeout, cause), Effect.asVoid);

export const createConditionWait =
  (executeInPage: AutomationBrowser['Service']['executeInPage']): AutomationBrowser['Service']['waitForCondition'] =>
  (script, { timeout = '15 seconds', interval } = {}) =>
    poll(Effect.map(orTrueWhenTooLarge(executeInPage(script, z.unknown())), Boolean), {
      timeout,
      interval,
      cause: `Timeout waiting for condition: ${script}`,
    }).pipe(Effect.withSpan('waitForCondition'));

const within =
  (duration: Duration.Input, cause: string) =>
  <A, E, R>(work: Effect.Effect<A, E, R>) =>
    Effect.timeoutOrElse(work, { duration, orElse: () => new Timeout({ cause }) });

const hasReason = (reason: BrowserError['reason']) => (error: Timeout | TabError) =>
  error instanceof BrowserError && error.reason === reason;
const hasLeftPage = hasReason('page-left');

/** Asks again in the next page, should this one go away meanwhile. */
const untilPageStays = <A>(question: Effect.Effect<A, TabError>) =>
  Effect.retry(question, { while: hasLeftPage, schedule: Schedule.spaced('50 millis') });

const downloadBase64Pdf = (base64: string) => validatePdfBytes(Buffer.from(base64, 'base64'), 'base64 PDF');

const failPublicly = (cause: string, element?: AutomationBrowserError['element']) =>
  new AutomationBrowserError({ cause, isPublicError: true, element });

const isGone = (error: unknown) => error instanceof AutomationBrowserError && error.element === 'gone';

const isNetworkError = (error: Timeout | TabError) => error instanceof Timeout || hasReason('network')(error);

/** Of the arguments only the number is told: they are what was typed. */
const describeScriptFailure = (script: string, args: readonly unknown[], message: string) => {
  const hidden = JSON.stringify(
    args.map(() => '…'),
    null,
    2,
  );
  const lines = ["Couldn't execute script.", '', `Script: ${script}`, `with args: ${hidden}`, '', `Error: ${message}`];
  return new AutomationBrowserError({ cause: lines.join('\n') });
};
