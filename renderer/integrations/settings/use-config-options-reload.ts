import { useState } from 'react';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import { saveConfigOptions } from '#renderer/integrations/runs/instance-config-options.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Asks the portal again for what it offers in fields of the configuration. `run` gives nothing when it can't begin. */
export function useConfigOptionsReload(instanceId: string, run: () => Promise<PluginRunResult | undefined>) {
  const { t } = useI18n();
  const [isReloading, setIsReloading] = useState(false);

  const reload = async () => {
    setIsReloading(true);
    try {
      const { result, error, state } = (await run()) ?? {};
      if (result === 'error') throw new Error(error);
      await saveConfigOptions(instanceId, state?.configOptions?.options ?? {});
    } catch (error) {
      console.error('Failed to reload config options:', error);
      toast.error(t('integrations.reloadOptionsFailed'));
    }
    setIsReloading(false);
  };
  return { isReloading, reload };
}
