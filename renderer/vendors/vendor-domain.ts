const scheme = /^https?:\/\//i;

/** A web address as the fields for it show it: they begin with "https://" already. */
export const toDomainInputValue = (domain: string | undefined): string => domain?.replace(scheme, '') ?? '';

/** The web address to store for what was typed; nothing when it is none. */
export function normalizeVendorDomain(text: string): string | undefined {
  return toAbsoluteUrl(text.trim().replace(scheme, ''))?.replace(/\/$/, '');
}

/** Addresses of plugins and vendors may lack their scheme. */
export function toAbsoluteUrl(text: string | undefined): string | undefined {
  if (!text) return undefined;
  return scheme.test(text) ? text : URL.parse(`https://${text}`)?.href;
}
