import { mkdir, mkdtemp, readdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, it } from 'vitest';
import { copyDatabases } from '#shell/tabs/copy-databases.ts';

it('copies the small databases of the wanted sites, and no others', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'databases-'));
  const [from, to] = [path.join(folder, 'from'), path.join(folder, 'to')];
  for (const [name, size] of Object.entries({
    'https_app.vendor.example_0.indexeddb.leveldb': 10,
    'https_mail.vendor.example_0.indexeddb.leveldb': 6_000_000,
    'https_bank.example_0.indexeddb.leveldb': 10,
  })) {
    const database = path.join(from, 'Default/IndexedDB', name);
    await mkdir(database, { recursive: true });
    await writeFile(path.join(database, '000003.log'), Buffer.alloc(size));
    await writeFile(path.join(database, 'LOCK'), '');
  }

  await copyDatabases(from, to, (origin) => new URL(origin).hostname.endsWith('vendor.example'));

  const copied = await readdir(path.join(to, 'Default/IndexedDB'), { recursive: true });
  const name = 'https_app.vendor.example_0.indexeddb.leveldb';
  expect(copied.toSorted()).toEqual([name, path.join(name, '000003.log')]);
  await rm(folder, { recursive: true });
});
