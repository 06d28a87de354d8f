import { Fragment, type ReactNode, startTransition, useEffect, useRef, useState } from 'react';

/** So many that drawing them takes a part of a frame. */
const rowsAtOnce = 8;
/** Parts of parts, as the browser watches each of them in every frame. */
const rowsInLargePart = 30 * rowsAtOnce;

interface NearRowsProps<Row> {
  rows: readonly Row[];
  getKey: (row: Row) => string;
  /** Of one row that has not been drawn yet, in pixels. */
  usualHeight: number;
  children: (row: Row) => ReactNode;
}

/**
 * Thousands of rows of any height, in any scrolling parent, of which only those near the view are drawn. Rows lose
 * their state when they go; those in which somebody works stay.
 */
export function NearRows<Row>({ rows, getKey, usualHeight, children }: NearRowsProps<Row>) {
  const size = rows.length > rowsInLargePart ? rowsInLargePart : rowsAtOnce;
  const starts = Array.from({ length: Math.ceil(rows.length / size) }, (_, part) => part * size);
  return starts.map((start) => {
    const part = rows.slice(start, start + size);
    return (
      <NearPart key={start} isFirst={start === 0} usualHeight={usualHeight * part.length}>
        {() =>
          size === rowsAtOnce ? (
            part.map((row) => <Fragment key={getKey(row)}>{children(row)}</Fragment>)
          ) : (
            <NearRows rows={part} getKey={getKey} usualHeight={usualHeight}>
              {children}
            </NearRows>
          )
        }
      </NearPart>
    );
  });
}

interface NearPartProps {
  isFirst: boolean;
  usualHeight: number;
  children: () => ReactNode;
}

function NearPart({ isFirst, usualHeight, children }: NearPartProps) {
  const element = useRef<HTMLDivElement>(null);
  const [isNear, setIsNear] = useState(isFirst);
  const [height, setHeight] = useState(usualHeight);
  useEffect(() => {
    const part = element.current;
    if (!part) return undefined;
    const observer = new IntersectionObserver(
      ([entry]) => {
        if (!entry || (!entry.isIntersecting && part.contains(document.activeElement))) return;
        // Scrolling goes on while rows are drawn.
        startTransition(() => {
          setIsNear(entry.isIntersecting);
          if (!entry.isIntersecting) setHeight(entry.boundingClientRect.height);
        });
      },
      { scrollMargin: '800px' },
    );
    observer.observe(part);
    return () => observer.disconnect();
  }, []);
  return (
    <div ref={element} style={isNear ? undefined : { height }}>
      {isNear && children()}
    </div>
  );
}
