import { useCallback, useMemo } from 'react';
import { type DeleteMode, deleteFromTrash, trashExpiryDate } from '#main/data/shared/document-lifecycle.ts';
import type { Document } from '#main/data/shared/document.ts';
import { loadDocumentCollections } from '#main/data/shared/load-documents.ts';
import { moveAllToTrash, restoreAllFromTrash } from '#main/data/shared/move-documents.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { finishBeforeQuitting } from '#renderer/data/begun-changes.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

const changedAtOnce = 50;

type LoadedOrganization = NonNullable<Awaited<ReturnType<typeof loadDocumentCollections>>>;

/** The ways of documents into the trash, out of it and on from there. */
export function useDocumentTrash() {
  const orgId = useCurrentOrgId();
  const checkChange = useChangeCheck();
  const { track } = useAnalytics();

  const change = useCallback(
    (
      event: string,
      documents: readonly Document[],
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
      deleteDocuments: (documents: readonly Document[]) =>
        change('Delete Documents', documents, (organization) =>
          forEachInSteps(moveAllToTrash(documents, organization), changedAtOnce, ({ $jazz }) => {
            $jazz.set('deletedAt', trashExpiryDate());
          }),
        ),
      restoreDocuments: (documents: readonly Document[]) =>
        change('Restore Documents', documents, (organization) =>
          forEachInSteps(restoreAllFromTrash(documents, organization), changedAtOnce, ({ $jazz }) => {
            $jazz.delete('deletedAt');
          }),
        ),
      permanentlyDeleteDocuments: (documents: readonly Document[], mode: DeleteMode) =>
        change(
          'Permanently Delete Documents',
          documents,
          (organization) =>
            forEachInSteps(documents, changedAtOnce, (document) => {
              deleteFromTrash(document, mode, organization, organization.permanentlyDeletedDocumentIds);
            }),
          { delete_type: mode },
        ),
    }),
    [change],
  );
}
