import { atom, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { SharedSecrets } from '#main/data/shared/account.ts';
import { serviceAddresses } from '#renderer/data/service-addresses.ts';

/** Opens the answers of the remote plugin catalogue. Undefined until the maker's record has loaded. */
export const pluginCatalogKeyAtom = atom<string | undefined>(undefined);

/** Loads the key of the plugin catalogue. Mounted once. */
export function usePluginCatalogKey(): void {
  const setKey = useSetAtom(pluginCatalogKeyAtom);

  useEffect(() => {
    const load = async () => {
      const { sharedSecretsId } = await serviceAddresses;
      if (!sharedSecretsId) return;
      const secrets = await SharedSecrets.load(sharedSecretsId);
      if (secrets.$isLoaded && secrets.latestBuildHash) setKey(secrets.latestBuildHash);
    };
    load().catch((error: unknown) => console.error('Failed to load configuration:', error));
  }, [setKey]);
}
