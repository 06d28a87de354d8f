import { Effect, Layer, ManagedRuntime } from 'effect';
import { type Portal, type PortalRoute, startPortal } from '#e2e/portal/start-portal.ts';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import type { BrowserWindow, WindowContext } from '#main/browser/browser-window.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import type { TabRequest } from '#main/browser/tabs/tab-broker.ts';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { openTestTabs } from '#main/browser/test-tabs.ts';

type TabServices = AutomationBrowser | BrowserWindow | WindowContext;

export type Work<A, E> = (
  browser: AutomationBrowser['Service'],
) => Effect.Effect<A, E, TabServices | OpenBrowserWindows>;

export interface TestPrograms {
  readonly portal: Portal;
  /** Opens a page of the portal in a tab of its own and works in it as a run does. */
  inPage<A, E>(page: string, work: Work<A, E>, request?: Partial<TabRequest>): Promise<A>;
  close(): Promise<void>;
}

/** For tests: programs that work in the pages of a vendor. */
export async function startTestPrograms(routes: Record<string, PortalRoute>): Promise<TestPrograms> {
  const tabs = await openTestTabs();
  const desktop = testDesktopLayer({ tabs: tabs.broker });
  const runtime = ManagedRuntime.make(Layer.provide(OpenBrowserWindows.layer, desktop));
  const portal = await startPortal(routes);
  return {
    portal,
    inPage: (page, work, request) =>
      runtime.runPromise(
        AutomationBrowser.use((browser) =>
          Effect.andThen(browser.navigate(new URL(page, portal.url).href), work(browser)),
        ).pipe(Effect.provide(tabServicesLayer({ contextId: 'vendor', uniqueId: page, ...request }))),
      ),
    close: async () => {
      await runtime.dispose();
      await tabs.close();
      await portal[Symbol.asyncDispose]();
    },
  };
}
