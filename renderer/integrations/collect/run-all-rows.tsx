/*
 * Draws the rows that the progress and result views put under their cards. Rows of a run under way
 * take their text from the shared item state or a fixed label, and their buttons lead to the
 * browser or the open question. Rows of a result weigh the integration's present run status
 * against what the whole run recorded, the present coming first, and offer the step that helps:
 * watch, sign in, configure, run or try again. Sections take ready lists of instances and do no
 * sorting of their own.
 */
import { useAtomValue } from 'jotai';
import { BellRingIcon, CircleSlashIcon, LoaderIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { tabPhaseLabel } from '#renderer/browser/tab-phase-label.ts';
import { CollectInstanceRow, CollectSection } from '#renderer/integrations/collect/collect-cards.tsx';
import { instanceStandingAtom, needsUser } from '#renderer/integrations/collect/instance-standing.ts';
import { runAllItemStateAtom, runAllItemStateLabel } from '#renderer/integrations/collect/run-all-item.ts';
import type { RunAllState } from '#renderer/integrations/collect/run-all-state.ts';
import { openQuestion } from '#renderer/integrations/runs/put-off-questions.ts';
import { useRunError, useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { getRunStatusLabel, isPluginRunBusy } from '#renderer/integrations/runs/run-status.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import {
  documentResultOf,
  formatDocumentResultSummary,
} from '#renderer/integrations/settings/document-result-summary.ts';
import { formatRunError } from '#renderer/integrations/settings/run-history-text.ts';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { Button, type ButtonProps } from '#renderer/kit/button.tsx';
import { CardList } from '#renderer/kit/card.tsx';
import { Spinner } from '#renderer/kit/spinner.tsx';
import type { StatusTone } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/**
 * The props are spread last, so a caller can override the variant and size.
 */
const RowButton = (props: ButtonProps) => <Button variant="outline" size="sm" {...props} />;

/** One whose run goes on as soon as somebody has chosen something. */
function QuestionRow({ instance }: { instance: PluginInstance }) {
  const { t } = useI18n();
  return (
    <CollectInstanceRow
      instance={instance}
      detail={t('browser.phaseNeedsInput')}
      tone="amber"
      action={
        <Button size="sm" onClick={() => openQuestion(instance.$jazz.id)}>
          {t('integrations.select')}
        </Button>
      }
    />
  );
}

/** One that is being checked or collected from. */
export function RunningInstanceRow({ instance }: { instance: PluginInstance }) {
  const { t } = useI18n();
  const { id } = instance.$jazz;
  // The documents found so far. The label shows the number only while the state is 'collecting' or
  // 'completed', and only if it is above zero.
  const count = useRunStateValue(id, countNewDocuments);
  // Without a browser tab there is nothing to watch, so a spinner takes the place of the button.
  const tab = useBrowserTab(id);
  const state = useAtomValue(runAllItemStateAtom(id));
  return (
    <CollectInstanceRow
      instance={instance}
      detail={runAllItemStateLabel(state, count, t)}
      action={
        tab ? (
          <RowButton onClick={() => void browserActions.show(id)}>{t('runall.watch')}</RowButton>
        ) : (
          <Spinner className="text-muted" />
        )
      }
    />
  );
}

/**
 * `asking` is left out once only sign-ins are open. The section is drawn even for empty lists, so
 * the progress view checks the lengths first.
 */
interface NeedsYouGroupProps {
  signingIn: readonly PluginInstance[];
  asking?: readonly PluginInstance[];
}

/** Those whose runs stand still until the user has signed in or chosen something. */
export function NeedsYouGroup({ signingIn, asking }: NeedsYouGroupProps) {
  const { t } = useI18n();
  return (
    <CollectSection icon={<BellRingIcon />} title={t('runall.groupNeedsYou')}>
      <CardList>
        {signingIn.map((instance) => (
          <CollectInstanceRow
            key={instance.$jazz.id}
            instance={instance}
            detail={t('runall.statusSignIn')}
            tone="amber"
            action={
              <Button size="sm" onClick={() => void browserActions.show(instance.$jazz.id)}>
                {t('runall.signIn')}
              </Button>
            }
          />
        ))}
        {asking?.map((instance) => (
          <QuestionRow key={instance.$jazz.id} instance={instance} />
        ))}
      </CardList>
    </CollectSection>
  );
}

/**
 * The keys are the values allowed for `group`. `as const` keeps the titles as literal types, which
 * `t` needs to accept them as label keys.
 */
const itemGroups = {
  'needs-you': { title: 'runall.summaryNeedsYou', icon: <BellRingIcon /> },
  running: { title: 'runall.groupRunning', icon: <LoaderIcon /> },
  'left-out': { title: 'runall.groupSkipped', icon: <CircleSlashIcon /> },
} as const;

interface RunAllItemsProps {
  group: keyof typeof itemGroups;
  runAll: RunAllState;
  instances: readonly PluginInstance[];
}

/** What has not been collected from, each with what can be done. */
export function RunAllItems({ group, runAll, instances }: RunAllItemsProps) {
  const { t } = useI18n();
  const { title, icon } = itemGroups[group];
  // Lets callers pass any list without a check of their own: an empty group leaves no heading
  // behind.
  if (instances.length === 0) return null;
  return (
    <CollectSection icon={icon} title={t(title)}>
      <CardList>
        {instances.map((instance) => (
          <RunAllItemRow key={instance.$jazz.id} instance={instance} runAll={runAll} />
        ))}
      </CardList>
    </CollectSection>
  );
}

/** What became of one integration, and of a run of its own since. */
function RunAllItemRow({ instance, runAll }: { instance: PluginInstance; runAll: RunAllState }) {
  const i18n = useI18n();
  const { t } = i18n;
  const { id } = instance.$jazz;
  const standing = useAtomValue(instanceStandingAtom(id));
  const { status, repair } = standing;
  const error = useRunError(id);
  const documents = useRunStateValue(id, documentResultOf);
  const tab = useBrowserTab(id);
  const { start } = usePluginRunController(id);
  const { openInstanceSettings } = useInstanceSettingsParam();
  // Undefined for one that was not skipped. It stays as recorded when the integration is started
  // again from its row, so the present status has to be looked at first.
  const reason = runAll.skipReasons[id];
  const row = (detail: string, tone: StatusTone, action?: ReactNode) => (
    <CollectInstanceRow instance={instance} detail={detail} tone={tone} action={action} />
  );

  // A run that is going on outweighs whatever the whole run recorded. Without a tab the row has a
  // general text and no button.
  if (isPluginRunBusy(status)) {
    const isSignIn = status === 'start-auth';
    return row(
      tab ? tabPhaseLabel(tab, t) : t('runall.statusRunning'),
      isSignIn ? 'amber' : 'muted',
      tab && (
        <RowButton onClick={() => void browserActions.show(id)}>
          {t(isSignIn ? 'runall.signIn' : 'runall.watch')}
        </RowButton>
      ),
    );
  }
  if (status === 'needs-dynamic-configuration') return <QuestionRow instance={instance} />;
  // Has no button: the attempt and the maximum are shown, such as 2 of 3, while the repair goes
  // on.
  if (repair) {
    return row(t('integrations.aiHealing', { attempt: repair.attempt, max: repair.maxAttempts }), 'muted');
  }
  // A run may end as a success although some documents failed. With 3 new and 2 failed it is
  // incomplete, and the green row below must not appear.
  const isIncomplete = status === 'success' && documents !== undefined && documents.failed > 0;
  // Meant for a success in a run of its own: one that the whole run had already completed goes on
  // to the later tests. A success without a document result counts as nothing new.
  if (status === 'success' && !isIncomplete && !runAll.completed.includes(id)) {
    const count = documents?.new ?? 0;
    return row(count > 0 ? t('runall.statusNewCount', { count }) : t('runall.statusNoNew'), 'green');
  }
  // Either the recorded reason or the present status is enough. The button opens the settings
  // instead of starting a run, which would lack its configuration.
  if (reason === 'needs-config' || status === 'needs-configuration') {
    return row(
      t('runall.reasonNeedsSetup'),
      'amber',
      <RowButton onClick={() => openInstanceSettings(id)}>{t('runall.configure')}</RowButton>,
    );
  }
  // Starting the integration is what leads to its sign-in, so this button calls `start` and does
  // not show the browser. The count of 0 has no effect on the label of a reason.
  if (reason === 'needs-auth' || reason === 'sign-in-skipped') {
    return row(
      runAllItemStateLabel(reason, 0, t),
      'amber',
      <RowButton onClick={() => void start()}>{t('runall.signIn')}</RowButton>,
    );
  }
  // Neither this row nor the paused one offers a button.
  if (reason === 'unavailable') return row(runAllItemStateLabel(reason, 0, t), 'muted');
  if (status === 'paused') return row(getRunStatusLabel(status, t), 'muted');
  const tryAgain = <RowButton onClick={() => void start()}>{t('runall.tryAgain')}</RowButton>;
  // After the tests of the reasons, so a cancelled run whose sign-in was skipped still offers to
  // sign in.
  if (status === 'cancelled') return row(t('runall.statusStopped'), 'muted', tryAgain);
  // Neither failed nor in need of the user, so it simply took no part: the row says so without
  // alarm and offers a first run instead of another try.
  if (!needsUser(standing) && !runAll.failed.includes(id)) {
    const run = <RowButton onClick={() => void start()}>{t('integrations.run')}</RowButton>;
    return row(runAllItemStateLabel('idle', 0, t), 'muted', run);
  }
  // The fallback for when the error gives no text; a missing sign-in is named as such, anything
  // else is a plain failure.
  const failure = t(status === 'needs-auth' ? 'runall.reasonNeedsSignIn' : 'runall.statusFailed');
  // An incomplete success that gets this far is described by its document counts, since the run
  // itself did not end in an error.
  return row(
    isIncomplete ? formatDocumentResultSummary(documents, i18n) : formatRunError(error, t) || failure,
    'red',
    tryAgain,
  );
}
