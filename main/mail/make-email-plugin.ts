import { Effect } from 'effect';
import { documentDay, isoDay } from '#main/data/shared/document-day.ts';
import { loadKnownDocuments } from '#main/intake/known-documents.ts';
import { connectMailbox } from '#main/mail/connect-mailbox.ts';
import { type EmailProviderError, toEmailProviderConfig } from '#main/mail/email-provider.ts';
import { KnownMails } from '#main/mail/known-mails.ts';
import { MailboxMemory } from '#main/mail/mailbox-memory.ts';
import { processMessages } from '#main/mail/process-messages.ts';
import { scanMailboxes } from '#main/mail/scan-mailboxes.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { ScrapeConfig } from '#main/plugins/run-state/run-context.ts';
import { refuseDeadSignIn } from '#main/plugins/run-state/run-failure.ts';
import { PluginError } from '#main/plugins/steps/step-errors.ts';

/** Without a start date mails from then on are looked through. */
const firstDay = new Date(2020, 0, 1);

/** A run first looks for mails, then reads them. */
const firstStep = [{ type: 'step', index: 0, length: 2 }] as const;

const listTexts = (value: unknown) =>
  (Array.isArray(value) ? value : [value]).filter((text): text is string => typeof text === 'string' && text !== '');

/** What a run can do with a mailbox: there is no page in which to sign in. */
export function makeEmailPlugin(config: PluginConfig, orgId: string) {
  const account = toEmailProviderConfig(config);
  const chosen = listTexts(config['mailboxes']);
  const mailboxes = chosen.length > 0 ? chosen : [...listTexts(config['inbox']), 'INBOX'].slice(0, 1);
  const recipients = listTexts(config['recipientEmail'])
    .flatMap((text) => text.split(','))
    .map((address) => address.trim())
    .filter(Boolean);

  /** Who is signed in with the browser has to do so again; passwords are changed in the form. */
  const describeFailure = Effect.fnUntraced(function* ({ cause, isAuthError }: EmailProviderError, prefix = '') {
    if (!isAuthError || account.type === 'imap') {
      return yield* new PluginError({ cause: prefix + cause, plugin: 'email', isPublicError: true });
    }
    yield* Effect.logWarning(`The mail server refuses the sign-in: ${cause}`);
    return yield* refuseDeadSignIn();
  });

  return {
    checkAuth: Effect.gen(function* () {
      const { instanceId } = yield* ScrapeConfig;
      const handler = yield* PluginStatusHandler;
      yield* handler.dispatch({
        type: 'updateStep',
        status: 'running',
        state: { phase: 'initializing' },
        depth: firstStep,
      });
      const provider = yield* connectMailbox(instanceId, config);
      const isAuthenticated = yield* provider.isAuthenticated;
      yield* Effect.logInfo(`Checking auth: ${isAuthenticated}`);
      yield* handler.dispatch({
        type: 'updateStep',
        status: isAuthenticated ? 'success' : 'failure',
        depth: firstStep,
      });
      return isAuthenticated;
    }).pipe(
      Effect.scoped,
      Effect.catch((error) =>
        describeFailure(error, error.isAuthError ? 'Authentication error: ' : 'The mail server cannot be reached: '),
      ),
    ),

    getDocuments: Effect.gen(function* () {
      const { instanceId, startDate = firstDay } = yield* ScrapeConfig;
      const handler = yield* PluginStatusHandler;
      const hasGlobalIds = account.type === 'google';
      const documents = yield* loadKnownDocuments(orgId, instanceId);
      const known = new KnownMails(documents, { hasGlobalIds });
      const memory = yield* Effect.promise(() => MailboxMemory.open(instanceId, account, mailboxes[0] ?? 'INBOX'));
      const provider = yield* connectMailbox(instanceId, config);

      const scanning = { action: 'Scraping Inbox', inbox: mailboxes[0], startDate: isoDay(startDate) };
      const criteria = { sentSince: documentDay(startDate), recipients };
      const { messages, skippedCount, failures } = yield* scanMailboxes(provider, {
        mailboxes,
        criteria,
        known,
        memory,
        hasGlobalIds,
      }).pipe(Effect.annotateLogs({ step: scanning, depth: firstStep }));
      if (skippedCount > 0) yield* handler.dispatch({ type: 'reportDocument', alreadyExist: skippedCount });
      yield* Effect.logInfo(
        `Skipping ${skippedCount} already known documents. Checking ${messages.length} new documents.`,
      );

      yield* processMessages(provider, messages, known).pipe(Effect.ensuring(Effect.sync(() => memory.save())));
      // Only now: what the other folders held is on its way.
      const [failure] = failures;
      if (failure) return yield* failure;
    }).pipe(
      Effect.catchTag('EmailProviderError', (error) => describeFailure(error)),
      Effect.scoped,
    ),
  };
}
