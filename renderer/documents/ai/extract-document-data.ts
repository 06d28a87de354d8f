import type { Account } from 'jazz-tools';
import { CustomV1AiResult } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { fetchPdfBlob } from '#renderer/data/load-pdf-blob.ts';
import { isServerConnected, waitForServer } from '#renderer/data/server-connection.ts';
import { buildSyncAuthHeader } from '#renderer/data/use-auth-fetch.ts';
import { aiAttributeDefinitions } from '#renderer/documents/ai/ai-attribute-definitions.ts';
import { wait } from '#renderer/kit/wait.ts';
import { webAddress } from '#renderer/web-api.ts';

async function loadPdfBytes(pdfId: string, account: Account): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const blob = await fetchPdfBlob(pdfId, account);
  if (!blob?.size) {
    console.warn('No PDF data found for invoice');
    return undefined;
  }
  return new Uint8Array(await blob.arrayBuffer());
}

/** Long documents take their time. A service that never answers would stop the whole queue. */
const answerTimeoutMs = 180_000;

/** Asks the extraction service once. */
async function requestAiExtraction(
  pdfBytes: Uint8Array<ArrayBuffer>,
  organization: Organization,
  account: Account,
  signal: AbortSignal,
): Promise<unknown> {
  const body = new FormData();
  body.set('file', new Blob([pdfBytes], { type: 'application/pdf' }), 'invoice.pdf');
  const attributes = aiAttributeDefinitions(organization);
  if (attributes.length > 0) body.set('customAttributes', JSON.stringify(attributes));

  const response = await fetch(await webAddress('/api/ai/v2/invoice'), {
    method: 'POST',
    headers: {
      'X-Organization-Id': organization.$jazz.refs.serverState?.id ?? '',
      ...buildSyncAuthHeader(account),
    },
    body,
    signal: AbortSignal.any([signal, AbortSignal.timeout(answerTimeoutMs)]),
  });
  if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`);
  return response.json();
}

async function createAiExtraction(...request: Parameters<typeof requestAiExtraction>): Promise<CustomV1AiResult> {
  const [, organization] = request;
  const data = (await requestAiExtraction(...request)) as CustomV1AiResult['data'];
  return CustomV1AiResult.create({ model: 'custom-v1', data }, organization.$jazz.owner);
}

/** Before the next attempt: a service that is down for a moment may be there again then. */
const pausesMs = [1000, 4000];

/** What the service reads in the document's file; nothing when that fails. Time without a connection does not count. */
export async function extractDocumentData(
  pdfId: string,
  account: Account,
  organization: Organization,
  signal: AbortSignal,
): Promise<CustomV1AiResult | undefined> {
  try {
    const complete = await loadCustomAttributes(organization);
    const pdfBytes = await loadPdfBytes(pdfId, account);
    if (!pdfBytes) return undefined;
    const pauses = pausesMs.values();
    for (;;) {
      try {
        return await createAiExtraction(pdfBytes, complete, account, signal);
      } catch (error) {
        const pauseMs = isServerConnected(account) ? pauses.next().value : 0;
        if (pauseMs === undefined || signal.aborted) throw error;
        await wait(pauseMs);
        await waitForServer(account, signal);
      }
    }
  } catch (error) {
    if (!signal.aborted) console.error('Failed to extract the data of a document', error);
    return undefined;
  }
}

async function loadCustomAttributes(organization: Organization): Promise<Organization> {
  try {
    return await organization.$jazz.ensureLoaded({ resolve: { customAttributes: { $each: { $onError: 'catch' } } } });
  } catch (error) {
    console.error('Failed to load custom attributes for AI extraction', error);
    return organization;
  }
}
