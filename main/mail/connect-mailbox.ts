import { Effect } from 'effect';
import { createEmailProvider } from '#main/mail/create-email-provider.ts';
import { EmailProviderError, providerLabels, toEmailProviderConfig } from '#main/mail/email-provider.ts';
import { renewMailSignIn } from '#main/mail/sign-in/renew-mail-sign-in.ts';
import { ReauthenticationRequiredError } from '#main/mail/sign-in/sign-in-to-mail.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import type { UserInputAwaiter } from '#main/plugins/run-state/user-input-awaiter.ts';

/** Connected until the scope closes. A sign-in that has run out, or does so meanwhile, is renewed. */
export const connectMailbox = Effect.fnUntraced(function* (instanceId: string, config: PluginConfig) {
  const account = toEmailProviderConfig(config);
  if (account.refreshToken === undefined) return yield* createEmailProvider(account);
  const services = yield* Effect.context<InstanceConfigStore | PluginConfigService | UserInputAwaiter>();
  const renewAccessToken = PluginConfigService.use((configs) => configs.getPluginConfig(instanceId)).pipe(
    // With the newest refresh token: some providers give a new one each time.
    Effect.flatMap((current) => renewMailSignIn(instanceId, current ?? config)),
    Effect.map((renewed) => renewed?.['imapPassword'] ?? account.password),
    Effect.mapError((error) => {
      const isAuthError = error instanceof ReauthenticationRequiredError;
      const cause = isAuthError ? 'Reauthentication required' : error.message;
      return new EmailProviderError({ cause, provider: providerLabels[account.type], isAuthError });
    }),
    Effect.provideContext(services),
  );
  return yield* createEmailProvider({ ...account, renewAccessToken });
});
