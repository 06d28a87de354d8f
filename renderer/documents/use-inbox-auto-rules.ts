import { useEffect, useRef } from 'react';
import { loadDocuments } from '#main/data/shared/load-documents.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { useAcceptDocuments } from '#renderer/documents/use-accept-documents.ts';
import { useDocumentTrash } from '#renderer/documents/use-document-trash.ts';

const ifThere = { $each: { $onError: 'catch' } } as const;

/**
 * What an organization decides once holds for all documents: mail of accepted vendors leaves the inbox for the
 * documents, that of ignored ones for the trash. The maker's own invoices come to the documents, too. Mounted once.
 */
export function useInboxAutoRules(): void {
  useOwnInvoices();
  const { acceptDocuments } = useAcceptDocuments();
  const { deleteDocuments } = useDocumentTrash();
  const { rows } = useDocumentCollection('unsortedInvoices');
  const organization = useCurrentOrganization({ vendors: ifThere });
  /** Those that are on their way: the inbox changes for others meanwhile. */
  const handled = useRef(new Map<string, string>());

  useEffect(() => {
    const waiting = new Set(rows.map(({ id }) => id));
    for (const id of handled.current.keys()) if (!waiting.has(id)) handled.current.delete(id);
    if (!organization.$isLoaded || rows.length === 0) return;
    const vendors = new Map(listLoaded(organization.vendors).map((vendor) => [vendor.$jazz.id, vendor]));
    for (const { id, key, provider, vendor: named } of rows) {
      const vendor = provider === 'mail' && named ? vendors.get(named.id) : undefined;
      const mode = vendor?.acceptanceMode;
      if (!vendor || !mode || mode === 'manual_review' || handled.current.get(id) === mode) continue;
      handled.current.set(id, mode);
      const move = mode === 'auto_accepted' ? acceptDocuments : deleteDocuments;
      void loadDocuments([id]).then(move);
      console.log(
        `${mode === 'auto_accepted' ? 'auto-accepted' : 'auto-ignored'} invoice ${key} from vendor ${vendor.name}`,
      );
    }
  }, [organization, rows, acceptDocuments, deleteDocuments]);
}

function useOwnInvoices(): void {
  const organization = useCurrentOrganization({
    invoices: true,
    serverState: { quillkiteInvoices: ifThere, $onError: 'catch' },
  });
  useEffect(() => {
    if (!organization.$isLoaded || !organization.serverState?.$isLoaded) return;
    const { invoices, serverState } = organization;
    const keys = new Set(invoices.$jazz.raw.keys());
    for (const invoice of [...(serverState.quillkiteInvoices ?? [])].toReversed()) {
      if (invoice.$isLoaded && !keys.has(invoice._id)) invoices.$jazz.set(invoice._id, invoice);
    }
  }, [organization]);
}
