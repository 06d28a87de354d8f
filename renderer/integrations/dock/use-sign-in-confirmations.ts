import { PluginInstance } from '#main/data/shared/document.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

/** Reports that somebody had to say that the sign-in is finished: the plugin should have noticed. Mounted once. */
export function useSignInConfirmations(): void {
  const { track } = useAnalytics();
  const report = async (instanceId: string) => {
    const instance = await PluginInstance.load(instanceId);
    const pluginId = instance.$isLoaded ? instance.pluginId : undefined;
    track('Sign-in Confirmed Manually', { plugin_id: pluginId, instance_id: instanceId });
  };
  useRpcSubscription<string>(
    () => rpcClient.browser.signInConfirmations(),
    (instanceId) => void report(instanceId),
    [track],
  );
}
