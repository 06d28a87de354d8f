import {
  type BrowserTab,
  type BrowserTabPhase,
  type CollectionBrowserSnapshot,
  isEndedPhase,
} from '#main/browser/shared/browser-snapshot.ts';
import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import type { PluginRunState, PluginRunStatus } from '#main/plugin-format/run-state.ts';

export interface ManagedTab extends BrowserTab {
  /** The user sees it in the tab strip. Once set, it stays so. */
  readonly listed: boolean;
}

/** What the user sees of it is a snapshot. */
export interface CollectionBrowserState extends Omit<CollectionBrowserSnapshot, 'tabs'> {
  /** In the order of their creation. */
  readonly tabs: readonly ManagedTab[];
}

const phases: Partial<Record<PluginRunStatus, BrowserTabPhase>> = {
  'check-auth': 'checking',
  'start-auth': 'signing-in',
  authed: 'signed-in',
  'get-config-options': 'loading-options',
  'needs-dynamic-configuration': 'needs-input',
  scraping: 'collecting',
  paused: 'paused',
  success: 'finished',
  'needs-auth': 'needs-sign-in',
  error: 'failed',
  cancelled: 'cancelled',
};

/** What a tab shows of its run. Nothing for how the run before ended, which is still known when the next one starts. */
export function readRunState(
  state: PluginRunState,
  current: BrowserTabPhase,
): Pick<BrowserTab, 'phase' | 'documentsFound' | 'error'> | undefined {
  const { status, error, heal, runContext } = state;
  // The agent has repaired it, and the next run begins in a moment.
  if (status === 'error' && heal?.status === 'fixed' && runContext?.isFollowed) return undefined;
  // Statuses outside of a run say nothing about it.
  const phase = phases[status] ?? current;
  if (current === 'starting' && isEndedPhase(phase)) return undefined;
  return {
    phase,
    documentsFound: countNewDocuments(state),
    error: status === 'error' ? (error ?? undefined) : undefined,
  };
}

type Tabs = readonly ManagedTab[];

const isWaiting = ({ attention }: ManagedTab) => attention !== undefined && !attention.snoozed;

/** The oldest request that the user has not put off. */
export function firstAttentionTab(
  tabs: Tabs,
  { includeSnoozed = false, except }: { includeSnoozed?: boolean; except?: string } = {},
): ManagedTab | undefined {
  return tabs
    .filter((tab) => (includeSnoozed ? tab.attention !== undefined : isWaiting(tab)))
    .toSorted((one, other) => (one.attention?.requestedAt ?? 0) - (other.attention?.requestedAt ?? 0))
    .find(({ id }) => id !== except);
}

const findSelected = ({ tabs, selectedTabId }: CollectionBrowserState) => tabs.find(({ id }) => id === selectedTabId);

/** What a new request changes on the screen. A quiet one never takes it from another tab. */
export function decideAttention(
  state: CollectionBrowserState,
  tabId: string,
  isQuiet: boolean,
): { select?: string; reveal: boolean } {
  const selected = findSelected(state);
  if (isQuiet) return { select: selected?.listed ? undefined : tabId, reveal: false };
  if (!state.visible) return { select: firstAttentionTab(state.tabs)?.id ?? tabId, reveal: true };
  // The earlier request keeps the screen.
  if (selected && selected.id !== tabId && isWaiting(selected)) return { reveal: false };
  return { select: tabId, reveal: false };
}

/** What follows when a tab needs the user no longer. */
export function decideResolvedAttention(
  state: CollectionBrowserState,
  tabId: string,
): { select: string } | 'keep' | 'hide' | undefined {
  if (!state.visible || state.selectedTabId !== tabId) return undefined;
  const next = firstAttentionTab(state.tabs, { except: tabId });
  if (next) return { select: next.id };
  if (findSelected(state)?.retained) return 'keep';
  return state.revealedBy === 'attention' ? 'hide' : undefined;
}

/** The tab that the user most likely wants to see when the browser opens. */
export function tabToShow(state: CollectionBrowserState, wanted?: string): ManagedTab | undefined {
  const listed = state.tabs.filter((tab) => tab.listed);
  const selected = listed.find(({ id }) => id === state.selectedTabId);
  return (
    listed.find(({ id }) => id === wanted) ??
    (selected?.attention && selected) ??
    firstAttentionTab(listed, { includeSnoozed: true }) ??
    selected ??
    listed.find(({ running }) => running) ??
    listed[0]
  );
}

export function selectionAfterClose({ tabs, selectedTabId }: CollectionBrowserState, closing: string) {
  if (selectedTabId !== closing) return selectedTabId;
  const waiting = firstAttentionTab(tabs, { except: closing });
  if (waiting) return waiting.id;
  const listed = tabs.filter((tab) => tab.listed);
  const index = listed.findIndex(({ id }) => id === closing);
  return (listed[index + 1] ?? listed[index - 1])?.id;
}

const endedItems = new Set(['completed', 'failed', 'skipped']);

/** Whether a tab without a run stays open. */
export function shouldKeepTab({ visible, selectedTabId, batches }: CollectionBrowserState, tab: ManagedTab): boolean {
  if (tab.running || tab.retained || (visible && selectedTabId === tab.id)) return true;
  return batches.some(({ items }) =>
    items.some(({ instanceId, status }) => instanceId === tab.id && !endedItems.has(status)),
  );
}
