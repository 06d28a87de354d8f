import { EventEmitter } from 'node:events';
import { Data } from 'effect';
import { type FeatureFlag, featureFlags } from '#main/settings/shared/feature-flags.ts';
import type { Store } from '#shell/native/store.ts';

class FeatureFlagOverridesDisabledError extends Data.TaggedError('FeatureFlagOverridesDisabledError') {
  override readonly message = 'Feature flag overrides are only available in dev builds';
}

export type FlagOverrides = Partial<Record<FeatureFlag, boolean>>;

interface OverridesOptions {
  enabled: boolean;
  /** Its file may be edited by hand. */
  store: Store<Record<FeatureFlag, unknown>>;
}

export type FeatureFlagOverrides = ReturnType<typeof createFeatureFlagOverrides>;

/** Flags that a developer has switched by hand. */
export function createFeatureFlagOverrides({ enabled, store }: OverridesOptions) {
  const events = new EventEmitter<{ change: [FlagOverrides] }>();

  const get = (): FlagOverrides => {
    const values = enabled ? featureFlags.map((flag) => [flag, store.get(flag)] as const) : [];
    return Object.fromEntries(values.filter((entry) => typeof entry[1] === 'boolean')) as FlagOverrides;
  };
  const change = (flags: readonly FeatureFlag[], value: boolean | undefined): void => {
    if (!enabled) throw new FeatureFlagOverridesDisabledError();
    for (const flag of flags) {
      if (value === undefined) store.delete(flag);
      else store.set(flag, value);
    }
    events.emit('change', get());
  };

  return {
    events,
    get,
    /** Without a value the flag is no longer overridden. */
    set: (flag: FeatureFlag, value: boolean | undefined) => change([flag], value),
    reset: () => change(featureFlags, undefined),
  };
}
