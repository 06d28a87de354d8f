import { CheckIcon, CopyIcon } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** The check mark stays this long after the last copy. */
const copiedMs = 2000;

/** True for a while after the last call. */
export function useCopiedMark(): [copied: boolean, markCopied: () => void] {
  const [copied, setCopied] = useState(false);
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reset.current), []);

  const markCopied = () => {
    setCopied(true);
    clearTimeout(reset.current);
    reset.current = setTimeout(() => setCopied(false), copiedMs);
  };
  return [copied, markCopied];
}

function useCopyToClipboard(): [copied: boolean, copy: (text: string) => void] {
  const [copied, markCopied] = useCopiedMark();
  const copy = (text: string) => {
    navigator.clipboard.writeText(text).catch((error: unknown) => console.warn('Copying failed', error));
    markCopied();
  };
  return [copied, copy];
}

export function CopyStateIcon({ copied, className }: { copied: boolean; className?: string }) {
  const iconClasses = 'col-start-1 row-start-1 size-3 transition-[opacity,filter] duration-200';
  const hiddenClasses = 'opacity-0 blur-[2px]';
  return (
    <span aria-hidden className={mergeClassNames('inline-grid size-3 shrink-0 text-muted', className)}>
      <CopyIcon className={mergeClassNames(iconClasses, copied && hiddenClasses)} />
      <CheckIcon className={mergeClassNames(iconClasses, copied ? 'delay-30' : hiddenClasses)} />
    </span>
  );
}

/** A value that copies itself on click. */
export function CopyableText({ value, className }: { value: string; className?: string }) {
  const [copied, copy] = useCopyToClipboard();
  return (
    <button
      type="button"
      className={mergeClassNames(
        'group inline-flex max-w-full min-w-0 cursor-pointer items-center gap-1.5 rounded-xs text-left focus-ring',
        className,
      )}
      onClick={() => copy(value)}
    >
      <span className="truncate">{value}</span>
      <CopyStateIcon
        copied={copied}
        className="opacity-0 transition-[opacity,scale] group-hover:opacity-100 group-focus-visible:opacity-100 group-active:scale-90"
      />
    </button>
  );
}
