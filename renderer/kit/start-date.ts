import { documentDay, utcDay } from '#main/data/shared/document-day.ts';

/** The start date that leaves no document out. */
const ALL_TIME_START = new Date(0).toISOString();

/** Everything since `ALL_TIME_START`, or since a month. */
export type StartDateMode = 'all' | 'specific';

function getAllTimeStart(): Date {
  return new Date(ALL_TIME_START);
}

export function isAllTimeStart(date: Date | undefined): boolean {
  return date?.getTime() === Date.parse(ALL_TIME_START);
}

/** The month that a day lies in here, as it is stored: by its first day. */
export const startOfMonth = (day: Date): Date => utcDay(new Date(day.getFullYear(), day.getMonth()));

/** A month that nobody has changed stays stored as it is. */
export function resolveStartDate(mode: StartDateMode, date: Date): Date {
  if (mode === 'all') return getAllTimeStart();
  const day = documentDay(date);
  return day.getDate() === 1 ? date : startOfMonth(day);
}
