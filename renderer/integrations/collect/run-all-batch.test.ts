import { beforeEach, expect, test, vi } from 'vitest';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import { initialPluginRunState } from '#main/plugin-format/run-state.ts';
import { type BatchMember, runAllBatch } from '#renderer/integrations/collect/run-all-batch.ts';
import { skipAllSignIns, stopRunAll } from '#renderer/integrations/collect/run-all-session.ts';
import { readRunAllState, type RunAllMode, runAllProgress } from '#renderer/integrations/collect/run-all-state.ts';
import { applyRunEventLocally, pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';

beforeEach(() => runStore.set(pluginRunStatesAtom, {}));

/** How a stage ends; "waits" does so only when it is stopped. */
type Ending = PluginRunResult['result'] | 'waits' | 'throws';
type Stage = 'checkAuth' | 'startAuth' | 'collect';

interface Shop extends Partial<Record<Stage, Ending>> {
  pluginId?: string;
  isRemoved?: boolean;
  /** Somebody has begun a run of it alone while it waited. */
  runsAlone?: boolean;
  /** The user stops everything at this moment. */
  stopsAt?: 'look-up' | 'repair';
  /** Could not be stored. */
  missingDocuments?: number;
}

/** Integrations that end as told, with what they were at. */
function openShops(shops: Record<string, Shop>, orgId = 'org') {
  const begun: string[] = [];
  const running = { checkAuth: 0, startAuth: 0, collect: 0 };
  const most = { ...running };
  const queue = Object.entries(shops).map(([instanceId, shop]): BatchMember => {
    const stops = new Set<() => void>();
    const run = (stage: Stage) => async (): Promise<PluginRunResult> => {
      begun.push(`${instanceId} ${stage}`);
      most[stage] = Math.max(most[stage], ++running[stage]);
      const stopped = new Promise<void>((resolve) => stops.add(resolve));
      const ending = shop[stage] ?? 'success';
      await (ending === 'waits' ? stopped : new Promise((resolve) => setTimeout(resolve)));
      running[stage]--;
      if (ending === 'throws') throw new Error('gone');
      const documentResult = { ...initialPluginRunState.documentResult, failed: shop.missingDocuments ?? 0 };
      return {
        result: ending === 'waits' ? 'cancelled' : ending,
        state: { ...initialPluginRunState, documentResult },
      };
    };
    return {
      instanceId,
      pluginId: shop.pluginId ?? 'shop',
      label: instanceId,
      isWanted: async () => {
        if (shop.stopsAt === 'look-up') await stopRunAll('org');
        if (shop.runsAlone) applyRunEventLocally(instanceId, { type: 'prepareRun', runId: 'own', mode: 'checkAuth' });
        return !shop.isRemoved;
      },
      controller: {
        checkAuth: run('checkAuth'),
        startAuth: run('startAuth'),
        completeStagedRun: run('collect'),
        finalizeStagedRun: (_stage, result) => result,
        stop: async () => stops.forEach((stop) => stop()),
        start: run('collect'),
        getDocuments: run('collect'),
        retryWithAgent: async () => true,
        repairIfNeeded: async () => {
          begun.push(`${instanceId} repair`);
          if (shop.stopsAt === 'repair') await stopRunAll('org');
        },
      },
    };
  });
  const track = vi.fn<(event: string, properties?: Record<string, unknown>) => void>();
  const runAll = async (mode: RunAllMode = 'smart') => {
    await runAllBatch({ orgId, mode, batchRunId: 'b', queue, skipReasons: {}, totalIntegrations: queue.length, track });
    return readRunAllState(orgId);
  };
  return { runAll, begun, most, track };
}

test('many integrations run, but never too many at once', async () => {
  const { runAll, most } = openShops(
    Object.fromEntries(Array.from({ length: 9 }, (_, index) => [`shop ${index}`, {}])),
  );
  const state = await runAll();
  expect(state).toMatchObject({ status: 'finished', failed: [], skipped: [], activePhases: {} });
  expect(runAllProgress(state)).toEqual({ total: 9, done: 9, percent: 100 });
  expect(most).toEqual({ checkAuth: 3, startAuth: 0, collect: 2 });
});

test.each<{ name: string; shop: Shop; mode?: RunAllMode; outcome: string }>([
  { name: 'a missing sign-in is asked for', shop: { checkAuth: 'error' }, outcome: 'completed' },
  { name: 'nobody is asked who wants no sign-ins', shop: { checkAuth: 'error' }, mode: 'ready', outcome: 'failed' },
  { name: 'a mailbox has no page to sign in', shop: { checkAuth: 'error', pluginId: 'mail' }, outcome: 'failed' },
  { name: 'a check breaks down', shop: { checkAuth: 'throws', startAuth: 'throws' }, outcome: 'failed' },
  { name: 'a sign-in is put off', shop: { checkAuth: 'error', startAuth: 'cancelled' }, outcome: 'sign-in-skipped' },
  { name: 'collecting breaks down', shop: { collect: 'throws' }, outcome: 'failed' },
  { name: 'a document could not be stored', shop: { missingDocuments: 1 }, outcome: 'failed' },
  { name: 'the user stops one of them', shop: { collect: 'cancelled' }, outcome: 'user-skipped' },
  { name: 'it was removed while it waited', shop: { isRemoved: true }, outcome: 'user-skipped' },
  { name: 'somebody runs it alone', shop: { runsAlone: true }, outcome: 'already-running' },
])('each comes to an end: $name', async ({ shop, mode, outcome }) => {
  const { completed, failed, skipReasons } = await openShops({ shop }).runAll(mode);
  expect({ completed, failed, skipReasons }).toEqual({
    completed: outcome === 'completed' ? ['shop'] : [],
    failed: outcome === 'failed' ? ['shop'] : [],
    skipReasons: ['completed', 'failed'].includes(outcome) ? {} : { shop: outcome },
  });
});

test('stopping ends what is going on, and nothing else begins', async () => {
  const { runAll, begun, track } = openShops({
    signingIn: { checkAuth: 'error', startAuth: 'waits' },
    one: { collect: 'waits' },
    two: { collect: 'waits' },
    waitsForTurn: {},
  });
  const ended = runAll();
  await expect.poll(() => begun).toHaveLength(7);
  await stopRunAll('org');
  const state = await ended;
  expect(state).toMatchObject({ status: 'stopped', stopping: false, completed: [], failed: [], activePhases: {} });
  expect(begun).not.toContain('waitsForTurn collect');
  expect(track).toHaveBeenLastCalledWith('Run All Stopped', expect.anything());

  const early = openShops({ shop: { stopsAt: 'look-up' } });
  await early.runAll();
  expect(early.begun).toEqual([]);
});

test('sign-ins can wait until later, and the rest is collected', async () => {
  const { runAll, begun } = openShops({
    one: { checkAuth: 'error', startAuth: 'waits' },
    two: { checkAuth: 'error', startAuth: 'waits' },
    open: {},
  });
  const ended = runAll();
  await expect.poll(() => begun).toContain('two startAuth');
  skipAllSignIns('org');
  expect(await ended).toMatchObject({
    status: 'finished',
    completed: ['open'],
    skipReasons: { one: 'sign-in-skipped', two: 'sign-in-skipped' },
  });
});

test('once all of them have run, the agent looks after each, unless the user has stopped', async () => {
  const shops = { good: {}, bad: { collect: 'error' }, gone: { isRemoved: true } } as const;
  const { runAll, begun } = openShops(shops);
  await runAll();
  expect(begun.slice(-2)).toEqual(['bad repair', 'good repair']);

  const stopped = openShops({ slow: { collect: 'waits' } });
  const running = stopped.runAll();
  await expect.poll(() => stopped.begun).toContain('slow collect');
  await stopRunAll('org');
  await running;
  expect(stopped.begun).not.toContain('slow repair');

  const repaired = openShops({ good: {}, bad: { collect: 'error', stopsAt: 'repair' } });
  expect(await repaired.runAll()).toMatchObject({ status: 'finished', stopping: false });
  expect(repaired.begun).toContain('bad repair');
  expect(repaired.begun).not.toContain('good repair');
});

test('organizations collect beside each other, and stopping one leaves the others alone', async () => {
  const one = openShops({ slow: { collect: 'waits' } }, 'one');
  const running = one.runAll();
  await expect.poll(() => one.begun).toContain('slow collect');

  expect(await openShops({ fast: {} }, 'two').runAll()).toMatchObject({ status: 'finished', completed: ['fast'] });
  await stopRunAll('two');
  expect(readRunAllState('one')).toMatchObject({ status: 'running', activePhases: { slow: 'scrape' } });
  expect(readRunAllState('one').stopping).toBeUndefined();

  await stopRunAll('one');
  expect(await running).toMatchObject({ status: 'stopped' });
});
