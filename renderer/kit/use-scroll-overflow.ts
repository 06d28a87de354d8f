import { useEffect, useRef, useState } from 'react';

const nothing = { scrollbar: 0, above: false, below: false };

interface ScrollOverflowOptions {
  enabled?: boolean;
  /** An edge counts as reached this close to it: zoomed windows give offsets with fractions. */
  tolerance?: number;
}

/** Width of the element's scroll bar, and whether content lies beyond its edges. */
export function useScrollOverflow({ enabled = true, tolerance = 1 }: ScrollOverflowOptions = {}) {
  const ref = useRef<HTMLDivElement>(null);
  const [overflow, setOverflow] = useState(nothing);

  useEffect(() => {
    const element = ref.current;
    if (!element || !enabled) return undefined;
    const measure = () => {
      const { scrollTop, scrollHeight, clientHeight, offsetWidth, clientWidth } = element;
      const next = {
        scrollbar: offsetWidth - clientWidth,
        above: scrollTop > tolerance,
        below: scrollHeight - scrollTop - clientHeight > tolerance,
      };
      setOverflow((previous) =>
        previous.scrollbar === next.scrollbar && previous.above === next.above && previous.below === next.below
          ? previous
          : next,
      );
    };
    measure();
    element.addEventListener('scroll', measure, { passive: true });
    const sizes = new ResizeObserver(measure);
    sizes.observe(element);
    if (element.firstElementChild) sizes.observe(element.firstElementChild);
    return () => {
      element.removeEventListener('scroll', measure);
      sizes.disconnect();
    };
  }, [enabled, tolerance]);

  return { ref, ...overflow };
}
