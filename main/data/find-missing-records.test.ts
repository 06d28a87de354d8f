import { co } from 'jazz-tools';
import { expect, it } from 'vitest';
import { findMissingRecords } from '#main/data/find-missing-records.ts';
import { startTestSync } from '#main/data/test-sync.ts';

it('tells which records and files nobody can load, also files that broke off', async () => {
  const sync = await startTestSync();
  const createFile = (pieces: number, isWhole: boolean) => {
    const file = co.fileStream().create({ owner: sync.group });
    file.start({ mimeType: 'application/pdf' });
    for (let piece = 0; piece < pieces; piece++) file.push(new Uint8Array(100_000));
    if (isWhole) file.end();
    return file.$jazz.id;
  };
  const there = [createFile(1, true), createFile(12, true), sync.organization.$jazz.id];
  const missing = [createFile(0, false), createFile(1, false), createFile(12, false), 'co_zNobodyHasThisRecord'];
  await sync.owner.account.$jazz.waitForAllCoValuesSync();

  const answers = await findMissingRecords(sync.server.url, [...there, ...missing]);
  expect(Object.fromEntries(answers)).toEqual(
    Object.fromEntries([...there.map((id) => [id, false]), ...missing.map((id) => [id, true])]),
  );
  await sync.close();
  expect((await findMissingRecords(sync.server.url, missing)).size).toBe(0);
});
