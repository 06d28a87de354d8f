import { useEffect, useRef, useState } from 'react';

const nothing = { scrollbar: 0, above: false, below: false };

/** Width of the element's scroll bar, and whether content lies beyond its edges. */
export function useScrollOverflow() {
  const ref = useRef<HTMLDivElement>(null);
  const [overflow, setOverflow] = useState(nothing);

  useEffect(() => {
    const element = ref.current;
    if (!element) return undefined;
    const measure = () => {
      const { scrollTop, scrollHeight, clientHeight, offsetWidth, clientWidth } = element;
      const next = {
        scrollbar: offsetWidth - clientWidth,
        above: scrollTop > 1,
        below: scrollTop + clientHeight < scrollHeight - 1,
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
  }, []);

  return { ref, ...overflow };
}
