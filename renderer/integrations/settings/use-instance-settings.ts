import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useMemo, useState } from 'react';
import { autofillConfigFields } from '#main/browser/shared/autofill-option.ts';
import { getExposedOptionKeys, type PluginConfigChanges } from '#main/plugins/shared/plugin-config.ts';
import type { RunPluginInput } from '#main/plugins/shared/run-request.ts';
import type { PluginRunState, PluginRunStatus } from '#main/plugins/shared/run-state.ts';
import { useInstalledPlugin } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { chooseMailAccountView, needsReauthInstancesAtom } from '#renderer/integrations/mail/mail-account.ts';
import type { RunOptions } from '#renderer/integrations/runs/run-instance.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { useConfigOptionsReload } from '#renderer/integrations/settings/use-config-options-reload.ts';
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

export type InstanceSettings = ReturnType<typeof useInstanceSettings>;

const errorOf = (state: PluginRunState | undefined) => state?.error ?? undefined;

/** One integration as its settings show it: what is stored, what is entered, and how it is doing. */
export function useInstanceSettings(instanceId: string) {
  const { t } = useI18n();
  const controller = usePluginRunController(instanceId);
  const { plugin, instance } = controller;
  const error = useRunStateValue(instanceId, errorOf);
  const entry = useInstalledPlugin(instance?.pluginId ?? '');
  const config = useQuery({
    ...instanceConfigQuery(instanceId, plugin?.id ?? ''),
    enabled: plugin !== undefined,
  });
  /** The vendor's page as the last run from here left it. */
  const [pageHtml, setPageHtml] = useState<string>();
  const [keepsBrowserOpen, setKeepsBrowserOpen] = useState(false);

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
    await rpcClient.app.updateInstanceConfig({ instanceId, changes });
    await rpcClient.app.initializeInstanceState([{ instanceId, pluginId: plugin.id }]);
    await config.refetch();
  };
  const form = useIntegrationConfigForm({
    schema,
    defaultValue: config.data,
    dynamicOptionKeys: useMemo(() => plugin && getExposedOptionKeys(plugin), [plugin]),
    onSubmit: storeConfig,
  });

  /** Every run begins with it. False when a value is missing or could not be stored, which the form then shows. */
  const ensureConfigSaved = async () => (form.hasChanged ? form.handleSave() : form.validateAndHandleErrors());

  const run = async (method: RunPluginInput['mode'], options?: RunOptions) => {
    if (!(await ensureConfigSaved())) return undefined;
    const result = await controller[method]?.({ devMode: keepsBrowserOpen, ...options });
    setPageHtml(result?.html);
    return result;
  };
  const optionsReload = useConfigOptionsReload(instanceId, () => run('getConfigOptions'));

  const hasErrors = Object.keys(form.errors).length > 0;
  /** What was missing has been entered, and is stored with the next run. */
  const isCompleted = controller.status === 'needs-configuration' && form.hasChanged;
  const isRefused = useAtomValue(needsReauthInstancesAtom).has(instanceId);
  const mailAccount =
    plugin?.id === 'mail' && config.isFetched
      ? chooseMailAccountView({ data: form.data, status: controller.status, error, isRefused })
      : undefined;
  const ownStatus: PluginRunStatus = hasErrors ? 'needs-configuration' : isCompleted ? 'ready' : controller.status;

  return {
    instanceId,
    controller,
    entry,
    form,
    config,
    /** Of a mailbox: what its settings show. */
    mailAccount,
    status: mailAccount === 'expired' ? ('needs-auth' as const) : ownStatus,
    /** Why the last run failed. */
    error,
    pageHtml,
    /** As it is, also with values missing. */
    storeConfig,
    ensureConfigSaved,
    /** Whether runs from here show the browser and leave its tab as it is in the end. */
    keepsBrowserOpen,
    setKeepsBrowserOpen,
    /** Undefined when the configuration has a gap. */
    run,
    optionsReload,
    start: (options?: RunOptions) => run('start', options),
  };
}
