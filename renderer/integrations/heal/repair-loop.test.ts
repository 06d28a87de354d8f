import { os } from '@orpc/server';
import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { z } from 'zod';
import { AppAccount } from '#main/data/shared/account.ts';
import { createOrganization, type Organization } from '#main/data/shared/organization.ts';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { type DocumentResult, initialPluginRunState } from '#main/plugin-format/run-state.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import { shouldCheckEmptyRun } from '#renderer/integrations/heal/heal-rules.ts';
import { healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { repairIfNeeded, retryWithAgent } from '#renderer/integrations/heal/repair-loop.ts';
import { repairedPluginsAtom } from '#renderer/integrations/heal/repaired-plugins.ts';
import { runInstance, type RunnableInstance } from '#renderer/integrations/runs/run-instance.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';

const runPlugin = vi.fn<(input: RunPluginInput) => PluginRunResult>();
answerCalls({ app: { runPlugin: os.input(z.custom<RunPluginInput>()).handler(({ input }) => runPlugin(input)) } });

/** The maker's answers by path; others are refused. */
let answers: Record<string, object> = {};
const sent: Record<string, unknown>[] = [];
const fetchOfMaker: typeof fetch = async (address, options) => {
  const { pathname } = new URL(address as string);
  const path = pathname.replace('/api/heal/', '');
  const answer = answers[path];
  if (path !== 'session-token') sent.push({ path, ...(JSON.parse(options?.body as string) as object) });
  return answer ? Response.json(answer) : new Response('No', { status: 403 });
};

let organization: Organization;
beforeAll(async () => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  organization = createOrganization({ name: 'Acme' }, Group.create({ owner: account }));
  // The account's cryptography has been loaded by now.
  vi.stubGlobal('fetch', fetchOfMaker);
});
beforeEach(() => {
  answers = { 'session-token': { token: 'heal' }, fixes: {}, failures: {} };
  sent.length = 0;
  runPlugin.mockReset();
  runStore.set(repairedPluginsAtom, {});
});

const name = (version: string): JsonPlugin => ({
  id: 'nordwind',
  name: version,
  userAgentOverride: true,
  autofill: false,
  checkAuth: [],
  startAuth: [],
  getDocuments: [],
});

const patch = { method: 'getDocuments', steps: [] } as const;
const fixed = (version: string, more?: Partial<HealResult>): HealResult => ({
  status: 'fixed',
  summary: version,
  sessionId: version,
  patch,
  patchedPlugin: name(version),
  ...more,
});
const fail = (heal?: HealResult, mode: 'getDocuments' | 'startAuth' = 'getDocuments'): PluginRunResult => ({
  result: 'error',
  error: 'No button',
  state: { ...initialPluginRunState, status: 'error', mode, heal },
});
const succeed = (found: number, heal?: HealResult, more?: Partial<DocumentResult>): PluginRunResult => ({
  result: 'success',
  state: {
    ...initialPluginRunState,
    status: 'success',
    mode: 'getDocuments',
    heal,
    documentResult: { new: found, alreadyExist: 0, outOfRange: 0, failed: 0, ...more },
  },
});

const describeInstance = (source: Partial<RunnableInstance['source']> = {}): RunnableInstance => ({
  id: 'instance',
  displayName: 'Nordwind',
  plugin: name('published'),
  isLocalPlugin: false,
  source: { createdByAgent: false, publishedHash: 'hash', ...source },
  organization: { id: organization.$jazz.id },
  analytics: { track: () => undefined, subject: {} },
});

async function repair(results: PluginRunResult[], healTrigger?: 'automatic') {
  for (const result of results) runPlugin.mockReturnValueOnce(result);
  const isAvailable = await retryWithAgent(describeInstance(), { healTrigger });
  return { isAvailable, ran: runPlugin.mock.calls.map(([{ plugin }]) => plugin.name) };
}
const readState = () => runStore.get(healStatesAtom)['instance'];

test('runs the plugin as it is repaired so far, keeps the one that works and hands it in', async () => {
  const { ran } = await repair([fail(fixed('one')), fail(fixed('two')), succeed(3)]);
  expect(ran).toEqual(['published', 'one', 'two']);
  // What the agent has written is watched until it has worked.
  const trusted = runPlugin.mock.calls.map(([{ pluginBeforeRepair }]) => pluginBeforeRepair?.name);
  expect(trusted).toEqual([undefined, 'published', 'published']);
  expect(readState()).toMatchObject({ status: 'fixed', changed: true, submitted: true, summary: 'two' });
  expect(sent).toMatchObject([{ path: 'fixes', sessionIds: ['one', 'two'], workingPlugin: { name: 'two' } }]);
  expect(runStore.get(repairedPluginsAtom)).toMatchObject({ nordwind: { publishedHash: 'hash', plugin: name('two') } });
});

test('later runs of a repaired plugin are told what it was before', async () => {
  for (const result of [succeed(1), fail(fixed('two')), succeed(1)]) runPlugin.mockReturnValueOnce(result);
  const repaired = describeInstance({ pluginBeforeRepair: name('original') });
  await runInstance(repaired, 'start');
  await retryWithAgent(repaired);
  const known = runPlugin.mock.calls.map(([{ pluginBeforeRepair }]) => pluginBeforeRepair?.name);
  expect(known).toEqual(['original', 'original', 'original']);
});

test.each<{ name: string; results: PluginRunResult[]; state: object | undefined; reports: string[]; refuses?: string }>(
  [
    {
      name: 'gives up after five attempts',
      results: Array.from({ length: 5 }, (_, index) => fail(fixed(String(index)))),
      state: { status: 'failed', reported: true },
      reports: ['failures'],
    },
    {
      name: 'sends nothing about a plugin that just works again',
      results: [succeed(1)],
      state: { status: 'fixed', changed: false, submitted: false },
      reports: [],
    },
    {
      name: 'sends no fix that the maker has published',
      results: [fail(fixed('one', { source: 'published' })), succeed(1)],
      state: { status: 'fixed', changed: true, fromPublished: true },
      reports: [],
    },
    {
      name: 'says that a fix could not be sent',
      results: [fail(fixed('one')), succeed(1)],
      refuses: 'fixes',
      state: { status: 'fixed', changed: true, submitted: false },
      reports: ['fixes'],
    },
    {
      name: 'takes no empty run for a repair',
      results: [fail(fixed('one')), succeed(0)],
      state: { status: 'no-invoices' },
      reports: [],
    },
    {
      name: 'believes an agent that has found the account empty',
      results: [succeed(0, { status: 'nothing-to-fix', emptyRun: true, summary: 'New account' })],
      state: { status: 'no-invoices', checked: true, summary: 'New account' },
      reports: [],
    },
    {
      name: 'keeps a missing sign-in to itself',
      results: [fail({ status: 'needs-user', summary: 'Sign in' }, 'startAuth')],
      state: { status: 'needs-user', summary: 'Sign in' },
      reports: [],
    },
    {
      name: 'ends with the failure of the run when the agent was never reached',
      results: [fail()],
      state: { status: 'failed', reported: false },
      reports: [],
    },
    { name: 'ends with a run that is stopped', results: [{ result: 'cancelled' }], state: undefined, reports: [] },
  ],
)('$name', async ({ results, state, reports, refuses = '' }) => {
  const { [refuses]: _, ...others } = answers;
  answers = others;
  await repair(results);
  expect({ shown: readState() }).toMatchObject({ shown: state });
  expect(sent.map(({ path }) => path)).toEqual(reports);
  expect(runPlugin).toHaveBeenCalledTimes(results.length);
});

test('without an agent a repair is tried only for somebody who asked', async () => {
  answers = {};
  expect(await repair([fail()], 'automatic')).toEqual({ isAvailable: false, ran: [] });
  expect(await repair([fail()])).toEqual({ isAvailable: false, ran: ['published'] });
  expect(runPlugin.mock.calls[0]?.[0].healWithAgent).toBeUndefined();
  expect(readState()).toBeUndefined();
});

test.each<{ name: string; ended?: PluginRunResult; shownRun?: string; repairs: number }>([
  { name: 'repairs a failed run by itself, though the page has not heard of its end', repairs: 1 },
  { name: 'leaves a failed run alone once the next has begun', shownRun: 'next', repairs: 0 },
  { name: 'leaves a run alone that was given up before it began', ended: { result: 'cancelled' }, repairs: 0 },
])('$name', async ({ ended = fail(), shownRun = 'first', repairs }) => {
  runStore.set(pluginRunStatesAtom, { instance: { ...initialPluginRunState, status: 'scraping', runId: shownRun } });
  runPlugin.mockReturnValue(succeed(1));
  const state = ended.state && { ...ended.state, runId: 'first' };
  await repairIfNeeded(describeInstance(), { ...ended, ...(state && { state }) });
  expect(runPlugin).toHaveBeenCalledTimes(repairs);
});

test('looks at an account without documents once a week', () => {
  const { state } = succeed(0, undefined, { startingDate: new Date(2026, 0) });
  vi.useFakeTimers();
  const check = () => shouldCheckEmptyRun('empty', state);
  expect([shouldCheckEmptyRun('empty', succeed(1).state), check(), check()]).toEqual([false, true, false]);
  vi.advanceTimersByTime(7 * 86_400_000);
  expect(check()).toBe(true);
  // The clock was a year ahead.
  vi.setSystemTime(Date.now() - 365 * 86_400_000);
  expect([check(), check()]).toEqual([true, false]);
  vi.useRealTimers();
});
