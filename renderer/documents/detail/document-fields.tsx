import type { KeyboardEvent } from 'react';
import { documentDay, utcDay } from '#main/data/shared/document-day.ts';
import { type Document, type DocumentType, documentTypes } from '#main/data/shared/document.ts';
import { AddedLine } from '#renderer/documents/detail/added-line.tsx';
import { CustomAttributeFields } from '#renderer/documents/detail/custom-attribute-fields.tsx';
import { DocumentSource } from '#renderer/documents/detail/document-source.tsx';
import { VendorField } from '#renderer/documents/detail/vendor-field.tsx';
import { documentTypeLabel } from '#renderer/documents/document-types.ts';
import { getDocumentCurrency } from '#renderer/documents/list/document-amount.tsx';
import { ExportStatusList } from '#renderer/exports/status/export-status-list.tsx';
import { CurrencySelect } from '#renderer/kit/currency-select.tsx';
import { DatePicker } from '#renderer/kit/date-picker.tsx';
import { DecimalInput } from '#renderer/kit/decimal-input.tsx';
import { FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label } from '#renderer/kit/label.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { Textarea } from '#renderer/kit/textarea.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useTypedText } from '#renderer/kit/use-typed-text.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';

/** Leaving an amount is what stores it. */
function blurOnEnter(event: KeyboardEvent<HTMLInputElement>) {
  if (event.key === 'Enter') event.currentTarget.blur();
}

/** The fields of a document, each bound to its record. */
export function DocumentFields({ invoice }: { invoice: Document }) {
  const { t } = useI18n();
  const { $jazz, date, amount, currency, type, note = '' } = invoice;
  const numberField = type === 'other' ? 'documentId' : 'invoiceId';
  const numberText = useTypedText(invoice[numberField] ?? '', (text) => $jazz.set(numberField, text));
  const noteText = useTypedText(note, (text) => (text === '' ? $jazz.delete('note') : $jazz.set('note', text)));

  return (
    <div className="flex min-h-full flex-col gap-4 p-4">
      <ForWriters noticeClassName="px-3">
        <VendorField invoice={invoice} />
        <FieldGroup>
          <Label htmlFor="document-amount">{t('common.amount')}</Label>
          <div className="flex">
            <DecimalInput
              id="document-amount"
              value={amount}
              className="rounded-r-none"
              onChange={(next) => (next === undefined ? $jazz.delete('amount') : $jazz.set('amount', next))}
              onKeyDown={blurOnEnter}
            />
            {/* AI extraction may change it while the document is open. */}
            <CurrencySelect
              attached
              value={getDocumentCurrency(currency)}
              onChange={(next) => $jazz.set('currency', next)}
            />
          </div>
        </FieldGroup>
        <FieldGroup>
          <Label htmlFor="document-date">{t('common.date')}</Label>
          <DatePicker
            id="document-date"
            value={isDate(date) ? documentDay(date) : undefined}
            onChange={(day) => $jazz.set('date', utcDay(day))}
          />
        </FieldGroup>
        <FieldGroup>
          <Label htmlFor="document-number">{t(type === 'other' ? 'common.documentId' : 'common.invoiceId')}</Label>
          <Input id="document-number" placeholder="INV-123456" {...numberText} onKeyDown={blurOnEnter} />
        </FieldGroup>
        <FieldGroup>
          <Label htmlFor="document-type">{t('common.type')}</Label>
          <Select value={type} onValueChange={(next) => $jazz.set('type', next as DocumentType)}>
            <SelectTrigger id="document-type">
              <SelectValue placeholder={t('common.selectType')}>{documentTypeLabel(type, t)}</SelectValue>
            </SelectTrigger>
            <SelectContent>
              {documentTypes.map((each) => (
                <SelectItem key={each} value={each}>
                  {documentTypeLabel(each, t)}
                </SelectItem>
              ))}
            </SelectContent>
          </Select>
        </FieldGroup>
        <CustomAttributeFields invoice={invoice} />
        <Textarea
          aria-label={t('common.addNote')}
          placeholder={t('common.addNote')}
          className="max-h-28 bg-warning-soft shadow-none"
          {...noteText}
        />
      </ForWriters>
      <div className="flex flex-1 flex-col justify-between gap-4 border-t border-dashed border-line-strong pt-4">
        <DocumentSource invoice={invoice} />
        <div className="grid grid-cols-1 gap-4">
          <ExportStatusList invoice={invoice} />
          <AddedLine invoice={invoice} />
        </div>
      </div>
    </div>
  );
}

/** Other programs and earlier versions store what they like. */
const isDate = (date: unknown): date is Date => date instanceof Date && !Number.isNaN(date.getTime());
