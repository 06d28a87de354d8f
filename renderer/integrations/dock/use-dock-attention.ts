import { useEffect, useEffectEvent } from 'react';

const DOCK_AUTO_DISMISS_MS = 15_000;

/** Calls `onIdle` once somebody has had the time to see the page while nothing held it back. */
export function useDockAttention(blocked: boolean, onIdle: () => void): void {
  const finish = useEffectEvent(onIdle);
  useEffect(() => {
    if (blocked) return undefined;
    let timer: number | undefined;
    const restart = () => {
      clearTimeout(timer);
      const isAttended = document.visibilityState === 'visible' && document.hasFocus();
      timer = isAttended ? window.setTimeout(finish, DOCK_AUTO_DISMISS_MS) : undefined;
    };
    const changes = new AbortController();
    const { signal } = changes;
    window.addEventListener('focus', restart, { signal });
    window.addEventListener('blur', restart, { signal });
    document.addEventListener('visibilitychange', restart, { signal });
    restart();
    return () => {
      clearTimeout(timer);
      changes.abort();
    };
  }, [blocked]);
}
