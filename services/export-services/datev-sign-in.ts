import { createHash, randomBytes } from 'node:crypto';
import type { Answer } from '#services/answer-server.ts';

/**
 * DATEV asks the user first; here everybody is let in at once. The code is the challenge itself, so that the maker's web
 * API can answer for it in another process.
 */
export const authorizeAtDatev: Answer = (request) => {
  const { searchParams } = new URL(request.url);
  const redirectUri = searchParams.get('redirect_uri') ?? '';
  const isComplete =
    searchParams.get('response_type') === 'code' &&
    searchParams.get('code_challenge_method') === 'S256' &&
    ['client_id', 'scope', 'code_challenge', 'state', 'nonce'].every((name) => searchParams.get(name));
  if (!isComplete || !URL.canParse(redirectUri)) return new Response('The sign-in is incomplete', { status: 400 });
  const answer = new URL(redirectUri);
  answer.searchParams.set('code', searchParams.get('code_challenge') ?? '');
  answer.searchParams.set('state', searchParams.get('state') ?? '');
  return Response.redirect(answer.href, 302);
};

/** For sign-ins that come back by way of the maker's web site, which DATEV knows. */
export const returnFromDatev: Answer = (request) =>
  Response.redirect(`http://localhost:42815/callback${new URL(request.url).search}`, 302);

const refuse = (error: string, description: string) =>
  Response.json({ error, error_description: description }, { status: 400, statusText: 'Bad Request' });

/** Takes forms, as DATEV does, and JSON, as the maker's web API does. */
export const answerDatevTokenRequest: Answer = async (request) => {
  const isForm = request.headers.get('content-type') === 'application/x-www-form-urlencoded';
  if (isForm && !request.headers.get('authorization')?.startsWith('Basic ')) {
    return refuse('invalid_client', 'The client has not said who it is');
  }
  const fields = (
    isForm ? Object.fromEntries(new URLSearchParams(await request.text())) : await request.json()
  ) as Record<string, string>;
  const { grant_type: grant, code = '', code_verifier: verifier = '', refresh_token: old = '' } = fields;
  if (grant === 'authorization_code') {
    const challenge = createHash('sha256').update(verifier).digest('base64url');
    if (code !== challenge) return refuse('invalid_grant', 'The code is unknown or not yours');
  } else if (!old.startsWith('refresh-')) return refuse('invalid_grant', 'The refresh token is unknown');
  const [accessToken, refreshToken] = ['access', 'refresh'].map((kind) => `${kind}-${randomBytes(16).toString('hex')}`);
  return Response.json({ access_token: accessToken, refresh_token: refreshToken, expires_in: 900 });
};
