import { useEffect, useEffectEvent } from 'react';

/** Acts when the user taps Alt on its own, or presses F10. */
export function useMenuKey(action: () => void): void {
  const run = useEffectEvent(action);
  useEffect(() => {
    let isTapping = false;
    const press = (event: KeyboardEvent) => {
      isTapping = event.key === 'Alt' && !event.ctrlKey && !event.shiftKey && !event.metaKey;
      if (event.key !== 'F10' || event.shiftKey) return;
      event.preventDefault();
      run();
    };
    const release = (event: KeyboardEvent) => {
      if (event.key !== 'Alt' || !isTapping) return;
      isTapping = false;
      event.preventDefault();
      run();
    };
    // A click with Alt, or a change to another window, is no tap.
    const cancel = () => (isTapping = false);
    const ending = new AbortController();
    const { signal } = ending;
    window.addEventListener('keydown', press, { signal, capture: true });
    window.addEventListener('keyup', release, { signal, capture: true });
    window.addEventListener('pointerdown', cancel, { signal, capture: true });
    window.addEventListener('blur', cancel, { signal });
    return () => ending.abort();
  }, []);
}
