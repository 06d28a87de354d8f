import type { ReactNode } from 'react';
import { NavLink } from 'react-router';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { sidebarLinkClass } from '#renderer/layout/sidebar-classes.ts';
import { useSearchWithPeriod } from '#renderer/layout/use-document-pages.ts';

export interface SidebarNavItemProps {
  icon: ReactNode;
  children: ReactNode;
  badge?: ReactNode;
  /** Makes the entry a link, which marks itself while its page is open. */
  href?: string;
  onClick?: () => void;
  active?: boolean;
  className?: string;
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
  const searchWithPeriod = useSearchWithPeriod();
  const content = (
    <>
      <span className="grid size-5 shrink-0 place-items-center">{icon}</span>
      <span className="min-w-0 flex-1 truncate text-left" title={typeof children === 'string' ? children : undefined}>
        {children}
      </span>
      {badge}
    </>
  );
  if (href !== undefined) {
    return (
      <NavLink
        to={href + searchWithPeriod()}
        className={({ isActive }) => mergeClassNames(sidebarLinkClass({ isActive }), className)}
      >
        {content}
      </NavLink>
    );
  }
  return (
    <button
      type="button"
      aria-current={active ? 'page' : undefined}
      className={mergeClassNames(sidebarLinkClass({ isActive: active }), className)}
      onClick={onClick}
    >
      {content}
    </button>
  );
}
