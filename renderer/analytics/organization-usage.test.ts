import { expect, it } from 'vitest';
import { getOrganizationUsageStats } from '#renderer/analytics/organization-usage.ts';

const now = new Date(2025, 1, 15);
/** So many documents in each month, counted back from this one. */
const datesOf = (counts: readonly number[]) =>
  counts.flatMap((count, monthsAgo) => Array.from({ length: count }, () => new Date(2025, 1 - monthsAgo, 3)));

it.each([
  { name: 'leaves out the best and the worst month', counts: [1, 2, 3, 4, 10], months: 5, mean: 3 },
  { name: 'counts both of two months', counts: [4, 6], months: 2, mean: 5 },
  { name: 'counts nothing that is older than half a year', counts: [2, 0, 0, 0, 0, 0, 0, 50], months: 1, mean: 2 },
  { name: 'knows organizations without documents', counts: [], months: 1, mean: 0 },
])('$name', ({ counts, months, mean }) => {
  const stats = getOrganizationUsageStats([...datesOf(counts), undefined], now);
  expect(stats).toMatchObject({ monthsOfUsage: months, trimmedMean: mean, avgDocsPerMonth: mean });
});
