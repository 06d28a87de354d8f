import { isRouteErrorResponse } from 'react-router';

/** The router reports whatever was thrown. */
export function normalizeRouteError(error: unknown): Error {
  if (error instanceof Error) return error;
  if (isRouteErrorResponse(error)) return new Error(`${error.status} ${error.statusText || 'Route error'}`);
  return new Error(typeof error === 'string' ? error : 'Unexpected route error');
}
