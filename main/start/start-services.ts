import { setTimeout as sleep } from 'node:timers/promises';
import { MCPServerService } from '#main/agents/mcp/mcp-server-service.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { finishSends } from '#main/exports/finish-sends.ts';
import { stopImportsAtEnd } from '#main/intake/running-imports.ts';
import { countActiveRuns } from '#main/plugins/run-state/running-instances.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { refreshCliWrapper } from '#main/rpc/scripts/cli-access.ts';
import { serveRendererRpc } from '#main/rpc/serve-renderer-rpc.ts';
import { finishRunHistories } from '#main/runs/run-plugin-and-record.ts';
import { createFeatureFlagOverrides } from '#main/settings/feature-flag-overrides.ts';
import { settings } from '#main/settings/settings.ts';
import { createCollectionBrowser } from '#main/start/collection-browser.ts';
import { onShutdown } from '#main/system/shutdown.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';

interface MainWindowAccess {
  readonly findMainWindow: () => AppWindow | undefined;
  readonly reveal: () => Promise<void>;
}

/** Makes all services and joins them to the desktop. To load this file takes a while. */
export async function startServices(shell: Shell, { findMainWindow, reveal }: MainWindowAccess) {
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
    printPdf: (...request) => shell.printPdf(...request),
    removeSession: (id) => shell.removeSession(id),
  });
  joinRecords(shell, findMainWindow);
  const flagOverrides = createFeatureFlagOverrides({
    enabled: !shell.isPackaged,
    store: await shell.openStore('dev-feature-flags'),
  });
  return { collectionBrowser, countRuns, flagOverrides, restoreAgentAccess, serveRendererRpc };
}

const countRuns = () => runMain(countActiveRuns);

/** Brings back what the user has switched on for agents and terminals. Never fails. */
async function restoreAgentAccess(): Promise<void> {
  await refreshCliWrapper();
  const orgId = settings.get('mcpOrgId');
  if (!settings.get('mcpEnabled') || !orgId) return;
  try {
    await runMain(MCPServerService.use((mcp) => mcp.startForOrg(orgId)));
  } catch (error) {
    console.error('Failed to restore MCP server', error);
  }
}

/** Changes of thousands of documents take a while on a slow computer; the page then says so. */
const editsLimitMs = 30_000;
const silenceLimitMs = 10_000;

/** Nothing comes any more of a page that hangs. */
async function failWhenSilent(window: AppWindow): Promise<never> {
  for (;;) {
    const answer = await Promise.race([window.evaluate('true'), sleep(silenceLimitMs)]);
    if (answer !== true) throw new Error('its page does not answer');
    await sleep(silenceLimitMs / 10);
  }
}

/** Lets the sync nodes of pages and of this process talk to each other. */
function joinRecords({ ipc }: Shell, findMainWindow: MainWindowAccess['findMainWindow']): void {
  ipc.onPort('jazz-peer', (_window, { accountID }, port) => {
    console.log('[JazzPeerMain] Received renderer peer message', { hasPort: true });
    void runMain(MainJazzClient.use((jazz) => jazz.acceptPage(port, accountID)));
  });
  ipc.on('jazz-peer-debug', (_window, report) => console.log('[JazzPeerRenderer]', report));
  const finishEdits = async () => {
    const window = findMainWindow();
    if (!window?.isVisible && !window?.isMinimized) return;
    await Promise.race([window.evaluate('window.finishEdits?.()'), failWhenSilent(window)]);
  };
  onShutdown('runs', 'edits in the window', finishEdits, editsLimitMs);
  stopImportsAtEnd();
  onShutdown('runs', 'documents on their way to a destination', () => runMain(finishSends));
  onShutdown('runs', 'the history of the last runs', finishRunHistories);
  onShutdown('data', 'the synchronised records', () => runMain(MainJazzClient.use((jazz) => jazz.close)));
}
