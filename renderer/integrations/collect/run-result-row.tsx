import type { RunHistoryEntry } from '#main/data/shared/document.ts';
import {
  formatRunDuration,
  formatRunError,
  formatRunTime,
  getRunBadges,
  getRunTime,
  runEntryTone,
  runResultLabel,
} from '#renderer/integrations/settings/run-history-text.ts';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** An earlier run by what it brought. */
export function RunResultRow({ run }: { run: RunHistoryEntry }) {
  const { t, locale } = useI18n();
  const [yielded, ...others] = getRunBadges(run, t).map(({ label }) => label);
  const error = run.result === 'error' ? formatRunError(run.errorMessage, t) : '';
  return (
    <div className="flex items-baseline gap-3 px-4 py-3">
      <StatusDot tone={runEntryTone(run)} className="size-1.5 -translate-y-0.5" />
      <div className="min-w-0 flex-1">
        <p className="text-ui font-medium">{run.result === 'success' ? yielded : runResultLabel(run, t)}</p>
        <p className="text-small text-muted">{[formatRunTime(getRunTime(run), locale, t), ...others].join(' · ')}</p>
        {error && (
          <p title={error} className="truncate text-small text-danger-ink">
            {error}
          </p>
        )}
      </div>
      <span className="text-small text-muted tabular-nums">{formatRunDuration(run.duration, t)}</span>
    </div>
  );
}
