import { Progress as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** `value` goes from 0 to 100. */
export function ProgressBar({ value, className, ...rest }: ComponentProps<typeof Parts.Root>) {
  return (
    <Parts.Root
      value={value}
      className={mergeClassNames('relative h-1.5 w-full overflow-hidden rounded-full bg-press', className)}
      {...rest}
    >
      <Parts.Indicator
        className="h-full rounded-full bg-accent transition-transform duration-300 ease-out"
        style={{ transform: `translateX(-${100 - (value ?? 0)}%)` }}
      />
    </Parts.Root>
  );
}
