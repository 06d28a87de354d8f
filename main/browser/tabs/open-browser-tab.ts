import type { BrowserTab } from '#main/browser/shared/browser-snapshot.ts';
import { type BrowserTabHandle, BrowserTabWindow, type TabRequest } from '#main/browser/tabs/tab-broker.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import type { TabSession } from '#shell/tabs/tab-session.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** What stands behind a tab of the collection browser. */
export interface BrowserTabRuntime {
  readonly contextId: string;
  readonly handle: BrowserTabHandle;
  /** Programs that work in the tab. */
  holders: number;
  closeTimer: NodeJS.Timeout | undefined;
  seenRunState: PluginRunState | undefined;
}

interface TabOwner extends Pick<BrowserTabHandle, 'show' | 'hide' | 'close'> {
  change: (part: Partial<BrowserTab>) => void;
  showPopup: (popup: Tab) => void;
}

/** Opens an integration's page and tells its owner where it is. */
export function openBrowserTab(
  { contextId }: TabRequest,
  session: TabSession,
  { change, showPopup, ...operations }: TabOwner,
): BrowserTabRuntime {
  const tab = session.openTab();
  tab.on('loading', (loading) => change({ loading }));
  tab.on('crashed', () => change({ loading: false }));
  tab.on('title', (title) => change({ pageTitle: title || undefined }));
  tab.on('navigated', (url) => {
    const { canGoBack, canGoForward, isSecure } = tab;
    change({ url, canGoBack, canGoForward, isSecure });
  });
  tab.on('child', showPopup);
  // A site may close its own page, and signing out of all sites closes every one.
  tab.once('closed', operations.close);
  const handle = { tab, session, window: new BrowserTabWindow(), ...operations };
  return { contextId, handle, holders: 0, closeTimer: undefined, seenRunState: undefined };
}
