import type { ExportProgress } from '#main/exports/shared/export-sync.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ExportSyncBadgeProps {
  /** Absent until it is known. */
  unsyncedCount: number | undefined;
  /** While a sync runs. */
  progress?: ExportProgress | undefined;
}

export function ExportSyncBadge({ unsyncedCount, progress }: ExportSyncBadgeProps) {
  const { t } = useI18n();
  if (progress) {
    const { processed, total, failed } = progress;
    return (
      <Badge tone="accent" className="shrink-0 tabular-nums">
        {t('export.exporting')}
        {total > 0 && ` ${processed}/${total}`}
        {failed > 0 && ` (${t('export.failedCount', { count: failed })})`}
      </Badge>
    );
  }
  if (unsyncedCount === undefined) return null;
  if (unsyncedCount > 0) {
    return (
      <Badge tone="warning" className="shrink-0 tabular-nums">
        <StatusDot tone="amber" className="size-1.5" />
        {t('export.pendingCount', { count: unsyncedCount })}
      </Badge>
    );
  }
  return (
    <Badge tone="success" className="shrink-0">
      ✓ {t('export.upToDate')}
    </Badge>
  );
}
