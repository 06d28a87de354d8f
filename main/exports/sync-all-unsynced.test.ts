import { mkdir, mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { unzipSync } from 'fflate';
import type { Account } from 'jazz-tools';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { referencedId } from '#main/data/referenced-id.ts';
import {
  EmailDestination,
  ExportStatus,
  ExportStatusMap,
  FilesystemDestination,
  LexwareDestination,
  WebhookDestination,
} from '#main/data/shared/export-destination.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { finishSends } from '#main/exports/finish-sends.ts';
import { isDestinationGone } from '#main/exports/sync-all-unsynced.ts';
import { startTestExport } from '#main/exports/test-export.ts';
import { longestSendMs } from '#main/exports/unfinished-exports.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { getServiceAddresses, setServiceAddresses } from '#main/settings/service-addresses.ts';
import { startExportServices } from '#services/export-services/start-export-services.ts';

let test: Awaited<ReturnType<typeof startTestExport>>;
let folder: string;
beforeAll(async () => {
  test = await startTestExport();
  folder = await mkdtemp(path.join(tmpdir(), 'quillkite-folder-'));
  const first = await test.addInvoice('INV-1');
  // Another program has stored no number there. No destination may stumble over it.
  first.$jazz.raw.set('amount', '12,50');
  await test.addInvoice('INV-2');
  await test.addInvoice('INV-1', { _id: 'other||INV-1' }, 'PDF of another');
});
afterAll(async () => {
  await test.close();
  await rm(folder, { recursive: true });
});

it('writes what is due, and nothing twice', async () => {
  const { organizationId, organization, rpc } = test;
  const destinationId = test.addDestination(
    FilesystemDestination.create({ type: 'filesystem', enabled: true, directoryPath: folder }, test.group),
  );
  // The second call waits for the first and finds nothing left to do.
  const results = await Promise.all([1, 2].map(() => rpc.exports.syncAllUnsynced({ organizationId, destinationId })));
  expect(results).toMatchObject([
    { success: 3, failed: 0, firstTimeExportCount: 3 },
    { success: 0, alreadyCompleted: 3 },
  ]);
  const vendorFolder = path.join(folder, 'Unknown Vendor');
  const readFiles = async () => {
    const names = await readdir(vendorFolder);
    const texts = names.map(async (name) => [name, await readFile(path.join(vendorFolder, name), 'utf8')] as const);
    return Object.fromEntries(await Promise.all(texts));
  };
  const written = await readFiles();
  expect(Object.keys(written)).toEqual(['INV-1 (2).pdf', 'INV-1.pdf', 'INV-2.pdf']);
  expect(Object.values(written).toSorted()).toEqual(['PDF of INV-1', 'PDF of INV-2', 'PDF of another']);

  // Another document of the same name has a file of its own, and keeps it when it is sent again.
  const invoiceIds = [referencedId(organization.invoices, 'other||INV-1') ?? ''];
  const again = await rpc.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds });
  expect(again).toMatchObject({ success: 1 });
  expect(await readFiles()).toEqual(written);
});

it('replaces no file that it finds in a folder, and lets two destinations share one', async () => {
  const { organizationId, rpc, group } = test;
  const directoryPath = path.join(folder, 'by year');
  await mkdir(directoryPath);
  await writeFile(path.join(directoryPath, '2024.pdf'), 'somebody else has made this');
  const pattern = { patternMode: 'custom', filePattern: '{{year}}' } as const;
  await Promise.all(
    [1, 2].map(() => {
      const fields = { type: 'filesystem', enabled: true, directoryPath, ...pattern } as const;
      const destinationId = test.addDestination(FilesystemDestination.create(fields, group));
      return rpc.exports.syncAllUnsynced({ organizationId, destinationId });
    }),
  );
  const names = await readdir(directoryPath);
  const texts = await Promise.all(names.map((name) => readFile(path.join(directoryPath, name), 'utf8')));
  const documents = ['PDF of INV-1', 'PDF of INV-2', 'PDF of another'];
  expect(texts.toSorted()).toEqual([...documents, 'somebody else has made this']);
});

it('gives documents of the same content and name a file each, whoever writes them', async () => {
  const { organizationId, rpc, group, member } = test;
  const directoryPath = path.join(folder, 'twins');
  await mkdir(directoryPath);
  const twins = await Promise.all(
    ['one', 'two', 'three'].map((id) => test.addInvoice('INV-twin', { _id: `twin||${id}` }, 'PDF of a twin')),
  );
  const pattern = { patternMode: 'custom', filePattern: '{{invoiceId}}' } as const;
  const exports = ExportStatusMap.create({}, group);
  const fields = { type: 'filesystem', enabled: true, directoryPath, ...pattern } as const;
  const first = test.addDestination(FilesystemDestination.create({ ...fields, exports }, group));
  const second = test.addDestination(FilesystemDestination.create(fields, group));
  await exports.$jazz.waitForSync();
  const statuses = await ExportStatusMap.load(exports.$jazz.id, { loadAs: member.account });
  if (!statuses.$isLoaded) throw new Error('unreachable');
  const send = (destinationId: string, place: number) => {
    const invoiceIds = [twins[place]?.$jazz.id ?? ''];
    return rpc.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds });
  };

  // A colleague has just written the first one, and says so when the second is on its way.
  const file = path.join(directoryPath, 'INV-twin.pdf');
  await writeFile(file, 'PDF of a twin');
  const sending = send(first, 1);
  const outcome = { status: 'completed', timestamp: new Date(), webhookResponse: file } as const;
  statuses.$jazz.set(twins[0]?.$jazz.id ?? '', ExportStatus.create(outcome, statuses.$jazz.owner));
  expect(await sending).toMatchObject({ success: 1 });
  expect(await send(second, 2)).toMatchObject({ success: 1 });
  expect(await send(second, 0)).toMatchObject({ success: 1 });

  expect(await readdir(directoryPath)).toEqual(['INV-twin (2).pdf', 'INV-twin (3).pdf', 'INV-twin.pdf']);
  for (const { _id } of twins) test.organization.invoices.$jazz.delete(_id);
});

it('mails all documents at once, or tells each why not', async () => {
  const { organizationId, rpc } = test;
  const services = await startExportServices();
  setServiceAddresses(Promise.resolve({ ...(await getServiceAddresses()), webApi: services.url }));
  const destinationId = test.addDestination(
    EmailDestination.create(
      { type: 'email', enabled: true, recipientEmail: 'books@example.com', sendAllDocumentsInSingleEmail: true },
      test.group,
    ),
  );
  const sync = () => rpc.exports.syncAllUnsynced({ organizationId, destinationId });
  services.answerNext('/email', () => Response.json({ success: false, error: 'The mailbox is full' }));
  const { results } = await sync();
  expect(results.map(({ error }) => error)).toEqual([
    'The mailbox is full',
    'The mailbox is full',
    'The mailbox is full',
  ]);

  let mail: FormData | undefined;
  services.answerNext('/email', async (request) => {
    mail = await request.formData();
    return Response.json({ success: true, messageId: 'mail-1' });
  });
  expect(await sync()).toMatchObject({ success: 3 });
  expect(JSON.parse(mail?.get('params') as string)).toMatchObject({ subject: 'Quillkite export (3 documents)' });
  const zip = new Uint8Array(await new Response(mail?.get('attachmentBlob')).arrayBuffer());
  const names = ['invoice-unknown-vendor-1-2.pdf', 'invoice-unknown-vendor-1.pdf', 'invoice-unknown-vendor-2.pdf'];
  expect(Object.keys(unzipSync(zip)).toSorted()).toEqual(names);
  services.close();
});

it('asks a service for what an attempt without an answer may have left there', async () => {
  const { organizationId, rpc, group, organization } = test;
  const services = await startExportServices();
  process.env.QUILLKITE_EXPORT_SERVICES_URL = services.url;
  const destinationId = test.addDestination(
    LexwareDestination.create({ type: 'lexware', enabled: true, apiKey: 'key' }, group),
  );
  const invoiceIds = [referencedId(organization.invoices, 'instance||INV-1') ?? ''];
  services.answerNext('/vouchers', () => new Response('Bad gateway', { status: 502 }));
  const sync = () => rpc.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds });
  expect(await sync()).toMatchObject({ failed: 1 });

  const earlier = { id: 'earlier', voucherDate: '2024-03-05T00:00:00.000+01:00' };
  services.answerNext('/voucherlist', () => Response.json({ content: [earlier] }));
  services.answerNext('/vouchers/earlier', () => Response.json({ files: ['file'] }));
  expect(await sync()).toMatchObject({ success: 1 });
  expect(services.received).toEqual([]);
  services.close();
});

it('leaves to another member what that one sends at the same time', async () => {
  const { organizationId, rpc, group, member, organization } = test;
  const services = await startExportServices();
  const destinationId = test.addDestination(
    WebhookDestination.create({ type: 'webhook', enabled: true, url: `${services.url}/webhook` }, group),
  );
  let theirs: { id: string; entry: ExportStatus } | undefined;
  services.answerNext('/webhook', async () => {
    const loadAs = member.account;
    const destination = await WebhookDestination.load(destinationId, { loadAs, resolve: { exports: true } });
    if (!destination.$isLoaded || !destination.exports) throw new Error('unreachable');
    const { $jazz } = destination.exports;
    const { invoices } = organization;
    const others = invoices.$jazz.raw.keys().flatMap((key) => referencedId(invoices, key) ?? []);
    for (const [index, id] of others.filter((candidate) => !$jazz.has(candidate)).entries()) {
      const status = index === 0 ? 'completed' : 'in-progress';
      const entry = ExportStatus.create({ status, timestamp: new Date() }, $jazz.owner);
      $jazz.set(id, entry);
      theirs = { id, entry };
    }
    await loadAs.$jazz.waitForAllCoValuesSync();
    return new Response('taken');
  });
  const result = await rpc.exports.syncAllUnsynced({ organizationId, destinationId });
  expect(result).toMatchObject({ success: 1, failed: 0, alreadyCompleted: 2 });
  // Whoever has chosen it hears in the end that it is there.
  const chosen = rpc.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds: [theirs?.id ?? ''] });
  setTimeout(() => theirs?.entry.$jazz.set('status', 'completed'), 500);
  expect(await chosen).toMatchObject({ success: 1, failed: 0 });
  expect(services.received).toEqual([]);
  services.close();
});

/** A destination, and the status of one document there as another member has it. */
async function shareStatus() {
  const { organizationId, group, member, organization } = test;
  const services = await startExportServices();
  const webhook = WebhookDestination.create({ type: 'webhook', enabled: true, url: `${services.url}/webhook` }, group);
  const exports = ExportStatusMap.create({}, group);
  webhook.$jazz.set('exports', exports);
  const ids = { organizationId, destinationId: test.addDestination(webhook) };
  const id = referencedId(organization.invoices, 'instance||INV-1') ?? '';
  const entry = ExportStatus.create({ status: 'pending', timestamp: new Date() }, group);
  exports.$jazz.set(id, entry);
  await entry.$jazz.waitForSync();
  const theirs = await ExportStatus.load(entry.$jazz.id, { loadAs: member.account });
  if (!theirs.$isLoaded) throw new Error('unreachable');
  return { services, ids, id, theirs };
}

it('sends what another member has given way with at the same moment', async () => {
  const { services, ids, theirs } = await shareStatus();
  theirs.$jazz.set('isSending', true);
  await theirs.$jazz.waitForSync();
  services.answerNext('/webhook', () => new Response('Thank you'));
  services.answerNext('/webhook', async () => {
    // By now we have given way, and they have done so as well.
    theirs.$jazz.set('isSending', false);
    return new Response('Thank you');
  });
  expect(await test.rpc.exports.syncAllUnsynced(ids)).toMatchObject({ success: 3, alreadyCompleted: 0 });
  expect(services.received).toHaveLength(1);
  services.close();
});

it('waits no longer than usual for a member whose clock is ahead', async () => {
  const { services, ids, id, theirs } = await shareStatus();
  const { rpc, member } = test;
  const theirClock = vi.spyOn(member.account.$jazz.localNode, 'stampNow').mockReturnValue(Date.now() + 7_200_000);
  theirs.$jazz.set('isSending', true);
  await theirs.$jazz.waitForSync();
  expect(await rpc.exports.syncAllUnsynced(ids)).toMatchObject({ success: 2, alreadyCompleted: 1 });

  const now = performance.now.bind(performance);
  const later = vi.spyOn(performance, 'now').mockImplementation(() => now() + longestSendMs);
  expect(await rpc.exports.syncAllUnsynced(ids)).toMatchObject({ success: 1, alreadyCompleted: 2 });
  later.mockRestore();
  theirs.$jazz.set('isSending', false);
  theirs.$jazz.set('status', 'completed');
  await theirs.$jazz.waitForSync();
  theirClock.mockRestore();
  // It goes again when the user wants that.
  expect(await rpc.exports.syncAllUnsynced({ ...ids, invoiceIds: [id] })).toMatchObject({ success: 1 });
  expect(services.received).toHaveLength(4);
  services.close();
});

it('sends no document that went to the trash or changed its kind meanwhile', async () => {
  const { organizationId, rpc, group, organization } = test;
  const { invoices, deletedDocuments } = organization;
  const services = await startExportServices();
  const url = `${services.url}/webhook`;
  const destinationId = test.addDestination(WebhookDestination.create({ type: 'webhook', enabled: true, url }, group));
  const documents = Object.values(invoices).filter((document) => document.$isLoaded);
  const undo: (() => void)[] = [];
  services.answerNext('/webhook', async (request) => {
    const { id: sent } = (await request.json()) as { id: string };
    const [trashed, changed] = documents.filter(({ _id }) => _id !== sent);
    if (!trashed || !changed) throw new Error('unreachable');
    deletedDocuments.$jazz.set(trashed._id, trashed);
    invoices.$jazz.delete(trashed._id);
    changed.$jazz.raw.set('type', 'other');
    undo.push(
      () => invoices.$jazz.set(trashed._id, trashed),
      () => deletedDocuments.$jazz.delete(trashed._id),
      () => changed.$jazz.raw.set('type', 'invoice'),
    );
    return new Response('Thank you');
  });
  expect(await rpc.exports.syncAllUnsynced({ organizationId, destinationId })).toMatchObject({ synced: 1, success: 1 });
  expect(services.received).toEqual([]);
  for (const each of undo) each();
  services.close();
});

it('leaves it to the user whether a document goes again whose sending was cut off', async () => {
  const { organizationId, rpc, group, organization } = test;
  const services = await startExportServices();
  const url = `${services.url}/webhook`;
  const webhook = WebhookDestination.create({ type: 'webhook', enabled: true, url }, group);
  const destinationId = test.addDestination(webhook);
  const cutOff = referencedId(organization.invoices, 'instance||INV-1') ?? '';
  const entry = ExportStatus.create({ status: 'in-progress', timestamp: new Date() }, group);
  webhook.$jazz.set('exports', ExportStatusMap.create({ [cutOff]: entry }, group));
  const ids = { organizationId, destinationId };
  const error = 'Sending was cut off. Look whether the document is there before you send it again.';
  for (const success of [2, 0]) {
    const result = await rpc.exports.syncAllUnsynced(ids);
    expect(result).toMatchObject({ success, failed: 1 });
    expect(result.results).toContainEqual({ invoiceId: cutOff, success: false, error });
  }
  expect(entry).toMatchObject({ status: 'failed', mayHaveArrived: true, errorMessage: error });
  expect(await rpc.exports.syncAllUnsynced({ ...ids, invoiceIds: [cutOff] })).toMatchObject({ success: 1 });
  expect(services.received).toHaveLength(3);
  services.close();
});

it('gives up a sync that was cut off only when its destination was deleted', async () => {
  const { organizationId, organization, group } = test;
  const add = () =>
    test.addDestination(
      WebhookDestination.create({ type: 'webhook', enabled: false, url: 'http://127.0.0.1:1' }, group),
    );
  const [deleted, disabled] = [add(), add()];
  const { exportDestinations } = organization;
  if (exportDestinations?.$isLoaded) exportDestinations.$jazz.remove(({ $jazz }) => $jazz.id === deleted);
  const areGone = [deleted, disabled, 'co_zNotArrived'].map((destinationId) =>
    runMain(isDestinationGone({ organizationId, destinationId, session: '' })),
  );
  expect(await Promise.all(areGone)).toEqual([true, false, false]);
});

it('writes to a folder without a connection what is on this device', async () => {
  const { organizationId, rpc, group } = test;
  const directoryPath = path.join(folder, 'offline');
  await mkdir(directoryPath);
  const fields = { type: 'filesystem', enabled: true, directoryPath } as const;
  const destinationId = test.addDestination(FilesystemDestination.create(fields, group));
  const reconnect = await test.interrupt();
  const here = await test.addInvoice('INV-offline');
  const elsewhere = await test.addInvoice('INV-elsewhere');
  elsewhere.$jazz.raw.set('pdf', 'co_zNobodyHasThisRecord');
  const invoiceIds = [here, elsewhere].map(({ $jazz }) => $jazz.id);
  const result = await rpc.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds });
  expect(result).toMatchObject({ success: 1, failed: 1 });
  expect(result.results).toContainEqual({ invoiceId: here.$jazz.id, success: true });
  await reconnect();
  for (const { _id } of [here, elsewhere]) test.organization.invoices.$jazz.delete(_id);
  await here.$jazz.waitForSync();
});

it.each([
  { name: 'switched off', error: 'Destination is disabled' },
  { name: 'deleted', error: 'Destination not found' },
])('sends nothing more to a destination that is $name meanwhile', async ({ name, error }) => {
  const { organizationId, rpc, group, member } = test;
  const services = await startExportServices();
  const destinationId = test.addDestination(
    WebhookDestination.create({ type: 'webhook', enabled: true, url: `${services.url}/webhook` }, group),
  );
  services.answerNext('/webhook', async () => {
    const loadAs = member.account;
    const resolve = { exportDestinations: { $each: true } } as const;
    const organization = await Organization.load(organizationId, { loadAs, resolve });
    const destinations = organization.$isLoaded ? organization.exportDestinations : undefined;
    if (name === 'deleted') destinations?.$jazz.remove(({ $jazz }) => $jazz.id === destinationId);
    else destinations?.find(({ $jazz }) => $jazz.id === destinationId)?.$jazz.applyDiff({ enabled: false });
    await loadAs.$jazz.waitForAllCoValuesSync();
    return new Response('Thank you');
  });
  expect(await rpc.exports.syncAllUnsynced({ organizationId, destinationId })).toMatchObject({ success: 1, error });
  expect(services.received).toEqual([]);
  services.close();
});

it.each([
  { rule: 'startDate', value: 'tomorrow' },
  { rule: 'documentTypes', value: ['invoice', 5] },
  { rule: 'manualOnly', value: 'yes' },
])('sends only what the user sends while the $rule of a destination cannot be read', async ({ rule, value }) => {
  const { organizationId, organization, rpc, group } = test;
  const fields = { type: 'filesystem', enabled: true, directoryPath: folder } as const;
  const destination = FilesystemDestination.create(fields, group);
  destination.$jazz.raw.set(rule, value);
  const destinationId = test.addDestination(destination);
  const byItself = await rpc.exports.syncAllUnsynced({ organizationId, destinationId });
  expect(byItself).toMatchObject({ total: 0, error: 'Some settings of the destination cannot be read' });
  const invoiceIds = [referencedId(organization.invoices, 'other||INV-1') ?? ''];
  expect(await rpc.exports.syncAllUnsynced({ organizationId, destinationId, invoiceIds })).toMatchObject({
    success: 1,
  });
});

it('lets a document that is on its way arrive before the program ends, and sends no other', async () => {
  const services = await startExportServices();
  let finished: Promise<unknown> | undefined;
  services.answerNext('/webhook', () => {
    finished = runMain(finishSends);
    return new Response('Thank you');
  });
  const webhook = WebhookDestination.create(
    { type: 'webhook', enabled: true, url: `${services.url}/webhook` },
    test.group,
  );
  const destinationId = test.addDestination(webhook);
  const sync = test.rpc.exports.syncAllUnsynced({ organizationId: test.organizationId, destinationId });
  await Promise.allSettled([sync]);
  await finished;
  const statuses = webhook.exports?.$isLoaded ? Object.values(webhook.exports) : [];
  expect(statuses.map((entry) => entry.$isLoaded && entry.status)).toEqual(['completed']);
  expect(services.received).toEqual([]);
  services.close();
});

it('sends nothing for members who may only read: the next time would send it again', async () => {
  const { organizationId, rpc, group, member, organization } = test;
  const destinationId = test.addDestination(
    WebhookDestination.create({ type: 'webhook', enabled: true, url: 'http://127.0.0.1:1' }, group),
  );
  group.addMember(member.account, 'reader');
  await (organization.$jazz.loadedAs as Account).$jazz.waitForAllCoValuesSync();
  await rpc.exports.setJazzCredentials(member.credentials);
  const error = 'You can only read this organization';
  expect(await rpc.exports.syncAllUnsynced({ organizationId, destinationId })).toMatchObject({ error, synced: 0 });
});
