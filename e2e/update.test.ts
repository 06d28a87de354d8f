import { execFileSync, spawnSync } from 'node:child_process';
import { createHash, generateKeyPairSync, sign } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { cp, mkdir, mkdtemp, readFile, rename, rm, symlink, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from 'playwright';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { version } from '#package.json';
import { assembleFolder } from '#scripts/packages/program-folder.ts';

/** Programs by the local services that each has started: one that a link has started hides its own command line. */
const findRunning = (program: string) =>
  execFileSync('ps', ['-axo', 'ppid,args'], { encoding: 'utf8' })
    .split('\n')
    .filter((line) => line.includes(program) && line.includes('services/index.js'));

const { publicKey, privateKey } = generateKeyPairSync('ed25519');

/** Tells of version 99. Gives what a program needs to learn of it. */
async function publish(archive = Buffer.alloc(0)) {
  const sha512 = createHash('sha512').update(archive).digest('base64');
  const target = 'test-computer';
  const files = [{ url: 'next.tar', sha512, size: archive.length }];
  const feed = Buffer.from(JSON.stringify({ version: '99.0.0', target, path: 'next.tar', sha512, files }));
  const answers: Record<string, Buffer> = {
    '/feed.json': feed,
    '/feed.json.sig': Buffer.from(sign(null, feed, privateKey).toString('base64')),
    '/next.tar': archive,
  };
  const server = createServer(({ url = '' }, response) => response.end(answers[url]));
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const feedUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}/feed.json`;
  const source = { feedUrl, target, publicKey: publicKey.export({ type: 'spki', format: 'pem' }) };
  return { source, [Symbol.dispose]: () => server.close() };
}

test('a program loads a signed update and starts again as the new version, without its old wishes', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'packaged-'));
  const [built, program, next] = [path.join(folder, 'built'), path.join(folder, 'program'), path.join(folder, 'next')];
  await cp('dist', built, { recursive: true });
  await symlink(process.execPath, path.join(built, 'node'));
  await writeFile(path.join(built, 'package.json'), JSON.stringify({ type: 'module', version: '99.0.0' }));
  assembleFolder('linux-x64', built, program);
  const oldName = `app-${version}`;
  await cp(program, next, { recursive: true, verbatimSymlinks: true });
  await rename(path.join(next, oldName), path.join(next, 'app-99.0.0'));
  await writeFile(path.join(program, 'package.json'), JSON.stringify({ version }));
  const launcher = path.join(program, 'quillkite');
  await writeFile(path.join(next, 'quillkite'), (await readFile(launcher, 'utf8')).replace(oldName, 'app-99.0.0'));
  using published = await publish(execFileSync('tar', ['-c', '-C', next, '.'], { maxBuffer: Infinity }));
  await writeFile(path.join(program, oldName, 'update.json'), JSON.stringify(published.source));

  await using app = await launchApp({
    launcher,
    parameters: ['--enable-cli', 'e2e/invoices/invoice-0.pdf'],
    env: { FILE_LOGGING: '1' },
  });
  const rpc = await connectAsScript(app.userData);
  await expect.poll(() => rpc.update.getUpdateState()).toMatchObject({ downloadedVersion: '99.0.0' });
  expect((await rpc.app.getLogInfo()).logFilePath).toContain(app.userData);
  // The new version must find the file imported, and leave it at that.
  await expect(app.page.getByRole('option')).toHaveCount(1);
  await rpc.update.installUpdate();
  // This start may come at any moment of the end.
  void app.startAgain('quillkite://late');

  const logs = path.join(app.userData, 'logs');
  const readLogs = () => readdirSync(logs).map((file) => readFileSync(path.join(logs, file), 'utf8'));
  await expect.poll(() => readLogs().join('\n')).toContain('[Deep Link] Received URL: quillkite://late');
  await expect.poll(() => findRunning(program).join('\n')).toContain('app-99.0.0');
  expect(readLogs().join('\n').split('Importing local invoice')).toHaveLength(2);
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
  await rm(folder, { recursive: true, maxRetries: 5 });
});

test.each([
  { name: 'when asked', restart: (page: Page) => page.getByRole('button', { name: 'Restart' }).click() },
  {
    name: 'when its page dies',
    async restart(page: Page) {
      const session = await page.context().newCDPSession(page);
      session.send('Page.crash').catch(() => undefined);
    },
  },
])('a program that the system installs tells of a new version, and starts as that $name', async ({ restart }) => {
  const folder = await mkdtemp(path.join(tmpdir(), 'replaced-'));
  const program = path.join(folder, 'program');
  const info = path.join(program, 'package.json');
  await cp('dist', program, { recursive: true });
  await writeFile(info, JSON.stringify({ type: 'module', version: '1.0.0' }));
  using published = await publish();
  const source = { ...published.source, downloadPage: 'http://127.0.0.1/new' };
  await writeFile(path.join(program, 'update.json'), JSON.stringify(source));
  await using app = await launchApp({ program });
  await expect(app.page.getByRole('status')).toContainText('99.0.0');
  await expect(app.page.getByRole('link', { name: 'Download' })).toHaveAttribute('href', source.downloadPage);

  const started = path.join(folder, 'started');
  await rm(program, { recursive: true });
  await mkdir(path.join(program, 'main'), { recursive: true });
  const next = `require('node:fs').writeFileSync(${JSON.stringify(started)}, '')`;
  await writeFile(path.join(program, 'main', 'index.js'), next);
  await writeFile(info, JSON.stringify({ version: '2.0.0' }));

  await expect(app.page.getByRole('status')).toContainText('2.0.0');
  await restart(app.page);
  await expect.poll(() => existsSync(started)).toBe(true);
  await rm(folder, { recursive: true, maxRetries: 5 });
});
