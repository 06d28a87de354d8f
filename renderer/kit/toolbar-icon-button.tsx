import type { ReactNode } from 'react';
import { Button } from '#renderer/kit/button.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';

export interface ToolbarIconButtonProps {
  icon: ReactNode;
  /** Tooltip and accessible name. */
  title: string;
  onClick: () => void;
}

export function ToolbarIconButton({ icon, title, onClick }: ToolbarIconButtonProps) {
  return (
    <WithTooltip content={title}>
      <Button variant="ghost" size="icon" aria-label={title} className="text-muted" onClick={onClick}>
        {icon}
      </Button>
    </WithTooltip>
  );
}
