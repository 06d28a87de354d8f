import { readFile } from 'node:fs/promises';
import { type IncomingMessage, request as requestPlain } from 'node:http';
import { Agent, request as requestSecure } from 'node:https';
import { Readable } from 'node:stream';
import tls from 'node:tls';

export interface TrustingRequest {
  method?: string;
  headers?: Record<string, string>;
  body?: Uint8Array;
  signal?: AbortSignal;
  /** Redirects that are followed without what was sent are not followed, but given as the answer. */
  keepsBody?: boolean;
}

const maxRedirects = 10;
/** Notes that the answer is still to come. Servers send one or two. */
const maxInterimAnswers = 20;
const linuxCertificates = '/etc/ssl/certs/ca-certificates.crt';

/** The browser's names for what can be wrong with a server's certificate. */
const certificateFailures: Record<string, string> = {
  CERT_HAS_EXPIRED: 'net::ERR_CERT_DATE_INVALID',
  CERT_NOT_YET_VALID: 'net::ERR_CERT_DATE_INVALID',
  ERR_TLS_CERT_ALTNAME_INVALID: 'net::ERR_CERT_COMMON_NAME_INVALID',
  DEPTH_ZERO_SELF_SIGNED_CERT: 'net::ERR_CERT_AUTHORITY_INVALID',
  SELF_SIGNED_CERT_IN_CHAIN: 'net::ERR_CERT_AUTHORITY_INVALID',
  UNABLE_TO_GET_ISSUER_CERT: 'net::ERR_CERT_AUTHORITY_INVALID',
  UNABLE_TO_GET_ISSUER_CERT_LOCALLY: 'net::ERR_CERT_AUTHORITY_INVALID',
  UNABLE_TO_VERIFY_LEAF_SIGNATURE: 'net::ERR_CERT_AUTHORITY_INVALID',
};

/** Read once: certificates that the user adds count from the next start on. */
let secureAgent: Promise<Agent> | undefined;

/** Like `fetch`, but trusts the certificates that the user's system trusts. Sends no cookies and keeps no copies. */
export async function fetchTrustingSystem(url: string, request: TrustingRequest = {}): Promise<Response> {
  let target = new URL(url);
  let { method = 'GET', headers = {}, body } = request;
  const followed = request.keepsBody ? [307, 308] : [301, 302, 303, 307, 308];
  for (let redirects = 0; redirects <= maxRedirects; redirects++) {
    const answer = await send(target, { method, headers, body, signal: request.signal });
    const { statusCode = 0, headers: answerHeaders } = answer;
    const { location } = answerHeaders;
    if (!location || !followed.includes(statusCode)) return toResponse(answer);

    // It need not end.
    answer.destroy();
    const next = new URL(location, target);
    // Secrets for one server are not for another.
    if (next.origin !== target.origin) headers = withoutSecrets(headers);
    if (statusCode === 303 || (statusCode < 303 && method === 'POST')) {
      method = 'GET';
      body = undefined;
    }
    target = next;
  }
  throw new Error('net::ERR_TOO_MANY_REDIRECTS');
}

async function send(url: URL, { method, headers, body, signal }: TrustingRequest): Promise<IncomingMessage> {
  if (url.protocol !== 'https:' && url.protocol !== 'http:') throw new Error('net::ERR_UNKNOWN_URL_SCHEME');
  const isSecure = url.protocol === 'https:';
  secureAgent ??= loadSystemCertificates().then((ca) => new Agent({ ca }));
  const agent = isSecure ? await secureAgent : undefined;
  return new Promise((resolve, reject) => {
    const options = { method, headers, agent, signal };
    const sent = isSecure ? requestSecure(url, options, resolve) : requestPlain(url, options, resolve);
    sent.once('error', (error: NodeJS.ErrnoException) => {
      const name = certificateFailures[error.code ?? ''];
      reject(name ? new Error(name, { cause: error }) : error);
    });
    let interimAnswers = 0;
    sent.on('information', () => {
      if (++interimAnswers > maxInterimAnswers) sent.destroy(new Error('net::ERR_INVALID_HTTP_RESPONSE'));
    });
    sent.end(body);
  });
}

function toResponse(answer: IncomingMessage): Response {
  const { statusCode: status = 0, statusMessage: statusText, headers } = answer;
  const entries = Object.entries(headers).map(([name, value]): [string, string] => [name, [value].flat().join(', ')]);
  const isEmpty = status === 204 || status === 304;
  if (isEmpty) answer.resume();
  return new Response(isEmpty ? undefined : (Readable.toWeb(answer) as ReadableStream), {
    status,
    statusText,
    headers: entries,
  });
}

function withoutSecrets(headers: Record<string, string>): Record<string, string> {
  return Object.fromEntries(
    Object.entries(headers).filter(([name]) => !/^(authorization|cookie|x-.*(key|token).*)$/i.test(name)),
  );
}

async function loadSystemCertificates(): Promise<string | string[] | undefined> {
  if (process.platform === 'linux') {
    // Without the system's list, Node's own one has to do.
    return readFile(process.env.SSL_CERT_FILE ?? linuxCertificates, 'utf8').catch(() => undefined);
  }
  const { getCACertificates } = tls as { getCACertificates?: (type: 'system') => string[] };
  return getCACertificates?.('system');
}
