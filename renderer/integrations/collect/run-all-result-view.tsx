/*
 * Tells how a run over all integrations ended, or why nothing was started. Both views share one
 * hook, which judges each instance from the record of that run together with its current standing,
 * so the result keeps changing while later runs or repairs go on. The judged instances are split
 * into those in need, those running and those left out; the ones up to date are not listed. From
 * these lists each view picks its title and the groups of rows under it.
 */
import { atom, useAtomValue } from 'jotai';
import { ActivityIcon } from 'lucide-react';
import { useMemo } from 'react';
import { useNavigate } from 'react-router';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { activeRunStatuses } from '#main/plugin-format/run-state.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { CollectSection, CollectStatusCard } from '#renderer/integrations/collect/collect-cards.tsx';
import { instanceStandingAtom, isWaitingForUser, needsUser } from '#renderer/integrations/collect/instance-standing.ts';
import { sumNewDocuments } from '#renderer/integrations/collect/new-documents.ts';
import { isRecentSuccess } from '#renderer/integrations/collect/recent-runs.ts';
import type { RunAllViewProps } from '#renderer/integrations/collect/run-all-progress-view.tsx';
import { RunAllItems } from '#renderer/integrations/collect/run-all-rows.tsx';
import {
  changeRunAllState,
  type RunAllMode,
  type RunAllSkipReason,
} from '#renderer/integrations/collect/run-all-state.ts';
import { pluginRunStatesAtom } from '#renderer/integrations/runs/run-states.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CardNote } from '#renderer/kit/card.tsx';
import type { StatusTone } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

type ResultViewProps = RunAllViewProps & { onStart: (mode: RunAllMode) => void };

/** Reasons that the user can do something about. */
const mendable: ReadonlySet<RunAllSkipReason | undefined> = new Set(['sign-in-skipped', 'needs-auth', 'needs-config']);
/** Reasons behind which there is a run that the user may stop. */
const stoppable: typeof mendable = new Set(['already-running', 'user-skipped']);

/** "left-out" are those of which nobody knows whether they have something new. */
type Outcome = 'needs-you' | 'running' | 'left-out' | 'up-to-date';

/**
 * How each integration has ended, with the others or in a run of its own: one that was already running may fail long
 * after the others, and the agent begins its repairs only when all have run.
 */
function useOutcomes({ runAll, instances }: RunAllViewProps) {
  // Keeps one atom between renders; it is made anew only when `runAll` or the list of instances
  // changes.
  const outcomesAtom = useMemo(
    () =>
      atom((get) => {
        // The order of the tests decides. What happens now, such as a repair or a later success,
        // has to come before the lists and reasons of the whole run, which do not change when an
        // integration is run again by itself.
        const judge = (instance: PluginInstance): Outcome => {
          const { id } = instance.$jazz;
          const { mode, documentResult } = get(pluginRunStatesAtom)[id] ?? {};
          const standing = get(instanceStandingAtom(id));
          const { status, repair, runs } = standing;
          const reason = runAll.skipReasons[id];
          // Archived ones are never listed, not even if they failed.
          if (isPluginInstanceArchived(instance)) return 'up-to-date';
          // Before the failure test, so that a failed integration counts as running while it is
          // being repaired, unless the repair has to wait for the user.
          if (repair && !isWaitingForUser(status)) return 'running';
          // A later full success outweighs an earlier failure or skip. With two failed documents,
          // or with no document result at all, this does not hold and the older facts below
          // decide.
          if (status === 'success' && mode === 'getDocuments' && documentResult?.failed === 0) return 'up-to-date';
          // A cancelled run calls for attention only if it was cancelled by itself. Status
          // 'cancelled' with reason 'user-skipped' counts as need after a run that finished, but
          // not by this test once the whole run was stopped. A missing reason is in neither set.
          const isInNeed =
            runAll.failed.includes(id) ||
            mendable.has(reason) ||
            (status === 'cancelled' && stoppable.has(reason) && runAll.status !== 'stopped') ||
            needsUser(standing);
          if (isInNeed) return 'needs-you';
          // Comes after need: one that failed and has been started again stays in the group that
          // needs the user, where its row shows the new run.
          if (activeRunStatuses.has(status)) return 'running';
          // Neither collected from in this run nor successful lately, for example one that was
          // unavailable: nothing can be said about its documents.
          return runAll.completed.includes(id) || isRecentSuccess(runs) ? 'up-to-date' : 'left-out';
        };
        // As text: nothing is drawn anew while it stays the same.
        return instances.map(judge).join(' ');
      }),
    [runAll, instances],
  );
  // No outcome contains a space, so the words match the instances by position. Both sides must
  // therefore use the same array in the same order.
  const outcomes = useAtomValue(outcomesAtom).split(' ');
  const listThose = (outcome: Outcome) => instances.filter((_, index) => outcomes[index] === outcome);
  return { inNeed: listThose('needs-you'), running: listThose('running'), leftOut: listThose('left-out') };
}

/** What came, and what needs attention. */
export function RunAllResultView({ runAll, instances, onStart }: ResultViewProps) {
  const { t } = useI18n();
  const orgId = useCurrentOrgId();
  const navigate = useNavigate();
  const { inNeed, running, leftOut } = useOutcomes({ runAll, instances });
  const isStopped = runAll.status === 'stopped';
  // The most pressing fact gives the title. With one in need and two running it counts the one and
  // turns amber, while the card still pulses for the two.
  const describe = (): { title: string; tone: StatusTone } => {
    if (isStopped) return { title: t('runall.summaryStopped'), tone: 'muted' };
    if (inNeed.length > 0) return { title: t('runall.summaryIssues', { count: inNeed.length }), tone: 'amber' };
    if (running.length > 0) return { title: t('runall.overviewCollecting', { count: running.length }), tone: 'green' };
    if (leftOut.length > 0) return { title: t('integrations.runAllToastDone'), tone: 'muted' };
    return { title: t('runall.summaryUpToDate'), tone: 'green' };
  };

  // Marks the result as seen before leaving. Without an organization there is no state to mark,
  // and the way leads to the root.
  const leave = () => {
    if (orgId) changeRunAllState(orgId, () => ({ isSeen: true }));
    void navigate(orgId ? `/org/${orgId}` : '/');
  };
  // After a stop the left-out group is not drawn, as the title already says that the run was cut
  // short.
  return (
    <>
      <CollectSection icon={<ActivityIcon />} title={t('runall.sectionResult')}>
        <CollectStatusCard
          {...describe()}
          status={t('runall.summaryNewInvoices', { count: sumNewDocuments(runAll) })}
          pulse={running.length > 0}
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
      <RunAllItems group="needs-you" runAll={runAll} instances={inNeed} />
      <RunAllItems group="running" runAll={runAll} instances={running} />
      {!isStopped && <RunAllItems group="left-out" runAll={runAll} instances={leftOut} />}
    </>
  );
}

/** Nothing was started: all is up to date, or something is in the way. */
export function NothingToRunSection({ runAll, instances, onStart }: ResultViewProps) {
  const { t } = useI18n();
  const { inNeed, running, leftOut } = useOutcomes({ runAll, instances });
  // Unlike in the result view, those left out are shown together with those in need: either kind
  // means that something is in the way.
  const blocked = [...inNeed, ...leftOut];
  const describe = (): { title: string; note?: string } => {
    if (blocked.length > 0) {
      return { title: t('runall.nothingBlockedTitle'), note: t('runall.nothingBlockedDescription') };
    }
    if (running.length > 0) return { title: t('runall.overviewCollecting', { count: running.length }) };
    // Archived instances are judged up to date and so leave all lists empty; without this test the
    // view would claim that there is nothing new. It also holds when there are no instances at
    // all.
    if (instances.every(isPluginInstanceArchived)) return { title: t('runall.nothingBlockedTitle') };
    return { title: t('runall.nothingTitle'), note: t('runall.nothingDescription') };
  };
  // The button under this title starts with 'force', where the result view runs again with
  // 'smart'.
  const { title, note } = describe();
  return (
    <>
      <CollectSection icon={<ActivityIcon />} title={t('runall.sectionResult')}>
        <CollectStatusCard
          title={title}
          actions={<Button onClick={() => onStart('force')}>{t('runall.runAnyway')}</Button>}
        >
          {note && <CardNote>{note}</CardNote>}
        </CollectStatusCard>
      </CollectSection>
      <RunAllItems group="needs-you" runAll={runAll} instances={blocked} />
      <RunAllItems group="running" runAll={runAll} instances={running} />
    </>
  );
}
