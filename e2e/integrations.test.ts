import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { lookAt, signIn } from '#e2e/person-at-vendor.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';

test('a person runs an integration, signs in, chooses a contract and gets its documents', async () => {
  await using portal = await startPortal();
  await using app = await launchApp({ parameters: ['--enable-cli'], env: { QUILLKITE_DEV_PLUGIN_DIR: 'e2e/portal' } });
  const { page } = app;
  const rpc = await connectAsScript(app.userData);
  await expect(page.getByRole('button', { name: 'All Invoices' })).toBeVisible();
  const [organization] = (await rpc.dev.listOrganizations()).organizations;
  const created = await rpc.dev.createInstance({
    orgId: organization?.id ?? '',
    pluginId: 'nordwind-contract',
    name: 'Nordwind',
  });
  if (!created.success) throw new Error(created.error);
  await rpc.app.setInstanceConfig({ instanceId: created.instanceId, config: { portal: portal.url } });
  await page.reload();

  const row = page.getByRole('navigation').getByRole('button', { name: 'Nordwind', exact: true }).locator('..');
  // Without a mouse the keyboard brings the row's buttons out.
  await row.getByRole('button', { name: 'Nordwind', exact: true }).focus();
  const opened = page.context().waitForEvent('page');
  await row.getByRole('button', { name: 'Start Plugin' }).click();
  const browser = await opened;
  await expect(row).toContainText('Waiting for login');
  await signIn(browser, lookAt(browser, app, portal.url));

  const prompt = page.getByRole('dialog', { name: 'Nordwind Contract needs configuration' });
  await expect(prompt).toBeVisible();
  // The run goes on without the page, which finds it again.
  await page.reload();
  await prompt.getByLabel('Contract').click();
  await page.getByRole('option', { name: 'Domains' }).click();
  await prompt.getByRole('button', { name: 'Continue' }).click();
  await expect(prompt).toBeHidden();
  await expect(page.getByRole('option', { name: 'NW-2026-0098' })).toBeVisible();
  await expect(row).toHaveText('Nordwind');
});
