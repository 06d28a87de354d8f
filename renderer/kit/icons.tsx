import type { ComponentProps } from 'react';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

type IconProps = ComponentProps<'svg'>;

/** Same form as the icons of the library, so that both stand side by side. */
function OutlineIcon(props: IconProps) {
  return (
    <svg
      viewBox="0 0 24 24"
      width={24}
      height={24}
      fill="none"
      stroke="currentColor"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden
      {...props}
    />
  );
}

export function CloudIcon(props: IconProps) {
  return (
    <OutlineIcon {...props}>
      <path d="M17.5 19H8.75a6.25 6.25 0 1 1 6.04-7.87h2.71a3.94 3.94 0 0 1 0 7.87Z" />
    </OutlineIcon>
  );
}

export function MailIcon(props: IconProps) {
  return (
    <OutlineIcon {...props}>
      <rect x="2.5" y="4.5" width="19" height="15" rx="2.5" />
      <path d="m3.5 7.5 7.3 5.1a2.1 2.1 0 0 0 2.4 0l7.3-5.1" />
    </OutlineIcon>
  );
}

export function ShieldCheckIcon(props: IconProps) {
  return (
    <OutlineIcon {...props}>
      <path d="M12 2.8c2.2 1.8 4.8 2.7 8 2.8v6.1c0 4.5-2.9 7.7-8 9.5-5.1-1.8-8-5-8-9.5V5.6c3.2-.1 5.8-1 8-2.8Z" />
      <path d="m8.8 12.1 2.2 2.2 4.3-4.4" />
    </OutlineIcon>
  );
}

export function LockIcon({ className, ...rest }: IconProps) {
  return (
    <svg viewBox="0 0 16 16" fill="currentColor" aria-hidden className={mergeClassNames('size-4', className)} {...rest}>
      <path
        fillRule="evenodd"
        d="M4.5 6.5V5a3.5 3.5 0 0 1 7 0v1.5A1.75 1.75 0 0 1 13 8.25v4.5c0 .97-.78 1.75-1.75 1.75h-6.5C3.78 14.5 3 13.72 3 12.75v-4.5c0-.93.66-1.7 1.5-1.75Zm1.5 0h4V5a2 2 0 1 0-4 0v1.5Z"
      />
    </svg>
  );
}

export function DoubleCheckIcon({ className }: { className?: string }) {
  return (
    <svg viewBox="0 0 16 16" fill="currentColor" aria-hidden className={mergeClassNames('size-4', className)}>
      <path d="M10.72 4.22a.75.75 0 0 1 1.06 1.06l-6 6a.75.75 0 0 1-1.06 0l-3-3a.75.75 0 0 1 1.06-1.06l2.47 2.47 5.47-5.47Z" />
      <path d="M14.22 4.22a.75.75 0 0 1 1.06 1.06l-6 6a.75.75 0 0 1-1.06 0l-.69-.69 1.06-1.06.16.16 5.47-5.47Z" />
    </svg>
  );
}

/** A page, white on any ground, outlined in the text colour. */
export function DocumentIcon({ className }: { className?: string }) {
  return (
    <svg viewBox="0 0 20 20" fill="none" aria-hidden className={mergeClassNames('size-5', className)}>
      <path
        d="M4 4.25C4 3 5 2 6.25 2h5.5L16 6.25v9.5C16 17 15 18 13.75 18h-7.5C5 18 4 17 4 15.75Z"
        fill="var(--paper)"
        stroke="currentColor"
        strokeLinejoin="round"
      />
      <path d="m11.75 6.9 4.25.4v-1l-4.25.2Z" fill="var(--paper-shade)" />
      <path
        d="M11.75 2v3.25c0 .55.45 1 1 1H16Z"
        fill="var(--paper-fold)"
        stroke="currentColor"
        strokeLinejoin="round"
      />
    </svg>
  );
}

/** The page of a document that came from this computer. */
export function LocalFileIcon(props: IconProps) {
  return (
    <svg viewBox="0 0 16 16" width={16} height={16} fill="none" aria-hidden {...props}>
      <path
        d="M3 3.25C3 2.28 3.78 1.5 4.75 1.5H9.5L13 5v7.75c0 .97-.78 1.75-1.75 1.75h-6.5C3.78 14.5 3 13.72 3 12.75Z"
        fill="var(--paper)"
        stroke="var(--paper-edge)"
        strokeLinejoin="round"
      />
      <path
        d="M9.5 1.5v2.75c0 .41.34.75.75.75H13Z"
        fill="var(--paper-fold)"
        stroke="var(--paper-edge)"
        strokeLinejoin="round"
      />
    </svg>
  );
}
