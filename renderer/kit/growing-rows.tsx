import { type ReactNode, useState } from 'react';
import { Drawn, PartBoundary } from '#renderer/kit/part-boundary.tsx';

const rowsAtOnce = 20;

interface GrowingRowsProps<Item> {
  items: readonly Item[];
  getKey: (item: Item) => string;
  children: (item: Item) => ReactNode;
}

/**
 * The rows of a list that may be long: further ones are drawn when its end comes near. Rows may have any height and
 * stand in any scrolling parent. Meant for lists whose end few people reach; `GroupedList` also drops rows again.
 */
export function GrowingRows<Item>({ items, getKey, children }: GrowingRowsProps<Item>) {
  const [drawn, setDrawn] = useState({ items, count: rowsAtOnce });
  if (drawn.items !== items) setDrawn({ items, count: rowsAtOnce });

  const grow = () => setDrawn({ items, count: drawn.count + rowsAtOnce });
  const watchEnd = (end: HTMLDivElement | null) => {
    if (!end) return undefined;
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && grow(), { scrollMargin: '600px' });
    observer.observe(end);
    return () => observer.disconnect();
  };
  return (
    <>
      {items.slice(0, drawn.count).map((item) => (
        <PartBoundary key={getKey(item)}>
          <Drawn draw={() => children(item)} />
        </PartBoundary>
      ))}
      {drawn.count < items.length && <div ref={watchEnd} aria-hidden />}
    </>
  );
}
