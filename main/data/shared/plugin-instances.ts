import type { Loaded } from 'jazz-tools';
import { PluginInstance, RunHistory } from '#main/data/shared/document.ts';
import { dropRepeated, listLoaded } from '#main/data/shared/loaded-records.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import { listRemovedEntries } from '#main/data/shared/removed-entries.ts';

/** Loads an organization with its integrations. Those that do not load are no harm to the others. */
export const withPluginInstances = { pluginInstances: { $each: { $onError: 'catch' } } } as const;
type OrganizationWithInstances = Loaded<typeof Organization, typeof withPluginInstances>;

export const listPluginInstances = ({ pluginInstances }: OrganizationWithInstances): PluginInstance[] =>
  listLoaded(pluginInstances);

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

interface SessionChoice {
  browserContextId?: string | undefined;
  instanceId: string;
  orgId?: string | undefined;
  pluginId: string;
}

/**
 * The browser session in which an integration works. Its record may name one of another organization, in which the same
 * person is signed in; then it gets one of its own.
 */
export function chooseBrowserSession({ browserContextId, instanceId, orgId, pluginId }: SessionChoice): string {
  const owners = browserContextId?.match(/co_z\w+/g) ?? [];
  const isOwn = owners.every((id) => id === orgId || id === instanceId);
  return browserContextId !== undefined && isOwn ? browserContextId : `${pluginId}-${instanceId}`;
}

/**
 * Where steps run that an agent has written. It begins as the other one, so the person stays signed in, whatever becomes
 * of it there.
 */
export const sessionOfAgentSteps = ({ instanceId, pluginId }: SessionChoice): string =>
  `${pluginId}-${instanceId}-agent`;

/**
 * The browser sessions that nobody is left to use once the integration is removed. The one of earlier versions stays:
 * other organizations share it.
 */
export function listAbandonedSessions(
  { pluginInstances, $jazz: { id: shared } }: OrganizationWithInstances,
  { pluginId, $jazz: { id } }: PluginInstance,
): string[] {
  const own = [`${pluginId}-${id}`, sessionOfAgentSteps({ pluginId, instanceId: id })];
  const isUsed = [...(pluginInstances ?? [])].some(
    // One that has not loaded may be signed in there.
    (other) => other.$jazz.id !== id && (!other.$isLoaded || other.browserContextId === shared),
  );
  return isUsed ? own : [...own, shared];
}

interface AddedInstance {
  pluginId: string;
  name: string;
  /** Also when it is the first of its plugin. */
  hasOwnSession?: boolean;
}

/** Adds an integration; undefined when the organization has no list of them. */
export function addPluginInstance(
  organization: OrganizationWithInstances,
  { pluginId, name, hasOwnSession = false }: AddedInstance,
): PluginInstance | undefined {
  const { owner, id: orgId } = organization.$jazz;
  if (!organization.pluginInstances) return undefined;
  const others = listPluginInstances(organization);
  const instance = PluginInstance.create({ name, pluginId, runHistory: RunHistory.create([], owner) }, owner);
  const browserContextId = getBrowserContextKey({
    hasLegacySharedContext: others.some((other) => other.browserContextId === DEFAULT_BROWSER_CONTEXT),
    hasSamePluginInstances: hasOwnSession || others.some((other) => other.pluginId === pluginId),
    instanceId: instance.$jazz.id,
    orgId,
    pluginId,
  });
  instance.$jazz.set('browserContextId', browserContextId);
  dropRepeated(organization.pluginInstances);
  organization.pluginInstances.$jazz.push(instance);
  return instance;
}

/** False when it isn't among them, or they aren't loaded. */
export function removePluginInstance({ pluginInstances }: Organization, instanceId: string): boolean {
  if (!pluginInstances?.$isLoaded) return false;
  return pluginInstances.$jazz.remove((instance) => instance.$jazz.id === instanceId).length > 0;
}

/** Integrations that have been in the list and are no more. */
export const listRemovedInstances = (organization: Organization): string[] =>
  listRemovedEntries(organization, 'pluginInstances');

/** A new one may run before it is in the list. */
export const isRemovedInstance = (organization: Organization, instanceId: string): boolean =>
  listRemovedInstances(organization).includes(instanceId);

export const isPluginInstanceArchived = ({ archivedAt }: PluginInstance): boolean => archivedAt !== undefined;

export function setPluginInstanceArchived(instance: PluginInstance, isArchived: boolean): void {
  if (isArchived) instance.$jazz.set('archivedAt', new Date());
  else instance.$jazz.delete('archivedAt');
}
