import { atom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Variables } from '#main/plugin-format/run-state.ts';
import { getStepPathId, type StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { describeFailure } from '#renderer/describe-failure.ts';
import { useEditedStep } from '#renderer/integrations/steps/script-drafts.ts';
import { useStepEditing } from '#renderer/integrations/steps/step-edit-context.tsx';
import { useAtomEntry } from '#renderer/integrations/steps/use-atom-entry.ts';

interface TrialState {
  /** Tells one trial from the next. */
  readonly number: number;
  readonly isRunning: boolean;
  readonly result?: unknown;
  readonly error?: string;
  /** Each saved change runs the step again. */
  readonly isAutomatic: boolean;
}

/** By instance and step. A result outlasts the card that asked for it. */
const stepTrialsAtom = atom<Readonly<Record<string, TrialState | undefined>>>({});
const untried: TrialState = { number: 0, isRunning: false, isAutomatic: false };

export type StepTrial = ReturnType<typeof useStepTrial>;

/** Runs one step alone, in the page as it is now. */
export function useStepTrial(depth: StepDepth, step: Step, state: Variables) {
  const { instanceId, mode, onDebuggerAction } = useStepEditing();
  const [trial = untried, setTrial] = useAtomEntry(stepTrialsAtom, `${instanceId}/${mode}/${getStepPathId(depth)}`);
  const getEditedStep = useEditedStep(depth, step);
  const hasResult = (trial.result ?? trial.error ?? undefined) !== undefined;

  const run = async () => {
    if (!onDebuggerAction) return;
    const number = trial.number + 1;
    const isAutomatic = trial.isAutomatic || (step.action === 'extractAll' && !hasResult);
    setTrial(() => ({ ...trial, number, isAutomatic, isRunning: true }));
    const finish = (outcome: Pick<TrialState, 'result' | 'error'>) =>
      setTrial((current = untried) =>
        current.number === number
          ? { number, isAutomatic: current.isAutomatic, isRunning: false, ...outcome }
          : current,
      );
    try {
      finish({ result: await onDebuggerAction({ action: 'runStep', depth, step: getEditedStep(), state }) });
    } catch (error) {
      console.error('The step failed', error);
      finish({ error: describeFailure(error) });
    }
  };

  const source = describeSource(step);
  const lastSource = useRef(source);
  const runAgain = useEffectEvent(() => {
    if (trial.isAutomatic) void run();
  });
  useEffect(() => {
    if (lastSource.current === source) return;
    lastSource.current = source;
    runAgain();
  }, [source]);

  return {
    ...trial,
    hasResult,
    run: () => void run(),
    setIsAutomatic: (isAutomatic: boolean) => setTrial((current = untried) => ({ ...current, isAutomatic })),
  };
}

/** What of a step decides its result. */
function describeSource(step: Step): string {
  const { script, transform, fields, selector } = step as Readonly<Record<string, unknown>>;
  return JSON.stringify([script, transform, fields ?? selector]);
}
