import { acceptRendererSyncPeer } from '#main/data/accept-renderer-sync-peer.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { syncPeerChannel } from '#main/rpc/shared/bridge.ts';
import { onShutdown } from '#main/shutdown.ts';
import type { AppWindow } from '#shell/app-window.ts';
import type { Shell } from '#shell/shell.ts';

/** Joins the records to those of the pages. */
export function startData(shell: Shell, findMainWindow: () => AppWindow | undefined): void {
  shell.ipc.onPort(syncPeerChannel, (_window, message, port) => acceptRendererSyncPeer(message, port));
  shell.ipc.on('jazz-peer-debug', (_window, event: object) => console.log('[JazzPeerRenderer]', event));
  onShutdown('runs', 'edits in the window', async () => {
    const window = findMainWindow();
    if (window?.isVisible || window?.isMinimized) await window.evaluate('window.finishEdits?.()');
  });
  onShutdown('data', 'the synchronised records', () => runMain(MainJazzClient.use((jazz) => jazz.close)));
}
