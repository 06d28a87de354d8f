/*
 * Builds an organization with vendors, plugin instances and a given number of documents, and
 * stores it through a sync server that works on a folder. Vendors and instances come first,
 * because each document refers to one of both. The documents follow, then whatever the caller
 * adds, and last the entry in the account's own list of organizations. The server is closed after
 * everything has synced, and the credentials and id that are returned let a reader load the
 * organization from that folder.
 */
import { Group } from 'jazz-tools';
import type { Credentials } from '#main/data/shared/account.ts';
import { documentKey } from '#main/data/shared/document-key.ts';
import { InvoiceDocument, PluginInstance, RunHistory } from '#main/data/shared/document.ts';
import { createOrganization, type Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { createAccount } from '#services/create-account.ts';
import { startSyncServer } from '#services/sync-server.ts';

export interface LargeOrganization {
  credentials: Credentials;
  orgId: string;
}

/** About as much as a document collected from a vendor has. */
const fields = {
  exportedAt: new Date('2024-02-05'),
  documentId: 'document',
  note: 'Paid by card',
  currency: 'EUR',
  pdfPageCount: 2,
  customAttributes: { costCentre: '4711', project: 'Website', isPrivate: false },
  metadata: {
    plugin: { customer: 'K-1', contract: 'V-1', period: '2024-01', method: 'card', status: 'paid' },
    email: undefined,
  },
} as const;

const names = ['Nordwind Hosting', 'Alpenstrom', 'Fjord Mobile', 'Kontor Coworking', 'Lumen Cloud', 'Papier & Tinte'];
const types = ['invoice', 'invoice', 'invoice', 'receipt', 'outgoing_invoice'] as const;
/**
 * Starts over at the end of the list: of six names, index 7 gives the second. The list must not be
 * empty, as the cast would hide an undefined item.
 */
const pick = <Item>(items: readonly Item[], index: number) => items[index % items.length] as Item;

/**
 * Both lists follow the order of `names`, so one index gives a vendor and an instance that belong
 * together: document 8 gets Fjord Mobile for both.
 */
function createSources(organization: Organization, group: Group) {
  const vendors = names.map((name) =>
    Vendor.create(
      {
        name,
        key: name.toUpperCase(),
        detectRules: [],
        ignoreRules: [],
        acceptanceMode: 'auto_accepted',
        hasInteracted: true,
        lastInvoiceReceivedAt: new Date(),
      },
      group,
    ),
  );
  const instances = names.map((name) =>
    PluginInstance.create(
      { name, pluginId: name.toLowerCase().split(' ', 1)[0] ?? '', runHistory: RunHistory.create([], group) },
      group,
    ),
  );
  if (organization.vendors.$isLoaded) organization.vendors.$jazz.push(...vendors);
  if (organization.pluginInstances?.$isLoaded) organization.pluginInstances.$jazz.push(...instances);
  return { vendors, instances };
}

/** Fills the sync server of a folder. `addMore` gets the organization with all its documents. */
export async function writeLargeOrganization(
  folder: string,
  documentCount: number,
  addMore?: (organization: Organization) => Promise<void>,
): Promise<LargeOrganization> {
  const server = await startSyncServer({ folder });
  let orgId = '';
  const credentials = await createAccount(server.url, 'Anna', async (account) => {
    const group = Group.create({ owner: account });
    const organization = createOrganization({ name: 'Acme' }, group);
    orgId = organization.$jazz.id;
    const { vendors, instances } = createSources(organization, group);
    for (let index = 0; index < documentCount; index++) {
      const instance = pick(instances, index);
      // Serves as the document's own `_id` and as its key in the record, so the two have to stay
      // the same.
      const key = documentKey(String(index), instance.$jazz.id);
      // All values follow from the index, so each run writes the same amounts and dates. Dates
      // start over after 1800 days, and amounts stay below 2500: index 1 gives 79.19, index 32
      // gives 253,408 % 250,000 = 3408, which is 34.08.
      const document = {
        ...fields,
        _id: key,
        type: pick(types, index),
        provider: instance.pluginId,
        instance,
        vendor: pick(vendors, index),
        date: new Date(Date.UTC(2022, 0, 1 + (index % 1800))),
        invoiceId: `R-${100_000 + index}`,
        amount: ((index * 7919) % 250_000) / 100,
      };
      if (!organization.invoices.$isLoaded) throw new Error('unreachable');
      // Past the framework's own `set`, which looks at all the others each time.
      organization.invoices.$jazz.raw.set(key, InvoiceDocument.create(document, group).$jazz.id);
      // The loop awaits nothing else, so without this pause the connection to the server would get
      // no turn until all documents are made.
      if (index % 500 === 0) await new Promise((resolve) => setImmediate(resolve));
    }
    await addMore?.(organization);
    const { root } = await account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
    root.organizations.$jazz.push(organization);
    // Closing the server before this is done could leave part of the documents out of the folder.
    // Large organizations get up to ten minutes.
    await account.$jazz.waitForAllCoValuesSync({ timeout: 600_000 });
  });
  await server.close();
  return { credentials, orgId };
}
