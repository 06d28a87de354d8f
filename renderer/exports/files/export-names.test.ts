import { expect, it } from 'vitest';
import { exportPeriodLabel, exportZipFileName } from '#renderer/exports/files/export-names.ts';

const documentsOf = (...dates: (Date | undefined)[]) =>
  dates.map((date, index) => ({
    id: String(index),
    key: '',
    type: 'invoice' as const,
    provider: '',
    addedAt: new Date(),
    hasPdf: true,
    date,
  }));

it.each([
  { choice: {}, dates: [], label: 'All Time' },
  { choice: { period: { type: 'quarter', year: 2024, quarter: 3 } as const }, dates: [], label: 'Q3 2024' },
  { choice: { ids: ['0'] }, dates: [undefined], label: 'Selected Documents' },
  { choice: { ids: ['0', '1'] }, dates: [new Date(2024, 6, 1), new Date(2024, 6, 31)], label: 'July 2024' },
  { choice: { ids: ['0', '1'] }, dates: [new Date(2024, 2, 2), new Date(2024, 0, 10)], label: 'Jan-Mar 2024' },
  { choice: { ids: ['0', '1'] }, dates: [new Date(2023, 10, 2), new Date(2024, 1, 2)], label: 'Nov 2023-Feb 2024' },
])('names an archive after what it holds: $label', ({ choice, dates, label }) => {
  expect(exportPeriodLabel(choice, documentsOf(...dates), 'en')).toBe(label);
  expect(exportZipFileName(' A/B  GmbH ', label)).toBe(`A_B GmbH - ${label}.zip`);
});
