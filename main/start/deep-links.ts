import type { AuthCredentials, PendingSignIn } from '#main/rpc/shared/bridge.ts';
import { scheme } from '#main/settings/start-parameters.ts';
import { endWebSignIn, isAnswerToWebSignIn } from '#main/settings/web-sign-in.ts';
import type { AppWindow } from '#shell/app-window.ts';

/** Sign-in credentials stay here until the page has taken them over, so a page that is still loading misses none. */
let pendingSignIn: PendingSignIn | undefined;

export function getPendingAuthCredentials(): PendingSignIn | null {
  return pendingSignIn ?? null;
}

export function acknowledgeAuthCredentials(accountID: string): void {
  if (pendingSignIn?.accountID !== accountID) return;
  if (pendingSignIn.isExpected) endWebSignIn();
  pendingSignIn = undefined;
  console.log('[Deep Link] Renderer acknowledged auth credentials');
}

export function findDeepLinkArgument(argv: readonly string[]): string | undefined {
  return argv.find((argument) => argument.toLowerCase().startsWith(`${scheme}://`));
}

/** The query may hold secrets. */
function redactDeepLink(url: string): string {
  return url.includes('?') ? `${url.slice(0, url.indexOf('?'))}?[REDACTED]` : url;
}

function isAuthCredentials(value: unknown): value is AuthCredentials {
  const { accountID, accountSecret } = (value ?? {}) as Partial<Record<keyof AuthCredentials, unknown>>;
  return typeof accountID === 'string' && accountID.startsWith('co_') && typeof accountSecret === 'string';
}

/** Fails on a text that is no URL and on broken JSON. */
export function parseAuthDeepLink(url: string): AuthCredentials | null {
  const { protocol, host, pathname, searchParams } = new URL(url);
  if (protocol !== `${scheme}:` || !`${host}${pathname}/`.startsWith('auth/')) return null;
  const text = searchParams.get('credentials');
  if (!text) return null;
  const value: unknown = JSON.parse(text);
  return isAuthCredentials(value) ? { accountID: value.accountID, accountSecret: value.accountSecret } : null;
}

/** Takes an address of our scheme. Works before there is a window, too: its page asks for what is pending. */
export function handleDeepLink(url: string, window?: AppWindow): void {
  console.log('[Deep Link] Received URL:', redactDeepLink(url));
  try {
    const credentials = parseAuthDeepLink(url);
    if (!credentials) return;
    const isExpected = isAnswerToWebSignIn(new URL(url).searchParams.get('state'));
    queueAuthCredentials({ ...credentials, isExpected }, window);
  } catch (error) {
    // Only the kind of failure: the messages of JSON and URL repeat the text, which may hold a secret.
    console.error('[Deep Link] Failed to parse auth credentials:', error instanceof Error ? error.name : 'Error');
  }
}

export function queueAuthCredentials(signIn: PendingSignIn, window?: AppWindow): void {
  // What the user has asked for is not lost to a link that any page may open meanwhile.
  if (signIn.isExpected || !pendingSignIn?.isExpected) pendingSignIn = signIn;
  console.log('[Deep Link] Auth credentials queued for renderer');
  window?.send('auth-credentials-available');
}
