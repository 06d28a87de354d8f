import { useId } from 'react';
import { Label } from '#renderer/kit/label.tsx';
import { Select, SelectContent, SelectGroup, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { type ColumnMapping, transactionFields } from '#renderer/transactions/read-statement.ts';

export const fieldLabelKeys = {
  date: 'transactions.date',
  amount: 'transactions.amount',
  description: 'transactions.description',
  counterpartyName: 'transactions.counterparty',
} as const;

interface CsvColumnMappingFormProps {
  headers: readonly string[];
  mapping: ColumnMapping;
  handleMappingChange: (field: keyof ColumnMapping, header: string) => void;
  /** The first value in a column. */
  getContent: (header: string) => string;
}

export function CsvColumnMappingForm({ headers, mapping, handleMappingChange, getContent }: CsvColumnMappingFormProps) {
  const { t } = useI18n();
  const id = useId();
  return (
    <div className="grid grid-cols-[auto_minmax(0,1fr)] items-center gap-x-4 gap-y-2 md:grid-cols-[auto_minmax(0,1fr)_auto_minmax(0,1fr)]">
      {transactionFields.map((field) => {
        const label = t(fieldLabelKeys[field]);
        return [
          <Label key={`${field} label`} htmlFor={id + field}>
            {label}
          </Label>,
          <Select key={field} value={mapping[field]} onValueChange={(header) => handleMappingChange(field, header)}>
            <SelectTrigger id={id + field}>
              {/* Without the sample that stands below it in the list. */}
              <SelectValue placeholder={t('transactions.chooseCsvColumn', { field: label })}>
                {mapping[field]}
              </SelectValue>
            </SelectTrigger>
            <SelectContent>
              <SelectGroup title={t('transactions.csvColumns')}>
                {[...new Set(headers)].map((header) => (
                  <SelectItem key={header} value={header} className="h-auto py-1.5">
                    <span className="block">{header}</span>
                    <span className="block max-w-80 truncate text-small text-muted">{getContent(header)}</span>
                  </SelectItem>
                ))}
              </SelectGroup>
            </SelectContent>
          </Select>,
        ];
      })}
    </div>
  );
}
