import { z } from 'zod';
import { formatMonth } from '#renderer/kit/format-values.ts';
import type { Translator } from '#renderer/kit/use-i18n.ts';

const year = z.int();

export const documentPeriodSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal('all') }),
  z.object({ type: z.literal('year'), year }),
  z.object({ type: z.literal('quarter'), year, quarter: z.int().min(1).max(4) }),
  /** January is 0. */
  z.object({ type: z.literal('month'), year, month: z.int().min(0).max(11) }),
]);
export type DocumentPeriod = z.infer<typeof documentPeriodSchema>;

interface PeriodRange {
  from: Date;
  to: Date;
  /** Stands in the names of exported files, so it is the same in every language. */
  periodName: string;
}

export const allPeriod: DocumentPeriod = { type: 'all' };

/** Whole months of local time, from the first instant to the last. */
function monthsOf(startYear: number, startMonth: number, count: number) {
  return { from: new Date(startYear, startMonth), to: new Date(startYear, startMonth + count, 1, 0, 0, 0, -1) };
}

export function getPeriodRange(period: DocumentPeriod): PeriodRange {
  switch (period.type) {
    case 'all':
      return { from: new Date(0), to: new Date(new Date().setFullYear(2100)), periodName: 'All' };
    case 'year':
      return { ...monthsOf(period.year, 0, 12), periodName: String(period.year) };
    case 'quarter':
      return {
        ...monthsOf(period.year, (period.quarter - 1) * 3, 3),
        periodName: `${period.year}-Q${period.quarter}`,
      };
    case 'month': {
      const range = monthsOf(period.year, period.month, 1);
      return { ...range, periodName: formatMonth(range.from, 'en').replace(' ', '-') };
    }
  }
}

export function formatPeriodLabel(period: DocumentPeriod, { locale, t }: Translator): string {
  switch (period.type) {
    case 'all':
      return t('common.all');
    case 'year':
      return String(period.year);
    case 'quarter':
      return `${period.year} ${t('common.quarter', { quarter: period.quarter })}`;
    case 'month':
      return formatMonth(new Date(period.year, period.month), locale);
  }
}

/** Offered to the user: the current month, quarter and year, and the two before each. */
export function buildPeriodOptions(now = new Date()) {
  const steps = [0, 1, 2];
  const thisYear = now.getFullYear();
  const quarters = thisYear * 4 + Math.floor(now.getMonth() / 3);
  return {
    lastThreeMonths: steps.map((step): DocumentPeriod => {
      const start = new Date(thisYear, now.getMonth() - step);
      return { type: 'month', year: start.getFullYear(), month: start.getMonth() };
    }),
    lastThreeQuarters: steps.map((step): DocumentPeriod => ({
      type: 'quarter',
      year: Math.floor((quarters - step) / 4),
      quarter: ((quarters - step) % 4) + 1,
    })),
    lastThreeYears: steps.map((step): DocumentPeriod => ({ type: 'year', year: thisYear - step })),
  };
}
