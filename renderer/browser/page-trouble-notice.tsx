import { describePageFailure } from '#renderer/browser/describe-page-failure.ts';
import { PageNotice } from '#renderer/browser/page-notice.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { PageTrouble, TabViewInput } from '#shell/shared/tab-view-messages.ts';

interface PageTroubleNoticeProps {
  trouble: PageTrouble;
  send: (input: TabViewInput) => void;
}

/** Says why there is no page to see. One that is slow may still come, and leaves the page of before in sight. */
export function PageTroubleNotice({ trouble, send }: PageTroubleNoticeProps) {
  const { t } = useI18n();
  if (trouble === 'slow') {
    return (
      <PageNotice text={t('shell.siteSlow')}>
        <Button variant="outline" size="sm" className="shrink-0" onClick={() => send({ type: 'stop' })}>
          {t('browser.stopLoading')}
        </Button>
      </PageNotice>
    );
  }
  return (
    <div role="alert" className="absolute inset-0 grid place-content-center justify-items-center gap-3 bg-surface p-6">
      <p className="max-w-100 text-center text-body text-balance text-muted">
        {trouble === 'crashed' ? t('shell.pageCrashed') : describePageFailure(trouble, t)}
      </p>
      <Button variant="outline" onClick={() => send({ type: 'reload' })}>
        {t('browser.reload')}
      </Button>
    </div>
  );
}
