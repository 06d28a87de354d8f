import { EventEmitter, once } from 'node:events';
import { Effect } from 'effect';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { refreshMailToken, signInToMail } from '#main/mail/sign-in/sign-in-to-mail.ts';
import { startMailServices } from '#services/mail-services/start-mail-services.ts';

let services: Awaited<ReturnType<typeof startMailServices>>;
beforeAll(async () => {
  services = await startMailServices();
  Object.assign(process.env, services.env);
});
afterAll(() => services[Symbol.asyncDispose]());

const browser = new EventEmitter<{ open: [address: string] }>();
const desktop = testDesktopLayer({
  openExternal: async (address) => void browser.emit('open', address),
  revealMainWindow: async () => undefined,
});
const signIn = () => Effect.runPromise(signInToMail('google').pipe(Effect.provide(desktop)));

/** The links of the provider's page, once the program has opened it. */
async function openSignInPage() {
  const [address] = (await once(browser, 'open')) as [string];
  const page = await (await fetch(address)).text();
  return [...page.matchAll(/<a href="([^"]+)">([^<]+)/g)].map(([, link = '', text]) => ({
    text,
    link: link.replaceAll('&amp;', '&'),
  }));
}

async function choose(wanted: string) {
  const link = (await openSignInPage()).find(({ text }) => text === wanted)?.link ?? '';
  return (await fetch(link)).text();
}

/** What another page sends, and then the person's own answer. */
async function forgeAnswers() {
  const [own] = await openSignInPage();
  const forged = ['code=stolen&state=other', 'error=access_denied', ''].map((query) => {
    const link = new URL(own?.link ?? '');
    link.search = query;
    return fetch(link);
  });
  const statuses = (await Promise.all(forged)).map(({ status }) => status);
  await fetch(own?.link ?? '');
  return statuses;
}

it('signs in with the account that the person chooses, and stays signed in until that is taken back', async () => {
  const [{ tokens, email }, page] = await Promise.all([signIn(), choose('anna@acme.test')]);
  expect(page).toContain('You have successfully authenticated.');
  expect(email).toBe('anna@acme.test');
  expect(tokens.expiry_date).toBeGreaterThan(Date.now());

  // A run and a page may both find that it runs out. The provider takes each refresh token once.
  const renew = () => Effect.runPromise(refreshMailToken('google', tokens.refresh_token ?? ''));
  const [renewed, other] = await Promise.all([renew(), renew()]);
  expect([other, await renew()]).toEqual([renewed, renewed]);
  services.google.revoke();
  await expect(Effect.runPromise(refreshMailToken('google', renewed.refresh_token ?? ''))).rejects.toMatchObject({
    message: 'REAUTHENTICATION_REQUIRED',
  });
});

it('says in both places that the person has refused', async () => {
  const [result, page] = await Promise.allSettled([signIn(), choose('Cancel')]);
  expect(result).toMatchObject({ reason: { message: 'You have denied access' } });
  expect(page).toMatchObject({ value: expect.stringContaining('Authentication Failed') as string });
});

it('takes no answer that somebody else sends, and goes on waiting for its own', async () => {
  const [{ tokens }, statuses] = await Promise.all([signIn(), forgeAnswers()]);
  expect(statuses).toEqual([400, 400, 400]);
  expect(tokens.access_token).toBeTruthy();
});
