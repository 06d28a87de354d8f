import type { ComponentProps } from 'react';
import { fieldClasses } from '#renderer/kit/input.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export function Textarea({ className, ...rest }: ComponentProps<'textarea'>) {
  return (
    <textarea
      className={mergeClassNames(
        fieldClasses,
        'field-sizing-content h-auto max-h-80 min-h-15 resize-none py-2 select-text',
        className,
      )}
      {...rest}
    />
  );
}
