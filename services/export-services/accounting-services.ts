import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Answer } from '#services/answer-server.ts';
import {
  checkAuthorization,
  readForm,
  type Receive,
  RequestError,
} from '#services/export-services/received-documents.ts';

const day = z.string().regex(/^\d{4}-\d{2}-\d{2}$/);

async function readJson<Schema extends z.ZodObject>(request: Request, schema: Schema): Promise<z.infer<Schema>> {
  const json = (await request.json()) as object;
  const value = schema.parse(json);
  const order = Object.keys(schema.shape).filter((name) => name in json);
  if (Object.keys(json).join() !== order.join()) throw new RequestError(400, `Expected the order ${order.join()}`);
  return value;
}

export const answerBuchhaltungsButler =
  (receive: Receive): Answer =>
  async (request) => {
    checkAuthorization(request, /^Basic (.+)$/);
    const order = ['api_key', 'file', 'type', 'invoice_number', 'counterparty', 'date', 'amount', 'currency'];
    const { fields, file } = await readForm(request, [...order, 'id_by_customer'], 'file');
    const types = ['invoice inbound', 'invoice outbound', 'credit inbound', 'credit outbound'];
    z.looseObject({ api_key: z.string(), type: z.enum(types), date: day.optional() }).parse(fields);
    const filename = `${randomUUID()}.pdf`;
    receive({ service: 'buchhaltungsbutler', id: filename, fields, file });
    return Response.json({ success: true, message: '', filename, id_by_customer: fields['id_by_customer'] });
  };

const lexwareVoucher = z.strictObject({
  type: z.enum(['salesinvoice', 'salescreditnote', 'purchaseinvoice', 'purchasecreditnote']),
  voucherStatus: z.literal('unchecked'),
  taxType: z.literal('gross'),
  useCollectiveContact: z.literal(true),
  voucherNumber: z.string(),
  contactName: z.string(),
  voucherDate: day,
  totalGrossAmount: z
    .string()
    .regex(/^-?\d+\.\d\d$/)
    .optional(),
});

/** A voucher arrives with its file. */
export function answerLexware(receive: Receive): Answer {
  const vouchers = new Map<string, z.infer<typeof lexwareVoucher>>();
  const files = new Map<string, string>();
  return async (request) => {
    checkAuthorization(request, /^Bearer (.+)$/);
    if (request.headers.get('accept') !== 'application/json') throw new RequestError(406, 'Only JSON is served');
    const { pathname, searchParams } = new URL(request.url);
    if (pathname.endsWith('/v1/voucherlist')) {
      const content = Array.from(vouchers, ([id, { type, voucherNumber, voucherDate, totalGrossAmount = 0 }]) => ({
        id,
        voucherType: type,
        voucherNumber,
        voucherDate: `${voucherDate}T00:00:00.000+01:00`,
        totalAmount: Number(totalGrossAmount),
      }));
      const isWanted = (name: 'voucherType' | 'voucherNumber') => (voucher: (typeof content)[number]) =>
        voucher[name] === searchParams.get(name);
      return Response.json({ content: content.filter(isWanted('voucherType')).filter(isWanted('voucherNumber')) });
    }

    const [, voucherId] = /\/v1\/vouchers\/([^/]+)(\/files)?$/.exec(pathname) ?? [];
    const id = randomUUID();
    if (voucherId === undefined) {
      vouchers.set(id, await readJson(request, lexwareVoucher));
      return Response.json({ id }, { status: 201 });
    }
    const fields = vouchers.get(voucherId);
    if (!fields) throw new RequestError(404, 'There is no such voucher');
    if (request.method === 'GET') {
      return Response.json({ id: voucherId, ...fields, files: [files.get(voucherId)].filter(Boolean) });
    }
    const { file } = await readForm(request, ['file'], 'file');
    files.set(voucherId, id);
    receive({ service: 'lexware', id: voucherId, fields, file });
    return Response.json({ id, voucherId }, { status: 202 });
  };
}

const germanDay = z.string().regex(/^\d\d\.\d\d\.\d{4}$/);
const sevDeskRequest = z.strictObject({
  voucher: z.strictObject({
    objectName: z.literal('Voucher'),
    mapAll: z.literal(true),
    voucherDate: germanDay,
    supplier: z.null(),
    supplierName: z.string(),
    description: z.string().optional(),
    payDate: z.null(),
    status: z.literal(50),
    taxRule: z.strictObject({ id: z.enum(['1', '9']), objectName: z.literal('TaxRule') }),
    creditDebit: z.enum(['C', 'D']),
    voucherType: z.literal('VOU'),
    currency: z.string().optional(),
    propertyForeignCurrencyDeadline: germanDay.optional(),
  }),
  voucherPosSave: z.tuple([
    z.strictObject({
      objectName: z.literal('VoucherPos'),
      mapAll: z.literal(true),
      sumGross: z.number(),
      taxRate: z.number(),
      net: z.literal(false),
    }),
  ]),
  voucherPosDelete: z.null(),
  filename: z.string(),
});

/** A file waits for the voucher that names it. */
export function answerSevDesk(receive: Receive): Answer {
  const files = new Map<string, { name: string; text: string }>();
  const vouchers: object[] = [];
  return async (request) => {
    checkAuthorization(request, /^(\S+)$/);
    if (request.headers.get('user-agent') !== 'Quillkite by Brambleworks GmbH')
      throw new RequestError(403, 'Who is it?');
    if (request.method === 'GET') return Response.json({ objects: vouchers });
    const id = randomUUID();
    if (request.url.endsWith('/uploadTempFile')) {
      files.set(id, (await readForm(request, ['file'], 'file')).file);
      return Response.json({ objects: { filename: id } }, { status: 201 });
    }
    const { filename, ...fields } = await readJson(request, sevDeskRequest);
    const file = files.get(filename);
    if (!file) throw new RequestError(422, 'There is no such file');
    const { voucherDate, currency = 'EUR', creditDebit, taxRule } = fields.voucher;
    if ((creditDebit === 'D') !== (taxRule.id === '1'))
      throw new RequestError(422, 'The tax rule is for the other side');
    vouchers.push({
      id,
      voucherNumber: null,
      ...fields.voucher,
      voucherDate: `${voucherDate.split('.').toReversed().join('-')}T00:00:00+01:00`,
      sumGross: String(fields.voucherPosSave[0].sumGross),
      currency,
    });
    receive({ service: 'sevdesk', id, fields, file });
    return Response.json({ objects: { voucher: { id, voucherNumber: null } } }, { status: 201 });
  };
}
