import { randomBytes } from 'node:crypto';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { loadSystemKey } from '#shell/native/system-key.ts';

const keyStore = `#!/bin/sh
  if [ "$1" = store ]; then cat > "$KEY"; else cat "$KEY" 2>&-; fi`;

test.runIf(process.platform === 'linux').each([
  { name: 'is empty', content: '' },
  { name: 'holds zeros', content: '\0\0\0\0\0\0' },
])('what was stored still opens when a power cut has left a key file that $name', async ({ content }) => {
  const folder = await mkdtemp(path.join(tmpdir(), 'system-key-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  await writeFile(path.join(folder, 'secret-tool'), keyStore, { mode: 0o755 });
  vi.stubEnv('PATH', `${folder}:${process.env['PATH']}`);
  vi.stubEnv('KEY', path.join(folder, randomBytes(4).toString('hex')));
  onTestFinished(() => void vi.unstubAllEnvs());

  const sealed = (await loadSystemKey('test', folder)).seal('kite-42');
  await writeFile(path.join(folder, 'store.key'), content);
  expect((await loadSystemKey('test', folder)).open(sealed)).toBe('kite-42');
  expect((await loadSystemKey('test', folder)).open(sealed)).toBe('kite-42');
});
