import { EventEmitter } from 'node:events';
import type { TabSession } from '#shell/tabs/tab-session.ts';
import type { Tab } from '#shell/tabs/tab.ts';

interface SessionStart {
  readonly contextId: string;
  /** Of the vendor. */
  readonly addresses: readonly string[];
  /** Sites at which nobody needs to be signed in there. */
  readonly otherSites: readonly string[];
}

/** What a run asks for when it wants a tab; the tab's id is the id of the plugin instance. */
export interface TabRequest {
  /** Names the lasting browser session (cookies and storage). */
  readonly contextId: string;
  /** Another session, with whose sign-ins a new one begins. What happens in it stays there. */
  readonly startsAs?: SessionStart | undefined;
  readonly uniqueId: string;
  readonly title?: string;
  readonly homepage?: string;
  /** true: the cleaned default user agent; absent or false: the engine's unchanged one. */
  readonly userAgentOverride?: string | boolean;
  readonly enableNetworkCapture?: boolean;
}

export type AttentionReason = 'watch' | 'sign-in';

export interface TabEvent {
  readonly defaultPrevented: boolean;
  preventDefault(): void;
}

interface TabWindowEvents {
  /** The tab is about to be closed, as a rule by the user. */
  close: [TabEvent];
  /** The user says that the sign-in in this tab is finished. */
  'sign-in-confirmed': [TabEvent];
  /** The tab is gone. */
  closed: [TabEvent];
}

/** What happens to a tab in the hands of the user, for the program that works in it. */
export class BrowserTabWindow extends EventEmitter<TabWindowEvents> {
  isDestroyed = false;

  constructor() {
    super();
    // Every wait of a run is a listener.
    this.setMaxListeners(0);
  }

  emitClose(): void {
    if (!this.isDestroyed) this.emit('close', createTabEvent());
  }

  emitSignInConfirmed(): void {
    if (!this.isDestroyed) this.emit('sign-in-confirmed', createTabEvent());
  }

  /** The last event. */
  emitClosed(): void {
    if (this.isDestroyed) return;
    this.isDestroyed = true;
    this.emit('closed', createTabEvent());
    this.removeAllListeners();
  }
}

/** What a program holds while it works in a tab. */
export interface BrowserTabHandle {
  readonly tab: Tab;
  /** Cookies and storage of the tab. */
  readonly session: TabSession;
  readonly window: BrowserTabWindow;
  /** Asks the user to look at the tab ("watch" when no reason is given) or to sign in. */
  show(reason?: AttentionReason): void;
  /** Takes that back. */
  hide(): void;
  close(): void;
}

/** Hands out the tabs of the process: one for each integration, however many programs ask for it. */
export interface TabBroker {
  /** Fails by throwing. */
  acquireTab(request: TabRequest): BrowserTabHandle;
  /** The handle tells a late release from one of the tab that has taken its place. */
  releaseTab(tabId: string, handle: BrowserTabHandle): void;
  /** Keeps the tab open after its last release. */
  retainTab(tabId: string): void;
  /** Ends the run in it, too. */
  closeTab(tabId: string): void;
}

function createTabEvent(): TabEvent {
  const event = { defaultPrevented: false, preventDefault: () => void (event.defaultPrevented = true) };
  return event;
}
