import { readFile } from 'node:fs/promises';
import { createServer } from 'node:https';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { DatevDestination } from '#main/data/shared/export-destination.ts';
import { datevDocumentGuid } from '#main/exports/destinations/datev/datev.ts';
import type { DestinationSettings } from '#main/exports/destinations/delivery.ts';
import type { ExportedDocument } from '#main/exports/exported-document.ts';
import { sendToDestination } from '#main/exports/send-to-destination.ts';
import { startTestExport } from '#main/exports/test-export.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { getServiceAddresses, setServiceAddresses } from '#main/settings/service-addresses.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';
import { createMailAnswer } from '#services/web-api/export-email.ts';

let test: Awaited<ReturnType<typeof startTestExport>>;
let services: Awaited<ReturnType<typeof startExportServices>>;
const mails: unknown[] = [];
beforeAll(async () => {
  test = await startTestExport();
  const account = await runMain(MainJazzClient.use((jazz) => jazz.getAccount));
  services = await startExportServices({
    api: createMailAnswer(account, async (_kind, mail) => void mails.push(mail)),
  });
  setServiceAddresses(Promise.resolve({ ...(await getServiceAddresses()), webApi: services.url }));
  process.env.QUILLKITE_EXPORT_SERVICES_URL = services.url;
  process.env.DATEV_CLIENT_ID = 'quillkite';
  process.env.DATEV_CLIENT_SECRET = 'client-secret';
});
afterAll(async () => {
  services.close();
  await test.close();
});
beforeEach(() => void services.received.splice(0));

const date = new Date(2024, 2, 5);
const invoice: ExportedDocument = {
  id: 'co_z1',
  key: 'shop||INV-1',
  type: 'invoice',
  provider: 'shop',
  date,
  storedDate: new Date('2024-03-05'),
  addedAt: date,
  amount: 119,
  currency: 'USD',
  taxAmount: 19,
  invoiceId: 'INV-1',
  documentId: '2024/01',
  vendor: { id: 'co_z2', name: 'Acme & Co.' },
  hasPdf: true,
};

const send = (
  destination: DestinationSettings,
  document = invoice,
  mayHaveArrived = false,
  isTaken: (name: string) => boolean = () => false,
) => {
  const pdf = new TextEncoder().encode('PDF');
  const others = { organizationId: test.organizationId, filename: 'a.pdf', isTaken, mayHaveArrived };
  return runMain(sendToDestination({ ...others, destination, document, pdf }));
};

const key = 'key-1234';
const buchhaltungsbutler = (apiSecret = 'secret') =>
  ({ type: 'buchhaltungsbutler', apiClient: 'client', apiSecret, apiKey: key }) as const;
const lexware = (apiKey = key) => ({ type: 'lexware', apiKey }) as const;
const sevdesk = (apiKey = key) => ({ type: 'sevdesk', apiKey, defaultTaxRate: 7 }) as const;
const paperless = (apiToken = key) => ({ type: 'paperless', url: ` ${services.url}/paperless/ `, apiToken }) as const;
const webhook = () => ({ type: 'webhook', url: `${services.url}/webhook`, headers: undefined }) as const;
const datev = (accessToken = key, tokenExpiresAt = Date.now() + 900_000) =>
  DatevDestination.create(
    { type: 'datev', enabled: true, accessToken, refreshToken: 'old', tokenExpiresAt, datevClientId: '455148-1' },
    test.group,
  );

describe('each service takes a document as it wants it', () => {
  it.each([
    {
      name: 'BuchhaltungsButler',
      settings: buchhaltungsbutler,
      fields: {
        type: 'invoice inbound',
        invoice_number: 'INV-1',
        counterparty: 'Acme & Co.',
        date: '2024-03-05',
        amount: '119',
        currency: 'USD',
        id_by_customer: '2024/01',
      },
    },
    {
      name: 'Lexware',
      settings: lexware,
      fields: {
        type: 'purchaseinvoice',
        voucherNumber: 'INV-1',
        contactName: 'Acme & Co.',
        voucherDate: '2024-03-05',
      },
    },
    {
      name: 'sevDesk',
      settings: sevdesk,
      fields: {
        voucher: {
          voucherDate: '05.03.2024',
          supplierName: 'Acme & Co.',
          currency: 'USD',
          propertyForeignCurrencyDeadline: '05.03.2024',
        },
        voucherPosSave: [{ sumGross: 119, taxRate: 19 }],
      },
    },
    { name: 'DATEV', settings: datev, fields: { client: '455148-1', note: 'Acme & Co. INV-1' } },
    {
      name: 'paperless',
      settings: paperless,
      fields: { title: 'Acme & Co. - 2024/01', created: '2024-03-05' },
      file: 'Acme---Co--2024-01.pdf',
    },
    {
      name: 'a webhook',
      settings: webhook,
      fields: {
        id: 'shop||INV-1',
        documentId: '2024/01',
        type: 'invoice',
        amount: 119,
        vendor: 'Acme & Co.',
        date: '2024-03-05T00:00:00.000Z',
      },
      file: '',
    },
  ])('$name', async ({ settings, fields, file = 'a.pdf' }) => {
    expect(await send(settings())).toMatchObject({ success: true });
    expect(services.received).toMatchObject([{ fields, file: { name: file, text: 'PDF' } }]);
    const bare = { amount: undefined, currency: undefined, vendor: undefined, documentId: undefined, id: 'co_z9' };
    expect(await send(settings(), { ...invoice, ...bare })).toMatchObject({ success: true });
  });

  it.each([
    { type: 'invoice', amount: 119, lexwareTotal: '119.00', voucher: { creditDebit: 'C' }, sumGross: 119 },
    { type: 'refund', amount: 119, lexwareTotal: '119.00', voucher: { creditDebit: 'C' }, sumGross: -119 },
    { type: 'refund', amount: -119, lexwareTotal: '119.00', voucher: { creditDebit: 'C' }, sumGross: -119 },
    { type: 'outgoing_invoice', amount: 119, lexwareTotal: '119.00', voucher: { creditDebit: 'D' }, sumGross: 119 },
    {
      type: 'outgoing_credit_note',
      amount: 119,
      lexwareTotal: '119.00',
      voucher: { creditDebit: 'D' },
      sumGross: -119,
    },
    { type: 'invoice', amount: 1200, currency: 'JPY', voucher: { currency: 'JPY' }, sumGross: 1200 },
  ] as const)('$type of $amount $currency', async ({ type, amount, currency = 'EUR', ...expected }) => {
    const document = { ...invoice, type, amount, currency, id: 'co_z8' };
    for (const settings of [lexware(), sevdesk()])
      expect(await send(settings, document)).toMatchObject({ success: true });
    const { lexwareTotal: totalGrossAmount, voucher, sumGross } = { lexwareTotal: undefined, ...expected };
    const [toLexware, toSevDesk] = services.received;
    expect(toLexware?.fields['totalGrossAmount']).toBe(totalGrossAmount);
    expect(toSevDesk?.fields).toMatchObject({ voucher, voucherPosSave: [{ sumGross }] });
  });

  it('a mail', async () => {
    const choices = { subject: undefined, sendAllDocumentsInSingleEmail: undefined };
    const settings = { type: 'email', recipientEmail: 'books@example.com', ...choices } as const;
    const { success, messageId } = await send(settings);
    expect({ success, messageId }).toEqual({ success: true, messageId: (mails[0] as { messageId: string }).messageId });
    const subject = 'Invoice INV-1 from Acme & Co.';
    const attachment = { name: 'a.pdf', type: 'application/pdf', size: 3 };
    expect(mails).toMatchObject([{ recipientEmail: 'books@example.com', subject, attachment }]);
    expect(await send({ ...settings, recipientEmail: 'nobody' })).toMatchObject({
      error: 'The recipient has no valid address',
    });
  });
});

describe('a voucher whose arrival nobody has confirmed', () => {
  it.each([
    { name: 'by Lexware', settings: lexware, path: '/v1/vouchers' },
    { name: 'by Lexware with its file', settings: lexware, path: '/files' },
    { name: 'by sevDesk', settings: sevdesk, path: '/saveVoucher' },
  ])('is found again $name', async ({ settings, path }) => {
    const document = { ...invoice, invoiceId: path, currency: 'EUR' };
    let lostAnswer = '';
    services.answerNext(path, async (request) => {
      lostAnswer = await (await fetch(request)).text();
      return new Response('Bad gateway', { status: 502 });
    });
    expect(await send(settings(), document)).toMatchObject({ success: false });
    const { messageId } = await send(settings(), document, true);
    expect(lostAnswer).toContain(messageId);
    expect(services.received.map(({ id }) => id)).toEqual([messageId]);
    // Other invoices may have the same number, and one that comes twice is equal in everything.
    const others = [{ amount: 7 }, { vendor: { id: 'co_z7', name: 'Umbra' } }, { date: new Date(2024, 2, 6) }];
    for (const other of others) {
      expect((await send(settings(), { ...document, ...other }, true)).messageId).not.toBe(messageId);
    }
    const twin = await send(settings(), document, true, (name) => name === messageId);
    expect(twin.messageId).not.toBe(messageId);
  });

  it('gets its file once when only the answer to the upload was lost', async () => {
    services.answerNext('/files', async (request) => {
      await fetch(request);
      return new Response('cut off', { headers: { connection: 'close', 'content-length': '1000' } });
    });
    expect(await send(lexware(), { ...invoice, invoiceId: 'lost' })).toMatchObject({ success: true });
    expect(services.received).toHaveLength(1);
  });
});

describe('what a service refuses', () => {
  const wrong = 'wrong-key-5678';

  it.each([
    { name: 'BuchhaltungsButler', settings: buchhaltungsbutler },
    { name: 'Lexware', settings: lexware },
    { name: 'sevDesk', settings: sevdesk },
    { name: 'DATEV', settings: datev },
    { name: 'paperless', settings: paperless },
  ])('is told without the secrets of $name', async ({ settings }) => {
    const { success, error } = await send(settings(wrong));
    expect(success).toBe(false);
    expect(error).toContain('Invalid credentials');
    expect(error).not.toContain(wrong);
  });

  it.each([
    { name: 'BuchhaltungsButler', settings: buchhaltungsbutler, error: 'BuchhaltungsButler upload did not succeed' },
    { name: 'Lexware', settings: lexware, error: 'Lexware voucher creation did not return voucher ID' },
    { name: 'sevDesk', settings: sevdesk, error: 'SevDesk upload did not return filename' },
    { name: 'paperless', settings: paperless, error: 'Paperless request failed with status 200: Sign in' },
  ])('is noticed where a web page stands in place of $name', async ({ settings, error }) => {
    services.answerNext('/', () => new Response('<html><style>a > b {}</style><b\n>Sign&nbsp;in</html>'));
    expect(await send(settings())).toEqual({ success: false, error });
  });

  it('has no codes for letters', async () => {
    services.answerNext('/webhook', () => new Response('Ung&uuml;ltig: 5 &lt; 6 &#8364; & &more;', { status: 422 }));
    expect(await send(webhook())).toMatchObject({
      error: expect.stringContaining('Ungültig: 5 < 6 € & &more;') as string,
    });
  });

  it('is never the password in the address of a webhook', async () => {
    const url = webhook().url.replace('//', '//anna:p%40ssword@');
    let authorization: string | null = '';
    services.answerNext('/webhook', (request) => {
      authorization = request.headers.get('authorization');
      return new Response(`No entry for p@ssword, ${authorization}`, { status: 403 });
    });
    const { error } = await send({ ...webhook(), url });
    expect(authorization).toBe(`Basic ${btoa('anna:p@ssword')}`);
    expect(error).toBe('Webhook request failed with status 403: No entry for <redacted>, Basic <redacted>');
  });

  it('is noticed where a webhook has moved: its new address would get no document', async () => {
    const location = `${services.url}/received`;
    services.answerNext('/webhook', () => new Response('Moved', { status: 301, headers: { location } }));
    const error = 'Webhook request failed with status 301: Moved';
    expect(await send(webhook())).toEqual({ success: false, error });
    for (let time = 0; time < 2; time++) {
      services.answerNext('/webhook', () => new Response(null, { status: 308, headers: { location: webhook().url } }));
    }
    expect(await send(webhook())).toMatchObject({ success: true });
    expect(services.received).toHaveLength(1);
  });

  it('is noticed where paperless has moved, already when the connection is tried', async () => {
    const location = 'https://paperless.example.com/api/documents/';
    const error = 'The server sends its visitors on to https://paperless.example.com';
    services.answerNext('/paperless', () => new Response('', { status: 301, headers: { location } }));
    expect(await send(paperless())).toEqual({ success: false, error: `Request failed: ${error}` });
    services.answerNext('/paperless', () => new Response('', { status: 301, headers: { location } }));
    expect(await test.rpc.exports.testPaperless(paperless())).toEqual({ success: false, error });
    expect(await test.rpc.exports.testPaperless(paperless())).toEqual({ success: true });
  });

  it('needs no second voucher when the file comes too fast', async () => {
    services.answerNext('/files', () => new Response('Slowly', { status: 429, headers: { 'retry-after': '0' } }));
    expect(await send(lexware())).toMatchObject({ success: true, messageId: services.received[0]?.id });
  });

  it('is the certificate of a server that the system does not trust', async () => {
    const pem = await readFile('services/export-services/untrusted-certificate.pem', 'utf8');
    const server = createServer({ key: pem, cert: pem }).listen(0, '127.0.0.1');
    await new Promise((resolve) => server.once('listening', resolve));
    const url = `https://127.0.0.1:${(server.address() as AddressInfo).port}`;
    const { error } = await send({ ...paperless(), url });
    expect(error).toContain("TLS certificate is not trusted. Add the server certificate or its CA to your system's");
    server.close();
  });
});

describe('DATEV', () => {
  it('gets a document once, however often it is sent', async () => {
    const twice = { ...invoice, id: 'co_z3' };
    const taken = { success: true, messageId: datevDocumentGuid('co_z3') };
    expect([await send(datev(), twice), await send(datev(), twice)]).toEqual([taken, taken]);
    expect(services.received).toHaveLength(1);
  });

  it.each([
    { refusals: 3, outcome: { success: true } },
    { refusals: 4, outcome: { success: false, error: 'DATEV upload failed (429): Slowly' } },
  ])('is asked again while it is busy, $refusals times', async ({ refusals, outcome }) => {
    for (let count = 0; count < refusals; count++) {
      services.answerNext(
        '/documents/',
        () => new Response('Slowly', { status: 429, headers: { 'retry-after': '0' } }),
      );
    }
    expect(await send(datev(), { ...invoice, id: `co_z${refusals}0` })).toMatchObject(outcome);
  });

  it('goes on with the sign-in that another device has renewed at the same moment', async () => {
    const destination = datev(key, 0);
    services.answerNext('/token', () => {
      destination.$jazz.applyDiff({
        accessToken: 'theirs',
        refreshToken: 'next',
        tokenExpiresAt: Date.now() + 900_000,
      });
      return Response.json({ error: 'invalid_grant' }, { status: 400 });
    });
    expect(await send(destination, { ...invoice, id: 'co_z6' })).toMatchObject({ success: true });
    expect(destination).toMatchObject({ accessToken: 'theirs', needsReauth: undefined });
  });

  it('renews a sign-in that ended earlier than it was said to', async () => {
    const destination = datev('wrong-by-now', Date.now() + 7_200_000);
    expect(await send(destination, { ...invoice, id: 'co_z7' })).toMatchObject({ success: false });
    services.answerNext('/token', () => Response.json({ access_token: 'new', expires_in: 900 }));
    expect(await send(destination, { ...invoice, id: 'co_z7' })).toMatchObject({ success: true });
  });

  it('has to be connected again once it renews the sign-in no more', async () => {
    const destination = datev(key, Date.now() + 59_000);
    const error = 'DATEV authentication expired. Please reconnect the DATEV integration in Export settings.';
    expect(await send(destination)).toEqual({ success: false, error });
    expect(destination.needsReauth).toBe(true);

    const tokens = { access_token: 'new', refresh_token: 'newer', expires_in: 900 };
    services.answerNext('/token', () => Response.json(tokens));
    expect(await send(destination, { ...invoice, id: 'co_z5' })).toMatchObject({ success: true });
    expect(destination).toMatchObject({ accessToken: 'new', refreshToken: 'newer', needsReauth: false });
  });
});
