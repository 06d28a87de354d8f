import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { Effect, ManagedRuntime } from 'effect';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { z } from 'zod';
import { difficultPages } from '#e2e/portal/difficult-pages.ts';
import { type Portal, startPortal } from '#e2e/portal/start-portal.ts';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser, FrameTarget, TimeoutSetting } from '#main/browser/automation-browser.ts';
import type { TabRequest } from '#main/browser/browser-window.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import { createPlainTabBroker } from '#main/browser/plain-tab-broker.ts';
import { setTabBroker } from '#main/browser/tab-broker.ts';
import { TabSession } from '#shell/tab-session.ts';

const runtime = ManagedRuntime.make(OpenBrowserWindows.layer);
let folder: string;
let portal: Portal;
let session: TabSession;

beforeAll(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'automation-'));
  session = new TabSession(folder);
  setTabBroker(createPlainTabBroker(() => session));
  portal = await startPortal(difficultPages);
});
afterAll(async () => {
  await runtime.dispose();
  await session.end();
  await portal[Symbol.asyncDispose]();
  await rm(folder, { recursive: true, maxRetries: 5 });
});

type Work<A, E> = (browser: AutomationBrowser['Service']) => Effect.Effect<A, E>;

/** Opens the page in a tab of its own and works in it. */
const inPage = <A, E>(page: string, work: Work<A, E>, request: Partial<TabRequest> = {}) =>
  runtime.runPromise(
    AutomationBrowser.use((browser) => Effect.andThen(browser.navigate(portal.url + page), work(browser))).pipe(
      Effect.provide(tabServicesLayer({ contextId: 'vendor', uniqueId: page, ...request })),
    ),
  );

const textOf = (selector: string) => `document.querySelector('${selector}').textContent`;
const text = z.string();

describe('finds its way in a page', () => {
  it.each<{ name: string; page: string; work: Work<unknown, unknown>; expected: unknown }>([
    {
      name: 'clicks what appears late',
      page: '/late',
      work: (browser) => Effect.andThen(browser.click('button'), browser.executeInPage(textOf('button'), text)),
      expected: 'clicked',
    },
    {
      name: 'clicks as a real mouse does',
      page: '/late',
      work: (browser) =>
        Effect.andThen(browser.click('//button', { native: true }), browser.executeInPage(textOf('button'), text)),
      expected: 'trusted',
    },
    {
      name: 'clicks what never stands still',
      page: '/moving',
      work: (browser) =>
        Effect.andThen(
          browser.click('button'),
          browser.executeInPage('document.querySelector("button").dataset.clicked', text),
        ),
      expected: 'yes',
    },
    {
      name: 'clicks what is replaced by each event',
      page: '/replaced',
      work: (browser) => Effect.andThen(browser.click('button'), browser.executeInPage(textOf('button'), text)),
      expected: '1',
    },
    {
      name: 'waits through reloads',
      page: '/reloading',
      work: (browser) => Effect.andThen(browser.waitForSelector('#settled'), browser.getURL()),
      expected: expect.stringContaining('/reloading'),
    },
    {
      name: 'works in a page that has redefined the basics',
      page: '/redefined',
      work: (browser) =>
        Effect.gen(function* () {
          yield* browser.type('input', 'a "b" \\ c');
          yield* browser.selectDropdownValue('select', 'b');
          return yield* browser.executeInPage(
            '[document.querySelector("input").value, document.querySelector("select").value]',
            z.array(text),
          );
        }),
      expected: ['a "b" \\ c', 'b'],
    },
    {
      name: 'gets past dialogs',
      page: '/asking',
      work: (browser) => Effect.andThen(browser.click('button'), browser.executeInPage(textOf('button'), text)),
      expected: 'falsenull',
    },
    {
      name: 'goes on in a page whose script never ends',
      page: '/hanging',
      work: (browser) =>
        Effect.gen(function* () {
          const click = browser.click('button').pipe(Effect.provideService(TimeoutSetting, { timeout: 300 }));
          const { message } = yield* Effect.flip(click);
          return [message, yield* browser.executeInPage(textOf('p'), text)];
        }),
      expected: ['Timeout executing script after retry', 'Still here'],
    },
  ])(
    '$name',
    async ({ page, work, expected }) => {
      await expect(inPage(page, work)).resolves.toEqual(expected);
    },
    30_000,
  );

  it.each([
    { page: '/frames', srcPattern: true, expected: 'near' },
    { page: '/frames', srcPattern: 'far', expected: 'far' },
    { page: '/one-frame', srcPattern: 'other', expected: 'only' },
    { page: '/one-frame', srcPattern: false, expected: 'none' },
    {
      page: '/frames',
      srcPattern: 'other',
      expected: /^Couldn't execute script[^]*Frame with name other not found. Available frames: http/,
    },
    { page: '/late', srcPattern: true, expected: /Frame with name true not found. Available frames: $/ },
  ])('works in frame $srcPattern of $page', async ({ page, srcPattern, expected }) => {
    const found = await inPage(page, (browser) =>
      browser.executeInPage("document.querySelector('button')?.textContent ?? 'none'", text).pipe(
        Effect.provideService(FrameTarget, { srcPattern }),
        Effect.catch(({ message }) => Effect.succeed(message)),
      ),
    );
    expect(found).toMatch(expected);
  });
});
