import { atom } from 'jotai';
import type { AppLocale } from '#i18n/locale.ts';
import type { Translate } from '#i18n/translations.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { browserSnapshotAtom, isWaitingForSignIn } from '#renderer/browser/browser-state.ts';
import { installedPluginsAtom } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { perInstance } from '#renderer/integrations/collect/per-instance.ts';
import {
  hasRunFailures,
  isRecentSuccess,
  type RecentRuns,
  recentRunsAtom,
} from '#renderer/integrations/collect/recent-runs.ts';
import { type HealState, healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { pluginRunStatesAtom } from '#renderer/integrations/runs/run-states.ts';
import { getRunStatusLabel, isPluginRunBusy, resolveRunStatus } from '#renderer/integrations/runs/run-status.ts';
import { getRunTime } from '#renderer/integrations/settings/run-history-text.ts';
import { formatRelativeTime } from '#renderer/kit/format-values.ts';
import type { StatusTone } from '#renderer/kit/status-tone.tsx';

/** How an integration is doing, and how its last runs went. */
export interface InstanceStanding {
  readonly status: PluginRunStatus;
  readonly runs: RecentRuns['runs'];
  /** Its run goes on once the user has signed in. */
  readonly isSignInOpen: boolean;
  /** All that tells it has loaded. */
  readonly ready: boolean;
  /** The agent is at it, also between two of its attempts. */
  readonly repair: Extract<HealState, { status: 'running' }> | undefined;
}

const noRuns: RecentRuns['runs'] = [];
const installedByIdAtom = atom((get) => new Map(get(installedPluginsAtom)?.map((entry) => [entry.id, entry])));
export const runStatusAtom = perInstance((id) => atom((get) => get(pluginRunStatesAtom)[id]?.status ?? 'ready'));

const signInAtom = perInstance((id) =>
  atom((get) => get(browserSnapshotAtom).tabs.some((tab) => tab.id === id && isWaitingForSignIn(tab))),
);

export const instanceStandingAtom = perInstance((id) =>
  atom((get): InstanceStanding => {
    const recent = get(recentRunsAtom(id));
    const entry = recent && get(installedByIdAtom).get(recent.pluginId);
    const status = resolveRunStatus(get(runStatusAtom(id)), entry);
    const ready = recent !== undefined && (status === 'not-found' || entry !== undefined);
    const heal = get(healStatesAtom)[id];
    return {
      status,
      runs: recent?.runs ?? noRuns,
      isSignInOpen: get(signInAtom(id)),
      ready,
      repair: heal?.status === 'running' ? heal : undefined,
    };
  }),
);

interface CollectInstanceStatus {
  kind:
    | 'loading'
    | 'running'
    | 'needs-setup'
    | 'needs-sign-in'
    | 'needs-answer'
    | 'failed'
    | 'up-to-date'
    | 'stopped'
    | 'ready';
  label: string;
  /** For narrow places. */
  shortLabel: string;
  tone: StatusTone;
}

/** Also a run of the agent's stands still until the user has signed in or chosen. */
export const isWaitingForUser = (status: PluginRunStatus): boolean =>
  status === 'start-auth' || status === 'needs-dynamic-configuration';

/** What an integration needs, else how it went last. */
export function classifyInstanceStatus(
  { ready, status, runs, repair }: InstanceStanding,
  t: Translate,
  locale: AppLocale,
): CollectInstanceStatus {
  const [latestRun] = runs;
  const describe = (
    kind: CollectInstanceStatus['kind'],
    tone: StatusTone,
    label: string,
    shortLabel = label,
  ): CollectInstanceStatus => ({ kind, tone, label, shortLabel });

  if (!ready) return describe('loading', 'muted', '');
  if (repair && !isWaitingForUser(status)) {
    return describe(
      'running',
      'muted',
      t('integrations.aiHealing', { attempt: repair.attempt, max: repair.maxAttempts }),
    );
  }
  if (status === 'needs-dynamic-configuration') return describe('needs-answer', 'amber', t('browser.phaseNeedsInput'));
  if (isPluginRunBusy(status)) return describe('running', 'muted', getRunStatusLabel(status, t));
  if (status === 'needs-configuration') return describe('needs-setup', 'amber', t('runall.reasonNeedsSetup'));
  if (status === 'needs-auth') return describe('needs-sign-in', 'amber', t('runall.reasonNeedsSignIn'));
  if (status === 'error' || hasRunFailures(latestRun)) {
    return describe('failed', 'red', t('runall.lastRunFailed'), t('runall.statusFailed'));
  }
  if (isRecentSuccess(runs)) return describe('up-to-date', 'green', t('runall.reasonUpToDate'));
  if (latestRun?.result === 'cancelled') {
    return describe('stopped', 'muted', t('runall.lastRunStopped'), t('runall.statusStopped'));
  }
  const date = getRunTime(latestRun);
  if (!date) return describe('ready', 'muted', t('runall.neverRun'));
  const time = formatRelativeTime(date, locale);
  return describe('ready', 'muted', `${t('runall.lastRun')} ${time}`, t('runall.ranAgo', { time }));
}

/** Whether nothing can be collected before the user has done something. */
export const needsUser = ({ ready, status, runs, isSignInOpen, repair }: InstanceStanding): boolean =>
  ready &&
  (isSignInOpen ||
    status === 'needs-dynamic-configuration' ||
    (!repair && (['needs-configuration', 'needs-auth', 'error'].includes(status) || hasRunFailures(runs[0]))));
