import { createSearchParams, useSearchParams } from 'react-router';

/** The search part of a link within the organization: the chosen period goes along from page to page. */
export function useSearchWithPeriod(): (parameters?: Record<string, string>) => string {
  const [search] = useSearchParams();
  const period = search.get('period');
  return (parameters) => `?${createSearchParams({ ...(period !== null && { period }), ...parameters })}`;
}

const filterNames = new Set(['period', 'instanceId', 'vendorId', 'unsorted']);

/** The same for the way to the settings and back: the documents are then filtered as they were. */
export function useSearchWithFilter(): string {
  const [search] = useSearchParams();
  return `?${createSearchParams([...search].filter(([name]) => filterNames.has(name)))}`;
}
