import { Deferred, Effect } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { PressGuard } from '#main/heal/guard/press-guard.ts';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';

/**
 * Runs steps that the agent has written and nobody has seen at work. What the agent must not press, they must not press
 * either: only the page shows what a step really hits. The person may, should they have to sign in meanwhile.
 */
export const runOnTrial = Effect.fnUntraced(function* <A, E, R>(work: Effect.Effect<A, E, R>) {
  const pressed = yield* Deferred.make<string>();
  const guard = new PressGuard((label) => Deferred.doneUnsafe(pressed, Effect.succeed(label)));
  const tab = yield* BrowserWindow;
  const session = yield* tab.openProtocol();
  yield* Effect.addFinalizer(() => tellPage(() => guard.end()));
  yield* Effect.timeout(
    Effect.promise(() => guard.followAll(session)),
    '15 seconds',
  );

  const browser = yield* AutomationBrowser;
  const includePeople = (isIncluded: boolean) => tellPage(() => guard.includePeople(isIncluded));
  const guarded: AutomationBrowser['Service'] = {
    ...browser,
    // It looks to the page as if a person had done it.
    click: (selector, options) =>
      options?.native
        ? Effect.acquireUseRelease(
            includePeople(true),
            () => browser.click(selector, options),
            () => includePeople(false),
          )
        : browser.click(selector, options),
  };
  const refusal = Effect.flatMap(Deferred.await(pressed), (label) =>
    refuse(`The integration would have pressed “${label}”.`),
  );
  // What the last step has pressed is told after its end, but before the page answers anything else.
  const lastWord = Effect.andThen(includePeople(false), Deferred.isDone(pressed));
  const trial = Effect.provideService(work, AutomationBrowser, guarded).pipe(
    Effect.tap(() => Effect.flatMap(lastWord, (isPressed) => (isPressed ? refusal : Effect.void))),
  );
  return yield* Effect.raceFirst(trial, refusal);
}, Effect.scoped);

/** One that hangs hears of it later. */
const tellPage = (tell: () => Promise<void>) => Effect.ignore(Effect.timeout(Effect.promise(tell), '5 seconds'));

const refuse = Effect.fnUntraced(function* (failure: string) {
  const heal: HealResult = { status: 'failed', failure };
  yield* PluginStatusHandler.use((handler) => handler.dispatch({ type: 'setHeal', heal }));
  return yield* new PluginError({ cause: failure, plugin: 'JSON', isPublicError: true });
});
