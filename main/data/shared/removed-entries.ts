import { type RawCoID, RawCoList } from 'cojson';
import type { Organization } from '#main/data/shared/organization.ts';

/**
 * The ids of records that have been in a list and are no more. None of a list that has not come as a whole.
 *
 * Asked for by its property, such a list would hold up everybody who loads the organization after that.
 */
export function listRemovedEntries(
  { $jazz: { raw, localNode } }: Organization,
  name: 'pluginInstances' | 'exportDestinations',
): string[] {
  const list = localNode.getCoValue(raw.get(name) as RawCoID);
  if (!list.isCompletelyDownloaded()) return [];
  const content = list.getCurrentContent();
  if (!(content instanceof RawCoList)) return [];
  const listed = new Set<unknown>(content.asArray());
  const changes = list.getValidSortedTransactions().flatMap((transaction) => transaction.changes);
  const everListed = new Set(changes.map((change) => (change as { readonly value?: unknown }).value));
  return [...everListed].filter((id) => typeof id === 'string' && !listed.has(id)) as string[];
}
