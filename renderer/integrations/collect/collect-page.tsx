import { useEffect, useEffectEvent } from 'react';
import { useSearchParams } from 'react-router';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { EmbeddedBrowserPanel } from '#renderer/browser/embedded-browser-panel.tsx';
import { IntegrationDetailView } from '#renderer/integrations/collect/integration-detail-view.tsx';
import {
  CollectEmptySection,
  CollectPreparingSection,
  RunAllOverview,
} from '#renderer/integrations/collect/run-all-overview.tsx';
import { RunAllProgressView } from '#renderer/integrations/collect/run-all-progress-view.tsx';
import { NothingToRunSection, RunAllResultView } from '#renderer/integrations/collect/run-all-result-view.tsx';
import { parseRunAllMode, type RunAllMode, useRunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import { triggerRunAll } from '#renderer/integrations/collect/trigger-run-all.ts';
import { useCollectInstances } from '#renderer/integrations/collect/use-collect-instances.ts';
import { useCollectSelection } from '#renderer/integrations/collect/use-collect-selection.ts';
import { PageBody } from '#renderer/kit/page-body.tsx';
import { PageHeader } from '#renderer/kit/page-header.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

/** A vendor's page, one integration, or how all of them are doing. */
export function CollectPage() {
  const { t } = useI18n();
  const { shownTabId, selectedIntegration } = useCollectSelection();
  const { instances } = useCollectInstances();
  const selected = instances.find(({ $jazz }) => $jazz.id === selectedIntegration);
  useTabParameter();
  if (shownTabId !== undefined) return <EmbeddedBrowserPanel />;
  if (selected) return <IntegrationDetailView key={selected.$jazz.id} instance={selected} />;
  return (
    <>
      <PageHeader title={t('common.collect')} />
      <PageBody>
        <RunAllSections />
      </PageBody>
    </>
  );
}

function RunAllSections() {
  const runAll = useRunAllState();
  const { instances, active, loaded, isLost } = useCollectInstances();
  const [parameters, setParameters] = useSearchParams();
  const mode = parseRunAllMode(parameters.get('mode') ?? undefined);
  useRunAllStart(mode);
  const start = (next: RunAllMode) => setParameters({ mode: next }, { replace: true });

  if (mode) return <CollectPreparingSection />;
  if (runAll.status === 'running') return <RunAllProgressView runAll={runAll} instances={instances} />;
  if (runAll.status !== 'idle' && !runAll.isSeen) {
    const ResultView = runAll.status === 'nothing-to-run' ? NothingToRunSection : RunAllResultView;
    return <ResultView runAll={runAll} instances={instances} onStart={start} />;
  }
  if (isLost) return null;
  if (loaded && instances.length === 0) {
    return <CollectEmptySection onAdded={(id) => setParameters({ integration: id, instanceSettingsOpen: id })} />;
  }
  return <RunAllOverview instances={active} isLoading={!loaded && instances.length === 0} onStart={start} />;
}

const RUN_ALL_START_RETRY_MS = 250;
/** Whoever has not loaded by then is left out. */
const RUN_ALL_READY_TIMEOUT_MS = 10_000;

/** A mode in the address starts all integrations, as soon as enough is known of them. */
function useRunAllStart(mode: RunAllMode | undefined): void {
  const { organization, active, loaded } = useCollectInstances();
  const { track } = useAnalytics();
  const [, setParameters] = useSearchParams();
  const mayChange = useChangeCheck();

  const tryToStart = useEffectEvent((wantedMode: RunAllMode, allowUnready: boolean): boolean => {
    if (!organization || !(loaded || allowUnready)) return false;
    const answer =
      mayChange(organization) &&
      triggerRunAll({ mode: wantedMode, organization, instances: active, track, allowUnready });
    if (answer === 'not-ready') return false;
    setParameters({}, { replace: true });
    return true;
  });
  useEffect(() => {
    if (!mode) return undefined;
    const startedAt = Date.now();
    const retry = setInterval(() => {
      if (tryToStart(mode, Date.now() - startedAt > RUN_ALL_READY_TIMEOUT_MS)) clearInterval(retry);
    }, RUN_ALL_START_RETRY_MS);
    if (tryToStart(mode, false)) clearInterval(retry);
    return () => clearInterval(retry);
  }, [mode]);
}

/** Links may lead to a vendor's page. */
function useTabParameter(): void {
  const { mode } = useBrowserSnapshot();
  const [parameters, setParameters] = useSearchParams();
  const tabId = parameters.get('tab');
  const showTab = useEffectEvent((id: string) => {
    void browserActions.show(id);
    setParameters({}, { replace: true });
  });
  useEffect(() => {
    if (tabId !== null && mode === 'embedded') showTab(tabId);
  }, [tabId, mode]);
}
