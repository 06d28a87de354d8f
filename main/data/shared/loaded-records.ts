/** Whether a record is there and its content has arrived. */
export function isLoaded<Value extends { readonly $isLoaded: boolean }>(
  value: Value | null | undefined,
): value is Extract<Value, { readonly $isLoaded: true }> {
  return value?.$isLoaded === true;
}

/** The entries of a list that are there; while some are missing, the others show. */
export const listLoaded = <Value extends { readonly $isLoaded: boolean }>(
  values: Iterable<Value | null | undefined> | null | undefined,
) => Array.from(values ?? []).filter(isLoaded);
