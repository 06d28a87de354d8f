import { type Cause, Effect, Fiber, Queue } from 'effect';
import { healEmptyRun } from '#main/heal/heal-run.ts';
import { RunRepairs } from '#main/heal/run-repairs.ts';
import { loadKnownDocumentIds } from '#main/intake/known-documents.ts';
import { lacksExposedOption, type PluginConfig } from '#main/plugin-format/plugin-config.ts';
import { countSeenDocuments } from '#main/plugin-format/run-progress.ts';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { provideKnownDocuments, provideStepRunState } from '#main/plugins/run-state/run-context.ts';
import { collectDocuments } from '#main/runs/collect-documents.ts';
import { createJsonPluginMethods, type MethodFailure } from '#main/runs/json-plugin-methods.ts';
import { type OnSignInPress, signIn } from '#main/runs/sign-in.ts';

/** Runs those methods of the plugin that the mode asks for. Gives false when the user is signed out. */
export const runMode = Effect.fnUntraced(function* (
  input: RunPluginInput,
  config: PluginConfig,
  onSignInPress: OnSignInPress,
) {
  const { mode, plugin, orgId, instanceId } = input;
  const handler = yield* PluginStatusHandler;
  const repairs = new RunRepairs(plugin);
  const methods = createJsonPluginMethods(plugin, config, repairs);
  // Bounded, because portals may be faster than the store, and each document is a whole file in memory.
  const queue = yield* Queue.bounded<{ readonly invoice: QueuedDocument }, MethodFailure | Cause.Done>(10);
  const collects = mode === 'start' || mode === 'getDocuments';
  // Loading begins long before the first step asks for them.
  const known = collects
    ? Fiber.join(yield* Effect.forkChild(loadKnownDocumentIds(orgId, instanceId)))
    : Effect.succeed([]);

  const run = Effect.gen(function* () {
    const isSignedIn = mode === 'getDocuments' || (yield* signIn(mode, plugin, methods, onSignInPress));
    if (!isSignedIn) return false;

    if (mode === 'getConfigOptions' || (mode === 'start' && lacksExposedOption(plugin, config))) {
      yield* handler.updateStatus('get-config-options', 'getConfigOptions');
      yield* methods.getConfigOptions;
    }
    if (collects) {
      yield* handler.updateStatus('scraping', 'getDocuments');
      yield* collectDocuments(methods.getDocuments, queue, input);
      yield* checkEmptyRun(repairs);
    }
    if (collects || mode === 'getConfigOptions') yield* handler.updateStatus('success');
    return true;
  });
  return yield* run.pipe(provideDocumentQueue(queue), provideKnownDocuments(known));
});

/** Of a run that found nothing the agent may know whether there is nothing. */
const checkEmptyRun = Effect.fnUntraced(function* (repairs: RunRepairs) {
  const { documentResult } = (yield* PluginStatusHandler.use((handler) => handler.getState)) ?? {};
  if (!documentResult || countSeenDocuments(documentResult) > 0) return;
  const result = yield* provideStepRunState(healEmptyRun(repairs.plugin));
  if (result) yield* repairs.report(result);
});
