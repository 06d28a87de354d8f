import type { MouseEvent, ReactNode } from 'react';
import { useMatch, useNavigate } from 'react-router';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { sidebarLinkClass } from '#renderer/kit/sidebar-classes.ts';
import { useSearchWithPeriod } from '#renderer/kit/use-search-with-period.ts';

interface SidebarNavItemProps {
  icon: ReactNode;
  children: ReactNode;
  badge?: ReactNode;
  /** Makes the entry a link, which marks itself while its page is open. */
  href?: string;
  onClick?: () => void;
  active?: boolean;
  className?: string;
}

/** After a click the keys are for the page that it opened; whoever came by keyboard stays where they are. */
function leaveKeysToPage({ detail, currentTarget }: MouseEvent<HTMLElement>): void {
  if (detail > 0) currentTarget.blur();
}

/** One row of a sidebar. */
export function SidebarNavItem({
  icon,
  children,
  badge,
  href,
  onClick,
  active = false,
  className,
}: SidebarNavItemProps) {
  const navigate = useNavigate();
  const searchWithPeriod = useSearchWithPeriod();
  const isOpen = useMatch({ path: href ?? '', end: false }) !== null && href !== undefined;
  const isActive = active || isOpen;
  return (
    <button
      type="button"
      role={href === undefined ? undefined : 'link'}
      aria-current={isActive ? 'page' : undefined}
      className={mergeClassNames(sidebarLinkClass({ isActive }), className)}
      onClick={(event) => {
        leaveKeysToPage(event);
        if (href !== undefined) void navigate(href + searchWithPeriod());
        onClick?.();
      }}
    >
      <span className="grid size-5 shrink-0 place-items-center">{icon}</span>
      <span className="min-w-0 flex-1 truncate text-left" title={typeof children === 'string' ? children : undefined}>
        {children}
      </span>
      {badge}
    </button>
  );
}
