import { mkdtemp, readdir, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { loadFirstRecords } from '#services/first-records.ts';
import { startSyncServer } from '#services/sync-server.ts';

let folder: string;
beforeEach(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'sync-server-'));
});
afterEach(() => rm(folder, { recursive: true }));

it('makes its first records again when it has lost them, and keeps them otherwise', async () => {
  const first = await startSyncServer({ folder });
  const records = await loadFirstRecords(folder, first);
  await first.close();
  const again = await startSyncServer({ folder });
  expect(await loadFirstRecords(folder, again)).toEqual(records);
  await again.close();

  await writeFile(path.join(folder, 'sync.sqlite'), 'damaged'.repeat(1000));
  const empty = await startSyncServer({ folder });
  const { sharedSecretsId } = await loadFirstRecords(folder, empty);
  expect(sharedSecretsId).not.toBe(records.sharedSecretsId);
  expect(empty.holds(sharedSecretsId)).toBe(true);
  expect(await readdir(folder)).toContain('sync.sqlite.damaged');
  await empty.close();
});

it('takes another port while its own is taken, and survives a damaged note of it', async () => {
  const first = await startSyncServer({ folder });
  await first.close();
  const other = createServer().listen(Number(new URL(first.url).port), '127.0.0.1');
  const second = await startSyncServer({ folder });
  expect(second.url).not.toBe(first.url);
  await second.close();
  other.close();

  await writeFile(path.join(folder, 'sync-port.json'), '{');
  await (await startSyncServer({ folder })).close();
});
