import { useCoState } from 'jazz-tools/react';
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { PluginInstance } from '#main/data/shared/document.ts';
import { activeRunStatuses, type PluginRunState, type PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { isDevPluginEntry, isOutdatedPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useInstalledPlugin, useInstalledPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import {
  createFailingController,
  createPluginRunController,
  inertPluginRunController,
  type PluginRunController,
} from '#renderer/integrations/runs/plugin-run-controller.ts';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { isPluginRunBusy, resolveRunStatus } from '#renderer/integrations/runs/run-status.ts';
import { toRunnableInstance } from '#renderer/integrations/runs/runnable-instance.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useMayChange } from '#renderer/organizations/use-may-change.ts';

const statusOf = (state: PluginRunState | undefined): PluginRunStatus => state?.status ?? 'ready';

/**
 * Starts and stops the runs of one integration and tells how it is doing.
 *
 * Draws anew when the status changes. Steps and documents of a run: `usePluginRunState`.
 */
export function usePluginRunController(instanceId: string | undefined) {
  const instance = useCoState(PluginInstance, instanceId);
  const organization = useCurrentOrganization();
  const mayChange = useMayChange();
  const { t } = useI18n();
  const { track } = useAnalytics();
  const isCatalogueKnown = useInstalledPlugins() !== undefined;
  const entry = useInstalledPlugin(instance.$isLoaded ? instance.pluginId : undefined);
  const lastStatus = resolveRunStatus(useRunStateValue(instanceId, statusOf), entry);
  const isRepairing = useAtomValue(healStatesAtom)[instanceId ?? '']?.status === 'running';
  // Between two attempts of the agent the next run is about to begin.
  const status = isRepairing && (lastStatus === 'error' || lastStatus === 'success') ? 'check-auth' : lastStatus;

  const controller = useMemo((): PluginRunController => {
    if (!instance.$isLoaded || !organization.$isLoaded || !isCatalogueKnown) return inertPluginRunController;
    // All that was collected could not be stored in the end.
    if (!mayChange) return createFailingController(instance.$jazz.id, t('app.readOnlyHint'));
    const runnable = toRunnableInstance({ instance, organization, entry, track });
    if (runnable) return createPluginRunController(runnable);
    return createFailingController(instance.$jazz.id, entry?.error ?? `Plugin ${instance.pluginId} not found`);
  }, [instance, organization, isCatalogueKnown, mayChange, entry, track, t]);

  return {
    ...controller,
    status,
    isRunning: isPluginRunBusy(status),
    /** At work, or waiting for the user. */
    isActive: activeRunStatuses.has(status),
    needsConfig: status === 'needs-configuration',
    instance: instance.$isLoaded ? instance : undefined,
    /** One whose definition has a fault can't run. */
    plugin: entry?.error === undefined ? entry?.plugin : undefined,
    isLocalPlugin: entry?.type === 'local',
    /** This version of the program is too old for the published plugin. */
    isOutdated: isOutdatedPlugin(entry),
    isDevPlugin: entry !== undefined && isDevPluginEntry(entry),
  };
}
