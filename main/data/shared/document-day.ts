/**
 * The calendar day of a document's date, as the midnight that begins it here.
 *
 * Picked days are stored as local midnight, all others by their day in UTC.
 */
export function documentDay(date: Date): Date {
  const localDay = new Date(date.getFullYear(), date.getMonth(), date.getDate());
  if (localDay.getTime() === date.getTime()) return localDay;
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
}
