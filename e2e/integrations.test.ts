import { readFile } from 'node:fs/promises';
import { afterAll, beforeAll, beforeEach, test } from 'vitest';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { expect } from '#e2e/expect.ts';
import { launchForScripts, type ScriptedApp } from '#e2e/launch-for-scripts.ts';
import { lookAt, signIn } from '#e2e/person-at-vendor.ts';
import { openShops, shopPlugin } from '#e2e/portal/shops.ts';
import { type Portal, startPortal } from '#e2e/portal/start-portal.ts';

const withOptions = { $each: { configOptions: { $each: true } } } as const;

const askingShop = {
  ...shopPlugin,
  configSchema: { ...shopPlugin.configSchema, team: { type: 'string', title: 'Team', required: true } },
  getConfigOptions: [
    ...shopPlugin.checkAuth,
    ...['sales', 'support'].map((value) => ({ action: 'exposeOption', config: 'team', option: { value } })),
    { action: 'promptOptionSelection', config: 'team' },
    { action: 'promptOptionSelection', config: 'team' },
  ],
};
const slowPlugin = {
  id: 'slow',
  name: 'Slow',
  checkAuth: [{ action: 'sleep', duration: 600_000 }],
  startAuth: [],
  getDocuments: [],
};

let portal: Portal;
let plugins: Awaited<ReturnType<typeof createPluginFolder>>;
let scripted: ScriptedApp;
let documents: string;

beforeAll(async () => {
  portal = await startPortal(openShops().routes);
  const contractPlugin = JSON.parse(await readFile('e2e/portal/nordwind-contract.json', 'utf8')) as { id: string };
  plugins = await createPluginFolder(contractPlugin, askingShop, slowPlugin);
  scripted = await launchForScripts(plugins.path);
  documents = scripted.app.page.url();
});
afterAll(async () => {
  await scripted[Symbol.asyncDispose]();
  await plugins[Symbol.asyncDispose]();
  await portal[Symbol.asyncDispose]();
});
beforeEach(async () => {
  const { app, rpc, organization } = scripted;
  // What a failed test has left running would go on asking.
  const { instances } = await rpc.dev.listRunningInstances({ orgId: organization.$jazz.id });
  for (const { id } of instances) await rpc.app.stopPlugin({ instanceId: id });
  await app.page.goto(documents);
  await app.page.reload();
});

test('a person runs an integration, signs in, chooses a contract and gets its documents', async () => {
  const { app, organization, addIntegration } = scripted;
  const { page } = app;
  await addIntegration('nordwind-contract', { portal: portal.url });
  await page.reload();

  const row = page.getByRole('toolbar', { name: 'nordwind-contract' });
  // Without a mouse the keyboard brings the row's buttons out.
  await row.getByRole('button', { name: 'nordwind-contract' }).focus();
  await row.getByRole('button', { name: 'Start Plugin' }).click();
  const browser = await app.findPage('/browser/index.html');
  await expect(row).toContainText('Waiting for login');
  await signIn(browser, lookAt(browser, app, portal.url));

  const prompt = page.getByRole('dialog', { name: 'Nordwind Contract needs configuration' });
  await expect(prompt).toBeVisible();
  // The run goes on without the page, which finds it again.
  await page.reload();
  // Whoever closes the question finds it again.
  await prompt.press('Escape');
  await page
    .getByRole('region', { name: 'Waiting for your choice' })
    .getByRole('button', { name: 'Select', exact: true })
    .click();
  await prompt.getByLabel('Contract').click();
  await page.getByRole('option', { name: 'Domains' }).click();
  await prompt.getByRole('button', { name: 'Continue' }).click();
  await expect(prompt).toBeHidden();
  await expect(page.getByRole('option', { name: 'NW-2026-0098' })).toBeVisible();
  await expect(row).toHaveText('nordwind-contract');

  // Other members choose from the same list later.
  const readOffers = async () => {
    const { pluginInstances } = await organization.$jazz.ensureLoaded({ resolve: { pluginInstances: withOptions } });
    return pluginInstances?.find(({ pluginId }) => pluginId === 'nordwind-contract')?.configOptions?.['contract']
      ?.options;
  };
  await expect.poll(readOffers).toEqual([
    { value: 'web', label: 'Web space' },
    { value: 'domains', label: 'Domains' },
  ]);
});

test('runs ask one after another, and one that nobody answers can be ended', async () => {
  const { page } = scripted.app;
  const ids = await Promise.all([1, 2].map(() => scripted.addIntegration('shop', { portal: portal.url, shop: 'x' })));
  await page.reload();
  const rows = page.getByRole('toolbar', { name: 'shop' });
  for (const index of [0, 1]) {
    await rows.nth(index).hover();
    // Who clicks twice out of habit starts a run, and does not end it.
    await rows.nth(index).getByRole('button', { name: 'Start Plugin' }).dblclick();
  }

  const prompt = page.getByRole('dialog', { name: 'Shop needs configuration' });
  await prompt.press('Escape');
  // The same question may come twice, and a click may still meet the one before.
  await expect(async () => {
    if (await prompt.isVisible()) await prompt.getByRole('button', { name: 'Continue' }).click({ timeout: 1000 });
    await expect(page.getByRole('option', { name: 'x-2' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(prompt).toBeHidden();
  const waiting = rows.filter({ hasText: 'Needs configuration' });
  await expect(waiting).toHaveCount(1);

  await waiting.click();
  // The way back leads to what is chosen here.
  await expect(waiting.locator('[aria-current]')).toBeVisible();
  await page.keyboard.press('Control+,');
  await expect(page).toHaveURL(/settings/);
  // The key belongs to the documents until the settings are there, and shows all of them.
  await page.getByRole('heading', { name: 'Settings', exact: true }).click();
  await page.keyboard.press('Escape');
  await expect(page).toHaveURL(/org\/\w+\?.*instanceId/);
  await waiting.hover();
  await waiting.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'More actions' }).click();
  await page.getByRole('menuitem', { name: 'Remove' }).click();
  await expect(rows).toHaveCount(1);
  await expect(page).not.toHaveURL(/instanceId/);
  const readStates = () => scripted.rpc.app.initializeInstanceState([]);
  await expect
    .poll(async () => Object.entries(await readStates()).map(([id, { status }]) => ids.includes(id) && status))
    .toContain('cancelled');
});

test('a person stops a run, and puts the integrations in order', async () => {
  const { page } = scripted.app;
  for (let count = 0; count < 3; count++) await scripted.addIntegration('slow');
  const names = page.getByRole('toolbar').getByRole('button', { name: /^(slow|Office|Home)$/ });
  const readNames = () => names.evaluateAll((buttons) => buttons.map((button) => button.ariaLabel));
  await expect.poll(readNames).toEqual(['slow', 'slow', 'slow']);

  await names.nth(2).dblclick();
  await page.getByLabel('Rename').fill('Office');
  await page.keyboard.press('Enter');
  await names.nth(1).click({ button: 'right' });
  await page.getByRole('menuitem', { name: 'Rename' }).click();
  await page.getByLabel('Rename').fill('Home');
  await page.keyboard.press('Enter');
  await expect.poll(readNames).toEqual(['slow', 'Home', 'Office']);

  const home = names.nth(1).locator('..');
  await names.nth(1).focus();
  await home.getByRole('button', { name: 'Start Plugin' }).click();
  await expect(home).toContainText('Checking auth');
  await home.getByRole('button', { name: 'Start Plugin' }).click();
  await expect(home).toHaveText('Home');

  const { x, y } = (await names.nth(2).boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 50, y + 15);
  await page.mouse.down();
  let way = 0;
  const dragOn = async () => {
    await page.mouse.move(x + 50, y + 15 - (way += 5));
    return readNames();
  };
  await expect.poll(dragOn, { intervals: [50] }).toEqual(['Office', 'slow', 'Home']);
  await page.mouse.up();

  await names.nth(0).focus();
  await page.keyboard.press('Alt+ArrowDown');
  await expect.poll(readNames).toEqual(['slow', 'Office', 'Home']);
  await expect(names.nth(1)).toBeFocused();
});
