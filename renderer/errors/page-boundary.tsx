import type { ReactNode } from 'react';
import { useLocation } from 'react-router';
import { ErrorFallback } from '#renderer/errors/error-fallback.tsx';
import { normalizeRouteError } from '#renderer/errors/normalize-route-error.ts';
import { reportAppError } from '#renderer/errors/report-app-error.ts';
import { PartBoundary } from '#renderer/kit/part-boundary.tsx';

/** A page that cannot be drawn leaves the frame around it, and with it the way to the others. */
export function PageBoundary({ children }: { children: ReactNode }) {
  const { pathname } = useLocation();
  return (
    <PartBoundary
      key={pathname}
      onFailure={(error) => reportAppError(normalizeRouteError(error), { routePathname: pathname })}
      renderFailure={(error) => (
        <ErrorFallback
          className="min-h-0 flex-1"
          error={normalizeRouteError(error)}
          resetErrorBoundary={() => location.reload()}
        />
      )}
    >
      {children}
    </PartBoundary>
  );
}
