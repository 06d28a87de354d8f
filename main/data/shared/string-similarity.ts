/** As a number, which is quicker to look up than a text. */
const pairAt = (text: string, index: number) => text.charCodeAt(index) * 0x10000 + text.charCodeAt(index + 1);

/** How much two texts have in common, from 0 to 1, by their pairs of neighbouring characters. White space is ignored. */
export function stringSimilarity(a: string, b: string): number {
  const first = a.replaceAll(/\s+/g, '');
  const second = b.replaceAll(/\s+/g, '');
  if (first === second) return 1;
  if (first.length < 2 || second.length < 2) return 0;

  const unused = new Map<number, number>();
  for (let index = 0; index < first.length - 1; index++) {
    const pair = pairAt(first, index);
    unused.set(pair, (unused.get(pair) ?? 0) + 1);
  }
  let hits = 0;
  for (let index = 0; index < second.length - 1; index++) {
    const pair = pairAt(second, index);
    const left = unused.get(pair) ?? 0;
    if (left > 0) {
      unused.set(pair, left - 1);
      hits++;
    }
  }
  return (2 * hits) / (first.length + second.length - 2);
}
