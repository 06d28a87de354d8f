/** In the pattern "*" stands for any characters and "?" for one; a backslash takes such a meaning away. */
export function matchesAddress(address: string, pattern: string): boolean {
  const source = pattern.replaceAll(/\\?[^]/g, (part) => {
    if (part === '*') return '[^]*';
    if (part === '?') return '[^]';
    return part.slice(-1).replace(/[$()*+.?[\\\]^{|}/]/, '\\$&');
  });
  return new RegExp(`^${source}$`).test(address);
}

/** Addresses may carry tokens: of the query only the names stay. */
export function sanitizeUrlForLog(address: string): string {
  const placeholder = 'http://relative.invalid';
  const url = URL.parse(address, placeholder);
  if (!url) return address.split('?')[0] ?? '';
  const names = [...new Set(url.searchParams.keys())].join('&');
  const start = address.startsWith('/') ? '' : `${url.protocol}//${url.host}`;
  return start + url.pathname + (names && `?${names}`);
}
