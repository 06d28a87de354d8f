import type { Organization } from '#main/data/shared/organization.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';

/** Takes the vendor off the accepted documents and out of the organization's list; gives how many had it. */
export async function deleteVendor(vendor: Vendor, organization: Organization): Promise<number> {
  const { id } = vendor.$jazz;
  const { invoices, vendors } = await organization.$jazz
    .ensureLoaded({ resolve: { invoices: { $each: { $onError: 'catch' } }, vendors: true } })
    .catch((error: unknown) => {
      throw new Error('Failed to load organization data', { cause: error });
    });

  let affected = 0;
  for (const document of Object.values(invoices)) {
    if (!document.$isLoaded || document.$jazz.raw.get('vendor') !== id) continue;
    document.$jazz.delete('vendor');
    affected++;
  }
  vendors.$jazz.remove((each) => each?.$jazz.id === id);
  return affected;
}
