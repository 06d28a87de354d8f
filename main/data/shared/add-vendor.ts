import { addOnce } from '#main/data/shared/create-once.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { Vendor, VendorList } from '#main/data/shared/vendor.ts';

/** Members who add a vendor of the same key at the same moment add the same one. */
export async function addVendor(
  organization: Organization,
  fields: Parameters<typeof Vendor.create>[0],
): Promise<Vendor> {
  const { $jazz } = organization;
  if (!$jazz.has('vendors')) $jazz.set('vendors', VendorList.create([], $jazz.owner));
  const { vendors } = await $jazz.ensureLoaded({ resolve: { vendors: true } });
  return addOnce(Vendor, vendors, ['vendor', fields.key], (options) => Vendor.create(fields, options));
}
