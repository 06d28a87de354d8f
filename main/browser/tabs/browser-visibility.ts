import type { BrowserBatch } from '#main/browser/shared/browser-snapshot.ts';
import type { BrowserStateStore } from '#main/browser/tabs/browser-state-store.ts';
import type { BrowserTabRuntime } from '#main/browser/tabs/open-browser-tab.ts';
import type { AttentionReason } from '#main/browser/tabs/tab-broker.ts';
import {
  type CollectionBrowserState,
  decideAttention,
  decideResolvedAttention,
  firstAttentionTab,
  type ManagedTab,
  tabToShow,
} from '#main/browser/tabs/tab-policies.ts';
import type { WindowTabPresenter } from '#main/browser/tabs/window-tab-presenter.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** What showing the browser needs of the desktop around it. */
export interface VisibilitySurroundings {
  /** Where the tabs are shown while no page of the main window has a place for them. */
  readonly window: Pick<WindowTabPresenter, 'isFocused' | 'reveal' | 'conceal'>;
  /** One of the program's windows has the focus. */
  isAppActive(): boolean;
  /** Tells the user about a tab while another program has the focus. */
  requestUserAttention(tab: ManagedTab): void;
  focusMainWindow(): void;
}

const autoHideMs = 900;

/**
 * Decides which tab the user sees and when.
 *
 * Runs work in their tabs unseen. The browser opens when the user opens it or when a run asks for the user, and hides
 * again by itself only if it had opened by itself.
 */
export class BrowserVisibility {
  private readonly store: BrowserStateStore;
  private readonly surroundings: VisibilitySurroundings;
  private readonly runtimes: ReadonlyMap<string, BrowserTabRuntime>;
  private autoHideTimer: NodeJS.Timeout | undefined;
  /** The browser opens as soon as the user comes back to the program. */
  private revealWhenActive = false;
  /** Of all tabs in a batch only the first that needs the user may come forward. These organizations have had theirs. */
  private readonly batchAttentionShown = new Set<string>();
  private surfaceClaims = 0;

  constructor(
    store: BrowserStateStore,
    surroundings: VisibilitySurroundings,
    runtimes: ReadonlyMap<string, BrowserTabRuntime>,
  ) {
    this.store = store;
    this.surroundings = surroundings;
    this.runtimes = runtimes;
  }

  get selectedPage(): Tab | undefined {
    return this.runtimes.get(this.state.selectedTabId ?? '')?.handle.tab;
  }

  get hasPendingAttention(): boolean {
    return this.state.tabs.some(({ attention }) => attention);
  }

  requestAttention(tabId: string, reason: AttentionReason): void {
    const attention = this.store.findTab(tabId)?.attention;
    if (!this.store.findTab(tabId) || (attention?.reason === reason && !attention.snoozed)) return;
    this.store.updateTab(tabId, { listed: true, attention: { reason, requestedAt: Date.now(), snoozed: false } });

    const batch = this.findBatch(tabId);
    const isQuiet = batch !== undefined && this.batchAttentionShown.has(batch.orgId);
    const { select, reveal } = decideAttention(this.state, tabId, isQuiet);
    if (batch) this.batchAttentionShown.add(batch.orgId);
    if (select) this.store.select(select);
    // Its window may be covered or minimized.
    const isHidden = reveal || (reason === 'sign-in' && select === tabId && this.state.visible);
    if (!isHidden) this.cancelAutoHide();
    // A batch never opens the window by itself.
    else if (batch && this.state.mode === 'window') this.requestUserAttention(tabId);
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

  focusMainWindow(): void {
    this.surroundings.focusMainWindow();
  }

  selectTab(tabId: string): void {
    if (!this.store.findTab(tabId)?.listed) return;
    this.cancelAutoHide();
    this.store.select(tabId);
    if (this.state.visible) this.store.change({ revealedBy: 'user' });
    this.keepPageFocused();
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

  /** The organization's next batch may ask for the user again. */
  forgetBatch(orgId: string): void {
    this.batchAttentionShown.delete(orgId);
  }

  /** One of the program's windows got the focus. */
  onAppFocus(): void {
    if (!this.revealWhenActive) return;
    this.revealWhenActive = false;
    const waiting = firstAttentionTab(this.state.tabs);
    if (!waiting) return;
    this.store.select(waiting.id);
    this.revealForAttention({ isActive: true });
  }

  /** Hides the browser when nothing is left to look at. */
  tabClosed(hadAttention: boolean): void {
    const { mode, visible, revealedBy, tabs } = this.state;
    if (!visible) return;
    const isEmpty = !tabs.some(({ listed }) => listed);
    if (isEmpty && mode === 'window') this.hide();
    else if (revealedBy === 'attention' && (isEmpty || (hadAttention && !firstAttentionTab(tabs)))) {
      this.scheduleAutoHide();
    }
  }

  /** For good. */
  end(): void {
    this.cancelAutoHide();
    this.surroundings.window.conceal();
  }

  private get state(): CollectionBrowserState {
    return this.store.current;
  }

  private findBatch(tabId: string): BrowserBatch | undefined {
    return this.state.batches.find(({ items }) => items.some(({ instanceId }) => instanceId === tabId));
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

  private conceal(): void {
    this.store.change({ visible: false, revealedBy: undefined });
    this.surroundings.window.conceal();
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
      if (!visible || revealedBy !== 'attention' || firstAttentionTab(tabs)) return;
      // A click that is meant for the page would fall on the window behind it.
      const isInUse = Date.now() - (this.selectedPage?.usedAt ?? 0) < autoHideMs;
      if (isInUse) this.scheduleAutoHide();
      else this.conceal();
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
      const waiting = firstAttentionTab(this.state.tabs.filter(({ id }) => !this.findBatch(id)));
      if (waiting) {
        this.store.select(waiting.id);
        this.revealForAttention();
      }
    }
  }
}
