import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react';

const rowsAtOnce = 40;

export interface GrowingRowsProps<Item> {
  items: readonly Item[];
  getKey: (item: Item) => string;
  children: (item: Item) => ReactNode;
}

/**
 * The rows of a list that may be long: further ones are drawn when its end comes near. Simpler than a `GroupedList`, as
 * rows may have any height and stand in any scrolling parent, and meant for lists whose end few people reach.
 */
export function GrowingRows<Item>({ items, getKey, children }: GrowingRowsProps<Item>) {
  const [drawn, setDrawn] = useState({ items, count: rowsAtOnce });
  if (drawn.items !== items) setDrawn({ items, count: rowsAtOnce });
  const end = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!end.current) return undefined;
    const grow = () => setDrawn(({ count, ...others }) => ({ ...others, count: count + rowsAtOnce }));
    const options: IntersectionObserverInit = { scrollMargin: '600px' };
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && grow(), options);
    observer.observe(end.current);
    return () => observer.disconnect();
    // The observer tells of changes only: after each portion the end may still be near.
  }, [drawn]);

  return (
    <>
      {items.slice(0, drawn.count).map((item) => (
        <Fragment key={getKey(item)}>{children(item)}</Fragment>
      ))}
      {drawn.count < items.length && <div ref={end} aria-hidden />}
    </>
  );
}
