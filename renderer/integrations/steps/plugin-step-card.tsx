/*
 * Draws one step and works out its look from the node the run holds for it: status colours,
 * duration, log lines and variables. The header depends on the step editing context: with a
 * debugger action it offers buttons to continue, run up to this step or try it alone, and without
 * one it shows a status mark. Below it, script fields get an editor whose save writes back the
 * whole step with that one field replaced, while other fields are shown as values filled from the
 * run's variables. The card must be rendered inside a StepEditProvider, as the context hook throws
 * elsewhere.
 */
import {
  CheckIcon,
  CircleXIcon,
  FlaskConicalIcon,
  PauseIcon,
  PlayIcon,
  SkipForwardIcon,
  StepForwardIcon,
} from 'lucide-react';
import { Fragment, memo, type ReactNode, useMemo } from 'react';
import type { StepRunNode, StepRunStatus } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { Details, FailureText, JsonText } from '#renderer/integrations/steps/details.tsx';
import { isScriptField } from '#renderer/integrations/steps/script-drafts.ts';
import { StepActionIcon, stepActionLabelKeys } from '#renderer/integrations/steps/step-action-icon.tsx';
import { useStepEditing } from '#renderer/integrations/steps/step-edit-context.tsx';
import { StepFieldValue } from '#renderer/integrations/steps/step-field-value.tsx';
import { StepScript } from '#renderer/integrations/steps/step-script.tsx';
import { isSkipReason, skipReasonKeys, statusBarClasses } from '#renderer/integrations/steps/step-status-look.ts';
import { describeState, isRunActive, settleStepStatus } from '#renderer/integrations/steps/step-status.ts';
import { TrialResult } from '#renderer/integrations/steps/step-trial-result.tsx';
import { type StepTrial, useStepTrial } from '#renderer/integrations/steps/step-trial.ts';
import { useStepNode } from '#renderer/integrations/steps/use-step-node.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/**
 * Pending and successful steps have no entry, so the lookup gives undefined and their cards get no
 * ring. A skipped card is dimmed instead of ringed.
 */
const frameClasses: Readonly<Partial<Record<StepRunStatus, string>>> = {
  running: 'ring-1 ring-accent',
  paused: 'ring-1 ring-ink',
  failure: 'ring-1 ring-danger',
  skipped: 'bg-hover opacity-70',
};

/** They have rows of their own below the card. */
const nestedFields: ReadonlySet<string> = new Set(['action', 'then', 'else', 'forEach', 'steps', 'snippet']);

interface PluginStepCardProps {
  step: Step;
  /**
   * The address of the step. The run node, the trial, debugger actions and edits are all looked up
   * or sent by it, so it has to belong to the same step as `step`.
   */
  depth: StepDepth;
  /**
   * Reaches the script editors alone. The buttons in the header depend on `onDebuggerAction`
   * instead.
   */
  isEditable: boolean;
  /** Whatever the run says of it. */
  isSkipped: boolean;
}

/** One step of a plugin: what it does, how it went, and what can be tried with it. */
export const PluginStepCard = memo(function PluginStepCard({
  step,
  depth,
  isEditable,
  isSkipped,
}: PluginStepCardProps) {
  const { t } = useI18n();
  const { instanceId, mode, onEdit, onDebuggerAction } = useStepEditing();
  // Undefined while the run has nothing for this step, hence the fallbacks below.
  const node = useStepNode(depth);
  const isActive = useRunStateValue(instanceId, isRunActive);
  // `isSkipped` wins over whatever the node says. Otherwise a step without a node counts as
  // pending, and the status is settled against whether the run is still active.
  const status = isSkipped ? 'skipped' : settleStepStatus(node?.status ?? 'pending', isActive);
  // Kept by node, so that the trial and the fields get the same object until the node is replaced.
  const state = useMemo(() => describeState(node), [node]);
  // Called even when no debugger action is there and its buttons are not drawn, since hooks must
  // run in the same order on every render.
  const trial = useStepTrial(depth, step, state);
  // A step with `action`, `then` and `script` keeps just `script` here. The action, and the name
  // of a snippet, are already told by the header.
  const fields = Object.entries(step).filter(([field]) => !nestedFields.has(field));
  const logs = node?.logs ?? [];

  // Templates in the fields are filled in once the node exists and is no longer pending; until
  // then they show as written. The grid hides itself when it has nothing to hold, so a bare step
  // is a header alone.
  return (
    <article
      className={mergeClassNames(
        'relative rounded-lg bg-raised py-1 pl-3 text-ui shadow-control',
        frameClasses[status],
      )}
    >
      <span className={mergeClassNames('absolute inset-y-1.5 left-1 w-0.75 rounded-full', statusBarClasses[status])} />
      <header className="flex min-h-8 items-center gap-2 pr-2 pl-1">
        <StepActionIcon action={step.action} />
        <h4 className="min-w-0 flex-1 truncate font-medium">
          {step.action === 'runSnippet' ? `Snippet: ${step.snippet}` : t(stepActionLabelKeys[step.action])}
        </h4>
        <span className="text-small text-muted tabular-nums">{describeDuration(node)}</span>
        {onDebuggerAction ? (
          <>
            {status === 'paused' ? (
              <StepButton
                label={t('integrations.continueRun')}
                icon={<StepForwardIcon className="animate-pulse" />}
                onClick={() => void onDebuggerAction({ action: 'continue', depth })}
              />
            ) : (
              <StepButton
                label={t('integrations.runUntilHere')}
                icon={<SkipForwardIcon />}
                onClick={() => void onDebuggerAction({ action: 'runUntilHere', depth, mode })}
              />
            )}
            <StepButton
              label={t(step.action === 'extractAll' ? 'integrations.testPreviewExtraction' : 'integrations.runStep')}
              icon={<TrialIcon trial={trial} isList={step.action === 'extractAll'} />}
              isBusy={trial.isRunning}
              onClick={trial.run}
            />
          </>
        ) : (
          <StatusMark status={status} reason={state['reason']} />
        )}
      </header>
      <div className="grid grid-cols-[minmax(5rem,auto)_minmax(0,1fr)] gap-x-4 gap-y-1 pr-3 pb-2 pl-1 text-small empty:hidden">
        {logs.length > 0 && (
          <FailureText className="col-span-full">{logs.map(({ message }) => message).join('\n')}</FailureText>
        )}
        {onDebuggerAction && trial.hasResult && <TrialResult trial={trial} />}
        {fields.map(([field, value]: [string, unknown]) =>
          isScriptField(field) && typeof value === 'string' ? (
            <StepScript
              key={field}
              depth={depth}
              field={field}
              stored={value}
              isEditable={isEditable}
              onSave={(text) => onEdit(depth, { ...step, [field]: text })}
            />
          ) : (
            <Fragment key={field}>
              <span className="text-muted">{field}</span>
              <StepFieldValue value={value} state={state} didRun={node !== undefined && node.status !== 'pending'} />
            </Fragment>
          ),
        )}
        {Object.keys(state).length > 0 && (
          <div className="col-span-full">
            <Details summary={t('integrations.state')}>{() => <JsonText value={state} />}</Details>
          </div>
        )}
      </div>
    </article>
  );
});

/** Nobody cares for less than a third of a second. */
const shortestMs = 300;

/**
 * Seconds with one decimal and no minutes: 1234 gives "1.2s" and 125000 gives "125.0s".
 */
const formatStepDuration = (milliseconds: number): string => `${(milliseconds / 1000).toFixed(1)}s`;

/**
 * The empty default lets the card pass a node that is undefined.
 */
function describeDuration({ startedAt, completedAt }: Partial<StepRunNode> = {}) {
  // A step that has started but not completed shows no time. A span of 299 is left out, while 300
  // gives "0.3s".
  if (startedAt === undefined || completedAt === undefined || completedAt - startedAt < shortestMs) return undefined;
  return formatStepDuration(completedAt - startedAt);
}

interface StepButtonProps {
  label: string;
  icon: ReactNode;
  isBusy?: boolean;
  onClick: () => void;
}

/**
 * While busy the button swallows clicks but is not disabled, so it can keep the focus. The label
 * is both tooltip and accessible name, as the icon has no text.
 */
const StepButton = ({ label, icon, isBusy = false, onClick }: StepButtonProps) => (
  <WithTooltip content={label}>
    <Button variant="ghost" size="icon-sm" aria-label={label} aria-busy={isBusy} onClick={() => !isBusy && onClick()}>
      {icon}
    </Button>
  </WithTooltip>
);

/**
 * The order matters: a running trial shows the spinner even if an earlier one has finished, and
 * the tick comes before the plain icon.
 */
function TrialIcon({ trial, isList }: { trial: StepTrial; isList: boolean }) {
  if (trial.isRunning) return <Spinner />;
  // Of many steps there is nothing else to see.
  if (trial.number > 0 && !trial.hasResult) return <CheckIcon className="text-success-ink" />;
  return isList ? <FlaskConicalIcon /> : <PlayIcon />;
}

/**
 * The reason comes from the run's variables and may be anything, so it is checked before it is
 * used as a key.
 */
function StatusMark({ status, reason }: { status: StepRunStatus; reason: unknown }) {
  const { t } = useI18n();
  // There is no default, so a status added to the type needs a case of its own here.
  switch (status) {
    case 'running':
      return <Spinner className="text-accent" />;
    case 'success':
      return <CheckIcon className="size-4 text-success-ink" />;
    case 'failure':
      return <CircleXIcon className="size-4 text-danger-ink" />;
    case 'paused':
      return <PauseIcon className="size-4 animate-pulse" />;
    // A step may be skipped without a known reason, for instance when `isSkipped` was set and the
    // run has no node for it. The general label stands in then.
    case 'skipped':
      return (
        <span className="text-small text-muted">
          {t(isSkipReason(reason) ? skipReasonKeys[reason] : 'integrations.skipped')}
        </span>
      );
    case 'pending':
      return null;
  }
}
