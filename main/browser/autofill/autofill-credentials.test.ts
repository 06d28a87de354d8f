import { inspect } from 'node:util';
import { Effect, Fiber, Logger } from 'effect';
import { TOTP } from 'otpauth';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { createSignInPages, type SignInMake } from '#e2e/portal/sign-in-pages.ts';
import { portalUser } from '#e2e/portal/start-portal.ts';
import { autoFillCredentials, autofillWithIdleCap } from '#main/browser/autofill/autofill-credentials.ts';
import type { LoginSelectors } from '#main/browser/autofill/login-fields.ts';
import { followSignIn } from '#main/browser/autofill/sign-in-sites.ts';
import { startTestPrograms, type TestPrograms } from '#main/browser/test-programs.ts';

const signInPages = createSignInPages();
let programs: TestPrograms;

beforeAll(async () => {
  programs = await startTestPrograms({
    ...signInPages.routes,
    '/send-on': ({ url }, response) => {
      const address = url.searchParams.get('to') ?? `${programs.portal.otherSite}/second-page`;
      response.writeHead(303, { location: address }).end();
    },
  });
});
afterAll(() => programs.close());

const { user, password, secret } = portalUser;

describe('autoFillCredentials', () => {
  it.concurrent.each<{ make: SignInMake; hasCode?: boolean; sent?: object; additionalSelectors?: LoginSelectors }>([
    { make: 'one form' },
    { make: 'a newsletter form before it' },
    { make: 'the password on a second page' },
    { make: 'the password shown after the name' },
    { make: 'fields inside of shadow roots' },
    { make: 'no form at all' },
    { make: 'no form, but a newsletter form' },
    { make: 'a button that waits for typed text' },
    { make: 'buttons of other services first', sent: { service: 'own' } },
    { make: 'other ways to sign in around the button' },
    { make: 'other ways that send the form too', sent: { way: 'own' } },
    { make: 'a registration beside it' },
    { make: 'the name filled in already' },
    { make: 'another name filled in' },
    { make: 'a form without a button' },
    {
      make: 'fields that only the plugin knows',
      additionalSelectors: { username: '.first', password: '.second', submit: '#third' },
    },
    {
      make: 'fields that only the plugin knows, but not the button',
      additionalSelectors: { username: '.first', password: '.second' },
    },
    { make: 'the code on the same page', hasCode: true },
    { make: 'a code that sends itself', hasCode: true },
  ])('signs in with $make', async ({ make, hasCode, additionalSelectors, sent = {} }) => {
    const credentials = { username: user, password, otpSecret: hasCode ? secret : undefined };
    const code: unknown = expect.toSatisfy((token: string) => new TOTP({ secret }).validate({ token }) !== null);
    const expected = { user, password, ...sent, ...(hasCode && { code }) };
    await programs.inPage(signInPages.findAddress(make, programs.portal.url), () =>
      Effect.andThen(
        autoFillCredentials(credentials, { additionalSelectors }),
        // The last form is on its way.
        Effect.promise(() => vi.waitFor(() => expect(signInPages.received(make)).toEqual(expected), 60_000)),
      ),
    );
  });

  it('leaves no trace of what it types, not even where it fails', async () => {
    const lines: string[] = [];
    const logger = Logger.make<unknown, void>(({ message, cause }) => void lines.push(inspect([message, cause])));
    const credentials = { username: user, password, otpSecret: secret };
    const { typed, said, failures } = await programs.inPage('/listening', (browser) =>
      Effect.gen(function* () {
        const failed = [
          yield* Effect.flip(autoFillCredentials(credentials)),
          yield* Effect.flip(browser.type('#none', password)),
          yield* Effect.flip(browser.type('*[', password)),
          yield* Effect.flip(browser.selectDropdownValue('select', password)),
          yield* Effect.flip(autoFillCredentials({ otpSecret: `${password}!` })),
        ];
        const values = '[...document.querySelectorAll("input")].map(({ value }) => value)';
        return {
          failures: failed.map((error) => inspect(error, { depth: 9 })),
          typed: yield* browser.executeInPage(values, z.array(z.string())),
          said: yield* browser.executeInPage('said', z.string()),
        };
      }).pipe(Effect.provide(Logger.layer([logger]))),
    );
    expect(typed).toEqual([user, password, expect.stringMatching(/^\d{6}$/)]);
    expect(said).toContain('Invalid form: Not form element and no valid submit button');
    expect(lines.join()).toContain('Auto-filling credential');
    const traces = [...lines, ...failures, said].join('\n');
    for (const value of [...typed, secret]) expect(traces).not.toContain(value);
  });
});

describe('another site', () => {
  it.concurrent.each([
    { name: 'of a link', page: '<a href="OTHER">Partner</a>', expected: false },
    { name: 'of a link to a new window', page: '<a href="OTHER" target="_blank">Partner</a>', expected: false },
    { name: 'of a link that is counted', page: '<a href="/send-on?to=OTHER">Partner</a>', expected: false },
    { name: 'of a link that leads back', page: '<a href="OTHER?return=HERE%2Fhome">Sign in</a>', expected: true },
    { name: 'of a redirection', page: '<a href="/send-on">Sign in</a>', expected: true },
    { name: 'of a form', page: '<form action="OTHER" method="post"><button>Sign in</button></form>', expected: true },
    { name: 'of a script', page: '<button onclick="location = \'OTHER\'">Sign in</button>', expected: true },
    { name: 'of a pop-up', page: '<button onclick="window.open(\'OTHER\')">Sign in</button>', expected: true },
  ])('$name gets the credentials: $expected', async ({ name, page, expected }) => {
    const { url, otherSite } = programs.portal;
    const markup = page.replace('OTHER', `${otherSite}/second-page`).replace('HERE', encodeURIComponent(url));
    const answer = await programs.inPage(
      '/received',
      (browser) =>
        Effect.gen(function* () {
          const { mayType } = yield* followSignIn();
          yield* browser.executeInPage(`document.body.innerHTML = ${JSON.stringify(markup)}`, z.unknown());
          yield* browser.click('a, button');
          yield* browser.waitForCondition('document.querySelector("[type=password]")', { interval: 50 });
          return [mayType(url), mayType(otherSite)];
        }).pipe(Effect.scoped),
      { uniqueId: name },
    );
    expect(answer).toEqual([true, expected]);
  });

  it.concurrent('is not typed into', async () => {
    const typed = await programs.inPage('/received', (browser) =>
      Effect.gen(function* () {
        const filling = yield* Effect.forkChild(Effect.flip(autoFillCredentials({ password })));
        const link = `<a href="${programs.portal.otherSite}/second-page">Partner</a>`;
        yield* Effect.sleep('1 second');
        yield* browser.executeInPage(`document.body.innerHTML = ${JSON.stringify(link)}`, z.unknown());
        yield* browser.click('a');
        expect(yield* Fiber.join(filling)).toMatchObject({ _tag: 'Timeout' });
        return yield* browser.executeInPage('document.querySelector("input")?.value', z.string());
      }),
    );
    expect(typed).toBe('');
  });
});

describe('autofillWithIdleCap', () => {
  it.each([
    { name: 'gives the page to the user when nothing goes on', page: '/received', idle: 300, cap: 60_000 },
    { name: 'waits no longer than the cap', page: '/received', idle: 60_000, cap: 300 },
  ])('$name, and goes on filling', async ({ page, idle, cap }) => {
    const filled = await programs.inPage(page, (browser) =>
      Effect.gen(function* () {
        yield* autofillWithIdleCap({ username: user }, { idle, cap, submit: false });
        yield* browser.executeInPage('document.body.innerHTML = "<form><input type=email></form>"', z.unknown());
        yield* browser.waitForCondition(`document.querySelector('input').value === '${user}'`, { interval: 50 });
        return true;
      }),
    );
    expect(filled).toBe(true);
  });
});
