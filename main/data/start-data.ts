import { acceptRendererSyncPeer } from '#main/data/accept-renderer-sync-peer.ts';
import { provideInstanceConfigFile } from '#main/data/instance-config-store.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { runOnMainRuntime } from '#main/rpc/run-on-main-runtime.ts';
import { syncPeerChannel } from '#main/rpc/shared/bridge.ts';
import { onShutdown } from '#main/shutdown.ts';
import type { Shell } from '#shell/shell.ts';

/** Joins the records and stored configurations to the shell. */
export function startData(shell: Shell): void {
  provideInstanceConfigFile(() => shell.openStore('instance-configs', { encrypted: true }));
  shell.ipc.onPort(syncPeerChannel, (_window, message, port) => acceptRendererSyncPeer(message, port));
  shell.ipc.on('jazz-peer-debug', (_window, event: object) => console.log('[JazzPeerRenderer]', event));
  onShutdown('data', 'the synchronised records', () => runOnMainRuntime(MainJazzClient.use((jazz) => jazz.close)));
}
