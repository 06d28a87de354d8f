import { Tabs as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export const Tabs = Parts.Root;

export function TabsList({ className, ...rest }: ComponentProps<typeof Parts.List>) {
  return (
    <Parts.List
      className={mergeClassNames(
        'flex items-end gap-0.5 overflow-x-auto rounded-t-lg bg-hover px-1.5 pt-1.5 shadow-[inset_0_-1px_var(--line)]',
        className,
      )}
      {...rest}
    />
  );
}

/** The chosen tab takes the colour of its panel and reaches down to it, so that both read as one. */
export function TabsTrigger({ className, ...rest }: ComponentProps<typeof Parts.Trigger>) {
  return (
    <Parts.Trigger
      className={mergeClassNames(
        'inline-flex h-8.5 items-center justify-center gap-1.5 rounded-t-md border border-b-0 border-transparent px-3.5 text-ui font-medium whitespace-nowrap text-muted focus-ring -outline-offset-3 transition-colors duration-75 hover:text-ink disabled:pointer-events-none disabled:opacity-50 data-[state=active]:border-line data-[state=active]:bg-ground data-[state=active]:text-ink [&_svg]:size-4',
        className,
      )}
      {...rest}
    />
  );
}

export function TabsContent({ className, ...rest }: ComponentProps<typeof Parts.Content>) {
  return <Parts.Content className={mergeClassNames('rounded-sm pt-5 focus-ring', className)} {...rest} />;
}
