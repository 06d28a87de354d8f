import type { Translate } from '#i18n/translations.ts';
import type { DocumentType } from '#main/data/shared/document.ts';

export const DOCUMENT_TYPE_LABEL_KEYS = {
  invoice: 'common.invoice',
  receipt: 'common.receipt',
  refund: 'common.refund',
  outgoing_invoice: 'common.outgoingInvoice',
  outgoing_credit_note: 'common.outgoingCreditNote',
  other: 'common.other',
} as const satisfies Record<DocumentType, string>;

/** A later version's own type shows by its name. */
export const documentTypeLabel = (type: DocumentType, t: Translate): string =>
  type in DOCUMENT_TYPE_LABEL_KEYS ? t(DOCUMENT_TYPE_LABEL_KEYS[type]) : type;
