/*
 * Shows a run over all integrations while it is under way. The record of the run says which
 * instances are active, and the browser snapshot sorts these into signing in, asking and running.
 * As long as something else remains, a progress card with a stop button stands above those groups.
 * Once each remaining integration waits for a sign-in, the view changes to a result so far, where
 * the open sign-ins can be put off together.
 */
import { ActivityIcon, LoaderIcon } from 'lucide-react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { signInQueue, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { CollectSection, CollectStatusCard } from '#renderer/integrations/collect/collect-cards.tsx';
import { sumNewDocuments } from '#renderer/integrations/collect/new-documents.ts';
import { NeedsYouGroup, RunAllItems, RunningInstanceRow } from '#renderer/integrations/collect/run-all-rows.tsx';
import { skipAllSignIns, stopRunAll } from '#renderer/integrations/collect/run-all-session.ts';
import { listRemaining, runAllProgress, type RunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CardList } from '#renderer/kit/card.tsx';
import { isRepeatedClick } from '#renderer/kit/is-repeated-click.ts';
import { ProgressBar } from '#renderer/kit/progress-bar.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/**
 * `runAll` refers to integrations by id; `instances` supplies the objects to draw and their order.
 */
export interface RunAllViewProps {
  runAll: RunAllState;
  instances: readonly PluginInstance[];
}

/** While all integrations run. Once only sign-ins are left, it tells the result so far. */
export function RunAllProgressView({ runAll, instances }: RunAllViewProps) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId() ?? '';
  const snapshot = useBrowserSnapshot();
  const waitingIds = new Set(signInQueue(snapshot).map(({ id }) => id));
  const askingIds = new Set(snapshot.tabs.filter(({ phase }) => phase === 'needs-input').map(({ id }) => id));
  const newCount = sumNewDocuments(runAll);
  // Having a key in activePhases is enough, whatever the phase. Instances without one appear in
  // none of the three groups below.
  const active = instances.filter(({ $jazz }) => $jazz.id in runAll.activePhases);
  const signingIn = active.filter(({ $jazz }) => waitingIds.has($jazz.id));
  const asking = active.filter(({ $jazz }) => askingIds.has($jazz.id));
  // What is left once those that wait for the user are taken out, so none is listed as running
  // while its run stands still.
  const running = active.filter((instance) => !signingIn.includes(instance) && !asking.includes(instance));
  const remaining = listRemaining(runAll);
  const { done, total, percent } = runAllProgress(runAll);
  // While stopping, the title changes, the tone is muted and the stop button is disabled, so that
  // a stop is not asked for again.
  const isStopping = runAll.stopping ?? false;

  // `every` is true for an empty list, hence the length check: without it, a run with nothing
  // remaining would be shown as one with open sign-ins. A single remaining id outside `waitingIds`
  // keeps the progress view.
  if (remaining.length > 0 && remaining.every((id) => waitingIds.has(id))) {
    return <OpenSignInsView runAll={runAll} instances={instances} signingIn={signingIn} newCount={newCount} />;
  }
  // Parts that do not apply are false and get filtered out. With two running and five new
  // documents, both texts are joined by a dot. With none running but a question open, the first is
  // dropped, and while stopping only the new documents can remain.
  const status = [
    !isStopping &&
      (running.length > 0
        ? t('runall.overviewCollecting', { count: running.length })
        : asking.length === 0 && t('runall.overviewStarting')),
    newCount > 0 && t('runall.newInvoices', { count: newCount }),
  ].filter(Boolean);
  return (
    <>
      <CollectSection
        icon={<ActivityIcon />}
        title={t('runall.sectionProgress')}
        note={t('runall.overviewDescription')}
      >
        <CollectStatusCard
          title={isStopping ? t('runall.stopping') : t('runall.progress', { done, total })}
          status={status.length > 0 ? status.join(' · ') : undefined}
          tone={isStopping ? 'muted' : 'green'}
          pulse
          actions={
            <Button
              variant="outline"
              disabled={isStopping}
              onClick={(event) => !isRepeatedClick(event) && void stopRunAll(orgId)}
            >
              {t('runall.stopAll')}
            </Button>
          }
        >
          <ProgressBar value={percent} aria-label={t('runall.sectionProgress')} className="h-1 rounded-none" />
        </CollectStatusCard>
      </CollectSection>
      {signingIn.length + asking.length > 0 && <NeedsYouGroup signingIn={signingIn} asking={asking} />}
      {running.length > 0 && (
        <CollectSection icon={<LoaderIcon />} title={t('runall.groupRunning')}>
          <CardList>
            {running.map((instance) => (
              <RunningInstanceRow key={instance.$jazz.id} instance={instance} />
            ))}
          </CardList>
        </CollectSection>
      )}
    </>
  );
}

/**
 * Takes `signingIn` and `newCount` from the progress view, so both views go by the same numbers
 * when one replaces the other.
 */
function OpenSignInsView({
  runAll,
  instances,
  signingIn,
  newCount,
}: RunAllViewProps & { signingIn: readonly PluginInstance[]; newCount: number }) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId() ?? '';
  // Failures are listed before the run is over, since only the user's sign-ins are still awaited.
  // If there are none, RunAllItems draws nothing.
  const failed = instances.filter(({ $jazz }) => runAll.failed.includes($jazz.id));
  return (
    <>
      <CollectSection icon={<ActivityIcon />} title={t('runall.sectionResult')}>
        <CollectStatusCard
          title={t('runall.signInsOpen', { count: signingIn.length })}
          status={`${t('runall.everythingElseDone')} · ${t('runall.summaryNewInvoices', { count: newCount })}`}
          tone="amber"
          actions={
            <Button variant="outline" onClick={() => skipAllSignIns(orgId)}>
              {t('runall.signInLater')}
            </Button>
          }
        />
      </CollectSection>
      <NeedsYouGroup signingIn={signingIn} />
      <RunAllItems group="needs-you" runAll={runAll} instances={failed} />
    </>
  );
}
