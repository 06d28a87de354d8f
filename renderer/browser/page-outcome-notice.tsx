import { XIcon } from 'lucide-react';
import { PageNotice } from '#renderer/browser/page-notice.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { PageOutcome, TabViewInput } from '#shell/shared/tab-view-messages.ts';

interface PageOutcomeNoticeProps {
  outcome: PageOutcome;
  send: (input: TabViewInput) => void;
  onClose: () => void;
}

/** Where a download went, or why nothing came of a download or a print. */
export function PageOutcomeNotice({ outcome, send, onClose }: PageOutcomeNoticeProps) {
  const { t } = useI18n();
  const isSaved = outcome.type === 'saved';
  const failure = outcome.type === 'not-saved' ? t('shell.downloadFailed') : t('shell.printFailed');
  return (
    <PageNotice text={isSaved ? t('shell.downloaded', { name: outcome.name }) : failure}>
      {isSaved && (
        <Button variant="outline" size="sm" className="shrink-0" onClick={() => send({ type: 'show-downloads' })}>
          {t('shell.showDownloads')}
        </Button>
      )}
      <Button variant="ghost" size="icon" className="shrink-0" aria-label={t('dialogs.close')} onClick={onClose}>
        <XIcon />
      </Button>
    </PageNotice>
  );
}
