import { JazzReactProvider, useJazzContextValue } from 'jazz-tools/react';
import { type PropsWithChildren, use, useEffect } from 'react';
import { AppAccount } from '#main/data/shared/account.ts';
import { serviceAddresses } from '#renderer/data/service-addresses.ts';
import { StartMark } from '#renderer/layout/start-mark.tsx';

/** The page's sync node: it keeps the signed-in account's records on this device and in step with the server. */
export function SyncProvider({ children }: PropsWithChildren) {
  const { syncServer } = use(serviceAddresses);
  return (
    <JazzReactProvider
      AccountSchema={AppAccount}
      sync={{ peer: syncServer as `ws://${string}` }}
      fallback={<StartMark />}
    >
      <SyncGarbageCollector>{children}</SyncGarbageCollector>
    </JazzReactProvider>
  );
}

/** Frees the memory of records that no page looks at any more. */
function SyncGarbageCollector({ children }: PropsWithChildren) {
  const { node } = useJazzContextValue();
  useEffect(() => node.enableGarbageCollector(), [node]);
  return children;
}
