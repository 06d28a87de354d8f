import type { TabRequest } from '#main/browser/tabs/tab-broker.ts';
import { findSite, listSites } from '#main/plugin-format/sites.ts';
import type { SignInSource } from '#shell/tabs/sign-in-source.ts';
import type { TabSession } from '#shell/tabs/tab-session.ts';

export type OpenSession = (contextId: string, source?: SignInSource) => TabSession;

/** The lasting session that a tab is to have. */
export function findSession(open: OpenSession, { contextId, startsAs }: TabRequest): TabSession {
  if (!startsAs) return open(contextId);
  const { addresses, otherSites } = startsAs;
  const sites = listSites(addresses);
  const others = new Set(otherSites.filter((site) => !sites.has(site)));
  return open(contextId, {
    session: open(startsAs.contextId),
    isWanted: (origin) => sites.has(findSite(origin) ?? ''),
    isUnwanted: (origin) => others.has(findSite(origin) ?? ''),
    origins: [...new Set(addresses.map((address) => new URL(address).origin))],
  });
}
