import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** Neutral, asks for attention, failed, succeeded. */
export type StatusTone = 'muted' | 'amber' | 'red' | 'green';

const dotClasses: Record<StatusTone, string> = {
  muted: 'bg-faint',
  amber: 'bg-warning',
  red: 'bg-danger',
  green: 'bg-success',
};

interface StatusDotProps {
  tone: StatusTone;
  /** Something is going on. */
  pulsing?: boolean;
  className?: string;
}

export function StatusDot({ tone, pulsing = false, className }: StatusDotProps) {
  return (
    <span
      aria-hidden
      className={mergeClassNames(
        'inline-block size-2 shrink-0 rounded-full',
        dotClasses[tone],
        pulsing && 'animate-pulse',
        className,
      )}
    />
  );
}

/** A line of status text. The dot beside it carries the colour. */
export function StatusText({ tone, className, ...rest }: ComponentProps<'span'> & { tone: StatusTone }) {
  return <span className={mergeClassNames(tone === 'muted' ? 'text-muted' : 'text-ink', className)} {...rest} />;
}
