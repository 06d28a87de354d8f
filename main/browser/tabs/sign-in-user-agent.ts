import type { Tab } from '#shell/tabs/tab.ts';

/** Google's sign-in refuses browsers that do not say plainly who they are. */
const signInHosts = new Set([
  'accounts.google.com',
  'oauth2.googleapis.com',
  'content.googleapis.com',
  'ssl.gstatic.com',
]);

export function isGoogleSignInUrl(address: string): boolean {
  const url = URL.parse(address.toLowerCase());
  if (!url) return false;
  const { hostname, pathname } = url;
  if (signInHosts.has(hostname)) return true;
  if (hostname === 'www.google.com' && pathname.startsWith('/accounts')) return true;
  return hostname.endsWith('.google.com') && /\/(oauth|signin|sign-in|login|authorize|o\/oauth2)\b/.test(pathname);
}

/** All addresses but those get the user agent that an integration asks for. */
export function applyUserAgentOverride(tab: Tab, override: string | boolean | undefined): void {
  // The engine's own has no mark of this program, so "cleaned" and "unchanged" are the same.
  if (typeof override !== 'string' || !override) tab.setUserAgent(() => undefined);
  else {
    const signInPatterns = [...signInHosts].map((host) => `*://${host}/*`);
    tab.setUserAgent((url) => (isGoogleSignInUrl(url) ? undefined : override), signInPatterns);
  }
}
