import { setTimeout } from 'node:timers/promises';
import { Effect } from 'effect';
import { TestClock } from 'effect/testing';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { z } from 'zod';
import { difficultPages } from '#e2e/portal/difficult-pages.ts';
import { TimeoutSetting } from '#main/browser/automation-browser.ts';
import { extractFieldsScript } from '#main/browser/page-scripts.ts';
import { startTestPrograms, type TestPrograms, type Work } from '#main/browser/test-programs.ts';

let programs: TestPrograms;

beforeAll(async () => {
  programs = await startTestPrograms(difficultPages);
});
afterAll(() => programs.close());

const anything = z.unknown();
const timeout = 600;
const isPublic = true;

interface Case {
  readonly page?: string;
  readonly work: Work<unknown, Error>;
  readonly message: string | RegExp;
  /** The message is meant for the user. */
  readonly isPublic?: boolean;
}

const pdfFailure = (reason: string) =>
  new RegExp(`^PDF download failed \\(/\\S+\\) \\| \\w+ \\| ${reason}.* \\| elapsed: \\d+ms$`);

describe('a failure says', () => {
  it.concurrent.each<Case>([
    { work: (browser) => browser.navigate('example'), message: 'Invalid URL: example' },
    {
      work: (browser) => browser.checkURL('{{portal.url}}'),
      message: 'Invalid URL: {{portal.url}} (did you forget to use a template string?)',
    },
    { work: (browser) => browser.navigate('http://127.0.0.1:9'), message: /^net::ERR_/ },
    {
      work: (browser) =>
        Effect.andThen(
          browser.executeInPage('void setTimeout(() => { location = "http://127.0.0.1:9" }, 300)', anything),
          browser.waitForNavigation(),
        ),
      message: 'Error waiting for navigation: Navigation failed',
    },
    {
      work: (browser) => browser.executeInPage('return 1', anything, [1]),
      message: /^Couldn't execute script\.\n\nScript: return 1\nwith args: \[\n {2}"…"\n\]\n\nError: SyntaxError/,
    },
    {
      work: (browser) => browser.executeInPage('throw "No invoices"', anything),
      message: /Error: Uncaught.* No invoices$/,
    },
    {
      work: (browser) => browser.executeInPage('throw new Error("Error: No invoices")', anything),
      message: 'No invoices',
    },
    {
      work: (browser) =>
        Effect.provideService(browser.executeInPage('new Promise(() => {})', anything), TimeoutSetting, { timeout }),
      message: 'Timeout executing script after retry',
    },
    { work: (browser) => browser.waitForSelector('#none', { timeout }), message: 'Timeout waiting for selector #none' },
    { work: (browser) => browser.waitForSelector('a['), message: /'a\[' is not a valid selector/ },
    {
      work: (browser) => browser.click('#none', { timeout }),
      message: 'Timeout waiting for element to click: #none',
      isPublic,
    },
    {
      page: '/empty-box',
      work: (browser) => browser.click('button', { native: true }),
      message: 'Failed to click element because it is not visible',
      isPublic,
    },
    { work: (browser) => browser.waitForURL('/none', { timeout }), message: 'Timeout waiting for URL /none' },
    {
      work: (browser) => browser.waitForCondition('false', { timeout, interval: 10 }),
      message: 'Timeout waiting for condition: false',
    },
    {
      page: '/redefined',
      work: (browser) => browser.selectDropdownValue('select', 'typed secret'),
      message: 'Option with this value not found',
    },
    {
      work: (browser) => browser.executeInPage(extractFieldsScript({ id: 'td' }, { scope: 'null' }), anything),
      message: 'Element not found. Try setting "scopeSelector" to false.',
    },
    {
      work: (browser) => Effect.andThen(browser.closeBrowser(), browser.getHtml()),
      message: 'Error getting HTML: Browser window was closed',
    },
    {
      work: (browser) => browser.downloadPdf('/missing?token=secret'),
      message: pdfFailure(
        'HTTP 404 \\| content-type: missing \\| bytes: 0 \\| payload: empty \\| final-url: \\S+/missing\\?token \\|.* attempts: 2',
      ),
    },
    {
      work: (browser) => browser.downloadPdf('/list'),
      message: pdfFailure('Invalid PDF from \\S+/list: missing PDF header \\| content-type: text/html.* payload: HTML'),
    },
    {
      work: (browser) => browser.downloadPdf('/download/no-end'),
      message: pdfFailure('Invalid PDF from .*: missing EOF marker'),
    },
    {
      work: (browser) => browser.downloadPdf('/never', { timeoutMs: 300 }),
      message: pdfFailure('PDF download exceeded 300ms \\| attempts: 2'),
    },
    {
      work: (browser) =>
        Effect.flatMap(browser.executeInPage('URL.createObjectURL(new Blob())', z.string()), (address) =>
          browser.downloadPdf(address),
        ),
      message: /^PDF download failed \(blob:.*\) \| AutomationBrowserError \| Empty blob response/,
    },
    {
      work: (browser) => browser.downloadBase64Pdf('JVBERi0='),
      message: 'Invalid PDF from base64 PDF: file is empty or too small (5 bytes)',
    },
    {
      page: '/downloads',
      work: (browser) =>
        Effect.andThen(
          browser.executeInPage('document.getElementById("broken").click()', anything),
          browser.waitForPdfDownload(),
        ),
      message: /^Download failed with state (canceled|interrupted)$/,
    },
  ])('$message', async ({ page = '/list', work, message, isPublic: isMeantForUsers = false }) => {
    const error = await programs.inPage(page, (browser) => Effect.flip(work(browser)), { uniqueId: String(message) });
    expect(error.message).toMatch(message);
    expect('isPublicError' in error && error.isPublicError === true).toBe(isMeantForUsers);
  });

  it('which address took too long, after several attempts', async () => {
    const address = `${programs.portal.url}/never`;
    // A second of the program takes ten milliseconds.
    const hurry = Effect.forever(
      Effect.andThen(
        Effect.promise(() => setTimeout(10)),
        TestClock.adjust('1 second'),
      ),
    );
    const error = await programs.inPage('/list', (browser) =>
      Effect.raceFirst(Effect.flip(browser.navigate(address)), hurry).pipe(Effect.provide(TestClock.layer())),
    );
    expect(error.message).toBe(`Timeout navigating to ${address}`);
  });
});
