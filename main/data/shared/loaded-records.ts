/** Whether a record is there and its content has arrived. */
export function isLoaded<Value extends { readonly $isLoaded: boolean }>(
  value: Value | null | undefined,
): value is Extract<Value, { readonly $isLoaded: true }> {
  return value?.$isLoaded === true;
}

interface ListedRecord {
  readonly $isLoaded: boolean;
  readonly $jazz: { readonly id: string };
}

/**
 * The entries of a list that are there, each once; while some are missing, the others show. Two devices that moved one
 * while they were offline have left it twice in the list.
 */
export const listLoaded = <Value extends ListedRecord>(
  values: Iterable<Value | null | undefined> | null | undefined,
) => [
  ...new Map(
    Array.from(values ?? [])
      .filter(isLoaded)
      .map((value) => [value.$jazz.id, value]),
  ).values(),
];

export interface RecordList {
  readonly $jazz: {
    readonly refs: Iterable<{ readonly id: string }>;
    readonly splice: (start: number, deleteCount: number) => unknown;
  };
}

/** Without loading any of them. */
export const listIds = ({ $jazz }: RecordList): string[] => [...$jazz.refs].map(({ id }) => id);

/** Before a list is written to: takes out what two devices have left in it twice. */
export function dropRepeated(list: RecordList): void {
  const ids = listIds(list);
  for (const [index, id] of [...ids.entries()].toReversed()) if (ids.indexOf(id) !== index) list.$jazz.splice(index, 1);
}
