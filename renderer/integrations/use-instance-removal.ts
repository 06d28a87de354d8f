import { useEffect, useState } from 'react';
import { listIds } from '#main/data/shared/loaded-records.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { removeInstance } from '#renderer/integrations/remove-instance.ts';

interface RemovableInstance {
  instanceId: string;
  isActive: boolean;
  stop: () => Promise<void>;
}

/** Takes an integration out of the open organization. The result is false when it could not be found there. */
export function useInstanceRemoval({ instanceId, isActive, stop }: RemovableInstance): () => boolean {
  const organization = useCurrentOrganization({ pluginInstances: true });
  return () => {
    if (!organization.$isLoaded || !removeInstance(organization, instanceId)) return false;
    // Nobody could follow or stop the run any more.
    if (isActive) void stop();
    return true;
  };
}

/** Another device that moves an integration takes it out of the list before it puts it back. */
const moveMs = 300;

/** Whether the organization has no such integration. */
export function useIsInstanceMissing(instanceId: string | undefined): boolean {
  const isMissing = useIsListed(instanceId) === false;
  const [missingId, setMissingId] = useState<string>();
  useEffect(() => {
    if (!isMissing) return undefined;
    const timer = setTimeout(() => setMissingId(instanceId), moveMs);
    return () => clearTimeout(timer);
  }, [isMissing, instanceId]);
  return isMissing && missingId === instanceId;
}

/** Whether somebody, on whichever device, has removed the integration since the page has shown it. */
export function useIsInstanceRemoved(instanceId: string): boolean {
  const isListed = useIsListed(instanceId);
  const isMissing = useIsInstanceMissing(instanceId);
  // A new one may be open before it is in the list.
  const [seenId, setSeenId] = useState<string>();
  if (isListed && seenId !== instanceId) setSeenId(instanceId);
  return isMissing && seenId === instanceId;
}

/** Undefined as long as that is not known. */
function useIsListed(instanceId: string | undefined): boolean | undefined {
  const organization = useCurrentOrganization({ pluginInstances: true });
  const list = organization.$isLoaded ? organization.pluginInstances : undefined;
  return list && instanceId !== undefined ? listIds(list).includes(instanceId) : undefined;
}
