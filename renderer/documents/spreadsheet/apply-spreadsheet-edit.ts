import type { LabelKey } from '#i18n/translations.ts';
import type { Document, DocumentType } from '#main/data/shared/document.ts';

export const editableFields = ['number', 'type', 'date', 'amount', 'currency'] as const;
export type EditableField = (typeof editableFields)[number];

/** Stores what was typed into a cell. Gives what to tell the person when it can't be stored. */
export function applySpreadsheetEdit(document: Document, field: EditableField, text: string): LabelKey | undefined {
  const { $jazz } = document;
  switch (field) {
    case 'number':
      $jazz.set(document.type === 'other' ? 'documentId' : 'invoiceId', text);
      return undefined;
    case 'type':
      $jazz.set('type', text as DocumentType);
      return undefined;
    case 'date': {
      // The midnight that begins the day here, as a day that is picked elsewhere.
      const date = /^\d{4}-\d{2}-\d{2}$/.test(text) ? new Date(`${text}T00:00`) : undefined;
      if (!date || Number.isNaN(date.getTime())) return 'export.useValidDate';
      $jazz.set('date', date);
      return undefined;
    }
    case 'amount': {
      const digits = text.replaceAll(/\s/g, '').replace(',', '.');
      const amount = Number(digits);
      if (!Number.isFinite(amount)) return 'export.useValidAmount';
      $jazz.set('amount', digits === '' ? undefined : amount);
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
