import { mkdtemp, rm, writeFile } from 'node:fs/promises';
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
  };
  for (const [file, text] of Object.entries(files)) await writeFile(path.join(folder, file), text);
  setPluginDirectoryOverride(folder);
  const { app } = connectRpc();
  const plugins = ['faulty', 'new'].map((id) => ({ id, name: 'Made by the agent', ...steps }));
  await app.setCreatedPlugins({ plugins: [...plugins, { id: 'half' }] });

  const entries = await app.getPluginsFromDirectory();
  expect(Object.fromEntries(entries.map(({ file, error }) => [file, error?.split(': ')[1]]))).toEqual({
    email: undefined,
    'created:new': undefined,
    'draft.json': undefined,
    'faulty.json': 'Missing required field "getDocuments"',
  });
});
