import { serviceUrl } from '#main/exports/destinations/service-hosts.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';

/** The service sends the user's browser there after the sign-in; it knows this port only. */
export const datevLoopbackPort = 42815;

export const datevScopes = [
  'openid',
  'profile',
  'email',
  'accounting:documents',
  'accounting:documents:read',
  'accounting:documents:read-write',
  'accounting:documents:write',
  'datev:accounting:documents',
  'accounting:clients',
  'accounting:clients:read',
  'accounting:clients:read-write',
  'datev:accounting:clients',
];

export type DatevSettings = Awaited<ReturnType<typeof readDatevSettings>>;

/** Under which name and where this program talks to DATEV. The sandbox unless the environment says otherwise. */
export async function readDatevSettings() {
  const { DATEV_CLIENT_ID, DATEV_CLIENT_SECRET, DATEV_TOKEN_PROXY_URL, DATEV_SANDBOX, DATEV_REDIRECT_URI } =
    process.env;
  const useSandbox = DATEV_SANDBOX !== '0';
  const { webApi } = await getServiceAddresses();
  const ofWebApi = (path: string) => webApi && new URL(path, webApi).href;
  const sandbox = useSandbox ? 'sandbox' : '';
  return {
    clientId: DATEV_CLIENT_ID ?? '',
    clientSecret: DATEV_CLIENT_SECRET ?? '',
    useSandbox,
    /** Keeps the secret for us and exchanges codes for tokens. */
    tokenProxyUrl: DATEV_TOKEN_PROXY_URL ?? ofWebApi('/api/datev/token'),
    redirectUri:
      DATEV_REDIRECT_URI ??
      (useSandbox ? undefined : ofWebApi('/api/datev/callback')) ??
      `http://localhost:${datevLoopbackPort}/callback`,
    authorizeUrl: serviceUrl('datev-login', `/openid${sandbox}/authorize`),
    tokenUrl: serviceUrl(useSandbox ? 'datev-sandbox-api' : 'datev-api', '/token'),
    documentsUrl: serviceUrl('datev-documents', `/platform${useSandbox ? '-sandbox' : ''}/v2`),
  };
}
