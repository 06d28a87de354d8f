import '#main/data/shared/record-defaults.ts';
import { co, z } from 'jazz-tools';

/** What happens to new e-mail documents: review in the inbox, straight to the documents, or into the trash. */
export const AcceptanceMode = z.enum(['manual_review', 'auto_accepted', 'ignored']);
export type AcceptanceMode = z.infer<typeof AcceptanceMode>;

export const Vendor = co.map({
  name: z.string(),
  /** Identifies the vendor within its organization. */
  key: z.string(),
  domain: z.string().optional(),
  /** Further names under which the vendor appears on its documents. */
  aliases: z.array(z.string()).optional(),
  detectRules: z.json(),
  ignoreRules: z.json(),
  /** Stored by earlier versions in `acceptedVendors`; `acceptanceMode` has taken its place. */
  autoAccept: z.boolean().optional(),
  acceptanceMode: AcceptanceMode,
  /** False for a vendor that intake created and the user has not acted on yet. */
  hasInteracted: z.boolean(),
  /** Date of the newest document seen; only ever moved forward. */
  lastInvoiceReceivedAt: z.date().optional(),
});
export type Vendor = co.loaded<typeof Vendor>;

export const VendorList = co.list(Vendor);
export type VendorList = co.loaded<typeof VendorList>;
