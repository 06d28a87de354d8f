import type { Document } from '#main/data/shared/document.ts';
import { toMovedDocument } from '#main/data/shared/move-documents.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import type { InboxGroup } from '#renderer/documents/inbox/inbox-groups.ts';
import { useAcceptDocuments } from '#renderer/documents/use-accept-documents.ts';
import { useDocumentTrash } from '#renderer/documents/use-document-trash.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

/** What can become of mailed documents. `onDecided` hears of them once they have left the inbox. */
export function useInboxDecisions(onDecided: (group: InboxGroup, documents: readonly Document[]) => void) {
  const { track } = useAnalytics();
  const { acceptDocuments } = useAcceptDocuments();
  const { deleteDocuments } = useDocumentTrash();
  const checkChange = useChangeCheck();

  return {
    accept: async (group: InboxGroup, document: Document) => {
      if (!checkChange(document)) return;
      const { vendor } = group;
      vendor?.$jazz.set('hasInteracted', true);
      if (vendor?.acceptanceMode === 'ignored') vendor.$jazz.set('acceptanceMode', 'manual_review');
      track('Email: Accept Invoice');
      await acceptDocuments([document]);
      onDecided(group, [document]);
    },
    reject: async (group: InboxGroup, document: Document) => {
      if (!checkChange(document)) return;
      track('Email: Reject Invoice');
      await deleteDocuments([toMovedDocument(document)]);
      onDecided(group, [document]);
    },
    alwaysAccept: async (group: InboxGroup) => {
      const { vendor, documents } = group;
      if (!vendor || !checkChange(vendor)) return;
      vendor.$jazz.applyDiff({ hasInteracted: true, acceptanceMode: 'auto_accepted' });
      track('Email: Accept All Vendor Invoices', { invoice_count: documents.length });
      await acceptDocuments(documents);
      onDecided(group, documents);
    },
    alwaysIgnore: async (group: InboxGroup) => {
      const { vendor, documents } = group;
      if (!vendor || !checkChange(vendor)) return;
      vendor.$jazz.applyDiff({ acceptanceMode: 'ignored', hasInteracted: true });
      track('Email: Ignore Vendor', { invoice_count: documents.length });
      await deleteDocuments(documents.map(toMovedDocument));
      onDecided(group, documents);
    },
  };
}
