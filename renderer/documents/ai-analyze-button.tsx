import { SparklesIcon } from 'lucide-react';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export interface AiStatus {
  total: number;
  /** From 0 to 1. */
  progress: number;
  isCompleted: boolean;
}

/** A started run shows at once. */
const smallestFill = 0.15;

function getFill({ total, progress, isCompleted }: AiStatus): number {
  if (isCompleted) return 1;
  return total > 0 ? Math.min(Math.max(progress, smallestFill), 1) : 0;
}

interface AiAnalyzeButtonProps {
  title: string;
  status: AiStatus | undefined;
  onClick: () => void;
  compact?: boolean;
  className?: string;
}

/** Starts AI extraction, and shows how far the documents are that wait for it. */
export function AiAnalyzeButton({ title, status, compact = false, className, ...rest }: AiAnalyzeButtonProps) {
  const fill = status ? getFill(status) : 0;
  return (
    <Button
      variant="ghost"
      size="icon"
      aria-label={title}
      className={mergeClassNames(
        'relative overflow-hidden text-muted',
        fill > 0 && 'bg-ai/12 text-ai hover:bg-ai/20',
        className,
      )}
      {...rest}
    >
      <SparklesIcon />
      <span
        aria-hidden
        style={{ width: `${fill * 100}%` }}
        className={mergeClassNames(
          'absolute bottom-0 left-0 bg-ai transition-[width,opacity] duration-300',
          compact ? 'h-0.5' : 'h-[3px]',
          fill === 0 && 'opacity-0',
        )}
      />
    </Button>
  );
}
