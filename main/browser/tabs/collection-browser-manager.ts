import {
  type AgentNotice,
  type BrowserBatch,
  type BrowserBatchItem,
  type BrowserNavigation,
  type CollectionBrowserSnapshot,
  isEndedPhase,
} from '#main/browser/shared/browser-snapshot.ts';
import { BrowserStateStore } from '#main/browser/tabs/browser-state-store.ts';
import { BrowserVisibility, type VisibilitySurroundings } from '#main/browser/tabs/browser-visibility.ts';
import { findSession, type OpenSession } from '#main/browser/tabs/find-session.ts';
import { type BrowserTabRuntime, openBrowserTab } from '#main/browser/tabs/open-browser-tab.ts';
import { showsSignInForm } from '#main/browser/tabs/shows-sign-in-form.ts';
import { applyUserAgentOverride } from '#main/browser/tabs/sign-in-user-agent.ts';
import type { BrowserTabHandle, TabRequest } from '#main/browser/tabs/tab-broker.ts';
import {
  type CollectionBrowserState,
  type ManagedTab,
  readRunState,
  selectionAfterClose,
  shouldKeepTab,
} from '#main/browser/tabs/tab-policies.ts';
import type { PluginRunStates } from '#main/plugin-format/run-state-changes.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** What the manager needs of the desktop around it. */
interface BrowserSurroundings extends VisibilitySurroundings {
  openSession: OpenSession;
  showPopup(popup: Tab): void;
  toggleDevTools(tab: Tab): void;
}

const idleCloseMs = 1500;

/** Owns the tabs in which integrations run. */
export class CollectionBrowserManager {
  private readonly store = new BrowserStateStore(() => this.closeIdleTabs());
  readonly events = this.store.events;
  private readonly surroundings: BrowserSurroundings;
  private readonly runtimes = new Map<string, BrowserTabRuntime>();
  readonly visibility: BrowserVisibility;
  private disposed = false;

  constructor(surroundings: BrowserSurroundings) {
    this.surroundings = surroundings;
    this.visibility = new BrowserVisibility(this.store, surroundings, this.runtimes);
  }

  get snapshot(): CollectionBrowserSnapshot {
    return this.store.snapshot;
  }

  /** The tab of an integration, new or as its last run left it. Each call needs a release. */
  acquireTab(request: TabRequest): BrowserTabHandle {
    if (this.disposed) throw new Error('The collection browser has shut down');
    const { uniqueId: id, contextId, title, homepage } = request;
    const existing = this.runtimes.get(id);
    if (existing && (existing.contextId !== contextId || existing.handle.tab.isClosed)) this.destroyTab(id);

    const kept = this.runtimes.get(id);
    const runtime = kept ?? this.createTab(request);
    clearTimeout(runtime.closeTimer);
    runtime.closeTimer = undefined;
    const { userAgentOverride } = request;
    // A single step that a developer tries names none, and finds the page as its run left it.
    if (!kept || userAgentOverride !== undefined) applyUserAgentOverride(runtime.handle.tab, userAgentOverride);
    if (runtime.holders === 0) {
      this.store.updateTab(id, { retained: false, phase: 'starting', error: undefined });
      runtime.seenRunState = undefined;
    }
    runtime.holders++;
    this.store.updateTab(id, { running: true, ...(title !== undefined && { title }), ...(homepage && { homepage }) });
    return runtime.handle;
  }

  /** Ignores the handle of a tab that another one has replaced. */
  releaseTab(tabId: string, handle: BrowserTabHandle): void {
    const runtime = this.runtimes.get(tabId);
    if (runtime?.handle !== handle || runtime.holders === 0) return;
    runtime.holders--;
    if (runtime.holders > 0) return;
    this.store.updateTab(tabId, { running: false });
    this.visibility.releaseAttention(tabId);
  }

  retainTab(tabId: string): void {
    this.store.updateTab(tabId, { retained: true, listed: true });
  }

  setAgentNotice(tabId: string, agentNotice?: AgentNotice): void {
    this.store.updateTab(tabId, { agentNotice });
  }

  /** Also stops the run in it. */
  closeTab(tabId: string): void {
    if (this.store.findTab(tabId)?.running) this.events.emit('stop-instance', tabId);
    this.destroyTab(tabId);
  }

  /** An address without a scheme is taken as one of the web. */
  navigate(tabId: string, action: BrowserNavigation, address = ''): void {
    const tab = this.runtimes.get(tabId)?.handle.tab;
    if (!tab) return;
    if (action !== 'url') {
      tab[action]();
      return;
    }
    const url = address.trim();
    if (!url) return;
    const hasScheme = /^[a-z][a-z\d+.-]*:/i.test(url);
    // The page itself shows what went wrong.
    tab.load(hasScheme ? url : `https://${url}`).catch(() => undefined);
  }

  toggleDevTools(tabId: string): void {
    const runtime = this.runtimes.get(tabId);
    if (runtime) this.surroundings.toggleDevTools(runtime.handle.tab);
  }

  /**
   * The program that waits for it takes the request back. While the page shows a sign-in form, the first press only tells
   * of it; some pages keep such a form for ever.
   */
  async confirmSignIn(tabId: string): Promise<void> {
    const handle = this.runtimes.get(tabId)?.handle;
    const isDoubted = this.store.findTab(tabId)?.attention?.isDoubted === true;
    const hasForm = !isDoubted && handle !== undefined && (await showsSignInForm(handle.tab));
    const attention = this.store.findTab(tabId)?.attention;
    if (attention?.reason !== 'sign-in') return;
    if (hasForm) {
      this.store.updateTab(tabId, { attention: { ...attention, isDoubted: true } });
      return;
    }
    handle?.window.emitSignInConfirmed();
    this.events.emit('sign-in-confirmed', tabId);
  }

  reportIssue(tabId: string): void {
    this.surroundings.focusMainWindow();
    this.events.emit('report-issue', tabId);
  }

  answerQuestion(tabId: string): void {
    this.surroundings.focusMainWindow();
    this.events.emit('answer-question', tabId);
  }

  setBatch(batch: BrowserBatch): void {
    this.finishBatch(batch.orgId);
    this.store.change({ batches: [...this.state.batches, batch] });
  }

  updateBatchItem(instanceId: string, status: BrowserBatchItem['status'], phase?: BrowserBatchItem['phase']): void {
    const change = (item: BrowserBatchItem) => (item.instanceId === instanceId ? { ...item, status, phase } : item);
    this.store.change({
      batches: this.state.batches.map((batch) => ({ ...batch, items: batch.items.map(change) })),
    });
  }

  finishBatch(orgId: string): void {
    this.visibility.forgetBatch(orgId);
    this.store.change({ batches: this.state.batches.filter((batch) => batch.orgId !== orgId) });
  }

  onPluginStatus(runStates: PluginRunStates): void {
    for (const tab of this.state.tabs) {
      const runState = runStates[tab.id];
      const runtime = this.runtimes.get(tab.id);
      // Every change of one run comes with the states of all others.
      if (!runState || !runtime || runtime.seenRunState === runState) continue;
      runtime.seenRunState = runState;
      const progress = readRunState(runState, tab.phase);
      if (!progress) continue;
      this.store.updateTab(tab.id, progress);
      if (isEndedPhase(progress.phase) && tab.attention?.reason === 'sign-in') this.visibility.releaseAttention(tab.id);
    }
  }

  /** Closes all tabs; new ones are refused from then on. */
  shutdown(): void {
    this.disposed = true;
    for (const id of this.runtimes.keys()) this.destroyTab(id);
    this.visibility.end();
  }

  private get state(): CollectionBrowserState {
    return this.store.current;
  }

  private createTab(request: TabRequest): BrowserTabRuntime {
    const { uniqueId: id, title = '', homepage } = request;
    const runtime = openBrowserTab(request, findSession(this.surroundings.openSession, request), {
      show: (reason = 'watch') => this.visibility.requestAttention(id, reason),
      hide: () => this.visibility.releaseAttention(id),
      // Another tab may have taken its place.
      close: () => {
        if (this.runtimes.get(id) === runtime) this.destroyTab(id);
      },
      change: (part) => {
        if (this.runtimes.get(id) !== runtime) return;
        const hasAddress = /^https?:/i.test(part.url ?? '') && this.store.findTab(id)?.title;
        this.store.updateTab(id, hasAddress ? { ...part, listed: true } : part);
      },
      showPopup: (popup) => this.surroundings.showPopup(popup),
    });
    this.runtimes.set(id, runtime);
    const tab: ManagedTab = {
      id,
      pageId: runtime.handle.tab.id,
      title,
      homepage,
      url: '',
      isSecure: false,
      loading: false,
      canGoBack: false,
      canGoForward: false,
      phase: 'starting',
      documentsFound: 0,
      running: false,
      retained: false,
      listed: false,
    };
    this.store.change({ tabs: [...this.state.tabs, tab] });
    return runtime;
  }

  private destroyTab(id: string): void {
    const runtime = this.runtimes.get(id);
    if (!runtime) return;
    clearTimeout(runtime.closeTimer);
    runtime.handle.window.emitClose();
    const hadAttention = this.store.findTab(id)?.attention !== undefined;
    const selectedTabId = selectionAfterClose(this.state, id);
    this.runtimes.delete(id);
    runtime.handle.tab.close().catch(() => undefined);
    this.store.change({ selectedTabId, tabs: this.state.tabs.filter((tab) => tab.id !== id) });
    runtime.handle.window.emitClosed();
    this.visibility.tabClosed(hadAttention);
  }

  /** Closes the tabs that nobody needs, a moment later: the next run may take them over. */
  private closeIdleTabs(): void {
    const isIdle = (id: string, { holders }: BrowserTabRuntime) => {
      const tab = this.store.findTab(id);
      return holders === 0 && tab !== undefined && !shouldKeepTab(this.state, tab);
    };
    for (const [id, runtime] of this.runtimes) {
      if (isIdle(id, runtime)) {
        runtime.closeTimer ??= setTimeout(() => {
          runtime.closeTimer = undefined;
          if (isIdle(id, runtime)) this.destroyTab(id);
        }, idleCloseMs);
      } else {
        clearTimeout(runtime.closeTimer);
        runtime.closeTimer = undefined;
      }
    }
  }
}
