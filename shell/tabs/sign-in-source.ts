import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { TabSession } from '#shell/tabs/tab-session.ts';

/** The session whose sign-ins another one begins with. */
export interface SignInSource {
  readonly session: TabSession;
  /** What pages have stored by themselves comes along from these sites alone. */
  readonly isWanted: (origin: string) => boolean;
  /** Cookies come along from all sites but these: a sign-in may lead over any. */
  readonly isUnwanted?: (origin: string) => boolean;
  /** Given for a session that lasts: the sites whose storage it needs for certain. */
  readonly origins?: readonly string[];
}

/** Off are the ways by which a page reaches servers without a request. */
const preferences = {
  net: { network_prediction_options: 2 },
  webrtc: { ip_handling_policy: 'disable_non_proxied_udp' },
};

/** Before the first start of a browser whose pages are watched by their requests. */
export async function beginWatchedProfile(profile: string): Promise<void> {
  await mkdir(path.join(profile, 'Default'), { recursive: true, mode: 0o700 });
  await writeFile(path.join(profile, 'Default/Preferences'), JSON.stringify(preferences));
}

export const originOf = ({ domain }: Protocol.Network.Cookie) => `https://${domain.replace(/^\./, '')}`;

/** Many portals keep the sign-in not in a cookie but in the storage of their pages. */
export async function bringStorage(source: SignInSource, page: DevToolsSession): Promise<void> {
  const { cookies } = await page.browser.send('Storage.getCookies', {});
  const signedIn = cookies.map(originOf).filter(source.isWanted);
  for (const origin of new Set([...(source.origins ?? []), ...signedIn])) {
    const stored = await source.session.readStorage(origin);
    if (Object.keys(stored).length === 0) continue;
    await runAtSite(page, origin, `Object.assign(localStorage, ${JSON.stringify(stored)})`);
  }
}

/**
 * The cookies that only a server can have set. Whoever used the session in place of its source gives them back: many
 * servers replace them at each visit, and then know the old ones no more.
 */
export const listCookiesOfServers = (source: SignInSource, cookies: readonly Protocol.Network.Cookie[]) =>
  cookies.filter((cookie) => cookie.httpOnly && source.isWanted(originOf(cookie)));

/** Runs a script in a page of the site that has nothing in it, without a word to its server. */
export async function runAtSite(session: DevToolsSession, origin: string, expression: string): Promise<unknown> {
  const answer = ({ requestId }: Protocol.Fetch.RequestPausedEvent) =>
    session.tell('Fetch.fulfillRequest', {
      requestId,
      responseCode: 200,
      responseHeaders: [{ name: 'Content-Type', value: 'text/html' }],
    });
  session.on('Fetch.requestPaused', answer);
  try {
    await session.send('Network.enable', { maxTotalBufferSize: 0 });
    await session.send('Network.setBypassServiceWorker', { bypass: true });
    await session.send('Fetch.enable', { patterns: [{}] });
    await session.send('Page.navigate', { url: origin });
    const { result } = await session.send('Runtime.evaluate', { expression, returnByValue: true });
    await session.send('Page.navigate', { url: 'about:blank' });
    return result.value;
  } finally {
    session.off('Fetch.requestPaused', answer);
  }
}
