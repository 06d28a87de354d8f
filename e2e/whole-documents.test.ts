/*
 * Checks that documents survive lost connections, quits, kills, a restored server and a full disk.
 * Each test gets a new sync server, a folder for PDFs and a user data folder; every launch within
 * a test uses that same user data folder and so acts as a restart of one device. importDocument
 * puts a PDF into the running program, and receive signs in as another device to see what has
 * really reached the server. The tests with local services read the program's own store through
 * receiveLocally, after the program has quit.
 */
import { execFile } from 'node:child_process';
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { afterEach, beforeEach, test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { openOwnLine } from '#e2e/own-line.ts';
import { createSampleUser, type SampleUser } from '#e2e/sample-user.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { acceptAll, toMovedDocument } from '#main/data/shared/move-documents.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { signIn, startTestSync } from '#main/data/test-sync.ts';
import { makePdf } from '#main/intake/pdf/test-pdf.ts';
import type { ServiceAddresses } from '#main/settings/service-addresses.ts';
import { startSyncServer } from '#services/sync-server.ts';

const run = promisify(execFile);
let sync: Awaited<ReturnType<typeof startTestSync>>;
let documents: string;
let userData: string;
beforeEach(async () => {
  documents = await mkdtemp(path.join(tmpdir(), 'documents-'));
  sync = await startTestSync();
  userData = await mkdtemp(path.join(tmpdir(), 'whole-documents-'));
});
afterEach(async () => {
  // The server ends before the folders go. Removing the user data is tried again a few times, as
  // processes that are just ending can still hold or write files in there.
  await sync.close();
  await rm(documents, { recursive: true });
  await rm(userData, { recursive: true, force: true, maxRetries: 5 });
});

/**
 * The default is worked out at each call, so it is the address of the current test's server. A
 * test can pass another address to lead only the program through a line of its own.
 */
const launch = (syncServer = sync.server.url) => {
  return launchApp({
    userData,
    parameters: ['--enable-cli'],
    env: signInVariables(syncServer, sync.owner.credentials),
  });
};

async function importDocument({ page }: RunningApp, text: string, comment?: number) {
  await page.waitForURL(/#\/org/);
  // The page's address carries the organization: '#/org/abc123/settings' gives 'abc123'. Hence the
  // wait before it, as the page may not have come that far.
  const organizationId = /org\/(\w+)/.exec(page.url())?.[1] ?? '';
  // The text names the file and is also its content, so a test can tell by the text which document
  // has arrived.
  const filepath = path.join(documents, `${text}.pdf`);
  await writeFile(filepath, makePdf({ text, comment }));
  // A refused import rejects here, which the test with the full disk relies on.
  await (await connectAsScript(userData)).app.addLocalInvoice({ filepath, organizationId });
  return organizationId;
}

/** What the program's own services have kept for its user, once it has ended. */
async function receiveLocally(user: SampleUser, organizationId: string): Promise<string[]> {
  // This server works on the folder that the program's services use, so the program has to quit
  // first.
  const server = await startSyncServer({ folder: path.join(userData, 'services') });
  const { QUILLKITE_DEV_ACCOUNT_ID: accountID, QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret } = user;
  const texts = await receive(server.url, { accountID, accountSecret }, organizationId);
  await server.close();
  return texts;
}

/** The texts of the documents whose text and file reach a new device. */
async function receive(
  syncServer = sync.server.url,
  credentials = sync.member.credentials,
  organizationId = sync.organization.$jazz.id,
): Promise<string[]> {
  // A new device has nothing stored, so whatever it loads has come from the server. By default it
  // is the member who signs in, while the program runs as the owner: the documents must reach
  // somebody else.
  const device = await signIn(syncServer, credentials);
  // With 'catch', a document that cannot be loaded stays in the list as not loaded and does not
  // fail the whole organization.
  const organization = await Organization.load(organizationId, {
    loadAs: device.account,
    resolve: { invoices: { $each: { pdf: true, pdfExtracted: true, $onError: 'catch' } } },
  });
  await device.signOut();
  // An organization that has not arrived counts as no documents, so that a poll can ask again.
  if (!organization.$isLoaded) return [];
  // A document counts only once its file is complete enough to give a blob. One that has its file
  // but no extracted text yet appears as an empty string, which keeps it from passing for the
  // expected text.
  return Object.values(organization.invoices).flatMap((document) =>
    document.$isLoaded && document.pdf?.toBlob() ? [document.pdfExtracted?.text.trim() ?? ''] : [],
  );
}

test('what is imported without a connection reaches everybody after a later start', async () => {
  const app = await launch();
  await importDocument(app, 'before'); // the device now has the organization
  const reconnect = await sync.interrupt();
  await importDocument(app, 'away');
  // quit gives back what the program has printed. Without this message it has ended in order, and
  // not because it gave up waiting for the server.
  expect(await app.quit()).not.toContain('Quitting without waiting any longer');

  await using later = await launch();
  // The server is still cut off here, so both documents must come from the device's own disk.
  await expect(later.page.getByRole('option')).toHaveCount(2);
  await reconnect();
  await expect.poll(() => receive()).toEqual(['before', 'away']);
});

const findField = ({ page }: RunningApp, name: string) => page.getByRole('textbox', { name });

async function type(app: RunningApp, note: string, amount: string) {
  await findField(app, 'Add a note').fill(note);
  await findField(app, 'Amount').fill(amount);
}

/**
 * The click needs exactly one document in the list, as a locator that matches several is refused.
 * The amount is compared by its beginning, so 12 and 12.00 both pass for /^12/.
 */
async function expectTyped(app: RunningApp, note: string, amount: RegExp) {
  await app.page.getByRole('option').click();
  await expect(findField(app, 'Add a note')).toHaveValue(note);
  await expect(findField(app, 'Amount')).toHaveValue(amount);
}

test('what was typed last is kept when the program quits or its window is closed, also without a connection', async () => {
  const document = OtherDocument.create(
    { _id: 'first', type: 'other', provider: 'local', date: new Date() },
    sync.group,
  );
  sync.organization.invoices.$jazz.set('first', document);
  const first = await launch();
  await first.page.getByRole('option').click();
  // From here until reconnect, two quits and two further starts happen offline. What the later
  // starts show can only have been kept on the device.
  const reconnect = await sync.interrupt();
  await type(first, 'Paid twice', '12');
  // Nothing waits between typing and quitting: text that is not stored yet must be stored on the
  // way out.
  await first.quit();

  const second = await launch();
  await expectTyped(second, 'Paid twice', /^12/);
  await type(second, 'Paid once', '13');
  // As the window's own button does it.
  await second.page.close({ runBeforeUnload: true });
  // A close that runs the page's unload handlers does not wait for the page to be gone, so the
  // quit comes while the last text may still be on its way to the disk.
  await second.quit();

  await using last = await launch();
  await expectTyped(last, 'Paid once', /^13/);
  await reconnect();
  // This object lives on the test's side of the server, so the number 13 shows that the typed text
  // was sent after the connection came back.
  await expect.poll(() => document.amount).toBe(13);
});

test('documents that are deleted without a connection right before the program quits stay deleted', async () => {
  const { organization, group } = sync;
  const keys = Array.from({ length: 400 }, (_, index) => `local||${index}`);
  const create = (key: string) =>
    OtherDocument.create({ _id: key, type: 'other', provider: 'local', date: new Date() }, group);
  const deleted = keys.map(create);
  for (const document of deleted) organization.invoices.$jazz.set(document._id, document);
  // A kill came between its move and its date.
  const undated = create('undated');
  organization.invoices.$jazz.set('undated', undated);
  organization.deletedDocuments.$jazz.set('undated', undated);
  organization.invoices.$jazz.delete('undated');
  const app = await launch();
  const { page } = app;
  // The documents arrive bit by bit, and Control+A selects those that are there. Both steps are
  // repeated until all 400 are selected; the short timeout keeps one try from using up the time.
  await expect(async () => {
    await page.keyboard.press('Control+a');
    await expect(page.getByText('400 selected')).toBeVisible({ timeout: 1000 });
  }).toPass();
  const reconnect = await sync.interrupt();
  await page.keyboard.press('Control+Backspace');
  // The quit follows the key press at once and without a connection, so the deletion of 400
  // documents must be finished from what the device has stored.
  await app.quit();
  await reconnect();

  await using later = await launch();
  await later.page.waitForURL(/#\/org/);
  // Both sides are sorted, since the order in which the documents were moved does not matter.
  await expect
    .poll(() => organization.deletedDocuments.$jazz.raw.keys().toSorted())
    .toEqual([...keys, 'undated'].toSorted());
  await expect.poll(() => organization.invoices.$jazz.raw.keys()).toEqual([]);
  // Also what no page opens reaches the others.
  await expect.poll(() => deleted.filter(({ deletedAt }) => !deletedAt).length).toBe(0);
  // The undated document is not among those checked above. Its date is awaited only after the page
  // that lists it has been opened.
  await later.page.getByRole('button', { name: 'Recently Deleted' }).click();
  await expect.poll(() => undated.deletedAt).toBeDefined();
});

test('a server restored from an older backup gets the documents again', async () => {
  const app = await launch();
  await importDocument(app, 'before');
  await expect.poll(() => receive()).toEqual(['before']);
  // The backup knows 'before' only. Once it is restored, 'after' exists on the device alone and
  // must be sent a second time, although the server had it already.
  const restore = sync.backUp();
  await importDocument(app, 'after');
  await expect.poll(() => receive()).toHaveLength(2);
  await expect(app.page.getByRole('option')).toHaveCount(2);
  await app.quit();
  await restore();
  await using later = await launch();
  await expect(later.page.getByRole('option')).toHaveCount(2);
  await expect.poll(() => receive()).toHaveLength(2);
});

test('a device that was away does not undo what a colleague has decided meanwhile', async () => {
  const { organization, group } = sync;
  const vendor = Vendor.create(
    {
      name: 'Shop',
      key: 'SHOP',
      detectRules: [{ emailFrom: [{ type: 'is', value: 'a@shop.test' }] }],
      ignoreRules: [],
      acceptanceMode: 'manual_review',
      hasInteracted: true,
      lastInvoiceReceivedAt: new Date(),
    },
    group,
  );
  // Puts a mail of the vendor among the unsorted documents, where it stays for as long as nobody
  // decides about it.
  const addMail = (key: string) => {
    const fields = { _id: key, type: 'other', provider: 'mail', date: new Date(), vendor } as const;
    const mail = OtherDocument.create(fields, group);
    organization.unsortedInvoices.$jazz.set(key, mail);
    return mail;
  };
  organization.vendors.$jazz.push(vendor);
  const accepted = addMail('accepted');
  // Cutting this line takes only the program offline. The colleague's side keeps its connection to
  // the server, which sync.interrupt would not allow.
  const line = await openOwnLine(sync.server.url);
  await using app = await launch(line.url);
  const { page } = app;
  await page.waitForURL(/#\/org/);
  const address = page.url();
  await page.goto(`${address}?unsorted=true`);
  // The device must know the mail before the line is cut, or it would have nothing outdated to act
  // on.
  await expect(page.getByRole('option')).toHaveCount(1);
  await page.goto(`${address}/settings/vendors`);
  const edit = page.getByRole('button', { name: 'Edit' });
  await expect(edit).toBeVisible();

  await line.cut();
  acceptAll([toMovedDocument(accepted)], organization);
  // The colleague's decision has to be on the server before the device comes back with its own.
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  // The device still takes the accepted mail for an unsorted one while its vendor is set to be
  // ignored.
  await edit.click();
  await page.getByRole('dialog').getByText('Ignore', { exact: true }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('cell', { name: 'Ignored' }).first()).toBeVisible();
  await line.reopen();
  // A second mail, added after the change, shows when the device is at work again: once 'ignored'
  // is deleted, the rule has been applied. 'accepted' must not be deleted with it.
  addMail('ignored');
  await expect.poll(() => organization.deletedDocuments.$jazz.raw.keys()).toEqual(['ignored']);
  expect(organization.invoices.$jazz.raw.keys()).toEqual(['accepted']);
});

test('local services that end and come back at another address are found again', async () => {
  const services = path.join(userData, 'services');
  const user = await createSampleUser(services);
  await using app = await launchApp({ userData, parameters: ['--enable-cli'], env: user });
  const findAddress = async () => {
    const { syncServer } = JSON.parse(
      await readFile(path.join(services, 'addresses.json'), 'utf8'),
    ) as ServiceAddresses;
    return syncServer;
  };
  // Kept for comparison: the file is read anew at each call, so a different address means that the
  // services have started again.
  const address = await findAddress();
  const { stdout } = await run('ps', ['-axo', 'pid=,args=']);
  // The process is found by its last argument, the services folder of this test, so services of
  // other programs are left alone.
  const line = stdout.split('\n').find((each) => each.endsWith(services));
  await writeFile(path.join(services, 'sync-port.json'), '0'); // any that is free
  // The number at the start of the line is the process id; parseInt skips the blanks before it and
  // stops after it. If no line was found, NaN makes kill throw, so nothing else is hit. The port
  // file is written first because the new process needs it when it starts.
  process.kill(Number.parseInt(line ?? '', 10), 'SIGKILL');
  await expect.poll(findAddress).not.toBe(address);

  const organizationId = await importDocument(app, 'moved');
  await expect(app.page.getByRole('option')).toHaveCount(1);
  await app.quit();
  expect(await receiveLocally(user, organizationId)).toEqual(['moved']);
});

// Only the system's administrator may make a disk.
test.runIf(process.getuid?.() === 0)(
  'a full disk refuses documents with its reason, and takes them later',
  async () => {
    // A small disk in memory lies over the user data folder. The PDFs to import are written to the
    // other folder, so they can still be made when this disk is full.
    await run('mount', ['-t', 'tmpfs', '-o', 'size=150m', 'tmpfs', userData]);
    const filler = path.join(userData, 'filler');
    try {
      const user = await createSampleUser(path.join(userData, 'services'));
      await using app = await launchApp({ userData, parameters: ['--enable-cli'], env: user });
      const organizationId = await importDocument(app, 'before');
      // While the page starts, it goes on with what is being imported: it would take the refused file once more.
      await expect(app.page.getByRole('option')).toHaveCount(1);
      // Without a count, dd writes until it fails for lack of space; that failure is the aim and
      // is therefore swallowed.
      await run('dd', ['if=/dev/zero', `of=${filler}`, 'bs=4k']).catch(() => undefined); // until nothing fits any more

      // More than all else in there could make room for, as the browser deletes files at any time.
      await expect(importDocument(app, 'full', 10_000_000)).rejects.toThrow('There is no space left on the disk');
      await rm(filler);
      await importDocument(app, 'after');
      // The services had to start again; until then it lies beside them.
      await expect.poll(() => readdir(path.join(userData, 'unsent-changes'))).toEqual([]);
      await app.quit();
      // The refused document has left no trace, and those before and after it are whole.
      expect(await receiveLocally(user, organizationId)).toEqual(['before', 'after']);
    } finally {
      // Detaches the disk even if a process still has files open there. It must happen in any
      // case, as afterEach cannot remove a folder that is a mount point.
      await run('umount', ['-l', userData]);
    }
  },
);
