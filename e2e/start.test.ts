import { execFile } from 'node:child_process';
import { mkdir, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import type { PendingSignIn } from '#main/rpc/shared/bridge.ts';

test.each([
  { name: 'a folder that cannot be made', env: { QUILLKITE_USER_DATA: '/dev/null/data' }, reason: 'Failed to create' },
  { name: 'no browser', env: { CHROMIUM_PATH: '/missing' }, reason: 'The browser /missing does not start.' },
  { name: 'a browser that ends', env: { CHROMIUM_PATH: '/bin/true' }, reason: 'The browser /bin/true does not start.' },
  { name: 'an old browser', env: { CHROMIUM_PATH: 'e2e/browsers/old/chromium' }, reason: 'version 140 or newer' },
  { name: 'the browser of a snap', env: { CHROMIUM_PATH: 'e2e/browsers/snap/chromium' }, reason: 'Install Google' },
])('with $name the program ends and says why in one line', async ({ env, reason }) => {
  const userData = await mkdtemp(path.join(tmpdir(), 'quillkite-'));
  const started = promisify(execFile)(process.execPath, ['dist/main/index.js'], {
    env: { ...process.env, QUILLKITE_USER_DATA: userData, ...env },
  });
  const { code, stderr } = await started.then(
    () => ({ code: 0, stderr: '' }),
    (error: { code: number; stderr: string }) => error,
  );
  expect(code).toBe(1);
  expect(stderr).toMatch(/^Quillkite cannot start\. .+\n$/);
  expect(stderr).toContain(reason);
  await rm(userData, { recursive: true, maxRetries: 5 });
});

test('the program starts with damaged files, beside an old browser, in a folder from another computer', async () => {
  const userData = await mkdtemp(path.join(tmpdir(), 'quillkite-'));
  await mkdir(path.join(userData, 'services'));
  const files = ['settings.json', 'store.key', 'instance-configs.sealed', 'services/addresses.json'];
  for (const file of files) await writeFile(path.join(userData, file), '{damaged');
  await mkdir(path.join(userData, 'pages'));
  await symlink('another-computer-4711', path.join(userData, 'pages', 'SingletonLock'));
  const env = { PATH: `${path.resolve('e2e/browsers/old')}:${process.env['PATH']}` };
  const app = await launchApp({ userData, env });
  await expect(app.page.getByText('Welcome to Quillkite')).toBeVisible();
  await app.quit();
  await rm(userData, { recursive: true, maxRetries: 5 });
});

test('one program runs: it takes over later starts, survives its page and browser, and leaves nothing behind', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'pipes-'));
  // Whoever opens one waits for ever, and so does everybody else once each thread does that.
  const pipes = Array.from({ length: 5 }, (_, index) => path.join(folder, `${index}.pdf`));
  await promisify(execFile)('mkfifo', pipes);
  await using app = await launchApp({ parameters: [...pipes, 'e2e/invoices/invoice-0.pdf'] });
  await expect(app.page.getByRole('option')).toHaveCount(1);
  await expect(app.page.getByText('4.pdf is not a PDF')).toBeVisible();
  await rm(folder, { recursive: true });
  const credentials: PendingSignIn = { accountID: 'co_ada', accountSecret: 'secret', isExpected: true };

  expect(await app.startAgain('--enable-cli')).toContain('already running');
  await expect.poll(() => connectAsScript(app.userData).catch(() => undefined)).toBeDefined();
  const rpc = await connectAsScript(app.userData);
  const answer = { credentials: JSON.stringify(credentials), state: await rpc.app.beginWebSignIn() };
  await app.startAgain(`quillkite://auth?${String(new URLSearchParams(answer))}`);
  await expect.poll(() => app.page.evaluate(() => window.api.getPendingAuthCredentials())).toEqual(credentials);

  await rpc.app.setLanguage('de');
  await app.page.keyboard.press('F10');
  await app.page.getByRole('menuitem', { name: 'Datei' }).click();
  await expect(app.page.getByRole('menuitem', { name: 'Dokumente importieren …' })).toBeVisible();

  const session = await app.page.context().newCDPSession(app.page);
  session.send('Page.crash').catch(() => undefined);
  await app.page.waitForEvent('crash');
  const revived = await app.findPage();
  expect(await revived.evaluate(() => window.api.getPendingAuthCredentials())).toEqual(credentials);

  const browser = await revived.context().browser()?.newBrowserCDPSession();
  browser?.send('Browser.crash').catch(() => undefined);
  await revived.waitForEvent('close');
  await expect.poll(() => app.findPage().catch(() => undefined)).toBeDefined();

  await app.quit();
  const { stdout } = await promisify(execFile)('ps', ['-axo', 'args']);
  expect(stdout).not.toContain(app.userData);
});
