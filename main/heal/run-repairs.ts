import { Deferred, Effect, Result } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { openAgentBrowser } from '#main/heal/agent-browser.ts';
import { guardBrowser } from '#main/heal/guard/guard-browser.ts';
import { healPhases } from '#main/heal/heal-phases.ts';
import { healFailedStep } from '#main/heal/heal-run.ts';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import { type JsonPlugin, readStep } from '#main/plugin-format/plugin-format.ts';
import { listOpenSites } from '#main/plugin-format/sites.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { executeStep } from '#main/plugins/steps/execute-step.ts';
import { RunStepError } from '#main/plugins/steps/step-errors.ts';

/** The repairs of one run. Each builds on those before. */
export class RunRepairs {
  /** With the repairs that have passed. */
  plugin: JsonPlugin;
  /** Done when the agent gets the page. It reads what stands there: no credentials may be entered from then on. */
  readonly agentHasCome = Deferred.makeUnsafe<void>();
  private readonly passed: NonNullable<HealResult['earlierFixes']>[number][] = [];

  constructor(plugin: JsonPlugin) {
    this.plugin = plugin;
  }

  /** Tells pages what came of an attempt. */
  readonly report = (result: HealResult) => {
    const heal: HealResult = this.passed.length ? { ...result, earlierFixes: [...this.passed] } : result;
    return Effect.as(
      PluginStatusHandler.use((handler) => handler.dispatch({ type: 'setHeal', heal })),
      heal,
    );
  };

  keep({ patch, summary, source, sessionId, patchedPlugin }: HealResult): void {
    this.passed.push({ patch, summary, source, sessionId });
    this.plugin = patchedPlugin ?? this.plugin;
  }
}

const hasConfirmed = Effect.as(
  Effect.logInfo('[heal] The user confirmed they are signed in; continuing the run'),
  true as const,
);

/** In a copy of the page: nobody has seen the step at work, and in its own run it comes where nothing holds it. */
const tryUnseen = Effect.fnUntraced(function* <A, E, R>(
  work: (browser: AutomationBrowser['Service']) => Effect.Effect<A, E, R>,
  plugin: JsonPlugin,
) {
  const url = yield* AutomationBrowser.use((browser) => Effect.orElseSucceed(browser.getURL(), () => ''));
  const { browser, guard } = yield* openAgentBrowser(listOpenSites([plugin, url]));
  return yield* work(guardBrowser(browser, guard));
}, Effect.scoped);

/**
 * The user says that they are signed in, but the last step still waits for a sign of it. Gives the value of the step that
 * sees it, or "wait" when the page still asks for a sign-in.
 */
export const settleConfirmedSignIn = Effect.fnUntraced(function* (repairs: RunRepairs, error: RunStepError) {
  yield* Deferred.succeed(repairs.agentHasCome, undefined);
  let result = yield* healFailedStep(repairs.plugin, error, healPhases.startAuth);
  while (result) {
    if (result.status === 'needs-user') {
      yield* repairs.report(result);
      yield* Effect.logInfo('[heal] The agent still sees a sign-in form; waiting for the user again');
      return { wait: true } as const;
    }
    const { status, patch, source, patchedPlugin } = result;
    const isTopLevel = patch && !('steps' in patch) && patch.depth.length === 1;
    const step = status === 'fixed' && isTopLevel ? readStep(patch.step) : undefined;
    if (!step?.success) {
      yield* repairs.report(result);
      break;
    }
    const options = { depth: error.depth, defaultClickOptional: true };
    const trial =
      source === 'published'
        ? AutomationBrowser.use((browser) => executeStep(step.data, options, browser))
        : tryUnseen((browser) => executeStep(step.data, options, browser), repairs.plugin);
    const tried = yield* Effect.result(trial);
    yield* repairs.report({ ...result, applied: Result.isSuccess(tried) });
    if (Result.isSuccess(tried)) {
      repairs.keep(result);
      yield* Effect.logInfo('[heal] The repaired sign-in step passed; continuing the run');
      return { wait: false, value: tried.success ?? true } as const;
    }
    if (source !== 'published' || !patchedPlugin || !(tried.failure instanceof RunStepError)) break;
    result = yield* healFailedStep(patchedPlugin, tried.failure, healPhases.startAuth, { tryPublished: false });
  }
  return { wait: false, value: yield* hasConfirmed } as const;
});
