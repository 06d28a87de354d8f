import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import type { AuthCredentials } from '#main/rpc/shared/bridge.ts';

test('one program runs: it takes over later starts, survives its page and leaves nothing behind', async () => {
  await using app = await launchApp({ parameters: ['e2e/invoices/invoice-0.pdf'] });
  await expect(app.page.getByText('Document added')).toBeVisible();
  const credentials: AuthCredentials = { accountID: 'co_ada', accountSecret: 'secret' };
  const link = `quillkite://auth?credentials=${encodeURIComponent(JSON.stringify(credentials))}`;

  const output = await app.startAgain(link, '--enable-cli');

  expect(output).toContain('already running');
  await expect.poll(() => app.page.evaluate(() => window.api.getPendingAuthCredentials())).toEqual(credentials);

  await expect.poll(() => connectAsScript(app.userData).catch(() => undefined)).toBeDefined();
  const rpc = await connectAsScript(app.userData);
  await rpc.app.setLanguage('de');
  await app.page.keyboard.press('F10');
  await app.page.getByRole('menuitem', { name: 'Datei' }).click();
  await expect(app.page.getByRole('menuitem', { name: 'Dokumente importieren …' })).toBeVisible();

  const session = await app.page.context().newCDPSession(app.page);
  session.send('Page.crash').catch(() => undefined);
  await app.page.waitForEvent('crash');
  const revived = await app.findPage();
  expect(await revived.evaluate(() => window.api.getPendingAuthCredentials())).toEqual(credentials);

  await app.quit();
  const { stdout } = await promisify(execFile)('ps', ['-axo', 'args']);
  expect(stdout).not.toContain(app.userData);
});
