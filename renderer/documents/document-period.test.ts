import { expect, test } from 'vitest';
import { createTranslator } from '#i18n/translations.ts';
import {
  buildPeriodOptions,
  type DocumentPeriod,
  formatPeriodLabel,
  getPeriodRange,
} from '#renderer/documents/document-period.ts';

const local = (...parts: [number, number, number, number?, number?, number?, number?]) => new Date(...parts);
const lastInstant = [23, 59, 59, 999] as const;

test.each<{ period: DocumentPeriod; from: Date; to: Date; periodName: string }>([
  {
    period: { type: 'year', year: 2024 },
    from: local(2024, 0, 1),
    to: local(2024, 11, 31, ...lastInstant),
    periodName: '2024',
  },
  {
    period: { type: 'quarter', year: 2025, quarter: 4 },
    from: local(2025, 9, 1),
    to: local(2025, 11, 31, ...lastInstant),
    periodName: '2025-Q4',
  },
  {
    period: { type: 'month', year: 2024, month: 1 },
    from: local(2024, 1, 1),
    to: local(2024, 1, 29, ...lastInstant),
    periodName: 'February-2024',
  },
])('$periodName covers its days to the last instant', ({ period, ...range }) => {
  expect(getPeriodRange(period)).toEqual(range);
});

const label = (period: DocumentPeriod) => formatPeriodLabel(period, { locale: 'fr', t: createTranslator('fr') });

test('the offered periods cross the turn of the year', () => {
  const { lastThreeMonths, lastThreeQuarters, lastThreeYears } = buildPeriodOptions(local(2026, 1, 28));
  expect(lastThreeMonths.map(label)).toEqual(['Février 2026', 'Janvier 2026', 'Décembre 2025']);
  expect(lastThreeQuarters.map(label)).toEqual(['2026 T1', '2025 T4', '2025 T3']);
  expect(lastThreeYears.map(label)).toEqual(['2026', '2025', '2024']);
});
