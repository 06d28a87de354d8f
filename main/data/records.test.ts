import { randomBytes } from 'node:crypto';
import { co, Group } from 'jazz-tools';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { BankAccount } from '#main/data/shared/bank-account.ts';
import { BaseDocument, Document, InvoiceDocument, OtherDocument } from '#main/data/shared/document.ts';
import { ExportDestination } from '#main/data/shared/export-destination.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { startTestSync } from '#main/data/test-sync.ts';

let sync: Awaited<ReturnType<typeof startTestSync>>;
beforeAll(async () => {
  sync = await startTestSync();
});
afterAll(() => sync.close());

/** A record as an earlier version has stored it. */
function store(fields: Record<string, unknown>, group = sync.group): string {
  const raw = group.$jazz.raw.createMap(fields as never);
  return raw.id;
}

describe('older records', () => {
  it('completes an organization for its admin, and opens it for a member who may only read', async () => {
    const group = Group.create({ owner: sync.owner.account });
    group.addMember(sync.member.account, 'reader');
    const id = store({ name: 'Old' }, group);
    await sync.owner.account.$jazz.waitForAllCoValuesSync();

    const asReader = await Organization.load(id, { loadAs: sync.member.account });
    expect(asReader).toMatchObject({ $isLoaded: true, name: 'Old' });

    const preferences = { autoProcessLocalImports: true, autoProcessEmailAccepted: true, autoReportIssues: true };
    const organization = await Organization.load(id, { loadAs: sync.owner.account, resolve: { preferences: true } });
    expect(organization).toMatchObject({ preferences });
    const collections = ['invoices', 'unsortedInvoices', 'deletedDocuments', 'vendors', 'customAttributes'] as const;
    expect(collections.filter((field) => organization.$isLoaded && organization.$jazz.has(field))).toEqual(collections);
  });

  it('moves the text of a document and forgets the placeholder of an integration', async () => {
    const id = store({ type: 'invoice', pdfContent: { text: 'Total 5', vatNumbers: ['DE1'] }, instance: 'local' });
    const document = await Document.load(id, { loadAs: sync.owner.account, resolve: { pdfExtracted: true } });
    expect(document).toMatchObject({ pdfExtracted: { text: 'Total 5', vatNumbers: ['DE1'] }, pdfContent: undefined });
    expect(document.$isLoaded && document.$jazz.has('instance')).toBe(false);
  });

  it('adds what bank accounts and destinations lack', async () => {
    const loadAs = sync.owner.account;
    const account = await BankAccount.load(store({ name: 'Giro' }), { loadAs, resolve: { csvMapping: true } });
    expect(account).toMatchObject({ csvMapping: { date: '', amount: '', description: '', counterpartyName: '' } });

    const webhook = await ExportDestination.load(store({ type: 'webhook' }), { loadAs });
    expect(webhook.$isLoaded && webhook.$jazz.has('exports')).toBe(true);
    const folder = await ExportDestination.load(store({ type: 'filesystem' }), { loadAs });
    expect(folder.$isLoaded && folder.$jazz.has('exports')).toBe(false);
  });

  it.each([
    { type: 'receipt', expected: InvoiceDocument },
    { type: 'other', expected: OtherDocument },
    { type: 'pro-forma', expected: BaseDocument },
    { type: undefined, expected: BaseDocument },
  ])('loads a document of type $type', async ({ type, expected }) => {
    const document = await Document.load(store({ type, date: null }), { loadAs: sync.owner.account });
    expect(document).toBeInstanceOf(expected.getCoValueClass());
    expect(document.$isLoaded && document.date).toBeUndefined();
  });
});

it('gives nested plain data to the members of the organization without a group of its own', () => {
  const document = OtherDocument.create(
    { _id: 'a', type: 'other', date: new Date(), provider: 'local', pdfExtracted: { text: 'Total 5' } },
    sync.group,
  );
  expect(document.pdfExtracted?.$jazz.owner.$jazz.id).toBe(sync.group.$jazz.id);
});

it('brings a file to the other member byte for byte', async () => {
  const bytes = randomBytes(5_000_000);
  const file = await co.fileStream().createFromArrayBuffer(bytes.buffer, 'application/pdf', 'invoice.pdf', sync.group);

  const received = await co.fileStream().loadAsBlob(file.$jazz.id, { loadAs: sync.member.account });

  expect(received && Buffer.from(await received.arrayBuffer()).equals(bytes)).toBe(true);
});
