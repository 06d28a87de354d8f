import type { LabelKey, Translate } from '#i18n/translations.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { deriveHealState, type HealState } from '#renderer/integrations/heal/heal-states.ts';
import { isPluginRunBusy } from '#renderer/integrations/runs/run-status.ts';

/** One run as the dock follows it. */
export interface ActivityEntry {
  readonly instance: PluginInstance;
  /** Absent while it has not run yet, or waits for its turn. */
  readonly state: PluginRunState | undefined;
  readonly kind: ActivityKind;
  /** Of the run of all integrations that it belongs to, else of the run: by it the user puts it away. */
  readonly dismissKey: string;
}

/** What the agent has to do with it. */
export type ActivityKind =
  | { readonly type: 'none' }
  | { readonly type: 'creating' }
  | { readonly type: 'needs-help'; readonly summary?: string | undefined }
  | { readonly type: 'healing'; readonly attempt: number; readonly max: number };

const noAgent: ActivityKind = { type: 'none' };

export function getActivityKind(state: PluginRunState | undefined, stored: HealState | undefined): ActivityKind {
  const heal = deriveHealState(stored, state);
  const waitsForSignIn = state?.status === 'start-auth';
  if (heal?.status === 'creating') return waitsForSignIn ? noAgent : { type: 'creating' };
  if (heal?.status === 'needs-user') {
    return state?.status === 'error' ? { type: 'needs-help', summary: heal.summary } : noAgent;
  }
  if (heal?.status !== 'running') return noAgent;
  if (waitsForSignIn && state.heal?.status === 'needs-user') return { type: 'needs-help', summary: state.heal.summary };
  return { type: 'healing', attempt: heal.attempt, max: heal.maxAttempts };
}

const statusOf = ({ state }: ActivityEntry) => state?.status ?? 'ready';
const isSigningIn = (entry: ActivityEntry) => statusOf(entry) === 'start-auth';
export const isAsking = (entry: ActivityEntry) => statusOf(entry) === 'needs-dynamic-configuration';

/** Between two attempts of a repair the run before has failed, and the next one has not begun. */
export const isBusy = (entry: ActivityEntry): boolean =>
  isPluginRunBusy(statusOf(entry)) || entry.kind.type === 'healing';
/** Also a run that came to its end, but got none of the new documents. */
export const hasFailed = (state: PluginRunState | undefined): boolean =>
  state?.status === 'error' ||
  state?.status === 'needs-auth' ||
  (state?.status === 'success' && state.documentResult.failed > 0 && countNewDocuments(state) === 0);
export const needsUserAttention = (entry: ActivityEntry): boolean =>
  isSigningIn(entry) || isAsking(entry) || entry.kind.type === 'needs-help';
export const isEntryActive = (entry: ActivityEntry): boolean =>
  statusOf(entry) === 'ready' || isBusy(entry) || isAsking(entry);

/** Who needs the user comes first, then who is at work, waits, and has ended. */
export function entryPriority(entry: ActivityEntry): number {
  if (needsUserAttention(entry)) return 0;
  if (isBusy(entry)) return 1;
  return entry.state ? 3 : 2;
}

export const dockGroupLabels = {
  'needs-you': 'runall.groupNeedsYou',
  active: 'runall.groupRunning',
  done: 'runall.groupDone',
} as const satisfies Record<string, LabelKey>;

export function getDockGroup(entry: ActivityEntry): keyof typeof dockGroupLabels {
  if (needsUserAttention(entry)) return 'needs-you';
  return isEntryActive(entry) ? 'active' : 'done';
}

export interface ActivitySummary {
  total: number;
  running: number;
  failed: number;
  completed: number;
  waiting: number;
  healing: number;
  creating: number;
  queued: number;
  stopped: number;
  newDocs: number;
  waitingForSignIn: ActivityEntry | undefined;
  needsHelp: ActivityEntry | undefined;
  asking: ActivityEntry | undefined;
  isDone: boolean;
  /** All of them at once, before they were through. */
  isStopped: boolean;
}

export function summarizeActivity(
  entries: readonly ActivityEntry[],
  { isRunAll, isStopped }: { isRunAll: boolean; isStopped: boolean },
): ActivitySummary {
  const count = (matches: (entry: ActivityEntry) => boolean) => entries.filter(matches).length;
  const hasKind = (type: ActivityKind['type']) => (entry: ActivityEntry) =>
    !isSigningIn(entry) && entry.kind.type === type;
  const running = count(isBusy);
  return {
    total: entries.length,
    running,
    failed: count((entry) => hasFailed(entry.state) && !isBusy(entry) && entry.kind.type !== 'needs-help'),
    completed: count((entry) => statusOf(entry) === 'success' && !hasFailed(entry.state)),
    waiting: count(isSigningIn),
    healing: count(hasKind('healing')),
    creating: count(hasKind('creating')),
    queued: count((entry) => statusOf(entry) === 'ready'),
    stopped: count((entry) => statusOf(entry) === 'cancelled' && !isBusy(entry)),
    newDocs: entries.reduce((sum, { state }) => sum + countNewDocuments(state), 0),
    waitingForSignIn: entries.find(isSigningIn),
    needsHelp: entries.find(hasKind('needs-help')),
    asking: entries.find(isAsking),
    isDone: !isRunAll && running === 0 && !entries.some(isAsking),
    isStopped,
  };
}

export function dockTitle({ waiting, asking, needsHelp, isDone, isStopped }: ActivitySummary, t: Translate): string {
  if (waiting > 0) return t('browser.indicatorSignIns', { count: waiting });
  if (asking) return t('browser.phaseNeedsInput');
  if (needsHelp) return t('integrations.aiNeedsHelp');
  if (!isDone) return t('integrations.runAllToastTitle');
  return t(isStopped ? 'runall.summaryStopped' : 'integrations.runAllToastDone');
}

export function activitySummaryLabel(summary: ActivitySummary, t: Translate): string {
  const { running, waiting, healing, creating, queued, completed, failed, stopped, newDocs, isDone } = summary;
  const collecting = running - waiting - healing - creating;
  return [
    collecting > 0 && t('integrations.countRunning', { count: collecting }),
    creating > 0 && t('integrations.countCreating', { count: creating }),
    healing > 0 && t('integrations.countHealing', { count: healing }),
    queued > 0 && !isDone && t('integrations.countQueued', { count: queued }),
    completed > 0 && t('integrations.completed', { count: completed }),
    failed > 0 && t('integrations.countFailed', { count: failed }),
    stopped > 0 && t('integrations.countStopped', { count: stopped }),
    newDocs > 0 && t('integrations.newInvoices', { count: newDocs }),
  ]
    .filter(Boolean)
    .join(' · ');
}
