import { useCoState } from 'jazz-tools/react';
import { useMemo } from 'react';
import { type PluginInstance, RunHistory, type RunHistoryEntry } from '#main/data/shared/document.ts';
import {
  formatRunDuration,
  formatRunError,
  formatRunTime,
  getRunBadges,
  getRunTime,
  getRunTimestamp,
  runEntryTone,
  runResultLabel,
  type ShownRun,
} from '#renderer/integrations/settings/run-history-text.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The earlier runs of an integration, the latest first, from whichever device they were started. */
export function RunHistoryList({ instance }: { instance: PluginInstance }) {
  const { t } = useI18n();
  const history = useCoState(RunHistory, instance.$jazz.refs.runHistory?.id, {
    resolve: { $each: { $onError: 'catch' } },
  });
  const runs = useMemo(
    () => getLoadedRuns(history.$isLoaded ? history : []).toSorted((a, b) => getRunTimestamp(b) - getRunTimestamp(a)),
    [history],
  );

  if (!history.$isLoaded) return null;
  if (runs.length === 0) {
    return <p className="py-12 text-center text-body text-muted">{t('integrations.noRunHistory')}</p>;
  }
  return (
    <div className="divide-y divide-line border-t border-line">
      {runs.map((run) => (
        <RunHistoryEntryRow key={run.$jazz.id} run={run} />
      ))}
    </div>
  );
}

/** Those that do not load are left out; the others are no worse for it. */
const getLoadedRuns = (history: Iterable<{ $isLoaded: boolean }>): RunHistoryEntry[] =>
  Array.from(history).filter((run): run is RunHistoryEntry => run.$isLoaded);

function RunHistoryEntryRow({ run }: { run: RunHistoryEntry }) {
  const { t, locale } = useI18n();
  const error = formatRunError(run.errorMessage, t);
  return (
    <div className="grid gap-1 px-5 py-2.5 text-ui [contain-intrinsic-size:auto_3.75rem] [content-visibility:auto]">
      <div className="flex items-center gap-2">
        <StatusDot tone={runEntryTone(run)} />
        <span className="font-medium">{runResultLabel(run, t)}</span>
        <span className="text-muted">{formatRunTime(getRunTime(run), locale, t)}</span>
        <span className="ml-auto text-small text-muted tabular-nums">{formatRunDuration(run.duration, t)}</span>
      </div>
      <div className="flex flex-wrap gap-1 pl-4">
        <RunResultBadges run={run} />
      </div>
      {error && (
        <p title={error} className="truncate pl-4 text-small text-danger-ink">
          {error}
        </p>
      )}
    </div>
  );
}

export function RunResultBadges({ run }: { run: ShownRun | undefined }) {
  const { t } = useI18n();
  return getRunBadges(run, t).map(({ key, label, tone }) => (
    <Badge key={key} tone={tone}>
      {label}
    </Badge>
  ));
}
