import { afterEach, expect, it, vi } from 'vitest';
import { clockTime, documentDay, isoDay, sharedDate, utcDay } from '#main/data/shared/document-day.ts';

afterEach(() => vi.unstubAllEnvs());

const zones = ['America/Los_Angeles', 'Europe/London', 'Europe/Berlin', 'Asia/Tokyo'];
const days = ['2024-01-01', '2024-01-31', '2024-02-29', '2024-07-01', '2024-07-31'];
const inZone = <Result>(timeZone: string, act: () => Result): Result => {
  vi.stubEnv('TZ', timeZone);
  return act();
};
const localDay = (day: string, hour = 0) => new Date(`${day}T${String(hour).padStart(2, '0')}:00`);

it.each(zones)('the day that a member in %s stores is the same for all', (writer) => {
  for (const day of days) {
    const stored = inZone(writer, () => [
      utcDay(localDay(day)),
      sharedDate(localDay(day)),
      ...Array.from({ length: 24 }, (_, hour) => clockTime(localDay(day, hour))),
      ...Array.from({ length: 24 }, (_, hour) => sharedDate(new Date(`${day}T${String(hour).padStart(2, '0')}:05Z`))),
    ]);
    for (const reader of zones) {
      const [isoDays, localDays] = inZone(reader, () => [stored.map(isoDay), stored.map(documentDay)]);
      expect(new Set(isoDays)).toEqual(new Set([day]));
      expect(localDays).toEqual(inZone(reader, () => stored.map(() => localDay(day))));
    }
  }
});

it.each(zones.slice(0, 3))('days that earlier versions stored as the midnight of %s are read alike', (writer) => {
  const stored = inZone(writer, () => days.map((day) => localDay(day)));
  for (const reader of zones) expect(inZone(reader, () => stored.map(isoDay))).toEqual(days);
});

it('reads the old midnights of a place far from Europe at least there', () => {
  expect(inZone('Asia/Tokyo', () => days.map((day) => isoDay(localDay(day))))).toEqual(days);
});
