import { Effect, ManagedRuntime } from 'effect';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { createSignInPages, type SignInMake, signInPath } from '#e2e/portal/sign-in-pages.ts';
import { type Portal, portalCode, portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { autoFillCredentials } from '#main/browser/autofill/autofill-credentials.ts';
import type { LoginSelectors } from '#main/browser/autofill/login-fields.ts';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import { openTestTabs, type TestTabs } from '#main/browser/test-tabs.ts';

const runtime = ManagedRuntime.make(OpenBrowserWindows.layer);
const { routes, received } = createSignInPages();
let tabs: TestTabs;
let portal: Portal;

beforeAll(async () => {
  tabs = await openTestTabs();
  portal = await startPortal(routes);
});
afterAll(async () => {
  await runtime.dispose();
  await tabs.close();
  await portal[Symbol.asyncDispose]();
});

const { user, password, secret } = portalUser;

describe('autoFillCredentials', () => {
  it.each<{ make: SignInMake; hasCode?: boolean; sent?: object; additionalSelectors?: LoginSelectors }>([
    { make: 'one form' },
    { make: 'a newsletter form before it' },
    { make: 'the password on a second page' },
    { make: 'the password shown after the name' },
    { make: 'fields inside of shadow roots' },
    { make: 'no form at all' },
    { make: 'no form, but a newsletter form' },
    { make: 'a button that waits for typed text' },
    { make: 'buttons of other services first', sent: { service: 'own' } },
    { make: 'a registration beside it' },
    { make: 'the name filled in already' },
    { make: 'another name filled in' },
    { make: 'a form without a button' },
    {
      make: 'fields that only the plugin knows',
      additionalSelectors: { username: '.first', password: '.second', submit: '#third' },
    },
    { make: 'the code on the same page', hasCode: true },
    { make: 'a code that sends itself', hasCode: true },
  ])(
    'signs in with $make',
    async ({ make, hasCode, additionalSelectors, sent = {} }) => {
      const credentials = { username: user, password, otpSecret: hasCode ? secret : undefined };
      const signIn = Effect.gen(function* () {
        yield* (yield* AutomationBrowser).navigate(portal.url + signInPath(make));
        yield* autoFillCredentials(credentials, { additionalSelectors });
        const expected = { user, password, ...sent, ...(hasCode && { code: portalCode() }) };
        // The last form is on its way.
        yield* Effect.promise(() => vi.waitFor(() => expect(Object.fromEntries(received)).toEqual(expected), 10_000));
      });
      await runtime.runPromise(signIn.pipe(Effect.provide(tabServicesLayer({ contextId: 'vendor', uniqueId: make }))));
    },
    60_000,
  );
});
