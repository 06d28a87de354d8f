/** The start date that leaves no document out. */
export const ALL_TIME_START = new Date(0).toISOString();

/** Everything since `ALL_TIME_START`, or since a month. */
export type StartDateMode = 'all' | 'specific';

export function getAllTimeStart(): Date {
  return new Date(ALL_TIME_START);
}

export function isAllTimeStart(date: Date | undefined): boolean {
  return date?.getTime() === Date.parse(ALL_TIME_START);
}

/** Months begin at local midnight, as the user sees them. */
export function startOfMonth(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), 1);
}

export function resolveStartDate(mode: StartDateMode, date: Date): Date {
  return mode === 'all' ? getAllTimeStart() : startOfMonth(date);
}
