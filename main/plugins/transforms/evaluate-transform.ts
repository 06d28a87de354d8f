import { Data, Effect } from 'effect';
import { transformEngine } from '#main/plugins/transforms/transform-engine.ts';

class TransformError extends Data.TaggedError('TransformError')<{
  readonly source: string;
  readonly reason: string;
  /** It took too much time or memory, and would again. */
  readonly exceedsLimits: boolean;
}> {
  override readonly message = `Couldn't evaluate code: ${this.source}\n${this.reason}`;
}

/**
 * Runs a function that a plugin's author wrote, out of reach of the program and the machine.
 *
 * The input reaches it as JSON carries it. What it returns comes back the same
 * way, except that a date stays a date.
 */
export const evaluateTransform = Effect.fnUntraced(function* (source: string, input: unknown) {
  const answer = yield* Effect.promise(() => transformEngine.run({ source, input }));
  if ('output' in answer) return answer.output;
  const { error: reason, exceedsLimits = false } = answer;
  return yield* new TransformError({ source, reason, exceedsLimits });
});
