import { z } from 'zod';

/** A day such as "2024-02-29", as days are stored; nothing for one that does not exist. */
export function parseIsoDay(text: string): Date | undefined {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(text)?.map(Number) ?? [];
  if (year === undefined || month === undefined || day === undefined) return undefined;
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day ? date : undefined;
}

export const isoDayFormat = z.string().transform((text, context) => {
  const date = parseIsoDay(text);
  if (date) return date;
  context.addIssue({ code: 'custom', message: 'Expected a date in YYYY-MM-DD format', input: text });
  return z.NEVER;
});
