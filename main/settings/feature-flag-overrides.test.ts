import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { expect, it } from 'vitest';
import { createFeatureFlagOverrides } from '#main/settings/feature-flag-overrides.ts';
import { userDataFolder } from '#main/settings/user-data.ts';
import { openStore } from '#shell/native/store.ts';

const file = path.join(userDataFolder, 'flags.json');

it('reads only truth values and tells of each change', async () => {
  writeFileSync(file, '{"collect-tab": "yes", "csv-import-and-matching": true}');
  const overrides = createFeatureFlagOverrides({ enabled: true, store: await openStore(file) });
  const changes: object[] = [];
  overrides.events.on('change', (all) => changes.push(all));

  overrides.set('collect-tab', undefined);
  overrides.set('collect-tab', false);

  const expected = { 'csv-import-and-matching': true, 'collect-tab': false };
  expect(changes).toEqual([{ 'csv-import-and-matching': true }, expected]);
  expect(createFeatureFlagOverrides({ enabled: true, store: await openStore(file) }).get()).toEqual(expected);
  overrides.reset();
  expect(overrides.get()).toEqual({});
});

it('is not there for users', async () => {
  const overrides = createFeatureFlagOverrides({ enabled: false, store: await openStore(file) });
  expect(overrides.get()).toEqual({});
  expect(() => overrides.reset()).toThrow('only available in dev builds');
});
