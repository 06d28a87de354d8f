import type { BrowserBatchItem } from '#main/browser/shared/browser-snapshot.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import { activeRunStatuses } from '#main/plugin-format/run-state.ts';
import type { Analytics } from '#renderer/analytics/use-analytics.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { followNewDocuments } from '#renderer/integrations/collect/new-documents.ts';
import { buildRunAllEventProperties } from '#renderer/integrations/collect/run-all-analytics.ts';
import {
  findRunAllSession,
  openRunAllSession,
  type RunAllSession,
} from '#renderer/integrations/collect/run-all-session.ts';
import {
  changeRunAllState,
  type RunAllMode,
  type RunAllPhase,
  type RunAllSkipReason,
  type RunAllState,
  readRunAllState,
  setRunAllState,
} from '#renderer/integrations/collect/run-all-state.ts';
import { createSemaphore } from '#renderer/integrations/collect/semaphore.ts';
import { shownTabIdAtom } from '#renderer/integrations/collect/use-collect-selection.ts';
import type { PluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';
import type { RunStage } from '#renderer/integrations/runs/staged-run.ts';
import { rpcClient } from '#renderer/rpc.ts';

export interface BatchMember {
  readonly instanceId: string;
  readonly pluginId: string;
  readonly label: string;
  readonly controller: PluginRunController;
  /** False once somebody has removed or archived the integration. */
  readonly isWanted: () => Promise<boolean>;
}

interface RunAllBatch {
  readonly orgId: string;
  readonly mode: RunAllMode;
  readonly batchRunId: string;
  readonly queue: readonly BatchMember[];
  readonly skipReasons: RunAllState['skipReasons'];
  /** Everybody that was looked at. */
  readonly totalIntegrations: number;
  readonly track: Analytics['track'];
}

/** How many do it at the same time. Sign-ins wait for the user, who does one after the other anyway. */
const runAllConcurrency = { checkAuth: 3, scrape: 2 } as const;

export const randomBatchId = (): string => Math.random().toString(36).slice(2);

/** "stopped" ends it without an outcome: it never got its turn. */
type Outcome = 'completed' | 'failed' | 'stopped' | RunAllSkipReason;

/**
 * Collects from many integrations at once: checks their sign-ins, asks for those that are missing and fetches the
 * documents. It goes on whatever page is open, and always ends with a result for each.
 */
export async function runAllBatch(batch: RunAllBatch): Promise<void> {
  const { orgId, mode, batchRunId, queue, skipReasons, totalIntegrations, track } = batch;
  const session = begin(batch);
  const slots = {
    checkAuth: createSemaphore(runAllConcurrency.checkAuth),
    scrape: createSemaphore(runAllConcurrency.scrape),
  };
  const results: Results = new Map();
  await Promise.all(
    queue.map(async (member) => {
      const outcome = await collectFrom(member, batch, { session, slots, results }).catch((error: unknown): Outcome => {
        console.warn('An integration failed while all of them ran', error);
        return 'failed';
      });
      settle(orgId, member.instanceId, outcome);
    }),
  );

  const isStopped = session.stopRequested;
  changeRunAllState(orgId, () => ({
    status: isStopped ? 'stopped' : 'finished',
    finishedAt: Date.now(),
    stopping: false,
    activePhases: {},
  }));
  finishBrowserBatch(orgId);
  const shownTabId = runStore.get(shownTabIdAtom);
  // The result takes the place of the page on which the last sign-in was done.
  if (queue.some(({ instanceId }) => instanceId === shownTabId)) browserActions.hide();

  const { completed, failed, skipped } = readRunAllState(orgId);
  const properties = buildRunAllEventProperties({
    mode,
    batchRunId,
    totalIntegrations,
    queueCount: queue.length,
    skippedCount: skipped.length,
    skipReasons,
    completedCount: completed.length,
    failedCount: failed.length,
  });
  if (isStopped) track('Run All Stopped', properties);
  else {
    track('Run All Completed', { ...properties, had_failures: failed.length > 0 });
    await repairAfterwards(batch, [...failed, ...completed], session, results);
  }
}

/** One after the other, until all of them run again. */
async function repairAfterwards(
  { orgId, mode, batchRunId, queue }: RunAllBatch,
  instanceIds: readonly string[],
  session: RunAllSession,
  results: Results,
) {
  // Another run of all of them looks after them itself.
  const isOver = () => session.stopRequested || findRunAllSession(orgId) !== session;
  for (const id of instanceIds) {
    if (isOver()) return;
    const member = queue.find(({ instanceId }) => instanceId === id);
    const result = results.get(id);
    if (!member || !result || !(await member.isWanted()) || isOver()) continue;
    await member.controller.repairIfNeeded(result, {
      runContext: { triggerSource: 'run_all', runAllMode: mode, batchRunId },
    });
  }
}

function begin({ orgId, mode, batchRunId, queue, skipReasons }: RunAllBatch): RunAllSession {
  const instanceIds = queue.map(({ instanceId }) => instanceId);
  setRunAllState(orgId, {
    status: 'running',
    mode,
    batchRunId,
    startedAt: Date.now(),
    queue: instanceIds,
    completed: [],
    failed: [],
    skipped: Object.keys(skipReasons),
    skipReasons,
    activePhases: {},
    newDocuments: {},
  });
  followNewDocuments(orgId);
  rpcClient.browser
    .setBatch({
      orgId,
      batchRunId,
      items: queue.map(({ instanceId, label }) => ({ instanceId, label, status: 'queued' })),
    })
    .catch((error: unknown) => console.warn('Failed to share the run-all batch with the browser', error));
  return openRunAllSession(orgId, new Map(queue.map(({ instanceId, controller }) => [instanceId, controller])));
}

type Slots = Record<keyof typeof runAllConcurrency, ReturnType<typeof createSemaphore>>;
/** How the last stage of each integration has ended. */
type Results = Map<string, PluginRunResult>;

async function collectFrom(
  member: BatchMember,
  { orgId, mode, batchRunId }: RunAllBatch,
  { session, slots, results }: { session: RunAllSession; slots: Slots; results: Results },
): Promise<Outcome> {
  const { instanceId, pluginId, controller, isWanted } = member;
  const runContext = { triggerSource: 'run_all', runAllMode: mode, batchRunId } as const;
  const stage: RunStage = { runId: randomBatchId(), startedAt: new Date(), runContext };
  const { startedAt, ...options } = stage;

  /** Undefined when the user has stopped everything before it could begin. */
  const run = async (phase: RunAllPhase, status: BrowserBatchItem['status'], work: () => Promise<PluginRunResult>) => {
    if (session.stopRequested) return undefined;
    // It may have waited for long.
    if (!(await isWanted())) return cancelledResult;
    if (session.stopRequested) return undefined;
    // Somebody has started it alone meanwhile, and a new run would break that one off.
    const latest = runStore.get(pluginRunStatesAtom)[instanceId];
    if (latest && latest.runId !== stage.runId && activeRunStatuses.has(latest.status)) return 'already-running';
    updateRunAllBrowserItem({ instanceId, status, phase });
    changeRunAllState(orgId, ({ activePhases }) => ({ activePhases: { ...activePhases, [instanceId]: phase } }));
    try {
      const result = await work();
      results.set(instanceId, result);
      return result;
    } finally {
      changeRunAllState(orgId, ({ activePhases }) => {
        const { [instanceId]: _, ...others } = activePhases;
        return { activePhases: others };
      });
    }
  };

  const endCheck = await slots.checkAuth.acquire();
  const check = await run('check-auth', 'checking', () =>
    controller
      .checkAuth({ ...options, persistRunHistory: { startedAt, persistOn: 'error' } })
      .catch(failWith('Authentication check failed')),
  ).finally(endCheck);
  if (check === 'already-running') return check;
  if (!check || session.stopRequested) return 'stopped';
  if (check.result === 'cancelled') return 'user-skipped';
  const checkAuthResult = runPhaseResult(check);

  let startAuthResult: RunStage['startAuthResult'] = 'skipped';
  if (check.result !== 'success') {
    // A mailbox has no page on which to sign in.
    if (mode === 'ready' || pluginId === 'mail') {
      controller.finalizeStagedRun({ ...stage, checkAuthResult, startAuthResult }, check);
      return 'failed';
    }
    updateRunAllBrowserItem({ instanceId, status: 'queued', phase: 'start-auth' });
    if (session.signInsSkipped) return 'sign-in-skipped';
    session.signingInIds.add(instanceId);
    const signIn = await run('start-auth', 'active', () =>
      controller
        .startAuth({ ...options, persistRunHistory: { startedAt, checkAuthResult, persistOn: 'error' } })
        .catch(failWith('Authentication flow failed')),
    ).finally(() => session.signingInIds.delete(instanceId));
    if (signIn === 'already-running') return signIn;
    if (!signIn || session.stopRequested) return 'stopped';
    if (signIn.result === 'cancelled') return 'sign-in-skipped';
    startAuthResult = runPhaseResult(signIn);
    if (signIn.result !== 'success') {
      controller.finalizeStagedRun({ ...stage, checkAuthResult, startAuthResult }, signIn);
      return 'failed';
    }
  }

  updateRunAllBrowserItem({ instanceId, status: 'ready' });
  const endCollecting = await slots.scrape.acquire();
  const collected = await run('scrape', 'scraping', () =>
    controller.completeStagedRun({ ...stage, checkAuthResult, startAuthResult }),
  ).finally(endCollecting);
  if (collected === 'already-running') return collected;
  if (!collected) return 'stopped';
  // What came before the user stopped it has come. Documents that are missing need somebody all the same.
  if (collected.result === 'success') return collected.state?.documentResult.failed ? 'failed' : 'completed';
  return collected.result === 'cancelled' || session.stopRequested ? 'user-skipped' : 'failed';
}

const cancelledResult: PluginRunResult = { result: 'cancelled' };

const failedRunResult = (error: string): PluginRunResult => ({ result: 'error', error });

const failWith = (message: string) => (error: unknown) => {
  console.error(`${message}:`, error);
  return failedRunResult(message);
};

const runPhaseResult = (run: PluginRunResult | undefined): PluginRunResult['result'] => run?.result ?? 'error';

function settle(orgId: string, instanceId: string, outcome: Outcome): void {
  if (outcome === 'stopped') return;
  if (outcome === 'completed' || outcome === 'failed') {
    changeRunAllState(orgId, (state) => ({ [outcome]: [...state[outcome], instanceId] }));
    updateRunAllBrowserItem({ instanceId, status: outcome });
    return;
  }
  changeRunAllState(orgId, ({ skipped, skipReasons }) => ({
    skipped: [...skipped, instanceId],
    skipReasons: { ...skipReasons, [instanceId]: outcome },
  }));
  updateRunAllBrowserItem({ instanceId, status: 'skipped' });
}

/** The browser then lets go of the pages that it kept for their next step. */
export function finishBrowserBatch(orgId: string): void {
  rpcClient.browser
    .finishBatch({ orgId })
    .catch((error: unknown) => console.warn('The browser still shows the batch', error));
}

/** The collection browser shows how all of them are doing. */
function updateRunAllBrowserItem(item: Omit<BrowserBatchItem, 'label'>): void {
  rpcClient.browser
    .updateBatchItem(item)
    .catch((error: unknown) => console.warn('Failed to update run-all browser item', error));
}
