import { expect, it, vi } from 'vitest';
import { OtherDocument } from '#main/data/shared/document.ts';
import { findGoneRecords } from '#main/data/shared/find-gone-records.ts';
import { startTestSync } from '#main/data/test-sync.ts';

it('takes a record for gone only when the server says so, and not for want of a connection', async () => {
  const sync = await startTestSync();
  const { account } = sync.member;
  const fields = { _id: 'a', type: 'other', date: new Date(), provider: 'mail' } as const;
  const [there, unread] = [fields, fields].map((each) => OtherDocument.create(each, sync.group).$jazz.id);
  await sync.owner.account.$jazz.waitForAllCoValuesSync();
  await OtherDocument.load(there ?? '', { loadAs: account });
  const ids = [there, unread, 'co_zGoneForEverybody'].map(String);
  const ask = () => findGoneRecords(account.$jazz.localNode, ids, AbortSignal.timeout(5000));

  const reconnect = await sync.interrupt();
  await vi.waitFor(async () => expect(await ask()).toBeUndefined(), 60_000);
  await reconnect();
  await vi.waitFor(async () => expect(await ask()).toEqual(new Set(['co_zGoneForEverybody'])), 60_000);
  await sync.close();
});
