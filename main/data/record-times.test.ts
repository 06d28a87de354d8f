import { afterEach, expect, it, vi } from 'vitest';
import { OtherDocument } from '#main/data/shared/document.ts';
import { loadDocumentCollections } from '#main/data/shared/load-documents.ts';
import { moveAllToTrash, toMovedDocument } from '#main/data/shared/move-documents.ts';
import { startTestSync } from '#main/data/test-sync.ts';

const yearMs = 365 * 86_400_000;

afterEach(() => vi.useRealTimers());

it('keeps what is done on a computer whose clock is a year behind', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + yearMs });
  const sync = await startTestSync();
  const fields = { type: 'other', provider: 'local', date: new Date() } as const;
  const first = OtherDocument.create({ ...fields, _id: 'first', note: 'before' }, sync.group);
  sync.organization.invoices.$jazz.set('first', first);
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  vi.useRealTimers();

  const { account } = sync.member;
  const organization = await loadDocumentCollections(sync.organization.$jazz.id, { loadAs: account });
  const document = await OtherDocument.load(first.$jazz.id, { loadAs: account });
  if (!organization || !document.$isLoaded) throw new Error('The organization has not loaded');
  document.$jazz.set('note', 'after');
  moveAllToTrash([toMovedDocument(document)], organization);
  organization.invoices.$jazz.set(
    'second',
    OtherDocument.create({ ...fields, _id: 'second' }, organization.$jazz.owner),
  );

  await expect.poll(() => first.note).toBe('after');
  await expect.poll(() => sync.organization.deletedDocuments.$jazz.raw.keys()).toEqual(['first']);
  await expect.poll(() => sync.organization.invoices.$jazz.raw.keys()).toEqual(['second']);
  await sync.close();
});
