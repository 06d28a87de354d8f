import type { ReactNode } from 'react';
import { Label } from '#renderer/kit/label.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export interface SettingRowProps {
  /** Id of the control that the label names. */
  htmlFor?: string;
  label: ReactNode;
  description?: ReactNode;
  /** The control, at the end of the row. */
  children?: ReactNode;
  className?: string;
}

export function SettingRow({ htmlFor, label, description, children, className }: SettingRowProps) {
  return (
    <div className={mergeClassNames('flex min-h-9 items-center justify-between gap-6', className)}>
      <div className="grid min-w-0 gap-0.5">
        <Label htmlFor={htmlFor}>{label}</Label>
        {description !== undefined && <p className="text-ui text-pretty text-muted">{description}</p>}
      </div>
      {children !== undefined && <div className="flex shrink-0 items-center gap-2">{children}</div>}
    </div>
  );
}
