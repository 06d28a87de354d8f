import { once } from 'node:events';

/** The answer, or the signal's reason if that comes first. */
export async function unlessAborted<Result>(answer: Promise<Result>, signal: AbortSignal | undefined): Promise<Result> {
  if (!signal) return answer;
  const answered = new AbortController();
  const aborted = once(signal, 'abort', { signal: answered.signal }).then(() => {
    throw signal.reason;
  });
  return Promise.race([answer, aborted]).finally(() => answered.abort());
}
