import type { MailProvider } from '#main/mail/shared/mail-provider.ts';

/** What signs people in to their mailbox, in their own browser. */
export interface IdentityService {
  readonly clientId: string;
  /** Of services that give one to desktop programs too; it is no secret there. */
  readonly clientSecret?: string | undefined;
  /** Its page for people. */
  readonly authorizationUrl: string;
  readonly tokenUrl: string;
  readonly scopes: readonly string[];
  /** Of its page, beside the usual ones. */
  readonly parameters: Readonly<Record<string, string>>;
  /** Where the browser comes back to, if it is free. */
  readonly preferredPort: number;
  /** Where its mailboxes are. */
  readonly mailServer: string;
  /** What a refusal says that no later try will change. */
  readonly lastingRefusal: RegExp;
}

function setUp(service: {
  [Key in keyof IdentityService]: Exclude<IdentityService[Key], undefined> extends string
    ? string | undefined
    : IdentityService[Key];
}): IdentityService | undefined {
  const { clientId, authorizationUrl, tokenUrl, mailServer } = service;
  if (!clientId || !authorizationUrl || !tokenUrl || !mailServer) return undefined;
  return { ...service, clientId, authorizationUrl, tokenUrl, mailServer };
}

const withMailScope = (...scopes: (string | undefined)[]) => scopes.filter((scope) => scope !== undefined);

/** Undefined for a service that is not set up in this program. */
export function findIdentityService(provider: MailProvider): IdentityService | undefined {
  const { env } = process;
  if (provider === 'google') {
    return setUp({
      clientId: env['GOOGLE_CLIENT_ID'],
      clientSecret: env['GOOGLE_CLIENT_SECRET'],
      authorizationUrl: env['GOOGLE_AUTHORIZATION_URL'],
      tokenUrl: env['GOOGLE_TOKEN_URL'],
      scopes: withMailScope(env['GOOGLE_MAIL_SCOPE'], 'openid', 'email', 'profile'),
      // Without a new consent it gives no refresh token.
      parameters: { access_type: 'offline', prompt: 'consent select_account' },
      preferredPort: 42813,
      mailServer: env['GOOGLE_MAIL_SERVER'],
      lastingRefusal: /invalid_grant|unauthorized|expired/,
    });
  }
  return setUp({
    clientId: env['MICROSOFT_CLIENT_ID'],
    authorizationUrl: env['MICROSOFT_AUTHORIZATION_URL'],
    tokenUrl: env['MICROSOFT_TOKEN_URL'],
    scopes: withMailScope('offline_access', 'email', 'openid', env['MICROSOFT_MAIL_SCOPE']),
    parameters: { response_mode: 'query' },
    preferredPort: 42814,
    mailServer: env['MICROSOFT_MAIL_SERVER'],
    lastingRefusal: /invalid_grant|interaction_required|AADSTS(?:70000|50076|65001)|unauthorized|expired/,
  });
}
