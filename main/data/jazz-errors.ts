import { Data } from 'effect';

export class JazzCredentialsNotSet extends Data.TaggedError('JazzCredentialsNotSet') {
  override readonly message = 'Jazz credentials not set. Call setCredentials first.';
}

export class JazzLoadError extends Data.TaggedError('JazzLoadError')<{
  readonly message: string;
  readonly cause?: unknown;
}> {}
