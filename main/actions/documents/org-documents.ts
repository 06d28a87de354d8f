import { Effect, Fiber, Option } from 'effect';
import { type FoundDocument, isExpired, loadCollections } from '#main/data/find-document.ts';
import { KeptRecords } from '#main/data/kept-records.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { listKeys } from '#main/data/shared/document-lifecycle.ts';
import { isLocalProvider, isQuillkiteInvoice } from '#main/data/shared/document-rules.ts';
import { type DocumentSummary, summarizeInstance, summarizeVendor } from '#main/data/shared/document-summary.ts';
import { PluginInstance } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { loadAttributeDefinitions } from '#main/intake/custom-attributes.ts';
import { type AnyPluginEntry, findPlugins } from '#main/plugins/catalogue/all-plugins.ts';

const vendors = new KeptRecords(Vendor, (_id, vendor) => (vendor.$isLoaded ? summarizeVendor(vendor) : undefined));
const instances = new KeptRecords(PluginInstance, (_id, instance) =>
  instance.$isLoaded ? summarizeInstance(instance) : undefined,
);

/** By summaries without sources. A search keeps what it makes of a summary, so that of an unchanged document stays. */
const completed = new WeakMap<DocumentSummary, FoundDocument>();

/** The names of plugins, for documents that no longer tell which integration collected them. */
const findPluginNames = Effect.fnUntraced(function* (documents: readonly FoundDocument[]) {
  const orphans = documents.filter(({ summary }) => !summary.instance && !isQuillkiteInvoice(summary));
  const ids = new Set(orphans.map(({ summary }) => summary.provider).filter((provider) => !isLocalProvider(provider)));
  if (ids.size === 0) return new Map<string, { name: string }>();
  // The catalogue may be out of reach. A name that comes too late is there for the next search.
  const asking = yield* Effect.forkDetach(findPlugins([...ids]));
  const found = yield* Effect.timeoutOption(Fiber.join(asking), '50 millis');
  const entries = Option.getOrElse(found, () => new Map<string, AnyPluginEntry>());
  return new Map(Array.from(entries, ([id, { plugin }]) => [id, { name: plugin.name }]));
});

/** Completes the summaries with vendor and integration. */
export const addSources = Effect.fnUntraced(function* (found: readonly FoundDocument[]) {
  const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
  const [vendorIds, instanceIds] = [found.map((each) => each.vendorId), found.map((each) => each.instanceId)];
  const vendorOf = yield* Effect.promise(() => vendors.loadNamed(vendorIds, account));
  const instanceOf = yield* Effect.promise(() => instances.loadNamed(instanceIds, account));
  const documents = found.map((each, index) => {
    const [vendor, instance] = [vendorOf[index], instanceOf[index]];
    const known = completed.get(each.summary);
    const isSame = known?.summary.vendor === vendor && known?.summary.instance === instance;
    if (known && isSame && known.collection === each.collection) return known;
    const complete = { ...each, summary: { ...each.summary, vendor, instance } };
    completed.set(each.summary, complete);
    return complete;
  });
  return { documents, plugins: yield* findPluginNames(documents) };
});

/** All documents of an organization, but for what has expired in the trash. */
export const loadOrgDocuments = Effect.fn('loadOrgDocuments')(function* (orgId: string) {
  const jazz = yield* MainJazzClient;
  const account = yield* jazz.getAccount;
  const { definitions: attributeDefinitions } = yield* loadAttributeDefinitions(orgId);
  const organization = yield* jazz.loadOrganization(orgId, documentCollections);
  const found = yield* Effect.promise(() => loadCollections(organization, account));
  const present = found.filter((document) => !isExpired(document));
  const listed = (['invoices', 'unsortedInvoices', 'deletedDocuments'] as const).flatMap((name) =>
    listKeys(organization, name),
  );
  // They may still be on their way to this device.
  const missingCount = listed.length - found.length;
  return { attributeDefinitions, missingCount, ...(yield* addSources(present)) };
});
