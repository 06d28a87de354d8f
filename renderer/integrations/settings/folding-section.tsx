import { ChevronRightIcon } from 'lucide-react';
import type { ReactNode } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

interface FoldingSectionProps {
  title: string;
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
  children: ReactNode;
}

/** A part of an integration's settings that few people need. */
export function FoldingSection({ title, isOpen, onToggle, children }: FoldingSectionProps) {
  return (
    <section className="border-t border-line">
      <button
        type="button"
        aria-expanded={isOpen}
        className="flex w-full items-center gap-2 px-5 py-3 text-ui font-medium focus-ring -outline-offset-2 hover:bg-hover"
        onClick={() => onToggle(!isOpen)}
      >
        <ChevronRightIcon
          className={mergeClassNames('size-4 text-muted transition-transform', isOpen && 'rotate-90')}
        />
        {title}
      </button>
      {isOpen && <div className="border-t border-line">{children}</div>}
    </section>
  );
}
