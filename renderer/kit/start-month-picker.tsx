import { TriangleAlertIcon } from 'lucide-react';
import { useState } from 'react';
import type { AppLocale } from '#i18n/locale.ts';
import { documentDay } from '#main/data/shared/document-day.ts';
import { capitalize } from '#renderer/kit/format-values.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import {
  Select,
  SelectContent,
  SelectGroup,
  SelectItem,
  SelectLabel,
  SelectTrigger,
  SelectValue,
} from '#renderer/kit/select.tsx';
import { startOfMonth } from '#renderer/kit/start-date.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const FIRST_SELECTABLE_YEAR = 2010;

const currentYear = new Date().getFullYear();
const years = Array.from({ length: currentYear - FIRST_SELECTABLE_YEAR + 1 }, (_, back) => String(currentYear - back));
const quarters = [0, 3, 6, 9].map((first) => [first, first + 1, first + 2]);
const dayMs = 86_400_000;

/** From this many days back on, a start date needs no hint that documents are missing. */
const hintedDays = 30;

interface StartMonthPickerProps {
  /** As months are stored. */
  initialDate?: Date;
  /** Called with the first day of the month once both month and year are chosen. */
  onChange: (date: Date) => void;
  disableHints?: boolean;
  /** Future months can be chosen but are not reported. */
  hideFutureDates?: boolean;
  className?: string;
}

/** Start dates are months: documents carry dates that differ by days from the period they belong to. */
export function StartMonthPicker({
  initialDate,
  onChange,
  disableHints = false,
  hideFutureDates = false,
  className,
}: StartMonthPickerProps) {
  const { t, locale } = useI18n();
  const initialTime = initialDate?.getTime();
  const [chosen, setChosen] = useState({ initialTime, ...partsOf(initialDate) });
  if (chosen.initialTime !== initialTime) setChosen({ initialTime, ...partsOf(initialDate) });
  const date = dateOf(chosen);

  const choose = (part: { month: string } | { year: string }) => {
    const next = { ...chosen, ...part };
    setChosen(next);
    const nextDate = dateOf(next);
    if (nextDate && !(hideFutureDates && nextDate > startOfMonth(new Date()))) onChange(nextDate);
  };

  return (
    <div className={mergeClassNames('grid grid-cols-1 gap-2', className)}>
      <div className="flex">
        <Select value={chosen.month} onValueChange={(month) => choose({ month })}>
          <SelectTrigger
            aria-label={t('common.month')}
            className="rounded-r-none not-focus-visible:clip-right-edge focus-visible:z-10"
          >
            <SelectValue placeholder={t('common.month')} />
          </SelectTrigger>
          <SelectContent>
            {quarters.map((months, index) => (
              <SelectGroup key={months[0]}>
                <SelectLabel>{t('common.quarter', { quarter: index + 1 })}</SelectLabel>
                {months.map((month) => (
                  <SelectItem key={month} value={monthValue(month)}>
                    {monthName(month, locale)}
                  </SelectItem>
                ))}
              </SelectGroup>
            ))}
          </SelectContent>
        </Select>
        <Select value={chosen.year} onValueChange={(year) => choose({ year })}>
          <SelectTrigger aria-label={t('common.year')} className="w-36 rounded-l-none focus-visible:z-10">
            <SelectValue placeholder={t('common.year')} />
          </SelectTrigger>
          <SelectContent>
            {years.map((year) => (
              <SelectItem key={year} value={year}>
                {year}
              </SelectItem>
            ))}
          </SelectContent>
        </Select>
      </div>
      {!disableHints && date && <StartDateHint date={date} />}
    </div>
  );
}

function StartDateHint({ date }: { date: Date }) {
  const { t } = useI18n();
  const [now] = useState(Date.now);
  const age = now - documentDay(date).getTime();
  if (age < 0) return <p className="text-small text-danger-ink">{`⚠ ${t('common.futureDate')}`}</p>;
  const days = Math.ceil(age / dayMs);
  if (days === 0 || days >= hintedDays) return null;
  return (
    <p className="flex gap-1.5 text-small text-warning-ink">
      <TriangleAlertIcon className="size-4 shrink-0" />
      {t('common.importDays', { count: days })}
    </p>
  );
}

const monthValue = (month: number) => String(month + 1).padStart(2, '0');

const monthName = (month: number, locale: AppLocale): string =>
  capitalize(new Date(2000, month).toLocaleDateString(locale, { month: 'long' }));

function partsOf(date: Date | undefined) {
  const day = date && documentDay(date);
  return day ? { month: monthValue(day.getMonth()), year: String(day.getFullYear()) } : { month: '', year: '' };
}

const dateOf = ({ month, year }: { month: string; year: string }) =>
  month && year ? startOfMonth(new Date(Number(year), Number(month) - 1)) : undefined;
