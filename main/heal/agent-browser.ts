import { Effect } from 'effect';
import { createAutomationBrowser } from '#main/browser/automation-browser-layer.ts';
import { workInTab } from '#main/browser/browser-window-layer.ts';
import { BrowserWindow, WindowContext } from '#main/browser/browser-window.ts';
import { HealGuard } from '#main/heal/guard/heal-guard.ts';
import { findSite } from '#main/plugin-format/sites.ts';

/**
 * Opens the page that the tab of this run shows once more, in a browser that is there for the agent alone and thrown away
 * when the caller's scope closes. The tab itself stays as it is.
 */
export const openAgentBrowser = Effect.fnUntraced(function* (sites: ReadonlySet<string>) {
  const vendorTab = yield* BrowserWindow;
  const { enableNetworkCapture } = yield* WindowContext;
  const copy = yield* vendorTab.openCopy((origin) => sites.has(findSite(origin) ?? ''));
  const tab = yield* workInTab(copy, enableNetworkCapture);
  const guard = new HealGuard(yield* tab.openProtocol(), sites, tab.waitForNetworkIdle());
  yield* Effect.promise(() => guard.start());
  yield* tab.setWindowOpenPolicy('read-only');
  // The agent sees for itself what a slow page has loaded by then, and may go elsewhere.
  yield* Effect.flatMap(vendorTab.getURL(), (url) => tab.navigate(url)).pipe(
    Effect.timeout('20 seconds'),
    Effect.ignore,
  );
  return { browser: createAutomationBrowser(tab), guard };
});
