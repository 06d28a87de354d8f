import { useEffect } from 'react';
import { clearAuthHandoffBoot, isAuthHandoffBoot } from '#renderer/account/auth-handoff.ts';

/** True from a start by the web site until the organization and its documents are there. */
export function useHandoffBootFlag({
  orgIsLoaded,
  invoicesAreLoading,
}: {
  orgIsLoaded: boolean;
  invoicesAreLoading: boolean;
}): boolean {
  const isReady = orgIsLoaded && !invoicesAreLoading;
  useEffect(() => {
    if (isReady) clearAuthHandoffBoot();
  }, [isReady]);
  return !isReady && isAuthHandoffBoot();
}
