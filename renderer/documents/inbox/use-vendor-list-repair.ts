import { useEffect } from 'react';
import { removeEmptyEntries } from '#main/data/shared/record-guard.ts';
import type { Vendor } from '#main/data/shared/vendor.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';

const pauseMs = 1000;

/** Vendors that the inbox has put back into the organization's list. Whoever removes one again means it. */
const restoredIds = new Set<string>();

/** Takes empty entries out of the organization's vendors, and puts those back in that wait in the inbox. */
export function useVendorListRepair(inboxVendors: readonly Vendor[]): void {
  const organization = useCurrentOrganization({ vendors: true });
  const vendors = organization.$isLoaded ? organization.vendors : undefined;

  useEffect(() => {
    const timer = setTimeout(() => vendors && removeEmptyEntries(vendors), pauseMs);
    return () => clearTimeout(timer);
  }, [vendors]);

  useEffect(() => {
    if (!vendors) return;
    const known = new Set<unknown>(vendors.$jazz.raw.asArray());
    for (const vendor of inboxVendors) {
      const { id } = vendor.$jazz;
      if (known.has(id) || restoredIds.has(id)) continue;
      restoredIds.add(id);
      vendors.$jazz.push(vendor);
    }
  }, [vendors, inboxVendors]);
}
