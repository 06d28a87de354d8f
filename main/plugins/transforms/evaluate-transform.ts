import { Data, Effect } from 'effect';
import { transformEngine } from '#main/plugins/transforms/transform-engine.ts';

export class TransformError extends Data.TaggedError('TransformError')<{
  readonly source: string;
  readonly reason: string;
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
  const answer = yield* Effect.promise(() => transformEngine.run({ source, input: JSON.stringify(input) }));
  if ('error' in answer) return yield* new TransformError({ source, reason: answer.error });
  const { date, value } = JSON.parse(answer.output) as { date?: number | null; value?: unknown };
  return date === undefined ? value : new Date(date ?? Number.NaN);
});
