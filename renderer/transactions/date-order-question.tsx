import { useId } from 'react';
import { documentDay } from '#main/data/shared/document-day.ts';
import { formatLongDay } from '#renderer/kit/format-values.ts';
import { Notice } from '#renderer/kit/notice.tsx';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import { readDay } from '#renderer/transactions/read-payments.ts';

type DateOrder = NonNullable<ColumnMapping['dateOrder']>;

interface DateOrderQuestionProps {
  /** A date of the file that has two meanings. */
  date: string;
  order: ColumnMapping['dateOrder'];
  onChoose: (order: DateOrder) => void;
  /** The import waits for the answer. */
  isUrgent: boolean;
}

/** No date of the file tells whether the bank puts the day or the month first. */
export function DateOrderQuestion({ date, order, onChoose, isUrgent }: DateOrderQuestionProps) {
  const { t, locale } = useI18n();
  const id = useId();
  const question = t('transactions.whichDay', { date });
  return (
    <Notice tone={isUrgent ? 'danger' : 'info'} title={question}>
      <RadioGroup
        aria-label={question}
        value={order ?? ''}
        onValueChange={(value) => onChoose(value as DateOrder)}
        className="mt-1 flex flex-wrap gap-x-6 gap-y-2"
      >
        {(['day-first', 'month-first'] as const).map((choice) => {
          const day = readDay(date, choice);
          return (
            <label key={choice} htmlFor={id + choice} className="flex items-center gap-2">
              <RadioGroupItem id={id + choice} value={choice} />
              {day && formatLongDay(documentDay(day), locale)}
            </label>
          );
        })}
      </RadioGroup>
    </Notice>
  );
}
