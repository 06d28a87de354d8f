import { Document } from '#main/data/shared/document.ts';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { useEnqueueAiProcessing } from '#renderer/documents/ai/use-enqueue-ai-processing.ts';
import { forEachInSteps } from '#renderer/kit/for-each-in-steps.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

const startedAtOnce = 50;

async function loadWithAnswer(id: string) {
  const document = await Document.load(id, { resolve: { ai: { $onError: 'catch' } } });
  return document.$isLoaded ? document : undefined;
}
type DocumentWithAnswer = NonNullable<Awaited<ReturnType<typeof loadWithAnswer>>>;

/**
 * Has documents read by AI. Where all were read before, their answers are entered again without reading them anew; else
 * those that are unread are read alone, and what people have corrected in the others stays.
 */
export function useDocumentAi(): (ids: readonly string[]) => Promise<void> {
  const { t } = useI18n();
  const account = useSignedInAccount();
  const organization = useCurrentOrganization();
  const enqueueAiProcessing = useEnqueueAiProcessing();
  const checkChange = useChangeCheck();

  const analyze = async (document: DocumentWithAnswer) => {
    if (!account.$isLoaded || !organization.$isLoaded) return;
    if (document.ai?.$isLoaded) {
      const { applyAiResult } = await import('#renderer/documents/ai/apply-ai-result.ts');
      const hasApplied = await applyAiResult(document, document.ai, organization);
      if (hasApplied) toast.success(t('app.reapplied'), { id: 'ai-result-applied' });
      // An answer that only told of an error has been thrown away.
      if (hasApplied || document.$jazz.has('ai')) return;
    }
    if (document.$jazz.has('pdf')) {
      await enqueueAiProcessing({ account, document, organization, source: 'manual' });
    }
  };
  return async (ids) => {
    if (organization.$isLoaded && !checkChange(organization)) return;
    const loading: ReturnType<typeof loadWithAnswer>[] = [];
    await forEachInSteps(ids, startedAtOnce, (id) => void loading.push(loadWithAnswer(id)));
    const documents = (await Promise.all(loading)).filter((document) => document !== undefined);
    const unread = documents.filter(({ $jazz }) => !$jazz.has('ai') && $jazz.has('pdf'));
    const analyses: Promise<void>[] = [];
    await forEachInSteps(
      unread.length > 0 ? unread : documents,
      startedAtOnce,
      (document) => void analyses.push(analyze(document)),
    );
    // Those that wait in the queue are remembered.
    await finishBeforeQuitting(Promise.all(analyses));
  };
}
