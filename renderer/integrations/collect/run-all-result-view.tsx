import { atom, useAtomValue } from 'jotai';
import { ActivityIcon } from 'lucide-react';
import { useNavigate } from 'react-router';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { CollectSection, CollectStatusCard } from '#renderer/integrations/collect/collect-cards.tsx';
import type { RunAllViewProps } from '#renderer/integrations/collect/run-all-progress-view.tsx';
import { AttentionSection } from '#renderer/integrations/collect/run-all-rows.tsx';
import {
  idleRunAllState,
  type RunAllMode,
  type RunAllSkipReason,
  runAllStateAtom,
} from '#renderer/integrations/collect/run-all-state.ts';
import { useNewDocumentCount } from '#renderer/integrations/collect/use-new-document-count.ts';
import { healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CardNote } from '#renderer/kit/card.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

type ResultViewProps = RunAllViewProps & { onStart: (mode: RunAllMode) => void };

/** Reasons that the user can do something about. */
const mendable: ReadonlySet<RunAllSkipReason | undefined> = new Set(['sign-in-skipped', 'needs-auth', 'needs-config']);

/** Those that the agent is repairing, and those that have been collected from since. */
const settledInstancesAtom = atom((get) => {
  const repairs = get(healStatesAtom);
  const isSettled = ([id, { status, mode, documentResult }]: [string, PluginRunState]) =>
    (repairs[id]?.status === 'running' && status !== 'start-auth') ||
    (status === 'success' && mode === 'getDocuments' && documentResult.failed === 0);
  return Object.entries(get(pluginRunStatesAtom))
    .filter(isSettled)
    .map(([id]) => id)
    .join(' ');
});

function useSettledInstances(): ReadonlySet<string> {
  return new Set(useAtomValue(settledInstancesAtom).split(' '));
}

/** What came, and what needs attention. */
export function RunAllResultView({ runAll, instances, onStart }: ResultViewProps) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const newCount = useNewDocumentCount(runAll);
  const settled = useSettledInstances();
  const attention = instances.filter(
    ({ $jazz: { id } }) => !settled.has(id) && (runAll.failed.includes(id) || mendable.has(runAll.skipReasons[id])),
  );
  const isStopped = runAll.status === 'stopped';
  const summary =
    attention.length > 0 ? t('runall.summaryIssues', { count: attention.length }) : t('runall.summaryUpToDate');

  const leave = () => {
    runStore.set(runAllStateAtom, idleRunAllState);
    void navigate(orgId ? `/org/${orgId}` : '/');
  };
  return (
    <>
      <CollectSection icon={<ActivityIcon />} title={t('runall.sectionResult')}>
        <CollectStatusCard
          title={isStopped ? t('runall.summaryStopped') : summary}
          status={t('runall.summaryNewInvoices', { count: newCount })}
          tone={isStopped ? 'muted' : attention.length > 0 ? 'amber' : 'green'}
          actions={
            <>
              <Button variant="outline" onClick={() => onStart('smart')}>
                {t('runall.runAgain')}
              </Button>
              <Button onClick={leave}>{t('runall.done')}</Button>
            </>
          }
        />
      </CollectSection>
      <AttentionSection runAll={runAll} instances={attention} />
    </>
  );
}

const isRecentSuccessReason = (reason: RunAllSkipReason): boolean => reason === 'recent-success';

/** Nothing was started: all is up to date, or something is in the way. */
export function NothingToRunSection({ runAll, instances, onStart }: ResultViewProps) {
  const { t } = useI18n();
  const reasons = Object.values(runAll.skipReasons);
  const isAllFresh = reasons.length > 0 && reasons.every(isRecentSuccessReason);
  const blocked = instances.filter(({ $jazz }) => {
    const reason = runAll.skipReasons[$jazz.id];
    return reason !== undefined && !isRecentSuccessReason(reason);
  });
  return (
    <>
      <CollectSection icon={<ActivityIcon />} title={t('runall.sectionResult')}>
        <CollectStatusCard
          title={t(isAllFresh ? 'runall.nothingTitle' : 'runall.nothingBlockedTitle')}
          actions={<Button onClick={() => onStart('force')}>{t('runall.runAnyway')}</Button>}
        >
          <CardNote>{t(isAllFresh ? 'runall.nothingDescription' : 'runall.nothingBlockedDescription')}</CardNote>
        </CollectStatusCard>
      </CollectSection>
      <AttentionSection runAll={runAll} instances={blocked} />
    </>
  );
}
