import { AppAccount } from '#main/data/shared/account.ts';
import { PluginInstance, RunHistory } from '#main/data/shared/document.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import type { JsonPlugin } from '#main/plugins/shared/plugin-format.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useInstalledPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { DEFAULT_BROWSER_CONTEXT, getBrowserContextKey } from '#renderer/integrations/plugin-instance-operations.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const withInstances = { pluginInstances: { $each: { $onError: 'catch' } } } as const;

export type AddPlugin = (
  plugin: Pick<JsonPlugin, 'id' | 'name'>,
  onCreated?: (instance: PluginInstance) => void,
) => Promise<void>;

/** The integrations of the open organization, what can be added, and the way to do it. */
export function usePluginInstances() {
  const organization = useCurrentOrganization(withInstances);
  const installedPlugins = useInstalledPlugins();
  const addPlugin = useAddPlugin();
  // Those that do not load are left out; the others are no worse for it.
  const pluginInstances = organization.$isLoaded ? listLoaded(organization.pluginInstances ?? []) : [];
  return { installedPlugins, pluginInstances, addPlugin };
}

/** Adds an integration to the open organization. Says so when it can't. */
export function useAddPlugin(): AddPlugin {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const orgId = useCurrentOrgId();

  return async ({ id: pluginId, name }, onCreated) => {
    if (!orgId) {
      toast.error(t('app.noOrg'));
      return;
    }
    const organization = await Organization.load(orgId, { resolve: withInstances });
    if (!organization.$isLoaded) {
      toast.error(t('app.loadOrgFailed'));
      return;
    }
    const { pluginInstances } = organization;
    if (!pluginInstances) {
      toast.error(t('app.noInstances'));
      return;
    }
    const others = listLoaded(pluginInstances);
    if (others.length < pluginInstances.length) {
      // One of them may be of the same plugin, and the two would share a sign-in.
      const missing = pluginInstances.find(({ $isLoaded }) => !$isLoaded);
      track('Plugin Instance Not Loaded', { plugin_id: pluginId, instance_id: missing?.$jazz.id, org_id: orgId });
      toast.error(t('app.loadInstancesFailed'));
      return;
    }
    if (!AppAccount.getMe().canWrite(organization)) {
      toast.error(t('app.createInstanceFailed'));
      return;
    }
    const { owner } = organization.$jazz;
    const instance = PluginInstance.create({ name, pluginId, runHistory: RunHistory.create([], owner) }, owner);
    const browserContextId = getBrowserContextKey({
      hasLegacySharedContext: others.some((other) => other.browserContextId === DEFAULT_BROWSER_CONTEXT),
      hasSamePluginInstances: others.some((other) => other.pluginId === pluginId),
      instanceId: instance.$jazz.id,
      orgId,
      pluginId,
    });
    instance.$jazz.set('browserContextId', browserContextId);
    pluginInstances.$jazz.push(instance);
    onCreated?.(instance);
    track('Added Plugin', { plugin_name: name, plugin_id: pluginId, org_id: orgId, org_name: organization.name });
  };
}
