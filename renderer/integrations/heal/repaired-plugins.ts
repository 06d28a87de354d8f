import { atomWithStorage } from 'jotai/utils';
import { readEntry } from '#main/data/shared/read-entry.ts';
import { type JsonPlugin, readPlugin } from '#main/plugin-format/plugin-format.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';

interface RepairedPlugin {
  readonly plugin: JsonPlugin;
  /** Of the published version that was repaired. */
  readonly publishedHash: string;
  readonly repairedAt: number;
}

/** By plugin id. They outlast the program. */
export const repairedPluginsAtom = atomWithStorage<Readonly<Record<string, RepairedPlugin>>>(
  'repaired-plugins',
  {},
  undefined,
  { getOnInit: true },
);

/** The plugin as it was repaired on this device, until the maker publishes another version. */
export function applyRepair(
  entry: InstalledPlugin,
  repairs: Readonly<Record<string, RepairedPlugin>>,
): InstalledPlugin {
  const repair = readEntry(repairs, entry.id);
  if (!repair || entry.type !== 'remote' || entry.publishedHash !== repair.publishedHash) return entry;
  // It may come from another version of the program.
  const reading = readPlugin(repair.plugin);
  if (!reading.success) return entry;
  const { data: plugin } = reading;
  // Of one that this version cannot read, nobody knows any step.
  const pluginBeforeRepair =
    entry.error === undefined ? entry.plugin : { ...plugin, checkAuth: [], startAuth: [], getDocuments: [] };
  return { ...entry, plugin, pluginBeforeRepair, error: undefined };
}
