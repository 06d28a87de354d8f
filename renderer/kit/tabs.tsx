import { Tabs as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export const Tabs = Parts.Root;

export function TabsList({ className, ...rest }: ComponentProps<typeof Parts.List>) {
  return (
    <Parts.List
      className={mergeClassNames('inline-flex max-w-full items-center gap-0.5 rounded-md bg-press p-0.5', className)}
      {...rest}
    />
  );
}

export function TabsTrigger({ className, ...rest }: ComponentProps<typeof Parts.Trigger>) {
  return (
    <Parts.Trigger
      className={mergeClassNames(
        'inline-flex h-8 min-w-0 items-center justify-center gap-1.5 rounded-sm px-3 text-ui font-medium whitespace-nowrap text-muted focus-ring transition-colors duration-75 hover:text-ink disabled:pointer-events-none disabled:opacity-50 data-[state=active]:bg-raised data-[state=active]:text-ink data-[state=active]:shadow-card [&_svg]:size-4',
        className,
      )}
      {...rest}
    />
  );
}

export function TabsContent({ className, ...rest }: ComponentProps<typeof Parts.Content>) {
  return <Parts.Content className={mergeClassNames('mt-4 focus-ring', className)} {...rest} />;
}
