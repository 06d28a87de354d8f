import { Effect, Schedule } from 'effect';
import { Timeout } from '#main/browser/automation-browser.ts';
import type { StepOf } from '#main/plugins/shared/step-format.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { evaluateTransform } from '#main/plugins/transforms/evaluate-transform.ts';

/** Waits for an answer that the page got from its server, and keeps it in a variable. */
export const extractNetworkResponse = Effect.fn('step/extractNetworkResponse')(function* (
  step: StepOf<'extractNetworkResponse'>,
  context: StepContext,
) {
  const body = yield* findResponse(step, context).pipe(
    Effect.repeat({ until: (found) => found !== undefined, schedule: everySecond }),
  );
  if (body === undefined) return yield* new Timeout({ cause: 'Timeout waiting for fetch response' });
  const value = parseBody(body);
  const transformed =
    step.transform && value ? yield* evaluateTransform(context.expand(step.transform), value) : undefined;
  const result = transformed ?? value;
  context.variables.set(step.variable, result);
  return result;
});

const everySecond = Schedule.both(Schedule.spaced('1 second'), Schedule.recurs(8));

const findResponse = Effect.fnUntraced(function* (
  step: StepOf<'extractNetworkResponse'>,
  { browser, expand }: StepContext,
) {
  yield* Effect.logInfo('Trying to find response');
  const url = expand(step.url);
  const candidates = (yield* browser.getNetworkResponses()).filter((response) => response.url.includes(url));
  if (!step.findResponse) return candidates[0]?.responseBody;
  const isWanted = expand(step.findResponse);
  for (const { responseBody } of candidates) {
    if (yield* evaluateTransform(isWanted, responseBody)) return responseBody;
  }
  return undefined;
});

function parseBody(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body; // Not every answer is JSON; the text is as good a value.
  }
}
