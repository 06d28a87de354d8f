import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

interface PluginFolder extends AsyncDisposable {
  path: string;
}

/** A folder of plugins in development, for one test. */
export async function createPluginFolder(...plugins: { id: string; [key: string]: unknown }[]): Promise<PluginFolder> {
  const folder = await mkdtemp(path.join(tmpdir(), 'plugins-'));
  for (const plugin of plugins) await writeFile(path.join(folder, `${plugin.id}.json`), JSON.stringify(plugin));
  return { path: folder, [Symbol.asyncDispose]: () => rm(folder, { recursive: true }) };
}
