import { Effect, Option } from 'effect';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { z } from 'zod';
import { difficultPages } from '#e2e/portal/difficult-pages.ts';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser, FrameTarget, TimeoutSetting } from '#main/browser/automation-browser.ts';
import { readCleanHtml } from '#main/browser/clean-html.ts';
import { allMatchesScript, extractAllScript } from '#main/browser/page-scripts.ts';
import { startTestPrograms, type TestPrograms, type Work } from '#main/browser/test-programs.ts';

let programs: TestPrograms;

beforeAll(async () => {
  programs = await startTestPrograms(difficultPages);
});
afterAll(() => programs.close());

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
      name: 'waits with the mouse until a button stands still',
      page: '/sliding',
      work: (browser) =>
        Effect.andThen(browser.click('button', { native: true }), browser.executeInPage(textOf('button'), text)),
      expected: 'true',
    },
    {
      name: 'clicks once in a frame that then goes away',
      page: '/closing-frame',
      work: (browser) =>
        Effect.andThen(
          Effect.provideService(browser.click('button'), FrameTarget, { srcPattern: true }),
          browser.executeInPage('document.body.textContent.trim()', text),
        ),
      expected: 'Closed',
    },
    {
      name: 'finds its way among 100,000 elements',
      page: '/crowded',
      work: (browser) =>
        Effect.andThen(
          browser.waitForSelector('//li[17000]/a', { timeout: '1 minute' }),
          browser.executeInPage(allMatchesScript('//li') + '.length', z.number()),
        ).pipe(Effect.provideService(TimeoutSetting, { timeout: '1 minute' })),
      expected: 17_000,
    },
    {
      name: 'reads dates as dates',
      page: '/list',
      work: (browser) =>
        browser.executeInPage('[{ id: 1, date: new Date(Date.UTC(2026, 0, 31)) }, null]', z.array(z.unknown())),
      expected: [{ id: 1, date: new Date('2026-01-31') }, null],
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
          const items = yield* browser.executeInPage(extractAllScript('//li', { name: '' }), z.array(z.unknown()));
          const values = yield* browser.executeInPage(
            '[document.querySelector("input").value, document.querySelector("select").value]',
            z.array(text),
          );
          return [...values, ...items];
        }),
      expected: ['a "b" \\ c', 'b', { name: 'One' }, { name: 'Two' }],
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
  ])('$name', async ({ name, page, work, expected }) => {
    await expect(programs.inPage(page, work, { uniqueId: name })).resolves.toEqual(expected);
  });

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
    const work: Work<string, never> = (browser) =>
      browser.executeInPage("document.querySelector('button')?.textContent ?? 'none'", text).pipe(
        Effect.provideService(FrameTarget, { srcPattern }),
        Effect.catch(({ message }) => Effect.succeed(message)),
      );
    const found = await programs.inPage(page, work, { uniqueId: `${srcPattern} of ${page}` });
    expect(found).toMatch(expected);
  });
});

const follow = (browser: AutomationBrowser['Service'], link: string) =>
  browser.executeInPage(`document.getElementById('${link}').click()`, z.unknown());
const readSource = (pdf: Uint8Array) => /\/download\/\w+/.exec(Buffer.from(pdf).toString('latin1'))?.[0];

describe('downloads', () => {
  it.each(['/downloads', '/frame-of-downloads'])('of PDFs are caught under whatever name, in %s', async (page) => {
    const sources = await programs.inPage(page, (browser) =>
      Effect.gen(function* () {
        const found = [];
        yield* follow(browser, 'program');
        for (const link of ['parent', 'nameless', 'blob', 'long', 'plain', 'shown', 'script']) {
          yield* follow(browser, link);
          found.push(readSource(yield* browser.waitForPdfDownload()));
        }
        return found;
      }).pipe(Effect.provideService(FrameTarget, { srcPattern: page !== '/downloads' })),
    );
    const files = ['parent', 'nameless', 'parent', 'long', 'plain', 'shown', 'script'];
    expect(sources).toEqual(files.map((name) => `/download/${name}`));
  });

  it('that come late are nobody else’s', async () => {
    const source = await programs.inPage('/downloads', (browser) =>
      Effect.gen(function* () {
        yield* follow(browser, 'late');
        yield* Effect.timeoutOption(browser.waitForPdfDownload(), '1 second');
        yield* Effect.promise(() => fetch(`${programs.portal.otherSite}/release`));
        yield* follow(browser, 'long');
        return readSource(yield* browser.waitForPdfDownload());
      }),
    );
    expect(source).toBe('/download/long');
  });

  it('come from addresses, from objects in the page and from the viewer', async () => {
    const sources = await programs.inPage('/downloads', (browser) =>
      Effect.gen(function* () {
        const address = yield* browser.executeInPage('fetch.then(() => document.getElementById("blob").href)', text);
        const files = [yield* browser.downloadPdf('/download/long'), yield* browser.downloadPdf(address)];
        yield* browser.navigate(`${programs.portal.url}/shown.pdf`);
        return [...files, yield* browser.getPdf()].map(readSource);
      }),
    );
    expect(sources).toEqual(['/download/long', '/download/parent', '/download/shown']);
  });
});

it('lets a posted form go on in the tab, or in a window of its own if the plugin allows it', async () => {
  const found = await programs.inPage('/popups', (browser) =>
    Effect.gen(function* () {
      yield* browser.setWindowOpenPolicy('allow-child-windows');
      yield* browser.click('button');
      yield* browser.waitForCondition('localStorage.posted');
      const stayed = yield* browser.checkURL('/popups');
      yield* browser.setWindowOpenPolicy('same-view');
      yield* browser.click('button');
      yield* browser.waitForURL('/posted');
      return [stayed, yield* browser.executeInPage(textOf('p'), text)];
    }),
  );
  expect(found).toEqual([true, '2026']);
});

describe('a page comes to rest', () => {
  it('with the last answer, also when its address has changed meanwhile', async () => {
    const isAnswered = await programs.inPage('/list', (browser) =>
      Effect.gen(function* () {
        const ask = 'fetch("/slow").then(() => { answered = true; }); history.pushState(0, "", "/list?2"); 0';
        yield* browser.executeInPage(`window.answered = false; setTimeout(() => { ${ask} }); 0`, z.unknown());
        yield* browser.waitForURL('/list?2');
        yield* browser.waitForNetworkIdle();
        return yield* browser.executeInPage('answered', z.boolean());
      }),
    );
    expect(isAnswered).toBe(true);
  });

  it.each(['/without-picture', '/without-script'])('although something in it never comes: %s', async (page) => {
    const texts = await programs.inPage(page, (browser) =>
      Effect.gen(function* () {
        const first = yield* browser.executeInPage(textOf('p'), text);
        yield* browser.executeInPage(`setTimeout(() => { location = '${page}?again'; }); 0`, z.number());
        yield* browser.waitForNavigation();
        return [first, yield* browser.executeInPage(textOf('p'), text)];
      }),
    );
    expect(texts).toEqual(['Here', 'Here']);
  });

  it('although another one of its session never does', async () => {
    const atRest = await programs.inPage('/restless', () =>
      Effect.promise(() =>
        programs.inPage('/list', (browser) => Effect.timeoutOption(browser.waitForNetworkIdle(), '20 seconds')),
      ),
    );
    expect(Option.isSome(atRest)).toBe(true);
  });
});

it('tells nobody what has been typed into a page', async () => {
  const form = `<form><input value="ada@example.com"><input type="Password" value="kite-42"><my-field value="kite-43">
    </my-field><textarea>kite-44</textarea><select><option value="2024" selected>Last year</select>
    <input type="submit" value="Sign in"></form>`;
  const texts = await programs.inPage('/list', (browser) =>
    Effect.gen(function* () {
      yield* browser.executeInPage(`document.body.innerHTML = ${JSON.stringify(form)}`, text);
      return [yield* browser.getHtml(), yield* readCleanHtml(browser), yield* readCleanHtml(browser, 'form')];
    }),
  );
  for (const html of texts) {
    expect(html).toContain('value="2024"');
    expect(html).toContain('value="Sign in"');
    expect(html).not.toMatch(/ada@|kite-/);
  }
});

it('lets others look on without a difference to the collection', async () => {
  const request = { uniqueId: 'shared', enableNetworkCapture: true };
  const answers = await programs.inPage(
    '/downloads',
    (browser) =>
      Effect.gen(function* () {
        const lookOn = AutomationBrowser.use((other) =>
          Effect.gen(function* () {
            yield* other.startNetworkCapture();
            return [yield* other.screenshot(), yield* other.getHtml(), yield* other.getNetworkResponses()];
          }),
        ).pipe(Effect.provide(tabServicesLayer({ contextId: 'vendor', uniqueId: 'shared' }), { local: true }));
        yield* follow(browser, 'parent');
        const seen = yield* lookOn;
        yield* follow(browser, 'long');
        yield* lookOn;
        const files = [yield* browser.waitForPdfDownload(), yield* browser.waitForPdfDownload()];
        const responses = yield* browser.getNetworkResponses();
        return { seen, sources: files.map(readSource), urls: responses.map(({ url }) => new URL(url).pathname) };
      }),
    request,
  );
  expect(answers).toEqual({
    seen: [expect.stringMatching(/^data:image\/png/), expect.stringContaining('blob</a>'), expect.any(Array)],
    sources: ['/download/parent', '/download/long'],
    urls: ['/download/parent'],
  });
});
