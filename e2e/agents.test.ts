import { readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { afterAll, beforeAll, test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { launchForScripts, type ScriptedApp } from '#e2e/launch-for-scripts.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import { type Portal, portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { connectAgent } from '#main/agents/mcp/test-agent.ts';

// The program keeps the tokens of agents there.
process.env['HOME'] = path.resolve('node_modules/.cache/agents-home');

let portal: Portal;
let scripted: ScriptedApp;
beforeAll(async () => {
  portal = await startPortal(archiveRoutes);
  scripted = await launchForScripts('e2e/portal');
});
afterAll(async () => {
  await scripted[Symbol.asyncDispose]();
  await portal[Symbol.asyncDispose]();
  rmSync(process.env['HOME'] ?? '', { recursive: true, force: true, maxRetries: 5 });
});

interface Found {
  total: number;
  documents: { id: string; invoiceId: string; hasPdf: boolean }[];
}

test('an agent that was set up with the copied texts collects, reads and saves documents, also after a restart', async () => {
  const { app, organization } = scripted;
  const { page } = app;
  await page.goto(`${new URL(page.url()).origin}/index.html#/org/${organization.$jazz.id}/settings/general`);
  await page.getByRole('switch', { name: 'Enable MCP' }).click();
  await page.getByRole('button', { name: 'Connection details' }).click();
  const setup = await page.locator('pre').textContent();
  const port = Number(/127\.0\.0\.1:(\d+)\/mcp/.exec(setup ?? '')?.[1]);
  const token = /Bearer ([\w-]+)/.exec(setup ?? '')?.[1] ?? '';
  await using agent = await connectAgent({ port, token });

  const config = { portal: portal.url, _autofill_username: portalUser.user, _autofill_password: portalUser.password };
  const integrationId = await scripted.addIntegration('nordwind-hosting', {
    ...config,
    _autofill_otp: portalUser.secret,
  });
  expect(await agent.call('integrations_run', { integrationId, mode: 'startAuth' })).toMatchObject({
    success: true,
    result: 'success',
  });
  const run = { integrationId, mode: 'getDocuments', startDate: '2026-12-01' };
  const breakpoint = [{ type: 'step', index: 1, length: 9 }];
  expect(await agent.call('integrations_run', { ...run, breakpoint })).toMatchObject({ result: 'paused' });
  expect(await agent.call('debug_get_html', { integrationId, selector: 'h1' })).toMatch(/^<h1/);
  expect(await agent.call('debug_run_js', { integrationId, script: 'location.pathname' })).toEqual({
    success: true,
    result: '/archive/web',
  });
  expect(await agent.call('debug_screenshot', { integrationId })).toMatchObject({ type: 'image', mimeType: 'image/png' });
  expect(await agent.call('debug_network', { integrationId })).toMatchObject({ count: 0 });
  expect(await agent.call('debug_state', { integrationId })).toContain('status: ⏸️ paused');
  expect(await agent.call('debug_step_state', { integrationId, stepPath: 's-0' })).toMatchObject({ status: 'success' });
  expect(await agent.call('debug_continue', { integrationId })).toMatchObject({ success: true });
  await expect
    .poll(() => agent.call('debug_state', { integrationId }), { timeout: 60_000 })
    .toContain('status: success\n  mode: getDocuments\n  documents: { new:9');
  expect(await agent.call('integrations_archive', { integrationId })).toMatchObject({ success: false });
  expect(await agent.call('integrations_stop', { integrationId })).toEqual({ success: true });

  const { total, documents } = (await agent.call('docs_search', { query: 'nordwind', limit: 1 })) as Found;
  expect(total).toBe(9);
  const filePath = path.join(app.userData, 'saved', 'invoice.pdf');
  await agent.call('docs_export', { documentId: documents[0]?.id, filePath });
  expect(readFileSync(filePath, 'latin1')).toMatch(/^%PDF/);

  // Another organization takes the server over, until it is wanted here again.
  await scripted.rpc.mcp.startForOrg({ orgId: 'another' });
  await expect(connectAgent({ port, token })).rejects.toThrow();
  await page.reload();
  await expect(page.getByText('Running for another organization. Enable here to switch.')).toBeVisible();
  await page.getByRole('switch', { name: 'Enable MCP' }).click();
  await expect(page.getByRole('button', { name: 'Connection details' })).toBeVisible();

  await app.quit();
  await using next = await launchApp({ userData: app.userData });
  expect(next.userData).toBe(app.userData);
  await expect.poll(() => connectAgent({ port, token }).then((client) => client.listTools())).toHaveLength(19);
}, 300_000);
