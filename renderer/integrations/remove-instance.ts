import type { Organization } from '#main/data/shared/organization.ts';
import { removePluginInstance } from '#main/data/shared/plugin-instances.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** For an integration that is in no organization any more. */
export async function forgetInstance(orgId: string, instanceId: string): Promise<void> {
  try {
    await rpcClient.app.forgetInstance({ orgId, instanceId });
  } catch (error) {
    console.error('Sign-in data of a removed integration is still on this device', error);
  }
}

/** Takes an integration out of its organization and off this device. False when it is not there. */
export function removeInstance(organization: Organization, instanceId: string): boolean {
  if (!removePluginInstance(organization, instanceId)) return false;
  void forgetInstance(organization.$jazz.id, instanceId);
  return true;
}
