import { Context, Deferred, Effect, Exit, Scope } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { holdBrowser } from '#main/heal/guard/hold-browser.ts';
import { PressGuard } from '#main/heal/guard/press-guard.ts';
import { collectStepScripts } from '#main/heal/guard/read-only-scripts.ts';
import { listPressedLabels } from '#main/heal/guard/review-steps.ts';
import { type RefusedRequest, StepGuard } from '#main/heal/guard/step-guard.ts';
import { VendorPlaces } from '#main/heal/guard/vendor-places.ts';
import { stepsEqual } from '#main/heal/heal-patch.ts';
import { type HealPhase, healPhases } from '#main/heal/heal-phases.ts';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { RunSecretMask } from '#main/plugins/run-state/run-context.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';
import { currentTranslator } from '#main/settings/translator.ts';

type Browser = AutomationBrowser['Service'];

interface StepOfRun {
  readonly phase: HealPhase;
  readonly index: number;
  readonly step: Step;
}

/** Hears of each step of a method before it runs, and after it has succeeded, and gives the browser for all of them. */
export const StepWatch = Context.Reference<{
  begin(step: StepOfRun): Effect.Effect<void>;
  end(step: StepOfRun): Effect.Effect<void>;
  hold(browser: Browser, phase: HealPhase): Browser;
}>('heal/step-watch', {
  defaultValue: () => ({ begin: () => Effect.void, end: () => Effect.void, hold: (browser) => browser }),
});

interface Repair {
  /** As it was before the agent changed it. */
  readonly before: JsonPlugin;
  readonly after: JsonPlugin;
}

interface AgentSteps {
  /** Addresses of the portal. */
  readonly places: readonly string[];
  /** Absent when the agent has written all steps. */
  readonly repair?: Repair | undefined;
}

/** By integration, the places of those of its last run. */
export const placesOfLastRun = new Map<string, readonly string[]>();

/** Labels of buttons, and requests, that the steps were kept from. */
type Refusal = RefusedRequest | { readonly kind: 'press'; readonly label: string };

/**
 * Runs steps that the agent has written, which nobody watches at work. What the agent must not do, they must not do
 * either: only the page shows what a step really hits. The person may, should they have to sign in meanwhile.
 *
 * In a repaired plugin the watch begins with the first new step. It may lead old ones elsewhere, so they are watched from
 * then on, until an old method opens a page of its own.
 */
export const runAgentSteps = Effect.fnUntraced(function* <A, E, R>(
  work: Effect.Effect<A, E, R>,
  { places, repair }: AgentSteps,
) {
  const refused = yield* Deferred.make<Refusal, Effect.Error<ReturnType<typeof watchPresses>>>();
  const tell = (refusal: Refusal) => Deferred.doneUnsafe(refused, Effect.succeed(refusal));
  const knownLabels = repair && listPressedLabels(repair.before);
  // What is filled in may come from new steps.
  const knownScripts = new Set(collectStepScripts(repair?.before).filter((script) => !script.includes('{{')));
  const guard = yield* guardTab(new VendorPlaces(places), tell);
  const services = yield* Effect.context<BrowserWindow | Scope.Scope>();
  let watch: { readonly presses: PressGuard; readonly scope: Scope.Closeable } | undefined;

  const startWatch = Effect.gen(function* () {
    if (watch) return;
    guard.watchSteps(true);
    const scope = yield* Scope.fork(yield* Scope.Scope);
    watch = { presses: yield* Scope.provide(watchPresses(tell, knownLabels), scope), scope };
  }).pipe(
    Effect.provideContext(services),
    Effect.catch((error) => Effect.andThen(Deferred.fail(refused, error), Effect.never)),
  );
  const endWatch = Effect.suspend(() => {
    const scope = watch?.scope;
    watch = undefined;
    guard.watchSteps(false);
    return scope ? Scope.close(scope, Exit.void) : Effect.void;
  });
  const includePeople = (isIncluded: boolean) =>
    Effect.suspend(() => (watch ? tellPage(watch.presses.includePeople(isIncluded)) : Effect.void));

  const browser = yield* AutomationBrowser;
  const guarded: Browser = {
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
  const refusal = Effect.flatMap(Deferred.await(refused), refuse);
  // What the last step has pressed is told after its end, but before the page answers anything else.
  const lastWord = Effect.andThen(includePeople(false), Deferred.isDone(refused));
  if (!repair) yield* startWatch;
  const held = work.pipe(
    Effect.provideService(AutomationBrowser, guarded),
    Effect.provideService(StepWatch, {
      begin: (place) => (repair && isNew(place, repair) ? startWatch : Effect.void),
      end: (place) => (repair && opensOwnPage(place, repair) ? endWatch : Effect.void),
      hold: (own, { method }) =>
        holdBrowser(own, guard, { knownScripts, isSigningIn: method === 'checkAuth' || method === 'startAuth' }),
    }),
    Effect.tap(() => Effect.flatMap(lastWord, (isRefused) => (isRefused ? refusal : Effect.void))),
  );
  return yield* Effect.raceFirst(held, refusal);
}, Effect.scoped);

/** The guard of each tab in which such steps have run, for as long as it is open. */
const guards = new WeakMap<BrowserWindow['Service'], StepGuard>();

/** Lets the person go on where the steps have led. */
export const leaveToPerson = Effect.gen(function* () {
  const guard = guards.get(yield* BrowserWindow);
  yield* Effect.ignore(
    Effect.timeout(
      Effect.promise(async () => guard?.release()),
      '10 seconds',
    ),
  );
});

/** For as long as the tab is open: pages that the steps have prepared go on after the run. */
const guardTab = Effect.fnUntraced(function* (places: VendorPlaces, tell: (refusal: RefusedRequest) => void) {
  const tab = yield* BrowserWindow;
  const session = yield* Effect.provideServiceEffect(tab.openProtocol(), Scope.Scope, Scope.make());
  const hideSettings = yield* RunSecretMask;
  const guard = new StepGuard(session, { places, hideSettings, untilQuiet: tab.waitForNetworkIdle(), tell });
  yield* Effect.promise(() => guard.start());
  guards.set(tab, guard);
  return guard;
});

const watchPresses = Effect.fnUntraced(function* (
  tell: (refusal: Refusal) => void,
  knownLabels: readonly string[] | undefined,
) {
  const guard = new PressGuard((label) => tell({ kind: 'press', label }), { knownLabels });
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

const refuse = Effect.fnUntraced(function* (refusal: Refusal) {
  const translate = currentTranslator();
  // The maker reads this one, and the user the other.
  const [failure, cause] = describeRefusal(refusal, translate);
  const heal: HealResult = { status: 'failed', failure };
  yield* PluginStatusHandler.use((handler) => handler.dispatch({ type: 'setHeal', heal }));
  return yield* new PluginError({ cause, plugin: 'JSON', isPublicError: true });
});

function describeRefusal(refusal: Refusal, translate: ReturnType<typeof currentTranslator>): [string, string] {
  if (refusal.kind === 'press') {
    const { label } = refusal;
    return [`The integration would have pressed “${label}”.`, translate('integrations.harmfulPress', { label })];
  }
  // What stands behind "?" may be meant for nobody.
  const address = refusal.address.replace(/[?#].*/, '').slice(0, 200);
  return refusal.kind === 'change'
    ? [`The integration would have changed ${address}.`, translate('integrations.harmfulChange', { address })]
    : [`The integration would have opened ${address}.`, translate('integrations.harmfulVisit', { address })];
}
