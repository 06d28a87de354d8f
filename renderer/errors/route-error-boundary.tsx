import { useEffect, useMemo } from 'react';
import { useLocation, useRouteError } from 'react-router';
import { ErrorFallback } from '#renderer/errors/error-fallback.tsx';
import { normalizeRouteError } from '#renderer/errors/normalize-route-error.ts';
import { reportAppError } from '#renderer/errors/report-app-error.ts';

/** Stands in for a page that could not be loaded or drawn. */
export function RouteErrorBoundary() {
  const routeError = useRouteError();
  const { pathname: routePathname, search: routeSearch } = useLocation();
  const error = useMemo(() => normalizeRouteError(routeError), [routeError]);

  useEffect(() => {
    console.error('Route Error Boundary caught error:', routeError);
    reportAppError(error, { routePathname, routeSearch });
  }, [routeError, error, routePathname, routeSearch]);

  return <ErrorFallback error={error} resetErrorBoundary={() => location.reload()} />;
}
