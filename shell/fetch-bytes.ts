import type { Protocol } from 'devtools-protocol';
import type { TabPage } from '#shell/tab-page.ts';

export interface FetchedBytes {
  status: number;
  contentType: string;
  /** After redirects. */
  finalUrl: string;
  data: Uint8Array;
}

/**
 * Navigates an empty page and takes the answer before the page gets it, which stays empty for the next time. Unlike the
 * protocol's own way to load a resource, this sends headers of ours and tells the final address.
 */
export async function fetchBytes(
  { session, host: { userAgentRules } }: TabPage,
  url: string,
  headers: Record<string, string>,
): Promise<FetchedBytes> {
  const ended = new AbortController();
  const fetched = new Promise<FetchedBytes>((resolve, reject) => {
    const answer = async (paused: Protocol.Fetch.RequestPausedEvent) => {
      const { requestId, request, responseStatusCode: status, responseErrorReason, responseHeaders = [] } = paused;
      const isRedirect = status !== undefined && status >= 300 && status < 400 && status !== 304;
      if (responseErrorReason || isRedirect) {
        // The navigation then goes on, or names the exact fault.
        session.tell('Fetch.continueRequest', { requestId });
      } else if (status === undefined) {
        const userAgent = userAgentRules.choose(request.url) ?? userAgentRules.engine;
        const all = { ...request.headers, 'User-Agent': userAgent, ...headers };
        const headerList = Object.entries(all).map(([name, value]) => ({ name, value }));
        // Refused for headers that are none, such as one with a line break in it.
        await session.send('Fetch.continueRequest', { requestId, headers: headerList });
      } else {
        const { body, base64Encoded } = await session.send('Fetch.getResponseBody', { requestId });
        session.tell('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
        const type = responseHeaders.find(({ name }) => name.toLowerCase() === 'content-type');
        const data = Buffer.from(body, base64Encoded ? 'base64' : 'utf8');
        resolve({ status, contentType: type?.value ?? '', finalUrl: request.url, data });
      }
    };
    const take = (paused: Protocol.Fetch.RequestPausedEvent) => void answer(paused).catch(reject);
    const fail = () => reject(new Error('The browser ended before the answer came'));
    session.on('Fetch.requestPaused', take).once('detached', fail);
    ended.signal.addEventListener('abort', () => session.off('Fetch.requestPaused', take).off('detached', fail));
  });
  await session.send('Fetch.enable', { patterns: [{ requestStage: 'Request' }, { requestStage: 'Response' }] });
  const navigated = session.send('Page.navigate', { url });
  const failed = navigated.then(({ errorText }) => {
    if (errorText) throw new Error(errorText);
    return fetched;
  });
  try {
    const answer = await Promise.race([fetched, failed]);
    await navigated;
    return answer;
  } finally {
    ended.abort();
  }
}
