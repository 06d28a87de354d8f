/*
 * Gathers an integration, its organization and its plugin into the one object that runs work with.
 * `toRunnableInstance` builds it from an entry that the caller already has, as a hook does;
 * `findRunnableInstance` first looks the entry up in the shared store and then does the same.
 */
import type { PluginInstance } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import type { InstalledPlugin } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { installedPluginsAtom } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import type { RunnerAnalytics } from '#renderer/integrations/runs/run-analytics.ts';
import type { RunnableInstance } from '#renderer/integrations/runs/run-instance.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

interface RunnableParts {
  instance: PluginInstance;
  organization: Organization;
  /** Of the plugin. One whose definition has a fault can't run. */
  entry: InstalledPlugin | undefined;
  track: RunnerAnalytics['track'];
}

/** All that runs of an integration need. Undefined while its plugin can't run. */
export function toRunnableInstance({
  instance,
  organization,
  entry,
  track,
}: RunnableParts): RunnableInstance | undefined {
  // A missing plugin and a faulty one look alike to the caller. Whoever has to say why reads
  // `entry.error`, as `usePluginRunController` does.
  if (!entry || entry.error !== undefined) return undefined;
  const { plugin, type } = entry;
  const { id } = instance.$jazz;
  const { id: orgId } = organization.$jazz;
  const subject = {
    plugin_id: plugin.id,
    plugin_name: plugin.name,
    instance_id: id,
    instance_name: instance.name,
    org_id: orgId,
    org_name: organization.name,
  };
  // Names and the browser context are read once, here. A change to them needs a new object to
  // reach a run.
  return {
    id,
    displayName: getInstanceDisplayName(instance, plugin),
    browserContextId: instance.browserContextId,
    plugin,
    isLocalPlugin: type === 'local',
    source: entry,
    organization: { id: orgId, startDate: organization.startDate },
    analytics: { track, subject },
  };
}

/** The same with the plugin that is installed now. */
export function findRunnableInstance(parts: Omit<RunnableParts, 'entry'>): RunnableInstance | undefined {
  // Reads the store without subscribing, so it works outside of components and sees the catalogue
  // as it is at the call. While that is not known, the result is undefined, as for a plugin that
  // isn't installed.
  const entry = runStore.get(installedPluginsAtom)?.find(({ id }) => id === parts.instance.pluginId);
  return toRunnableInstance({ ...parts, entry });
}
