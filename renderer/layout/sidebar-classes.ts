import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** A link of the sidebar. */
export function sidebarLinkClass({ isActive }: { isActive: boolean }): string {
  return mergeClassNames(
    'flex min-h-[35px] w-full items-center gap-2.5 rounded-sm px-2 text-ui focus-ring [&>svg]:size-4 [&>svg]:shrink-0 [&>svg]:text-muted',
    isActive ? 'bg-press font-medium [&>svg]:text-ink' : 'hover:bg-hover',
  );
}

/**
 * Rows above, inside and below the scrolling list stay in line whether a scroll bar takes room or not. The column sets
 * `--sidebar-scrollbar` to the width of the bar.
 */
export const sidebarFixedClass = 'pr-[max(1rem,calc(0.5rem+var(--sidebar-scrollbar,0px)))] pl-4';
export const sidebarScrollingClass = 'pr-[max(0.5rem,calc(1rem-var(--sidebar-scrollbar,0px)))] pl-4';
