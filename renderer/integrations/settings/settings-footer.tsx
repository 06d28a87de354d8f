import { EyeIcon, PlayIcon, RotateCwIcon, SquareIcon, StepForwardIcon, TriangleAlertIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { RepairButton } from '#renderer/integrations/heal/agent-repair.tsx';
import { PluginStatusBadge } from '#renderer/integrations/runs/plugin-status-badge.tsx';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import {
  documentResultOf,
  formatDocumentResultSummary,
  warningsOf,
} from '#renderer/integrations/settings/document-result-summary.ts';
import { formatRunError } from '#renderer/integrations/settings/run-history-text.ts';
import type { InstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { Button } from '#renderer/kit/button.tsx';
import { isRepeatedClick } from '#renderer/kit/is-repeated-click.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface SettingsFooterProps {
  settings: InstanceSettings;
  onReport: () => void;
  /** The menu with what else can be done. */
  menu: ReactNode;
}

/** How the integration is doing, and the button for its next run. */
export function SettingsFooter({ settings, onReport, menu }: SettingsFooterProps) {
  const i18n = useI18n();
  const { t } = i18n;
  const { instanceId, controller, status, config, error, mailAccount, repair } = settings;
  const { plugin, isRunning, isActive, isOutdated } = controller;
  // A run opens its page a moment after it has begun.
  const tab = useBrowserTab(instanceId);
  const documentResult = useRunStateValue(instanceId, documentResultOf);
  const summary = documentResult && formatDocumentResultSummary(documentResult, i18n);
  const outcome = status === 'success' ? summary : undefined;
  const warnings = useRunStateValue(instanceId, warningsOf);
  // Those of other integrations are for who writes their steps; these name mails.
  const unread = status === 'success' && plugin?.id === 'mail' && warnings?.map(({ message }) => message).join('\n');
  const failure = status === 'error' ? formatRunError(error, t) : unread;

  return (
    <footer className="flex flex-wrap items-center justify-end gap-2 border-t border-line px-5 py-3">
      <div
        className={mergeClassNames(
          'grid min-w-0 flex-1 grid-cols-1 gap-0.5 text-ui',
          failure ? 'basis-full' : 'basis-40',
        )}
      >
        {mailAccount !== 'choice' && <PluginStatusBadge status={status} additionalContent={outcome} />}
        {failure && (
          <p className="max-h-32 overflow-y-auto pl-4.5 text-pretty wrap-anywhere whitespace-pre-line text-muted select-text">
            {failure}
          </p>
        )}
      </div>
      {status === 'error' && repair && <RepairButton fallbackLabel="integrations.retryWithAgent" onRepair={repair} />}
      {status === 'error' && plugin && !repair && (
        <Button type="button" variant="ghost" onClick={onReport}>
          <TriangleAlertIcon />
          {t('integrations.reportIssue')}
        </Button>
      )}
      {isRunning && plugin?.id !== 'mail' && (
        <Button type="button" variant="outline" disabled={!tab} onClick={() => void browserActions.show(instanceId)}>
          <EyeIcon />
          {t('integrations.viewPage')}
        </Button>
      )}
      {menu}
      {mailAccount !== 'choice' && (
        <Button
          disabled={isOutdated || !plugin || !config.isFetched}
          onClick={(event) => isRepeatedClick(event) && event.preventDefault()}
        >
          <MainAction isActive={isActive} isPaused={controller.status === 'paused'} hasFailed={status === 'error'} />
        </Button>
      )}
    </footer>
  );
}

interface MainActionProps {
  isActive: boolean;
  /** At a breakpoint. */
  isPaused: boolean;
  hasFailed: boolean;
}

function MainAction({ isActive, isPaused, hasFailed }: MainActionProps) {
  const { t } = useI18n();
  if (isPaused) {
    return (
      <>
        <StepForwardIcon />
        {t('integrations.continue')}
      </>
    );
  }
  if (isActive) {
    return (
      <>
        <SquareIcon className="size-3! fill-current" />
        {t('integrations.stopAction')}
      </>
    );
  }
  return (
    <>
      {hasFailed ? <RotateCwIcon /> : <PlayIcon className="size-3! fill-current" />}
      {t(hasFailed ? 'integrations.retry' : 'integrations.start')}
    </>
  );
}
