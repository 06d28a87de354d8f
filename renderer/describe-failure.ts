/** What the user should read of a failure, whether it happened here or in the main process. */
export function describeFailure(error: unknown): string {
  const { message, data } = Object(error) as { message?: string; data?: { description?: string } };
  return data?.description ?? message ?? String(error);
}
