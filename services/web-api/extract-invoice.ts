/*
 * Answers an uploaded PDF with the invoice fields found in its text. A request passes the token
 * check, then the check of the form, then text extraction; the text goes through two readers,
 * whose results are joined in one answer.
 */
import { Effect, ManagedRuntime } from 'effect';
import { authenticateRequest } from 'jazz-tools';
import { z } from 'zod';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { computeAiSchemaHash } from '#main/data/shared/ai-extraction.ts';
import { PdfAnalysis } from '#main/intake/pdf/pdf-analysis.ts';
import { readAttributes, readInvoice } from '#services/web-api/read-invoice.ts';

const attributesSchema = z.array(
  z.object({
    key: z.string(),
    name: z.string(),
    type: z.enum(['string', 'number', 'boolean', 'enum']),
    enumValues: z.array(z.string()).optional(),
    prompt: z.string().optional(),
  }),
);

const refuse = (status: number, error: string) => Response.json({ error }, { status });

/**
 * An Effect that needs the PdfAnalysis service; the runtime below supplies it.
 */
const readText = Effect.fn('readText')(function* (file: Uint8Array) {
  const pdf = yield* PdfAnalysis;
  return (yield* pdf.extractPdfText(file)).textContent;
});

/** Reads invoices for signed-in users, by plain rules on the text of the file's first page. */
export function createInvoiceExtraction(maker: MainProcessAccount) {
  // Made once for each created handler and shared by its requests, so the layer isn't built anew
  // for every file.
  const runtime = ManagedRuntime.make(PdfAnalysis.layer);

  return async function extract(request: Request): Promise<Response> {
    const { account, error } = await authenticateRequest(request, { loadAs: maker });
    if (!account) return refuse(401, error?.message ?? 'No request token');
    const form = await request.formData();
    const file = form.get('file');
    // Attributes are optional: without the field an empty list is parsed, which is valid and gives
    // no custom values.
    const attributes = attributesSchema.safeParse(JSON.parse((form.get('customAttributes') ?? '[]') as string));
    if (!(file instanceof File) || !attributes.data) return refuse(400, 'The request lacks the file or its attributes');

    const bytes = new Uint8Array(await file.arrayBuffer());
    // A failed extraction becomes an empty text, so a broken file and a scan without text both end
    // in the 422 below.
    const text = await runtime.runPromise(readText(bytes)).catch(() => '');
    if (!text.trim()) return refuse(422, 'The file has no text that can be read');
    return Response.json({
      ...readInvoice(text),
      customAttributes: readAttributes(text, attributes.data),
      schemaHash: computeAiSchemaHash(attributes.data),
    });
  };
}
