import { useState } from 'react';
import type { RenderEditCellProps } from 'react-data-grid';
import type { DocumentType } from '#main/data/shared/document.ts';
import { DOCUMENT_TYPE_LABEL_KEYS } from '#renderer/documents/document-types.ts';
import { formatGridDay, type SpreadsheetRow } from '#renderer/documents/spreadsheet/spreadsheet-rows.ts';
import { listCurrencies } from '#renderer/kit/currency-select.tsx';
import { DatePicker } from '#renderer/kit/date-picker.tsx';
import { writeDecimal } from '#renderer/kit/decimal-input.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

type EditorProps = RenderEditCellProps<SpreadsheetRow>;

/** The same function for all time: a new one would run again after each key. */
const focusAndSelect = (input: HTMLInputElement | null) => {
  input?.focus();
  input?.select();
};

export function AmountEditor({ row, onRowChange, onClose }: EditorProps) {
  const { t, locale } = useI18n();
  const [typed, setTyped] = useState(() => writeDecimal(row.amount, locale));
  return (
    <input
      ref={focusAndSelect}
      inputMode="decimal"
      aria-label={t('transactions.amount')}
      className="size-full bg-surface px-2 text-right tabular-nums outline-none"
      value={typed}
      onChange={({ target }) => {
        setTyped(target.value);
        onRowChange({ ...row, amount: target.value });
      }}
      onBlur={() => onClose(true, false)}
    />
  );
}

export function DateEditor({ row, onRowChange, onClose }: EditorProps) {
  const date = new Date(`${row.date}T00:00`);
  return (
    <DatePicker
      value={Number.isNaN(date.getTime()) ? undefined : date}
      defaultOpen
      onClose={() => onClose(false)}
      onChange={(day) => onRowChange({ ...row, date: formatGridDay(day) }, true)}
    />
  );
}

export function TypeEditor({ row, onRowChange, onClose }: EditorProps) {
  const { t } = useI18n();
  const types = Object.entries(DOCUMENT_TYPE_LABEL_KEYS);
  return (
    <ChoiceEditor
      label={t('export.type')}
      value={row.type}
      choices={types.map(([type, label]) => [type, t(label)])}
      onChange={(type) => onRowChange({ ...row, type: type as DocumentType }, true)}
      onClose={() => onClose(false)}
    />
  );
}

export function CurrencyEditor({ row, onRowChange, onClose }: EditorProps) {
  const { t } = useI18n();
  const current = row.currency || 'EUR';
  return (
    <ChoiceEditor
      label={t('transactions.currency')}
      value={current}
      choices={listCurrencies(current).map((currency) => [currency, currency])}
      onChange={(currency) => onRowChange({ ...row, currency }, true)}
      onClose={() => onClose(false)}
    />
  );
}

interface ChoiceEditorProps {
  label: string;
  value: string;
  /** Values with what is shown for them. */
  choices: readonly (readonly [value: string, text: string])[];
  onChange: (value: string) => void;
  onClose: () => void;
}

function ChoiceEditor({ label, value, choices, onChange, onClose }: ChoiceEditorProps) {
  return (
    <Select defaultOpen value={value} onValueChange={onChange} onOpenChange={(isOpen) => !isOpen && onClose()}>
      <SelectTrigger aria-label={label} className="h-full rounded-none px-2 shadow-none">
        <SelectValue />
      </SelectTrigger>
      <SelectContent>
        {choices.map(([choice, text]) => (
          <SelectItem key={choice} value={choice}>
            {text}
          </SelectItem>
        ))}
      </SelectContent>
    </Select>
  );
}
