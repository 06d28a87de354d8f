/*
 * Works out how far one integration has got while all of them run, and how to show it. The record
 * of the whole run, the browser snapshot and the integration's own run status are merged into a
 * single state. One lookup table then gives each state its label, lane and tone, so whoever shows
 * it need not know the sources. Nothing is stored here: the state is derived again when a source
 * changes.
 */
import { atom } from 'jotai';
import type { LabelKey, Translate } from '#i18n/translations.ts';
import type { CollectionBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import { activeRunStatuses, type PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { browserSnapshotAtom, isWaitingForSignIn } from '#renderer/browser/browser-state.ts';
import { runStatusAtom } from '#renderer/integrations/collect/instance-standing.ts';
import { perInstance } from '#renderer/integrations/collect/per-instance.ts';
import {
  type RunAllSkipReason,
  type RunAllState,
  runAllStateOfAtom,
} from '#renderer/integrations/collect/run-all-state.ts';
import type { StatusTone } from '#renderer/kit/status-tone.tsx';

/** Where an integration stands while all of them run: at which point, or why it takes no part. */
type RunAllItemState =
  | 'signing-in'
  | 'waiting-sign-in'
  | 'needs-answer'
  | 'checking'
  | 'collecting'
  | 'queued'
  | 'completed'
  | 'failed'
  | 'idle'
  | RunAllSkipReason;

export type RunAllLane = 'needs-you' | 'running' | 'up-next' | 'done' | 'skipped';

interface ItemSources {
  instanceId: string;
  runAll: RunAllState;
  browser: CollectionBrowserSnapshot;
  status: PluginRunStatus;
}

/** Of one that was running before all were started. */
const endsOfOwnRun: Readonly<Partial<Record<PluginRunStatus, RunAllItemState>>> = {
  success: 'completed',
  error: 'failed',
  'needs-auth': 'needs-auth',
  cancelled: 'user-skipped',
};

/**
 * The first match wins, so live facts come before the lists of the finished, and those before the
 * reason for skipping. An integration with no phase, list entry, reason or place in the queue ends
 * as 'idle' unless its own run is active.
 */
function getRunAllItemState({ instanceId, runAll, browser, status }: ItemSources): RunAllItemState {
  const phase = runAll.activePhases[instanceId];
  const tab = browser.tabs.find(({ id }) => id === instanceId);
  // Without a tab that waits, phase and run status must both be 'start-auth'; the phase alone
  // gives 'checking' further down.
  if ((tab && isWaitingForSignIn(tab)) || (phase === 'start-auth' && status === 'start-auth')) return 'signing-in';
  // Has to precede the phase, or one that asks in the middle of scraping would read as
  // 'collecting'.
  if (status === 'needs-dynamic-configuration') return 'needs-answer';
  if (phase) return phase === 'scrape' ? 'collecting' : 'checking';
  if (runAll.completed.includes(instanceId)) return 'completed';
  if (runAll.failed.includes(instanceId)) return 'failed';
  const reason = runAll.skipReasons[instanceId];
  const isActive = activeRunStatuses.has(status);
  // The reason outlives the earlier run, so the end of that run is looked up instead: status
  // 'error' gives 'failed', and a status missing from the table gives 'idle'.
  if (reason === 'already-running' && !isActive) return endsOfOwnRun[status] ?? 'idle';
  if (reason) return reason;
  if (!runAll.queue.includes(instanceId)) return isActive ? 'already-running' : 'idle';
  // Reached only by ids in the queue. A batch item still queued for its start-auth phase tells
  // waiting for a sign-in from waiting for a turn.
  const isWaiting = browser.batches.some(({ items }) =>
    items.some((item) => item.instanceId === instanceId && item.status === 'queued' && item.phase === 'start-auth'),
  );
  return isWaiting ? 'waiting-sign-in' : 'queued';
}

export const runAllItemStateAtom = perInstance((instanceId) =>
  atom((get) =>
    getRunAllItemState({
      instanceId,
      runAll: get(runAllStateOfAtom(instanceId)),
      browser: get(browserSnapshotAtom),
      status: get(runStatusAtom(instanceId)),
    }),
  ),
);

interface ItemLook {
  label: LabelKey;
  lane: RunAllLane;
  tone: StatusTone;
  /** Something is going on. */
  pulse?: boolean;
}

const skipped = (label: LabelKey): ItemLook => ({ label, lane: 'skipped', tone: 'muted' });

/**
 * The Record type demands an entry for every state, so a new skip reason does not compile until it
 * has a look.
 */
const looks: Readonly<Record<RunAllItemState, ItemLook>> = {
  'signing-in': { label: 'runall.statusSignIn', lane: 'needs-you', tone: 'amber', pulse: true },
  'waiting-sign-in': { label: 'runall.statusWaitingSignIn', lane: 'needs-you', tone: 'amber' },
  'needs-answer': { label: 'browser.phaseNeedsInput', lane: 'needs-you', tone: 'amber', pulse: true },
  checking: { label: 'runall.statusChecking', lane: 'running', tone: 'green', pulse: true },
  collecting: { label: 'runall.statusCollecting', lane: 'running', tone: 'green', pulse: true },
  queued: { label: 'runall.statusQueued', lane: 'up-next', tone: 'muted' },
  completed: { label: 'runall.statusNoNew', lane: 'done', tone: 'green' },
  failed: { label: 'runall.statusFailed', lane: 'done', tone: 'red' },
  idle: skipped('runall.statusNotInRun'),
  'recent-success': skipped('runall.reasonUpToDate'),
  'needs-config': skipped('runall.reasonNeedsSetup'),
  'needs-auth': skipped('runall.reasonNeedsSignIn'),
  'already-running': skipped('runall.reasonAlreadyRunning'),
  unavailable: skipped('runall.reasonUnavailable'),
  'sign-in-skipped': skipped('runall.reasonSignInSkipped'),
  'user-skipped': skipped('runall.reasonSkipped'),
};

export const runAllLane = (state: RunAllItemState): RunAllLane => looks[state].lane;

/**
 * Turns a missing pulse into false, so callers get a plain boolean.
 */
export const runAllItemTone = (state: RunAllItemState): { tone: StatusTone; pulse: boolean } => ({
  tone: looks[state].tone,
  pulse: looks[state].pulse ?? false,
});

/** `count` is that of the documents found so far. */
export function runAllItemStateLabel(state: RunAllItemState, count: number, t: Translate): string {
  // A count of 3 puts the number into the label for these two states. At zero the table's label
  // holds, which for 'completed' says that nothing new came.
  if (count > 0 && state === 'collecting') return t('runall.statusCollectingCount', { count });
  if (count > 0 && state === 'completed') return t('runall.statusNewCount', { count });
  return t(looks[state].label);
}
