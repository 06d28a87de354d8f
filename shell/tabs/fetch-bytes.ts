import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { TabPage } from '#shell/tabs/tab-page.ts';
import type { UserAgentRules } from '#shell/tabs/tab-requests.ts';

export interface FetchedBytes {
  status: number;
  contentType: string;
  /** After redirects. */
  finalUrl: string;
  data: Uint8Array;
}

/** Reading more in one go would hold up the main process. */
const maxBytesAtOnce = 10_000_000;
const maxBytes = 500_000_000;

async function readBody(session: DevToolsSession, requestId: string, length: number): Promise<Uint8Array> {
  if (length <= maxBytesAtOnce) {
    const { body, base64Encoded } = await session.send('Fetch.getResponseBody', { requestId });
    return Buffer.from(body, base64Encoded ? 'base64' : 'utf8');
  }
  // Takes longer, but this one may have no end.
  const { stream: handle } = await session.send('Fetch.takeResponseBodyAsStream', { requestId });
  const parts: Buffer[] = [];
  let size = 0;
  for (;;) {
    const { data, base64Encoded, eof } = await session.send('IO.read', { handle, size: 4_000_000 });
    const part = Buffer.from(data, base64Encoded ? 'base64' : 'utf8');
    parts.push(part);
    size += part.length;
    if (eof) return Buffer.concat(parts);
    if (size > maxBytes) throw new Error(`The answer is larger than ${maxBytes / 1e6} MB`);
  }
}

/**
 * Navigates an empty page and takes the answer before the page gets it, which stays empty for the next time. Unlike the
 * protocol's own way to load a resource, this sends headers of ours and tells the final address.
 */
export async function fetchBytes(
  { session, host }: TabPage,
  url: string,
  headers: Record<string, string>,
  chooseUserAgent: UserAgentRules['choose'],
): Promise<FetchedBytes> {
  const ended = new AbortController();
  let own = Object.entries(headers);
  let { origin } = new URL(url);
  const fetched = new Promise<FetchedBytes>((resolve, reject) => {
    const answer = async (paused: Protocol.Fetch.RequestPausedEvent) => {
      const { requestId, request, responseStatusCode: status, responseErrorReason, responseHeaders = [] } = paused;
      const isRedirect = status !== undefined && status >= 300 && status < 400 && status !== 304;
      if (responseErrorReason || isRedirect) {
        // The navigation then goes on, or names the exact fault.
        session.tell('Fetch.continueRequest', { requestId });
      } else if (status === undefined) {
        const next = new URL(request.url).origin;
        // What proves who asks is not for whomever the site redirects to.
        if (next !== origin) own = own.filter(([name]) => !/^(?:authorization|cookie)$/i.test(name));
        origin = next;
        const userAgent = chooseUserAgent(request.url) ?? host.userAgent.engine;
        const all = { ...request.headers, 'User-Agent': userAgent, ...Object.fromEntries(own) };
        const headerList = Object.entries(all).map(([name, value]) => ({ name, value }));
        // Refused for headers that are none, such as one with a line break in it.
        await session.send('Fetch.continueRequest', { requestId, headers: headerList });
      } else {
        const given = Object.fromEntries(responseHeaders.map(({ name, value }) => [name.toLowerCase(), value]));
        // What is packed may be of any size.
        const length = given['content-encoding'] ? Number.NaN : Number(given['content-length']);
        const data = await readBody(session, requestId, length);
        session.tell('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
        resolve({ status, contentType: given['content-type'] ?? '', finalUrl: request.url, data });
      }
    };
    const take = (paused: Protocol.Fetch.RequestPausedEvent) => void answer(paused).catch(reject);
    const fail = () => reject(new Error('The browser ended before the answer came'));
    session.on('Fetch.requestPaused', take).once('detached', fail);
    ended.signal.addEventListener('abort', () => session.off('Fetch.requestPaused', take).off('detached', fail));
  });
  // The browser may end before anybody waits for the answer.
  fetched.catch(() => undefined);
  try {
    // A site's worker would answer in the server's place, where nothing can be held.
    await session.send('Network.enable', { maxTotalBufferSize: 0 });
    await session.send('Network.setBypassServiceWorker', { bypass: true });
    await session.send('Fetch.enable', { patterns: [{ requestStage: 'Request' }, { requestStage: 'Response' }] });
    const navigated = session.send('Page.navigate', { url });
    const failed = navigated.then(({ errorText }) => {
      if (errorText) throw new Error(errorText);
      return fetched;
    });
    const answer = await Promise.race([fetched, failed]);
    await navigated;
    return answer;
  } finally {
    ended.abort();
  }
}
