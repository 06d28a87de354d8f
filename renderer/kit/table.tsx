import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export function Table({ className, ...rest }: ComponentProps<'table'>) {
  return (
    <table
      className={mergeClassNames('w-full caption-bottom border-separate border-spacing-0 text-ui', className)}
      {...rest}
    />
  );
}

export function TableHeader({ className, ...rest }: ComponentProps<'thead'>) {
  return <thead className={mergeClassNames('[&_tr>*]:border-b', className)} {...rest} />;
}

export function TableBody({ className, ...rest }: ComponentProps<'tbody'>) {
  return <tbody className={mergeClassNames('[&_tr:last-child>td]:border-b-0', className)} {...rest} />;
}

export function TableRow({ className, ...rest }: ComponentProps<'tr'>) {
  return (
    <tr
      className={mergeClassNames(
        '*:border-b *:border-line hover:bg-hover data-[state=selected]:bg-accent-soft',
        className,
      )}
      {...rest}
    />
  );
}

/** A column of checkboxes takes no more room than they need. */
const cellClasses = 'px-3 has-[[role=checkbox]]:w-px has-[[role=checkbox]]:pr-0';

export function TableHead({ className, ...rest }: ComponentProps<'th'>) {
  return <th className={mergeClassNames(cellClasses, 'h-10 text-left font-medium text-muted', className)} {...rest} />;
}

export function TableCell({ className, ...rest }: ComponentProps<'td'>) {
  return <td className={mergeClassNames(cellClasses, 'py-2 align-middle', className)} {...rest} />;
}
