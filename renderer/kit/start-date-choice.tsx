import { type ReactNode, useId } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';
import type { StartDateMode } from '#renderer/kit/start-date.ts';
import { StartMonthPicker } from '#renderer/kit/start-month-picker.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface StartDateChoiceProps {
  mode: StartDateMode;
  date: Date;
  onModeChange: (mode: StartDateMode) => void;
  onDateChange: (date: Date) => void;
  className?: string;
  idPrefix?: string;
  /** What happens with the documents; decides the wording. */
  action?: 'sync' | 'download';
}

/** All documents, or those since a month. `resolveStartDate` turns the answer into a date. */
export function StartDateChoice({
  mode,
  date,
  onModeChange,
  onDateChange,
  className,
  idPrefix,
  action = 'sync',
}: StartDateChoiceProps) {
  const { t } = useI18n();
  const ownId = useId();
  const id = idPrefix ?? ownId;
  const isDownload = action === 'download';

  const choice = (value: StartDateMode, label: ReactNode) => (
    <label
      htmlFor={`${id}-${value}`}
      className={mergeClassNames(
        'flex items-center gap-2.5 text-body transition-colors duration-75 hover:text-ink',
        mode !== value && 'text-muted',
      )}
    >
      <RadioGroupItem id={`${id}-${value}`} value={value} />
      {label}
    </label>
  );

  return (
    <div className={mergeClassNames('grid gap-3 border-t border-dashed border-line-strong pt-4', className)}>
      <h3 id={`${id}-heading`} className="text-body font-medium">
        {t(isDownload ? 'export.whichInvoicesDownload' : 'export.whichInvoicesSync')}
      </h3>
      <RadioGroup
        value={mode}
        onValueChange={(value) => onModeChange(value === 'all' ? 'all' : 'specific')}
        aria-labelledby={`${id}-heading`}
        className="gap-2.5"
      >
        {choice('all', t(isDownload ? 'export.downloadAllInvoices' : 'export.syncAllInvoices'))}
        {choice('specific', t('export.onlyInvoicesAfterDate'))}
      </RadioGroup>
      {mode === 'specific' && (
        <div className="grid gap-2 pl-6.5">
          <StartMonthPicker initialDate={date} onChange={onDateChange} disableHints />
          <p className="text-small text-muted">{t('export.olderInvoicesSkipped')}</p>
        </div>
      )}
    </div>
  );
}
