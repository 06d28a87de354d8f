import { test } from 'vitest';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { expect } from '#e2e/expect.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { lookAt } from '#e2e/person-at-vendor.ts';
import { openShops, shopPlugin } from '#e2e/portal/shops.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';

test('one click collects from all integrations, wherever the person goes meanwhile', async () => {
  await using portal = await startPortal(openShops().routes);
  await using plugins = await createPluginFolder(shopPlugin);
  await using scripted = await launchForScripts(plugins.path);
  const { app, addIntegration } = scripted;
  const { page } = app;
  for (const shop of ['open', 'closed-one', 'broken', 'closed-two']) {
    await addIntegration('shop', { portal: portal.url, shop }, shop);
  }
  await addIntegration('shop', {}, 'unfinished');
  await page.reload();
  const openCollect = page.getByTestId('sidebar').getByRole('button', { name: 'Collect' });
  await openCollect.click();
  const startAndLeave = async (button: string) => {
    await page.getByRole('button', { name: button, exact: true }).click();
    await expect(page.getByText(/ of \d done/)).toBeVisible();
    await page.getByRole('button', { name: 'Leave Collect' }).click();
  };
  await startAndLeave('Run all');
  const dock = page.getByRole('region', { name: '2 sign-ins waiting' });
  await expect(dock).toBeVisible();

  // The page that leads them all is gone. The next one ends what nobody leads any more.
  await page.reload();
  await openCollect.click();
  await expect(page.getByRole('heading', { name: 'Run all was stopped' })).toBeVisible();
  await startAndLeave('Run all again');
  await expect(page.getByRole('option', { name: 'open-2' })).toBeVisible();
  await expect(dock).toBeVisible();
  await page.getByRole('checkbox', { name: 'Select all' }).click();
  // Only what nothing covers can be pressed.
  await page.getByRole('button', { name: 'Clear selection' }).click();
  await dock.getByRole('button', { name: 'Sign in', exact: true }).click();
  for (const shop of ['closed-one', 'closed-two']) {
    // Each is asked for as soon as the one before it is done.
    const { isAt, press } = lookAt(page, app, `${portal.url}/shop?name=${shop}`);
    await isAt(shop);
    await press('button');
  }

  await expect(page.getByRole('heading', { name: '2 integrations need you' })).toBeVisible();
  await expect(page.getByText('4 new invoices collected')).toBeVisible();
  await expect(page.getByText('Timeout waiting for element to click: #show')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('option', { name: 'closed-two-2' })).toBeVisible();
});
