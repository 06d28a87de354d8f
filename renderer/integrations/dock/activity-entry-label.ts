import { documentDay } from '#main/data/shared/document-day.ts';
import { countNewDocuments, getRunProgress } from '#main/plugin-format/run-progress.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import type { ActivityKind } from '#renderer/integrations/dock/activity-entries.ts';
import { getRunStatusLabel } from '#renderer/integrations/runs/run-status.ts';
import { formatOutOfRange } from '#renderer/integrations/settings/document-result-summary.ts';
import { formatRunError } from '#renderer/integrations/settings/run-history-text.ts';
import { formatDay } from '#renderer/kit/format-values.ts';
import type { Translator } from '#renderer/kit/use-i18n.ts';

interface LabelledRun {
  state: PluginRunState | undefined;
  kind: ActivityKind;
  /** Of the organization: earlier documents aren't looked for. */
  startDate: Date | undefined;
}

/** How a run is doing, or what it has brought, in one line. */
export function activityEntryLabel({ state, kind, startDate }: LabelledRun, i18n: Translator): string {
  const { locale, t } = i18n;
  if (kind.type === 'needs-help') return t('integrations.aiNeedsHelp');
  if (state?.status === 'start-auth') return t('browser.waitingForSignIn');
  if (state?.status === 'needs-dynamic-configuration') return t('browser.phaseNeedsInput');
  if (kind.type === 'healing') return t('integrations.aiHealing', { attempt: kind.attempt, max: kind.max });
  if (kind.type === 'creating') return t('integrations.aiCreating');
  if (state?.status === 'error' && state.error) return formatRunError(state.error, t);
  const count = countNewDocuments(state);
  const failed = state?.documentResult.failed ?? 0;
  const missing = failed > 0 && t('integrations.failedDocuments', { count: failed });
  if (count > 0) return [t('integrations.newInvoicesFound', { count }), missing].filter(Boolean).join(' · ');
  if (state?.status !== 'success' || getRunProgress(state) !== 1) return getRunStatusLabel(state?.status ?? 'ready', t);

  const { alreadyExist, outOfRange } = state.documentResult;
  const details = [
    missing,
    alreadyExist > 0 && t('integrations.alreadyExist', { count: alreadyExist }),
    outOfRange > 0 && formatOutOfRange(state.documentResult, i18n),
  ].filter(Boolean);
  if (details.length > 0) return t('integrations.noNewInvoicesWithDetails', { details: details.join(' · ') });
  if (startDate) return t('integrations.invoicesSince', { date: formatDay(documentDay(startDate), locale) });
  return t('integrations.noNewInvoices');
}
