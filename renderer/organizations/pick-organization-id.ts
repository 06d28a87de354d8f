/** Where to start: in the only organization, else in the one used last, else nowhere yet. */
export function pickOrganizationId(
  organizations: readonly { readonly $jazz: { readonly id: string } }[],
  lastSelectedId: string | null,
): string | null {
  const ids = organizations.map(({ $jazz }) => $jazz.id);
  const [onlyId] = ids;
  if (ids.length === 1 && onlyId) return onlyId;
  return ids.find((id) => id === lastSelectedId) ?? null;
}
