import { createSearchParams, useSearchParams } from 'react-router';

/** The search part of a link within the organization: the chosen period goes along from page to page. */
export function useSearchWithPeriod(): (parameters?: Record<string, string>) => string {
  const [search] = useSearchParams();
  const period = search.get('period');
  return (parameters) => `?${createSearchParams({ ...(period !== null && { period }), ...parameters })}`;
}
