import { atom, useAtomValue } from 'jotai';
import { ActivityIcon } from 'lucide-react';
import { useMemo } from 'react';
import { useNavigate } from 'react-router';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { CollectSection, CollectStatusCard } from '#renderer/integrations/collect/collect-cards.tsx';
import { instanceStandingAtom, isWaitingForUser, needsUser } from '#renderer/integrations/collect/instance-standing.ts';
import type { RunAllViewProps } from '#renderer/integrations/collect/run-all-progress-view.tsx';
import { AttentionSection } from '#renderer/integrations/collect/run-all-rows.tsx';
import {
  changeRunAllState,
  type RunAllMode,
  type RunAllSkipReason,
} from '#renderer/integrations/collect/run-all-state.ts';
import { useNewDocumentCount } from '#renderer/integrations/collect/use-new-document-count.ts';
import { pluginRunStatesAtom } from '#renderer/integrations/runs/run-states.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CardNote } from '#renderer/kit/card.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

type ResultViewProps = RunAllViewProps & { onStart: (mode: RunAllMode) => void };

/** Reasons that the user can do something about. */
const mendable: ReadonlySet<RunAllSkipReason | undefined> = new Set(['sign-in-skipped', 'needs-auth', 'needs-config']);
/** Reasons behind which there is a run that the user may stop. */
const stoppable: typeof mendable = new Set(['already-running', 'user-skipped']);

/**
 * Those from which not all has come, neither with the others nor in a run of their own: one that was already running
 * may fail long after the others have ended.
 */
function useInstancesInNeed({ runAll, instances }: RunAllViewProps): PluginInstance[] {
  const idsAtom = useMemo(
    () =>
      atom((get) => {
        const states = get(pluginRunStatesAtom);
        const isInNeed = (instance: PluginInstance): boolean => {
          const { id } = instance.$jazz;
          const { mode, documentResult } = states[id] ?? {};
          const standing = get(instanceStandingAtom(id));
          const { status, repair } = standing;
          const isCollected = status === 'success' && mode === 'getDocuments' && documentResult?.failed === 0;
          if (isCollected || (repair && !isWaitingForUser(status)) || isPluginInstanceArchived(instance)) return false;
          const reason = runAll.skipReasons[id];
          return (
            runAll.failed.includes(id) ||
            mendable.has(reason) ||
            (status === 'cancelled' && stoppable.has(reason) && runAll.status !== 'stopped') ||
            needsUser(standing)
          );
        };
        // As text: nothing is drawn anew while it stays the same.
        return instances
          .filter(isInNeed)
          .map(({ $jazz }) => $jazz.id)
          .join(' ');
      }),
    [runAll, instances],
  );
  const ids = useAtomValue(idsAtom).split(' ');
  return instances.filter(({ $jazz }) => ids.includes($jazz.id));
}

/** What came, and what needs attention. */
export function RunAllResultView({ runAll, instances, onStart }: ResultViewProps) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const newCount = useNewDocumentCount(runAll);
  const attention = useInstancesInNeed({ runAll, instances });
  const isStopped = runAll.status === 'stopped';
  const summary =
    attention.length > 0 ? t('runall.summaryIssues', { count: attention.length }) : t('runall.summaryUpToDate');

  const leave = () => {
    if (orgId) changeRunAllState(orgId, () => ({ status: 'idle' }));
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
  const inNeed = useInstancesInNeed({ runAll, instances });
  const reasons = Object.values(runAll.skipReasons);
  const isAllFresh = reasons.length > 0 && reasons.every(isRecentSuccessReason) && inNeed.length === 0;
  const blocked = instances.filter((instance) => {
    const reason = runAll.skipReasons[instance.$jazz.id];
    return reason !== undefined && (!isRecentSuccessReason(reason) || inNeed.includes(instance));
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
