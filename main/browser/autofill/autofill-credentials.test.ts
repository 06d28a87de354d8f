import { Effect } from 'effect';
import { TOTP } from 'otpauth';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { createSignInPages, type SignInMake } from '#e2e/portal/sign-in-pages.ts';
import { portalUser } from '#e2e/portal/start-portal.ts';
import { autoFillCredentials } from '#main/browser/autofill/autofill-credentials.ts';
import type { LoginSelectors } from '#main/browser/autofill/login-fields.ts';
import { startTestPrograms, type TestPrograms } from '#main/browser/test-programs.ts';

const signInPages = createSignInPages();
let programs: TestPrograms;

beforeAll(async () => {
  programs = await startTestPrograms(signInPages.routes);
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
      const code = expect.toSatisfy((token: string) => new TOTP({ secret }).validate({ token }) !== null);
      const expected = { user, password, ...sent, ...(hasCode && { code }) };
      await programs.inPage(signInPages.findAddress(make, programs.portal.url), () =>
        Effect.andThen(
          autoFillCredentials(credentials, { additionalSelectors }),
          // The last form is on its way.
          Effect.promise(() => vi.waitFor(() => expect(signInPages.received(make)).toEqual(expected), 10_000)),
        ),
      );
    },
    60_000,
  );
});
