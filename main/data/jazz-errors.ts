import { Data } from 'effect';
import { currentTranslator } from '#main/settings/translator.ts';
import { isDiskFull } from '#main/system/disk-full.ts';

export class JazzCredentialsNotSet extends Data.TaggedError('JazzCredentialsNotSet') {
  override readonly message = 'Jazz credentials not set. Call setCredentials first.';
}

export class JazzLoadError extends Data.TaggedError('JazzLoadError')<{
  readonly message: string;
  readonly cause?: unknown;
  /** The account has no right to the record. */
  readonly isUnauthorized?: boolean;
  /** It had one, and somebody has taken it. */
  readonly isRemoved?: boolean;
}> {}

/** Neither the disk of this device nor the server has taken what was changed. */
export class ChangesNotKeptError extends Data.TaggedError('ChangesNotKeptError')<{
  readonly cause: NodeJS.ErrnoException;
}> {
  override readonly message = isDiskFull(this.cause)
    ? 'There is no space left on the disk'
    : `The disk does not take it: ${this.cause.message}`;
  /** For the user. */
  get description(): string | undefined {
    return isDiskFull(this.cause) ? currentTranslator()('integrations.credentialsNotSavedHint') : undefined;
  }
}
