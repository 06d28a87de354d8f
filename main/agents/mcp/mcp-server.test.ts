import { once } from 'node:events';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { type AddressInfo, createServer as createTcpServer } from 'node:net';
import path from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { startMcpHttpServer } from '#main/agents/mcp/mcp-http-server.ts';
import { connectAgent } from '#main/agents/mcp/test-agent.ts';
import type { TabBroker } from '#main/browser/tabs/tab-broker.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { PluginInstance } from '#main/data/shared/document.ts';
import { deletedOrganizationName } from '#main/data/shared/organization.ts';
import { createFileStream } from '#main/intake/synced-files.ts';
import { builtInMailPlugin } from '#main/plugins/catalogue/built-in-mail-plugin.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { startTestOrganization } from '#main/rpc/test-organization.ts';
import { settings } from '#main/settings/settings.ts';
import { userDataFolder } from '#main/settings/user-data.ts';

// Where the program keeps tokens and announcements.
process.env['HOME'] = userDataFolder;
const folder = path.join(userDataFolder, '.quillkite');

let test: Awaited<ReturnType<typeof startTestOrganization>>;
beforeAll(async () => {
  test = await startTestOrganization({ tabs: { closeTab: () => undefined } as unknown as TabBroker });
});
afterAll(() => test.close());

async function start(orgId = test.orgId) {
  const { port } = await test.rpc.mcp.startForOrg({ orgId });
  const status = await test.rpc.mcp.status();
  if (!status.running) throw new Error('unreachable');
  expect(status).toMatchObject({ port, orgId });
  return status;
}
const readAnnouncement = (orgId: string) =>
  JSON.parse(readFileSync(path.join(folder, `mcp-server-${encodeURIComponent(orgId)}.json`), 'utf8')) as object;

it('serves one organization after the other, each with a token that it keeps', async () => {
  const [first, again] = await Promise.all([start(), start()]);
  expect(again).toEqual(first);
  const other = await start('other/org');
  expect(other.token).not.toBe(first.token);
  expect(readAnnouncement('other/org')).toMatchObject({ port: other.port, pid: process.pid });
  expect(existsSync(path.join(folder, `mcp-server-${test.orgId}.json`))).toBe(false);
  expect(statSync(path.join(folder, `mcp-token-${test.orgId}`)).mode & 0o777).toBe(0o600);

  await Promise.all([test.rpc.mcp.stop(), test.rpc.mcp.startForOrg({ orgId: test.orgId }), test.rpc.mcp.stop()]);
  expect(await test.rpc.mcp.status()).toEqual({ running: false });
  expect(settings.get('mcpEnabled')).toBe(false);
  expect((await start()).token).toBe(first.token);
});

it('ends for good with its organization, and not with another one', async () => {
  await start();
  await test.rpc.mcp.endForOrg({ orgId: 'other/org' });
  expect(await test.rpc.mcp.status()).toMatchObject({ running: true });
  await test.rpc.mcp.endForOrg({ orgId: test.orgId });
  expect(await test.rpc.mcp.status()).toEqual({ running: false });
  expect(settings.get('mcpEnabled')).toBe(false);

  await start();
  const { $jazz, name } = await test.openAsOther();
  $jazz.set('name', deletedOrganizationName);
  await expect.poll(() => test.rpc.mcp.status()).toEqual({ running: false });
  expect(settings.get('mcpEnabled')).toBe(false);
  $jazz.set('name', name);
  await $jazz.waitForSync();
});

it('takes another port when the first is taken, as by a second program', async () => {
  const { port } = await start();
  const host = { token: '', run: () => Promise.reject(new Error('unused')), prepare: () => undefined };
  const second = await startMcpHttpServer(host);
  expect(second.port).not.toBe(port);
  await second.close();
});

it.each([
  { name: 'with a line break', file: `${'a'.repeat(22)}\n`, token: 'a'.repeat(22) },
  { name: 'that never got into its file', file: '', token: expect.stringMatching(/^[\w-]{22}$/) as string },
  { name: 'of an earlier version', file: '00'.repeat(16) + 'ff'.repeat(16), token: 'A'.repeat(22) },
])('reads a token $name', async ({ name, file, token }) => {
  mkdirSync(folder, { recursive: true });
  writeFileSync(path.join(folder, `mcp-token-${encodeURIComponent(name)}`), file);
  expect((await start(name)).token).toEqual(token);
});

it('does not start with a foreign token file, and does not try it again at the next launch', async () => {
  await start();
  const file = path.join(folder, 'mcp-token-foreign');
  writeFileSync(file, 'hello');
  await expect(test.rpc.mcp.startForOrg({ orgId: 'foreign' })).rejects.toThrow('Invalid MCP token file');
  expect(readFileSync(file, 'utf8')).toBe('hello');
  expect(settings.get('mcpOrgId')).toBe(test.orgId);
  rmSync(file);
});

it.each<{ name: string; headers: Record<string, string>; path?: string; expected: number }>([
  { name: 'nobody without a token', headers: { authorization: '' }, expected: 401 },
  { name: 'nobody with another scheme', headers: { authorization: 'bearer TOKEN' }, expected: 401 },
  { name: 'no page of another site', headers: { origin: 'https://shop.example' }, expected: 403 },
  { name: 'no name that another site gave this computer', headers: { host: 'shop.example' }, expected: 403 },
  { name: 'no other address', headers: {}, path: '/', expected: 404 },
])('lets $name in', async ({ headers, path: address = '/mcp', expected }) => {
  const { port, token } = await start();
  const sent = { authorization: 'Bearer TOKEN', 'content-type': 'application/json', ...headers };
  const { authorization } = sent;
  const status = await new Promise((resolve, reject) => {
    const options = { method: 'POST', headers: { ...sent, authorization: authorization.replace('TOKEN', token) } };
    request(`http://127.0.0.1:${port}${address}`, options, ({ statusCode }) => resolve(statusCode))
      .on('error', reject)
      .end('{}');
  });
  expect(status).toBe(expected);
});

it('saves invoices for an agent only as PDF files, and replaces none unasked', async () => {
  const id = test.addDocument('R-2');
  const document = test.organization.invoices['instance||R-2'];
  if (!document?.$isLoaded || document.type !== 'other') throw new Error('unreachable');
  const pdf = await createFileStream(Buffer.from('%PDF-1.7'), 'application/pdf', document.$jazz.owner);
  document.$jazz.set('pdf', pdf);
  await using agent = await connectAgent(await start());
  const save = (name: string, overwrite = false) =>
    agent.call('docs_export', { documentId: id, filePath: path.join(userDataFolder, name), overwrite });

  await expect(save('.profile', true)).rejects.toThrow('ends in ".pdf"');
  expect(existsSync(path.join(userDataFolder, '.profile'))).toBe(false);
  const atOnce = await Promise.all([save('new.pdf'), save('new.pdf')]);
  expect(atOnce).toContainEqual(expect.objectContaining({ success: true }));
  expect(atOnce).toContainEqual({ success: false, error: expect.stringContaining('File already exists') as string });
  expect(await save('new.pdf', true)).toMatchObject({ success: true });
  symlinkSync('new.pdf', path.join(userDataFolder, 'link.pdf'));
  expect(await save('link.pdf', true)).toMatchObject({ success: false });
});

it('has calls wait until somebody is signed in, and answers those that are open when it stops', async () => {
  await using agent = await connectAgent(await start());
  await runMain(MainJazzClient.use((jazz) => jazz.clearCredentials));
  const waiting = agent.call('integrations_list');
  await agent.listTools();
  await test.signInAgain();
  expect(await waiting).toMatchObject({ archivedCount: 0 });

  await runMain(MainJazzClient.use((jazz) => jazz.clearCredentials));
  const open = agent.call('integrations_list').catch(String);
  await agent.listTools();
  await test.rpc.mcp.stop();
  expect(await open).toContain('The MCP server has stopped');
  await test.signInAgain();
});

it('lets an agent find, save, delete and restore documents', async () => {
  const id = test.addDocument('R-1', { invoiceId: 'INV-77' });
  await using agent = await connectAgent(await start());
  expect(await agent.listTools()).toHaveLength(19);

  expect(await agent.call('docs_search', { query: 'inv-77' })).toMatchObject({
    total: 1,
    documents: [{ id, status: 'Saved', vendor: 'Unknown Vendor', hasPdf: false }],
  });
  expect(await agent.call('docs_show', { documentId: 'R-1' })).toMatchObject({ success: true, document: { id } });
  const filePath = path.join(userDataFolder, 'invoice.pdf');
  expect(await agent.call('docs_export', { documentId: id, filePath })).toMatchObject({ error: 'Invoice has no PDF' });
  await expect(agent.call('docs_export', { documentId: id, filePath: 'invoice.pdf' })).rejects.toThrow(
    'Use an absolute file path without control characters',
  );
  await expect(agent.call('docs_delete', { documentIds: [id], dryRun: true })).rejects.toThrow('dryRun');
  expect(await agent.call('docs_delete', { documentIds: ['R-1', id] })).toMatchObject({
    documents: [{ id, result: 'movedToTrash' }],
  });
  expect(await agent.call('docs_search', { query: 'inv-77' })).toMatchObject({ total: 0, nextOffset: null });
  expect(await agent.call('docs_restore', { documentIds: [id] })).toMatchObject({ documents: [{ status: 'Saved' }] });
});

it('lets an agent add, archive and restore integrations of its organization alone', async () => {
  await using agent = await connectAgent(await start());
  expect(await agent.call('integrations_add', { serviceId: 'nothing', name: 'A' })).toEqual({
    success: false,
    error: 'Service nothing not found',
  });
  const added = { serviceId: 'mail', name: 'Accounting' };
  const { integrationId } = (await agent.call('integrations_add', added)) as { integrationId: string };
  const integration = { id: integrationId, browserContextId: `mail-${integrationId}`, archived: false, ...added };
  expect(await agent.call('integrations_list')).toEqual({ integrations: [integration], archivedCount: 0 });

  const first = await agent.call('integrations_archive', { integrationId });
  expect(first).toMatchObject({ success: true, integration: { archived: true } });
  expect(await agent.call('integrations_archive', { integrationId })).toEqual(first);
  expect(await agent.call('integrations_list')).toEqual({ integrations: [], archivedCount: 1 });
  await agent.call('integrations_restore', { integrationId });

  expect(await agent.call('integrations_run', { integrationId, mode: 'start', startDate: '2026-01-01' })).toMatchObject(
    {
      success: true,
      result: 'error',
      error: 'Plugin configuration is incomplete',
    },
  );
  // A mailbox has no tab that could be kept.
  expect(await agent.call('integrations_stop', { integrationId })).toMatchObject({
    error: 'Integration is not running',
  });
});

it('ends the earlier of two runs that begin in the same millisecond, and can stop the later', async () => {
  await using agent = await connectAgent(await start());
  const added = { serviceId: 'mail', name: 'Silent' };
  const { integrationId } = (await agent.call('integrations_add', added)) as { integrationId: string };
  const server = createTcpServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const config = { type: 'imap', imapServer: '127.0.0.1', imapUsername: 'anna', imapPassword: 'kite-42' };
  const imapPort = String((server.address() as AddressInfo).port);
  await test.rpc.app.setInstanceConfig({ instanceId: integrationId, config: { ...config, imapPort } });

  const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now());
  const run = (keepBrowserOpen: boolean) =>
    agent.call('integrations_run', { integrationId, mode: 'start', keepBrowserOpen });
  const runs = [run(true), run(false)];
  expect(await Promise.race(runs)).toMatchObject({ result: 'cancelled' });
  clock.mockRestore();
  expect(await agent.call('integrations_stop', { integrationId })).toMatchObject({ success: true });
  expect(await Promise.all(runs)).toMatchObject([{ result: 'cancelled' }, { result: 'cancelled' }]);

  // People see it beside their own runs.
  const readHistory = async () => {
    const resolve = { runHistory: { $each: true } } as const;
    const loadAs = await runMain(MainJazzClient.use((jazz) => jazz.getAccount));
    const instance = await PluginInstance.load(integrationId, { resolve, loadAs });
    return instance.$isLoaded ? instance.runHistory.map(({ result }) => result) : [];
  };
  await expect.poll(readHistory).toEqual(['cancelled', 'cancelled']);

  // Whoever asks for the same waits for the same run, which goes on until nobody does.
  const callers = [new AbortController(), new AbortController()];
  const input = { integrationId, mode: 'start' };
  const joined = callers.map(({ signal }) => agent.call('integrations_run', input, { signal }).catch(String));
  const listRunIds = async () =>
    (await test.rpc.dev.listRunningInstances({ orgId: test.orgId })).instances.map(({ runId }) => runId);
  await expect.poll(listRunIds).toHaveLength(1);
  const runIds = await listRunIds();
  callers[0]?.abort();
  await joined[0];
  expect(await listRunIds()).toEqual(runIds);
  callers[1]?.abort();
  await expect.poll(listRunIds).toEqual([]);

  const ofPerson = test.rpc.app.runPlugin({
    runId: 'by-hand',
    pluginId: 'mail',
    plugin: builtInMailPlugin,
    instanceId: integrationId,
    orgId: test.orgId,
    mode: 'start',
  });
  await expect.poll(listRunIds).toEqual(['by-hand']);
  expect(await agent.call('integrations_run', input)).toMatchObject({
    error: expect.stringContaining('Somebody else') as unknown,
  });
  await test.rpc.app.stopPlugin({ instanceId: integrationId });
  await ofPerson;
  server.close();
  await test.rpc.dev.deleteInstance({ orgId: test.orgId, instanceId: integrationId });
});

it.each([
  ['integrations_stop', {}],
  ['debug_continue', {}],
  ['debug_step_state', { stepPath: 's-0' }],
  ['debug_screenshot', {}],
  ['debug_get_html', {}],
  ['debug_run_js', { script: '1' }],
  ['debug_network', {}],
])('%s reaches no integration of another organization', async (tool, parameters) => {
  await using agent = await connectAgent(await start());
  await expect(agent.call(tool, { integrationId: 'co_other', ...parameters })).rejects.toThrow(
    'Integration co_other not found in organization',
  );
});
