import type { PluginInstance } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';

/** Integrations of earlier versions share this browser session. */
export const DEFAULT_BROWSER_CONTEXT = 'default';

interface NewInstance {
  /** Some integration of the organization is in the session that earlier versions shared. */
  hasLegacySharedContext: boolean;
  hasSamePluginInstances: boolean;
  instanceId: string;
  orgId: string;
  pluginId: string;
}

/** The browser session of a new integration: shared, so that one sign-in serves several vendors of a group. */
export function getBrowserContextKey(instance: NewInstance): string {
  // Two accounts at one vendor would sign each other out.
  if (instance.hasSamePluginInstances) return `${instance.pluginId}-${instance.instanceId}`;
  return instance.hasLegacySharedContext ? DEFAULT_BROWSER_CONTEXT : instance.orgId;
}

/** False when it isn't among them, or they aren't loaded. */
export function removePluginInstance({ pluginInstances }: Organization, instanceId: string): boolean {
  if (!pluginInstances?.$isLoaded) return false;
  return pluginInstances.$jazz.remove((instance) => instance.$jazz.id === instanceId).length > 0;
}

export const isPluginInstanceArchived = ({ archivedAt }: PluginInstance): boolean => archivedAt !== undefined;

export function setPluginInstanceArchived(instance: PluginInstance, isArchived: boolean): void {
  if (isArchived) instance.$jazz.set('archivedAt', new Date());
  else instance.$jazz.delete('archivedAt');
}
