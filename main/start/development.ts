import { setPluginDirectoryOverride } from '#main/plugins/catalogue/plugin-directory.ts';
import { setSyncServerOverride } from '#main/settings/service-addresses.ts';
import { queueAuthCredentials } from '#main/start/deep-links.ts';

/** Choices of a developer, made in the environment, for a program that runs from its sources. */
export function applyDevelopmentEnvironment(): void {
  const { QUILLKITE_DEV_JAZZ_PEER: syncServer } = process.env;
  if (syncServer) setSyncServerOverride(syncServer);
  const { QUILLKITE_DEV_PLUGIN_DIR: pluginDirectory } = process.env;
  if (pluginDirectory) setPluginDirectoryOverride(pluginDirectory);
  const { QUILLKITE_DEV_ACCOUNT_ID: accountID = '', QUILLKITE_DEV_ACCOUNT_SECRET: accountSecret = '' } = process.env;
  if (accountID.startsWith('co_') && accountSecret)
    queueAuthCredentials({ accountID, accountSecret, isExpected: true });
  else if (accountID || accountSecret) {
    console.warn(
      '[Dev Auth] Set both QUILLKITE_DEV_ACCOUNT_ID (co_...) and QUILLKITE_DEV_ACCOUNT_SECRET to enable startup authentication',
    );
  }
}
