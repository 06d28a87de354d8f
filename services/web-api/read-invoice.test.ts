/*
 * Runs the invoice reader on sample texts and compares all it finds.
 */
import { expect, it, vi } from 'vitest';
import { readAttributes, readInvoice } from '#services/web-api/read-invoice.ts';

/**
 * The number stands alone below "Invoice", so it is found by its shape, not by a label. Only the
 * VAT line with a percent sign counts as tax.
 */
const invoice = `Nordwind Hosting GmbH Hafenstraße 12, 20457 Hamburg
Invoice
NO-2026-00481
Billed to
Meridian Design GmbH
Invoice date
December 14, 2026
Cost centre: 4711
Managed server 1 €39.90 €39.90
Net €1,048.90
VAT 19 % €199.29
Total €1,248.19
Nordwind Hosting GmbH · Hafenstraße 12, 20457 Hamburg · VAT DE 290481773 · www.nordwind.example`;

// The zones lie on either side of UTC, so a date shifted by the local offset would show in one of
// them.
it.each(['America/Los_Angeles', 'Pacific/Auckland'])('reads what a person in %s would type off an invoice', (zone) => {
  vi.stubEnv('TZ', zone);
  expect(readInvoice(invoice)).toEqual({
    date: '2026-12-14',
    invoiceId: 'NO-2026-00481',
    total: 1248.19,
    currency: 'EUR',
    taxAmount: 199.29,
    vendorName: 'Nordwind Hosting GmbH',
    vendorFriendlyName: 'Nordwind Hosting',
    vendorTaxId: 'DE290481773',
    vendorDomain: 'nordwind.example',
    documentType: 'invoice',
  });
  // Here the number follows "Rechnung" on the same line.
  expect(readInvoice('Holzhandel Krämer GmbH\nRechnung RE-2026-1000')).toMatchObject({ invoiceId: 'RE-2026-1000' });
  expect(readAttributes(invoice, [{ key: 'cost', name: 'Cost centre', type: 'string' }])).toEqual({ cost: '4711' });
});
