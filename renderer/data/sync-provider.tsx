import type { StorageApiAsync } from 'cojson';
import { JazzReactProvider, useJazzContextValue } from 'jazz-tools/react';
import { type PropsWithChildren, use, useEffect } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { followServerClock } from '#main/data/shared/follow-server-clock.ts';
import { leaveToMain } from '#main/data/shared/leave-to-main.ts';
import { resumeDownloads } from '#main/data/shared/resume-downloads.ts';
import { speedUpStorage } from '#renderer/data/record-storage.ts';
import { sendLostRecords } from '#renderer/data/send-lost-records.ts';
import { serviceAddresses } from '#renderer/data/service-addresses.ts';
import { signInReady } from '#renderer/data/sign-in-storage.ts';
import { useFinishedEdits } from '#renderer/data/use-finished-edits.ts';
import { StartMark } from '#renderer/kit/start-mark.tsx';
import { rpcClient } from '#renderer/rpc.ts';

/** The page's sync node: it keeps the signed-in account's records on this device and in step with the server. */
export function SyncProvider({ children }: PropsWithChildren) {
  use(signInReady);
  const { syncServer } = use(serviceAddresses);
  return (
    <JazzReactProvider
      AccountSchema={AppAccount}
      sync={{ peer: syncServer as `ws://${string}` }}
      // Edits are ordered by their time: a clock that is ahead would win over everybody's later ones.
      experimental_clockSyncFromServerPings
      fallback={<StartMark />}
    >
      <SyncNodeSettings>{children}</SyncNodeSettings>
    </JazzReactProvider>
  );
}

/** Signing in makes a new node, which has to be set up again. */
function SyncNodeSettings({ children }: PropsWithChildren) {
  const { node, addConnectionListener } = useJazzContextValue();
  useFinishedEdits();
  useEffect(() => {
    speedUpStorage(node.storage as StorageApiAsync);
    sendLostRecords(node);
    leaveToMain(node, () => rpcClient.app.unsentChanges({ accountID: node.getCurrentAccountOrAgentID() }));
    followServerClock(node);
    // Frees the memory of records that no page looks at any more.
    node.enableGarbageCollector();
    return addConnectionListener((isConnected) => {
      if (isConnected) resumeDownloads(node);
    });
  }, [node, addConnectionListener]);
  return children;
}
