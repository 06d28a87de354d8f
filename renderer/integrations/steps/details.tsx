import { ChevronRightIcon } from 'lucide-react';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

interface DetailsProps {
  summary: ReactNode;
  /** Only called for what is open: a value may be large. */
  children: () => ReactNode;
}

export function Details({ summary, children }: DetailsProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <details className="min-w-0" onToggle={(event) => setIsOpen(event.currentTarget.open)}>
      <summary className="inline-flex list-none items-center gap-1 rounded-xs text-small text-muted focus-ring hover:text-ink">
        <ChevronRightIcon className={mergeClassNames('size-3.5 transition-transform', isOpen && 'rotate-90')} />
        {summary}
      </summary>
      {isOpen && <div className="pt-1.5">{children()}</div>}
    </details>
  );
}

/** More than anybody reads, and as much as a page draws at once. */
const longestText = 100_000;

export function JsonText({ value }: { value: unknown }) {
  const text = JSON.stringify(value, null, 2) ?? String(value);
  return (
    <pre className="max-h-80 overflow-auto rounded-md bg-hover px-3 py-2 font-mono text-small wrap-anywhere whitespace-pre-wrap select-text">
      {text.length > longestText ? `${text.slice(0, longestText)}…` : text}
    </pre>
  );
}

/** What a step or the agent said when it failed. */
export const FailureText = ({ className, ...rest }: ComponentProps<'p'>) => (
  <p
    className={mergeClassNames(
      'max-h-40 overflow-y-auto rounded-md bg-danger-soft px-2.5 py-2 wrap-anywhere whitespace-pre-wrap text-danger-ink select-text',
      className,
    )}
    {...rest}
  />
);
