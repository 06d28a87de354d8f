import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** A link of the sidebar. */
export function sidebarLinkClass({ isActive }: { isActive: boolean }): string {
  return mergeClassNames(
    'flex min-h-[35px] w-full items-center gap-2 rounded-md px-2 text-ui focus-ring -outline-offset-2 [&_svg.lucide]:size-4 [&_svg.lucide]:shrink-0 [&_svg.lucide]:text-muted',
    isActive ? 'bg-press font-medium [&_svg.lucide]:text-ink' : 'hover:bg-hover',
  );
}

/**
 * Rows above, inside and below the scrolling list stay in line whether a scroll bar takes room or not. The column sets
 * `--sidebar-scrollbar` to the width of the bar.
 */
export const sidebarFixedClass = 'pr-[max(1rem,calc(0.5rem+var(--sidebar-scrollbar,0px)))] pl-4';
export const sidebarScrollingClass = 'pr-[max(0.5rem,calc(1rem-var(--sidebar-scrollbar,0px)))] pl-4';

/** For what is out of use: only its icon fades, as its name is still to be read. */
export const fadedLinkClass = 'text-muted [&>:first-child]:opacity-50';
