import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

interface ProgressRingProps {
  /** From 0 to 100. */
  value: number;
  /** Pixels. */
  size?: number;
  strokeWidth?: number;
  className?: string;
}

export function ProgressRing({ value, size = 16, strokeWidth = 3, className }: ProgressRingProps) {
  const radius = (size - strokeWidth) / 2;
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius };
  return (
    <svg
      width={size}
      height={size}
      fill="none"
      strokeWidth={strokeWidth}
      role="progressbar"
      aria-valuenow={Math.round(value)}
      className={mergeClassNames('shrink-0 -rotate-90 text-accent', className)}
    >
      <circle {...circle} className="stroke-line-strong" />
      <circle
        {...circle}
        stroke="currentColor"
        strokeLinecap="round"
        strokeDasharray={circumference}
        strokeDashoffset={circumference * (1 - value / 100)}
        className="transition-[stroke-dashoffset] duration-300"
      />
    </svg>
  );
}
