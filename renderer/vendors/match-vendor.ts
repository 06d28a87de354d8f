import { stringSimilarity } from '#main/data/shared/string-similarity.ts';

/** A vendor below this is none that the document may mean. */
const VENDOR_MATCH_MIN_SIMILARITY = 0.7;
/** Above this a vendor is set without asking. */
const VENDOR_AUTO_SET_SIMILARITY = 0.8;

interface NamedVendor {
  readonly name: string;
  readonly aliases?: readonly string[] | undefined;
}

interface VendorNameMatch<Vendor> {
  vendor: Vendor;
  /** From 0 to 1. */
  similarity: number;
  shouldAutoSet: boolean;
}

/** The vendor whose name or alias comes closest to one of the names; of equals the first in the list. */
export function matchVendorByName<Vendor extends NamedVendor>(
  names: readonly string[] | undefined,
  vendors: readonly Vendor[] | undefined,
): VendorNameMatch<Vendor> | undefined {
  let best: VendorNameMatch<Vendor> | undefined;
  for (const vendor of vendors ?? []) {
    for (const candidate of [vendor.name, ...(vendor.aliases ?? [])]) {
      for (const name of names ?? []) {
        const similarity = stringSimilarity(name, candidate);
        if (similarity >= VENDOR_MATCH_MIN_SIMILARITY && similarity > (best?.similarity ?? 0)) {
          best = { vendor, similarity, shouldAutoSet: similarity > VENDOR_AUTO_SET_SIMILARITY };
        }
      }
    }
  }
  return best;
}
