/** The path itself, or the first free one with " (2)", " (3)" and so on behind its name. */
export function numberPath(
  path: string,
  isTaken: (path: string) => boolean,
  describe = (number: number) => ` (${number})`,
): string {
  const extension = /(?<=[^/])\.[^./]+$/.exec(path)?.[0] ?? '';
  const base = path.slice(0, path.length - extension.length);
  let candidate = path;
  for (let number = 2; isTaken(candidate); number++) candidate = `${base}${describe(number)}${extension}`;
  return candidate;
}
