import { readFile } from 'node:fs/promises';
import { Duration, Effect, Option } from 'effect';
import { type Browser, chromium, type Download, type Page } from 'playwright';
import type { z } from 'zod';
import {
  type AutomationBrowser,
  AutomationBrowserError,
  FrameTarget,
  Timeout,
} from '#main/browser/automation-browser.ts';
import type { CapturedNetworkRequest } from '#main/browser/browser-window.ts';
import { elementLookupScript } from '#main/browser/page-scripts.ts';
import { findBrowser } from '#shell/find-browser.js';

export const openTestBrowser = (): Promise<Browser> =>
  chromium.launch({ executablePath: findBrowser(), chromiumSandbox: process.getuid?.() !== 0 });

const attempt = <A>(run: () => Promise<A>) =>
  Effect.tryPromise({
    try: run,
    catch: (error) => {
      const [message = ''] = String(error).split('\n');
      return new AutomationBrowserError({ cause: message.replace(/^Error: (?:page\.evaluate: (?:Error: )?)?/, '') });
    },
  });

/** For tests: the automation service on a page of a real browser, quick and without retries. */
export function automate(page: Page): AutomationBrowser['Service'] {
  const downloads: Download[] = [];
  const responses: CapturedNetworkRequest[] = [];
  page.on('download', (download) => downloads.push(download));
  page.on('response', (response) => {
    if (response.request().resourceType() !== 'fetch') return;
    const answer = { url: response.url(), method: response.request().method() };
    void response.text().then((responseBody) => responses.unshift({ ...answer, responseBody }));
  });

  const executeInPage = <A>(script: string, shape: z.ZodType<A>, args: readonly unknown[] = []) =>
    Effect.serviceOption(FrameTarget).pipe(
      Effect.map((target) => (Option.isSome(target) && target.value.srcPattern ? page.frames()[1] : page) ?? page),
      Effect.flatMap((frame) => attempt(() => frame.evaluate(wrap(script, args)))),
      Effect.flatMap((value) => {
        const { data, error } = shape.safeParse(value, { reportInput: true });
        return error ? Effect.fail(error) : Effect.succeed(data);
      }),
    );
  const findSelector = (selector: string, { scope }: { scope?: string } = {}) =>
    attempt(() => page.evaluate<boolean>(`Boolean(${elementLookupScript(selector, scope)})`));
  const checkURL = (pattern: string) =>
    Effect.sync(() => {
      const parts = new URL(pattern, page.url()).href.split('*').map((part) => part.replaceAll(/[.?+]/g, '\\$&'));
      return new RegExp(`^${parts.join('.*')}$`).test(page.url());
    });
  const download = (url: string, headers: Readonly<Record<string, string>> = {}) =>
    attempt(() =>
      page.evaluate<number[]>(`(async () => {
        const response = await fetch(${JSON.stringify(url)}, { headers: ${JSON.stringify(headers)} });
        if (!response.ok) throw new Error('PDF download failed: HTTP ' + response.status);
        return [...new Uint8Array(await response.arrayBuffer())];
      })()`),
    ).pipe(Effect.map((bytes) => new Uint8Array(bytes)));
  const act = (selector: string, change: string, scope?: string) =>
    attempt(() => page.evaluate<void>(`((element) => { ${change} })(${elementLookupScript(selector, scope)})`));

  return {
    navigate: (url) => Effect.asVoid(attempt(() => page.goto(new URL(url, page.url()).href))),
    waitForNavigation: () => Effect.asVoid(attempt(() => page.waitForEvent('load'))),
    waitForNetworkIdle: () => attempt(() => page.waitForLoadState()),
    getURL: () => Effect.sync(() => page.url()),
    checkURL,
    waitForURL: (pattern, { timeout = 10_000 } = {}) =>
      poll(checkURL(pattern), timeout, `Timeout waiting for URL ${pattern}`),
    executeInPage,
    waitForCondition: (script, { timeout = 15_000 } = {}) =>
      poll(
        attempt(async () => Boolean(await page.evaluate(wrap(script, [])))),
        timeout,
        `Timeout waiting for condition: ${script}`,
      ),
    findSelector,
    waitForSelector: (selector, { timeout = 10_000, scope } = {}) =>
      poll(findSelector(selector, { scope }), timeout, `Timeout waiting for selector ${selector}`),
    click: (selector, { timeout = 10_000, scope } = {}) =>
      poll(findSelector(selector, { scope }), timeout, '').pipe(
        Effect.catchTag('Timeout', () =>
          Effect.fail(
            new AutomationBrowserError({
              cause: `Timeout waiting for element to click: ${selector}`,
              isPublicError: true,
            }),
          ),
        ),
        Effect.andThen(act(selector, 'element.click()', scope)),
      ),
    type: (selector, value, { scope } = {}) => act(selector, `element.value = ${JSON.stringify(value)}`, scope),
    selectDropdownValue: (selector, value, { scope } = {}) =>
      act(selector, `if (element) element.value = ${JSON.stringify(value)}`, scope),
    downloadPdf: (url, { headers } = {}) => download(url, headers),
    downloadBase64Pdf: (base64) => Effect.sync(() => new Uint8Array(Buffer.from(base64, 'base64'))),
    getPdf: () => attempt(async () => new Uint8Array(await page.pdf())),
    waitForPdfDownload: () =>
      poll(
        Effect.sync(() => downloads.length > 0),
        Duration.infinity,
        '',
      ).pipe(
        Effect.andThen(attempt(async () => new Uint8Array(await readFile((await downloads.shift()?.path()) ?? '')))),
      ),
    getHtml: () => attempt(() => page.content()),
    screenshot: () => attempt(async () => (await page.screenshot()).toString('base64')),
    getNetworkResponses: () => Effect.sync(() => responses),
    startNetworkCapture: () => Effect.succeed(false),
    clearNetworkResponses: () => Effect.void,
    clearCookies: () => attempt(() => page.context().clearCookies()),
    setWindowOpenPolicy: () => Effect.void,
    showBrowser: () => Effect.void,
    hideBrowser: () => Effect.void,
    closeBrowser: () => attempt(() => page.close()),
  };
}

const poll = <E>(check: Effect.Effect<boolean, E>, timeout: Duration.Input, cause: string) =>
  check.pipe(
    Effect.delay(10),
    Effect.repeat({ until: (isTrue) => isTrue }),
    Effect.asVoid,
    Effect.timeoutOrElse({ duration: timeout, orElse: () => new Timeout({ cause }) }),
  );

function wrap(script: string, args: readonly unknown[]): string {
  if (/^(?:async )?(?:\([^)]*\)|\w+) =>/.test(script)) return `(${script})(...${JSON.stringify(args)})`;
  return /^(?:const|let|if|for|throw)\b/.test(script) ? `(async () => { ${script} })()` : script;
}
