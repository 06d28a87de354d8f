import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Answer } from '#services/answer-server.ts';
import {
  checkAuthorization,
  readForm,
  type Receive,
  RequestError,
} from '#services/export-services/received-documents.ts';

const datevClients = [
  { id: '455148-1', name: 'Muster GmbH', number: 1 },
  { id: '455148-2', name: 'Beispiel AG', number: 2 },
];
const datevDocumentTypes = ['Rechnungseingang', 'Rechnungsausgang', 'Sonstige'].map((name) => ({
  name,
  category: name,
}));

/** Takes a document once: DATEV knows it again by the id that the program has given it. */
export function answerDatev(receive: Receive): Answer {
  const transferred = new Set<string>();
  return async (request) => {
    checkAuthorization(request, /^Bearer (.+)$/);
    if (!request.headers.get('x-datev-client-id')) throw new RequestError(401, 'The program has not said who it is');
    const { pathname } = new URL(request.url);
    const headers = { 'x-request-id': randomUUID() };
    if (pathname.endsWith('/clients')) return Response.json(datevClients, { headers });
    if (pathname.endsWith('/document-types')) return Response.json(datevDocumentTypes, { headers });
    const [, client = '', id = ''] = /\/clients\/([^/]+)\/documents\/([0-9a-f-]{36})$/.exec(pathname) ?? [];
    if (request.method !== 'PUT' || id === '') throw new RequestError(404, 'There is nothing there');
    if (transferred.has(id)) return Response.json({ error: 'Document exists' }, { status: 409, headers });
    const { fields, file } = await readForm(request, ['file', 'metadata'], 'file');
    const metadata = z
      .strictObject({ note: z.string().optional(), document_type: z.string().optional() })
      .parse(JSON.parse(fields['metadata'] ?? '{}'));
    transferred.add(id);
    receive({ service: 'datev', id, fields: { client, ...metadata }, file });
    return Response.json({ id }, { status: 201, headers });
  };
}

/** Like the real server it takes every file, and leaves out later those that it has. */
export function answerPaperless(receive: Receive): Answer {
  const known = new Set<string>();
  return async (request) => {
    checkAuthorization(request, /^Token (.+)$/);
    if (request.headers.get('accept') !== 'application/json; version=9') throw new RequestError(406, 'Unknown version');
    const { pathname } = new URL(request.url);
    if (pathname.endsWith('/api/documents/')) return Response.json({ count: known.size, results: [] });
    if (!pathname.endsWith('/api/documents/post_document/')) throw new RequestError(404, 'Not found.');
    const { fields, file } = await readForm(request, ['document', 'title', 'created'], 'document');
    const id = randomUUID();
    if (!known.has(file.text)) receive({ service: 'paperless', id, fields, file });
    known.add(file.text);
    return Response.json(id);
  };
}

const webhookPayload = z.strictObject({
  id: z.string(),
  documentId: z.string().optional(),
  type: z.string(),
  amount: z.number().optional(),
  currency: z.string().optional(),
  vendor: z.string(),
  date: z.iso.datetime({ precision: 3 }),
  pdfBase64: z.base64(),
});

export const answerWebhook =
  (receive: Receive): Answer =>
  async (request) => {
    const { pdfBase64, ...fields } = webhookPayload.parse(await request.json());
    const file = { name: '', text: Buffer.from(pdfBase64, 'base64').toString() };
    receive({ service: 'webhook', id: fields.id, fields, file });
    return new Response('Thank you');
  };
