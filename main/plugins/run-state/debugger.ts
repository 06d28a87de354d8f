import { Context, Deferred, Effect } from 'effect';
import { getStepPathId, type StepDepth } from '#main/plugin-format/step-depth.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import type { ScrapeConfig } from '#main/plugins/run-state/run-context.ts';

interface Breakpoints {
  setBreakpoint(depth: StepDepth): Effect.Effect<void>;
  /** Holds the step while the breakpoint is set on it. */
  pauseOnBreakpoint(depth: StepDepth): Effect.Effect<void, never, PluginStatusHandler | ScrapeConfig>;
  /** Lets the run go on. */
  next: Effect.Effect<void>;
}

/** The breakpoint of one run. */
export class Debugger extends Context.Service<Debugger, Breakpoints>()('Debugger') {}

export const makeDebugger: Effect.Effect<Breakpoints> = Effect.sync(() => {
  let breakpoint: { readonly id: string; readonly passed: Deferred.Deferred<void> } | undefined;

  return {
    setBreakpoint: Effect.fnUntraced(function* (depth: StepDepth) {
      breakpoint = { id: getStepPathId(depth), passed: yield* Deferred.make<void>() };
      yield* Effect.logInfo('Breakpoint set 🛑');
    }),
    pauseOnBreakpoint: Effect.fnUntraced(function* (depth: StepDepth) {
      if (breakpoint?.id !== getStepPathId(depth)) return;
      const handler = yield* PluginStatusHandler;
      const { mode = null, status = 'scraping' } = (yield* handler.getState) ?? {};
      yield* Effect.logInfo('Breakpoint hit ⏸️');
      yield* handler.dispatch({ type: 'updateStep', status: 'paused', depth });
      yield* handler.dispatch({ type: 'updatePluginStatus', status: 'paused', mode });
      yield* Deferred.await(breakpoint.passed);
      yield* Effect.logInfo('Resuming from breakpoint ▶️');
      breakpoint = undefined;
      yield* handler.dispatch({ type: 'updateStep', status: 'running', depth });
      yield* handler.dispatch({ type: 'updatePluginStatus', status, mode });
    }),
    next: Effect.suspend(() =>
      breakpoint ? Effect.asVoid(Deferred.succeed(breakpoint.passed, undefined)) : Effect.void,
    ),
  };
});
