import { execFileSync } from 'node:child_process';
import { chmodSync } from 'node:fs';
import { Effect } from 'effect';
import { afterAll, beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { createTestDesktop } from '#main/browser/test-desktop.ts';
import { openTestTabs, type TestTabs } from '#main/browser/test-tabs.ts';
import { loadPdf } from '#main/data/load-pdf.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { documentDay } from '#main/data/shared/document-day.ts';
import { getMailSender } from '#main/data/shared/document-rules.ts';
import { documentCollections } from '#main/data/shared/load-documents.ts';
import { deleteAllFromTrash, moveAllToTrash, toMovedDocument } from '#main/data/shared/move-documents.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import { createEmailProvider } from '#main/mail/create-email-provider.ts';
import { toEmailProviderConfig } from '#main/mail/email-provider.ts';
import { clearMailboxMemory } from '#main/mail/mailbox-memory.ts';
import { ServerPatience } from '#main/mail/server-patience.ts';
import { hasImapServer, imapServerMissing, startImapServer, type TestImapServer } from '#main/mail/test-imap-server.ts';
import { mailForms } from '#main/mail/test-mail-forms.ts';
import { makeMail } from '#main/mail/test-mail.ts';
import { startOddImapServer } from '#main/mail/test-odd-imap-server.ts';
import type { PluginConfig } from '#main/plugin-format/plugin-config.ts';
import type { PluginRunStates } from '#main/plugin-format/run-state-changes.ts';
import { builtInMailPlugin } from '#main/plugins/catalogue/built-in-mail-plugin.ts';
import { replaceInstanceConfig } from '#main/plugins/run-state/change-instance-config.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { pluginStatusBus } from '#main/plugins/run-state/plugin-status-handler.ts';
import { stopPlugin } from '#main/plugins/run-state/running-instances.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';
import { runMain, startMainRuntime } from '#main/rpc/main-runtime.ts';
import { runPluginInstance } from '#main/runs/run-plugin-instance.ts';
import { summarizePhaseResult } from '#main/runs/shared/run-history.ts';
import { setServiceAddresses } from '#main/settings/service-addresses.ts';
import { startMailServices } from '#services/mail-services/start-mail-services.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
let services: Awaited<ReturnType<typeof startMailServices>>;
let tabs: TestTabs;

beforeAll(async () => {
  [services, sync, tabs] = await Promise.all([startMailServices(), startTestSync(), openTestTabs()]);
  Object.assign(process.env, services.env);
  startMainRuntime(createTestDesktop({ tabs: tabs.broker }));
  setServiceAddresses(Promise.resolve({ syncServer: sync.server.url, sharedSecretsId: '' }));
  await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(sync.member.credentials)));
});
afterAll(async () => {
  await runMain(MainJazzClient.use((jazz) => jazz.close));
  await Promise.all([tabs.close(), services[Symbol.asyncDispose](), sync.close()]);
});

/** Where the integrations are signed in. */
const sharedSession = 'shared';

let lastRun = 0;
async function collect(instanceId: string, config: PluginConfig, startDate?: Date) {
  await runMain(replaceInstanceConfig(instanceId, config));
  const { state, ...result } = await runMain(
    runPluginInstance({
      runId: String(++lastRun),
      pluginId: 'mail',
      instanceId,
      orgId: sync.organization.$jazz.id,
      plugin: builtInMailPlugin,
      mode: 'start',
      devMode: false,
      keepBrowserOpen: false,
      startDate,
      browserContextId: sharedSession,
    }),
  );
  const checkAuth = summarizePhaseResult(state?.checkAuth, result.result);
  return {
    ...result,
    checkAuth,
    status: state?.status,
    counts: state?.documentResult,
    warnings: state?.warnings.map(({ message }) => message),
  };
}

/** The result of a run that found so much. */
const found = (counts: object, result = 'success') => ({
  result,
  counts: { new: 0, alreadyExist: 0, failed: 0, outOfRange: 0, ...counts },
});

async function loadDocuments(instanceId: string) {
  const organization = await runMain(
    MainJazzClient.use((jazz) => jazz.loadOrganization(sync.organization.$jazz.id, documentCollections)),
  );
  const { unsortedInvoices } = await organization.$jazz.ensureLoaded({
    resolve: { unsortedInvoices: { $each: true } },
  });
  const documents = Object.values(unsortedInvoices).filter(({ $jazz }) => $jazz.raw.get('instance') === instanceId);
  return { organization, documents };
}

const listDocuments = async (instanceId: string) =>
  (await loadDocuments(instanceId)).documents
    .map(({ type, metadata }) => `${type} ${metadata?.email?.filename} of ${getMailSender(metadata?.email).address}`)
    .toSorted();

const pdf = makePdf({ size: [80, 100] });
const receipt = makePdf({ text: 'Receipt', size: [200, 100] });
const withInvoice = (name = 'invoice.pdf') => makeMail({ attachments: [{ name, content: pdf }] });

describe('a mailbox over IMAP', () => {
  const users = Object.fromEntries(
    ['anna', 'bad', 'forms', 'gone', 'new', 'newcomer', 'stopped', 'twins'].map((name) => [
      `${name}@acme.test`,
      'secret',
    ]),
  );
  let server: TestImapServer;
  beforeAll(async () => {
    if (hasImapServer) server = await startImapServer(users, services);
  });
  beforeEach(({ skip }) => skip(!hasImapServer, imapServerMissing));
  afterAll(() => server?.[Symbol.asyncDispose]());

  it('gives the documents of all kinds of mails once, also after its server has counted anew', async () => {
    const anna = 'anna@acme.test';
    const instanceId = 'co_zAnna1234567890';
    const inEuros = makePdf({ text: 'Summe EUR 12,50', size: [200, 120] });
    const head = '---------- Forwarded message ---------\nFrom: Print Shop <print@shop.test>\nDate: Mon, 2 Feb 2026\n';
    await server.append(
      anna,
      'INBOX',
      makeMail(),
      withInvoice(),
      makeMail({ attachments: [{ name: 'Rechnung.PDF', type: 'application/octet-stream', content: inEuros }] }),
      makeMail({ attachments: [{ name: 'logo.png', type: 'image/png', content: 'picture' }] }),
    );
    await server.append(
      anna,
      'Belege.März',
      makeMail({
        attachments: [
          { name: 'invoice-7.pdf', content: pdf },
          { name: 'payment.pdf', content: receipt },
        ],
      }),
      makeMail({ attachments: ['invoice-a.pdf', 'invoice-b.pdf'].map((name) => ({ name, content: pdf })) }),
    );
    await server.append(
      anna,
      'Forwarded',
      makeMail({
        from: 'Ben <ben@acme.test>',
        subject: 'Fwd: Flyers',
        text: `${head}Subject: Flyers\nTo: ben@acme.test\n\nHello`,
        attachments: [{ name: 'invoice-flyers.pdf', content: pdf }],
      }),
      makeMail({ attachments: [{ type: 'message/rfc822', content: withInvoice('invoice-inside.pdf') }] }),
    );
    const moved = withInvoice('invoice-moved.pdf');
    await server.append(anna, 'Archive', moved);
    const config = { ...server.configure(anna), mailboxes: ['INBOX', 'Belege.März', 'Forwarded', 'Archive'] };

    const listing = createEmailProvider(toEmailProviderConfig(config)).pipe(
      Effect.flatMap(({ listMailboxes }) => listMailboxes),
      Effect.scoped,
    );
    const folders = (await runMain(listing)).map(({ path }) => path);
    expect(folders.toSorted()).toEqual(['Archive', 'Belege.März', 'Forwarded', 'INBOX']);

    expect(await collect(instanceId, config)).toMatchObject(found({ new: 8 }));
    expect(await listDocuments(instanceId)).toEqual([
      'invoice Rechnung.PDF of billing@shop.test',
      'invoice invoice-7.pdf of billing@shop.test',
      'invoice invoice-a.pdf of billing@shop.test',
      'invoice invoice-b.pdf of billing@shop.test',
      'invoice invoice-flyers.pdf of print@shop.test',
      'invoice invoice-inside.pdf of billing@shop.test',
      'invoice invoice-moved.pdf of billing@shop.test',
      'invoice invoice.pdf of billing@shop.test',
    ]);
    const { documents } = await loadDocuments(instanceId);
    const named = documents.find(({ metadata }) => metadata?.email?.filename === 'Rechnung.PDF');
    expect(named?.currency).toBe('EUR');

    await server.append(anna, 'INBOX', moved);
    expect(await collect(instanceId, config)).toMatchObject(found({ alreadyExist: 8 }));
    await server.renumber(anna);
    expect(await collect(instanceId, config)).toMatchObject({ result: 'success', counts: { new: 0, failed: 0 } });

    // On another device the same mail may be found in another folder.
    const other = 'co_zOther1234567890';
    await collect(other, { ...config, mailboxes: ['INBOX'] });
    const [id, otherId] = await Promise.all(
      [instanceId, other].map(async (each) => {
        const { documents: all } = await loadDocuments(each);
        return all.find(({ metadata }) => metadata?.email?.filename === 'invoice-moved.pdf')?.documentId;
      }),
    );
    expect([id, otherId]).toEqual([expect.any(String), id]);
  });

  it('finds each PDF once, however the program of the sender has written it', async () => {
    const forms = 'forms@acme.test';
    const instanceId = 'co_zForms1234567890';
    await server.append(forms, 'INBOX', ...mailForms.map(({ mail }) => mail));
    const config = server.configure(forms);
    const count = mailForms.flatMap(({ files }) => files).length;
    const locked = mailForms.filter(({ files }) => files.length === 0);
    const result = await collect(instanceId, config);
    const { documents } = await loadDocuments(instanceId);
    const listed = documents.map(({ metadata }) => `${metadata?.email?.subject}: ${metadata?.email?.filename}`);
    expect(listed.toSorted()).toEqual(
      mailForms.flatMap(({ name, files }) => files.map((file) => `${name}: ${file}`)).toSorted(),
    );
    expect(result).toMatchObject(found({ new: count, failed: locked.length }));
    expect(result.warnings).toEqual(locked.map(({ name }) => expect.stringContaining(name) as string));
    const account = await runMain(MainJazzClient.use((jazz) => jazz.getAccount));
    const changed: unknown[] = [];
    for (const { pdf: file, metadata } of documents) {
      const { name, pdf: sentPdf } = mailForms.find((form) => form.name === metadata?.email?.subject) ?? {};
      const stored = await runMain(loadPdf(file?.$jazz.id ?? '', account));
      if (!sentPdf || !stored || Buffer.compare(stored, sentPdf) !== 0) changed.push(name);
    }
    expect(changed).toEqual([]);
    expect(await collect(instanceId, config)).toMatchObject({ counts: { new: 0 } });
  });

  it('keeps mails apart that a shop has sent in the same second with the same id', async () => {
    const twins = 'twins@acme.test';
    const instanceId = 'co_zSameId1234567890';
    const [first, second, third, late] = [1, 2, 3, 4].map((number) =>
      makeMail({
        head: ['Message-ID: <shop@shop.test>'],
        attachments: [{ name: 'invoice.pdf', content: makePdf({ text: `Invoice ${number}` }) }],
      }),
    );
    if (!first || !second || !third || !late) throw new Error('It needs four mails');
    await server.append(twins, 'INBOX', first, second);
    await server.append(twins, 'Copies', second, third);
    const config = { ...server.configure(twins), mailboxes: ['INBOX', 'Copies'] };
    expect(await collect(instanceId, config)).toMatchObject(found({ new: 3, alreadyExist: 1 }));
    expect(await collect(instanceId, config)).toMatchObject(found({ alreadyExist: 4 }));
    await server.append(twins, 'Copies', late, first);
    // As another device, which has seen none of them.
    await clearMailboxMemory(instanceId);
    expect(await collect(instanceId, config)).toMatchObject(found({ new: 1, alreadyExist: 5 }));
    await server.renumber(twins);
    expect(await collect(instanceId, config)).toMatchObject(found({ alreadyExist: 6 }));
  });

  it('gives what can be read when some of it is broken, and says what is missing', async () => {
    const bad = 'bad@acme.test';
    const instanceId = 'co_zBad1234567890';
    const endless = `<div>${'<p>'.repeat(2_000_000)}`;
    await server.append(
      bad,
      'INBOX',
      withInvoice('invoice-before.pdf'),
      makeMail({
        attachments: [
          { name: 'video.mp4', type: 'video/mp4', content: Buffer.alloc(50_000_000) },
          { name: 'invoice-large.pdf', content: pdf },
        ],
      }),
      makeMail({
        attachments: Array.from({ length: 500 }, (_, index) => ({
          name: `${index}.txt`,
          type: 'text/plain',
          content: 'x',
        })),
      }),
      makeMail({
        text: endless,
        subject: 'Bill '.repeat(100_000),
        attachments: [{ name: 'invoice-endless.pdf', content: pdf }],
      }),
      makeMail({
        head: [`X-Envelope-From: ${'a'.repeat(500_000)}`],
        attachments: [{ name: 'invoice-head.pdf', content: pdf }],
      }),
      withInvoice('invoice-charset.pdf').replace('charset=utf-8', 'charset=klingon'),
      withInvoice('invoice-undated.pdf').replace(/^Date: .*/m, 'Date: Do, 5. Februar'),
      withInvoice('invoice-cut.pdf').slice(0, 900),
      withInvoice('invoice-locked.pdf'),
      withInvoice('invoice-after.pdf'),
    );
    afterFirstDocument(instanceId, () => {
      const file = execFileSync('grep', ['-rl', '--exclude=dovecot*', 'invoice-locked', server.mailFolder(bad)], {
        encoding: 'utf8',
      });
      chmodSync(file.trim(), 0);
    });
    const config = { ...server.configure(bad), mailboxes: ['Nowhere', 'INBOX'] };
    const result = await collect(instanceId, config);
    expect(result).toMatchObject({
      result: 'error',
      error: expect.stringContaining('Nowhere') as string,
      checkAuth: 'success',
      counts: { failed: 1 },
    });
    const { documents } = await loadDocuments(instanceId);
    expect(Math.max(...documents.map(({ metadata }) => metadata?.email?.subject.length ?? 0))).toBe(500);
    const names = (await listDocuments(instanceId)).map((text) => text.split(' ')[1]);
    expect(names).toEqual(
      expect.arrayContaining(
        ['before', 'large', 'endless', 'head', 'charset', 'undated', 'after'].map((name) => `invoice-${name}.pdf`),
      ),
    );
  });

  it('goes on when the connection breaks, and with a new token when the old one has run out meanwhile', async () => {
    const lost = 'anna@acme.test';
    const instanceId = 'co_zLost1234567890';
    await server.append(lost, 'Many', ...Array.from({ length: 12 }, () => withInvoice()));
    const account = services.microsoft.signIn();
    afterFirstDocument(instanceId, async () => {
      services.microsoft.expireAccess();
      await server.interrupt();
    });
    const config = { ...server.configure(lost), type: 'microsoft', mailboxes: ['Many'], ...account };
    expect(await collect(instanceId, config)).toMatchObject(found({ new: 12 }));
    expect(services.microsoft.refreshCount).toBe(1);
    const stored = await runMain(InstanceConfigStore.use((store) => store.get(instanceId, undefined)));
    expect(stored).toMatchObject({ imapPassword: expect.stringMatching('^access-') as string });
    expect(stored?.['imapPassword']).not.toBe(account.imapPassword);

    services.microsoft.revoke();
    expect(await collect(instanceId, { ...config, ...stored, tokenExpiresAt: 0 })).toMatchObject({
      result: 'error',
      error: 'Reauthentication required',
      status: 'needs-auth',
    });
  });

  it('gives the rest of a mail between whose documents a run was stopped', async () => {
    const instanceId = 'co_zStopped1234567890';
    const names = Array.from({ length: 12 }, (_, index) => `invoice-${String(index).padStart(2, '0')}.pdf`);
    await server.append(
      'stopped@acme.test',
      'INBOX',
      makeMail({ attachments: names.map((name) => ({ name, content: pdf })) }),
    );
    const config = server.configure('stopped@acme.test');
    afterFirstDocument(instanceId, () => runMain(stopPlugin(instanceId)));
    expect(await collect(instanceId, config)).toMatchObject({ result: 'cancelled' });
    expect((await listDocuments(instanceId)).length).toBeLessThan(names.length);
    expect(await collect(instanceId, config)).toMatchObject({ result: 'success' });
    expect(await listDocuments(instanceId)).toEqual(names.map((name) => `invoice ${name} of billing@shop.test`));
  });

  it('begins with the first day in the calendar of the user', async () => {
    vi.stubEnv('TZ', 'Europe/Berlin');
    onTestFinished(() => void vi.unstubAllEnvs());
    const dates = ['Wed, 31 Dec 2025 23:30:00 +0100', 'Thu, 01 Jan 2026 00:30:00 +0100'];
    const attachments = [{ name: 'invoice.pdf', content: pdf }];
    await server.append('newcomer@acme.test', 'INBOX', ...dates.map((date) => makeMail({ date, attachments })));
    const config = server.configure('newcomer@acme.test');
    const instanceId = 'co_zNewcomer1234567890';
    const firstDay = new Date(2026, 0, 1);
    expect(await collect(instanceId, config, firstDay)).toMatchObject(found({ new: 1 }));
    const { documents } = await loadDocuments(instanceId);
    expect(documents.map(({ date }) => date && documentDay(date))).toEqual([firstDay]);
  });

  it('does not bring back what was deleted for good, and takes no other mail for it', async () => {
    const gone = 'gone@acme.test';
    const instanceId = 'co_zGone1234567890';
    await server.append(gone, 'INBOX', withInvoice());
    await server.append(gone, 'Bills', withInvoice('invoice-other.pdf'));
    const config = server.configure(gone);
    expect(await collect(instanceId, config)).toMatchObject(found({ new: 1 }));
    const { organization, documents } = await loadDocuments(instanceId);
    const listed = documents.map(toMovedDocument);
    moveAllToTrash(listed, organization);
    deleteAllFromTrash(listed, 'full', organization, organization.permanentlyDeletedDocumentIds);
    expect(await collect(instanceId, config)).toMatchObject(found({ alreadyExist: 1 }));
    await server.renumber(gone);
    expect(await collect(instanceId, config)).toMatchObject(found({ alreadyExist: 1 }));
    // In both, the number of the other mail is the one that the deleted mail had.
    expect(await collect(instanceId, { ...config, mailboxes: ['Bills'] })).toMatchObject(found({ new: 1 }));
    await server.append('new@acme.test', 'INBOX', withInvoice('invoice-elsewhere.pdf'));
    expect(await collect(instanceId, server.configure('new@acme.test'))).toMatchObject(found({ new: 1 }));
  });
});

const sent = (mail: string) => ({ source: mail.replaceAll('\n', '\r\n'), content: undefined as string | undefined });

describe('a mail server on a bad day', () => {
  it('is asked again for the mails whose PDF it has not sent', async () => {
    const instanceId = 'co_zOdd1234567890';
    const [whole, empty, cut, replaced, withoutFile] = Array.from({ length: 5 }, () => sent(withInvoice()));
    if (!whole || !empty || !cut || !replaced || !withoutFile) throw new Error('It needs five mails');
    empty.content = '';
    cut.content = cut.source.slice(0, -100);
    replaced.content = 'Subject: Your order\r\n\r\nThe server could not retrieve this message.';
    withoutFile.source = withoutFile.source.replace(/(base64\r\n\r\n)[^-]*/, '$1');
    const mails = [whole, empty, cut, replaced, withoutFile];
    await using server = await startOddImapServer(...mails);
    expect(await collect(instanceId, server.config)).toMatchObject(found({ new: 1, failed: 3 }));
    for (const mail of mails) mail.content = undefined;
    expect(await collect(instanceId, server.config)).toMatchObject(found({ new: 3, alreadyExist: 1 }));
  });

  it.each(['EXAMINE', 'SEARCH', 'BODYSTRUCTURE', 'BODY.PEEK'])(
    'fails the run soon when it is silent at %s',
    async (command) => {
      vi.spyOn(ServerPatience.prototype, 'limitMs', 'get').mockReturnValue(500);
      onTestFinished(() => void vi.restoreAllMocks());
      await using server = await startOddImapServer(...Array.from({ length: 12 }, () => sent(withInvoice())));
      server.silentAt = command;
      const mailboxes = ['INBOX', 'A', 'B', 'C', 'D'];
      expect(await collect(`co_z${command}1234567890`, { ...server.config, mailboxes })).toMatchObject({
        result: 'error',
        error: expect.stringContaining('The mail server does not answer') as string,
      });
      expect(server.silenceCount).toBeLessThanOrEqual(3);
    },
  );

  it('keeps mails apart that have no id and the same head', async () => {
    const instanceId = 'co_zTwins1234567890';
    const twins = ['a', 'b'].map((name) => sent(withInvoice(`invoice-${name}.pdf`).replace(/^Message-ID.*\n/im, '')));
    await using server = await startOddImapServer(...twins);
    const config = { ...server.config, mailboxes: ['INBOX', 'Copies'] };
    expect(await collect(instanceId, config)).toMatchObject(found({ new: 2, alreadyExist: 2 }));
    expect(await collect(instanceId, config)).toMatchObject(found({ alreadyExist: 4 }));
    expect(await listDocuments(instanceId)).toEqual(
      ['a', 'b'].map((name) => `invoice invoice-${name}.pdf of billing@shop.test`),
    );
  });
});

/** Does something in the middle of a run. */
function afterFirstDocument(instanceId: string, act: () => unknown) {
  const check = (states: PluginRunStates) => {
    if (!states[instanceId]?.documentResult?.new) return;
    pluginStatusBus.off('pluginStatus', check);
    void act();
  };
  pluginStatusBus.on('pluginStatus', check);
}

it('collects a Gmail account, whose token may run out meanwhile, and the receipts behind its links', async () => {
  const instanceId = 'co_zGmail1234567890';
  const { google, gmail, env } = services;
  const addMail = (source: string, ...labelIds: string[]) =>
    gmail.messages.push({ id: (0x18c0_0000 + gmail.messages.length).toString(16), labelIds, source });
  for (let count = 0; count < 6; count++) addMail(withInvoice(), 'INBOX');
  addMail(withInvoice('invoice-elsewhere.pdf'), 'IMPORTANT');
  addMail(makeMail(), 'Label_7');
  addMail(makeMail({ attachments: [{ type: 'application/octet-stream', content: pdf }] }), 'Label_7');
  for (const path of ['invoice/1/12-7', 'receipt/1/12-7', 'receipt/1/expired']) {
    const text = `Your receipt: ${env.PADDLE_PORTAL_URL}/${path}`;
    addMail(makeMail({ from: 'Paddle <help@paddle.test>', text }), 'Label_7');
  }
  addMail(
    makeMail({
      from: 'Paddle <help@paddle.test>',
      text: `Your receipt: ${env.PADDLE_PORTAL_URL}/receipt/2/expired`,
      attachments: [{ name: 'receipt.pdf', content: receipt }],
    }),
    'Label_7',
  );
  const text = `Danke! ${env.SUMUP_RECEIPT_URL}/pos/public/v1/M1/receipt/sale:12-7`;
  addMail(makeMail({ from: 'SumUp <receipts@sumup.test>', text }), 'Label_7');

  const config = {
    type: 'google',
    imapServer: 'x',
    imapPort: '993',
    mailboxes: ['INBOX', 'Invoices'],
    ...google.signIn(),
  };
  const openTab = vi.spyOn(tabs.broker, 'acquireTab');
  afterFirstDocument(instanceId, google.expireAccess);
  expect(await collect(instanceId, config)).toMatchObject(found({ new: 10, failed: 1 }));
  expect(google.refreshCount).toBe(1);
  expect(openTab).toHaveBeenCalled();
  expect(openTab.mock.calls.map(([{ contextId }]) => contextId)).not.toContain(sharedSession);
  const { documents } = await loadDocuments(instanceId);
  const receipts = documents.filter(({ metadata }) => metadata?.email?.browserExtract);
  expect(receipts.map(({ amount, metadata }) => [amount, metadata?.email?.browserExtract?.vendor])).toEqual(
    expect.arrayContaining([
      [24, { name: 'Fontworks', domain: 'https://fontworks.test', vatNumber: 'DE123456789' }],
      [7.4, { name: 'Café Morgenrot', vatNumber: 'DE987654321' }],
    ]),
  );

  const loadConfig = () => runMain(InstanceConfigStore.use((store) => store.get(instanceId, undefined)));
  const refreshToken = String((await loadConfig())?.['refreshToken']);
  // The page that asks for it may be gone before the answer.
  const renewed = await connectRpc().oauth.googleAuthRefresh({ refreshToken, instanceId });
  const stored = await loadConfig();
  expect(stored).toMatchObject({ imapPassword: renewed.access_token, refreshToken: renewed.refresh_token });
  const collectAgain = () => collect(instanceId, { ...config, ...stored });
  const readClock = Date.now;
  vi.spyOn(Date, 'now').mockImplementation(() => readClock() + 600_000);
  onTestFinished(() => void vi.restoreAllMocks());
  expect(await collectAgain()).toMatchObject({ result: 'success', counts: { new: 0, failed: 1 } });
  gmail.beBusy(1500);
  // A receipt that has been gone for ten minutes does not hold up each run, but nobody takes it for collected.
  expect(await collectAgain()).toMatchObject({
    result: 'success',
    counts: { new: 0, failed: 0 },
    warnings: [expect.stringContaining('tried again later')],
  });
  expect(await collect(instanceId, { ...config, ...stored, mailboxes: ['Nowhere', 'INBOX'] })).toMatchObject({
    result: 'error',
    error: expect.stringContaining('Nowhere') as string,
  });
});
