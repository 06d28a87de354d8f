import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { autofillConfigFields } from '#main/browser/shared/autofill-option.ts';
import { getExposedOptionKeys, type PluginConfigChanges } from '#main/plugin-format/plugin-config.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { findErrorTag } from '#renderer/describe-failure.ts';
import { useIntegrationConfigForm } from '#renderer/integrations/settings/use-integration-config-form.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

/**
 * The stored configuration with the plugin's defaults. A locked key store is told at once, and asked again only when the
 * user wants it: its own question takes the focus, and gives it back.
 */
export const instanceConfigQuery = (instanceId: string, pluginId: string) =>
  rpcQueryUtils.app.getInstanceConfig.queryOptions({
    input: { instanceId, pluginId },
    retry: false,
    refetchOnWindowFocus: ({ state }) => state.status !== 'error',
  });

/** What is stored of an integration's configuration and credentials, and the form in which the user changes it. */
export function useInstanceConfig(instanceId: string, plugin: JsonPlugin | undefined) {
  const { t } = useI18n();
  const config = useQuery({
    ...instanceConfigQuery(instanceId, plugin?.id ?? ''),
    enabled: plugin !== undefined,
  });
  const schema = useMemo(() => {
    if (!plugin) return undefined;
    const titles = {
      username: t('integrations.autofillUsername'),
      password: t('integrations.autofillPassword'),
      otp: t('integrations.autofillOtp'),
    };
    // Mailboxes have fields of their own for the same.
    const credentials = plugin.id === 'mail' ? {} : autofillConfigFields(plugin.autofill, titles);
    return { ...plugin.configSchema, ...credentials };
  }, [plugin, t]);

  const storeConfig = async (changes: PluginConfigChanges) => {
    if (!plugin) return;
    await rpcClient.app.updateInstanceConfig({ instanceId, pluginId: plugin.id, changes });
    await rpcClient.app.initializeInstanceState([{ instanceId, pluginId: plugin.id }]);
    await config.refetch();
  };
  const form = useIntegrationConfigForm({
    schema,
    defaultValue: config.data,
    dynamicOptionKeys: useMemo(() => plugin && getExposedOptionKeys(plugin), [plugin]),
    onSubmit: storeConfig,
  });

  return {
    config,
    form,
    /** As it is, also with values missing. */
    storeConfig,
    /** Every run begins with it. False when a value is missing or could not be stored, which the form then shows. */
    ensureConfigSaved: async () => {
      if (form.hasChanged) return form.handleSave();
      if (!form.validateAndHandleErrors()) return false;
      // Who has been asked for the data again can also go on without.
      if (findErrorTag(config.error) === 'ConfigOfOtherPluginError') await storeConfig({});
      return true;
    },
  };
}
