import { CalendarIcon } from 'lucide-react';
import { useState } from 'react';
import {
  allPeriod,
  buildPeriodOptions,
  type DocumentPeriod,
  formatPeriodLabel,
} from '#renderer/documents/document-period.ts';
import { CompactSelect } from '#renderer/kit/compact-select.tsx';
import { SelectGroup, SelectItem, SelectLabel } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface PeriodSelectProps {
  value?: DocumentPeriod;
  onValueChange: (period: DocumentPeriod) => void;
  /** Id of the list that it narrows. */
  controls?: string;
  /** In a form, where an icon alone would say nothing. */
  showsAll?: boolean;
  className?: string;
}

export function PeriodSelect({
  value = allPeriod,
  onValueChange,
  controls,
  showsAll = false,
  className,
}: PeriodSelectProps) {
  const i18n = useI18n();
  const { t } = i18n;
  const [{ lastThreeMonths, lastThreeQuarters, lastThreeYears }] = useState(() => buildPeriodOptions());
  const labelOf = (period: DocumentPeriod) => formatPeriodLabel(period, i18n);
  const periods = [allPeriod, ...lastThreeMonths, ...lastThreeQuarters, ...lastThreeYears];
  const groups = [
    { title: t('common.months'), choices: lastThreeMonths },
    { title: t('common.quarters'), choices: lastThreeQuarters },
    { title: t('common.years'), choices: lastThreeYears },
  ];

  return (
    <CompactSelect
      controls={controls}
      label={t('common.date')}
      icon={<CalendarIcon />}
      value={labelOf(value)}
      // It stays chosen when its month is too long ago to be offered.
      valueText={labelOf(value)}
      defaultValue={t('common.all')}
      hideDefaultValue={!showsAll}
      align={showsAll ? 'start' : 'end'}
      onValueChange={(label) => onValueChange(periods.find((period) => labelOf(period) === label) ?? allPeriod)}
      className={className}
    >
      <SelectItem value={t('common.all')}>{t('common.all')}</SelectItem>
      {groups.map(({ title, choices }) => (
        <SelectGroup key={title}>
          <SelectLabel>{title}</SelectLabel>
          {choices.map((period) => (
            <SelectItem key={labelOf(period)} value={labelOf(period)}>
              {labelOf(period)}
            </SelectItem>
          ))}
        </SelectGroup>
      ))}
    </CompactSelect>
  );
}
