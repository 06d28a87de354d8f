import { useEffect } from 'react';
import { rpcClient } from '#renderer/rpc.ts';

/** While the component is mounted, the collection browser shows its tabs in this page and not in a window of its own. */
export function useEmbeddedSurfaceClaim(): void {
  useEffect(() => {
    const warn = (error: unknown) => console.warn('The browser did not change its place', error);
    rpcClient.browser.claimEmbeddedSurface().catch(warn);
    return () => void rpcClient.browser.releaseEmbeddedSurface().catch(warn);
  }, []);
}
