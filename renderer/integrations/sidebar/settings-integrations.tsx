import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { isDevPluginEntry } from '#renderer/integrations/catalogue/installed-plugins.ts';
import { useInstalledPlugin } from '#renderer/integrations/catalogue/plugin-catalogue.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { SidebarNavItem } from '#renderer/layout/sidebar-nav-item.tsx';

/** Links to the settings of each integration, in the order of the documents' sidebar. */
export function SettingsIntegrations() {
  const { pluginInstances } = usePluginInstances();
  return pluginInstances.map((instance) => <IntegrationLink key={instance.$jazz.id} instance={instance} />);
}

function IntegrationLink({ instance }: { instance: PluginInstance }) {
  const orgId = useCurrentOrgId();
  const entry = useInstalledPlugin(instance.pluginId);
  const homepage = entry?.error === undefined ? entry?.plugin.homepage : undefined;
  return (
    <SidebarNavItem
      href={`/org/${orgId}/instance/${instance.$jazz.id}/settings`}
      icon={
        <IntegrationIcon
          pluginId={instance.pluginId}
          homepage={homepage}
          isDevMode={entry !== undefined && isDevPluginEntry(entry)}
        />
      }
      className={isPluginInstanceArchived(instance) ? 'opacity-50' : undefined}
    >
      {getInstanceDisplayName(instance, entry?.plugin)}
    </SidebarNavItem>
  );
}
