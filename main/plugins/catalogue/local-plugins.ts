import { readdir, readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { z } from 'zod';
import { currentPluginDirectory } from '#main/plugins/catalogue/plugin-directory.ts';
import { formatPluginSchemaError, type JsonPlugin, readPlugin } from '#main/plugins/shared/plugin-format.ts';

interface PluginFile {
  /** Its name in the directory. */
  readonly file: string;
  readonly lastUpdated: Date;
  readonly type: 'local';
}

/** One whose definition has a fault is shown with it, but can't run. */
export type PluginListEntry = PluginFile &
  (
    | { readonly plugin: JsonPlugin; readonly error?: undefined }
    | { readonly plugin: Pick<JsonPlugin, 'id' | 'name'>; readonly error: string }
  );

const namedPlugin = z.looseObject({ id: z.string(), name: z.string() });

/** The plugins among the files of a directory. Fails when it can't be read. */
export async function loadLocalPlugins(directory: string): Promise<PluginListEntry[]> {
  const files = (await readdir(directory)).filter((file) => file.endsWith('.json'));
  const entries = await Promise.all(
    files.map(async (file) => {
      const location = path.join(directory, file);
      const [text, { mtime: lastUpdated }] = await Promise.all([readFile(location, 'utf8'), stat(location)]);
      return readEntry({ file, lastUpdated, type: 'local' }, text);
    }),
  );
  return entries.filter((entry) => entry !== undefined);
}

function readEntry(source: PluginFile, text: string): PluginListEntry | undefined {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    return undefined; // Other files may lie there as well.
  }
  const reading = readPlugin(value);
  if (reading.success) return { ...source, plugin: reading.data };
  const { data: plugin } = namedPlugin.safeParse(value);
  const error = `Plugin doesn't match expected schema: ${formatPluginSchemaError(reading.problems)}`;
  return plugin && { ...source, plugin, error };
}

/** Every plugin that lies on this device. Never fails. */
export async function listLocalPlugins(): Promise<PluginListEntry[]> {
  const directory = currentPluginDirectory();
  if (!directory) return [];
  try {
    return await loadLocalPlugins(directory);
  } catch (error) {
    console.error(`Failed to read plugins from path ${directory}:`, error);
    return [];
  }
}
