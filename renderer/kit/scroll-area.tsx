import { ScrollArea as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export interface ScrollAreaProps extends ComponentProps<typeof Parts.Root> {
  scrollBarClassName?: string;
}

export function ScrollArea({ scrollBarClassName, className, children, ...rest }: ScrollAreaProps) {
  return (
    <Parts.Root className={mergeClassNames('relative flex flex-col overflow-hidden', className)} {...rest}>
      <Parts.Viewport className="min-h-0 w-full flex-1 rounded-[inherit] focus-ring *:!flex *:flex-col">
        {children}
      </Parts.Viewport>
      <ScrollBar className={scrollBarClassName} />
      <Parts.Corner />
    </Parts.Root>
  );
}

export function ScrollBar({
  orientation = 'vertical',
  className,
  ...rest
}: ComponentProps<typeof Parts.ScrollAreaScrollbar>) {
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
      <Parts.ScrollAreaThumb className="relative flex-1 rounded-full bg-line-strong hover:bg-faint" />
    </Parts.ScrollAreaScrollbar>
  );
}
