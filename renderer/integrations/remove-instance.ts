import type { Organization } from '#main/data/shared/organization.ts';
import { removePluginInstance } from '#main/data/shared/plugin-instances.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Takes an integration out of its organization and off this device. False when it is not there. */
export function removeInstance(organization: Organization, instanceId: string): boolean {
  if (!removePluginInstance(organization, instanceId)) return false;
  rpcClient.app
    .forgetInstance({ orgId: organization.$jazz.id, instanceId })
    .catch((error: unknown) => console.error('Sign-in data of a removed integration is still on this device', error));
  return true;
}
