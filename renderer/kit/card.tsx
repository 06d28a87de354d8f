import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { PartBoundaries } from '#renderer/kit/part-boundary.tsx';
import type { StatusTone } from '#renderer/kit/status-tone.tsx';

export function Card({ className, ...rest }: ComponentProps<'section'>) {
  return <section className={mergeClassNames('rounded-lg bg-surface shadow-card', className)} {...rest} />;
}

export function CardHeader({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={mergeClassNames('grid gap-1 p-5', className)} {...rest} />;
}

export function CardTitle({ className, children, ...rest }: ComponentProps<'h3'>) {
  return (
    <h3 className={mergeClassNames('text-body font-semibold', className)} {...rest}>
      {children}
    </h3>
  );
}

export function CardDescription({ className, ...rest }: ComponentProps<'p'>) {
  return <p className={mergeClassNames('text-ui text-pretty text-muted', className)} {...rest} />;
}

export function CardContent({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={mergeClassNames('px-5 pb-5', className)} {...rest} />;
}

export function CardFooter({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={mergeClassNames('flex items-center gap-2 px-5 pb-5', className)} {...rest} />;
}

/** A card whose children are rows with lines between them. */
export function CardList({ className, children, ...rest }: ComponentProps<'div'>) {
  return (
    <div
      className={mergeClassNames('divide-y divide-line overflow-hidden rounded-lg bg-surface shadow-card', className)}
      {...rest}
    >
      <PartBoundaries>{children}</PartBoundaries>
    </div>
  );
}

const noteClasses: Record<StatusTone, string> = {
  muted: 'text-muted',
  amber: 'text-warning-ink',
  red: 'text-danger-ink',
  green: 'text-success-ink',
};

/** Strip under the rows of a `CardList`. */
export function CardNote({ tone = 'muted', className, ...rest }: ComponentProps<'p'> & { tone?: StatusTone }) {
  return <p className={mergeClassNames('px-4 py-2.5 text-small', noteClasses[tone], className)} {...rest} />;
}
