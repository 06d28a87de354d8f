import { useIsAuthenticated } from 'jazz-tools/react';
import { Navigate, Outlet } from 'react-router';

/** Keeps its pages for people who have not signed in. */
export function SignedOutGuard() {
  return useIsAuthenticated() ? <Navigate replace to="/" /> : <Outlet />;
}

/** Keeps its pages for people who have signed in. */
export function SignedInGuard() {
  return useIsAuthenticated() ? <Outlet /> : <Navigate replace to="/welcome" />;
}
