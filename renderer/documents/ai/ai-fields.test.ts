import { expect, it } from 'vitest';
import { coerceCustomAttributeValue, mapAiExtractionFields } from '#renderer/documents/ai/ai-fields.ts';

it.each([
  { type: 'boolean', raw: 'Yes ', value: true },
  { type: 'boolean', raw: false, value: false },
  { type: 'boolean', raw: '1', value: undefined },
  { type: 'enum', raw: 'B', value: undefined },
  { type: 'enum', raw: 'A', value: 'A' },
  { type: 'number', raw: '12.5', value: 12.5 },
  { type: 'number', raw: '12,5', value: undefined },
  { type: 'number', raw: ' ', value: undefined },
  { type: 'string', raw: 42, value: '42' },
  { type: 'string', raw: null, value: undefined },
] as const)('takes $raw for an attribute of type $type as $value', ({ type, raw, value }) => {
  expect(coerceCustomAttributeValue({ type, enumValues: ['A'] }, raw)).toBe(value);
});

it('reads the answers of both services, and leaves out what has the wrong form', () => {
  expect(
    mapAiExtractionFields({
      model: 'custom-v1',
      data: { date: 'soon', total: '12', currency: 'EUR', documentType: 'letter', customAttributes: { a: 1 } },
    }),
  ).toEqual({ currency: 'EUR', customAttributes: { a: 1 } });

  expect(
    mapAiExtractionFields({
      model: 'azure',
      data: {
        InvoiceDate: { kind: 'date', value: '2024-01-31' },
        InvoiceTotal: { kind: 'string', value: '12' },
        VendorName: { kind: 'string', value: 'Acme' },
      },
    }),
  ).toEqual({ date: new Date('2024-01-31'), vendorName: 'Acme' });
});
