import { atom, useAtomValue, useSetAtom } from 'jotai';
import { atomWithStorage, unwrap } from 'jotai/utils';
import { useEffect, useMemo } from 'react';
import {
  catalogueQuery,
  encryptedCatalogueFormat,
  getPluginKeyId,
  openCatalogue,
  type RemotePluginEntry,
} from '#main/plugin-format/remote-catalogue.ts';
import type { PluginListEntry } from '#main/plugins/catalogue/local-plugins.ts';
import {
  type InstalledPlugin,
  mergePlugins,
  type PluginLoadType,
  type PluginLoadTypes,
} from '#renderer/integrations/catalogue/installed-plugins.ts';
import { applyRepair, repairedPluginsAtom } from '#renderer/integrations/heal/repaired-plugins.ts';
import { translateMailPlugin } from '#renderer/integrations/mail/translate-mail-plugin.ts';
import { pluginCatalogKeyAtom } from '#renderer/integrations/use-plugin-catalog-key.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';
import { webAddress } from '#renderer/web-api.ts';

const cacheKey = 'last-build-hash';

interface RemoteCatalogue {
  /** The maker's last answer as it came, so that the catalogue is there without a network too. */
  readonly answer: string;
  /** What it holds, once it has been opened with a key. */
  readonly opened?: { readonly key: string | undefined; readonly plugins: RemotePluginEntry[] };
}

const cachedAnswer = localStorage.getItem(cacheKey);
const remoteCatalogCacheAtom = atom<RemoteCatalogue | undefined>(
  cachedAnswer === null ? undefined : { answer: cachedAnswer },
);

/** Undefined until the main process has answered. */
const localPluginsAtom = atom<readonly PluginListEntry[] | undefined>(undefined);

const pluginLoadTypesAtom = atomWithStorage<PluginLoadTypes>('plugin-load-type', {}, undefined, { getOnInit: true });

const remotePluginsAtom = atom(async (get): Promise<RemotePluginEntry[]> => {
  const cache = get(remoteCatalogCacheAtom);
  const key = get(pluginCatalogKeyAtom);
  if (!cache) return [];
  if (cache.opened && cache.opened.key === key) return cache.opened.plugins;
  try {
    return await openCatalogue(JSON.parse(cache.answer), key);
  } catch (error) {
    console.error('Failed to decrypt cached plugins:', error);
    return [];
  }
});

/** Everything that can be added. Undefined until it has been read for the first time. */
export const installedPluginsAtom = unwrap(
  atom(async (get): Promise<InstalledPlugin[] | undefined> => {
    const local = get(localPluginsAtom);
    const loadTypes = get(pluginLoadTypesAtom);
    const remote = await get(remotePluginsAtom);
    const repairs = get(repairedPluginsAtom);
    return local && mergePlugins(local, remote, loadTypes).map((entry) => applyRepair(entry, repairs));
  }),
  (previous) => previous,
);

export function useInstalledPlugins(): InstalledPlugin[] | undefined {
  const { t } = useI18n();
  const plugins = useAtomValue(installedPluginsAtom);
  return useMemo(() => plugins?.map((entry) => translateMailPlugin(entry, t)), [plugins, t]);
}

/** Undefined while the catalogue loads, and when no plugin has this id. */
export function useInstalledPlugin(pluginId: string | undefined): InstalledPlugin | undefined {
  const { t } = useI18n();
  const entry = useAtomValue(installedPluginsAtom)?.find(({ id }) => id === pluginId);
  return useMemo(() => entry && translateMailPlugin(entry, t), [entry, t]);
}

const fetchRemotePluginCatalogAtom = atom(null, async (get, set, key: string | undefined) => {
  if (!key) return;
  const response = await fetch(await webAddress(catalogueQuery(key)));
  if (!response.ok) throw new Error(`The plugin catalogue was answered with status ${response.status}`);
  const received: unknown = await response.json();
  const { data: sealed } = encryptedCatalogueFormat.safeParse(received);
  const answer = JSON.stringify(sealed ? { ...sealed, kid: getPluginKeyId(key) } : received);
  if (answer === get(remoteCatalogCacheAtom)?.answer) return;
  // Fails for one that can't be opened: it must not take the place of one that can.
  const plugins = await openCatalogue(received, key);
  set(remoteCatalogCacheAtom, { answer, opened: { key, plugins } });
  // Last: one that is too large to be kept can still be used until the program ends.
  localStorage.setItem(cacheKey, answer);
});

const refreshLocalPluginsAtom = atom(null, async (_get, set) => {
  set(localPluginsAtom, await rpcClient.app.getPluginsFromDirectory());
});

/** Reads the plugins of this device again. */
export const useRefreshLocalPlugins = () => useSetAtom(refreshLocalPluginsAtom);

/** Chooses between the plugin in the local directory and the published one of the same id. */
export const setPluginLoadTypeAtom = atom(null, (get, set, { id, type }: { id: string; type: PluginLoadType }) => {
  const { [id]: _, ...others } = get(pluginLoadTypesAtom);
  set(pluginLoadTypesAtom, type === 'local' ? { ...others, [id]: type } : others);
});

/** Keeps the catalogue fresh: the user may come back from editing a plugin. Mounted once. */
export function usePluginCatalogRefresh(): void {
  const key = useAtomValue(pluginCatalogKeyAtom);
  const fetchRemotePlugins = useSetAtom(fetchRemotePluginCatalogAtom);
  const refreshLocalPlugins = useRefreshLocalPlugins();

  useEffect(() => {
    const refresh = () => {
      // What is known already stays: the next focus tries again.
      fetchRemotePlugins(key).catch((error: unknown) => console.warn('The plugin catalogue is not refreshed', error));
      refreshLocalPlugins().catch((error: unknown) => console.warn('The local plugins are not refreshed', error));
    };
    refresh();
    window.addEventListener('focus', refresh);
    return () => window.removeEventListener('focus', refresh);
  }, [key, fetchRemotePlugins, refreshLocalPlugins]);
}
