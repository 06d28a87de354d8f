import type { Account } from 'jazz-tools';
import type { Document } from '#main/data/shared/document.ts';
import { Vendor } from '#main/data/shared/vendor.ts';

/**
 * Whoever brings back mail of ignored vendors wants to see it: the inbox leaves out what is ignored, and its rules would
 * throw it away again. Call it before the documents are back.
 */
export async function endIgnoring(documents: readonly Document[], loadAs: Account): Promise<void> {
  const ids = new Set(documents.flatMap(({ $jazz, provider }) => (provider === 'mail' ? $jazz.raw.get('vendor') : [])));
  const vendors = await Promise.all(
    Array.from(ids).flatMap((id) => (typeof id === 'string' ? Vendor.load(id, { loadAs }) : [])),
  );
  for (const vendor of vendors) {
    if (vendor.$isLoaded && vendor.acceptanceMode === 'ignored') vendor.$jazz.set('acceptanceMode', 'manual_review');
  }
}
