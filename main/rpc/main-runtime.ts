import { type Effect, Layer, Logger, ManagedRuntime } from 'effect';
import { MCPServerService } from '#main/agents/mcp/mcp-server-service.ts';
import { Desktop, type DesktopAccess } from '#main/browser/desktop.ts';
import { OpenBrowserWindows } from '#main/browser/open-browser-windows.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { SharedSecretProvider } from '#main/data/shared-secret-provider.ts';
import { ExportProgressService } from '#main/exports/export-progress-service.ts';
import { RunningSends } from '#main/exports/finish-sends.ts';
import { InvoiceDocumentPersistence } from '#main/intake/invoice-document-persistence.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { appendLogLine } from '#main/logging/log-file.ts';
import { runLogSink } from '#main/logging/run-log-sink.ts';
import { makeStepTreeLogger } from '#main/logging/step-tree-logger.ts';
import { PluginsProvider } from '#main/plugins/catalogue/plugins-provider.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';
import { RunHistoryPersistence } from '#main/runs/history/run-history-persistence.ts';

const loggerLayer = Logger.layer([
  makeStepTreeLogger((line) => process.stdout.write(`${line}\n`)),
  makeStepTreeLogger(appendLogLine),
  runLogSink,
]);

/** Makes each service once. What a service needs is provided here, beside it. */
const servicesLayer = MCPServerService.layer.pipe(
  Layer.provideMerge(
    Layer.mergeAll(
      ExportProgressService.layer,
      InvoiceDocumentPersistence.layer,
      OpenBrowserWindows.layer,
      PluginConfigService.layer,
      PluginStatusHandler.layer,
      PluginsProvider.layer,
      RunHistoryPersistence.layer,
      RunningSends.layer,
      UserInputAwaiter.layer,
    ),
  ),
  Layer.provideMerge(SharedSecretProvider.layer),
  Layer.provideMerge(Layer.mergeAll(InstanceConfigStore.layer, MainJazzClient.layer, PdfAnalysis.layer)),
  Layer.provideMerge(loggerLayer),
);

export type MainServices = Desktop | Layer.Success<typeof servicesLayer>;

let mainRuntime: ManagedRuntime.ManagedRuntime<MainServices, never> | undefined;

/** Start-up calls it once, before anything runs an effect. */
export function startMainRuntime(desktop: DesktopAccess): void {
  mainRuntime = ManagedRuntime.make(Layer.provideMerge(servicesLayer, Layer.succeed(Desktop, desktop)));
}

/** Runs an effect with the services of the process, until the signal stops it; rejects with its failure. */
export async function runMain<A, E>(
  effect: Effect.Effect<A, E, MainServices>,
  options?: { readonly signal?: AbortSignal | undefined },
): Promise<A> {
  if (!mainRuntime) throw new Error('The services of the main process have not started yet');
  return mainRuntime.runPromise(effect, options);
}
