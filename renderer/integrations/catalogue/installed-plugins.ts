import type { PluginDefinition } from '#main/plugin-format/plugin-definition.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { RemotePluginEntry } from '#main/plugin-format/remote-catalogue.ts';
import type { PluginListEntry } from '#main/plugins/catalogue/local-plugins.ts';

export type PluginLoadType = 'local' | 'remote';

/** A plugin that the user can add and run, with the definition in use. */
export type InstalledPlugin = PluginDefinition & {
  /** Id of the plugin. */
  readonly id: string;
  /** Where the definition in use comes from. */
  readonly type: PluginLoadType;
  /** File name or address of the definition in use. */
  readonly file: string;
  /** Of a file on this device. */
  readonly lastUpdated?: Date;
  readonly availableTypes: readonly PluginLoadType[];
  readonly createdByAgent: boolean;
  /** What the maker publishes, where the agent has repaired it on this device. */
  readonly pluginBeforeRepair?: JsonPlugin;
  /** What the maker publishes, also while a local definition is in use. */
  readonly url?: string;
  readonly publishedPlugin?: PluginDefinition['plugin'];
  readonly publishedHash?: string | undefined;
  readonly publishedAt?: Date;
};

/** By plugin id. Absent means "remote". */
export type PluginLoadTypes = Readonly<Record<string, 'local'>>;

/** What lies on this device, then the rest of the catalogue. Of both, the published one wins unless the user chose. */
export function mergePlugins(
  localEntries: readonly PluginListEntry[],
  remoteEntries: readonly RemotePluginEntry[],
  loadTypes: PluginLoadTypes,
): InstalledPlugin[] {
  const merged = new Map<string, InstalledPlugin>();
  for (const { createdByAgent = false, ...entry } of localEntries) {
    const { id } = entry.plugin;
    if (merged.has(id)) continue;
    // The mailbox is a part of the program, not a file that somebody works on.
    const type = id === 'mail' ? 'remote' : 'local';
    merged.set(id, { ...entry, id, type, availableTypes: ['local'], createdByAgent });
  }
  for (const { lastUpdated: publishedAt, url, hash, ...definition } of remoteEntries) {
    const { id } = definition.plugin;
    const local = merged.get(id);
    if (local?.availableTypes.includes('remote')) continue;
    const published = { url, publishedPlugin: definition.plugin, publishedHash: hash, publishedAt };
    if (local && loadTypes[id] === 'local') {
      merged.set(id, { ...local, ...published, availableTypes: ['local', 'remote'] });
    } else {
      const availableTypes: PluginLoadType[] = local ? ['local', 'remote'] : ['remote'];
      const createdByAgent = local?.createdByAgent ?? false;
      merged.set(id, { ...definition, ...published, id, type: 'remote', file: url, availableTypes, createdByAgent });
    }
  }
  return [...merged.values()];
}

/** The maker publishes none with a fault: this version of the program is too old for it. */
export const isOutdatedPlugin = (entry: InstalledPlugin | undefined): boolean =>
  entry?.error !== undefined && entry.type !== 'local';

/** A plugin file that a developer works on. */
export const isDevPluginEntry = ({ type, createdByAgent }: InstalledPlugin): boolean =>
  type === 'local' && !createdByAgent;
