import { formatDistanceToNow } from 'date-fns';
import { dateLocales } from '#renderer/kit/date-locale.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export function RelativeTime({ date, className }: { date: Date; className?: string }) {
  const { locale } = useI18n();
  return (
    <time dateTime={date.toISOString()} className={className}>
      {formatDistanceToNow(date, { addSuffix: true, locale: dateLocales[locale] })}
    </time>
  );
}
