/** How many months back documents count as current use. */
const countedMonths = 6;

interface UsageStats {
  avgDocsPerMonth: number;
  monthsOfUsage: number;
  /** By year and month index: "2024-0" is January. */
  documentsPerMonth: Record<string, number>;
  trimmedMean: number;
}

const average = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** How many documents an organization gets in a month, by their dates. */
export function getOrganizationUsageStats(dates: readonly (Date | undefined)[], now = new Date()): UsageStats {
  const documentsPerMonth = countByMonth(dates, now);
  const counts = Object.values(documentsPerMonth).toSorted((a, b) => a - b);
  // With enough months the best and the worst one say little.
  const trimmedMean = counts.length === 0 ? 0 : average(counts.length > 2 ? counts.slice(1, -1) : counts);
  return {
    avgDocsPerMonth: trimmedMean,
    monthsOfUsage: Math.max(counts.length, 1),
    documentsPerMonth,
    trimmedMean,
  };
}

function countByMonth(dates: readonly (Date | undefined)[], now: Date): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const date of dates) {
    if (!date) continue;
    const distance = (now.getFullYear() - date.getFullYear()) * 12 + now.getMonth() - date.getMonth();
    if (distance > countedMonths) continue;
    const month = `${date.getFullYear()}-${date.getMonth()}`;
    counts[month] = (counts[month] ?? 0) + 1;
  }
  return counts;
}
