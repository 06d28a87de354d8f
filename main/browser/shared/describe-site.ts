const maxLength = 45;

/**
 * Whose page an address leads to. The end of a host tells it, while the site chooses the beginning, which may be the
 * name of another.
 */
export function describeSite(address: string): string {
  // Of what a page has made itself, such as a blob, the origin names the page's site.
  const origin = URL.parse(address)?.origin ?? '';
  const site = URL.parse(origin)?.host ?? address;
  return site.length > maxLength ? `…${site.slice(-maxLength)}` : site;
}
