import { useId } from 'react';
import { Label } from '#renderer/kit/label.tsx';
import {
  Select,
  SelectContent,
  SelectGroup,
  SelectItem,
  SelectLabel,
  SelectTrigger,
  SelectValue,
} from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import type { ColumnMapping } from '#renderer/transactions/column-mapping.ts';
import type { Statement } from '#renderer/transactions/read-statement.ts';

export const fieldLabelKeys = {
  date: 'transactions.date',
  amount: 'transactions.amount',
  description: 'transactions.description',
  counterpartyName: 'transactions.counterparty',
} as const;

type ColumnField = Exclude<keyof ColumnMapping, 'dateOrder'>;

interface CsvColumnMappingFormProps {
  statement: Statement;
  mapping: ColumnMapping;
  /** Some banks have two columns of amounts. */
  hasMoneyIn: boolean;
  handleMappingChange: (field: ColumnField, header: string) => void;
}

export function CsvColumnMappingForm({
  statement: { headers, hasHeader, rows },
  mapping,
  hasMoneyIn,
  handleMappingChange,
}: CsvColumnMappingFormProps) {
  const { t } = useI18n();
  const id = useId();
  const fields: [ColumnField, string][] = [
    ['date', t('transactions.date')],
    ['amount', t(mapping.moneyIn ? 'transactions.moneyOut' : 'transactions.amount')],
    ...(hasMoneyIn ? [['moneyIn', t('transactions.moneyIn')] satisfies [ColumnField, string]] : []),
    ['description', t('transactions.description')],
    ['counterpartyName', t('transactions.counterparty')],
  ];
  const getContent = (header: string) => rows[0]?.cells[headers.indexOf(header)] ?? '';
  const getName = (header: string) => (hasHeader ? header : t('transactions.columnNumber', { number: header }));
  return (
    <div className="grid grid-cols-[auto_minmax(0,1fr)] items-center gap-x-4 gap-y-2 md:grid-cols-[auto_minmax(0,1fr)_auto_minmax(0,1fr)]">
      {fields.map(([field, label]) => {
        const chosen = mapping[field];
        return [
          <Label key={`${field} label`} htmlFor={id + field}>
            {label}
          </Label>,
          <Select key={field} value={chosen ?? ''} onValueChange={(header) => handleMappingChange(field, header)}>
            <SelectTrigger id={id + field}>
              {/* Without the sample that stands below it in the list, unless nothing else tells what the column holds. */}
              <SelectValue placeholder={t('transactions.chooseCsvColumn', { field: label })}>
                {chosen && (hasHeader ? chosen : `${getName(chosen)}: ${getContent(chosen)}`)}
              </SelectValue>
            </SelectTrigger>
            <SelectContent>
              <SelectGroup>
                <SelectLabel>{t('transactions.csvColumns')}</SelectLabel>
                {[...new Set(headers)].map((header) => (
                  <SelectItem key={header} value={header} className="h-auto py-1.5">
                    <span className="block">{getName(header)}</span>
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
