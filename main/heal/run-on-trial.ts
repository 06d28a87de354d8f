import { Context, Deferred, Effect, Exit, Scope } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { PressGuard } from '#main/heal/guard/press-guard.ts';
import { listPressedLabels } from '#main/heal/guard/review-steps.ts';
import { stepsEqual } from '#main/heal/heal-patch.ts';
import { type HealPhase, healPhases } from '#main/heal/heal-phases.ts';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { currentTranslator } from '#main/settings/translator.ts';

interface StepOfRun {
  readonly phase: HealPhase;
  readonly index: number;
  readonly step: Step;
}

/** Hears of each step of a method before it runs, and after it has succeeded. */
export const StepTrial = Context.Reference<{
  begin(step: StepOfRun): Effect.Effect<void>;
  end(step: StepOfRun): Effect.Effect<void>;
}>('heal/step-trial', { defaultValue: () => ({ begin: () => Effect.void, end: () => Effect.void }) });

interface Repair {
  /** As it was before the agent changed it. */
  readonly before: JsonPlugin;
  readonly after: JsonPlugin;
}

/**
 * Runs steps that the agent has written and nobody has seen at work. What the agent must not press, they must not press
 * either: only the page shows what a step really hits. The person may, should they have to sign in meanwhile.
 *
 * In a repaired plugin the watch begins with the first new step. It may lead old ones elsewhere, so they are watched from
 * then on, until an old method opens a page of its own.
 */
export const runOnTrial = Effect.fnUntraced(function* <A, E, R>(work: Effect.Effect<A, E, R>, repair?: Repair) {
  const pressed = yield* Deferred.make<string, Effect.Error<ReturnType<typeof watchPresses>>>();
  const tell = (label: string) => Deferred.doneUnsafe(pressed, Effect.succeed(label));
  const knownLabels = repair && listPressedLabels(repair.before);
  const services = yield* Effect.context<BrowserWindow | Scope.Scope>();
  let watch: { readonly guard: PressGuard; readonly scope: Scope.Closeable } | undefined;

  const startWatch = Effect.gen(function* () {
    if (watch) return;
    const scope = yield* Scope.fork(yield* Scope.Scope);
    watch = { guard: yield* Scope.provide(watchPresses(tell, knownLabels), scope), scope };
  }).pipe(
    Effect.provideContext(services),
    Effect.catch((error) => Effect.andThen(Deferred.fail(pressed, error), Effect.never)),
  );
  const endWatch = Effect.suspend(() => {
    const scope = watch?.scope;
    watch = undefined;
    return scope ? Scope.close(scope, Exit.void) : Effect.void;
  });
  const includePeople = (isIncluded: boolean) =>
    Effect.suspend(() => (watch ? tellPage(watch.guard.includePeople(isIncluded)) : Effect.void));

  const browser = yield* AutomationBrowser;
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
  const refusal = Effect.flatMap(Deferred.await(pressed), refuse);
  // What the last step has pressed is told after its end, but before the page answers anything else.
  const lastWord = Effect.andThen(includePeople(false), Deferred.isDone(pressed));
  if (!repair) yield* startWatch;
  const trial = work.pipe(
    Effect.provideService(AutomationBrowser, guarded),
    Effect.provideService(StepTrial, {
      begin: (place) => (repair && isNew(place, repair) ? startWatch : Effect.void),
      end: (place) => (repair && opensOwnPage(place, repair) ? endWatch : Effect.void),
    }),
    Effect.tap(() => Effect.flatMap(lastWord, (isPressed) => (isPressed ? refusal : Effect.void))),
  );
  return yield* Effect.raceFirst(trial, refusal);
}, Effect.scoped);

const watchPresses = Effect.fnUntraced(function* (
  tell: (label: string) => void,
  knownLabels: readonly string[] | undefined,
) {
  const guard = new PressGuard(tell, { knownLabels });
  const tab = yield* BrowserWindow;
  const session = yield* tab.openProtocol();
  yield* Effect.addFinalizer(() => tellPage(guard.end()));
  yield* Effect.timeout(
    Effect.promise(() => guard.followAll(session)),
    '15 seconds',
  );
  return guard;
});

const isNew = ({ phase, index, step }: StepOfRun, { before }: Repair) =>
  // The questions at the end are no steps of the plugin.
  phase !== healPhases.prompts && !stepsEqual(step, before[phase.method]?.[index]);

/** Nothing that was done before decides what the steps after this one press. */
const opensOwnPage = (place: StepOfRun, repair: Repair) =>
  place.index === 0 &&
  place.step.action === 'navigate' &&
  // With "#" the page may stay, and what is filled in may come from new steps.
  /^https?:[^{#]+$/i.test(place.step.url) &&
  !isNew(place, repair) &&
  stepsEqual(repair.before.getConfigOptions, repair.after.getConfigOptions);

/** One that hangs hears of it later. */
const tellPage = (told: Promise<void>) =>
  Effect.ignore(
    Effect.timeout(
      Effect.promise(() => told),
      '5 seconds',
    ),
  );

const refuse = Effect.fnUntraced(function* (label: string) {
  // The maker reads this one, and the user the other.
  const heal: HealResult = { status: 'failed', failure: `The integration would have pressed “${label}”.` };
  yield* PluginStatusHandler.use((handler) => handler.dispatch({ type: 'setHeal', heal }));
  const cause = currentTranslator()('integrations.harmfulPress', { label });
  return yield* new PluginError({ cause, plugin: 'JSON', isPublicError: true });
});
