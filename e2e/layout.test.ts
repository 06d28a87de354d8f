import { setTimeout } from 'node:timers/promises';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { createPluginFolder } from '#e2e/create-plugin-folder.ts';
import { addLongRecords, longName } from '#e2e/crowded-organization.ts';
import { expect } from '#e2e/expect.ts';
import { findHiddenFocus, findLayoutFaults } from '#e2e/find-layout-faults.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { matchOwnTexts } from '#e2e/match-own-texts.ts';
import { showInEachLanguage, visitPlaces } from '#e2e/places.ts';
import { openShops, shopPlugin } from '#e2e/portal/shops.ts';
import { startPortal } from '#e2e/portal/start-portal.ts';
import type { AppLocale } from '#i18n/locale.ts';

test('nothing is cut off or lies over another in a small window, in any language', async () => {
  await using portal = await startPortal(openShops().routes);
  await using plugins = await createPluginFolder(shopPlugin);
  await using app = await launchApp({
    addRecords: addLongRecords,
    parameters: ['--enable-cli'],
    env: { QUILLKITE_DEV_PLUGIN_DIR: plugins.path },
  });
  const { page } = app;
  await page.waitForURL(/#\/org\//);
  const organization = page.url();
  const faults: Record<string, string[]> = {};
  const look = async (name: string, locale: AppLocale) => {
    const find = () => page.evaluate(findLayoutFaults, matchOwnTexts(locale));
    let found = await find();
    // A page may still be taking its shape.
    for (let again = 0; found.length > 0 && again < 100; again++) {
      await setTimeout(100);
      found = await find();
    }
    if (found.length > 0) faults[`${name} (${locale})`] = found;
  };
  await visitPlaces(page, (name) => showInEachLanguage(page, (locale) => look(name, locale)));

  const settings = await runShops(app, organization, portal.url);
  await showInEachLanguage(page, (locale) => look('run-dock', locale));
  await page.goto(settings);
  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(page.getByText('2 already existed')).toBeVisible();
  await showInEachLanguage(page, (locale) => look('run-summary', locale));
  await page.goto(settings.replace(/instance.*/, 'settings/general'));
  await expect(page.getByRole('switch').first()).toBeVisible();
  expect({ ...faults, focus: await page.evaluate(findHiddenFocus) }).toEqual({ focus: [] });
}, 900_000);

/** Leaves a run that waits for a sign-in, and one that has ended; gives the address of its settings. */
async function runShops({ page, userData }: RunningApp, organization: string, portal: string): Promise<string> {
  const rpc = await connectAsScript(userData);
  const orgId = organization.replace(/.*\//, '');
  const ids: string[] = [];
  for (const shop of ['closed', 'open']) {
    const instance = await rpc.dev.createInstance({ orgId, pluginId: 'shop', name: `${longName} ${shop}` });
    if (!instance.success) throw new Error(instance.error);
    await rpc.app.setInstanceConfig({ instanceId: instance.instanceId, config: { portal, shop } });
    ids.push(instance.instanceId);
  }
  await page.goto(organization);
  await page.reload();
  for (const shop of ['closed', 'open']) {
    const row = page.getByRole('toolbar', { name: `${longName} ${shop}` });
    await row.hover();
    await row.getByRole('button', { name: 'Start plugin' }).click();
  }
  await expect(page.getByRole('region', { name: '1 sign-in waiting' })).toContainText('1 completed');
  return `${organization}/instance/${ids[1]}/settings`;
}
