import { createHash, randomBytes } from 'node:crypto';
import type { Answer } from '#services/answer-server.ts';

const createToken = (kind: string) => `${kind}-${randomBytes(16).toString('hex')}`;

const refuse = (description: string) =>
  Response.json({ error: 'invalid_grant', error_description: description }, { status: 400 });

/** Signs one person in to a mailbox, as Google and Microsoft do. */
export function createIdentityService(email: string) {
  /** By the codes that were given for them. */
  const challenges = new Map<string, string>();
  const accessTokens = new Set<string>();
  const refreshTokens = new Set<string>();
  let refreshCount = 0;

  const authorize: Answer = (request) => {
    const { searchParams } = new URL(request.url);
    const isComplete =
      searchParams.get('response_type') === 'code' &&
      searchParams.get('code_challenge_method') === 'S256' &&
      ['client_id', 'scope', 'code_challenge', 'state'].every((name) => searchParams.get(name));
    const redirectUri = searchParams.get('redirect_uri') ?? '';
    if (!isComplete || !URL.canParse(redirectUri)) return new Response('The sign-in is incomplete', { status: 400 });
    const code = createToken('code');
    challenges.set(code, searchParams.get('code_challenge') ?? '');
    const createLink = (answer: Record<string, string>) => {
      const state = searchParams.get('state') ?? '';
      return `${redirectUri}?${new URLSearchParams({ ...answer, state }).toString().replaceAll('&', '&amp;')}`;
    };
    const page = `<!doctype html><title>Choose an account</title><h1>Choose an account</h1>
      <p><a href="${createLink({ code })}">${email}</a></p>
      <p><a href="${createLink({ error: 'access_denied', error_description: 'You have denied access' })}">Cancel</a></p>`;
    return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
  };

  const giveTokens: Answer = async (request) => {
    const fields = new URLSearchParams(await request.text());
    const read = (name: string) => fields.get(name) ?? '';
    if (read('grant_type') === 'authorization_code') {
      const challenge = createHash('sha256').update(read('code_verifier')).digest('base64url');
      if (challenges.get(read('code')) !== challenge) return refuse('The code is unknown or not yours');
      challenges.delete(read('code'));
    } else {
      if (!refreshTokens.delete(read('refresh_token')))
        return refuse('The refresh token is unknown or was used before');
      refreshCount++;
    }
    const [accessToken, refreshToken] = [createToken('access'), createToken('refresh')];
    accessTokens.add(accessToken);
    refreshTokens.add(refreshToken);
    const claims = Buffer.from(JSON.stringify({ email })).toString('base64url');
    return Response.json({
      access_token: accessToken,
      refresh_token: refreshToken,
      id_token: `head.${claims}.signature`,
      // Soon enough to be renewed at the next look, and not before each run.
      expires_in: 1200,
    });
  };

  /** For mail servers, which ask whose token they were given. */
  const introspect: Answer = async (request) => {
    const token = new URLSearchParams(await request.text()).get('token') ?? '';
    return Response.json(accessTokens.has(token) ? { active: true, username: email } : { active: false });
  };

  return {
    answers: { authorize, token: giveTokens, introspect } satisfies Record<string, Answer>,
    isSignedIn: (request: Request) => accessTokens.has(request.headers.get('authorization')?.slice(7) ?? ''),
    /** What the program keeps of somebody who has signed in. */
    signIn() {
      const [imapPassword, refreshToken] = [createToken('access'), createToken('refresh')];
      accessTokens.add(imapPassword);
      refreshTokens.add(refreshToken);
      return { imapPassword, refreshToken, imapUsername: email, tokenExpiresAt: Date.now() + 1_200_000 };
    },
    expireAccess: () => accessTokens.clear(),
    /** The person no longer wants the program to read the mailbox. */
    revoke() {
      accessTokens.clear();
      refreshTokens.clear();
    },
    get refreshCount() {
      return refreshCount;
    },
  };
}
