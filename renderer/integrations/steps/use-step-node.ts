import { useMemo } from 'react';
import type { PluginRunState, StepRunNode } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { useStepEditing } from '#renderer/integrations/steps/step-edit-context.tsx';
import { findStepNode } from '#renderer/integrations/steps/step-status.ts';

/** What the last run knows of a step, or of one turn of a loop. */
export function useStepNode(depth: StepDepth): StepRunNode | undefined {
  const { instanceId, mode } = useStepEditing();
  const findNode = useMemo(
    () => (state: PluginRunState | undefined) => state && findStepNode(depth, state[mode]),
    [depth, mode],
  );
  return useRunStateValue(instanceId, findNode);
}
