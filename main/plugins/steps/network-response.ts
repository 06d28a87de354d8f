import { Data, Effect, Schedule } from 'effect';
import { Timeout } from '#main/browser/automation-browser.ts';
import type { StepOf } from '#main/plugin-format/step-format.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { keepVariable } from '#main/plugins/steps/variables.ts';
import { evaluateTransform } from '#main/plugins/transforms/evaluate-transform.ts';

class ResponseNotFound extends Data.TaggedError('ResponseNotFound') {}

/** Waits for an answer that the page got from its server, and keeps it in a variable. */
export const extractNetworkResponse = Effect.fn('step/extractNetworkResponse')(function* (
  step: StepOf<'extractNetworkResponse'>,
  context: StepContext,
) {
  const body = yield* findResponse(step, context).pipe(
    Effect.retry({
      while: (error) => error instanceof ResponseNotFound,
      times: 8,
      schedule: Schedule.spaced('1 second'),
    }),
    Effect.catchTag('ResponseNotFound', () => new Timeout({ cause: 'Timeout waiting for fetch response' })),
  );
  const value = parseBody(body);
  const transformed =
    step.transform && value ? yield* evaluateTransform(context.augmentString(step.transform), value) : undefined;
  const result = transformed ?? value;
  yield* keepVariable(context, step.variable, result);
  return result;
});

const findResponse = Effect.fnUntraced(function* (
  step: StepOf<'extractNetworkResponse'>,
  { browser, augmentString }: StepContext,
) {
  yield* Effect.logInfo('Trying to find response');
  const url = augmentString(step.url);
  const candidates = (yield* browser.getNetworkResponses()).filter((response) => response.url.includes(url));
  for (const { responseBody } of candidates) {
    if (!step.findResponse || (yield* isWanted(augmentString(step.findResponse), responseBody))) return responseBody;
  }
  return yield* new ResponseNotFound();
});

/** A function that fails on one answer, say because it is no JSON, may still find the next. */
const isWanted = (source: string, body: string) =>
  evaluateTransform(source, body).pipe(
    Effect.catchIf(
      ({ exceedsLimits }) => !exceedsLimits,
      ({ message }) => Effect.as(Effect.logWarning(message), false),
    ),
  );

function parseBody(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body; // Not every answer is JSON; the text is as good a value.
  }
}
