import { afterEach, expect, it, vi } from 'vitest';
import { clockTime, documentDay } from '#main/data/shared/document-day.ts';

afterEach(() => vi.unstubAllEnvs());

it.each(['America/New_York', 'Europe/Berlin', 'Asia/Tokyo'])('keeps picked and collected days in %s', (timeZone) => {
  vi.stubEnv('TZ', timeZone);
  const day = new Date(2024, 0, 31);
  expect(documentDay(day)).toEqual(day);
  expect(documentDay(new Date('2024-01-31T00:00:00Z'))).toEqual(day);
  expect(documentDay(new Date('2024-01-31T23:59:00Z'))).toEqual(day);
  for (let hour = 0; hour < 24; hour++) expect(documentDay(clockTime(new Date(2024, 0, 31, hour)))).toEqual(day);
});
