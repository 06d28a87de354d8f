import { format } from 'date-fns';
import { CheckIcon, XIcon } from 'lucide-react';
import { documentDay } from '#main/data/shared/document-day.ts';
import { getMailSender } from '#main/data/shared/document-rules.ts';
import type { Document } from '#main/data/shared/document.ts';
import { Button } from '#renderer/kit/button.tsx';
import { dateLocales } from '#renderer/kit/date-locale.ts';
import { LabelledLine } from '#renderer/kit/labelled-line.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface InboxActions {
  onAccept: () => void;
  onDelete: () => void;
}

export function EmailHeaderCard({ invoice, ...actions }: InboxActions & { invoice: Document }) {
  const { t, locale } = useI18n();
  const { date, metadata } = invoice;
  const { subject = '', to } = metadata?.email ?? {};
  const { name = '', address = '' } = getMailSender(metadata?.email);
  return (
    <header className="grid shrink-0 grid-cols-1 gap-3 border-b border-line bg-surface p-4">
      <h2 className="text-body font-semibold break-words">{subject || <em>{t('app.noSubject')}</em>}</h2>
      <dl className="grid grid-cols-[auto_minmax(0,1fr)] gap-x-3 gap-y-1 text-ui select-text">
        {address && (
          <LabelledLine label={t('app.from')}>
            {name || address.split('@')[0]} <span className="text-muted">{`<${address}>`}</span>
          </LabelledLine>
        )}
        {to?.address && <LabelledLine label={t('app.to')}>{to.address}</LabelledLine>}
        {date && (
          <LabelledLine label={t('app.date')}>
            {format(documentDay(date), 'PPP', { locale: dateLocales[locale] })}
          </LabelledLine>
        )}
      </dl>
      <hr className="border-dashed border-line-strong" />
      <InboxActionButtons {...actions} />
    </header>
  );
}

function InboxActionButtons({ onAccept, onDelete }: InboxActions) {
  const { t } = useI18n();
  return (
    <div className="flex flex-wrap gap-2 *:flex-1">
      <Button onClick={onAccept}>
        <CheckIcon />
        {t('app.accept')}
        <kbd className="opacity-60">⏎</kbd>
      </Button>
      <Button variant="outline" onClick={onDelete}>
        <XIcon />
        {t('app.ignore')}
        <kbd className="text-muted">⌫</kbd>
      </Button>
    </div>
  );
}
