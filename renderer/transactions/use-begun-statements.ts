import { useEffect, useEffectEvent } from 'react';
import { finishBeforeQuitting } from '#renderer/data/finish-before-quitting.ts';
import { takeCutOffChanges } from '#renderer/data/resumable-changes.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { useStoredToast } from '#renderer/data/use-stored-toast.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { finishStatement } from '#renderer/transactions/import-transactions.ts';

/** Goes on with the import of bank statements that a kill has cut off. Mounted once. */
export function useBegunStatements(): void {
  const { t } = useI18n();
  const sayStored = useStoredToast();
  const me = useSignedInAccount();
  const accountID = me.$isLoaded ? me.$jazz.id : undefined;

  const finishStatements = useEffectEvent(async (account: string) => {
    for (const statement of await takeCutOffChanges(account, 'payments')) {
      try {
        const { addedCount: count } = await finishBeforeQuitting(finishStatement(statement));
        if (count > 0) await sayStored(t('transactions.importedTransactions', { count }));
      } catch (error) {
        console.error('A bank statement was imported only in part', error);
        toast.error(t('transactions.importCutOff'), { duration: Number.POSITIVE_INFINITY });
      }
    }
  });
  useEffect(() => {
    if (accountID) void finishStatements(accountID);
  }, [accountID]);
}
