import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { useInstancePlugin } from '#renderer/integrations/use-instance-plugin.ts';
import { usePluginInstances } from '#renderer/integrations/use-plugin-instances.ts';
import { PartBoundaries } from '#renderer/kit/part-boundary.tsx';
import { fadedLinkClass } from '#renderer/kit/sidebar-classes.ts';
import { SidebarNavItem } from '#renderer/kit/sidebar-nav-item.tsx';

/** Links to the settings of each integration, in the order of the documents' sidebar. */
export function SettingsIntegrations() {
  const { pluginInstances } = usePluginInstances();
  return (
    <PartBoundaries>
      {pluginInstances.map((instance) => (
        <IntegrationLink key={instance.$jazz.id} instance={instance} />
      ))}
    </PartBoundaries>
  );
}

function IntegrationLink({ instance }: { instance: PluginInstance }) {
  const orgId = useCurrentOrgId();
  const { name, icon } = useInstancePlugin(instance);
  return (
    <SidebarNavItem
      href={`/org/${orgId}/instance/${instance.$jazz.id}/settings`}
      icon={<IntegrationIcon {...icon} />}
      className={isPluginInstanceArchived(instance) ? fadedLinkClass : undefined}
    >
      {name}
    </SidebarNavItem>
  );
}
