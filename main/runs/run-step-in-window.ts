import { Data, Effect, Exit, Layer, Queue, Scope } from 'effect';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { extractAllScript } from '#main/browser/page-scripts.ts';
import { chooseBrowserSession, sessionOfAgentSteps } from '#main/data/shared/plugin-instances.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { healPhases } from '#main/heal/heal-phases.ts';
import { placesOfLastRun, runAgentSteps, StepWatch } from '#main/heal/run-agent-steps.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import { expandTemplate } from '#main/plugin-format/expand-template.ts';
import { usesNetworkCapture } from '#main/plugin-format/plugin-config.ts';
import type { Variables } from '#main/plugin-format/run-state.ts';
import { isShortened } from '#main/plugin-format/shortened-value.ts';
import type { StepDepth } from '#main/plugin-format/step-depth.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { Debugger, makeDebugger } from '#main/plugins/run-state/debugger.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import {
  provideKnownDocuments,
  provideScrapeConfig,
  provideStepRunState,
} from '#main/plugins/run-state/run-context.ts';
import { runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { executeStep } from '#main/plugins/steps/execute-step.ts';
import { applyFieldTransforms } from '#main/plugins/transforms/apply-field-transforms.ts';

class DebuggerStepError extends Data.TaggedError('DebuggerStepError')<{ readonly cause: unknown }> {
  override readonly message = 'Debugger step failed';

  get description(): string {
    return formatErrorText(this.cause);
  }
}

interface StepToTry {
  readonly pluginId: string;
  readonly instanceId: string;
  readonly orgId?: string;
  readonly browserContextId?: string;
  readonly step: Step;
  readonly depth?: StepDepth;
  /** Variables as a run had them at this step. */
  readonly state?: Variables;
}

/** By instance: the tab stays open for the next step that the developer tries. */
const openScopes = new Map<string, Scope.Closeable>();

/** Runs one step in the page as it is now. No run state learns of it. */
export const runStepInWindow = Effect.fnUntraced(function* (request: StepToTry) {
  const { instanceId, step } = request;
  const handler = yield* PluginStatusHandler;
  const state = handler.restoreSecrets(instanceId, request.state ?? {});
  const { depth = [{ type: 'step', index: 0, length: 1 }] } = request;
  const places = placesOfLastRun.get(instanceId);
  const scope = yield* Scope.make();
  const tabServices = tabServicesLayer({
    contextId: places ? sessionOfAgentSteps(request) : chooseBrowserSession(request),
    uniqueId: instanceId,
    enableNetworkCapture: usesNetworkCapture([step]),
  });
  const tab = yield* Layer.buildWithScope(tabServices, scope).pipe(Effect.onError(() => Scope.close(scope, Exit.void)));
  // Only now, so that the tab was never without a holder.
  const earlier = openScopes.get(instanceId);
  openScopes.set(instanceId, scope);
  if (earlier) yield* Scope.close(earlier, Exit.void);

  const mask = yield* PluginConfigService.use((configs) => configs.getSecretMask(instanceId));
  const queue = yield* Queue.unbounded<{ readonly invoice: QueuedDocument }>();
  const work = Effect.gen(function* () {
    yield* Effect.logInfo('Running plugin', runningInstances.get(instanceId)?.runId);
    if (step.action === 'extractAll') yield* Effect.logInfo('Extracting all overwrite');
    const watch = yield* StepWatch;
    const browser = watch.hold(yield* AutomationBrowser, healPhases.getDocuments);
    const stepAlone = withoutIterations(step);
    yield* refuseShortened(stepAlone, state);
    const value = yield* executeStep(stepAlone, { depth, scopedState: state }, browser);
    const result = yield* transformItems(step, value, state);
    yield* Effect.logInfo('Result', result);
    return mask(result);
  });
  return yield* (places ? runAgentSteps(work, { places }) : work).pipe(
    Effect.catchTag('SkipSteps', () => Effect.void),
    Effect.tapError((error) => Effect.logError('Error running in window', formatErrorText(error))),
    Effect.mapError((cause) => new DebuggerStepError({ cause })),
    provideStepRunState,
    provideDocumentQueue(queue),
    provideKnownDocuments(Effect.succeed([])),
    provideScrapeConfig({ instanceId, devMode: true }, mask),
    Effect.provideServiceEffect(Debugger, makeDebugger),
    Effect.provide(PluginStatusHandler.silentLayer),
    Effect.provide(tab),
  );
});

/** Of a list the developer wants to see the items, not what is done with them. */
function withoutIterations(step: Step): Step {
  if (step.action !== 'extractAll') return step;
  const { script, selector = '', fields, iframe } = step;
  return { action: 'runJs', script: script ?? extractAllScript(selector, fields), iframe };
}

/** With the beginning of a value a step may do something else than in its run. */
const refuseShortened = (step: Step, state: Variables) => {
  const names = Array.from(JSON.stringify(step).matchAll(/\{\{\s*([^\s.{}]+)/g), ([, name = '']) => name);
  const shortened = names.find((name) => isShortened(readEntry(state, name)));
  return shortened === undefined
    ? Effect.void
    : Effect.fail(`"${shortened}" was too large to be kept with the run. Run the plugin up to this step instead.`);
};

function transformItems(step: Step, items: unknown, state: Variables) {
  if (step.action !== 'extractAll' || !step.fields || !Array.isArray(items)) return Effect.succeed(items);
  const { fields } = step;
  const expand = (text: string) => expandTemplate(text, state);
  return Effect.forEach(items as Record<string, unknown>[], (item) => applyFieldTransforms(item, fields, expand));
}
