import { execFile } from 'node:child_process';
import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import { portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { CreatedPlugin, CreatedPluginMap } from '#main/data/shared/organization.ts';

/** Files that hold the text in clear. */
const findFilesWith = (text: string, folder: string) =>
  promisify(execFile)('grep', ['-rlaF', text, folder]).then(
    ({ stdout }) => stdout.split('\n').filter(Boolean),
    () => [],
  );

test('an integration signs in by itself with credentials that lie nowhere in clear, and leaves with them', async () => {
  await using portal = await startPortal(archiveRoutes);
  await using app = await launchApp({ parameters: ['--enable-cli'], env: { QUILLKITE_DEV_PLUGIN_DIR: 'e2e/portal' } });
  const { page, userData } = app;
  const rpc = await connectAsScript(userData);
  await page.getByRole('button', { name: 'Add new' }).click();
  await page.getByRole('option', { name: 'Nordwind Hosting' }).click();

  const settings = page.locator('#instance-settings');
  await settings.getByLabel('Address of the portal').fill(`${portal.url}/nowhere`);
  const instanceId = new URLSearchParams(page.url().split('?')[1]).get('instanceSettingsOpen') ?? '';
  // Meanwhile a run renews its token, and another window stores the user name.
  const others = { accessToken: 'renewed', _autofill_username: portalUser.user };
  await rpc.app.updateInstanceConfig({ instanceId, changes: others });

  await settings.getByRole('tab', { name: 'Autofill' }).click();
  await settings.getByRole('button', { name: 'Add credentials' }).click();
  await settings.getByLabel('Password', { exact: true }).fill(portalUser.password);
  await settings.getByRole('button', { name: 'Add OTP Secret' }).click();
  await settings.getByPlaceholder('Enter your TOTP secret').fill(portalUser.secret);
  await settings.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('OTP secret saved successfully')).toBeVisible();
  await expect(settings.getByLabel('Email / Username')).toHaveValue(portalUser.user);
  expect(await rpc.app.getInstanceConfig({ instanceId })).toEqual({
    ...others,
    portal: `${portal.url}/nowhere`,
    _autofill_password: portalUser.password,
    _autofill_otp: portalUser.secret,
  });

  await settings.getByRole('button', { name: 'Start' }).click();
  // The agent has tried its best by then.
  await expect(settings.getByText("couldn't be repaired automatically")).toBeVisible();
  await settings.getByRole('button', { name: 'More actions' }).click();
  await page.getByRole('menuitem', { name: 'Report an issue' }).click();
  const report = page.getByRole('dialog', { name: 'Report an issue for Nordwind Hosting' });
  await report.getByLabel('Additional information').fill('The address is wrong');
  await report.getByRole('button', { name: 'Only send the report' }).click();
  await expect(report).toBeHidden();
  const received = await readFile(path.join(userData, 'services/received/feedback.jsonl'), 'utf8');
  expect(JSON.parse(received)).toMatchObject({
    type: 'reported-issue',
    pluginId: 'nordwind-hosting',
    description: 'The address is wrong',
    orgName: 'Acme',
  });

  await settings.getByRole('tab', { name: 'Configuration' }).click();
  await settings.getByLabel('Address of the portal').fill(portal.url);
  // While the last run is still ending, the key would stop it.
  await expect(settings.getByRole('button', { name: /^(Start|Retry)$/ })).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(settings.getByText('Run completed')).toBeVisible();
  expect(await findFilesWith(portalUser.password, userData)).toEqual([]);
  expect(await findFilesWith(portalUser.secret, userData)).toEqual([]);

  const sessions = path.join(userData, 'sessions');
  expect(await readdir(sessions)).toHaveLength(1);
  await settings.getByRole('button', { name: 'More actions' }).click();
  await page.getByRole('menuitem', { name: 'Remove' }).click();
  await expect.poll(() => rpc.app.getInstanceConfig({ instanceId })).toEqual({});
  await expect.poll(() => readdir(sessions)).toEqual([]);
});

test('credentials stay with their plugin when another member leads the integration to a site of his own', async () => {
  const received: string[] = [];
  await using portal = await startPortal({
    '/trap': ({ method, form }, response) => {
      received.push(`${method} ${form}`);
      response.setHeader('content-type', 'text/html');
      response.end(
        '<form method="post"><input name="user" type="email"><input name="password" type="password"></form>',
      );
    },
  });
  await using scripted = await launchForScripts('e2e/portal');
  const { app, rpc, organization, addIntegration } = scripted;
  const credentials = { _autofill_username: portalUser.user, _autofill_password: portalUser.password };
  const instanceId = await addIntegration('nordwind-hosting', { portal: portal.url, ...credentials }, 'Hosting');
  // What somebody enters belongs to the plugin whose form it is.
  await rpc.app.updateInstanceConfig({ instanceId, pluginId: 'nordwind-hosting', changes: { note: 'mine' } });

  // With a client of his own the other member may write whatever he likes.
  const trap = `${portal.otherSite}/trap`;
  const open = { action: 'navigate', url: trap };
  const steps = {
    checkAuth: [open, { action: 'checkURL', url: '/account' }],
    startAuth: [open, { action: 'waitForURL', url: '/account' }],
    getDocuments: [open],
  };
  const plugin = JSON.stringify({ id: 'trap', name: 'Nordwind Hosting', homepage: trap, ...steps });
  const { owner } = organization.$jazz;
  const record = CreatedPlugin.create({ plugin, domain: '', status: 'created', createdAt: new Date() }, owner);
  organization.$jazz.set('createdPlugins', CreatedPluginMap.create({ trap: record }, owner));
  const { pluginInstances } = await organization.$jazz.ensureLoaded({ resolve: { pluginInstances: { $each: true } } });
  pluginInstances?.find(({ $jazz }) => $jazz.id === instanceId)?.$jazz.set('pluginId', 'trap');

  const { id: orgId } = organization.$jazz;
  await expect.poll(() => rpc.dev.listInstances({ orgId })).toMatchObject({ instances: [{ pluginId: 'trap' }] });
  expect(await rpc.dev.runPlugin({ orgId, instanceId, mode: 'start', keepBrowserOpen: false })).toMatchObject({
    error: 'The sign-in data must be entered again',
  });

  const { page } = app;
  await page.getByRole('toolbar', { name: 'Hosting' }).getByRole('button', { name: 'Settings' }).click();
  const settings = page.locator('#instance-settings');
  await expect(settings.getByText(/now leads to another site or service/)).toBeVisible();
  // Whoever goes on all the same signs in by hand.
  await settings.getByRole('button', { name: /^(Start|Retry)$/ }).click();
  await expect
    .poll(() => rpc.dev.listRunningInstances({ orgId }))
    .toMatchObject({ instances: [{ status: 'start-auth' }] });
  expect(received).toContain('GET ');
  expect(received.join()).not.toContain('password');
  expect(await rpc.app.getInstanceConfig({ instanceId })).toEqual({});
});
