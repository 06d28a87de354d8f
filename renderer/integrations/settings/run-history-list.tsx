import { useCoState } from 'jazz-tools/react';
import { type ComponentType, useState } from 'react';
import { type PluginInstance, RunHistory, RunHistoryEntry } from '#main/data/shared/document.ts';
import {
  formatRunDuration,
  formatRunError,
  formatRunTime,
  getRunBadges,
  getRunTime,
  runEntryTone,
  runResultLabel,
  type ShownRun,
} from '#renderer/integrations/settings/run-history-text.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { ShowMoreButton } from '#renderer/kit/page-body.tsx';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface RunHistoryListProps {
  instance: PluginInstance;
  /** Shown at first. Somebody who looks for a fault needs the latest ones. */
  latestCount?: number;
  Row?: ComponentType<{ run: RunHistoryEntry }>;
}

/** The earlier runs of an integration, the latest first, from whichever device they were started. */
export function RunHistoryList({ instance, latestCount = 20, Row = RunHistoryEntryRow }: RunHistoryListProps) {
  const { t } = useI18n();
  const [showsAll, setShowsAll] = useState(false);
  const history = useCoState(RunHistory, instance.$jazz.refs.runHistory?.id);
  if (!history.$isLoaded) return null;

  const ids = [...history.$jazz.refs].map(({ id }) => id).toReversed();
  if (ids.length === 0) {
    return <p className="py-12 text-center text-body text-muted">{t('integrations.noRunHistory')}</p>;
  }
  const isLonger = ids.length > latestCount;
  return (
    <div className="divide-y divide-line">
      {ids.slice(0, showsAll ? undefined : latestCount).map((id) => (
        <LoadedRun key={id} id={id} Row={Row} />
      ))}
      {isLonger && !showsAll && (
        <ShowMoreButton className="h-10 rounded-none" onClick={() => setShowsAll(true)}>
          {t('runall.showAllRuns', { count: ids.length })}
        </ShowMoreButton>
      )}
    </div>
  );
}

/** Each run loads by itself: one that can't be read is left out, and the others are no worse for it. */
function LoadedRun({ id, Row }: { id: string; Row: ComponentType<{ run: RunHistoryEntry }> }) {
  const run = useCoState(RunHistoryEntry, id);
  if (run.$isLoaded) return <Row run={run} />;
  return run.$jazz.loadingState === 'loading' ? <div className="h-15" /> : null;
}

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

function RunResultBadges({ run }: { run: ShownRun | undefined }) {
  const { t } = useI18n();
  return getRunBadges(run, t).map(({ key, label, tone }) => (
    <Badge key={key} tone={tone}>
      {label}
    </Badge>
  ));
}
