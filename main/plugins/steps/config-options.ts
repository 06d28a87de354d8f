import { Effect } from 'effect';
import { z } from 'zod';
import { tellPages } from '#main/intake/scrape-event-bus.ts';
import type { ConfigOption } from '#main/plugin-format/run-state.ts';
import type { StepOf } from '#main/plugin-format/step-format.ts';
import { changeInstanceConfig } from '#main/plugins/run-state/change-instance-config.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';
import type { StepContext } from '#main/plugins/steps/step-context.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { readVariable } from '#main/plugins/steps/variables.ts';

/** Portals often number their teams and projects. */
const text = z.union([z.string(), z.number()]).transform(String);
const configOption = z.object({ value: text, label: text.optional() });

/** Offers one choice for a field of the configuration. */
export const exposeOption = Effect.fnUntraced(function* (
  { config, option: source }: StepOf<'exposeOption'>,
  { state, augmentObject, report }: StepContext,
) {
  const option = configOption.safeParse(
    typeof source === 'string' ? readVariable(source, state) : augmentObject(source),
    { reportInput: true },
  );
  if (!option.success) return yield* Effect.fail(option.error);
  yield* report({ type: 'addConfigOption', config, option: option.data });
});

/** Lets the user pick one of the choices; a single one needs no question. */
export const promptOptionSelection = Effect.fn('step/promptOptionSelection')(function* (
  { config }: StepOf<'promptOptionSelection'>,
  { scrapeConfig: { instanceId }, report }: StepContext,
) {
  const state = yield* PluginStatusHandler.use((handler) => handler.getState);
  const options = state?.configOptions?.options[config] ?? [];
  const [only] = options;
  if (!only) {
    const cause = 'Account has no options to select from.';
    return yield* new PluginError({ cause, description: cause, plugin: 'JSON', isPublicError: true });
  }
  if (options.length > 1) return yield* askUser(instanceId, config, options, report);

  publishOptions(instanceId, config, options);
  yield* changeInstanceConfig(instanceId, { [config]: only.value });
  yield* Effect.logInfo(`Automatically selected only option: ${only.value}`);
  return only.value;
});

const askUser = Effect.fnUntraced(function* (
  instanceId: string,
  config: string,
  options: readonly ConfigOption[],
  report: StepContext['report'],
) {
  yield* report({ type: 'promptOptionSelection', config });
  yield* Effect.logInfo('Waiting for user input');
  publishOptions(instanceId, config, options);
  const choice = yield* UserInputAwaiter.use((awaiter) =>
    awaiter.waitForUserInput({ type: 'config-option', id: `${instanceId}${config}` }),
  );
  yield* Effect.logInfo('User selected option', choice);
  return choice;
});

/** Pages keep the choices with the instance, so its settings can offer them later. */
function publishOptions(instanceId: string, config: string, options: readonly ConfigOption[]) {
  tellPages({ type: 'persistConfigOptions', instanceId, config: { [config]: options } });
}
