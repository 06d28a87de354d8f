import type { BrowserNavigation, CollectionBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface TabInput {
  tabId: string;
}

/** What pages ask of the collection browser and of the runs in its tabs. */
interface BrowserProcedures {
  browser: {
    state(): Promise<AsyncIterator<CollectionBrowserSnapshot>>;
    show(input?: TabInput): Promise<{ success: boolean; reason?: string }>;
    hide(): Promise<null>;
    toggle(): Promise<null>;
    selectTab(input: TabInput): Promise<null>;
    closeTab(input: TabInput): Promise<null>;
    navigate(input: TabInput & { action: BrowserNavigation; url?: string }): Promise<null>;
    toggleDevTools(input: TabInput): Promise<null>;
    confirmSignIn(input: TabInput): Promise<null>;
    reportIssue(input: TabInput): Promise<null>;
    setOccluded(input: { occluded: boolean }): Promise<null>;
    focusMainWindow(): Promise<null>;
  };
  app: {
    stopPlugin(input: { instanceId: string }): Promise<unknown>;
    setThemeVibrancy(input: { theme: 'light' | 'dark' | 'system' }): Promise<null>;
  };
}

export const { browser: browserProcedures, app: appProcedures } = rpcClient as unknown as BrowserProcedures;
