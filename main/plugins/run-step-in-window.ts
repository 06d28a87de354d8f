import { Effect, Exit, Layer, Queue, Scope } from 'effect';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { extractAllScript } from '#main/browser/page-scripts.ts';
import { Debugger, makeDebugger } from '#main/plugins/debugger.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { PluginConfigService } from '#main/plugins/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/plugin-status-handler.ts';
import { provideKnownDocuments, provideScrapeConfig, provideStepRunState } from '#main/plugins/run-context.ts';
import { expandTemplate } from '#main/plugins/shared/expand-template.ts';
import { usesNetworkCapture } from '#main/plugins/shared/plugin-config.ts';
import type { Variables } from '#main/plugins/shared/run-state.ts';
import { createSecretMask } from '#main/plugins/shared/secret-mask.ts';
import type { StepDepth } from '#main/plugins/shared/step-depth.ts';
import type { Step } from '#main/plugins/shared/step-format.ts';
import { executeStep } from '#main/plugins/steps/execute-step.ts';
import { applyFieldTransforms } from '#main/plugins/transforms/apply-field-transforms.ts';

interface StepToTry {
  readonly pluginId: string;
  readonly instanceId: string;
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
  const { pluginId, instanceId, browserContextId, step, state = {} } = request;
  const { depth = [{ type: 'step', index: 0, length: 1 }] } = request;
  const scope = yield* Scope.make();
  const earlier = openScopes.get(instanceId);
  openScopes.set(instanceId, scope);
  const tab = yield* Layer.buildWithScope(
    tabServicesLayer({
      contextId: browserContextId ?? `${pluginId}-${instanceId}`,
      uniqueId: instanceId,
      enableNetworkCapture: usesNetworkCapture([step]),
    }),
    scope,
  );
  // Only now, so that the tab was never without a holder.
  if (earlier) yield* Scope.close(earlier, Exit.void);

  const config = yield* PluginConfigService.use((configs) => configs.getPluginConfig(instanceId));
  const queue = yield* Queue.unbounded<{ readonly invoice: QueuedDocument }>();
  const value = yield* AutomationBrowser.use((browser) =>
    executeStep(withoutIterations(step), { depth, scopedState: state }, browser),
  ).pipe(
    Effect.catchTag('SkipSteps', () => Effect.void),
    provideStepRunState,
    provideDocumentQueue(queue),
    provideKnownDocuments(Effect.succeed([])),
    provideScrapeConfig({ instanceId, devMode: true }, createSecretMask(config)),
    Effect.provideServiceEffect(Debugger, makeDebugger),
    Effect.provide(PluginStatusHandler.silentLayer),
    Effect.provide(tab),
  );
  if (step.action !== 'extractAll' || !step.fields || !Array.isArray(value)) return value;
  const { fields } = step;
  const expand = (text: string) => expandTemplate(text, state);
  return yield* Effect.forEach(value as Record<string, unknown>[], (item) =>
    applyFieldTransforms(item, fields, expand),
  );
});

/** Of a list the developer wants to see the items, not what is done with them. */
function withoutIterations(step: Step): Step {
  if (step.action !== 'extractAll') return step;
  return { action: 'runJs', script: step.script ?? extractAllScript(step.selector ?? '', step.fields) };
}
