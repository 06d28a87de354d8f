import { test } from 'vitest';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { expect } from '#e2e/expect.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { lookAt } from '#e2e/person-at-vendor.ts';
import { openShops, shopPlugin } from '#e2e/portal/shops.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import { runAll } from '#e2e/run-all.ts';

test('one click collects from all integrations, wherever the person goes meanwhile', async () => {
  const { routes } = openShops();
  // These let the person wait for their bills, until everything has been started once more.
  const held = new Map<string, () => void>();
  const visits: string[] = [];
  await using portal = await startPortal({
    ...routes,
    '/shop': (request, response) => {
      const name = request.url.searchParams.get('name') ?? '';
      const isSecondVisit = visits.includes(name) && !held.has(name);
      visits.push(name);
      if (isSecondVisit && ['broken', 'endless'].includes(name)) {
        const wait = `<script>fetch('/shop/opening?name=${name}').then(() => location.reload())</script>`;
        response.setHeader('content-type', 'text/html').end(wait);
      } else routes['/shop']?.(request, response);
    },
    '/shop/opening': ({ url }, response) =>
      void held.set(url.searchParams.get('name') ?? '', () => void response.end()),
  });
  const [openShop, ...collect] = shopPlugin.getDocuments;
  const waitForBills = { action: 'waitForElement', selector: '#bills', timeout: 600_000 };
  await using plugins = await createPluginFolder({ ...shopPlugin, getDocuments: [openShop, waitForBills, ...collect] });
  await using scripted = await launchForScripts(plugins.path);
  const { app, rpc, addIntegration } = scripted;
  const { page } = app;
  const ids: Record<string, string> = {};
  for (const shop of ['open', 'closed-one', 'broken', 'closed-two', 'endless']) {
    ids[shop] = await addIntegration('shop', { portal: portal.url, shop }, shop);
  }
  await addIntegration('shop', {}, 'unfinished');
  await page.reload();
  const leaveCollect = async () => {
    await expect(page.getByText(/ of \d done/)).toBeVisible();
    await page.getByRole('button', { name: 'Leave Collect' }).click();
  };
  await runAll(page, 6);
  await leaveCollect();
  const dock = page.getByRole('region', { name: '2 sign-ins waiting' });
  await expect(dock).toBeVisible();
  await expect.poll(() => held.size).toBe(2);
  await rpc.update.debug_triggerUpdateEvent({ type: 'downloaded' });
  await page.getByRole('button', { name: 'Restart & install' }).click();
  const question = page.getByRole('listitem').filter({ hasText: '4 integrations are still running' });
  await question.getByRole('button', { name: 'Later' }).click();

  // The page that leads them all is gone. The next one ends what nobody leads any more.
  await page.reload();
  await page.getByTestId('sidebar').getByRole('button', { name: 'Collect' }).click();
  await expect(page.getByRole('heading', { name: 'Run all was stopped' })).toBeVisible();
  await expect(page.getByRole('main').getByText('unfinished')).toBeVisible();
  await page.getByRole('button', { name: 'Run all again' }).click();
  await leaveCollect();
  held.get('broken')?.();
  await rpc.app.stopPlugin({ instanceId: ids.endless ?? '' });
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

  await expect(page.getByRole('heading', { name: '3 integrations need you' })).toBeVisible();
  await expect(page.getByText('4 new invoices collected')).toBeVisible();
  await expect(page.getByText('Timeout waiting for element to click: #show')).toBeVisible();
  await expect(page.getByRole('main').getByText('Stopped')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('option', { name: 'closed-two-2' })).toBeVisible();
});

test('an organization shows its own and collects, also while another one waits for a sign-in', async () => {
  const { routes } = openShops();
  let deliver: (() => void) | undefined;
  const delivery = new Promise<void>((resolve) => (deliver = resolve));
  await using portal = await startPortal({
    ...routes,
    '/shop/bill': (request, response) => {
      const isHeld = request.url.searchParams.get('name') === 'late';
      void (isHeld ? delivery : Promise.resolve()).then(() => routes['/shop/bill']?.(request, response));
    },
  });
  await using plugins = await createPluginFolder(shopPlugin);
  await using scripted = await launchForScripts(plugins.path);
  const { app, rpc, addIntegration } = scripted;
  const { page } = app;
  const sidebar = page.getByTestId('sidebar');
  const openCollect = sidebar.getByRole('button', { name: 'Collect' });
  await addIntegration('shop', { portal: portal.url, shop: 'closed' }, 'one');
  await addIntegration('shop', { portal: portal.url, shop: 'closed' }, 'two');
  await runAll(page, 2);
  const hideBrowser = page.getByRole('button', { name: 'Hide browser' });
  await hideBrowser.click();
  const openSignIn = page.getByRole('heading', { name: '2 sign-ins are still open' });
  await expect(openSignIn).toBeVisible();
  await page.getByRole('button', { name: 'Leave Collect' }).click();
  await expect(openCollect).toHaveText(/2/);

  await page.getByRole('button', { name: 'Acme' }).click();
  await page.getByRole('menuitem', { name: 'Manage organizations' }).click();
  await page.getByRole('button', { name: 'Create New Organization' }).click();
  await page.getByRole('textbox', { name: 'Company Name' }).fill('Nordwind');
  await page.getByRole('button', { name: 'Create Organization' }).click();
  await page.waitForURL((url) => url.hash.startsWith('#/org/') && !url.hash.includes(scripted.organization.$jazz.id));
  const orgId = new URL(page.url()).hash.split(/[/?]/)[2] ?? '';
  const addShop = async (shop: string) => {
    const instance = await rpc.dev.createInstance({ orgId, pluginId: 'shop', name: shop });
    if (!instance.success) throw new Error(instance.error);
    const { instanceId } = instance;
    await rpc.app.setInstanceConfig({ instanceId, config: { portal: portal.url, shop } });
  };
  await addShop('open');
  await expect(openCollect).toHaveText('Collect');
  await runAll(page, 1);
  await expect(page.getByText('2 new invoices collected')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'You are up to date' })).toBeVisible();
  // Nobody has looked there yet.
  await addShop('late');
  await expect(page.getByRole('heading', { name: 'Collection finished' })).toBeVisible();
  await page.getByRole('button', { name: 'Run', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Collecting from 1 integration' })).toBeVisible();
  deliver?.();
  await expect(page.getByRole('heading', { name: 'You are up to date' })).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByPlaceholder('Search invoices').fill('open-2');
  await expect(page.getByRole('option')).toHaveCount(1);

  await page.getByRole('button', { name: 'Nordwind' }).click();
  await page.getByRole('menuitem', { name: 'Acme' }).click();
  await expect(page.getByPlaceholder('Search invoices')).toHaveValue('');
  await openCollect.click();
  await hideBrowser.click();
  await expect(openSignIn).toBeVisible();
  await page.getByRole('button', { name: 'Sign in later' }).click();
  await expect(page.getByText('0 new invoices collected')).toBeVisible();

  await page.getByRole('button', { name: 'Run all again' }).click();
  await hideBrowser.click();
  await expect(openSignIn).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Run all was stopped' })).toBeVisible();
  await page.getByRole('button', { name: 'Leave Collect' }).click();
  await expect(page.getByRole('region', { name: 'Run all was stopped' })).toHaveText(/2 stopped/);
});
