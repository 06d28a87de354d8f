import { execFileSync, spawnSync } from 'node:child_process';
import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { cp, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';

/** The processes of a program, by their command lines. */
const findRunning = (program: string) =>
  execFileSync('ps', ['-axo', 'pid,args'], { encoding: 'utf8' })
    .split('\n')
    .filter((line) => line.includes(path.join(program, 'main/index.js')));

test('a program loads a signed update and starts again as the new version, without its old wishes', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'packaged-'));
  const [program, next] = [path.join(folder, 'program'), path.join(folder, 'next')];
  await Promise.all([program, next].map((copy) => cp('dist', copy, { recursive: true })));
  await writeFile(path.join(next, 'is-new'), '');

  const { publicKey, privateKey } = generateKeyPairSync('ed25519');
  const archive = execFileSync('tar', ['-c', '-C', next, '.'], { maxBuffer: Infinity });
  const sha512 = createHash('sha512').update(archive).digest('base64');
  const feed = Buffer.from(JSON.stringify({ version: '99.0.0', path: 'next.tar', sha512, files: [], releaseDate: '' }));
  const files: Record<string, Buffer> = {
    '/feed.json': feed,
    '/feed.json.sig': Buffer.from(sign(null, feed, privateKey).toString('base64')),
    '/next.tar': archive,
  };
  const server = createServer(({ url = '' }, response) => response.end(files[url]));
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const feedUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/feed.json`;
  const source = { feedUrl, publicKey: publicKey.export({ type: 'spki', format: 'pem' }) };
  await writeFile(path.join(program, 'update.json'), JSON.stringify(source));

  await using app = await launchApp({
    program,
    parameters: ['--enable-cli', 'e2e/invoices/invoice-0.pdf'],
    env: { FILE_LOGGING: '1' },
  });
  const rpc = await connectAsScript(app.userData);
  await expect.poll(() => rpc.update.getUpdateState()).toEqual({ downloadedVersion: '99.0.0' });
  expect((await rpc.app.getLogInfo()).logFilePath).toContain(app.userData);
  await rpc.update.installUpdate();
  // This start may come at any moment of the exchange.
  void app.startAgain('quillkite://late');

  const logs = path.join(app.userData, 'logs');
  const readLogs = () => readdirSync(logs).map((file) => readFileSync(path.join(logs, file), 'utf8'));
  await expect.poll(() => readLogs().join('\n')).toContain('[Deep Link] Received URL: quillkite://late');
  expect(existsSync(path.join(program, 'is-new'))).toBe(true);
  expect(findRunning(program).join('\n')).not.toContain('invoice-0.pdf');
  const endAll = () => {
    const running = findRunning(program);
    // Some may be gone already.
    spawnSync(
      'kill',
      running.map((line) => String(Number.parseInt(line, 10))),
    );
    return running;
  };
  // One of the two starts may still come while the other's program ends, which has it start anew.
  await expect.poll(endAll).toEqual([]);
  server.close();
  await rm(folder, { recursive: true, maxRetries: 5 });
});

test('a program whose files are replaced while it runs offers to start anew', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'replaced-'));
  const program = path.join(folder, 'program');
  const info = path.join(program, 'package.json');
  await cp('dist', program, { recursive: true });
  await writeFile(info, JSON.stringify({ type: 'module', version: '1.0.0' }));
  await using app = await launchApp({ program });
  await expect(app.page.getByRole('button', { name: 'Acme' })).toBeVisible();

  const started = path.join(folder, 'started');
  await rm(program, { recursive: true });
  await mkdir(path.join(program, 'main'), { recursive: true });
  const next = `require('node:fs').writeFileSync(${JSON.stringify(started)}, '')`;
  await writeFile(path.join(program, 'main', 'index.js'), next);
  await writeFile(info, JSON.stringify({ version: '2.0.0' }));

  await expect(app.page.getByRole('status')).toContainText('2.0.0');
  await app.page.getByRole('button', { name: 'Restart' }).click();
  await expect.poll(() => existsSync(started)).toBe(true);
  await rm(folder, { recursive: true, maxRetries: 5 });
});
