import { Effect } from 'effect';
import { z } from 'zod';
import { extractFieldsScript } from '#main/browser/page-scripts.ts';
import { lacksReturn } from '#main/browser/wrap-page-script.ts';
import type { StepOf } from '#main/plugin-format/step-format.ts';
import { withTimeoutSetting, type StepContext } from '#main/plugins/steps/step-context.ts';
import { SkipSteps } from '#main/plugins/steps/step-errors.ts';
import { keepVariable } from '#main/plugins/steps/variables.ts';
import { applyFieldTransforms } from '#main/plugins/transforms/apply-field-transforms.ts';

/** Reads one value from the page into a variable. A known document ends the list of steps here. */
export const extract = Effect.fn('step/extract')(function* (step: StepOf<'extract'>, context: StepContext) {
  const value = yield* readValue(step, context).pipe(Effect.tapError(() => Effect.logError('Failed to extract data.')));
  yield* keepVariable(context, step.variable, value);
  if (typeof value === 'object' && value !== null) {
    const isKnown = yield* context.knownDocumentMatcher;
    if (Object.values(value).some((entry) => isKnown(entry))) return yield* new SkipSteps({ reason: 'exists' });
  }
  return value;
});

const readValue = Effect.fnUntraced(function* (
  step: StepOf<'extract'>,
  { browser, augmentString, rootElement }: StepContext,
) {
  if (step.script !== undefined) {
    const value = yield* browser.executeInPage(augmentString(step.script), z.unknown()).pipe(withTimeoutSetting(step));
    if (value === undefined && lacksReturn(step.script)) {
      yield* Effect.logWarning('The script gives nothing: it has several statements, but no "return".');
    }
    return value;
  }
  const fields = step.fields ?? {};
  const scope = step.scopeSelector === false ? undefined : rootElement;
  const script = extractFieldsScript(fields, { scope, expand: augmentString });
  const record = yield* browser.executeInPage(script, z.record(z.string(), z.unknown())).pipe(withTimeoutSetting(step));
  return yield* applyFieldTransforms(record, fields, augmentString);
});
