import { type Cause, Effect, Queue } from 'effect';
import { makeEmailPlugin } from '#main/mail/make-email-plugin.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunResult, RunPluginInput } from '#main/plugin-format/run-request.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import type { RunRefusedError } from '#main/plugins/run-state/run-failure.ts';
import type { PluginError } from '#main/plugins/steps/step-errors.ts';
import { collectDocuments } from '#main/runs/collect-documents.ts';
import { reportAuthStatus } from '#main/runs/sign-in.ts';

/** The run of a mailbox. It has no page: who must sign in anew does so in the settings. */
export const runMailbox = Effect.fnUntraced(function* (input: RunPluginInput, config: PluginConfig) {
  const { mode, plugin, orgId } = input;
  const handler = yield* PluginStatusHandler;
  const { checkAuth, getDocuments } = makeEmailPlugin(config, orgId);

  if (mode !== 'getDocuments') {
    yield* handler.updateStatus('check-auth', 'checkAuth');
    const isSignedIn = yield* checkAuth;
    yield* reportAuthStatus(isSignedIn, plugin);
    if (!isSignedIn) return { result: 'error' } satisfies PluginRunResult;
  }
  if (mode === 'start' || mode === 'getDocuments') {
    yield* handler.updateStatus('scraping', 'getDocuments');
    // Mails may hold files of 50 MB, and reading goes on while the first ones are stored.
    const queue = yield* Queue.bounded<
      { readonly invoice: QueuedDocument },
      PluginError | RunRefusedError | Cause.Done
    >(2);
    yield* collectDocuments(provideDocumentQueue(queue)(getDocuments), queue, input);
    yield* handler.updateStatus('success');
  }
  return { result: 'success' } satisfies PluginRunResult;
});
