import { buffer } from 'node:stream/consumers';
import { fetchTrustingSystem } from '#shell/native/trusting-fetch.ts';

/**
 * What people can do about an update that fails: look at their connection, wait until the server has something better,
 * wait for a version that works, or put the program elsewhere.
 */
export type UpdateFailure = 'unreachable' | 'unusable' | 'broken' | 'read-only';

/** Its message is for the log. */
export class UpdateError extends Error {
  readonly reason: UpdateFailure;

  constructor(reason: UpdateFailure, message: string, options?: ErrorOptions) {
    super(message, options);
    this.reason = reason;
  }
}

const longestListBytes = 100_000;

/** What the server of updates gets before it is given up, whoever it may be. */
const patience = { silenceMs: 30_000, bytesPerMs: 5 };

/** Each piece costs time, however small it is. Those of honest servers hold more on average. */
const fewestBytesPerPiece = 64;
const freePieces = 10_000;

export const loadList = (url: string): Promise<Buffer> => buffer(load(url, longestListBytes));

/** Fails as soon as more comes than expected, or too slowly. */
export async function* load(url: string, maxBytes: number): AsyncGenerator<Uint8Array> {
  const { silenceMs, bytesPerMs } = patience;
  const connection = new AbortController();
  const silence = setTimeout(() => connection.abort(), silenceMs);
  const start = performance.now();
  try {
    const response = await fetchTrustingSystem(url, { signal: connection.signal });
    if (!response.ok || !response.body) throw refuse(`answers with ${response.status}`);
    // Typed so that it also holds where pages' types are known: they take this file's types over the procedures.
    const body: AsyncIterable<Uint8Array> = response.body;
    let size = 0;
    let pieces = 0;
    for await (const chunk of body) {
      silence.refresh();
      size += chunk.length;
      pieces++;
      if (size > maxBytes) throw refuse('sends more than it should');
      if (pieces > freePieces && size < pieces * fewestBytesPerPiece) throw refuse('sends too small pieces');
      if (performance.now() - start > silenceMs + size / bytesPerMs) throw refuse('is too slow');
      yield chunk;
    }
  } catch (error) {
    if (connection.signal.aborted) throw new UpdateError('unreachable', 'The server of updates does not answer');
    throw error instanceof UpdateError ? error : explain(error as NodeJS.ErrnoException);
  } finally {
    clearTimeout(silence);
    connection.abort();
  }
}

const refuse = (what: string) => new UpdateError('unusable', `The server of updates ${what}`);

/** Codes of the system tell that there was no connection; the others, that what came over it makes no sense. */
function explain(error: NodeJS.ErrnoException): UpdateError {
  const isSystemError = /^E(?!RR_)/.test(error.code ?? '');
  const message = `The server of updates cannot be read: ${error.code ?? error.message}`;
  return new UpdateError(isSystemError ? 'unreachable' : 'unusable', message, { cause: error });
}
