import { dropRepeated, type RecordList } from '#main/data/shared/loaded-records.ts';

interface Move {
  from: number;
  /** Where the entry belongs once it has been taken out. */
  to: number;
}

/**
 * The one move that makes a stored list follow what was dragged among the shown ones of its entries: the first that
 * stands elsewhere than wanted goes right before the one whose place it takes.
 */
export function findMove(
  stored: readonly string[],
  shown: readonly string[],
  wanted: readonly string[],
): Move | undefined {
  const place = wanted.findIndex((id, index) => id !== shown[index]);
  const from = stored.indexOf(wanted[place] ?? '');
  const displaced = stored.indexOf(shown[place] ?? '');
  if (from === -1 || displaced === -1) return undefined;
  return { from, to: from < displaced ? displaced - 1 : displaced };
}

interface ReorderedList<Item> extends Iterable<Item>, RecordList {
  readonly $jazz: RecordList['$jazz'] & { splice: (start: number, deleteCount: number, ...items: Item[]) => unknown };
}

/** Gives the shown ones of a list's records another order, by one move that other devices can follow. */
export function reorderRecords<Item extends { readonly $isLoaded: boolean; readonly $jazz: { readonly id: string } }>(
  list: ReorderedList<Item>,
  shownIds: readonly string[],
  wantedIds: readonly string[],
): void {
  dropRepeated(list);
  const records = [...list];
  const move = findMove(
    records.map(({ $jazz }) => $jazz.id),
    shownIds,
    wantedIds,
  );
  const moved = move && records[move.from];
  if (!move || !moved?.$isLoaded) return;
  list.$jazz.splice(move.from, 1);
  list.$jazz.splice(move.to, 0, moved);
}

export function moveBy(ids: readonly string[], id: string, step: number): string[] {
  const others = ids.filter((other) => other !== id);
  return others.toSpliced(Math.max(ids.indexOf(id) + step, 0), 0, id);
}
