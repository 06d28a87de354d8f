import type { PluginInstance } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { addPluginInstance, listPluginInstances, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization, useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { useInstalledPlugins } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { useChangeCheck } from '#renderer/organizations/use-may-change.ts';

export type AddPlugin = (
  plugin: Pick<JsonPlugin, 'id' | 'name'>,
  onCreated?: (instance: PluginInstance) => void,
) => Promise<PluginInstance | undefined>;

/** The integrations of the open organization, what can be added, and the way to do it. */
export function usePluginInstances() {
  const organization = useCurrentOrganization(withPluginInstances);
  const installedPlugins = useInstalledPlugins();
  const addPlugin = useAddPlugin();
  const pluginInstances = organization.$isLoaded ? listPluginInstances(organization) : [];
  return {
    installedPlugins,
    pluginInstances,
    isLoading: !organization.$isLoaded,
    /** It isn't known which there are, and won't be. */
    isLost: organization.$jazz.loadingState === 'unavailable',
    addPlugin,
  };
}

/** Adds an integration to the open organization. Says so when it can't, and then gives nothing. */
export function useAddPlugin(): AddPlugin {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const orgId = useCurrentOrgId();
  const mayChange = useChangeCheck();

  return async ({ id: pluginId, name }, onCreated) => {
    if (!orgId) {
      toast.error(t('app.noOrg'));
      return undefined;
    }
    const organization = await Organization.load(orgId, { resolve: withPluginInstances });
    if (!organization.$isLoaded) {
      toast.error(t('app.loadOrgFailed'));
      return undefined;
    }
    const missing = organization.pluginInstances?.find(({ $isLoaded }) => !$isLoaded);
    if (missing) {
      // It may be of the same plugin, and the two would share a sign-in.
      track('Plugin Instance Not Loaded', { plugin_id: pluginId, instance_id: missing.$jazz.id, org_id: orgId });
      toast.error(t('app.loadInstancesFailed'));
      return undefined;
    }
    if (!mayChange(organization)) return undefined;
    const instance = addPluginInstance(organization, { pluginId, name });
    if (!instance) {
      toast.error(t('app.noInstances'));
      return undefined;
    }
    onCreated?.(instance);
    track('Added Plugin', { plugin_name: name, plugin_id: pluginId, org_id: orgId, org_name: organization.name });
    return instance;
  };
}
