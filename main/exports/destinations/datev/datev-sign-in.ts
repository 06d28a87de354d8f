/*
 * Gets DATEV tokens, either by a sign-in in the browser or with a refresh token. The sign-in uses
 * the authorization code flow with PKCE: the browser brings back a code, which is then exchanged.
 * Both ways end in requestTokens, which checks the answer. Nothing is stored here, so callers must
 * keep the tokens themselves.
 */
import { Effect } from 'effect';
import { z } from 'zod';
import {
  datevLoopbackPort,
  datevScopes,
  type DatevSettings,
  readDatevSettings,
} from '#main/exports/destinations/datev/datev-settings.ts';
import { DeliveryError } from '#main/exports/destinations/delivery.ts';
import { sendRequest } from '#main/exports/destinations/service-request.ts';
import { authorizeInBrowser } from '#main/oauth/authorize-in-browser.ts';
import { generatePKCECodes, randomHex } from '#main/oauth/pkce.ts';
import { parseJson } from '#main/system/parse-text.ts';

const tokensSchema = z.object({
  access_token: z.string(),
  refresh_token: z.string().optional(),
  /** In seconds. */
  expires_in: z.number().optional(),
});
type DatevTokens = z.infer<typeof tokensSchema>;

/**
 * Turns a lifetime into a point in time in milliseconds: 3600 gives now plus 3,600,000. Without a
 * lifetime the result is undefined, and the caller chooses what to keep.
 */
export const datevTokenExpiry = ({ expires_in: seconds }: DatevTokens): number | undefined =>
  seconds === undefined ? undefined : Date.now() + seconds * 1000;

/** Has the user sign in at DATEV. */
export const signInToDatev = Effect.fn('signInToDatev')(function* () {
  const settings = yield* Effect.promise(readDatevSettings);
  const { clientId, redirectUri } = settings;
  if (clientId === '') {
    const message = 'DATEV is not configured. Set DATEV_CLIENT_ID to enable the integration.';
    return yield* new DeliveryError({ message });
  }
  // Only the challenge travels through the browser. The verifier stays here until the exchange,
  // where it proves that the code was requested by this process.
  const { verifier, challenge } = generatePKCECodes();
  const state = randomHex();
  // encodeURIComponent writes the spaces between the scopes as %20, where URLSearchParams would
  // write a plus sign.
  const query = Object.entries({
    client_id: clientId,
    response_type: 'code',
    redirect_uri: redirectUri,
    scope: datevScopes.join(' '),
    code_challenge: challenge,
    code_challenge_method: 'S256',
    state,
    nonce: randomHex(),
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const url = `${settings.authorizeUrl}?${query.join('&')}`;
  const { hostname, port } = new URL(redirectUri);
  // A localhost address with a port is listened to on that port. A hosted address, or one without
  // an explicit port, leads to the fixed loopback port.
  const ownPort = hostname === 'localhost' && port !== '' ? Number(port) : datevLoopbackPort;
  const { code } = yield* authorizeInBrowser({ createUrl: () => url, state, port: ownPort });
  // The redirect address must be the same as in the authorize request, or OAuth has the exchange
  // refused.
  return yield* requestTokens(settings, 'Failed to get tokens', {
    grant_type: 'authorization_code',
    code,
    redirect_uri: redirectUri,
    code_verifier: verifier,
  });
});

export const refreshDatevToken = Effect.fn('refreshDatevToken')(function* (refreshToken: string) {
  const settings = yield* Effect.promise(readDatevSettings);
  const fields = { grant_type: 'refresh_token', refresh_token: refreshToken };
  return yield* requestTokens(settings, 'Failed to refresh token', fields);
});

/** At DATEV itself for those who have a secret, else through the maker's server, which adds its own. */
const requestTokens = Effect.fnUntraced(function* (
  { clientId, clientSecret, tokenUrl, tokenProxyUrl, useSandbox }: DatevSettings,
  errorPrefix: string,
  fields: Record<string, string>,
) {
  if (!clientSecret && !tokenProxyUrl) {
    return yield* new DeliveryError({ message: `${errorPrefix}: the service for DATEV sign-ins cannot be reached` });
  }
  // The two ways differ in format: a form with Basic credentials for DATEV, JSON for the proxy,
  // which is also told whether the sandbox is meant.
  const answer = yield* clientSecret
    ? sendRequest(tokenUrl, {
        method: 'POST',
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          Authorization: `Basic ${Buffer.from(`${clientId}:${clientSecret}`).toString('base64')}`,
        },
        body: new URLSearchParams(fields).toString(),
      })
    : sendRequest(tokenProxyUrl ?? '', {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ ...fields, sandbox: useSandbox }),
      });
  const json = parseJson(answer.text);
  const tokens = tokensSchema.safeParse(json).data;
  if (answer.status < 300 && tokens) return tokens;
  // Object() turns undefined or null into an empty object, so an unreadable answer can be taken
  // apart too.
  const { error, error_description: description } = Object(json) as Record<string, unknown>;
  const reason = [error, description].filter((text) => typeof text === 'string' && text !== '').join(': ');
  // ensureDatevAccessToken searches this text for "invalid_grant", "invalid_token" or
  // "Unauthorized" to tell an ended sign-in from a passing failure. Status text and error code
  // must therefore stay in it.
  const message = `${errorPrefix}: ${answer.statusText} - ${reason || 'Unknown error'}`;
  return yield* new DeliveryError({ message, statusCode: answer.status });
});
