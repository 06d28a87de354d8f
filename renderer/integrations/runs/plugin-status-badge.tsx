import type { ReactNode } from 'react';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { pluginStatusLabelKeys, isPluginRunBusy } from '#renderer/integrations/runs/run-status.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const dotClasses: Partial<Record<PluginRunStatus, string>> = {
  paused: 'bg-press ring-1 ring-faint',
  'needs-auth': 'bg-warning',
  'needs-configuration': 'bg-warning',
  'needs-dynamic-configuration': 'bg-warning',
  authed: 'bg-success-soft ring-1 ring-success',
  success: 'bg-success-soft ring-1 ring-success',
  error: 'bg-danger',
  cancelled: 'bg-faint',
  ready: 'ring-1 ring-faint',
};

interface PluginStatusBadgeProps {
  status: PluginRunStatus;
  short?: boolean;
  /** In place of the words for the status. */
  label?: string | undefined;
  /** A second line, such as how many documents there are. */
  additionalContent?: ReactNode;
  className?: string;
}

/** How an integration is doing, in a sign and a few words. */
export function PluginStatusBadge({
  status,
  short = false,
  label,
  additionalContent,
  className,
}: PluginStatusBadgeProps) {
  const { t } = useI18n();
  return (
    // Each new status comes in anew.
    <span key={status} className={mergeClassNames('flex min-w-0 animate-fade-in items-center gap-1.5', className)}>
      <span className="grid size-3 shrink-0 place-items-center">
        {isPluginRunBusy(status) ? (
          <Spinner className="size-3" />
        ) : (
          <span className={mergeClassNames('size-1.5 rounded-full', dotClasses[status] ?? 'bg-line-strong')} />
        )}
      </span>
      <span className="min-w-0">
        <span className="block truncate font-medium">
          {label ?? t(pluginStatusLabelKeys[short ? 'short' : 'long'][status])}
        </span>
        {additionalContent !== undefined && (
          <span className="block animate-fade-in text-pretty text-muted">{additionalContent}</span>
        )}
      </span>
    </span>
  );
}
