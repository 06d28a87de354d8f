import { atom, useAtomValue } from 'jotai';
import { ActivityIcon, EllipsisIcon, HistoryIcon } from 'lucide-react';
import { useMemo } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived, setPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { isWaitingForSignIn, useBrowserTab } from '#renderer/browser/browser-state.ts';
import { tabPhaseLabel } from '#renderer/browser/tab-phase-label.ts';
import { ArchiveMenuItem } from '#renderer/integrations/archive-menu-item.tsx';
import { CollectSection, CollectStatusCard } from '#renderer/integrations/collect/collect-cards.tsx';
import { classifyInstanceStatus, instanceStandingAtom } from '#renderer/integrations/collect/instance-standing.ts';
import { RECENT_RUNS_SHOWN } from '#renderer/integrations/collect/recent-runs.ts';
import { listRemaining, runAllStateOfAtom } from '#renderer/integrations/collect/run-all-state.ts';
import { RunResultRow } from '#renderer/integrations/collect/run-result-row.tsx';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { openQuestion } from '#renderer/integrations/runs/put-off-questions.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { RunHistoryList } from '#renderer/integrations/settings/run-history-list.tsx';
import { formatRunError, getRunTime } from '#renderer/integrations/settings/run-history-text.ts';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { useInstancePlugin } from '#renderer/integrations/use-instance-plugin.ts';
import { Badge } from '#renderer/kit/badge.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { CardList, CardNote } from '#renderer/kit/card.tsx';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from '#renderer/kit/dropdown-menu.tsx';
import { isRepeatedClick } from '#renderer/kit/is-repeated-click.ts';
import { PageBody } from '#renderer/kit/page-body.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { RelativeTime } from '#renderer/kit/relative-time.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** One integration: how it is doing, what can be done with it, and its last runs. */
export function IntegrationDetailView({ instance }: { instance: PluginInstance }) {
  const { t } = useI18n();
  const { name, icon, isDevMode } = useInstancePlugin(instance);
  return (
    <>
      <PageHeader
        title={
          <span className="flex items-center gap-2">
            <IntegrationIcon {...icon} />
            <span className="truncate">{name}</span>
            {isDevMode && <Badge>{t('integrations.local')}</Badge>}
          </span>
        }
      />
      <PageBody>
        <CollectSection icon={<ActivityIcon />} title={t('runall.sectionStatus')}>
          <InstanceStatusCard instance={instance} />
        </CollectSection>
        <CollectSection icon={<HistoryIcon />} title={t('integrations.recentRuns')}>
          <CardList>
            <RunHistoryList instance={instance} latestCount={RECENT_RUNS_SHOWN} Row={RunResultRow} />
          </CardList>
        </CollectSection>
      </PageBody>
    </>
  );
}

function InstanceStatusCard({ instance }: { instance: PluginInstance }) {
  const { t, locale } = useI18n();
  const { id } = instance.$jazz;
  const standing = useAtomValue(instanceStandingAtom(id));
  const tab = useBrowserTab(id);
  const { isRunning } = usePluginRunController(id);
  const status = classifyInstanceStatus(standing, t, locale);
  const waitsForSignIn = tab !== undefined && isWaitingForSignIn(tab);
  const isPutAway = isPluginInstanceArchived(instance) && !isRunning;
  const [latestRun] = standing.runs;
  const latestError =
    latestRun?.result === 'error' && !standing.repair ? formatRunError(latestRun.errorMessage, t) : '';

  const findTitle = () => {
    if (waitsForSignIn) return t('browser.waitingForSignIn');
    if (isPutAway) return t('integrations.archived');
    if (isRunning && tab && !standing.repair) return tabPhaseLabel(tab, t);
    if (status.kind === 'loading') return t('runall.loading');
    return status.kind === 'ready' ? t('runall.readyToRun') : status.label;
  };
  const describeLatestRun = () => {
    const date = getRunTime(latestRun);
    if (!date) return t('runall.neverRun');
    const isInTitle = status.kind === 'failed' || status.kind === 'stopped';
    return (
      <>
        {!isInTitle && `${t('runall.lastRun')} `}
        <RelativeTime date={date} />
      </>
    );
  };
  return (
    <CollectStatusCard
      title={findTitle()}
      status={standing.ready ? describeLatestRun() : undefined}
      tone={waitsForSignIn ? 'amber' : isPutAway ? 'muted' : status.tone}
      pulse={isRunning}
      actions={<InstanceActions instance={instance} isPutAway={isPutAway} />}
    >
      {isPutAway ? (
        <CardNote>{t('integrations.archivedHint')}</CardNote>
      ) : (
        latestError && <CardNote tone="red">{latestError}</CardNote>
      )}
    </CollectStatusCard>
  );
}

function InstanceActions({ instance, isPutAway }: { instance: PluginInstance; isPutAway: boolean }) {
  const { t } = useI18n();
  const { id } = instance.$jazz;
  const tab = useBrowserTab(id);
  const { status, isActive, needsConfig } = usePluginRunController(id);
  const { openInstanceSettings } = useInstanceSettingsParam();
  const settings = (
    <Button variant={needsConfig && !isPutAway ? 'default' : 'outline'} onClick={() => openInstanceSettings(id)}>
      {t(needsConfig && !isPutAway ? 'integrations.configure' : 'integrations.settings')}
    </Button>
  );
  if (isPutAway) {
    return (
      <>
        {settings}
        <Button onClick={() => setPluginInstanceArchived(instance, false)}>{t('integrations.unarchive')}</Button>
      </>
    );
  }
  const waitsForSignIn = tab !== undefined && isWaitingForSignIn(tab);
  return (
    <>
      {status === 'needs-dynamic-configuration' && (
        <Button onClick={() => openQuestion(id)}>{t('integrations.select')}</Button>
      )}
      {tab && (
        <Button variant={waitsForSignIn ? 'default' : 'outline'} onClick={() => void browserActions.show(id)}>
          {t(waitsForSignIn ? 'runall.signIn' : 'runall.watch')}
        </Button>
      )}
      {settings}
      {!needsConfig && <RunButton instanceId={id} />}
      <DropdownMenu>
        <DropdownMenuTrigger asChild>
          <Button variant="ghost" size="icon" aria-label={t('integrations.moreActions')}>
            <EllipsisIcon />
          </Button>
        </DropdownMenuTrigger>
        <DropdownMenuContent align="end">
          <ArchiveMenuItem Item={DropdownMenuItem} instance={instance} isActive={isActive} />
        </DropdownMenuContent>
      </DropdownMenu>
    </>
  );
}

/** While all integrations run, each gets its turn by itself. */
function RunButton({ instanceId }: { instanceId: string }) {
  const { t } = useI18n();
  const { isActive, start, stop } = usePluginRunController(instanceId);
  const isInQueue = useAtomValue(
    useMemo(
      () =>
        atom((get) => {
          const runAll = get(runAllStateOfAtom(instanceId));
          return runAll.status === 'running' && listRemaining(runAll).includes(instanceId);
        }),
      [instanceId],
    ),
  );
  if (isActive) {
    return (
      <Button variant="outline" onClick={(event) => !isRepeatedClick(event) && void stop()}>
        {t('integrations.stop')}
      </Button>
    );
  }
  if (!isInQueue) return <Button onClick={() => void start()}>{t('integrations.run')}</Button>;
  return (
    <WithTooltip content={t('runall.partOfRunAll')}>
      {/* A disabled button tells nothing to the pointer. */}
      <span>
        <Button disabled>{t('integrations.run')}</Button>
      </span>
    </WithTooltip>
  );
}
