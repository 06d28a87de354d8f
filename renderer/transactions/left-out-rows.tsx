import { Suspense, use } from 'react';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { fieldLabelKeys } from '#renderer/transactions/csv-column-mapping-form.tsx';
import type { readRows } from '#renderer/transactions/read-payments.ts';

const shownRows = 5;
const labelKeys = { ...fieldLabelKeys, currency: 'transactions.currency' } as const;

/** Says which rows of a statement won't be imported, and why. */
export function LeftOutRows({ rows }: { rows: ReturnType<typeof readRows> }) {
  return (
    <Suspense>
      <LeftOutRowsNotices rows={rows} />
    </Suspense>
  );
}

function LeftOutRowsNotices({ rows }: { rows: ReturnType<typeof readRows> }) {
  const { t } = useI18n();
  const { unreadable, otherCount } = use(rows);
  const hidden = unreadable.length - shownRows;
  return (
    <>
      {unreadable.length > 0 && (
        <Notice tone="warning" title={t('transactions.unreadableRows', { count: unreadable.length })}>
          <ul>
            {unreadable.slice(0, shownRows).map(({ number, field, text }) => (
              <li key={number} className="truncate">
                {t('transactions.unreadableRow', { row: String(number), field: t(labelKeys[field]), text })}
              </li>
            ))}
            {hidden > 0 && <li>{t('transactions.moreUnreadableRows', { count: hidden })}</li>}
          </ul>
        </Notice>
      )}
      {otherCount > 0 && <Notice>{t('transactions.otherRows', { count: otherCount })}</Notice>}
    </>
  );
}
