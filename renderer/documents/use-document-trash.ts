import { useCallback, useEffect, useMemo } from 'react';
import type { DeleteMode } from '#main/data/shared/document-lifecycle.ts';
import { loadDocumentCollections } from '#main/data/shared/load-documents.ts';
import type { MovedDocument } from '#main/data/shared/move-documents.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { finishMoves, type Move, moveDocuments } from '#renderer/documents/trash/trash-moves.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

/** The ways of documents into the trash, out of it and on from there. */
export function useDocumentTrash() {
  const orgId = useCurrentOrgId();
  const checkChange = useChangeCheck();
  const { track } = useAnalytics();

  const change = useCallback(
    (event: string, move: Move, documents: readonly MovedDocument[], properties: Record<string, unknown> = {}) => {
      const loadAndMove = async () => {
        const organization = orgId === undefined ? undefined : await loadDocumentCollections(orgId);
        if (!organization || !checkChange(organization)) return;
        await moveDocuments(move, documents, organization);
        track(event, { org_id: orgId, org_name: organization.name, amount: documents.length, ...properties });
      };
      return finishBeforeQuitting(loadAndMove());
    },
    [orgId, checkChange, track],
  );

  return useMemo(
    () => ({
      deleteDocuments: (documents: readonly MovedDocument[]) => change('Delete Documents', 'trash', documents),
      restoreDocuments: (documents: readonly MovedDocument[]) => change('Restore Documents', 'restore', documents),
      permanentlyDeleteDocuments: (documents: readonly MovedDocument[], mode: DeleteMode) =>
        change('Permanently Delete Documents', mode, documents, { delete_type: mode }),
    }),
    [change],
  );
}

/** Goes on with what a kill has cut off. Mounted once. */
export function useBegunMoves(): void {
  const me = useSignedInAccount();
  const accountID = me.$isLoaded ? me.$jazz.id : undefined;
  useEffect(() => {
    if (!accountID) return;
    finishBeforeQuitting(finishMoves(accountID)).catch((error: unknown) =>
      console.error('Documents that were being moved when the program was killed follow at the next start', error),
    );
  }, [accountID]);
}
