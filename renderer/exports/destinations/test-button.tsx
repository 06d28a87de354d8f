import { useState } from 'react';
import type { DestinationType, TestResult } from '#renderer/exports/destinations/destination-type.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface TestButtonProps extends Pick<
  NonNullable<DestinationType['test']>,
  'labelKey' | 'runningKey' | 'successKey' | 'failureKey'
> {
  /** Gives nothing when the form is not complete. */
  run: () => Promise<TestResult | undefined>;
}

/** Tries the settings out before they are saved. What came of it stays in sight. */
export function TestButton({ labelKey, runningKey, successKey, failureKey, run }: TestButtonProps) {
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
      <Button type="button" variant="outline" disabled={isBusy} onClick={() => void test()}>
        {isBusy && <Spinner />}
        {t(isBusy ? runningKey : labelKey)}
      </Button>
      {result?.success && <Notice tone="success">{t(successKey)}</Notice>}
      {result?.success === false && <Notice tone="danger">{t(failureKey, { error: result.error })}</Notice>}
    </div>
  );
}
