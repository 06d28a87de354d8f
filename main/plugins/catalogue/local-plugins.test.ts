import { mkdtemp, readdir, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { setPluginDirectoryOverride } from '#main/plugins/catalogue/plugin-directory.ts';
import { connectRpc } from '#main/rpc/connect-rpc.ts';

const steps = { checkAuth: [], startAuth: [], getDocuments: [] };

it('lists the files of the directory, and of what the agent made all that no file replaces', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'plugins-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  const files = {
    'draft.json': JSON.stringify({ id: 'draft', name: 'Draft', ...steps }),
    'faulty.json': JSON.stringify({ id: 'faulty', name: 'Faulty', checkAuth: [], startAuth: [] }),
    'nameless.json': JSON.stringify({ id: 'nameless', ...steps }),
    'notes.json': 'not JSON',
    'typing.json': '{\n  "id": "typing",\n  "name": "Typing"\n  "startAuth": [],\n  "getDocuments": []\n}',
    'half.json': `${JSON.stringify({ id: 'half', name: 'Half', ...steps }, null, 2).slice(0, -2)},`,
    'value.json': '{\n  "id": "value",\n  "startAuth": [],\n  "name": none\n}',
    'zweite.json': JSON.stringify({ id: 'draft', name: 'Copy', ...steps }),
  };
  for (const [file, text] of Object.entries(files)) await writeFile(path.join(folder, file), text);
  await symlink('anna@laptop.4711', path.join(folder, '.#draft.json'));
  setPluginDirectoryOverride(folder);
  const { app } = connectRpc();
  const plugins = ['faulty', 'new'].map((id) => ({ id, name: 'Made by the agent', ...steps }));
  await app.setCreatedPlugins({ plugins: [...plugins, { id: 'half' }] });

  const entries = await app.getPluginsFromDirectory();
  expect(Object.fromEntries(entries.map(({ file, error }) => [file, error?.split(': ').at(-1)]))).toEqual({
    email: undefined,
    'created:new': undefined,
    'draft.json': undefined,
    'faulty.json': 'Missing required field "getDocuments"',
    'typing.json': 'There is a typing mistake in line 4',
    'half.json': 'There is a typing mistake in line 6',
    'value.json': 'There is a typing mistake in line 4',
    'zweite.json': 'draft.json has the same id "draft"',
  });
  // Whole, to be mended.
  expect(entries.find(({ error }) => error)?.plugin).toMatchObject({ id: 'faulty', checkAuth: [], startAuth: [] });
});

it('saves an edited plugin in the order of its file, and only there', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'plugins-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  setPluginDirectoryOverride(folder);
  const file = path.join(folder, 'draft.json');
  const snippet = { comment: 'Mine', snippet: 'getInvoiceFromStripeUrl', action: 'runSnippet', args: { url: '1' } };
  const unknown = { getDocument: [snippet], 'x-notes': 'Ours' };
  const stored = {
    name: 'Draft',
    id: 'draft',
    ...unknown,
    startAuth: [],
    getDocuments: [snippet],
    checkAuth: [],
    homepage: 'x',
  };
  await writeFile(file, JSON.stringify(stored));
  const { app } = connectRpc();
  const entry = (await app.getPluginsFromDirectory()).find(({ plugin }) => plugin.id === 'draft');
  const { homepage: _, ...plugin } = { homepage: '', ...entry?.plugin, id: 'draft', description: 'New' };

  await app.savePlugin({ plugin, lastUpdated: entry?.lastUpdated });
  const { homepage: _removed, ...kept } = stored;
  const saved = { ...kept, description: 'New', userAgentOverride: true, autofill: true };
  const text = await readFile(file, 'utf8');
  expect(JSON.parse(text)).toEqual(saved);
  expect(text.startsWith(JSON.stringify(kept, null, 2).slice(0, -2))).toBe(true);

  await expect(app.savePlugin({ plugin, lastUpdated: new Date(0) })).rejects.toThrow('changed by another program');
  await expect(app.savePlugin({ plugin: { ...plugin, id: 'mail' } })).rejects.toThrow('no_plugin_found');
  expect(await readFile(file, 'utf8')).toBe(text);
  expect(await readdir(folder)).toEqual(['draft.json']);
});
