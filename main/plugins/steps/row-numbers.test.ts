import { expect, it } from 'vitest';
import { RowNumbers } from '#main/plugins/steps/row-numbers.ts';

it.each([
  { values: ['INV-1'], text: 'Invoice INV-1 of 2027-01-03', isNamed: true },
  { values: ['INV-1'], text: 'Invoice INV-12, INV-1/2 and INV-1-C', isNamed: false },
  { values: ['INV-1'], text: 'inv-1.pdf', isNamed: true },
  { values: ['Invoice no. 2024-17'], text: 'Number:\r\n2024‑17', isNamed: true },
  { values: [1017], text: 'RE-1017', isNamed: true },
  { values: [1017], text: 'Total 1017.50', isNamed: false },
  { values: ['2026', '7', '2026-12-01', 'Paid'], text: 'Paid 7 on 2026-12-01, in 2026', isNamed: false },
  { values: ['05.12.2026'], text: 'Next payment: 05.12.2026', isNamed: false },
  { values: ['Dec 5, 2026', 'December 2026'], text: 'Due on Dec 5, 2026, in December 2026', isNamed: false },
  { values: ['12/2026'], text: 'Due on 15/12/2026', isNamed: false },
  { values: ['12/2026'], text: 'Invoice 12/2026', isNamed: true },
  { values: ['customer-7'], text: 'For customer-7, who has several', isNamed: false },
  { values: ['order-8'], text: 'Receipt for order-8', isNamed: true },
  { values: ['order-8'], text: 'Invoice INV-3 for order-8', isNamed: false },
])('"$text" names the row of $values: $isNamed', ({ values, text, isNamed }) => {
  const numbers = new RowNumbers();
  const findRows = numbers.search(text);
  numbers.add('other', ['customer-7', 'order-8', 'INV-3']);
  for (const row of ['second', 'third']) numbers.add(row, ['customer-7']);
  numbers.add('row', values);
  expect(findRows().includes('row')).toBe(isNamed);
});
