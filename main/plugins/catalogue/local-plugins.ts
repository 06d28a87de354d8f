import { readdir, readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { type PluginDefinition, readPluginDefinition } from '#main/plugin-format/plugin-definition.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { describeBrokenPlugin } from '#main/plugins/catalogue/broken-plugin.ts';
import { builtInMailPlugin } from '#main/plugins/catalogue/built-in-mail-plugin.ts';
import { currentPluginDirectory } from '#main/plugins/catalogue/plugin-directory.ts';

interface PluginFile {
  /** Its name in the directory; "created:" and its id for a plugin that the agent made; "email" for the mailbox. */
  readonly file: string;
  /** Absent for what is a part of the program. */
  readonly lastUpdated?: Date;
  readonly type: 'local';
  readonly createdByAgent?: boolean;
}

export type PluginListEntry = PluginFile & PluginDefinition;

/** Other files may be so large that reading them would hold everything up. */
const maxFileSize = 5_000_000;

/** The plugins among the files of a directory. Fails when it can't be read. */
export async function loadLocalPlugins(directory: string): Promise<PluginListEntry[]> {
  const files = (await readdir(directory)).filter((file) => file.endsWith('.json')).toSorted();
  const entries = await Promise.all(
    files.map(async (file) => {
      const location = path.join(directory, file);
      try {
        const { size, mtime: lastUpdated } = await stat(location);
        if (size > maxFileSize) return undefined;
        return readEntry({ file, lastUpdated, type: 'local' }, await readFile(location, 'utf8'));
      } catch (error) {
        // Editors put links there that lead nowhere, to mark the file that is open.
        console.warn(`${location} cannot be read:`, error);
        return undefined;
      }
    }),
  );
  return nameDuplicates(entries.filter((entry) => entry !== undefined));
}

function readEntry(source: PluginFile, text: string): PluginListEntry | undefined {
  // Some editors begin a file with an invisible mark.
  const json = text.replace(/^\uFEFF/, '');
  let value: unknown;
  try {
    value = JSON.parse(json);
  } catch {
    const broken = describeBrokenPlugin(json);
    return broken && { ...source, ...broken };
  }
  const definition = readPluginDefinition(value);
  return definition && { ...source, ...definition };
}

/** Only one of them can run. The others are listed under an id of their own, to be found and mended. */
function nameDuplicates(entries: readonly PluginListEntry[]): PluginListEntry[] {
  const files = new Map<string, string>();
  return entries.map((entry) => {
    const { file, plugin } = entry;
    const { id, name } = plugin;
    const other = files.get(id);
    if (other === undefined) files.set(id, file);
    return other === undefined
      ? entry
      : { ...entry, plugin: { id: `${id} (${file})`, name }, error: `${other} has the same id "${id}"` };
  });
}

let createdPlugins: readonly JsonPlugin[] = [];

/** The plugins that the agent made for this user. Pages keep them among the records and hand them over. */
export function setCreatedPlugins(plugins: readonly JsonPlugin[]): void {
  createdPlugins = plugins;
}

export const getCreatedPlugins = (): readonly JsonPlugin[] => createdPlugins;

/** The mailbox, and the files of the directory. Never fails. */
export async function listDevicePlugins(): Promise<PluginListEntry[]> {
  return [{ file: 'email', type: 'local', plugin: builtInMailPlugin }, ...(await listDirectoryPlugins())];
}

/** The same with what the agent made, unless a file takes its place. */
export async function listLocalPlugins(): Promise<PluginListEntry[]> {
  const onDevice = await listDevicePlugins();
  const ids = new Set(onDevice.map(({ plugin }) => plugin.id));
  return [...onDevice, ...createdPlugins.filter(({ id }) => !ids.has(id)).map(toCreatedEntry)];
}

export const toCreatedEntry = (plugin: JsonPlugin): PluginListEntry => ({
  file: `created:${plugin.id}`,
  lastUpdated: new Date(0),
  type: 'local',
  createdByAgent: true,
  plugin,
});

async function listDirectoryPlugins(): Promise<PluginListEntry[]> {
  const directory = currentPluginDirectory();
  if (!directory) return [];
  try {
    return await loadLocalPlugins(directory);
  } catch (error) {
    console.error(`Failed to read plugins from path ${directory}:`, error);
    return [];
  }
}
