import { ValidationError } from '@orpc/server';

/** The error of a call that is refused for its form carries all that was sent, which may hold passwords. */
export function logRpcError(source: string, error: unknown): void {
  const { cause } = Object(error) as { cause?: unknown };
  if (cause instanceof ValidationError) console.error(source, cause.message, cause.issues);
  else console.error(source, error);
}
