import { Effect, Exit, Fiber, Queue, Scope } from 'effect';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { BrowserWindow } from '#main/browser/browser-window.ts';
import { withSignInWindows } from '#main/browser/sign-in-windows.ts';
import type { CollectionBrowserManager } from '#main/browser/tabs/collection-browser-manager.ts';
import { agentHeaders, askAgent } from '#main/heal/ask-agent.ts';
import { reviewAgentSteps } from '#main/heal/guard/review-steps.ts';
import { buildNewPluginPrompt } from '#main/heal/heal-prompts.ts';
import type { HealReport } from '#main/heal/session/agent-messages.ts';
import { checkHealAgentHealth, getHealAgentUrl, isHealAgentOff } from '#main/heal/session/agent-service.ts';
import { type JsonPlugin, readPlugin } from '#main/plugin-format/plugin-format.ts';
import { provideDocumentQueue, type QueuedDocument } from '#main/plugins/documents/document-queue.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import {
  provideKnownDocuments,
  provideScrapeConfig,
  provideStepRunState,
} from '#main/plugins/run-state/run-context.ts';
import { clearRunningInstance, runningInstances } from '#main/plugins/run-state/running-instances.ts';
import { currentLanguage } from '#main/settings/language.ts';

const timeoutMs = 45 * 60_000;
const maxAttempts = 3;

interface PluginCreation {
  /** Of the integration for which the plugin is made. */
  readonly instanceId: string;
  readonly runId: string;
  /** Says little more than the address of the site. */
  readonly draft: JsonPlugin;
  readonly contextId: string;
  readonly healToken?: string | undefined;
}

type PluginCreationResult =
  | { readonly status: 'created'; readonly plugin: JsonPlugin; readonly summary: string }
  | { readonly status: 'cancelled'; readonly summary?: undefined }
  | { readonly status: 'needs-user' | 'cannot-fix'; readonly summary: string }
  | { readonly status: 'failed'; readonly failure: string; readonly summary?: string };

type Browser = Pick<CollectionBrowserManager, 'setAgentNotice' | 'visibility'>;

/** Lets the user sign in to a site, and the agent write the plugin for it. Nothing is stored here. */
export const runAgentPluginCreation = Effect.fnUntraced(function* (creation: PluginCreation, browser: Browser) {
  const { instanceId, runId, draft, contextId } = creation;
  if (isHealAgentOff()) return { status: 'failed', failure: 'The agent is off.' } satisfies PluginCreationResult;
  const site = new URL(draft.homepage ?? '').hostname.replace(/^www\./, '');
  const browserSettings = {
    contextId,
    uniqueId: instanceId,
    title: site,
    homepage: draft.homepage ?? '',
    enableNetworkCapture: true,
  };
  const scope = yield* Scope.make();
  runningInstances.set(instanceId, { runId, scope, debuggerNext: Effect.void, browserSettings });
  const queue = yield* Queue.unbounded<{ readonly invoice: QueuedDocument }>();

  const tabClosed = BrowserWindow.use((tab) => tab.on('close')).pipe(
    Effect.as<PluginCreationResult>({ status: 'cancelled' }),
  );
  const work = Effect.raceFirst(createPlugin(creation, site, browser), tabClosed).pipe(
    Effect.ensuring(
      Effect.gen(function* () {
        browser.setAgentNotice(instanceId);
        yield* Effect.ignore(AutomationBrowser.use((tab) => tab.hideBrowser()));
        yield* PluginStatusHandler.use((handler) => handler.updateStatus('ready'));
      }),
    ),
    Effect.provide(tabServicesLayer(browserSettings)),
    provideStepRunState,
    provideDocumentQueue(queue),
    provideKnownDocuments(Effect.succeed([])),
    provideScrapeConfig({ instanceId, runId, healWithAgent: true }),
  );
  const exit = yield* Effect.flatMap(Effect.forkIn(work, scope), Fiber.await);
  clearRunningInstance(instanceId, runId);
  yield* Scope.close(scope, Exit.void);
  // Whoever stops the integration, or ends the program, ends this too.
  return Exit.hasInterrupts(exit) ? ({ status: 'cancelled' } satisfies PluginCreationResult) : yield* exit;
});

const createPlugin = Effect.fnUntraced(function* (creation: PluginCreation, site: string, browser: Browser) {
  const { instanceId, runId, draft, healToken } = creation;
  const agentUrl = yield* Effect.promise(getHealAgentUrl);
  if (!(yield* Effect.promise(() => checkHealAgentHealth(agentUrl)))) {
    // Nobody should sign in for nothing.
    return { status: 'failed', failure: `No heal agent at ${agentUrl}` } satisfies PluginCreationResult;
  }
  const handler = yield* PluginStatusHandler;
  const tab = yield* AutomationBrowser;
  yield* handler.dispatch({ type: 'prepareRun', runId, mode: 'startAuth' });
  const homepage = draft.homepage ?? '';
  // The person sees what the page says, and may go elsewhere.
  yield* Effect.ignore(tab.navigate(homepage));

  for (let attempt = 1; ; attempt++) {
    yield* handler.updateStatus('start-auth', 'startAuth');
    yield* tab.showBrowser('sign-in');
    browser.setAgentNotice(instanceId, { kind: 'sign-in', site });
    browser.visibility.show({ tabId: instanceId, focus: true });
    yield* withSignInWindows(BrowserWindow.use((window) => window.on('sign-in-confirmed')));
    browser.visibility.releaseAttention(instanceId);
    browser.setAgentNotice(instanceId, { kind: 'working', site });
    yield* handler.updateStatus('scraping', 'getDocuments');

    const url = yield* Effect.orElseSucceed(tab.getURL(), () => homepage);
    const places = [homepage, url];
    const { report, failure, toolCalls } = yield* askAgent({
      label: '[create]',
      agentUrl,
      headers: agentHeaders(healToken),
      timeoutMs,
      message: buildNewPluginPrompt({ plugin: draft, url, language: currentLanguage() }),
      places,
    });
    if (report?.outcome === 'needs-user' && attempt < maxAttempts) continue;
    const result = readReport(draft, places, report, failure);
    if (result.status === 'created') {
      yield* Effect.logInfo(`[create] Wrote ${draft.id} after ${toolCalls.length} tool calls`);
    }
    return result;
  }
});

function readReport(
  draft: JsonPlugin,
  places: readonly string[],
  report: HealReport | undefined,
  failure = 'The agent did not report a result.',
): PluginCreationResult {
  if (!report) return { status: 'failed', failure };
  const { outcome, summary, plugin = {} } = report;
  if (outcome !== 'fixed') return { status: outcome === 'needs-user' ? outcome : 'cannot-fix', summary };
  const written = readPlugin({ ...draft, ...plugin, id: draft.id });
  if (!written.success || written.data.getDocuments.length === 0) {
    return { status: 'failed', summary, failure: 'The agent did not return a valid plugin.' };
  }
  const { checkAuth, startAuth, getConfigOptions = [], getDocuments } = written.data;
  const objection = reviewAgentSteps([checkAuth, startAuth, getConfigOptions, getDocuments], draft, places);
  if (objection !== undefined) return { status: 'failed', summary, failure: objection };
  return { status: 'created', plugin: written.data, summary };
}
