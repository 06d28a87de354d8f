import { EventEmitter } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { Data } from 'effect';
import type { FeatureFlag } from '#main/rpc/shared/feature-flags.ts';

export class FeatureFlagOverridesDisabledError extends Data.TaggedError('FeatureFlagOverridesDisabledError') {
  override readonly message = 'Feature flag overrides are only available in dev builds';
}

export type FlagOverrides = Record<string, boolean>;

function readOverrides(file: string): FlagOverrides {
  try {
    const values = Object.entries(JSON.parse(readFileSync(file, 'utf8')) as object);
    return Object.fromEntries(values.filter((entry): entry is [string, boolean] => typeof entry[1] === 'boolean'));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT')
      console.warn(`${file} cannot be read and is ignored`, error);
    return {};
  }
}

/** Flags that a developer has switched by hand, kept in a file. */
export function createFeatureFlagOverrides({ enabled, file }: { enabled: boolean; file: string }) {
  const events = new EventEmitter<{ change: [FlagOverrides] }>();
  let overrides: FlagOverrides | undefined;

  const get = (): FlagOverrides => {
    if (!enabled) return {};
    overrides ??= readOverrides(file);
    return overrides;
  };
  const write = (next: FlagOverrides): void => {
    if (!enabled) throw new FeatureFlagOverridesDisabledError();
    mkdirSync(path.dirname(file), { recursive: true });
    writeFileSync(file, `${JSON.stringify(next, null, 2)}\n`);
    overrides = next;
    events.emit('change', next);
  };

  return {
    events,
    get,
    /** Without a value the flag is no longer overridden. */
    set(key: FeatureFlag, value: boolean | undefined): void {
      const { [key]: _replaced, ...others } = get();
      write(value === undefined ? others : { ...others, [key]: value });
    },
    reset: () => write({}),
  };
}
