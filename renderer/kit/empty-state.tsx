import type { ReactNode } from 'react';

interface EmptyStateProps {
  /** An illustration, or an icon. */
  picture?: ReactNode;
  title: ReactNode;
  description?: ReactNode;
  /** What the user can do about it. */
  children?: ReactNode;
}

/** Fills a pane or a list that has nothing to show yet. */
export function EmptyState({ picture, title, description, children }: EmptyStateProps) {
  return (
    <div className="flex flex-1 flex-col items-center justify-center gap-4 p-8 text-center">
      {picture !== undefined && <div className="text-muted [&>svg.lucide]:size-8">{picture}</div>}
      <div className="grid max-w-sm gap-1">
        <p className="text-body font-medium">{title}</p>
        {description !== undefined && <p className="text-ui text-balance text-muted">{description}</p>}
      </div>
      {children}
    </div>
  );
}
