import { useEffect } from 'react';
import { changesFinished } from '#renderer/data/finish-before-quitting.ts';
import { leaveField } from '#renderer/data/last-edits.ts';
import { changesStored } from '#renderer/data/record-storage.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const momentMs = 1000;

/** Lets the main process wait for what was begun in the page before it closes the window. */
export function useFinishedEdits(): void {
  const { t } = useI18n();
  useEffect(() => {
    window.finishEdits = async () => {
      const notice = setTimeout(() => {
        toast.loading(t('app.finishingChanges'), { duration: Number.POSITIVE_INFINITY });
      }, momentMs);
      leaveField();
      await changesFinished();
      await changesStored();
      clearTimeout(notice);
    };
  }, [t]);
}
