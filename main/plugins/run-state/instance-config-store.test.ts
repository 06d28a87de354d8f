import { randomBytes } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { Effect, Layer } from 'effect';
import { expect, it } from 'vitest';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { userDataFolder } from '#main/settings/user-data.ts';
import { StoreKey } from '#shell/native/store-key.ts';
import { openStore } from '#shell/native/store.ts';

const file = path.join(userDataFolder, 'instance-configs.sealed');
const key = new StoreKey(randomBytes(32));
const desktop = testDesktopLayer({ openStore: () => openStore(file, key) });

/** As one start of the program after the other. */
const run = <A, E>(use: Effect.Effect<A, E, InstanceConfigStore>) =>
  Effect.runPromise(Effect.provide(use, Layer.provide(InstanceConfigStore.layer, desktop)));

const get = (id: string) => InstanceConfigStore.use((store) => store.get(id));
const update = (id: string, changes: Record<string, string>) =>
  InstanceConfigStore.use((store) => store.update(id, changes));

it('keeps what two writers change at the same time, and shows the file to nobody', async () => {
  const changes = [
    update('mail', { password: 'kite-42' }),
    update('mail', { accessToken: 'token' }),
    update('shop', { customer: '7' }),
  ];
  await run(Effect.all(changes, { concurrency: 'unbounded' }));

  expect(await run(get('mail'))).toEqual({ password: 'kite-42', accessToken: 'token' });
  expect(await run(get('shop'))).toEqual({ customer: '7' });
  expect(await readFile(file, 'utf8')).not.toContain('kite-42');
});

it('asks a key store that stays locked once by itself, then when the user does something', async () => {
  let questions = 0;
  const locked = testDesktopLayer({
    openStore: () => {
      questions++;
      return Promise.reject(new Error('locked'));
    },
  });
  const ask = Effect.gen(function* () {
    const store = yield* InstanceConfigStore;
    for (const [use, expected] of [
      ['getInBackground', 1],
      ['getInBackground', 1],
      ['get', 2],
      ['getInBackground', 2],
    ] as const) {
      yield* Effect.flip(store[use]('mail'));
      expect(questions).toBe(expected);
    }
  });
  await Effect.runPromise(Effect.provide(ask, Layer.provide(InstanceConfigStore.layer, locked)));
});

it('says that a damaged file is lost until the user enters something anew', async () => {
  await run(update('mail', { password: 'kite-42' }));
  await writeFile(file, 'damaged');

  await run(
    Effect.gen(function* () {
      expect(yield* Effect.flip(get('mail'))).toMatchObject({ _tag: 'InstanceConfigStoreError' });
      yield* update('mail', { password: 'new' });
      expect(yield* get('mail')).toEqual({ password: 'new' });
      expect(yield* get('shop')).toBeUndefined();
    }),
  );
});
