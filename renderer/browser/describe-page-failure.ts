import type { LabelKey, Translate } from '#i18n/translations.ts';

/** By the engine's codes; the first that fits counts. */
const failures: readonly [code: RegExp, text: LabelKey][] = [
  [/ERR_INTERNET_DISCONNECTED|ERR_NETWORK_CHANGED|ERR_ADDRESS_UNREACHABLE/, 'shell.offline'],
  [/ERR_NAME_|ERR_UNKNOWN_URL_SCHEME|ERR_INVALID_URL/, 'shell.siteNotFound'],
  [/ERR_CERT_|ERR_SSL_/, 'shell.siteNotSafe'],
  [/ERR_CONNECTION_|ERR_TIMED_OUT|ERR_EMPTY_RESPONSE|^Timeout navigating to /, 'shell.siteSilent'],
  [/net::ERR_/, 'shell.pageFailed'],
];

/** What happened and what to do, if the text says in the engine's words that a page did not load; else the text itself. */
export function describePageFailure(text: string, t: Translate): string {
  const [, known] = failures.find(([code]) => code.test(text)) ?? [];
  return known ? t(known) : text;
}
