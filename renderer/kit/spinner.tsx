import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

export function Spinner({ className }: { className?: string }) {
  return (
    <svg
      viewBox="0 0 16 16"
      fill="none"
      stroke="currentColor"
      strokeWidth={2}
      aria-hidden
      className={mergeClassNames('size-4 shrink-0 animate-spin', className)}
    >
      <circle cx={8} cy={8} r={7} className="opacity-25" />
      <path d="M3.05 3.05a7 7 0 0 1 9.9 0" strokeLinecap="round" />
    </svg>
  );
}
