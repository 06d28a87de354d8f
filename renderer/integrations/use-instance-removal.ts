import { removePluginInstance } from '#main/data/shared/plugin-instances.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';

interface RunningInstance {
  instanceId: string;
  isRunning: boolean;
  stop: () => Promise<void>;
}

/** Takes an integration out of the open organization. The result is false when it could not be found there. */
export function useInstanceRemoval({ instanceId, isRunning, stop }: RunningInstance): () => boolean {
  const organization = useCurrentOrganization({ pluginInstances: true });
  return () => {
    if (!organization.$isLoaded || !removePluginInstance(organization, instanceId)) return false;
    // Nobody could follow or stop the run any more.
    if (isRunning) void stop();
    return true;
  };
}
