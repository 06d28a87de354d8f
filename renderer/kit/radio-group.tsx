import { RadioGroup as Parts } from 'radix-ui';
import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export function RadioGroup({ className, ...rest }: ComponentProps<typeof Parts.Root>) {
  return <Parts.Root className={mergeClassNames('grid gap-2', className)} {...rest} />;
}

export function RadioGroupItem({ className, ...rest }: ComponentProps<typeof Parts.Item>) {
  return (
    <Parts.Item
      className={mergeClassNames(
        'grid size-4 shrink-0 place-items-center rounded-full bg-field shadow-control focus-ring disabled:cursor-not-allowed disabled:opacity-50',
        className,
      )}
      {...rest}
    >
      <Parts.Indicator className="size-2.5 rounded-full bg-checked" />
    </Parts.Item>
  );
}
