import { Effect, Option } from 'effect';
import { createConditionWait } from '#main/browser/automation-browser-layer.ts';
import { type AutomationBrowser, AutomationBrowserError, FrameTarget } from '#main/browser/automation-browser.ts';
import type { StepGuard } from '#main/heal/guard/step-guard.ts';

type Browser = AutomationBrowser['Service'];

interface HoldOptions {
  /** Scripts that the plugin had before the agent came. */
  readonly knownScripts: ReadonlySet<string>;
  readonly isSigningIn: boolean;
}

/** The browser for steps that an agent has written, or that may do what such steps have prepared. */
export function holdBrowser(browser: Browser, guard: StepGuard, { knownScripts, isSigningIn }: HoldOptions): Browser {
  const executeInPage: Browser['executeInPage'] = (script, ...options) =>
    Effect.flatMap(Effect.serviceOption(FrameTarget), (frame) => {
      const isInFrame = Option.isSome(frame) && frame.value.srcPattern !== false;
      const execution = browser.executeInPage(script, ...options);
      return knownScripts.has(script) ? execution : guard.run(execution, isInFrame);
    });
  const lookIfBack: Browser['executeInPage'] = (script, shape, ...options) =>
    // Where the person signs in by another service, no step has anything to look for.
    isSigningIn && guard.isElsewhere ? Effect.succeed(shape.parse(false)) : executeInPage(script, shape, ...options);
  return {
    ...browser,
    navigate: (address) =>
      Effect.suspend(() =>
        guard.mayVisit(address)
          ? browser.navigate(address)
          : Effect.fail(new AutomationBrowserError({ cause: `${address} is no part of the portal` })),
      ),
    executeInPage,
    waitForCondition: createConditionWait(lookIfBack),
    click: (...parameters) => guard.press(browser.click(...parameters)),
    type: (...parameters) => guard.press(browser.type(...parameters)),
    selectDropdownValue: (...parameters) => guard.press(browser.selectDropdownValue(...parameters)),
  };
}
