import { type ComponentProps, useId } from 'react';

/** A page that waits to be chosen. */
export function DocumentIllustration(props: ComponentProps<'svg'>) {
  const id = useId();
  return (
    <svg viewBox="0 0 52 74" width={52} height={74} fill="none" aria-hidden overflow="visible" {...props}>
      <defs>
        <linearGradient id={`${id}-page`} x1="26" y1="0" x2="26" y2="74" gradientUnits="userSpaceOnUse">
          <stop stopColor="var(--paper)" />
          <stop offset="1" stopColor="var(--paper-shade)" />
        </linearGradient>
        <linearGradient id={`${id}-fold`} x1="36" y1="16" x2="44" y2="8" gradientUnits="userSpaceOnUse">
          <stop stopColor="var(--paper)" />
          <stop offset="1" stopColor="var(--paper-fold)" />
        </linearGradient>
        <filter id={`${id}-shadow`} x="-50%" y="-50%" width="200%" height="200%">
          <feDropShadow dx="-1" dy="2" stdDeviation="1.6" floodOpacity="0.16" />
        </filter>
      </defs>
      <path
        d="M.5 6A5.5 5.5 0 0 1 6 .5h29.5l16 16V68a5.5 5.5 0 0 1-5.5 5.5H6A5.5 5.5 0 0 1 .5 68Z"
        fill={`url(#${id}-page)`}
        stroke="var(--paper-edge)"
        strokeOpacity="0.55"
      />
      <path
        d="M35.5.5v11a5 5 0 0 0 5 5h11Z"
        fill={`url(#${id}-fold)`}
        stroke="var(--paper-edge)"
        strokeOpacity="0.55"
        strokeLinejoin="round"
        filter={`url(#${id}-shadow)`}
      />
      <g stroke="var(--ink-muted)" strokeLinecap="round" strokeLinejoin="round" strokeWidth="1.5" opacity="0.5">
        <path d="m23.5 36.5 4.6 13.2 2.3-5.6 5.6-2.3Z" fill="var(--paper)" />
        <path d="M17.4 37.6a6.6 6.6 0 0 1 7.3-7.3M13.2 38.2a10.9 10.9 0 0 1 12-12.1" />
      </g>
    </svg>
  );
}
