import { useAtomValue } from 'jotai';
import { useState } from 'react';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { useInstalledPlugin } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { useAgentRepair } from '#renderer/integrations/heal/agent-repair.tsx';
import { chooseMailAccountView, needsReauthInstancesAtom } from '#renderer/integrations/mail/mail-account.ts';
import type { RunOptions } from '#renderer/integrations/runs/run-instance.ts';
import { lastPageHtmlAtom, useRunError } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { useConfigOptionsReload } from '#renderer/integrations/settings/use-config-options-reload.ts';
import { useInstanceConfig } from '#renderer/integrations/settings/use-instance-config.ts';

export type InstanceSettings = ReturnType<typeof useInstanceSettings>;

/** One integration as its settings show it: its configuration, how it is doing, and the runs that begin there. */
export function useInstanceSettings(instanceId: string) {
  const controller = usePluginRunController(instanceId);
  const { plugin, instance } = controller;
  const configuration = useInstanceConfig(instanceId, plugin);
  const { config, form, ensureConfigSaved } = configuration;
  const entry = useInstalledPlugin(instance?.pluginId ?? '');
  const error = useRunError(instanceId);
  const repair = useAgentRepair(instanceId);
  const pageHtml = useAtomValue(lastPageHtmlAtom)[instanceId];
  const [keepsBrowserOpen, setKeepsBrowserOpen] = useState(false);

  const run = async (method: RunPluginInput['mode'], options?: RunOptions) => {
    if (!(await ensureConfigSaved())) return undefined;
    return controller[method]?.({ devMode: keepsBrowserOpen, ...options });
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
    ...configuration,
    instanceId,
    controller,
    entry,
    /** Of a mailbox: what its settings show. */
    mailAccount,
    status: mailAccount === 'expired' ? ('needs-auth' as const) : ownStatus,
    /** Why the last run failed. */
    error,
    /** The vendor's page as the last run left it, which may have been a repair's. */
    pageHtml,
    /** Whether runs from here show the browser and leave its tab as it is in the end. */
    keepsBrowserOpen,
    setKeepsBrowserOpen,
    /** Undefined when the configuration has a gap. */
    run,
    start: (options?: RunOptions) => run('start', options),
    /** Undefined where there is nothing for the agent to do. */
    repair:
      repair &&
      (async (healNote?: string) => {
        if (await ensureConfigSaved()) await repair({ healNote, devMode: keepsBrowserOpen });
      }),
    optionsReload,
  };
}
