import { Effect } from 'effect';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { findSite } from '#main/plugin-format/sites.ts';
import { decodePercents } from '#main/system/parse-text.ts';

/**
 * Follows the tab and tells on which pages stored credentials may be typed in.
 *
 * They are the vendor's: for the site (with all names under its domain) to which the integration has led the tab. But
 * many portals sign people in elsewhere, at an identity provider or at their parent company. Such a site counts as well
 * when a page that counts has sent the browser there itself: by a redirection, a script or a form, as OAuth, OpenID
 * Connect and SAML do, or by a link that names the vendor's site as the place to come back to. All other links lead to
 * partners, adverts or worse, whose sign-in pages look alike.
 */
export const followSignIn = Effect.fnUntraced(function* (ofVendor: Iterable<string> = []) {
  const window = yield* BrowserWindow;
  const protocol = yield* window.openProtocol();
  const sites = new Set(ofVendor);
  /** The one that a person has followed last, if it is still on its way. */
  let link: string | undefined;
  let isTrusted = true;

  const trust = (address: string) => {
    const site = findSite(address);
    if (site !== undefined) sites.add(site);
  };
  const isKnown = (address: string) => sites.has(findSite(address) ?? '');
  const leadsAway = (from: string, to: string) => {
    const [, query = ''] = decodePercents(from).split(/[?#](.*)/s);
    // A page of the site that sends on to whatever address a link gives it.
    if (isKnown(from)) return query.includes(new URL(to).hostname);
    return !Array.from(query.matchAll(/https?:\/\/[\w.:-]+/gi), ([address]) => address).some(isKnown);
  };

  const { frameTree } = yield* Effect.promise(() => protocol.send('Page.getFrameTree'));
  const { id, url } = frameTree.frame;
  trust(url);
  protocol.on('Page.frameRequestedNavigation', ({ frameId, reason, url: next }) => {
    if (frameId === id) link = reason === 'anchorClick' ? next : undefined;
  });
  // Of a link that asks for a window of its own, which the tab takes over. Scripts keep hold of the windows they open.
  protocol.on('Page.windowOpen', ({ url: next, windowFeatures }) => {
    link = windowFeatures.includes('noopener') ? next : undefined;
  });
  protocol.on('Page.frameNavigated', ({ frame }) => {
    if (frame.id !== id) return;
    isTrusted = isKnown(frame.url) || (isTrusted && !(link && leadsAway(link, frame.url)));
    if (isTrusted) trust(frame.url);
    link = undefined;
  });
  yield* Effect.promise(() => protocol.send('Page.enable'));
  return { mayType: isKnown };
});
