import type { DocumentType } from '#main/data/shared/document.ts';

export const DOCUMENT_TYPE_LABEL_KEYS = {
  invoice: 'common.invoice',
  receipt: 'common.receipt',
  refund: 'common.refund',
  outgoing_invoice: 'common.outgoingInvoice',
  outgoing_credit_note: 'common.outgoingCreditNote',
  other: 'common.other',
} as const satisfies Record<DocumentType, string>;
