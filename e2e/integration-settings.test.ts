import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import { portalUser, startPortal } from '#e2e/portal/start-portal.ts';

test('stored credentials sign in by themselves, and lie nowhere in clear', async () => {
  await using portal = await startPortal(archiveRoutes);
  await using app = await launchApp({ parameters: ['--enable-cli'], env: { QUILLKITE_DEV_PLUGIN_DIR: 'e2e/portal' } });
  const { page } = app;
  const rpc = await connectAsScript(app.userData);
  await page.getByRole('button', { name: 'Add integration' }).click();
  await page.getByRole('option', { name: 'Nordwind Hosting' }).click();

  const settings = page.locator('#instance-settings');
  await settings.getByLabel('Address of the portal').fill(portal.url);
  const instanceId = new URLSearchParams(page.url().split('?')[1]).get('instanceSettingsOpen') ?? '';
  // Meanwhile somebody else, and a run that renewed its token, store values of their own.
  await rpc.app.updateInstanceConfig({ instanceId, changes: { accessToken: 'renewed', [userKey]: portalUser.user } });
});
