/** What no file system takes in a name, and what would begin another folder. */
// eslint-disable-next-line no-control-regex
const forbidden = /[/\\?%*:|<>"\u0000-\u001F\u0080-\u009F]/g;

/** A value as part of a path: it can neither leave its folder nor begin another one. */
export const sanitizePathValue = (value: unknown): string => String(value).replaceAll(forbidden, '_').trim();

/** The same for a value that may stand alone between two slashes, where dots would lead elsewhere. */
export function sanitizeSegmentValue(value: unknown): string {
  const text = sanitizePathValue(value);
  return /^\.+$/.test(text) ? '_'.repeat(text.length) : text;
}

/** Of a document's own attributes, those that have a text. */
export function sanitizeAttributeValues(values: Readonly<Record<string, unknown>>): Record<string, string> {
  const texts = Object.entries(values).flatMap(([key, value]): [string, string][] => {
    if (!['string', 'number', 'boolean'].includes(typeof value)) return [];
    const text = sanitizeSegmentValue(value);
    return text === '' ? [] : [[key, text]];
  });
  return Object.fromEntries(texts);
}

/** The same for texts at any depth. */
export function sanitizeDeep(value: unknown): unknown {
  if (typeof value === 'string') return sanitizePathValue(value);
  if (Array.isArray(value)) return value.map(sanitizeDeep);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, sanitizeDeep(item)]));
}

/** Room for the ending and a number behind the name: file systems take 255 bytes. */
const maxSegmentBytes = 240;
/** Windows keeps them for devices, whatever follows after a dot. */
const deviceName = /^(con|prn|aux|nul|com\d|lpt\d)(?=\.|$)/i;

/** A name that every file system takes, also one from a very long vendor name or a vendor called "Con". */
export function fitSegment(segment: string): string {
  let name = segment.replace(deviceName, '$1_');
  const bytes = new TextEncoder().encode(name);
  if (bytes.length > maxSegmentBytes) {
    // A letter that is cut in two leaves a sign for the unreadable.
    name = new TextDecoder().decode(bytes.subarray(0, maxSegmentBytes)).replace(/\uFFFD+$/, '');
  }
  return name.trim();
}
