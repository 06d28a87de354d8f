import { EventEmitter } from 'node:events';
import { type CollectionBrowserSnapshot, emptyBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import type { CollectionBrowserState, ManagedTab } from '#main/browser/tabs/tab-policies.ts';

interface BrowserEvents {
  state: [CollectionBrowserSnapshot];
  /** The user closed a tab whose run goes on. */
  'stop-instance': [tabId: string];
  'sign-in-confirmed': [tabId: string];
  'report-issue': [tabId: string];
  /** The user wants to answer what the run in the tab has asked. */
  'answer-question': [tabId: string];
}

/** The collection browser's state. Each change makes a new one, and pages hear of those made at once together. */
export class BrowserStateStore {
  readonly events = new EventEmitter<BrowserEvents>().setMaxListeners(0);
  private state: CollectionBrowserState = { ...emptyBrowserSnapshot, tabs: [] };
  private isAboutToTell = false;
  private readonly onChange: () => void;

  /** `onChange` runs at once after each change. */
  constructor(onChange: () => void) {
    this.onChange = onChange;
  }

  get current(): CollectionBrowserState {
    return this.state;
  }

  get snapshot(): CollectionBrowserSnapshot {
    const tabs = this.state.tabs.filter(({ listed }) => listed).map(({ listed: _listed, ...tab }) => tab);
    return { ...this.state, tabs };
  }

  findTab(id: string): ManagedTab | undefined {
    return this.state.tabs.find((tab) => tab.id === id);
  }

  change(part: Partial<CollectionBrowserState>): void {
    this.state = { ...this.state, ...part };
    this.onChange();
    if (this.isAboutToTell) return;
    this.isAboutToTell = true;
    queueMicrotask(() => {
      this.isAboutToTell = false;
      this.events.emit('state', this.snapshot);
    });
  }

  select(selectedTabId: string): void {
    if (selectedTabId !== this.state.selectedTabId) this.change({ selectedTabId });
  }

  /** Tells nobody when nothing is different. */
  updateTab(id: string, part: Partial<ManagedTab>): void {
    const tab = this.findTab(id);
    const isChanged = tab && Object.entries(part).some(([key, value]) => tab[key as keyof ManagedTab] !== value);
    if (!isChanged) return;
    this.change({ tabs: this.state.tabs.map((other) => (other === tab ? { ...tab, ...part } : other)) });
    if (part.listed && !tab.listed && this.state.selectedTabId === undefined) this.select(id);
  }

  snoozeAttention(snoozed: boolean): void {
    for (const { id, attention } of this.state.tabs) {
      if (attention && attention.snoozed !== snoozed) this.updateTab(id, { attention: { ...attention, snoozed } });
    }
  }
}
