import { randomBytes } from 'node:crypto';
import { mkdtemp, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { StoreKey } from '#shell/native/store-key.ts';
import { openStore } from '#shell/native/store.ts';

let folder: string;
let file: string;

beforeEach(async () => {
  folder = await mkdtemp(path.join(tmpdir(), 'store-'));
  file = path.join(folder, 'mailboxes');
  onTestFinished(() => rm(folder, { recursive: true }));
});

afterEach(() => vi.restoreAllMocks());

test('a secret is there after the next start, and the file shows it to nobody', async () => {
  const key = new StoreKey(randomBytes(32));
  (await openStore<{ password: string }>(file, key)).set('password', 'kite-42');

  expect((await openStore<{ password: string }>(file, key)).get('password')).toBe('kite-42');
  expect(await readFile(file, 'utf8')).not.toContain('kite-42');
  expect((await stat(file)).mode & 0o777).toBe(0o600);
});

test.each([
  { name: 'half a file', text: '{"password":"ki' },
  { name: 'a list', text: '["password"]' },
  { name: 'a file sealed with another key', key: new StoreKey(randomBytes(32)) },
])('$name is kept beside the new one', async ({ text, key }) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const content = text ?? new StoreKey(randomBytes(32)).seal('{}');
  await writeFile(file, content);
  (await openStore<{ password: string }>(file, key)).set('password', 'new');

  const kept = (await readdir(folder)).find((name) => name !== 'mailboxes');
  expect(await readFile(path.join(folder, kept ?? ''), 'utf8')).toBe(content);
  expect(warn).toHaveBeenCalledOnce();
});
