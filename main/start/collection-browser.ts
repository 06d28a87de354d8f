import { CollectionBrowserManager } from '#main/browser/tabs/collection-browser-manager.ts';
import { showPopup } from '#main/browser/tabs/popup-window.ts';
import { WindowTabPresenter } from '#main/browser/tabs/window-tab-presenter.ts';
import { pluginStatusBus } from '#main/plugins/run-state/plugin-status-handler.ts';
import { interruptAllRuns, stopPlugin } from '#main/plugins/run-state/running-instances.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { currentTranslator } from '#main/settings/translator.ts';
import { onShutdown } from '#main/system/shutdown.ts';
import { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** Without a window to open, so that tests can run beside somebody's work. */
const isBackground = process.env.QUILLKITE_TEST_BACKGROUND === '1';

/** Makes the one collection browser of the process and joins it to runs and windows. */
export function createCollectionBrowser(
  shell: Shell,
  findMainWindow: () => AppWindow | undefined,
): CollectionBrowserManager {
  const focusMainWindow = () => {
    const shown = findMainWindow()?.show();
    shown?.catch((error: unknown) => console.error('The main window did not come forward', error));
  };
  const window = new WindowTabPresenter({ shell, findMainWindow, onUserHide: () => manager.visibility.hide() });
  const manager = new CollectionBrowserManager({
    window: isBackground ? { isFocused: false, reveal: () => undefined, conceal: () => undefined } : window,
    openSession: (contextId, source) => shell.session(contextId, source),
    showPopup: (popup) => {
      if (!isBackground) showPopup(shell, popup);
    },
    toggleDevTools: (tab) => toggleDevTools(shell, tab),
    isAppActive: () => isBackground || shell.focusedWindow !== undefined,
    requestUserAttention: ({ title, attention }) => {
      const wish = currentTranslator()(
        attention?.reason === 'sign-in' ? 'browser.waitingForSignIn' : 'browser.showInBrowser',
      );
      shell.requestAttention(`${title}: ${wish}`, focusMainWindow);
    },
    focusMainWindow,
  });
  pluginStatusBus.on('pluginStatus', (states) => manager.onPluginStatus(states));
  manager.events.on('stop-instance', (instanceId) => void runMain(stopPlugin(instanceId)));
  onShutdown('runs', 'the integrations at work', () => runMain(interruptAllRuns));
  const follow = (appWindow: AppWindow) => appWindow.on('focus', () => manager.visibility.onAppFocus());
  for (const open of shell.windows) follow(open);
  shell.on('window-created', follow);
  shell.once('before-quit', () => manager.shutdown());
  addDeveloperShortcuts(shell, (appWindow) => (window.shows(appWindow) ? manager.visibility.selectedPage : undefined));
  return manager;
}

/** They act on the vendor's page that has the keyboard or is in front, else on the page of ours. */
function addDeveloperShortcuts(shell: Shell, findPageIn: (window: AppWindow) => Tab | undefined): void {
  const isMac = process.platform === 'darwin';
  const findPage = (window: AppWindow, tabId = '') => shell.findTab(tabId) ?? findPageIn(window) ?? window;
  shell.onShortcut(isMac ? 'Cmd+Option+I' : 'Ctrl+Shift+I', (window, tabId) => {
    toggleDevTools(shell, findPage(window, tabId));
  });
  shell.onShortcut('CmdOrCtrl+R', (window, tabId) => void findPage(window, tabId).reload());
}

function toggleDevTools(shell: Shell, page: AppWindow | Tab): void {
  // Our own pages are open to developers only.
  if (page instanceof AppWindow && shell.isPackaged) return;
  const toggled = page instanceof AppWindow ? page.toggleDevTools() : shell.toggleDevTools(page);
  toggled.catch((error: unknown) => console.error('The developer tools did not open', error));
}
