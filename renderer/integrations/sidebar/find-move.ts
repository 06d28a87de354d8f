export interface Move {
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
