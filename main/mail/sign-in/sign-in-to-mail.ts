import { Data, Effect, Exit } from 'effect';
import { z } from 'zod';
import type { MailProvider } from '#main/mail/shared/mail-provider.ts';
import { findIdentityService, type IdentityService } from '#main/mail/sign-in/identity-services.ts';
import { authorizeInBrowser, SignInError } from '#main/oauth/authorize-in-browser.ts';
import { generatePKCECodes, randomHex } from '#main/oauth/pkce.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

/** The stored sign-in is dead: the user has to sign in again. */
export class ReauthenticationRequiredError extends Data.TaggedError('ReauthenticationRequiredError')<{
  /** What the provider said. */
  readonly detail: string;
}> {
  override readonly message = 'REAUTHENTICATION_REQUIRED';
}

const tokensFormat = z
  .looseObject({
    access_token: z.string(),
    refresh_token: z.string().optional(),
    id_token: z.string().optional(),
    /** In seconds. */
    expires_in: z.number().optional(),
  })
  .transform((tokens) => ({
    ...tokens,
    /** In milliseconds since 1970. */
    ...(tokens.expires_in !== undefined && { expiry_date: Date.now() + tokens.expires_in * 1000 }),
  }));

const findService = Effect.fnUntraced(function* (provider: MailProvider) {
  const service = findIdentityService(provider);
  return service ?? (yield* new SignInError({ message: 'This way of signing in is not set up in this program' }));
});

/** Has the user sign in at Google or Microsoft. The address is null when the provider keeps it to itself. */
export const signInToMail = Effect.fn('signInToMail')(function* (provider: MailProvider) {
  const service = yield* findService(provider);
  const { clientId, scopes, parameters, authorizationUrl, preferredPort } = service;
  const { verifier, challenge } = generatePKCECodes();
  const state = randomHex();
  const { code, ownAddress } = yield* authorizeInBrowser({
    state,
    port: preferredPort,
    mayUseOtherPort: true,
    createUrl: (redirectUri) => {
      const url = new URL(authorizationUrl);
      url.search = new URLSearchParams({
        client_id: clientId,
        response_type: 'code',
        redirect_uri: redirectUri,
        scope: scopes.join(' '),
        code_challenge: challenge,
        code_challenge_method: 'S256',
        state,
        ...parameters,
      }).toString();
      return url.href;
    },
  });
  const tokens = yield* requestTokens(service, 'Failed to get tokens', {
    grant_type: 'authorization_code',
    code,
    redirect_uri: ownAddress,
    code_verifier: verifier,
  });
  return { tokens, email: readEmail(tokens.id_token) ?? readEmail(tokens.access_token) ?? null };
});

/** So long whoever still has the old refresh token gets the same answer: many providers take it only once. */
const sharedAnswerMs = 60_000;

/** By refresh token. */
const renewals = new Map<string, ReturnType<typeof startRenewal>>();

/** It goes on when the run that has begun it is stopped: others may wait for it, and the old token is spent. */
async function startRenewal(provider: MailProvider, refreshToken: string) {
  const exit = await Effect.runPromiseExit(requestRenewal(provider, refreshToken));
  const forget = () => void renewals.delete(refreshToken);
  if (Exit.isSuccess(exit)) setTimeout(forget, sharedAnswerMs).unref();
  else forget();
  return exit;
}

/**
 * Gives a new access token, and fails for good once the provider accepts the sign-in no longer. Who asks for the same
 * meanwhile, or a little later, gets the same answer.
 */
export const refreshMailToken = Effect.fn('refreshMailToken')(function* (provider: MailProvider, refreshToken: string) {
  const renewal = renewals.get(refreshToken) ?? startRenewal(provider, refreshToken);
  renewals.set(refreshToken, renewal);
  return yield* yield* Effect.promise(() => renewal);
});

const requestRenewal = Effect.fnUntraced(function* (provider: MailProvider, refreshToken: string) {
  const service = yield* findService(provider);
  const fields = { grant_type: 'refresh_token', refresh_token: refreshToken };
  return yield* requestTokens(service, 'Failed to refresh token', fields).pipe(
    Effect.mapError((error) => {
      const isDead = error instanceof TokenRefusedError && service.lastingRefusal.test(error.message);
      return isDead ? new ReauthenticationRequiredError({ detail: error.message }) : error;
    }),
  );
});

/** The provider has answered, and said no. */
class TokenRefusedError extends Data.TaggedError('TokenRefusedError')<{ readonly message: string }> {}

const requestTokens = Effect.fnUntraced(function* (
  { tokenUrl, clientId, clientSecret, scopes }: IdentityService,
  failure: string,
  fields: Readonly<Record<string, string>>,
) {
  const body = new URLSearchParams({
    client_id: clientId,
    ...(clientSecret && { client_secret: clientSecret }),
    scope: scopes.join(' '),
    ...fields,
  });
  const { response, answer } = yield* Effect.tryPromise({
    try: async (signal) => {
      const received = await fetch(tokenUrl, { method: 'POST', body, signal });
      const json: unknown = await received.json().catch(() => ({}));
      return { response: received, answer: json };
    },
    catch: (error) => new SignInError({ message: `${failure}: ${getErrorMessage(error)}` }),
  }).pipe(
    Effect.timeoutOrElse({
      duration: '30 seconds',
      orElse: () => Effect.fail(new SignInError({ message: `${failure}: no answer` })),
    }),
  );
  const { data: tokens } = tokensFormat.safeParse(answer);
  if (response.ok && tokens) return tokens;
  const { error, error_description: description } = Object(answer) as Record<string, unknown>;
  const reason = [error, description].filter((text) => typeof text === 'string' && text !== '').join(': ');
  const message = `${failure}: ${response.statusText} - ${reason || 'Unknown error'}`;
  return yield* new TokenRefusedError({ message });
});

const claimsFormat = z.object({ email: z.string().optional(), preferred_username: z.string().optional() });

/** Comes from the provider itself, so nobody has to prove it. */
function readEmail(token = ''): string | undefined {
  try {
    const claims: unknown = JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
    const { email, preferred_username: name } = claimsFormat.parse(claims);
    return email ?? (name?.includes('@') ? name : undefined);
  } catch {
    return undefined;
  }
}
