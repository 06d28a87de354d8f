import type { ReactNode } from 'react';
import { Button } from '#renderer/kit/button.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';

interface ToolbarIconButtonProps {
  icon: ReactNode;
  /** Tooltip and accessible name. */
  title: string;
  onClick: () => void;
  disabled?: boolean;
}

export function ToolbarIconButton({ icon, title, onClick, disabled }: ToolbarIconButtonProps) {
  return (
    <WithTooltip content={title}>
      <Button
        variant="ghost"
        size="icon"
        aria-label={title}
        className="text-muted"
        disabled={disabled}
        onClick={onClick}
      >
        {icon}
      </Button>
    </WithTooltip>
  );
}
