import { Suspense, use } from 'react';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { fieldLabelKeys } from '#renderer/transactions/csv-column-mapping-form.tsx';
import type { readRows } from '#renderer/transactions/read-payments.ts';

const shownRows = 5;

/** Says which rows of a statement won't be imported, and why. */
export function UnreadableRows({ rows }: { rows: ReturnType<typeof readRows> }) {
  return (
    <Suspense>
      <UnreadableRowsNotice rows={rows} />
    </Suspense>
  );
}

function UnreadableRowsNotice({ rows }: { rows: ReturnType<typeof readRows> }) {
  const { t } = useI18n();
  const { unreadable } = use(rows);
  const hidden = unreadable.length - shownRows;
  if (unreadable.length === 0) return null;
  return (
    <Notice tone="warning" title={t('transactions.unreadableRows', { count: unreadable.length })}>
      <ul>
        {unreadable.slice(0, shownRows).map(({ number, field, text }) => (
          <li key={number} className="truncate">
            {t('transactions.unreadableRow', { row: String(number), field: t(fieldLabelKeys[field]), text })}
          </li>
        ))}
        {hidden > 0 && <li>{t('transactions.moreUnreadableRows', { count: hidden })}</li>}
      </ul>
    </Notice>
  );
}
