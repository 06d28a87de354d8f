import { useCallback, useMemo } from 'react';
import {
  type DeleteMode,
  deleteFromTrash,
  moveToTrash,
  restoreFromTrash,
} from '#main/data/shared/document-lifecycle.ts';
import type { Document } from '#main/data/shared/document.ts';
import { loadDocumentCollections } from '#main/data/shared/load-documents.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

const movedAtOnce = 50;

type LoadedOrganization = NonNullable<Awaited<ReturnType<typeof loadDocumentCollections>>>;

/** The ways of documents into the trash, out of it and on from there. */
export function useDocumentTrash() {
  const orgId = useCurrentOrgId();
  const checkChange = useChangeCheck();
  const { track } = useAnalytics();

  const move = useCallback(
    async (
      event: string,
      documents: readonly Document[],
      moveOne: (document: Document, organization: LoadedOrganization) => boolean,
      properties: Record<string, unknown> = {},
    ) => {
      const organization = orgId === undefined ? undefined : await loadDocumentCollections(orgId);
      if (!organization || !checkChange(organization)) return;
      await forEachInSteps(documents, movedAtOnce, (document) => moveOne(document, organization));
      track(event, { org_id: orgId, org_name: organization.name, amount: documents.length, ...properties });
    },
    [orgId, checkChange, track],
  );

  return useMemo(
    () => ({
      deleteDocuments: (documents: readonly Document[]) =>
        move('Delete Documents', documents, (document, organization) => moveToTrash(document, organization)),
      restoreDocuments: (documents: readonly Document[]) => move('Restore Documents', documents, restoreFromTrash),
      permanentlyDeleteDocuments: (documents: readonly Document[], mode: DeleteMode) =>
        move(
          'Permanently Delete Documents',
          documents,
          (document, organization) =>
            deleteFromTrash(document, mode, organization, organization.permanentlyDeletedDocumentIds),
          { delete_type: mode },
        ),
    }),
    [move],
  );
}
