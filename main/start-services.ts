import { createCollectionBrowser } from '#main/browser/collection-browser.ts';
import { startData } from '#main/data/start-data.ts';
import { startMainRuntime } from '#main/rpc/main-runtime.ts';
import { serveRendererRpc } from '#main/rpc/serve-renderer-rpc.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';

interface MainWindowAccess {
  readonly findMainWindow: () => AppWindow | undefined;
  readonly reveal: () => Promise<void>;
}

/** Makes all services and joins them to the desktop. To load this file takes a while. */
export function startServices(shell: Shell, { findMainWindow, reveal }: MainWindowAccess) {
  const collectionBrowser = createCollectionBrowser(shell, findMainWindow);
  startMainRuntime({
    tabs: collectionBrowser,
    revealMainWindow: reveal,
    chooseFolder: (question) => shell.chooseFolder(question),
    fetchTrustingSystem: (url, request) => shell.fetchTrustingSystem(url, request),
    openExternal: (address) => shell.openExternal(address),
    openPath: (file) => shell.openPath(file),
    openStore: (name, options) => shell.openStore(name, options),
    printers: () => shell.printers(),
    printPdf: (file) => shell.printPdf(file),
  });
  startData(shell, findMainWindow);
  return { collectionBrowser, serveRendererRpc };
}
