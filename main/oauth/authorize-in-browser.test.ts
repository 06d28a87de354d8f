import { EventEmitter, once } from 'node:events';
import { Effect } from 'effect';
import { expect, it } from 'vitest';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { authorizeInBrowser } from '#main/oauth/authorize-in-browser.ts';
import { findFreePort } from '#services/find-free-port.ts';

it('ends a sign-in that is begun anew or left, and frees its port', async () => {
  const port = await findFreePort();
  const browser = new EventEmitter<{ open: [address: string] }>();
  const desktop = testDesktopLayer({ openExternal: async (address) => void browser.emit('open', address) });
  const signIn = (signal?: AbortSignal) => {
    const authorization = authorizeInBrowser({ port, state: 'own', createUrl: (ownAddress) => ownAddress });
    return Effect.runPromise(authorization.pipe(Effect.provide(desktop)), { signal });
  };

  const opened = once(browser, 'open');
  const first = signIn();
  await opened;
  const leaving = new AbortController();
  const openedAgain = once(browser, 'open');
  const second = signIn(leaving.signal);
  await expect(first).rejects.toThrow('The sign-in was given up');
  const [address] = (await openedAgain) as [string];

  leaving.abort();
  await expect(second).rejects.toThrow('interrupted');
  await expect(fetch(address)).rejects.toThrow('fetch failed');
});
