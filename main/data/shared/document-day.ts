const hourMs = 3_600_000;
const dayMs = 24 * hourMs;

/** In UTC, the midnights from London to Moscow, which belong to the day that follows. */
const europeanMidnights = new Set([21, 22, 23].map((hour) => hour * hourMs));

/**
 * The calendar day of a stored date, as the midnight that begins it here: the form in which lists, pickers and formatters
 * take days.
 *
 * Days are stored by their day in UTC, which is the same for every member. Earlier versions stored the midnight of whoever
 * had picked the day.
 */
export function documentDay(date: Date): Date {
  const localDay = new Date(date.getFullYear(), date.getMonth(), date.getDate());
  if (localDay.getTime() === date.getTime()) return localDay;
  const isNextDay = europeanMidnights.has(date.getTime() % dayMs);
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate() + Number(isNextDay));
}

/** How a day that somebody has picked, typed or imported is stored: as the midnight that begins it in UTC. */
export const utcDay = (day: Date): Date => new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()));

/** The day of a stored date as "2024-02-29". */
export const isoDay = (date: Date): string => utcDay(documentDay(date)).toISOString().slice(0, 10);

/**
 * A moment whose day is the one that it has in UTC, wherever it is read: never the midnight of a place east of London,
 * which would pass for a day that somebody there has picked.
 */
export function momentOfDay(moment: Date): Date {
  const time = moment.getTime();
  return time % dayMs >= 11 * hourMs && time % (hourMs / 2) === 0 ? new Date(time + 1) : moment;
}

/** A moment as the clock shows it here, written in UTC, so that a document of that moment keeps its day. */
export const clockTime = (moment: Date): Date =>
  momentOfDay(new Date(moment.getTime() - moment.getTimezoneOffset() * 60_000));

/** A date with its time, such as a portal gives it, so that every member reads the day that it has here. */
export function sharedDate(date: Date): Date {
  const day = utcDay(documentDay(date));
  return day.getUTCDate() === date.getUTCDate() ? momentOfDay(date) : day;
}
