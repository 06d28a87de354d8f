import type { ComponentProps, ReactNode } from 'react';
import { buttonVariants } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** Scrolls; its sections stand in one centred column. */
export function PageBody({ className, children, ...rest }: ComponentProps<'div'>) {
  return (
    <div className="min-h-0 flex-1 scroll-pb-(--dock-inset) overflow-y-auto" {...rest}>
      <div
        className={mergeClassNames(
          'mx-auto grid w-full max-w-3xl grid-cols-1 gap-8 px-6 pt-8 pb-[calc(2rem+var(--dock-inset))]',
          className,
        )}
      >
        {children}
      </div>
    </div>
  );
}

export function SectionHeading({ icon, children }: { icon?: ReactNode; children: ReactNode }) {
  return (
    <h2 className="flex items-center gap-2 text-ui font-semibold">
      {icon !== undefined && <span className="text-muted [&>svg]:size-4">{icon}</span>}
      {children}
    </h2>
  );
}

/** Under a list that holds more than it shows. */
export function ShowMoreButton({ className, ...rest }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      className={mergeClassNames(buttonVariants({ variant: 'ghost', size: 'sm' }), 'w-full text-muted', className)}
      {...rest}
    />
  );
}
