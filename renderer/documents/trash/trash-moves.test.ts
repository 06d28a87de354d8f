import { os } from '@orpc/server';
import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it } from 'vitest';
import { z } from 'zod';
import { AppAccount } from '#main/data/shared/account.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { loadDocumentCollections } from '#main/data/shared/load-documents.ts';
import { toMovedDocument } from '#main/data/shared/move-documents.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import { finishMoves, moveDocuments } from '#renderer/documents/trash/trash-moves.ts';

/** As the main process remembers them. */
const begun = new Map<string, object>();
const change = os.input(z.custom<{ id: string }>());
answerCalls({
  app: {
    beginChange: change.handler(({ input }) => void begun.set(input.id, input)),
    endChange: change.handler(({ input }) => void begun.delete(input.id)),
    begunChanges: os.handler(() => [...begun.values()]),
  },
});

async function addDocuments(count: number) {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const group = Group.create({ owner: account });
  const organization = await loadDocumentCollections(createOrganization({ name: 'Acme' }, group).$jazz.id);
  if (!organization) throw new Error('unreachable');
  const documents = Array.from({ length: count }, (_, index) => {
    const document = OtherDocument.create(
      { _id: `${index}`, type: 'other', provider: 'local', date: new Date() },
      group,
    );
    organization.invoices.$jazz.set(document._id, document);
    return document;
  });
  return { accountID: account.$jazz.id, organization, documents };
}

it('goes on with a deletion that a kill has cut off, but for what somebody has restored since', async () => {
  const { accountID, organization, documents } = await addDocuments(3);
  const { invoices, deletedDocuments } = organization;
  const begunAt = Date.now();
  const move = { accountID, organizationId: organization.$jazz.id, begunAt, documents: documents.map(toMovedDocument) };
  begun.set('killed', { ...move, id: 'killed', move: 'trash' });
  const [arrived, restored] = documents;
  if (!arrived || !restored) throw new Error('unreachable');
  await expect.poll(() => Date.now()).toBeGreaterThan(begunAt);
  deletedDocuments.$jazz.set(arrived._id, arrived);
  invoices.$jazz.set(restored._id, restored);

  await finishMoves(accountID);
  expect(Object.keys(deletedDocuments).toSorted()).toEqual(['0', '2']);
  expect(documents.map(({ deletedAt }) => deletedAt !== undefined)).toEqual([true, false, true]);
  expect(begun.size).toBe(0);
});

it('brings mail of an ignored vendor back for good', async () => {
  const { organization, documents } = await addDocuments(1);
  const [document] = documents;
  const fields = { name: 'Acme', key: 'ACME', domain: undefined, aliases: [], detectRules: [], ignoreRules: [] };
  const vendor = Vendor.create(
    { ...fields, acceptanceMode: 'ignored', hasInteracted: true, lastInvoiceReceivedAt: new Date() },
    organization.$jazz.owner,
  );
  document?.$jazz.applyDiff({ provider: 'mail', vendor });
  const moved = documents.map(toMovedDocument);
  await moveDocuments('trash', moved, organization);
  await moveDocuments('restore', moved, organization);
  expect(organization.unsortedInvoices.$jazz.has('0')).toBe(true);
  expect(vendor.acceptanceMode).toBe('manual_review');
});

it('remembers a move of many documents for as long as it takes', async () => {
  const { accountID, organization, documents } = await addDocuments(501);
  const moving = moveDocuments('trash', documents.map(toMovedDocument), organization);
  await expect.poll(() => organization.deletedDocuments.$jazz.has('500')).toBe(true);
  expect(begun.size).toBe(1);
  // The page may open another organization meanwhile.
  await finishMoves(accountID);
  expect(begun.size).toBe(1);
  await moving;
  expect(begun.size).toBe(0);
});
