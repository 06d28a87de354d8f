import { useMemo } from 'react';
import type { StepRunNode } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { Details, JsonText } from '#renderer/integrations/steps/details.tsx';
import { IterationStrip } from '#renderer/integrations/steps/iteration-strip.tsx';
import { countIterations } from '#renderer/integrations/steps/step-rows.ts';
import { isSkipReason, skipReasonKeys } from '#renderer/integrations/steps/step-status-look.ts';
import { useStepNode } from '#renderer/integrations/steps/use-step-node.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface LoopHeadProps {
  depth: StepDepth;
  /** What the steps below call the item of their turn. */
  variable: string | undefined;
  iteration: number;
  onIterationChange: (iteration: number) => void;
}

/** Above the steps of a loop: which of its turns they show. */
export function LoopHead({ depth, variable, iteration, onIterationChange }: LoopHeadProps) {
  const { t } = useI18n();
  const node = useStepNode(depth);
  return (
    <div className="grid min-w-0 gap-1.5">
      <div className="flex items-center gap-2 text-ui font-medium">
        {t('integrations.forEach')}
        {/* As the steps write it, in any language. */}
        <code className="rounded-xs bg-press px-1.5 font-mono text-small">{variable ?? 'item'}</code>
      </div>
      {node?.iterationCount !== undefined && (
        <>
          <IterationStrip
            depth={depth}
            iterationCount={node.iterationCount}
            ignoredCount={node.ignoredIterationCount ?? 0}
            currentIteration={iteration}
            onIterationChange={onIterationChange}
          />
          <LoopItem loop={node} depth={depth} iteration={iteration} />
        </>
      )}
    </div>
  );
}

function LoopItem({ loop, depth, iteration }: { loop: StepRunNode; depth: StepDepth; iteration: number }) {
  const { t } = useI18n();
  const length = countIterations(loop);
  const place = useMemo(
    (): StepDepth => [...depth, { type: 'iteration', index: iteration, length }],
    [depth, iteration, length],
  );
  const turn = useStepNode(place);
  const isIgnored = iteration >= (loop.iterationCount ?? 0);
  const item = isIgnored ? turn?.localStateSnapshot?.['item'] : loop.items?.[iteration];
  if (item === undefined) return null;

  const reason = turn?.localStateSnapshot?.['reason'];
  const why = isSkipReason(reason) ? t(skipReasonKeys[reason]) : reason;
  const skipped =
    typeof why === 'string' ? t('integrations.skippedReason', { reason: why }) : t('integrations.skipped');
  return (
    <Details summary={t('integrations.item', { count: iteration + 1 }) + (isIgnored ? ` (${skipped})` : '')}>
      {() => <JsonText value={item} />}
    </Details>
  );
}
