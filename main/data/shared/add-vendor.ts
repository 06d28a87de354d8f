import { createOnce, fingerprint, wasRemoved } from '#main/data/shared/create-once.ts';
import { listIds } from '#main/data/shared/loaded-records.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { Vendor, VendorList } from '#main/data/shared/vendor.ts';

/** Members who add a vendor of the same key at the same moment add the same one. */
export async function addVendor(organization: Organization, fields: Parameters<typeof Vendor.create>[0]): Promise<Vendor> {
  const { owner } = organization.$jazz;
  if (!organization.$jazz.has('vendors')) organization.$jazz.set('vendors', VendorList.create([], owner));
  const { vendors } = await organization.$jazz.ensureLoaded({ resolve: { vendors: true } });
  const vendor = await createOnce(Vendor, {
    owner,
    unique: { vendor: fingerprint(owner, fields.key) },
    isTaken: (id) => wasRemoved(vendors, id),
    create: (options) => Vendor.create(fields, options),
  });
  if (!listIds(vendors).includes(vendor.$jazz.id)) vendors.$jazz.push(vendor);
  return vendor;
}
