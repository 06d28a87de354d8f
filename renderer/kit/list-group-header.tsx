import type { ReactNode } from 'react';
import { Checkbox } from '#renderer/kit/checkbox.tsx';

interface ListGroupHeaderProps {
  children: ReactNode;
  count?: number;
  selected?: boolean;
  /** Without it the group cannot be selected. */
  onSelect?: () => void;
}

/** Stays at the top of the list while its group passes. A click anywhere on it selects the group. */
export function ListGroupHeader({ children, count, selected = false, onSelect }: ListGroupHeaderProps) {
  return (
    <label className="flex h-full items-center gap-2.5 bg-surface/94 px-4 text-small font-medium text-muted backdrop-blur-sm">
      {onSelect && <Checkbox checked={selected} onCheckedChange={onSelect} tabIndex={-1} />}
      <span className="min-w-0 flex-1 truncate">{children}</span>
      {count !== undefined && <span className="text-micro text-faint tabular-nums">{count}</span>}
    </label>
  );
}
