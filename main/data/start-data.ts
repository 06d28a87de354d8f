import path from 'node:path';
import { acceptRendererSyncPeer } from '#main/data/accept-renderer-sync-peer.ts';
import { provideInstanceConfigFile } from '#main/data/instance-config-store.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { startLocalServices } from '#main/local-services.ts';
import { runOnMainRuntime } from '#main/rpc/run-on-main-runtime.ts';
import { syncPeerChannel } from '#main/rpc/shared/bridge.ts';
import { type ServiceAddresses, setServiceAddresses } from '#main/service-addresses.ts';
import { onShutdown } from '#main/shutdown.ts';
import { userDataFolder } from '#main/user-data.ts';
import type { Shell } from '#shell/shell.ts';

interface DataOptions {
  readonly shell: Shell;
  /** The folder of the built program. */
  readonly program: string;
}

/** Joins the records and stored configurations to the shell and to the services. */
export function startData({ shell, program }: DataOptions): void {
  setServiceAddresses(findServices(program));
  provideInstanceConfigFile(() => shell.openStore('instance-configs', { encrypted: true }));
  shell.ipc.onPort(syncPeerChannel, (_window, message, port) => acceptRendererSyncPeer(message, port));
  shell.ipc.on('jazz-peer-debug', (_window, event: object) => console.log('[JazzPeerRenderer]', event));
  onShutdown('data', 'the synchronised records', () => runOnMainRuntime(MainJazzClient.use((jazz) => jazz.close)));
}

async function findServices(program: string): Promise<ServiceAddresses> {
  const {
    QUILLKITE_SYNC_SERVER_URL: syncServer,
    QUILLKITE_API_BASE_URL: webApi,
    QUILLKITE_SHARED_SECRETS_ID: sharedSecretsId,
  } = process.env;
  if (syncServer) return { syncServer, webApi, sharedSecretsId };
  try {
    const script = path.join(program, 'services', 'index.js');
    const local = await startLocalServices(script, path.join(userDataFolder, 'services'));
    return webApi ? { ...local, webApi } : local;
  } catch (error) {
    console.error('The program works offline: the local services could not start', error);
    return { syncServer: 'ws://127.0.0.1:1' };
  }
}
