/**
 * In the pattern "*" stands for any characters and "?" for one; a backslash takes such a meaning away.
 *
 * No regular expression, which a pattern of many stars could keep busy for hours.
 */
export function matchesAddress(address: string, pattern: string): boolean {
  const parts = pattern.match(/\\?[^]/g) ?? [];
  let part = 0;
  let afterStar = 0;
  let starEnd = 0;
  for (let position = 0; position < address.length;) {
    if (parts[part] === '*') {
      afterStar = ++part;
      starEnd = position;
    } else if (parts[part] === '?' || parts[part]?.slice(-1) === address[position]) {
      part++;
      position++;
    } else if (afterStar) {
      // The last star takes one more character; those before it need no other try.
      part = afterStar;
      position = ++starEnd;
    } else return false;
  }
  return parts.slice(part).every((rest) => rest === '*');
}

/** Addresses may carry tokens: of the query only the names stay. */
export function sanitizeUrlForLog(address: string): string {
  const [path = '', query = ''] = address.replace(/#.*$/s, '').split('?');
  const url = URL.parse(path);
  const names = [...new Set(new URLSearchParams(query).keys())].join('&');
  // Without user name and password.
  return (url ? `${url.protocol}//${url.host}${url.pathname}` : path) + (names && `?${names}`);
}
