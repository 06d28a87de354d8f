import type { FeatureFlag } from '#main/rpc/shared/feature-flags.ts';

/**
 * Whether the signed-in user has a part of the program; undefined while that is not known yet.
 *
 * Product analytics decides it. Where none is configured everything is on, so that all finished pages are there.
 */
export function useFeatureFlag(_flag: FeatureFlag): boolean | undefined {
  return true;
}
