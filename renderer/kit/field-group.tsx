import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** Label, control and hint of one field. */
export function FieldGroup({ className, ...rest }: ComponentProps<'div'>) {
  return <div className={mergeClassNames('grid grid-cols-1 content-start gap-1.5', className)} {...rest} />;
}

/** What is wrong with the value, and how to mend it. The field itself carries `aria-invalid`. */
export function FieldError({ className, ...rest }: ComponentProps<'p'>) {
  return <p role="alert" className={mergeClassNames('text-ui text-danger-ink', className)} {...rest} />;
}
