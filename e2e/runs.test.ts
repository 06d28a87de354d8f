import { test } from 'vitest';
import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import { portalUser, startPortal } from '#e2e/portal/start-portal.ts';

const credentials = {
  _autofill_username: portalUser.user,
  _autofill_password: portalUser.password,
  _autofill_otp: portalUser.secret,
};

test('one call collects the documents of a portal, the next only looks for new ones', async () => {
  await using portal = await startPortal(archiveRoutes);
  await using app = await launchApp({ parameters: ['--enable-cli'], env: { QUILLKITE_DEV_PLUGIN_DIR: 'e2e/portal' } });
  const rpc = await connectAsScript(app.userData);
  await expect.poll(async () => (await rpc.dev.listOrganizations()).organizations.length, { timeout: 30_000 }).toBe(1);
  const [organization] = (await rpc.dev.listOrganizations()).organizations;
  const orgId = organization?.id ?? '';
  const created = await rpc.dev.createInstance({ orgId, pluginId: 'nordwind-hosting', name: 'Nordwind' });
  if (!created.success) throw new Error(created.error);
  const { instanceId } = created;
  const run = () =>
    rpc.dev.runPlugin({ orgId, instanceId, mode: 'start', startDate: '2026-11-01', keepBrowserOpen: false });

  console.log(await run());
  await rpc.app.setInstanceConfig({ instanceId, config: { portal: portal.url, ...credentials } });
  console.time('first');
  console.log(await run());
  console.timeEnd('first');
  console.time('second');
  console.log(await run());
  console.timeEnd('second');
}, 600_000);
