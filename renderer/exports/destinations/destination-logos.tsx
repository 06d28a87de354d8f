import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

interface LogoProps {
  className?: string;
}

/** The service's colour with a few letters: it stays readable at the size of an icon. */
const createLogo = (letters: string, color: string, fontSize = 10) =>
  function Logo({ className }: LogoProps) {
    return (
      <svg viewBox="0 0 24 24" aria-hidden className={mergeClassNames('size-5 shrink-0', className)}>
        <rect width="24" height="24" rx="4" fill={color} />
        <text
          x="12"
          y="12"
          fill="#fff"
          fontSize={fontSize}
          fontWeight="bold"
          textAnchor="middle"
          dominantBaseline="central"
        >
          {letters}
        </text>
      </svg>
    );
  };

export const DatevLogo = createLogo('DATEV', '#9DC131', 6);
export const BuchhaltungsButlerLogo = createLogo('BB', '#2563eb');
export const SevDeskLogo = createLogo('sd', '#e4442f');
export const LexwareLogo = createLogo('lx', '#d6006d');

export function PaperlessLogo({ className }: LogoProps) {
  return (
    <svg viewBox="0 0 24 24" aria-hidden className={mergeClassNames('size-5 shrink-0', className)}>
      <path d="M20 3C9 4 4 9 5 17l-2 4h2l1.5-3C15 19 21 13 20 3Z" fill="#17a34a" />
      <path d="M6.5 18C9 13 12 10 16 7" fill="none" stroke="#fff" strokeWidth="1.2" strokeLinecap="round" />
    </svg>
  );
}
