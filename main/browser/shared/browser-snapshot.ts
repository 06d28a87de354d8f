/** How far the run in a tab has come. The last four end it. */
export type BrowserTabPhase =
  | 'starting'
  | 'checking'
  | 'signing-in'
  | 'signed-in'
  | 'loading-options'
  | 'needs-input'
  | 'collecting'
  | 'paused'
  | 'finished'
  | 'needs-sign-in'
  | 'failed'
  | 'cancelled';

/** A tab asks the user to look at it or to sign in. */
interface TabAttention {
  reason: 'watch' | 'sign-in';
  /** Milliseconds since the epoch. */
  requestedAt: number;
  /** The user hid the browser while the request was pending. */
  snoozed: boolean;
  /** The user says that they have signed in, but the page still shows a form for it. */
  isDoubted?: boolean;
}

/** What the self-heal agent is doing in a tab. */
export interface AgentNotice {
  kind: 'sign-in' | 'working';
  /** Display name of the site. */
  site: string;
}

/** A tab as the user sees it. Its id is the id of the integration that runs in it. */
export interface BrowserTab {
  id: string;
  /** By this id a canvas shows the tab's page. */
  pageId: string;
  title: string;
  homepage?: string;
  url: string;
  /** The page's connection is encrypted and its certificate in order. */
  isSecure: boolean;
  pageTitle?: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
  phase: BrowserTabPhase;
  documentsFound: number;
  running: boolean;
  /** Stays open after its run has ended. */
  retained: boolean;
  attention?: TabAttention;
  agentNotice?: AgentNotice;
  error?: string;
}

export interface BrowserBatchItem {
  instanceId: string;
  label: string;
  status: 'queued' | 'checking' | 'ready' | 'active' | 'scraping' | 'completed' | 'failed' | 'skipped';
  phase?: 'check-auth' | 'start-auth' | 'scrape';
}

/** A run of all integrations of an organization, while it goes on. */
export interface BrowserBatch {
  orgId: string;
  batchRunId: string;
  items: readonly BrowserBatchItem[];
}

/** Everything that pages know of the collection browser. The main process sends a new one after each change. */
export interface CollectionBrowserSnapshot {
  /** In a window of its own, or inside the main window. */
  mode: 'window' | 'embedded';
  visible: boolean;
  /** Absent while hidden. */
  revealedBy?: 'user' | 'attention';
  selectedTabId?: string;
  tabs: readonly BrowserTab[];
  batches: readonly BrowserBatch[];
}

/** What a page assumes until the first snapshot arrives. */
export const emptyBrowserSnapshot: CollectionBrowserSnapshot = {
  mode: 'window',
  visible: false,
  tabs: [],
  batches: [],
};

export type BrowserNavigation = 'back' | 'forward' | 'reload' | 'stop' | 'url';

const endedPhases: ReadonlySet<BrowserTabPhase> = new Set(['finished', 'failed', 'needs-sign-in', 'cancelled']);

export function isEndedPhase(phase: BrowserTabPhase): boolean {
  return endedPhases.has(phase);
}

/** The bar between toolbar and page tells how a run ended and what it needs of the user. */
export function showsInfoBar(tab: BrowserTab | undefined): boolean {
  if (!tab) return false;
  return (
    Boolean(tab.agentNotice ?? tab.attention?.isDoubted) ||
    tab.phase === 'needs-input' ||
    (!tab.running && isEndedPhase(tab.phase))
  );
}
