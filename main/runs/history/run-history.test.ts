import { Layer, ManagedRuntime } from 'effect';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { PluginInstance, RunHistory, RunHistoryEntry } from '#main/data/shared/document.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { initialPluginRunState, type DocumentCounts, type StepRunNode } from '#main/plugin-format/run-state.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { recordRunHistory } from '#main/runs/history/record-run-history.ts';
import { RunHistoryPersistence } from '#main/runs/history/run-history-persistence.ts';
import type { RunHistoryOptions } from '#main/runs/shared/run-history.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';

const runtime = ManagedRuntime.make(
  RunHistoryPersistence.layer.pipe(
    Layer.provideMerge(Layer.mergeAll(MainJazzClient.layer, InstanceConfigStore.layer)),
    Layer.provide(testDesktopLayer()),
  ),
);
let sync: Awaited<ReturnType<typeof startTestSync>>;
const loadOrganization = () =>
  runtime.runPromise(
    MainJazzClient.use((jazz) => jazz.loadOrganization(sync.organization.$jazz.id, { preferences: true })),
  );
/** As this process has it. */
let organization: Awaited<ReturnType<typeof loadOrganization>>;
let instance: PluginInstance;

beforeAll(async () => {
  sync = await startTestSync();
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url, sharedSecretsId: '' }));
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
  organization = await loadOrganization();
  const group = organization.$jazz.owner;
  instance = PluginInstance.create(
    { name: 'Acme', pluginId: 'acme-portal', runHistory: RunHistory.create([], group) },
    group,
  );
});
afterAll(async () => {
  await runtime.runPromise(MainJazzClient.use((jazz) => jazz.close));
  await runtime.dispose();
  await sync.close();
});

const noCounts: DocumentCounts = { new: 0, alreadyExist: 0, outOfRange: 0, failed: 0 };
const step = (status: StepRunNode['status']) => ({ id: '0', status, depth: [], logs: [] });

const allNew: DocumentCounts = { ...noCounts, new: 3 };

interface Run extends Partial<PluginRunResult> {
  pluginId?: string;
  counts?: DocumentCounts;
  options?: Partial<RunHistoryOptions>;
}

/** The entry of a run as another member reads it, or nothing when the run left none. */
async function record({ pluginId = 'acme-portal', counts = noCounts, options = {}, ...result }: Run) {
  const state = {
    ...initialPluginRunState,
    documentResult: counts,
    checkAuth: [step('running')],
    logs: [{ password: 'x' }],
  };
  const { entryId } = await runtime.runPromise(
    recordRunHistory(
      {
        orgId: sync.organization.$jazz.id,
        pluginId,
        instanceId: instance.$jazz.id,
        plugin: { id: pluginId } as RunPluginInput['plugin'],
        persistRunHistory: { startedAt: new Date(), effectiveStartDate: new Date(2026, 11, 21), ...options },
      },
      { result: 'success', html: '<p>', screenshot: 'data:image/png;base64,no picture', state, ...result },
    ),
  );
  if (!entryId) return undefined;
  const entry = await RunHistoryEntry.load(entryId, {
    loadAs: sync.owner.account,
    resolve: { stateFilestream: true, pluginSchemaFilestream: true, htmlFilestream: true },
  });
  if (!entry.$isLoaded) throw new Error('The entry did not reach the other member');
  return entry;
}

it('gives the other members the run without its secrets', async () => {
  const entry = await record({ result: 'cancelled', counts: allNew });
  expect(entry).toMatchObject({
    result: 'cancelled',
    documentsFound: { invoices: allNew },
    runOptions: { startDate: 'Mon Dec 21 2026', debug: false },
    checkAuthResult: 'cancelled',
    startAuthResult: 'skipped',
  });
  expect(await entry?.stateFilestream?.toBlob()?.text()).toContain('"logs":[{"password":"<redacted>"}]');
  expect(await entry?.pluginSchemaFilestream?.toBlob()?.text()).toBe('{"id":"acme-portal"}');
  expect(instance.runHistory.$isLoaded && instance.runHistory[0]?.$jazz.id).toBe(entry?.$jazz.id);
  await vi.waitFor(() => expect(sync.organization.runHistory?.$jazz.raw.get(0)).toBe(entry?.$jazz.id), 60_000);
});

it.each<{ name: string; run: Run; isReporting?: boolean; keepsPage: boolean }>([
  { name: 'of a failed run', run: { result: 'error', counts: allNew }, keepsPage: true },
  { name: 'of a run that found nothing', run: {}, keepsPage: true },
  { name: 'of a run with a failed document', run: { counts: { ...allNew, failed: 1 } }, keepsPage: true },
  { name: 'not of a good run', run: { counts: allNew }, keepsPage: false },
  { name: 'not where issues are not reported', run: { result: 'error' }, isReporting: false, keepsPage: false },
])('keeps the page $name', async ({ run, isReporting = true, keepsPage }) => {
  organization.preferences?.$jazz.set('autoReportIssues', isReporting);
  expect((await record(run))?.htmlFilestream !== undefined).toBe(keepsPage);
});

it('remembers only what the request asks for', async () => {
  expect(await record({ options: { persistOn: 'error' } })).toBeUndefined();
  expect(await record({ options: { persistOn: 'error' }, result: 'error' })).toBeDefined();
});

it('takes a successful run of a mailbox for signed in', async () => {
  expect(await record({ pluginId: 'mail' })).toMatchObject({
    checkAuthResult: 'success',
    runOptions: { config: { mailboxes: ['INBOX'], type: 'imap' } },
  });
});
