import { expect, it } from 'vitest';
import { addDatevDefaults, chooseDatevType, datevMappingSelectValue } from '#renderer/exports/destinations/datev.tsx';

it.each([
  { type: 'invoice', choice: '__default__', stored: {} },
  { type: 'invoice', choice: '__skip__', stored: { invoice: '__skip__' } },
  { type: 'invoice', choice: 'Rechnungseingang', stored: { invoice: 'Rechnungseingang' } },
  { type: 'other', choice: '__default__', stored: { other: '' } },
  { type: 'other', choice: '__skip__', stored: {} },
] as const)('keeps $choice for documents of the type $type', ({ type, choice, stored }) => {
  const mapping = chooseDatevType({ [type]: 'Before' }, type, choice);
  expect(mapping).toEqual(stored);
  expect(datevMappingSelectValue(mapping, type)).toBe(choice);
});

it('keeps what is chosen while the types of the books load', () => {
  const types = ['Rechnungseingang', 'Rechnungsausgang', 'Sonstige'].map((name) => ({ name, category: '' }));
  const loading = { invoice: '__skip__', other: '' };
  expect(addDatevDefaults(types, loading, { outgoing_invoice: '__skip__', other: '' })).toEqual({
    outgoing_invoice: '__skip__',
    other: '',
  });
  expect(addDatevDefaults(types, {}, {})).toEqual({
    invoice: 'Rechnungseingang',
    outgoing_invoice: 'Rechnungsausgang',
    other: 'Sonstige',
  });
});
