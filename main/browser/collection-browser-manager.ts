import { BrowserStateStore } from '#main/browser/browser-state-store.ts';
import type { AttentionReason, TabRequest } from '#main/browser/browser-window.ts';
import { type BrowserTabRuntime, openBrowserTab } from '#main/browser/open-browser-tab.ts';
import {
  type AgentNotice,
  type BrowserBatchItem,
  type BrowserNavigation,
  type CollectionBrowserSnapshot,
  isEndedPhase,
} from '#main/browser/shared/browser-snapshot.ts';
import { applyUserAgentOverride } from '#main/browser/sign-in-user-agent.ts';
import type { BrowserTabHandle } from '#main/browser/tab-broker.ts';
import {
  type CollectionBrowserState,
  decideAttention,
  decideResolvedAttention,
  firstAttentionTab,
  type ManagedTab,
  readRunState,
  selectionAfterClose,
  shouldKeepTab,
  tabToShow,
} from '#main/browser/tab-policies.ts';
import type { WindowTabPresenter } from '#main/browser/window-tab-presenter.ts';
import type { PluginRunStates } from '#main/plugins/shared/run-state-changes.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { TabSession } from '#shell/tab-session.ts';
import type { Tab } from '#shell/tab.ts';

/** What the manager needs of the desktop around it. */
export interface BrowserSurroundings {
  /** Where the tabs are shown while no page of the main window has a place for them. */
  readonly window: Pick<WindowTabPresenter, 'isFocused' | 'reveal' | 'conceal'>;
  openSession(contextId: string): TabSession;
  showPopup(popup: Tab): void;
  toggleDevTools(tab: Tab): void;
  /** One of the program's windows has the focus. */
  isAppActive(): boolean;
  /** Tells the user about a tab while another program has the focus. */
  requestUserAttention(tab: ManagedTab): void;
  focusMainWindow(): void;
}

const idleCloseMs = 1500;
const autoHideMs = 900;

/**
 * Owns the tabs in which integrations run, and decides which of them the user sees and when.
 *
 * Runs work in their tabs unseen. The browser opens when the user opens it or when a run asks for the user, and hides
 * again by itself only if it had opened by itself.
 */
export class CollectionBrowserManager {
  private readonly store = new BrowserStateStore();
  readonly events = this.store.events;
  private readonly surroundings: BrowserSurroundings;
  private readonly runtimes = new Map<string, BrowserTabRuntime>();
  private autoHideTimer: NodeJS.Timeout | undefined;
  private disposed = false;
  /** The browser opens as soon as the user comes back to the program. */
  private revealWhenActive = false;
  /** Of all tabs in a batch only the first that needs the user may come forward. */
  private batchAttentionShown = false;
  private surfaceClaims = 0;

  constructor(surroundings: BrowserSurroundings) {
    this.surroundings = surroundings;
  }

  get selectedPage(): Tab | undefined {
    return this.runtimes.get(this.state.selectedTabId ?? '')?.handle.tab;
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
    if (!kept || userAgentOverride !== undefined) applyUserAgentOverride(runtime.handle.session, userAgentOverride);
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
    this.releaseAttention(tabId);
    this.scheduleIdleCheck();
  }

  retainTab(tabId: string): void {
    this.store.updateTab(tabId, { retained: true, listed: true });
  }

  requestAttention(tabId: string, reason: AttentionReason): void {
    const attention = this.store.findTab(tabId)?.attention;
    if (!this.store.findTab(tabId) || (attention?.reason === reason && !attention.snoozed)) return;
    this.store.updateTab(tabId, { listed: true, attention: { reason, requestedAt: Date.now(), snoozed: false } });

    const isOfBatch = this.isBatchItem(tabId);
    const { select, reveal } = decideAttention(this.state, tabId, isOfBatch && this.batchAttentionShown);
    if (isOfBatch) this.batchAttentionShown = true;
    if (select) this.store.select(select);
    if (!reveal) this.cancelAutoHide();
    // A batch never opens the window by itself.
    else if (isOfBatch && this.state.mode === 'window') this.requestUserAttention(tabId);
    else this.revealForAttention();
  }

  releaseAttention(tabId: string): void {
    if (!this.store.findTab(tabId)?.attention) return;
    this.store.updateTab(tabId, { attention: undefined });
    const decision = decideResolvedAttention(this.state, tabId);
    if (decision === 'hide') this.scheduleAutoHide();
    else if (decision === 'keep') {
      this.cancelAutoHide();
      this.store.change({ revealedBy: 'user' });
    } else if (decision) {
      this.store.select(decision.select);
      this.keepPageFocused();
    }
  }

  setAgentNotice(tabId: string, agentNotice?: AgentNotice): void {
    this.store.updateTab(tabId, { agentNotice });
  }

  show({ tabId, focus = true }: { tabId?: string; focus?: boolean } = {}):
    | { success: true }
    | { success: false; reason: 'tab-not-found' } {
    const tab = tabToShow(this.state, tabId);
    const isMissing = tabId === undefined ? !tab && this.state.mode === 'window' : tab?.id !== tabId;
    if (isMissing) return { success: false, reason: 'tab-not-found' };
    this.cancelAutoHide();
    this.revealWhenActive = false;
    if (tab) this.store.select(tab.id);
    this.store.change({ visible: true, revealedBy: 'user' });
    this.store.snoozeAttention(false);
    this.reveal(focus);
    this.scheduleIdleCheck();
    return { success: true };
  }

  hide(): void {
    this.cancelAutoHide();
    this.revealWhenActive = false;
    this.store.snoozeAttention(true);
    this.conceal();
  }

  toggle(): void {
    if (this.state.visible) this.hide();
    else this.show();
  }

  selectTab(tabId: string): void {
    if (!this.store.findTab(tabId)?.listed) return;
    this.cancelAutoHide();
    this.store.select(tabId);
    if (this.state.visible) this.store.change({ revealedBy: 'user' });
    this.keepPageFocused();
    this.scheduleIdleCheck();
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

  /** The program that waits for it takes the request back. */
  confirmSignIn(tabId: string): void {
    if (this.store.findTab(tabId)?.attention?.reason !== 'sign-in') return;
    this.runtimes.get(tabId)?.handle.window.emitSignInConfirmed();
    this.events.emit('sign-in-confirmed', tabId);
  }

  reportIssue(tabId: string): void {
    this.focusMainWindow();
    this.events.emit('report-issue', tabId);
  }

  focusMainWindow(): void {
    this.surroundings.focusMainWindow();
  }

  hasPendingAttention(): boolean {
    return this.state.tabs.some(({ attention }) => attention);
  }

  /** While at least one page has a place for them, the tabs are shown inside the main window. */
  claimEmbeddedSurface(): void {
    this.surfaceClaims++;
    this.switchMode('embedded');
  }

  releaseEmbeddedSurface(): void {
    this.surfaceClaims = Math.max(0, this.surfaceClaims - 1);
    if (this.surfaceClaims === 0) this.switchMode('window');
  }

  /** What its page claims ends with the page. */
  followMainWindow(window: AppWindow): void {
    const reset = () => {
      this.surfaceClaims = 0;
      this.switchMode('window');
    };
    window.on('ready', reset).once('closed', reset);
  }

  setBatch(items: readonly BrowserBatchItem[]): void {
    this.batchAttentionShown = false;
    this.changeBatch(true, items);
  }

  updateBatchItem(instanceId: string, status: BrowserBatchItem['status'], phase?: BrowserBatchItem['phase']): void {
    const { active, items } = this.state.batch;
    this.changeBatch(
      active,
      items.map((item) => (item.instanceId === instanceId ? { ...item, status, phase } : item)),
    );
  }

  finishBatch(): void {
    this.batchAttentionShown = false;
    this.changeBatch(false, this.state.batch.items);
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
      if (isEndedPhase(progress.phase) && tab.attention?.reason === 'sign-in') this.releaseAttention(tab.id);
    }
  }

  /** One of the program's windows got the focus. */
  onAppFocus(): void {
    if (!this.revealWhenActive) return;
    this.revealWhenActive = false;
    const waiting = firstAttentionTab(this.state.tabs);
    if (!waiting || this.state.visible) return;
    this.store.select(waiting.id);
    this.revealForAttention({ isActive: true });
  }

  /** Closes all tabs; new ones are refused from then on. */
  shutdown(): void {
    this.disposed = true;
    this.cancelAutoHide();
    for (const id of this.runtimes.keys()) this.destroyTab(id);
    this.cancelAutoHide();
    this.surroundings.window.conceal();
  }

  private get state(): CollectionBrowserState {
    return this.store.current;
  }

  private isBatchItem(tabId: string): boolean {
    const { active, items } = this.state.batch;
    return active && items.some(({ instanceId }) => instanceId === tabId);
  }

  /** Inside the main window the page with a place for the tab shows it as soon as the browser counts as visible. */
  private reveal(focus: boolean): void {
    if (this.state.mode === 'window') this.surroundings.window.reveal({ focus });
    else if (focus) this.focusMainWindow();
    if (focus) this.selectedPage?.focus();
  }

  /** After another tab came forward the user can go on typing. */
  private keepPageFocused(): void {
    const isFocused =
      this.surroundings.window.isFocused || [...this.runtimes.values()].some(({ handle }) => handle.tab.isFocused);
    if (isFocused) this.selectedPage?.focus();
  }

  private createTab(request: TabRequest): BrowserTabRuntime {
    const { uniqueId: id, title = '', homepage } = request;
    const runtime = openBrowserTab(request, this.surroundings.openSession(request.contextId), {
      show: (reason = 'watch') => this.requestAttention(id, reason),
      hide: () => this.releaseAttention(id),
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
    this.hideIfDone(hadAttention);
    this.scheduleIdleCheck();
  }

  /** After a tab was closed. */
  private hideIfDone(hadAttention: boolean): void {
    const { mode, visible, revealedBy, tabs } = this.state;
    if (!visible) return;
    const isEmpty = !tabs.some(({ listed }) => listed);
    if (isEmpty && mode === 'window') this.hide();
    else if (revealedBy === 'attention' && (isEmpty || (hadAttention && !firstAttentionTab(tabs)))) {
      this.scheduleAutoHide();
    }
  }

  /** Closes the tabs that nobody needs, a moment later: the next run may take them over. */
  private scheduleIdleCheck(): void {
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

  private conceal(): void {
    this.store.change({ visible: false, revealedBy: undefined });
    this.surroundings.window.conceal();
    this.scheduleIdleCheck();
  }

  private revealForAttention({ isActive = this.surroundings.isAppActive() } = {}): void {
    this.cancelAutoHide();
    const { mode, revealedBy = 'attention', selectedTabId = '' } = this.state;
    if (!isActive) {
      this.requestUserAttention(selectedTabId);
      // A window that opens over another program's would take its place on the screen.
      this.revealWhenActive = mode === 'window';
      if (this.revealWhenActive) return;
    }
    this.store.change({ visible: true, revealedBy });
    this.reveal(false);
  }

  private requestUserAttention(tabId: string): void {
    const tab = this.store.findTab(tabId);
    if (tab && !this.surroundings.isAppActive()) this.surroundings.requestUserAttention(tab);
  }

  private scheduleAutoHide(): void {
    this.cancelAutoHide();
    this.autoHideTimer = setTimeout(() => {
      const { visible, revealedBy, tabs } = this.state;
      if (visible && revealedBy === 'attention' && !firstAttentionTab(tabs)) this.conceal();
    }, autoHideMs);
  }

  private cancelAutoHide(): void {
    clearTimeout(this.autoHideTimer);
  }

  /** Hides the browser in its old place, and opens it in the new one if a tab waits for the user. */
  private switchMode(mode: CollectionBrowserState['mode']): void {
    if (mode === this.state.mode) return;
    this.cancelAutoHide();
    this.surroundings.window.conceal();
    this.store.change({ mode, visible: false, revealedBy: undefined });
    if (mode === 'embedded') {
      const waiting = firstAttentionTab(this.state.tabs, { includeSnoozed: true });
      if (waiting) {
        this.store.select(waiting.id);
        this.store.change({ visible: true, revealedBy: 'attention' });
        this.store.snoozeAttention(false);
      }
    } else {
      const waiting = firstAttentionTab(this.state.tabs.filter(({ id }) => !this.isBatchItem(id)));
      if (waiting) {
        this.store.select(waiting.id);
        this.revealForAttention();
      }
    }
    this.scheduleIdleCheck();
  }

  private changeBatch(active: boolean, items: readonly BrowserBatchItem[]): void {
    this.store.change({ batch: { active, items } });
    this.scheduleIdleCheck();
  }
}
