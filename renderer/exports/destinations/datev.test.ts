import { expect, it } from 'vitest';
import { chooseDatevType, datevMappingSelectValue } from '#renderer/exports/destinations/datev.tsx';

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
