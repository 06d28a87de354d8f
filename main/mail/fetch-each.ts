import { Effect, Result } from 'effect';
import type { EmailProviderError } from '#main/mail/email-provider.ts';

/** So many in a row cannot be broken mails: the server is gone. */
const maxFailuresInARow = 3;

export interface FetchedMails<Mail> {
  /** What is gone meanwhile is missing here. */
  readonly found: readonly Mail[];
  readonly failedUids: readonly string[];
}

/**
 * Fetches mails all at once, which is quick. When that fails, one by one: a single broken mail keeps nobody from the
 * others.
 */
export const fetchEach = Effect.fnUntraced(function* <Mail>(
  uids: readonly string[],
  fetchBatch: (uids: readonly string[]) => Effect.Effect<readonly Mail[], EmailProviderError>,
): Effect.fn.Return<FetchedMails<Mail>, EmailProviderError> {
  const all = yield* Effect.result(fetchBatch(uids));
  if (Result.isSuccess(all)) return { found: all.success, failedUids: [] };
  const found: Mail[] = [];
  const failedUids: string[] = [];
  let failuresInARow = 0;
  for (const uid of uids) {
    const one = yield* Effect.result(fetchBatch([uid]));
    if (Result.isSuccess(one)) {
      found.push(...one.success);
      failuresInARow = 0;
    } else {
      failedUids.push(uid);
      failuresInARow++;
      yield* Effect.logError(`Mail ${uid} cannot be fetched: ${one.failure.cause}`);
      if (one.failure.isAuthError || failuresInARow === maxFailuresInARow) return yield* one.failure;
    }
  }
  return { found, failedUids };
});
