import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** What the user should read of a failure, whether it happened here or in the main process. */
export const describeFailure = (error: unknown): string =>
  (Object(error) as { data?: { description?: string } }).data?.description ?? getErrorMessage(error);
