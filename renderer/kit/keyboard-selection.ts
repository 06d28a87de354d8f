export type Direction = 'up' | 'down';

export interface ListSelection {
  activeKey: string | undefined;
  /** In the order in which they were added. */
  selectedKeys: readonly string[];
}

/** Adds all between two keys, both included; nothing is ever removed. `keys` is the list as it is shown. */
export function addRange(
  keys: readonly string[],
  selectedKeys: readonly string[],
  from: string | undefined,
  to: string,
): readonly string[] {
  const end = keys.indexOf(to);
  const start = from === undefined ? end : keys.indexOf(from);
  if (end === -1) return selectedKeys;
  const range = keys.slice(Math.min(start === -1 ? end : start, end), Math.max(start, end) + 1);
  return [...new Set([...selectedKeys, ...range])];
}

export const toggleKey = (selectedKeys: readonly string[], key: string): readonly string[] =>
  selectedKeys.includes(key) ? selectedKeys.filter((each) => each !== key) : [...selectedKeys, key];

/** Of the block of neighbours that holds `position`, the last selected one that way; else the outermost of all. */
function selectionBlockEdge(selected: ReadonlySet<number>, position: number, direction: Direction): number {
  if (!selected.has(position)) return direction === 'up' ? Math.min(...selected) : Math.max(...selected);
  const step = direction === 'up' ? -1 : 1;
  let edge = position;
  while (selected.has(edge + step)) edge += step;
  return edge;
}

/**
 * What an arrow key does. With Shift the selection grows from the active row on, and shrinks when the way leads back
 * over it; from inside a selected block it goes on at the block's edge.
 */
export function moveActive(
  keys: readonly string[],
  selection: ListSelection,
  direction: Direction,
  isExtending: boolean,
): ListSelection {
  const last = keys.length - 1;
  if (last === -1) return selection;
  const { activeKey, selectedKeys } = selection;
  const position = activeKey === undefined ? -1 : keys.indexOf(activeKey);
  const clamp = (index: number) => Math.min(Math.max(index, 0), last);
  const neighbours = (from: number) => {
    const [above, below] = from === -1 ? [last, 0] : [clamp(from - 1), clamp(from + 1)];
    return direction === 'up' ? { target: above, opposite: below } : { target: below, opposite: above };
  };

  let { target, opposite } = neighbours(position);
  if (!isExtending) return { activeKey: keys[target], selectedKeys };

  const chosen = new Set(selectedKeys);
  const selected = new Set(keys.flatMap((key, index) => (chosen.has(key) ? [index] : [])));
  let from = position;
  if (selected.has(target) && selected.has(opposite)) {
    from = selectionBlockEdge(selected, position, direction);
    if (from === (direction === 'up' ? 0 : last)) return { activeKey: keys[from], selectedKeys };
    ({ target, opposite } = neighbours(from));
  }
  const reached = keys[target] ?? '';
  if (!selected.has(target)) {
    return { activeKey: reached, selectedKeys: addRange(keys, selectedKeys, keys[from], reached) };
  }
  return { activeKey: reached, selectedKeys: selectedKeys.filter((key) => key !== activeKey) };
}

/** Where the arrows go on from a row that has been taken out of the list. `before` is the list as it was with that row. */
export function findNeighbour(
  before: readonly string[],
  goneKey: string,
  keys: readonly string[],
  direction: Direction,
): string | undefined {
  const place = before.indexOf(goneKey);
  const left = new Set(keys);
  const below = before.slice(place + 1).find((key) => left.has(key));
  const above = before.slice(0, Math.max(place, 0)).findLast((key) => left.has(key));
  return direction === 'down' ? (below ?? above) : (above ?? below);
}
