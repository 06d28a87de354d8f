import type { ComponentProps } from 'react';
import { useNavigate } from 'react-router';

interface PageLinkProps extends ComponentProps<'button'> {
  /** One of our own pages. */
  to: string;
}

/** No anchor: the browser would show the address under the pointer, and open a window for a middle click. */
export function PageLink({ to, onClick, ...rest }: PageLinkProps) {
  const navigate = useNavigate();
  return (
    <button
      type="button"
      role="link"
      onClick={(event) => {
        onClick?.(event);
        void navigate(to);
      }}
      {...rest}
    />
  );
}
