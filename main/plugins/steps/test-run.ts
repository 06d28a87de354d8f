import { Effect, Layer, Logger, Queue, Result } from 'effect';
import type { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { testDesktopLayer } from '#main/browser/test-desktop.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { createSecretMask } from '#main/logging/shared/secret-mask.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import { initialPluginRunState, type PluginRunState } from '#main/plugin-format/run-state.ts';
import type { Step } from '#main/plugin-format/step-format.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import {
  provideKnownDocuments,
  provideScrapeConfig,
  provideStepRunState,
  type RunConfig,
} from '#main/plugins/run-state/run-context.ts';
import { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';
import { executeStep, type StepOptions } from '#main/plugins/steps/execute-step.ts';
import type { StepFailure } from '#main/plugins/steps/step-errors.ts';

interface TestRun {
  readonly value: unknown;
  readonly failure: StepFailure | undefined;
  readonly documents: readonly QueuedDocument[];
  readonly state: PluginRunState;
  readonly log: string;
}

interface TestRunOptions extends Omit<StepOptions, 'depth'> {
  readonly run?: Omit<RunConfig, 'instanceId'>;
  readonly config?: PluginConfig;
  readonly known?: readonly string[];
}

/** For tests: runs the steps of one method as a run of a plugin does. */
export async function runMethod(
  browser: AutomationBrowser['Service'],
  steps: readonly Step[],
  { run, config = {}, known = [], ...options }: TestRunOptions = {},
): Promise<TestRun> {
  const program = Effect.gen(function* () {
    const queue = yield* Queue.unbounded<{ readonly invoice: QueuedDocument }>();
    yield* PluginConfigService.use((configs) => configs.addPluginConfig('instance', config));
    const method = Effect.forEach(steps, (step, index) =>
      executeStep(step, { ...options, depth: [{ type: 'step', index, length: steps.length }] }, browser),
    );
    const lines: string[] = [];
    const logger = Logger.make<unknown, void>(({ message }) => void lines.push([message].flat().join(' ')));
    const result = yield* method.pipe(
      provideStepRunState,
      provideDocumentQueue(queue),
      provideKnownDocuments(Effect.succeed(known)),
      provideScrapeConfig({ instanceId: 'instance', ...run }, createSecretMask(config)),
      Effect.result,
      Effect.provide(Logger.layer([logger])),
    );
    const documents = (yield* Queue.size(queue)) ? yield* Queue.takeAll(queue) : [];
    const state = (yield* PluginStatusHandler).getStateRaw('instance') ?? initialPluginRunState;
    return {
      value: Result.isSuccess(result) ? result.success.at(-1) : undefined,
      failure: Result.isFailure(result) ? result.failure : undefined,
      documents: documents.map(({ invoice }) => invoice),
      state,
      log: lines.join('\n'),
    };
  });
  return Effect.runPromise(
    program.pipe(
      Effect.provide(
        Layer.mergeAll(
          PluginConfigService.layer,
          PluginStatusHandler.layer,
          InstanceConfigStore.layer,
          UserInputAwaiter.layer,
          PdfAnalysis.layer,
        ),
      ),
      Effect.provide(testDesktopLayer()),
    ),
  );
}
