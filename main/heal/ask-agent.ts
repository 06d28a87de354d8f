import { Effect } from 'effect';
import { openAgentBrowser } from '#main/heal/agent-browser.ts';
import type { DesktopToolRequest } from '#main/heal/session/agent-messages.ts';
import { type HealSessionOptions, runHealSession } from '#main/heal/session/heal-session.ts';
import { runDesktopTool } from '#main/heal/tools/run-desktop-tool.ts';
import { maskSecrets, type SecretMask } from '#main/logging/shared/secret-mask.ts';
import { listOpenSites } from '#main/plugin-format/sites.ts';
import { PluginConfigService } from '#main/plugins/run-state/plugin-config-service.ts';
import { RunSecretMask, ScrapeConfig } from '#main/plugins/run-state/run-context.ts';
import type { StepServices } from '#main/plugins/steps/step-context.ts';

interface AgentTask extends Pick<HealSessionOptions, 'agentUrl' | 'headers' | 'message' | 'challenge'> {
  /** Of all that follows. */
  readonly timeoutMs: number;
  /** Stands before each line of the log. */
  readonly label: string;
  /** Addresses on their sites are open to the agent. */
  readonly places: unknown;
}

/** Lets the agent work in the page of this run, where it can look and try, but change nothing and learn no secret. */
export const askAgent = Effect.fnUntraced(function* ({ label, places, timeoutMs, ...task }: AgentTask) {
  const startedAt = Date.now();
  const runMask = yield* RunSecretMask;
  const { instanceId } = yield* ScrapeConfig;
  // As soon as the agent wants to see something.
  const agentBrowser = yield* Effect.cached(openAgentBrowser(listOpenSites(places)));

  const services = yield* Effect.context<Effect.Services<typeof agentBrowser> | StepServices>();
  const log = (line: string) => Effect.runSyncWith(services)(Effect.logInfo(`${label} ${line}`));
  const useTool = Effect.fnUntraced(function* (request: DesktopToolRequest) {
    const { browser, guard } = yield* agentBrowser;
    const { cookies, tokens } = yield* Effect.promise(() => guard.readSessionSecrets());
    const hideSession = maskSecrets([...cookies, ...tokens]);
    const hideSettings = yield* PluginConfigService.use((configs) => configs.getSecretMask(instanceId));
    const mask: SecretMask = (value) => hideSession(hideSettings(runMask(value)));
    return yield* runDesktopTool(request, { browser, guard, mask });
  });
  return yield* Effect.tryPromise({
    try: (signal) =>
      runHealSession({
        ...task,
        timeoutMs: timeoutMs - (Date.now() - startedAt),
        message: runMask(task.message),
        signal,
        runTool: (request, toolSignal) => Effect.runPromiseWith(services)(useTool(request), { signal: toolSignal }),
        log,
      }),
    catch: (error) => (error instanceof Error ? error : new Error(String(error))),
  });
}, Effect.scoped);

/** The token, which the pages got for the user, tells the agent who asks. */
export const agentHeaders = (token: string | undefined) => (token ? { authorization: `Bearer ${token}` } : undefined);
