import { Group } from 'jazz-tools';
import type { Credentials } from '#main/data/shared/account.ts';
import { InvoiceDocument } from '#main/data/shared/document.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { createAccount } from '#services/create-account.ts';
import { startSyncServer } from '#services/sync-server.ts';

export interface LargeOrganization {
  credentials: Credentials;
  orgId: string;
}

/** About as much as a document collected from a vendor has. */
const fields = {
  type: 'invoice',
  provider: 'hosting',
  exportedAt: new Date('2024-02-05'),
  documentId: 'document',
  invoiceId: 'R-2024-0001',
  note: 'Paid by card',
  amount: 119.9,
  currency: 'EUR',
  pdfPageCount: 2,
  customAttributes: { costCentre: '4711', project: 'Website', isPrivate: false },
  metadata: {
    plugin: { customer: 'K-1', contract: 'V-1', period: '2024-01', method: 'card', status: 'paid' },
    email: undefined,
  },
} as const;

/** Fills the sync server of a folder. */
export async function writeLargeOrganization(folder: string, documentCount: number): Promise<LargeOrganization> {
  const server = await startSyncServer({ folder });
  let orgId = '';
  const credentials = await createAccount(server.url, 'Anna', async (account) => {
    const group = Group.create({ owner: account });
    const organization = createOrganization({ name: 'Acme' }, group);
    orgId = organization.$jazz.id;
    for (let index = 0; index < documentCount; index++) {
      const key = `hosting||${index}`;
      const date = new Date(Date.UTC(2020, 0, 1 + (index % 1500)));
      if (!organization.invoices.$isLoaded) throw new Error('unreachable');
      organization.invoices.$jazz.set(key, InvoiceDocument.create({ ...fields, _id: key, date }, group));
      if (index % 500 === 0) await new Promise((resolve) => setImmediate(resolve));
    }
    const { root } = await account.$jazz.ensureLoaded({ resolve: { root: { organizations: true } } });
    root.organizations.$jazz.push(organization);
    await account.$jazz.waitForAllCoValuesSync({ timeout: 120_000 });
  });
  await server.close();
  return { credentials, orgId };
}
