import { useState } from 'react';
import type { DestinationType, TestResult } from '#renderer/exports/destinations/destination-type.ts';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export interface TestButtonProps extends Pick<
  NonNullable<DestinationType['test']>,
  'labelKey' | 'successKey' | 'failureKey'
> {
  /** Gives nothing when the form is not complete. */
  run: () => Promise<TestResult | undefined>;
}

/** Tries the settings out before they are saved. What came of it stays in sight. */
export function TestButton({ labelKey, successKey, failureKey, run }: TestButtonProps) {
  const { t } = useI18n();
  const [isBusy, setIsBusy] = useState(false);
  const [result, setResult] = useState<TestResult>();
  const test = async () => {
    setIsBusy(true);
    setResult(undefined);
    try {
      setResult(await run());
    } catch (error) {
      setResult({ success: false, error: error instanceof Error ? error.message : t('export.unknownError') });
    } finally {
      setIsBusy(false);
    }
  };
  return (
    <div className="grid gap-2">
      <LoadingButton type="button" variant="outline" loading={isBusy} onClick={() => void test()}>
        {t(labelKey)}
      </LoadingButton>
      {result?.success && <Notice tone="success">{t(successKey)}</Notice>}
      {result?.success === false && <Notice tone="danger">{t(failureKey, { error: result.error })}</Notice>}
    </div>
  );
}
