import type { Document } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { AcceptanceMode, Vendor, VendorList } from '#main/data/shared/vendor.ts';
import { findOrCreateVendor } from '#main/intake/shared/vendor-rules.ts';

/** Version of an organization whose vendors all stand in one list. */
const migratedVersion = 1;

/** Single vendors may be missing; without one of the lists its vendors would never be taken over. */
const eachIfThere = { $each: { $onError: 'catch' } } as const;
const resolve = {
  vendors: eachIfThere,
  acceptedVendors: eachIfThere,
  ignoredVendors: eachIfThere,
  unsortedInvoices: { $each: { vendor: { $onError: 'catch' }, $onError: 'catch' }, $onError: 'catch' },
} as const;

const log = (text: string, ...details: unknown[]) => console.log(`[Migration] ${text}`, ...details);

/**
 * Folds the two lists of vendors that earlier versions kept into `vendors`, and gives older e-mail documents their
 * vendor. Tells whether anything was changed. Records that do not load now are tried again at the next opening.
 */
export async function migrateOrganizationVendors(organization: Organization): Promise<boolean> {
  const { $jazz, name, version } = organization;
  log('Starting vendor migration check for org:', name);
  if (!$jazz.has('vendors')) {
    log('No vendors field, skipping');
    return false;
  }
  if (!$jazz.has('acceptedVendors') && !$jazz.has('ignoredVendors')) {
    log('No acceptedVendors or ignoredVendors, nothing to migrate');
    return false;
  }
  // One that is no number is a later version's.
  if (version === undefined ? $jazz.has('version') : version >= migratedVersion) {
    log('Already migrated, skipping');
    return false;
  }

  log('Loading org data...');
  const loaded = await $jazz.ensureLoaded({ resolve }).catch((error: unknown) => log('Failed to load org', error));
  if (!loaded) return false;
  const { vendors, ignoredVendors, acceptedVendors, unsortedInvoices } = loaded;

  const documents = unsortedInvoices?.$isLoaded ? Object.entries(unsortedInvoices) : [];
  log('Loaded org:', {
    acceptedVendorsCount: countOf(acceptedVendors),
    ignoredVendorsCount: countOf(ignoredVendors),
    existingVendorsCount: vendors.length,
    unsortedInvoicesCount: documents.length,
  });

  log('Processing ignoredVendors first (priority)...');
  const ignoredCount = moveVendors(ignoredVendors, vendors, () => 'ignored');
  log('Processing acceptedVendors...');
  const acceptedCount = moveVendors(acceptedVendors, vendors, ({ autoAccept }) =>
    autoAccept ? 'auto_accepted' : 'manual_review',
  );
  const migratedVendors = ignoredCount + acceptedCount;

  const vendorCount = vendors.length;
  log('Linking old invoices to vendors...');
  log('Found', documents.length, 'unsorted invoices');
  let linkedInvoices = 0;
  for (const [key, document] of documents) {
    if (document.$isLoaded && (await linkVendor(organization, vendors, key, document))) linkedInvoices++;
  }
  const newVendorsCreated = vendors.length - vendorCount;

  $jazz.set('version', migratedVersion);
  log('Complete:', { migratedVendors, newVendorsCreated, linkedInvoices, totalVendors: vendors.length });
  return migratedVendors + newVendorsCreated + linkedInvoices > 0;
}

const countOf = (list: VendorList | { $isLoaded: false } | undefined) => (list?.$isLoaded ? list.length : 0);

/** Counts the vendors that were not in the new list yet. */
function moveVendors(
  old: VendorList | { $isLoaded: false } | undefined,
  vendors: VendorList,
  modeOf: (vendor: Vendor) => AcceptanceMode,
): number {
  let moved = 0;
  for (const vendor of old?.$isLoaded ? old : []) {
    if (!vendor.$isLoaded) continue;
    const mode = modeOf(vendor);
    const known = vendors.find((each) => each.$isLoaded && each.key === vendor.key);
    if (known) {
      log(`Vendor "${vendor.name}" already exists, ${mode === 'ignored' ? 'updating to ignored' : 'skipping'}`);
      if (mode === 'ignored' && known.$isLoaded && known.acceptanceMode !== mode)
        known.$jazz.set('acceptanceMode', mode);
      continue;
    }
    if (mode === 'ignored') log('Migrating ignored vendor:', vendor.name);
    else log('Migrating accepted vendor:', vendor.name, `(autoAccept: ${vendor.autoAccept})`);
    if (!vendor.$jazz.has('acceptanceMode')) vendor.$jazz.set('acceptanceMode', mode);
    if (!vendor.$jazz.has('hasInteracted')) vendor.$jazz.set('hasInteracted', true);
    if (!vendor.$jazz.has('lastInvoiceReceivedAt')) vendor.$jazz.set('lastInvoiceReceivedAt', new Date());
    vendors.$jazz.push(vendor);
    moved++;
  }
  return moved;
}

/** Documents of earlier versions name their sender only. */
async function linkVendor(organization: Organization, vendors: VendorList, key: string, document: Document) {
  if (document.provider !== 'mail' || document.vendor?.$isLoaded || !document.metadata) return false;
  log('Processing invoice', key);
  const vendorCount = vendors.length;
  const { vendor } = await findOrCreateVendor(organization, document.metadata, document.date);
  if (!vendor) return false;
  const { invoiceId } = document;
  if (vendors.length > vendorCount) log(`Created new vendor "${vendor.name}" for invoice "${invoiceId}"`);
  else log(`Linking invoice "${invoiceId}" to existing vendor "${vendor.name}"`);
  // All kinds of documents have this field.
  document.$jazz.set('vendor', vendor);
  return true;
}
