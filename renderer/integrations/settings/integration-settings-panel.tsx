import { memo, type SubmitEvent, useEffect, useEffectEvent, useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { AgentRepairCard } from '#renderer/integrations/heal/agent-repair.tsx';
import { ConfigErrorNotice } from '#renderer/integrations/settings/config-error-notice.tsx';
import { DownloadDialog } from '#renderer/integrations/settings/download-dialog.tsx';
import { FoldingSection } from '#renderer/integrations/settings/folding-section.tsx';
import { ReportIssueDialog } from '#renderer/integrations/settings/report-issue-dialog.tsx';
import { RunHistoryList } from '#renderer/integrations/settings/run-history-list.tsx';
import { SettingsActionsMenu } from '#renderer/integrations/settings/settings-actions-menu.tsx';
import { SettingsFooter } from '#renderer/integrations/settings/settings-footer.tsx';
import { SettingsHeader } from '#renderer/integrations/settings/settings-header.tsx';
import { SettingsTabs } from '#renderer/integrations/settings/settings-tabs.tsx';
import { UpdateRequiredCard } from '#renderer/integrations/settings/update-required-card.tsx';
import { useInstanceSettings } from '#renderer/integrations/settings/use-instance-settings.ts';
import { useSaveOnLeave } from '#renderer/integrations/settings/use-save-on-leave.ts';
import { DeveloperSection } from '#renderer/integrations/steps/developer-section.tsx';
import { useIsInstanceRemoved } from '#renderer/integrations/use-instance-removal.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Notice } from '#renderer/kit/notice.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { textField, useUrlState } from '#renderer/kit/use-url-state.ts';
import { ForWriters } from '#renderer/organizations/for-writers.tsx';
import { rpcClient } from '#renderer/rpc.ts';

interface IntegrationSettingsPanelProps {
  instanceId: string;
  /** Once the integration has been removed, by whomever. */
  onDelete: () => void;
  /** Closes the quick settings, which show less than the page. */
  onClose?: () => void;
}

/** The one place where the user looks after an integration: name, sign-in, configuration and runs. */
export function IntegrationSettingsPanel({ instanceId, onDelete, onClose }: IntegrationSettingsPanelProps) {
  const settings = useInstanceSettings(instanceId);
  const { controller, entry, form, config, pageHtml, repair } = settings;
  const { instance, plugin, isActive, isOutdated } = controller;
  const report = useReportRequest();
  const [isDownloadOpen, setIsDownloadOpen] = useState(false);
  const isRemoved = useIsInstanceRemoved(instanceId);
  const leave = useEffectEvent(onDelete);
  useEffect(() => {
    if (isRemoved) leave();
  }, [isRemoved]);
  useSaveOnLeave(settings, isRemoved);
  useDocumentTitle(plugin && `${plugin.name} - Settings Modal`);

  const submit = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (controller.status === 'paused') void rpcClient.debugger.next({ instanceId });
    else void (isActive ? controller.stop() : settings.start());
  };
  const error = form.saveError ?? config.error;

  return (
    <>
      <ForWriters noticeClassName={mergeClassNames('m-5 mb-0', onClose && 'mr-14')}>
        <SettingsHeader instance={instance} entry={entry} className={mergeClassNames(onClose && 'pr-14')} />
        <form onSubmit={submit}>
          {isOutdated ? <UpdateRequiredCard /> : plugin && <SettingsTabs settings={settings} />}
          {!isOutdated && entry?.error !== undefined && (
            <Notice tone="danger" className="m-5">
              {entry.error}
            </Notice>
          )}
          {error && (
            <div className="px-5 pb-5">
              <ConfigErrorNotice error={error} />
            </div>
          )}
          <AgentRepairCard instanceId={instanceId} />
          <SettingsFooter
            settings={settings}
            onReport={report.open}
            menu={
              <SettingsActionsMenu
                settings={settings}
                isQuickMenu={onClose !== undefined}
                onReport={report.open}
                onDownloadOlder={() => setIsDownloadOpen(true)}
              />
            }
          />
        </form>
        {!onClose && <DeveloperSection settings={settings} />}
      </ForWriters>
      {!onClose && instance && <EarlierRuns instance={instance} />}
      <DownloadDialog
        isOpen={isDownloadOpen}
        onClose={() => setIsDownloadOpen(false)}
        onStart={(startDateOverride) => void settings.start({ startDateOverride })}
      />
      {plugin && (
        <ReportIssueDialog
          isOpen={report.isOpen}
          onClose={report.close}
          pluginName={plugin.name}
          pluginId={plugin.id}
          error={settings.error}
          htmlContent={pageHtml}
          onInvestigateWithAgent={repair && ((description) => void repair(description || undefined))}
        />
      )}
    </>
  );
}

const reportFields = { report: textField };

/** Other pages and the collection browser open the report by the address. */
function useReportRequest() {
  const [isWanted, setIsWanted] = useState(false);
  const [{ report }, change] = useUrlState(reportFields);
  return {
    isOpen: isWanted || report !== undefined,
    open: () => setIsWanted(true),
    close: () => {
      setIsWanted(false);
      if (report !== undefined) change({ report: undefined });
    },
  };
}

function useDocumentTitle(title: string | undefined) {
  useEffect(() => {
    if (title === undefined) return undefined;
    const previous = document.title;
    document.title = title;
    return () => {
      document.title = previous;
    };
  }, [title]);
}

/** There may be hundreds: they aren't drawn anew for what is typed above them. */
const EarlierRuns = memo(function EarlierRuns({ instance }: { instance: PluginInstance }) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <FoldingSection title={t('integrations.runHistory')} isOpen={isOpen} onToggle={setIsOpen}>
      <RunHistoryList instance={instance} />
    </FoldingSection>
  );
});
