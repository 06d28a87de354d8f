import { execFile } from 'node:child_process';
import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import { portalUser, startPortal } from '#e2e/portal/start-portal.ts';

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
