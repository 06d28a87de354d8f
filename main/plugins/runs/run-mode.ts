import { type Cause, Effect, Fiber, Queue } from 'effect';
import { loadKnownDocumentIds } from '#main/intake/known-documents.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { PluginStatusHandler } from '#main/plugins/plugin-status-handler.ts';
import { provideKnownDocuments } from '#main/plugins/run-context.ts';
import { collectDocuments } from '#main/plugins/runs/collect-documents.ts';
import { createJsonPluginMethods, type MethodFailure } from '#main/plugins/runs/json-plugin-methods.ts';
import { signIn } from '#main/plugins/runs/sign-in.ts';
import { lacksExposedOption, type PluginConfig } from '#main/plugins/shared/plugin-config.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugins/shared/run-request.ts';

/** Runs those methods of the plugin that the mode asks for. Being signed out is no failure, but no success either. */
export const runMode = Effect.fnUntraced(function* (input: RunPluginInput, config: PluginConfig) {
  const { mode, plugin, orgId, instanceId } = input;
  const handler = yield* PluginStatusHandler;
  const methods = createJsonPluginMethods(plugin, config);
  // Bounded, because portals may be faster than the store, and each document is a whole file in memory.
  const queue = yield* Queue.bounded<{ readonly invoice: QueuedDocument }, MethodFailure | Cause.Done>(50);
  const collects = mode === 'start' || mode === 'getDocuments';
  // Loading begins long before the first step asks for them.
  const known = collects
    ? Fiber.join(yield* Effect.forkChild(loadKnownDocumentIds(orgId, instanceId)))
    : Effect.succeed([]);

  const run = Effect.gen(function* () {
    const { isSignedIn, signInPress } =
      mode === 'getDocuments' ? { isSignedIn: true } : yield* signIn(mode, plugin, methods);
    const result: PluginRunResult = { result: isSignedIn ? 'success' : 'error', signInPress };
    if (!isSignedIn) return result;

    if (mode === 'getConfigOptions' || (mode === 'start' && lacksExposedOption(plugin, config))) {
      yield* handler.updateStatus('get-config-options', 'getConfigOptions');
      yield* methods.getConfigOptions;
    }
    if (collects) {
      yield* handler.updateStatus('scraping', 'getDocuments');
      yield* collectDocuments(methods.getDocuments, queue, input);
    }
    if (collects || mode === 'getConfigOptions') yield* handler.updateStatus('success');
    return result;
  });
  return yield* run.pipe(provideDocumentQueue(queue), provideKnownDocuments(known));
});
