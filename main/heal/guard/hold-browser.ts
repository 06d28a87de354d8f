import { Effect, Option } from 'effect';
import { createConditionWait, readScriptValue } from '#main/browser/automation-browser-layer.ts';
import { type AutomationBrowser, AutomationBrowserError, FrameTarget } from '#main/browser/automation-browser.ts';
import { wrapReadingScript } from '#main/browser/wrap-page-script.ts';
import type { StepGuard } from '#main/heal/guard/step-guard.ts';

type Browser = AutomationBrowser['Service'];

interface HoldOptions {
  /** Scripts that the plugin had before the agent came. */
  readonly knownScripts: ReadonlySet<string>;
  readonly isSigningIn: boolean;
}

const refuse = (address: string) =>
  Effect.fail(new AutomationBrowserError({ cause: `${address} is no part of the portal` }));

/** The browser for steps that an agent has written, or that may do what such steps have prepared. */
export function holdBrowser(browser: Browser, guard: StepGuard, { knownScripts, isSigningIn }: HoldOptions): Browser {
  guard.isSigningIn = isSigningIn;
  const executeInPage: Browser['executeInPage'] = Effect.fnUntraced(function* (script, shape, args = [], options) {
    if (!guard.mayTell(script, args)) return yield* refuse('The page');
    const execution = browser.executeInPage(script, shape, args, options);
    // What it is given may come from a new step.
    if (knownScripts.has(script) && args.every((value) => value === null)) return yield* execution;
    const frame = yield* Effect.serviceOption(FrameTarget);
    const isInFrame = Option.isSome(frame) && frame.value.srcPattern !== false;
    const answer = isInFrame ? undefined : yield* Effect.promise(() => guard.read(wrapReadingScript(script, args)));
    return yield* answer === undefined ? guard.run(execution, isInFrame) : readScriptValue(answer, shape);
  });
  const lookIfBack: Browser['executeInPage'] = (script, shape, ...options) =>
    // Where the person signs in by another service, no step has anything to look for.
    isSigningIn && guard.isElsewhere ? Effect.succeed(shape.parse(false)) : executeInPage(script, shape, ...options);
  return {
    ...browser,
    navigate: (address) =>
      Effect.promise(() => guard.untilRead()).pipe(
        Effect.andThen(Effect.suspend(() => (guard.mayVisit(address) ? browser.navigate(address) : refuse(address)))),
      ),
    executeInPage,
    waitForCondition: createConditionWait(lookIfBack),
    click: (...parameters) => guard.press(browser.click(...parameters)),
    type: (selector, value, options) =>
      Effect.suspend(() =>
        guard.mayTell(value) ? guard.press(browser.type(selector, value, options)) : refuse('The page'),
      ),
    selectDropdownValue: (...parameters) => guard.press(browser.selectDropdownValue(...parameters)),
  };
}
