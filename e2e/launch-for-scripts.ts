import { connectAsScript } from '#e2e/connect-as-script.ts';
import { expect } from '#e2e/expect.ts';
import { launchApp, type RunningApp } from '#e2e/launch-app.ts';
import { signInVariables } from '#e2e/sign-in-variables.ts';
import { startTestSync } from '#main/data/test-sync.ts';
import type { RpcClient } from '#main/rpc/router.ts';

export interface ScriptedApp extends AsyncDisposable {
  app: RunningApp;
  rpc: RpcClient;
  /** As another member sees it. */
  organization: Awaited<ReturnType<typeof startTestSync>>['organization'];
  /** Gives the id of the new integration, which is called like its plugin unless told otherwise. */
  addIntegration: (pluginId: string, config?: Record<string, string>, name?: string) => Promise<string>;
}

/** Starts the built program for a member of an organization who drives it by scripts, with the plugins of a folder. */
export async function launchForScripts(pluginFolder: string, env?: Record<string, string>): Promise<ScriptedApp> {
  const sync = await startTestSync();
  const app = await launchApp({
    parameters: ['--enable-cli'],
    env: {
      ...signInVariables(sync.server.url, sync.member.credentials),
      QUILLKITE_DEV_PLUGIN_DIR: pluginFolder,
      ...env,
    },
  });
  const rpc = await connectAsScript(app.userData);
  // The page answers for the account once the main process has it as well.
  await expect.poll(() => app.page.evaluate(() => window.api.getPendingAuthCredentials())).toBeFalsy();
  // It opens the organization by itself, and would leave whatever a test had opened before.
  await app.page.waitForURL(/#\/org\//);

  const { organization } = sync;
  return {
    app,
    rpc,
    organization,
    async addIntegration(pluginId, config = {}, name = pluginId) {
      const instance = await rpc.dev.createInstance({ orgId: organization.$jazz.id, pluginId, name });
      if (!instance.success) throw new Error(instance.error);
      await rpc.app.setInstanceConfig({ instanceId: instance.instanceId, config });
      return instance.instanceId;
    },
    async [Symbol.asyncDispose]() {
      await app[Symbol.asyncDispose]();
      await sync.close();
    },
  };
}
