import { changesStored } from '#renderer/data/record-storage.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Says that thousands of records were changed, once they outlive the program. */
export function useStoredToast() {
  const { t } = useI18n();
  return async (message: string): Promise<void> => {
    if (await changesStored()) toast.success(message);
    else toast.warning(message, { description: t('app.notStoredYet'), duration: Number.POSITIVE_INFINITY });
  };
}
