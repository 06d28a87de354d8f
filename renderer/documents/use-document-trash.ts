import { useCallback, useMemo } from 'react';
import { type DeleteMode, trashExpiryDate } from '#main/data/shared/document-lifecycle.ts';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import type { Document } from '#main/data/shared/document.ts';
import { loadDocumentCollections, loadDocuments } from '#main/data/shared/load-documents.ts';
import {
  deleteAllFromTrash,
  moveAllToTrash,
  type MovedDocument,
  restoreAllFromTrash,
} from '#main/data/shared/move-documents.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { finishBeforeQuitting } from '#renderer/data/begun-changes.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

const changedAtOnce = 50;

type LoadedOrganization = NonNullable<Awaited<ReturnType<typeof loadDocumentCollections>>>;

async function changeEach(documents: readonly MovedDocument[], change: (document: Document) => void): Promise<void> {
  await forEachInSteps(await loadDocuments(documents.map(({ id }) => id)), changedAtOnce, change);
}

/** The ways of documents into the trash, out of it and on from there. */
export function useDocumentTrash() {
  const orgId = useCurrentOrgId();
  const checkChange = useChangeCheck();
  const { track } = useAnalytics();

  const change = useCallback(
    (
      event: string,
      documents: readonly MovedDocument[],
      apply: (organization: LoadedOrganization) => Promise<void>,
      properties: Record<string, unknown> = {},
    ) => {
      const loadAndApply = async () => {
        const organization = orgId === undefined ? undefined : await loadDocumentCollections(orgId);
        if (!organization || !checkChange(organization)) return;
        await apply(organization);
        track(event, { org_id: orgId, org_name: organization.name, amount: documents.length, ...properties });
      };
      return finishBeforeQuitting(loadAndApply());
    },
    [orgId, checkChange, track],
  );

  return useMemo(
    () => ({
      deleteDocuments: (documents: readonly MovedDocument[]) =>
        change('Delete Documents', documents, async (organization) => {
          // Left over when a restoration was cut off: it may have passed.
          const dated = documents.filter(({ deletedAt }) => deletedAt);
          if (dated.length > 0) await changeEach(dated, ({ $jazz }) => $jazz.delete('deletedAt'));
          const moved = moveAllToTrash(documents, organization);
          await changeEach(moved, ({ $jazz }) => $jazz.set('deletedAt', trashExpiryDate()));
        }),
      restoreDocuments: (documents: readonly MovedDocument[]) =>
        change('Restore Documents', documents, async (organization) => {
          const moved = restoreAllFromTrash(documents, organization);
          await changeEach(moved, ({ $jazz }) => $jazz.delete('deletedAt'));
        }),
      permanentlyDeleteDocuments: (documents: readonly DocumentSummary[], mode: DeleteMode) =>
        change(
          'Permanently Delete Documents',
          documents,
          async (organization) =>
            deleteAllFromTrash(documents, mode, organization, organization.permanentlyDeletedDocumentIds),
          { delete_type: mode },
        ),
    }),
    [change],
  );
}
