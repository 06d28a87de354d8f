import { useEffect } from 'react';
import { findCollection, listKeys, moveDocument } from '#main/data/shared/document-lifecycle.ts';
import { isMailDocument } from '#main/data/shared/document-rules.ts';
import { documentCollections, loadDocumentCollections, loadDocuments } from '#main/data/shared/load-documents.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { toMovedDocument } from '#main/data/shared/move-documents.ts';
import { mayChange } from '#main/data/shared/record-defaults.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { waitUntilCurrent } from '#renderer/data/wait-until-current.ts';
import { useAcceptDocuments } from '#renderer/documents/use-accept-documents.ts';
import { useDocumentTrash } from '#renderer/documents/use-document-trash.ts';

const ifThere = { $each: { $onError: 'catch' } } as const;

/** Vendors of earlier versions may have no mode at all. */
const isDecided = ({ acceptanceMode }: Vendor) => acceptanceMode === 'auto_accepted' || acceptanceMode === 'ignored';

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

  useEffect(() => {
    if (!organization.$isLoaded || !mayChange(organization)) return undefined;
    const decided = new Set(
      listLoaded(organization.vendors)
        .filter(isDecided)
        .map(({ $jazz }) => $jazz.id),
    );
    const ids = rows
      .filter((row) => isMailDocument(row) && row.vendor && decided.has(row.vendor.id))
      .map(({ id }) => id);
    if (ids.length === 0) return undefined;

    const ending = new AbortController();
    const apply = async () => {
      for (const id of ids) {
        const choice = await findChoice(organization.$jazz.id, id, ending.signal);
        if (ending.signal.aborted) return;
        if (!choice) continue;
        const { document, vendor } = choice;
        const isAccepted = vendor.acceptanceMode === 'auto_accepted';
        await (isAccepted ? acceptDocuments([document]) : deleteDocuments([toMovedDocument(document)]));
        console.log(
          `${isAccepted ? 'auto-accepted' : 'auto-ignored'} invoice ${document._id} from vendor ${vendor.name}`,
        );
      }
    };
    apply().catch((error: unknown) => console.error('Rules for the inbox were not applied', error));
    return () => ending.abort();
  }, [organization, rows, acceptDocuments, deleteDocuments]);
}

/**
 * The document and its vendor as they are for everybody, once the server has told; nothing when no rule holds for it
 * any more. The rows of the inbox may be those of the last time: somebody may have accepted the document since.
 */
async function findChoice(orgId: string, documentId: string, signal: AbortSignal) {
  const organization = await loadDocumentCollections(orgId);
  const [document] = await loadDocuments([documentId]);
  const vendorId = document?.$jazz.raw.get('vendor');
  if (!organization || !document || typeof vendorId !== 'string') return undefined;
  const { invoices, unsortedInvoices, deletedDocuments, $jazz } = organization;
  const collections = [invoices, unsortedInvoices, deletedDocuments];
  const ids = [...collections.map((collection) => collection.$jazz.id), documentId, vendorId];
  if (!(await waitUntilCurrent($jazz.localNode, ids, signal))) return undefined;
  const vendor = await Vendor.load(vendorId, { loadAs: $jazz.loadedAs });
  const isWaiting = findCollection(document._id, organization) === 'unsortedInvoices';
  return vendor.$isLoaded && isWaiting && isDecided(vendor) ? { document, vendor } : undefined;
}

function useOwnInvoices(): void {
  const organization = useCurrentOrganization({
    ...documentCollections,
    serverState: { quillkiteInvoices: ifThere, $onError: 'catch' },
  });
  useEffect(() => {
    if (!organization.$isLoaded || !organization.serverState?.$isLoaded || !mayChange(organization)) return;
    const keys = new Set(listKeys(organization, 'invoices'));
    for (const invoice of [...(organization.serverState.quillkiteInvoices ?? [])].toReversed()) {
      if (invoice.$isLoaded && !keys.has(invoice._id)) moveDocument(invoice, organization, 'invoices');
    }
  }, [organization]);
}
