import { ScrollArea as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useScrollOverflow } from '#renderer/kit/use-scroll-overflow.ts';

interface ScrollAreaProps extends ComponentProps<typeof Parts.Root> {
  /** Fades the content out at an edge while more of it lies beyond. */
  showFadeIndicators?: boolean;
  fadeSize?: number;
  fadeColor?: string;
  scrollBarClassName?: string;
}

export function ScrollArea({
  showFadeIndicators = false,
  fadeSize = 32,
  fadeColor = 'var(--ground)',
  scrollBarClassName,
  className,
  children,
  ...rest
}: ScrollAreaProps) {
  const { ref, above, below } = useScrollOverflow({ enabled: showFadeIndicators, tolerance: 2 });

  const fade = (edge: 'top' | 'bottom', isVisible: boolean) => (
    <div
      aria-hidden
      data-fade={edge}
      className={mergeClassNames(
        'pointer-events-none absolute inset-x-0 z-10 transition-opacity duration-200',
        edge === 'top' ? 'top-0' : 'bottom-0',
        !isVisible && 'opacity-0',
      )}
      style={{
        height: fadeSize,
        background: `linear-gradient(to ${edge === 'top' ? 'bottom' : 'top'}, ${fadeColor}, transparent)`,
      }}
    />
  );

  return (
    <Parts.Root className={mergeClassNames('relative flex flex-col overflow-hidden', className)} {...rest}>
      <Parts.Viewport
        ref={ref}
        className="min-h-0 w-full flex-1 rounded-[inherit] focus-ring -outline-offset-2 *:flex! *:min-w-0! *:flex-col"
      >
        {children}
      </Parts.Viewport>
      {showFadeIndicators && (
        <>
          {fade('top', above)}
          {fade('bottom', below)}
        </>
      )}
      <ScrollBar className={scrollBarClassName} />
      <Parts.Corner />
    </Parts.Root>
  );
}

function ScrollBar({ orientation = 'vertical', className, ...rest }: ComponentProps<typeof Parts.ScrollAreaScrollbar>) {
  return (
    <Parts.ScrollAreaScrollbar
      orientation={orientation}
      className={mergeClassNames(
        'z-20 flex touch-none p-0.5 select-none',
        orientation === 'vertical' ? 'h-full w-2.5' : 'h-2.5 flex-col',
        className,
      )}
      {...rest}
    >
      <Parts.ScrollAreaThumb className="relative z-20 flex-1 rounded-full bg-line-strong hover:bg-faint" />
    </Parts.ScrollAreaScrollbar>
  );
}
