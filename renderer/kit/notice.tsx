import { CircleCheckIcon, InfoIcon, TriangleAlertIcon } from 'lucide-react';
import type { ComponentType, ReactNode } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

const tones = {
  info: { icon: InfoIcon, classes: 'bg-hover', iconClasses: 'text-muted' },
  success: { icon: CircleCheckIcon, classes: 'bg-success-soft', iconClasses: 'text-success-ink' },
  warning: { icon: TriangleAlertIcon, classes: 'bg-warning-soft', iconClasses: 'text-warning-ink' },
  danger: { icon: TriangleAlertIcon, classes: 'bg-danger-soft', iconClasses: 'text-danger-ink' },
};

export interface NoticeProps {
  tone?: keyof typeof tones;
  icon?: ComponentType<{ className?: string }>;
  title?: ReactNode;
  /** What to know, and what to do about it. */
  children?: ReactNode;
  /** Buttons at the end. */
  actions?: ReactNode;
  className?: string;
}

/** A box that stays on the page, where a toast would be gone too soon. */
export function Notice({ tone = 'info', icon, title, children, actions, className }: NoticeProps) {
  const { icon: ToneIcon, classes, iconClasses } = tones[tone];
  const Icon = icon ?? ToneIcon;
  return (
    <div
      role={tone === 'danger' ? 'alert' : 'note'}
      className={mergeClassNames(
        'flex flex-wrap items-start gap-x-3 gap-y-2 rounded-lg px-4 py-3 text-ui',
        classes,
        className,
      )}
    >
      <Icon className={mergeClassNames('mt-px size-4 shrink-0', iconClasses)} />
      <div className="grid min-w-0 flex-1 basis-48 gap-0.5">
        {title !== undefined && <p className="font-medium">{title}</p>}
        {children !== undefined && <div className="text-pretty">{children}</div>}
      </div>
      {actions !== undefined && <div className="flex shrink-0 items-center gap-2">{actions}</div>}
    </div>
  );
}
