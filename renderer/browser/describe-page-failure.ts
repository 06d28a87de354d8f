import type { LabelKey, Translate } from '#i18n/translations.ts';

/** By the engine's codes; the first that fits counts. */
const failures: readonly [code: RegExp, text: LabelKey][] = [
  [/ERR_INTERNET_DISCONNECTED|ERR_NETWORK_CHANGED|ERR_ADDRESS_UNREACHABLE/, 'shell.offline'],
  [/ERR_NAME_|ERR_UNKNOWN_URL_SCHEME|ERR_INVALID_URL/, 'shell.siteNotFound'],
  [/ERR_CERT_|ERR_SSL_/, 'shell.siteNotSafe'],
  [/ERR_CONNECTION_|ERR_TIMED_OUT|ERR_EMPTY_RESPONSE|^Timeout/, 'shell.siteSilent'],
];

/** Puts what happened and what to do in the place of the engine's words for a page that did not load. */
export function describePageFailure(text: string, t: Translate): string {
  return text.replaceAll(/net::ERR_\w+|^Timeout navigating to \S+$/g, (failure) => {
    const [, known = 'shell.pageFailed'] = failures.find(([code]) => code.test(failure)) ?? [];
    return t(known);
  });
}
