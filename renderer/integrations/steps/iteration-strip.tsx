import { useVirtualizer } from '@tanstack/react-virtual';
import { ChevronLeftIcon, ChevronRightIcon } from 'lucide-react';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import type { PluginRunState, StepRunStatus } from '#main/plugin-format/run-state.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { useStepEditing } from '#renderer/integrations/steps/step-edit-context.tsx';
import { statusBarClasses } from '#renderer/integrations/steps/step-status-look.ts';
import { getSubtreeStatus, isRunActive, settleStepStatus } from '#renderer/integrations/steps/step-status.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface IterationStripProps {
  /** Of the loop. */
  depth: StepDepth;
  iterationCount: number;
  /** Items that were left out. They come last. */
  ignoredCount: number;
  currentIteration: number;
  onIterationChange: (iteration: number) => void;
}

const entryWidth = 40;

/** The turns of a loop, and how each went. */
export function IterationStrip(props: IterationStripProps) {
  const { depth, iterationCount, ignoredCount, currentIteration, onIterationChange } = props;
  const { t } = useI18n();
  const count = iterationCount + ignoredCount;
  const scroller = useRef<HTMLDivElement>(null);
  const virtualizer = useVirtualizer({
    horizontal: true,
    count,
    getScrollElement: () => scroller.current,
    estimateSize: () => entryWidth,
    overscan: 4,
    useFlushSync: false,
  });
  useEffect(() => {
    virtualizer.scrollToIndex(currentIteration, { align: 'auto', behavior: 'smooth' });
  }, [virtualizer, currentIteration]);

  if (count === 0) return <p className="text-small text-muted">{t('integrations.noMatches')}</p>;
  const renderStep = (by: number, icon: ReactNode) => (
    <Button
      variant="ghost"
      size="icon-sm"
      aria-label={t('integrations.item', { count: currentIteration + 1 + by })}
      disabled={currentIteration + by < 0 || currentIteration + by >= count}
      onClick={() => onIterationChange(currentIteration + by)}
    >
      {icon}
    </Button>
  );
  return (
    <div className="flex min-w-0 items-center gap-1">
      {renderStep(-1, <ChevronLeftIcon />)}
      <div ref={scroller} className="relative h-11 min-w-0 flex-1 overflow-x-auto overflow-y-hidden">
        <div style={{ width: virtualizer.getTotalSize() }}>
          {virtualizer.getVirtualItems().map(({ index, start }) => (
            <div key={index} className="absolute top-1" style={{ left: start, width: entryWidth }}>
              <IterationEntry
                depth={depth}
                index={index}
                count={count}
                isIgnored={index >= iterationCount}
                isCurrent={index === currentIteration}
                onChoose={() => onIterationChange(index)}
              />
            </div>
          ))}
        </div>
      </div>
      {renderStep(1, <ChevronRightIcon />)}
    </div>
  );
}

interface IterationEntryProps {
  depth: StepDepth;
  index: number;
  count: number;
  isIgnored: boolean;
  isCurrent: boolean;
  onChoose: () => void;
}

function IterationEntry({ depth, index, count, isIgnored, isCurrent, onChoose }: IterationEntryProps) {
  const { t } = useI18n();
  const { instanceId, mode } = useStepEditing();
  const findStatus = useMemo(() => {
    const place: StepDepth = [...depth, { type: 'iteration', index, length: count }];
    return (state: PluginRunState | undefined): StepRunStatus =>
      isIgnored ? 'skipped' : settleStepStatus(getSubtreeStatus(place, state?.[mode] ?? []), isRunActive(state));
  }, [depth, index, count, isIgnored, mode]);
  const status = useRunStateValue(instanceId, findStatus);

  const entry = (
    <button
      type="button"
      aria-pressed={isCurrent}
      // The buttons beside the strip lead on: one stop is enough for a long list.
      tabIndex={isCurrent ? 0 : -1}
      className={mergeClassNames(
        'grid h-8 w-9 content-center justify-items-center gap-1 rounded-sm font-mono text-small text-muted focus-ring -outline-offset-2 hover:bg-hover',
        isCurrent && 'bg-press text-ink',
      )}
      onClick={onChoose}
    >
      {index + 1}
      <span className={mergeClassNames('h-0.75 w-4 rounded-full', statusBarClasses[status])} />
    </button>
  );
  return status === 'skipped' ? <WithTooltip content={t('integrations.skippedItem')}>{entry}</WithTooltip> : entry;
}
