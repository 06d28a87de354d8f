/*
 * Accepts a mail as a form with an attachment and a JSON field, checks the sender's token, and
 * writes a record of it through the keep function it was given.
 */
import { randomUUID } from 'node:crypto';
import { authenticateRequest } from 'jazz-tools';
import { z } from 'zod';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import type { KeepRecord } from '#services/web-api/received-records.ts';

/**
 * Strict: an unknown key makes the parse fail, and the request gets a 400. So the spread into the
 * record below cannot replace its messageId.
 */
const paramsSchema = z.strictObject({
  recipientEmail: z.string(),
  subject: z.string(),
  body: z.string(),
  filename: z.string(),
  orgId: z.string(),
  metadata: z.record(z.string(), z.unknown()),
});

const refuse = (status: number, error: string) => Response.json({ success: false, error }, { status });

/** Takes mails of signed-in users. They are kept, never sent. */
export function createMailAnswer(maker: MainProcessAccount, keep: KeepRecord) {
  return async (request: Request): Promise<Response> => {
    const { account, error } = await authenticateRequest(request, { loadAs: maker });
    if (!account) return refuse(401, error?.message ?? 'No request token');
    const form = await request.formData();
    const attachment = form.get('attachmentBlob');
    // A missing field becomes an empty object, which fails the schema for want of its fields.
    const params = paramsSchema.safeParse(JSON.parse((form.get('params') ?? '{}') as string)).data;
    if (!(attachment instanceof File) || !params) return refuse(400, 'The request lacks the attachment or its fields');
    // This refusal has status 200; callers have to look at success.
    if (!/^[^\s@]+@[^\s@]+$/.test(params.recipientEmail)) return refuse(200, 'The recipient has no valid address');
    const messageId = randomUUID();
    const { name, type, size } = attachment;
    // Only name, type and size of the attachment are recorded, not its content. The id is answered
    // after the write has succeeded.
    await keep('mails', { messageId, ...params, attachment: { name, type, size } });
    return Response.json({ success: true, messageId });
  };
}
