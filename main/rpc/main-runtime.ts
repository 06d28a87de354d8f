import { type Effect, Layer, Logger, ManagedRuntime } from 'effect';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import { InstanceConfigStore } from '#main/data/instance-config-store.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { SharedSecretProvider } from '#main/data/shared-secret-provider.ts';
import { ExportProgressService } from '#main/exports/export-progress-service.ts';
import { InvoiceDocumentPersistence } from '#main/intake/invoice-document-persistence.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { RunHistoryPersistence } from '#main/intake/run-history-persistence.ts';
import { appendLogLine } from '#main/logging/log-file.ts';
import { runLogSink } from '#main/logging/run-log-sink.ts';
import { makeStepTreeLogger } from '#main/logging/step-tree-logger.ts';
import { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';
import { PluginConfigService } from '#main/plugins/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/plugin-status-handler.ts';
import { UserInputAwaiter } from '#main/plugins/user-input-awaiter.ts';
import { registerMainRuntime } from '#main/rpc/run-on-main-runtime.ts';

/** Every service of the main process, as `PluginConfigService | MCPServerService`. */
export type MainServices =
  | ExportProgressService
  | InstanceConfigStore
  | InvoiceDocumentPersistence
  | MainJazzClient
  | OpenBrowserWindows
  | PdfAnalysis
  | PluginConfigService
  | PluginStatusHandler
  | PluginsProvider
  | RunHistoryPersistence
  | SharedSecretProvider
  | UserInputAwaiter;

const loggerLayer = Logger.layer([
  makeStepTreeLogger((line) => process.stdout.write(`${line}\n`)),
  makeStepTreeLogger(appendLogLine),
  runLogSink,
]);

/** Makes each service once. What a service needs is provided here, beside it. */
export const mainLayer: Layer.Layer<MainServices> = Layer.mergeAll(
  ExportProgressService.layer,
  InvoiceDocumentPersistence.layer,
  OpenBrowserWindows.layer,
  PluginConfigService.layer,
  PluginStatusHandler.layer,
  PluginsProvider.layer,
  RunHistoryPersistence.layer,
  UserInputAwaiter.layer,
).pipe(
  Layer.provideMerge(SharedSecretProvider.layer),
  Layer.provideMerge(Layer.mergeAll(InstanceConfigStore.layer, MainJazzClient.layer, PdfAnalysis.layer)),
  Layer.provideMerge(loggerLayer),
);

const mainRuntime = ManagedRuntime.make(mainLayer);

/** Runs an effect with the services of the process; rejects with its failure. */
export const runMain = <A, E>(effect: Effect.Effect<A, E, MainServices>): Promise<A> => mainRuntime.runPromise(effect);

registerMainRuntime(runMain);
