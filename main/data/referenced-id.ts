/** The id under which a record names another one, whether or not that can be loaded. */
export function referencedId(
  record: { readonly $jazz: { readonly raw: { get(key: never): unknown } } },
  key: string,
): string | undefined {
  const id = record.$jazz.raw.get(key as never);
  return typeof id === 'string' ? id : undefined;
}
