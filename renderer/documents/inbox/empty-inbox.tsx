import { useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { PLUGIN_CONFIG_INCOMPLETE } from '#main/plugin-format/plugin-config.ts';
import { activeRunStatuses } from '#main/plugin-format/run-state.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { createPluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';
import { findRunnableInstance } from '#renderer/integrations/runs/runnable-instance.ts';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { Button } from '#renderer/kit/button.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { MailIcon } from '#renderer/kit/icons.tsx';
import { LoadingButton } from '#renderer/kit/loading-button.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Looks for new mail, or for a mailbox where there is none. */
export function EmptyInbox() {
  const { t } = useI18n();
  const { pluginInstances, isLoading, installedPlugins, addPlugin } = usePluginInstances();
  const { openInstanceSettings } = useInstanceSettingsParam();
  const mailboxes = pluginInstances.filter(
    (instance) => instance.pluginId === 'mail' && !isPluginInstanceArchived(instance),
  );
  const mailPlugin = installedPlugins?.find(({ id }) => id === 'mail')?.plugin;
  const { isRunning, runAll } = useMailRuns();
  const open = ({ $jazz }: PluginInstance) => openInstanceSettings($jazz.id);
  if (isLoading) return null;

  return (
    <EmptyState
      picture={<MailIcon className="size-8" />}
      title={t('app.inboxEmpty')}
      description={t(mailboxes.length > 0 ? 'app.inboxRunHint' : 'app.inboxConnectHint')}
    >
      {mailboxes.length > 0 ? (
        <LoadingButton
          loading={isRunning}
          disabled={!installedPlugins}
          onClick={() => void runAll(mailboxes).then((incomplete) => incomplete && open(incomplete))}
        >
          {t('app.emailRun', { count: mailboxes.length })}
        </LoadingButton>
      ) : (
        <Button disabled={!mailPlugin} onClick={() => mailPlugin && void addPlugin(mailPlugin, open)}>
          {t('app.addEmail')}
        </Button>
      )}
    </EmptyState>
  );
}

function useMailRuns() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organization = useCurrentOrganization();
  const [isRunning, setIsRunning] = useState(false);

  /** One after the other; gives the first one that lacks a part of its configuration. */
  const runAll = async (mailboxes: readonly PluginInstance[]) => {
    if (!organization.$isLoaded) return undefined;
    setIsRunning(true);
    let incomplete: PluginInstance | undefined;
    const counts = { success: 0, error: 0 };
    for (const instance of mailboxes) {
      const { status = 'ready' } = runStore.get(pluginRunStatesAtom)[instance.$jazz.id] ?? {};
      const runnable = findRunnableInstance({ instance, organization, track });
      if (!runnable || activeRunStatuses.has(status)) continue;
      try {
        const { result, error } = await createPluginRunController(runnable).start();
        if (result !== 'cancelled') counts[result]++;
        if (error === PLUGIN_CONFIG_INCOMPLETE) incomplete ??= instance;
      } catch (error) {
        console.error('Failed to run email integration', error);
        counts.error++;
      }
    }
    setIsRunning(false);
    if (counts.error > 0) toast.error(t('app.emailFailed', { count: counts.error }));
    else if (counts.success > 0) toast.success(t('app.emailFinished', { count: counts.success }));
    return incomplete;
  };
  return { isRunning, runAll };
}
