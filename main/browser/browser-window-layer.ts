import { Effect, Layer, type Scope } from 'effect';
import { BrowserError, BrowserWindow, BrowserWindowClosedError } from '#main/browser/browser-window.ts';
import { leaveOutTyped } from '#main/browser/clean-html.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import { followPageActivity } from '#main/browser/page-activity.ts';
import { loadPage, untilUsable } from '#main/browser/page-load.ts';
import { copyPageStorage } from '#main/browser/page-storage.ts';
import type { BrowserTabHandle, TabEvent, TabRequest } from '#main/browser/tabs/tab-broker.ts';
import type { Frame } from '#shell/tabs/tab-frames.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** Works in the tab of the request until the caller's scope closes. Each call gives a service of its own. */
export const browserWindowLayer = (request: TabRequest) => Layer.effect(BrowserWindow, makeBrowserWindow(request));

const readHtml = `(() => {
  const copy = document.documentElement.cloneNode(true);
  for (const element of copy.querySelectorAll('script, style')) element.remove();
  copy.querySelectorAll('[value], textarea').forEach(${leaveOutTyped});
  return copy.outerHTML;
})()`;

const makeBrowserWindow = Effect.fnUntraced(function* (request: TabRequest) {
  yield* Effect.logInfo('Initializing new Browser Window');
  const handle = yield* OpenBrowserWindows.use((windows) => windows.getWindow(request));
  return yield* workInTab(handle, request.enableNetworkCapture);
});

const doNothing = () => undefined;

/** Each call gives a service of its own. */
export const workInTab = Effect.fnUntraced(function* (
  handle: BrowserTabHandle,
  enableNetworkCapture = false,
): Effect.fn.Return<BrowserWindow['Service'], never, Scope.Scope> {
  const { tab, session, window } = handle;
  const { downloads, capture, quiet } = yield* followPageActivity(handle);

  const captureUser = {};
  const startCapture = Effect.promise(() => capture.start(captureUser));
  yield* Effect.addFinalizer(() => Effect.sync(() => capture.stop(captureUser)));
  if (enableNetworkCapture) yield* startCapture;

  const run = <A>(work: (signal: AbortSignal) => Promise<A>) =>
    Effect.tryPromise({
      try: (signal) => work(signal),
      catch: (error) => (tab.isClosed ? new BrowserWindowClosedError() : describeFailure(error)),
    });

  return BrowserWindow.of({
    getURL: () =>
      Effect.map(
        run(() => tab.evaluate('location.href')),
        String,
      ),
    navigate: (url) =>
      loadPage(
        tab,
        quiet,
        run(() => tab.load(url)),
      ),
    waitForNavigation: () =>
      untilClosed(
        tab,
        Effect.raceFirst(
          untilUsable(tab, quiet),
          Effect.callback<never, BrowserError>((resume) => {
            const fail = () => resume(new BrowserError({ message: 'Navigation failed' }));
            tab.once('failed', fail);
            return Effect.sync(() => tab.off('failed', fail));
          }),
        ),
      ),
    waitForNetworkIdle: () => untilClosed(tab, quiet.untilQuiet),
    waitForAnswers: (since) => untilClosed(tab, quiet.untilAnswered(since)),
    getNetworkResponses: () => Effect.sync(() => capture.requests),
    startNetworkCapture: () => startCapture,
    clearNetworkResponses: () => Effect.sync(() => capture.clear()),
    setWindowOpenPolicy: (policy) =>
      Effect.sync(() =>
        tab.onPopup(({ post }) => {
          if (policy === 'allow-child-windows') return 'child';
          return policy === 'read-only' && post ? 'refused' : 'same-tab';
        }),
      ),
    on: (event) =>
      Effect.callback((resume) => {
        const finish = (record: TabEvent) => resume(Effect.succeed(record));
        window.once(event, finish);
        return Effect.sync(() => window.off(event, finish));
      }),
    forgetDownloads: () => Effect.sync(() => downloads.forget()),
    findShownPdf: (url) => tab.findShownPdf(url),
    waitForDownload: (choose) => untilClosed(tab, downloads.take(choose)),
    addShownPdf: (url, data) => Effect.promise(() => downloads.addShown(url, data)),
    fetchBytes: (url, headers) =>
      Effect.map(
        run((signal) => session.fetchBytes(url, { headers, tab, signal })),
        (answer) => ({ ...answer, redirected: answer.finalUrl !== new URL(url).href.replace(/#.*/, '') }),
      ),
    clearCookies: () => run(() => session.clear()),
    getHtml: () =>
      Effect.map(
        run(() => tab.evaluate(readHtml)),
        String,
      ),
    clickAt: ({ x, y }) => run(() => tab.click(Math.floor(x), Math.floor(y))),
    evaluate: (script) => run((signal) => tab.evaluate(script, { signal })),
    evaluateInFrame: (name, script) =>
      run(async (signal) => {
        const frame = name === false ? undefined : chooseFrame(await tab.frames(), name);
        return tab.evaluate(script, { frame, signal });
      }),
    printToPdf: () => run(() => tab.printToPdf()),
    show: (reason) => Effect.sync(() => handle.show(reason)),
    hide: () => Effect.sync(() => handle.hide()),
    close: () => Effect.sync(() => handle.close()),
    screenshot: () =>
      Effect.map(
        run(() => tab.screenshot(0.5)),
        (image) => `data:image/png;base64,${Buffer.from(image).toString('base64')}`,
      ),
    openProtocol: () =>
      Effect.acquireRelease(
        run(() => tab.openProtocol()),
        // The tab may be gone, and the session with it.
        (protocol) => Effect.promise(() => protocol.detach().catch(() => undefined)),
      ),
    openCopy: Effect.fnUntraced(function* (isWanted: (origin: string) => boolean) {
      const restoreStorage = yield* run(() => copyPageStorage(tab));
      const copy = yield* Effect.acquireRelease(
        run(() => session.openCopy(isWanted)),
        (opened) => Effect.promise(() => session.discardCopy(opened)),
      );
      const own = copy.openTab();
      own.setUserAgent(tab.userAgentRules.choose, [...tab.userAgentRules.alsoAsk]);
      yield* run(() => own.onEveryDocument(restoreStorage));
      const close = () => void own.close().catch(doNothing);
      return { tab: own, session: copy, window, show: doNothing, hide: doNothing, close };
    }),
  });
});

/** The browser tells its failures by their texts alone. */
const reasons = [
  [
    'page-left',
    /navigated or closed|context was destroyed|Cannot find context|Promise was collected|no frame .* any more/,
  ],
  ['aborted', /ERR_ABORTED/],
  [
    'network',
    /net::ERR_|ERR_(?:FAILED|INTERNET_DISCONNECTED|CONNECTION_\w+|NAME_NOT_RESOLVED|NETWORK_CHANGED|TIMED_OUT)|\(-[23]\)/,
  ],
] as const;

function describeFailure(error: unknown): BrowserError {
  const { message: text, cause } = error as Error;
  const message = cause instanceof Error ? `${text}: ${cause.message}` : text;
  return new BrowserError({ message, reason: reasons.find(([, pattern]) => pattern.test(message))?.[0] });
}

/** A wait for something that a closed tab can no longer bring. */
const untilClosed = <A, E, R>(
  tab: Tab,
  wait: Effect.Effect<A, E, R>,
): Effect.Effect<A, E | BrowserWindowClosedError, R> =>
  Effect.raceFirst(
    wait,
    Effect.callback<never, BrowserWindowClosedError>((resume) => {
      const fail = () => resume(new BrowserWindowClosedError());
      if (tab.isClosed) return fail();
      tab.once('closed', fail);
      return Effect.sync(() => tab.off('closed', fail));
    }),
  );

function chooseFrame(frames: readonly Frame[], name: string | true): Frame {
  const wanted = name === true ? frames[0] : frames.find(({ url }) => url.includes(name));
  const frame = wanted ?? (frames.length === 1 ? frames[0] : undefined);
  if (frame) return frame;
  const addresses = frames.map(({ url }) => url).join(',');
  throw new Error(`Frame with name ${name} not found. Available frames: ${addresses}`);
}
