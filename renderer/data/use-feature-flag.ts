import { useAtomValue } from 'jotai';
import type { FeatureFlag } from '#main/settings/shared/feature-flags.ts';
import { isAnalyticsConfigured, remoteFlagsAtom } from '#renderer/analytics/product-analytics.ts';

/**
 * Whether the signed-in user has a part of the program; undefined while that is not known yet.
 *
 * Product analytics decides it. Where none is configured everything is on, so that all finished pages are there.
 */
export function useFeatureFlag(flag: FeatureFlag): boolean | undefined {
  const flags = useAtomValue(remoteFlagsAtom);
  if (!isAnalyticsConfigured) return true;
  // One that the service does not know is off.
  return flags ? flags[flag] === true : undefined;
}
