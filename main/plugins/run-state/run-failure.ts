import { Cause, Data } from 'effect';
import { BrowserWindowClosedError } from '#main/browser/browser-window.ts';
import { describeError } from '#main/logging/describe-error.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { PluginError, RunStepError } from '#main/plugins/steps/step-errors.ts';

/** A run that cannot do its work. The status tells the user what to do about it. */
export class RunRefusedError extends Data.TaggedError('RunRefusedError')<{
  readonly message: string;
  readonly description: string;
  readonly status: Extract<PluginRunStatus, 'needs-auth' | 'needs-configuration'>;
}> {}

/** The stored sign-in of a mailbox is accepted no longer. */
export const refuseDeadSignIn = (): RunRefusedError =>
  new RunRefusedError({
    message: 'Reauthentication required',
    description: 'Reauthentication required: the saved sign-in was rejected. Please reconnect this mailbox.',
    status: 'needs-auth',
  });

const isTabClosed = (error: unknown) =>
  error instanceof BrowserWindowClosedError ||
  (error instanceof RunStepError && error.originalTag === 'BrowserWindowClosedError');

/** What a run answers when it fails: a short text for people, and all that is known for whoever mends it. */
export function describeRunFailure(cause: Cause.Cause<unknown>): PluginRunResult {
  const error = Cause.squash(cause);
  if (Cause.hasInterruptsOnly(cause) || isTabClosed(error)) return { result: 'cancelled' };
  if (error instanceof PluginError) return { result: 'error', error: error.cause, stopped: error.stopped };
  if (error instanceof RunRefusedError) {
    return { result: 'error', error: error.message, errorDescription: error.description };
  }
  const { message } = Object(error) as { message?: unknown };
  const text = typeof message === 'string' ? message : typeof error === 'string' ? error : '';
  const [firstLine = ''] = text.trim().split('\n');
  return { result: 'error', error: firstLine || 'Plugin run failed', errorDescription: describeError(error) };
}
