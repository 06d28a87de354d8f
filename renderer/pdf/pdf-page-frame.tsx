import type { CSSProperties, MouseEvent, ReactNode } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export const A4_ASPECT_RATIO = 210 / 297;

interface PdfPageFrameProps {
  children?: ReactNode;
  className?: string | undefined;
  style?: CSSProperties | undefined;
  aspectRatio: number;
  onClick?: ((event: MouseEvent<HTMLButtonElement>) => void) | undefined;
  /** The document is being worked on. */
  shimmer?: boolean;
  /** Position among the frames: the shimmer runs through them in turn. */
  index?: number;
}

/** A sheet of paper; in the dark theme its colours are turned round. */
export function PdfPageFrame({
  children,
  className,
  style,
  aspectRatio,
  onClick,
  shimmer = false,
  index = 0,
}: PdfPageFrameProps) {
  const { t } = useI18n();
  const frame = {
    style: { aspectRatio, ...style },
    className: mergeClassNames(
      'relative block w-full overflow-hidden rounded-xs bg-white shadow-page dark:bg-[oklch(0.24_0.005_268)]',
      shimmer && 'outline-1 outline-accent/40',
      className,
    ),
  };
  const content = (
    <>
      <span className="absolute inset-0 block dark:hue-rotate-180 dark:invert-[0.87]">{children}</span>
      {shimmer && (
        <span
          aria-hidden
          style={{ animationDelay: `${index * 0.1}s` }}
          className="absolute inset-0 block animate-loading-slide bg-linear-to-r from-transparent via-accent/15 to-transparent"
        />
      )}
    </>
  );
  if (!onClick) return <div {...frame}>{content}</div>;
  return (
    <button
      type="button"
      aria-label={t('app.viewer')}
      {...frame}
      className={mergeClassNames(frame.className, 'cursor-zoom-in focus-ring')}
      onClick={onClick}
    >
      {content}
    </button>
  );
}
