import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export function Spinner({ className }: { className?: string }) {
  return (
    // Where nothing bounds what turns, the browser redraws everything after it in layers of their own.
    <span aria-hidden className={mergeClassNames('inline-grid size-4 shrink-0 contain-paint', className)}>
      <svg viewBox="0 0 16 16" fill="none" stroke="currentColor" strokeWidth={2} className="size-full! animate-spin">
        <circle cx={8} cy={8} r={7} className="opacity-25" />
        <path d="M3.05 3.05a7 7 0 0 1 9.9 0" strokeLinecap="round" />
      </svg>
    </span>
  );
}
