import { exec, execFile } from 'node:child_process';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { afterAll, beforeAll, test } from 'vitest';
import { expect } from '#e2e/expect.ts';
import { launchApp } from '#e2e/launch-app.ts';
import { launchForScripts } from '#e2e/launch-for-scripts.ts';
import { archiveRoutes } from '#e2e/portal/archive.ts';
import { type Portal, portalUser, startPortal } from '#e2e/portal/start-portal.ts';
import { connectAgent } from '#main/agents/mcp/test-agent.ts';

let portal: Portal;
beforeAll(async () => {
  portal = await startPortal(archiveRoutes);
});
afterAll(() => portal[Symbol.asyncDispose]());

interface Found {
  total: number;
  documents: { id: string; invoiceId: string; hasPdf: boolean }[];
}

test('an agent that was set up with the copied texts collects, reads and saves documents, also after a restart', async () => {
  await using scripted = await launchForScripts('e2e/portal');
  const { app, organization } = scripted;
  const { page } = app;
  await page.goto(`${new URL(page.url()).origin}/#/org/${organization.$jazz.id}/settings/general`);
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
  const script = `Object.assign(document.querySelector('h1'), { title: '"a" & b' }).outerHTML`;
  const { result: title } = (await agent.call('debug_run_js', { integrationId, script })) as { result: string };
  expect(title).toContain('&quot;a&quot; &amp; b');
  expect(await agent.call('debug_get_html', { integrationId, selector: 'h1' })).toBe(title);
  expect(await agent.call('debug_get_html', { integrationId })).toMatch(/^<body(?!.*<(script|style)).*<\/body>$/s);
  expect(await agent.call('debug_run_js', { integrationId, script: 'location.pathname' })).toEqual({
    success: true,
    result: '/archive/web',
  });
  expect(await agent.call('debug_screenshot', { integrationId })).toMatchObject({
    type: 'image',
    mimeType: 'image/png',
  });
  expect(await agent.call('debug_network', { integrationId })).toMatchObject({ count: 0 });
  expect(await agent.call('debug_state', { integrationId })).toContain('status: ⏸️ paused');
  expect(await agent.call('debug_step_state', { integrationId, stepPath: 's-0' })).toMatchObject({ status: 'success' });
  expect(await agent.call('debug_continue', { integrationId })).toMatchObject({ success: true });
  await expect
    .poll(() => agent.call('debug_state', { integrationId }))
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

  await page.keyboard.press('Control+Shift+M');
  await expect(page.getByText('MCP Server stopped')).toBeVisible();
  await page.keyboard.press('Control+Shift+M');
  await expect(page.getByText(/MCP server started at/)).toBeVisible();

  await app.quit();
  await using restarted = await launchApp({ userData: app.userData });
  const announcement = path.join(restarted.userData, '.quillkite', `mcp-server-${organization.$jazz.id}.json`);
  const reconnect = async () => {
    const { port: newPort } = JSON.parse(readFileSync(announcement, 'utf8')) as { port: number };
    return (await connectAgent({ port: newPort, token })).listTools();
  };
  await expect.poll(() => reconnect().catch(() => undefined)).toHaveLength(19);
});

test('a terminal does the same with the command', async () => {
  await using scripted = await launchForScripts('e2e/portal');
  const { userData } = scripted.app;
  const quillkite = async (...words: string[]) => {
    const env = {
      ...process.env,
      QUILLKITE_USER_DATA: userData,
      QK_AUTOFILL_USERNAME: portalUser.user,
      QK_AUTOFILL_PASSWORD: portalUser.password,
      QK_AUTOFILL_OTP_SECRET: portalUser.secret,
    };
    const command = promisify(execFile)(process.execPath, ['dist/resources/cli/client.mjs', ...words], { env });
    return command.then(
      ({ stdout }) => ({ code: 0, output: stdout }),
      ({ code, stdout, stderr }: { code: number; stdout: string; stderr: string }) => ({
        code,
        output: stdout + stderr,
      }),
    );
  };
  const added = await quillkite('integrations', 'add', 'nordwind-hosting', 'Hosting', '--json');
  const { instanceId } = JSON.parse(added.output) as { instanceId: string };
  const settings = ['--set', `portal=${portal.url}`, '--since', '2026-12-01', '--close'];
  expect(await quillkite('integrations', 'run', instanceId, ...settings)).toEqual({
    code: 0,
    output: 'ok\n9 new documents, 3 known, 248 out of range, 0 failed\n',
  });
  // A full disk.
  const search = `'${process.execPath}' dist/resources/cli/client.mjs docs search --json > /dev/full`;
  const lost = promisify(exec)(search, { env: { ...process.env, QUILLKITE_USER_DATA: userData } });
  await expect(lost).rejects.toMatchObject({ code: 1 });
  expect((await quillkite('docs', 'search', 'WEB-0120')).output).toMatch(/^DATE .*\n2026-12-15  Hosting .* co_z\w+\n$/);
  expect((await quillkite('__complete', 'docs', 'show', 'WEB-012')).output).toBe('WEB-0120\tHosting\n');
  expect((await quillkite('__complete', 'integrations', 'run', 'hos')).output).toBe(`${instanceId}\tHosting\n`);

  const file = path.join(userData, 'web.pdf');
  expect(await quillkite('docs', 'export', 'WEB-0120', file)).toEqual({ code: 0, output: `Saved ${file}\n` });
  expect(await quillkite('docs', 'export', 'WEB-0120', file)).toEqual({
    code: 1,
    output: `File already exists: ${file}\n`,
  });
  expect(await quillkite('docs', 'delete')).toEqual({ code: 2, output: '<document> is missing\n' });
  expect(await quillkite('docs', 'delete', 'WEB-0120')).toMatchObject({ code: 0 });
  expect(JSON.parse((await quillkite('docs', 'show', 'nothing', '--json')).output)).toEqual({
    success: false,
    error: 'Document nothing not found',
  });

  await scripted.app.quit();
  const { code, output } = await quillkite('docs', 'search');
  expect(code).toBe(3);
  expect(output).toMatch(/^Quillkite is not running.*\n$/);
});
