/** How much two texts have in common, from 0 to 1, by their pairs of neighbouring characters. White space is ignored. */
export function stringSimilarity(a: string, b: string): number {
  const first = a.replaceAll(/\s+/g, '');
  const second = b.replaceAll(/\s+/g, '');
  if (first === second) return 1;
  if (first.length < 2 || second.length < 2) return 0;

  const unused = new Map<string, number>();
  for (let index = 0; index < first.length - 1; index++) {
    const pair = first.slice(index, index + 2);
    unused.set(pair, (unused.get(pair) ?? 0) + 1);
  }
  let hits = 0;
  for (let index = 0; index < second.length - 1; index++) {
    const pair = second.slice(index, index + 2);
    const left = unused.get(pair) ?? 0;
    if (left > 0) {
      unused.set(pair, left - 1);
      hits++;
    }
  }
  return (2 * hits) / (first.length + second.length - 2);
}
