import { Effect } from 'effect';
import { type MailProvider, readMailProvider } from '#main/mail/shared/mail-provider.ts';
import { ReauthenticationRequiredError, refreshMailToken } from '#main/mail/sign-in/sign-in-to-mail.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import { changeInstanceConfig } from '#main/plugins/run-state/change-instance-config.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';

/** For which the sign-in data of mailboxes is kept. */
export const mailPlugin = { pluginId: 'mail' };

/** A run should not have to sign in anew in its middle. */
const marginMs = 600_000;

/**
 * Stores what the provider gives before anybody else learns of it: the old refresh token may be spent, and a page that
 * asks may be gone before the answer.
 */
export const renewStoredSignIn = Effect.fn('renewStoredSignIn')(function* (
  instanceId: string,
  provider: MailProvider,
  refreshToken: string,
) {
  const tokens = yield* refreshMailToken(provider, refreshToken);
  yield* Effect.logInfo(`Refreshed ${provider} OAuth token for instance ${instanceId}`);
  const renewed = {
    imapPassword: tokens.access_token,
    ...(tokens.refresh_token !== undefined && { refreshToken: tokens.refresh_token }),
    ...(tokens.expiry_date !== undefined && { tokenExpiresAt: tokens.expiry_date }),
  };
  const stored = yield* InstanceConfigStore.use((store) => store.get(instanceId, mailPlugin));
  // Meanwhile the user may have disconnected the mailbox or signed in anew. Of other values nothing is written.
  if (stored?.['refreshToken'] === refreshToken) yield* changeInstanceConfig(instanceId, renewed, mailPlugin);
  return { tokens, renewed };
});

/**
 * Gives the configuration with a new access token, which is stored as well. Undefined for a mailbox that is signed in
 * with a password.
 */
export const renewMailSignIn = Effect.fnUntraced(function* (instanceId: string, config: PluginConfig) {
  const provider = readMailProvider(config);
  const { refreshToken } = config;
  if (!provider || typeof refreshToken !== 'string' || refreshToken === '') return undefined;
  const { renewed } = yield* renewStoredSignIn(instanceId, provider, refreshToken);
  return { ...config, ...renewed };
});

/** Before a run. Only a sign-in that is dead for good keeps it from trying with what it has. */
export const refreshMailTokenIfExpiring = Effect.fnUntraced(function* (instanceId: string, config: PluginConfig) {
  const { tokenExpiresAt } = config;
  if (typeof tokenExpiresAt === 'number' && tokenExpiresAt > Date.now() + marginMs) return config;
  const renewed = yield* renewMailSignIn(instanceId, config).pipe(
    Effect.catch((error) => {
      if (error instanceof ReauthenticationRequiredError) return Effect.fail(error);
      const text = `Mail OAuth refresh failed for ${instanceId}, continuing with stored token: ${error.message}`;
      return Effect.as(Effect.logWarning(text), undefined);
    }),
  );
  return renewed ?? config;
});
