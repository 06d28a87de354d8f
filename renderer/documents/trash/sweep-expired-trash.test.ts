import { Group } from 'jazz-tools';
import { createJazzTestAccount } from 'jazz-tools/testing';
import { expect, it } from 'vitest';
import { AppAccount } from '#main/data/shared/account.ts';
import { summarizeDocument } from '#main/data/shared/document-summary.ts';
import { OtherDocument } from '#main/data/shared/document.ts';
import { createOrganization } from '#main/data/shared/organization.ts';
import { sweepExpiredTrash } from '#renderer/documents/trash/sweep-expired-trash.ts';

it('leaves expired documents in the trash as long as the server has not told how they are now', async () => {
  const account = await createJazzTestAccount({ AccountSchema: AppAccount, isCurrentActiveAccount: true });
  const group = Group.create({ owner: account });
  const organization = createOrganization({ name: 'Acme' }, group);
  const fields = { _id: 'old', type: 'other', provider: 'local', date: new Date(), deletedAt: new Date(0) } as const;
  const document = OtherDocument.create(fields, group);
  const { deletedDocuments } = await organization.$jazz.ensureLoaded({ resolve: { deletedDocuments: true } });
  deletedDocuments.$jazz.set('old', document);

  const leaving = new AbortController();
  const sweeping = sweepExpiredTrash(organization.$jazz.id, [summarizeDocument(document, {})], leaving.signal);
  setTimeout(() => leaving.abort());
  await sweeping;
  expect(deletedDocuments.$jazz.has('old')).toBe(true);
});
