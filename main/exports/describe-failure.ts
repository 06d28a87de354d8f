import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** A failure as callers of the export procedures get it. */
export interface Failure {
  readonly success: false;
  readonly error: string;
}

export const describeFailure = (error: unknown): Failure => ({
  success: false,
  error: getErrorMessage(error),
});
