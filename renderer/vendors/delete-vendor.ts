import { Document } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';

/** Takes the vendor off the accepted documents and out of the organization's list; gives how many had it. */
export async function deleteVendor(vendor: Vendor, organization: Organization): Promise<number> {
  const { id } = vendor.$jazz;
  const { invoices, vendors } = await organization.$jazz
    .ensureLoaded({ resolve: { invoices: true, vendors: true } })
    .catch((error: unknown) => {
      throw new Error('Failed to load organization data', { cause: error });
    });

  let affected = 0;
  const takeOff = async (documentId: string) => {
    const document = await Document.load(documentId);
    if (!document.$isLoaded || document.$jazz.raw.get('vendor') !== id) return;
    document.$jazz.delete('vendor');
    affected++;
  };
  const { raw } = invoices.$jazz;
  const documentIds = raw.keys().flatMap((key) => raw.get(key) ?? []) as string[];
  await loadPaced(documentIds, takeOff, { atOnce: 50, onTheirWay: 500 }, new AbortController().signal);
  vendors.$jazz.remove((each) => each?.$jazz.id === id);
  return affected;
}
