import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** What the user should read of a failure, whether it happened here or in the main process. */
export const describeFailure = (error: unknown): string =>
  (Object(error) as { data?: { description?: string } }).data?.description ?? getErrorMessage(error);

/** The name by which the main process tells an error of its own from others. */
export function findErrorTag(error: unknown): string | undefined {
  const { _tag: tag } = (Object(error) as { data?: { _tag?: string } }).data ?? {};
  return tag;
}
