import type { ReactNode } from 'react';
import { Label } from '#renderer/kit/label.tsx';

interface SettingRowProps {
  /** Id of the control that the label names. */
  htmlFor?: string;
  label: ReactNode;
  description?: ReactNode;
  /** The control, at the end of the row. */
  children?: ReactNode;
}

export function SettingRow({ htmlFor, label, description, children }: SettingRowProps) {
  return (
    <div className="flex min-h-9 items-center justify-between gap-6">
      <div className="grid min-w-0 gap-0.5">
        <Label htmlFor={htmlFor}>{label}</Label>
        {description !== undefined && <p className="text-ui text-pretty text-muted">{description}</p>}
      </div>
      {children !== undefined && <div className="flex shrink-0 items-center gap-2">{children}</div>}
    </div>
  );
}
