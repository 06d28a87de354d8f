/** Words that tell the kind of a document, by language. They are compared without case and accents. */
export const invoiceKeywords = {
  en: ['Invoice', 'Invoices', 'Tax Invoice', 'Invoice Number', 'Invoice No', 'Commercial Invoice', 'Billing Statement'],
  de: ['Rechnung', 'Rechnungen', 'Rechnungsnummer', 'Steuerrechnung', 'Rechnung Nr'],
  es: ['Factura', 'Facturas', 'Numero de factura', 'Número de factura', 'Factura proforma', 'Comprobante fiscal'],
  fr: ['Facture', 'Factures', 'Numero de facture', 'Numéro de facture', 'Facture pro forma', 'Facturation'],
  it: ['Fattura', 'Fatture', 'Numero fattura', 'Numero di fattura', 'Fattura proforma'],
  pt: ['Fatura', 'Faturas', 'Numero da fatura', 'Número da fatura', 'Nota fiscal', 'Fatura proforma'],
  nl: ['Factuur', 'Facturen', 'Factuurnummer'],
  sv: ['Faktura', 'Fakturor', 'Fakturanummer'],
  da: ['Faktura', 'Fakturanummer'],
  no: ['Faktura', 'Fakturanummer'],
  pl: ['Faktura', 'Faktury', 'Faktura VAT', 'Numer faktury', 'Rachunek', 'Rachunek uproszczony', 'Pro forma'],
  ru: ['Счет', 'Счёт', 'Счет-фактура', 'Номер счета', 'Номер счёта'],
};

export const receiptKeywords = {
  en: ['Receipt', 'Receipts', 'Sales Receipt', 'Payment Receipt', 'Proof of Purchase', 'Purchase Receipt'],
  de: ['Quittung', 'Kassenbon', 'Bon', 'Zahlungsbeleg', 'Kaufbeleg'],
  es: ['Recibo', 'Recibo de pago', 'Comprobante de pago', 'Ticket de compra'],
  fr: ['Reçu', 'Recu', 'Justificatif de paiement', 'Ticket de caisse'],
  it: ['Ricevuta', 'Scontrino', 'Ricevuta di pagamento'],
  pt: ['Recibo', 'Comprovante de pagamento', 'Comprovativo de pagamento'],
  nl: ['Ontvangstbewijs', 'Kassabon', 'Betalingsbewijs'],
  sv: ['Kvitto', 'Betalningskvitto'],
  da: ['Kvittering', 'Betalingskvittering'],
  no: ['Kvittering', 'Betalingskvittering'],
  pl: ['Pokwitowanie', 'Paragon', 'Potwierdzenie płatności', 'Potwierdzenie platnosci', 'Dowód zakupu', 'Dowod zakupu'],
  ru: ['Квитанция', 'Чек', 'Подтверждение оплаты'],
};

export const refundKeywords = {
  en: ['Refund', 'Refunded', 'Refund Confirmation', 'Reimbursement', 'Credit Note', 'Credit Memo'],
  de: ['Rückerstattung', 'Rueckerstattung', 'Erstattung', 'Gutschrift', 'Storno', 'Stornierung'],
  es: ['Reembolso', 'Devolución', 'Devolucion', 'Nota de crédito', 'Nota de credito'],
  fr: ['Remboursement', 'Avoir', 'Note de crédit', 'Note de credit', 'Annulation'],
  it: ['Rimborso', 'Nota di credito', 'Storno'],
  pt: ['Reembolso', 'Estorno', 'Nota de crédito', 'Nota de credito'],
  nl: ['Terugbetaling', 'Creditering', 'Creditnota', 'Restitutie'],
  sv: ['Återbetalning', 'Aterbetalning', 'Kreditnota', 'Återbäring', 'Aterbaring'],
  da: ['Tilbagebetaling', 'Kreditnota', 'Refusion'],
  no: ['Refusjon', 'Tilbakebetaling', 'Kreditnota'],
  pl: [
    'Zwrot',
    'Zwrot płatności',
    'Zwrot platnosci',
    'Korekta',
    'Faktura korygująca',
    'Faktura korygujaca',
    'Nota kredytowa',
  ],
  ru: ['Возврат', 'Возмещение', 'Кредит-нота', 'Сторно'],
};
