import { Layer, ManagedRuntime } from 'effect';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { openTestTabs } from '#main/browser/test-tabs.ts';
import type { TabSession } from '#shell/tabs/tab-session.ts';
import type { Tab } from '#shell/tabs/tab.ts';

export interface TestTab extends AsyncDisposable {
  /** What steps work with. */
  readonly browser: AutomationBrowser['Service'];
  readonly tab: Tab;
  readonly session: TabSession;
  show(html: string): Promise<void>;
}

/** For tests: a vendor's tab in which the steps of a plugin work as they do in a run. */
export async function openTestTab(): Promise<TestTab> {
  const tabs = await openTestTabs();
  const request = { contextId: 'vendor', uniqueId: 'instance', enableNetworkCapture: true };
  const runtime = ManagedRuntime.make(
    tabServicesLayer(request).pipe(
      Layer.provide(OpenBrowserWindows.layer),
      Layer.provide(testDesktopLayer({ tabs: tabs.broker })),
    ),
  );
  const browser = await runtime.runPromise(AutomationBrowser);
  const { tab, session } = tabs.broker.acquireTab(request);
  return {
    browser,
    tab,
    session,
    show: (html) => tab.load(`data:text/html;charset=utf-8,${encodeURIComponent(html)}`),
    [Symbol.asyncDispose]: async () => {
      await runtime.dispose();
      await tabs.close();
    },
  };
}
