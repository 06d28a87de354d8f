import type { AppLocale } from '#i18n/locale.ts';
import type { LabelKey } from '#i18n/translations.ts';
import type { Document, DocumentType } from '#main/data/shared/document.ts';
import { parseIsoDay } from '#main/plugin-format/iso-day.ts';
import { parseDecimal } from '#renderer/kit/decimal-input.tsx';

export const editableFields = ['number', 'type', 'date', 'amount', 'currency'] as const;
export type EditableField = (typeof editableFields)[number];

/** Stores what was typed into a cell. Gives what to tell the person when it can't be stored. */
export function applySpreadsheetEdit(
  document: Document,
  field: EditableField,
  text: string,
  locale: AppLocale,
): LabelKey | undefined {
  const { $jazz } = document;
  switch (field) {
    case 'number':
      $jazz.set(document.type === 'other' ? 'documentId' : 'invoiceId', text);
      return undefined;
    case 'type':
      $jazz.set('type', text as DocumentType);
      return undefined;
    case 'date': {
      const date = parseIsoDay(text);
      if (!date) return 'export.useValidDate';
      $jazz.set('date', date);
      return undefined;
    }
    case 'amount': {
      const amount = parseDecimal(text, locale);
      if (Number.isNaN(amount)) return 'export.useValidAmount';
      $jazz.set('amount', amount);
      return undefined;
    }
    case 'currency': {
      const code = text.trim().toUpperCase();
      if (code !== '' && !/^[A-Z]{3}$/.test(code)) return 'export.useCurrencyCode';
      $jazz.set('currency', code === '' ? undefined : code);
      return undefined;
    }
  }
}
