import { useCallback } from 'react';
import type { Document } from '#main/data/shared/document.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { acceptAll, toMovedDocument } from '#main/data/shared/move-documents.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { useEnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

const readAtOnce = 50;

/** Takes documents from the inbox to the accepted ones, and has them read by AI where the organization wants that. */
export function useAcceptDocuments() {
  const orgId = useCurrentOrgId();
  const account = useSignedInAccount();
  const { track } = useAnalytics();
  const checkChange = useChangeCheck();
  const enqueueAiProcessing = useEnqueueAiProcessing();

  const accept = useCallback(
    async (documents: readonly Document[]) => {
      if (orgId === undefined || !account.$isLoaded) return;
      const organization = await Organization.load(orgId, {
        resolve: { ...documentCollections, preferences: true },
      });
      if (!organization.$isLoaded || !checkChange(organization)) return;
      const isRead = organization.preferences?.autoProcessEmailAccepted === true;
      const accepted = new Set(acceptAll(documents.map(toMovedDocument), organization).map(({ id }) => id));
      const read = documents.filter(({ $jazz }) => isRead && accepted.has($jazz.id));
      await forEachInSteps(read, readAtOnce, (document) => {
        if (document.$jazz.has('pdf')) void enqueueAiProcessing({ account, document, organization, source: 'auto' });
      });
      track('Accept Documents', { org_id: orgId, org_name: organization.name, amount: documents.length });
    },
    [orgId, account, checkChange, track, enqueueAiProcessing],
  );
  return {
    acceptDocuments: useCallback((documents: readonly Document[]) => finishBeforeQuitting(accept(documents)), [accept]),
  };
}
