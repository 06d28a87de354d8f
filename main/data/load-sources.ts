import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { type Document, PluginInstance } from '#main/data/shared/document.ts';
import { Vendor } from '#main/data/shared/vendor.ts';

type Loadable<Value> = {
  load(id: string, options: { loadAs: MainProcessAccount; skipRetry: true }): Promise<Value>;
};

/** What a record refers to, where that can be loaded. */
export async function loadReferenced<Value extends { readonly $isLoaded: boolean }>(
  record: Parameters<typeof referencedId>[0],
  field: string,
  from: Loadable<Value>,
  account: MainProcessAccount,
): Promise<Extract<Value, { readonly $isLoaded: true }> | undefined> {
  const id = referencedId(record, field);
  const value = id ? await from.load(id, { loadAs: account, skipRetry: true }) : undefined;
  return value?.$isLoaded ? (value as Extract<Value, { readonly $isLoaded: true }>) : undefined;
}

/** Vendor and integration of a document, for its summary. */
export async function loadSources(document: Document, account: MainProcessAccount) {
  const [vendor, instance] = await Promise.all([
    loadReferenced(document, 'vendor', Vendor, account),
    loadReferenced(document, 'instance', PluginInstance, account),
  ]);
  return { vendor, instance };
}
