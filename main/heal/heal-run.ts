import { Cause, Effect } from 'effect';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { agentHeaders, askAgent } from '#main/heal/ask-agent.ts';
import { type HealPhase, healPhases } from '#main/heal/heal-phases.ts';
import { buildChallengeMessage, buildEmptyRunPrompt, buildFailedStepPrompt } from '#main/heal/heal-prompts.ts';
import { interpretHealReport } from '#main/heal/interpret-heal-report.ts';
import { findPublishedSteps, tryPublishedStep } from '#main/heal/published-repair.ts';
import { checkHealAgentHealth, getHealAgentUrl, isHealAgentOff } from '#main/heal/session/agent-service.ts';
import { formatErrorText } from '#main/logging/error-text.ts';
import type { HealResult } from '#main/plugin-format/heal-result.ts';
import { type JsonPlugin, readPlugin } from '#main/plugin-format/plugin-format.ts';
import { ScrapeConfig, StepRunState } from '#main/plugins/run-state/run-context.ts';
import type { RunStepError } from '#main/plugins/steps/step-errors.ts';

const timeoutMs = 30 * 60_000;

/** Nothing when the agent may not repair this run. */
const readSettings = Effect.gen(function* () {
  const { healWithAgent, healToken, healLanguage, healNote, publishedPlugin, startDate } = yield* ScrapeConfig;
  if (!healWithAgent || isHealAgentOff()) return undefined;
  const published = publishedPlugin && readPlugin(publishedPlugin);
  return {
    agentUrl: yield* Effect.promise(getHealAgentUrl),
    headers: agentHeaders(healToken),
    language: healLanguage,
    note: healNote?.trim(),
    published: published?.success ? published.data : undefined,
    startDate,
  };
});

const isAvailable = Effect.fnUntraced(function* (agentUrl: string, missing: string) {
  if (yield* Effect.promise(() => checkHealAgentHealth(agentUrl))) return true;
  yield* Effect.logInfo(
    `[heal] No heal agent at ${agentUrl}, skipping${missing}. The local services answer as one; see QUILLKITE_HEAL_AGENT_URL.`,
  );
  return false;
});

const currentUrl = Effect.gen(function* () {
  const browser = yield* AutomationBrowser;
  return yield* Effect.orElseSucceed(browser.getURL(), () => 'unknown');
});

/** A repair that fails is a result too; only who stops the run ends it. */
const neverFail =
  (more?: Partial<HealResult>) =>
  <E, R>(repair: Effect.Effect<HealResult | undefined, E, R>) =>
    Effect.catchCause(repair, (cause) =>
      Cause.hasInterruptsOnly(cause)
        ? Effect.interrupt
        : Effect.succeed<HealResult>({
            status: 'failed',
            failure: formatErrorText(Cause.squash(cause)),
            toolCalls: 0,
            durationMs: 0,
            ...more,
          }),
    );

interface RepairOptions {
  /** False when that has been tried. */
  readonly tryPublished?: boolean;
  /** The published version may take the place of the whole method. */
  readonly wholeMethod?: boolean;
}

/** Looks for a step that does what the failed one should. Gives nothing when no repair was tried. */
export const healFailedStep = (
  plugin: JsonPlugin,
  error: RunStepError,
  phase: HealPhase,
  { tryPublished = true, wholeMethod = false }: RepairOptions = {},
) =>
  Effect.gen(function* () {
    const settings = yield* readSettings;
    if (!settings || error.originalTag === 'BrowserWindowClosedError') return undefined;
    const { agentUrl, headers, published, ...context } = settings;
    if (tryPublished && published) {
      const repair = yield* tryPublishedStep(plugin, published, error, phase, wholeMethod);
      if (repair) return repair;
    }
    if (!(yield* isAvailable(agentUrl, ''))) return undefined;

    const url = yield* currentUrl;
    const places = [plugin, url];
    const variables = yield* StepRunState;
    const publishedSteps = findPublishedSteps(plugin, published, phase);
    yield* Effect.logInfo(`[heal] Asking the heal agent at ${agentUrl} about the failed step`);
    const session = yield* askAgent({
      label: '[heal]',
      agentUrl,
      headers,
      timeoutMs,
      message: buildFailedStepPrompt({ ...context, plugin, phase, error, url, variables, publishedSteps }),
      challenge: phase.method === 'getDocuments' ? buildChallengeMessage : undefined,
      places,
    });
    // The questions at the end are no steps of the plugin: what is wrong with them is mended in its list of options.
    const failedStep = phase === healPhases.prompts ? undefined : error;
    const result = interpretHealReport(plugin, failedStep, phase, session, places);
    const { status, failure, toolCalls, durationMs } = result;
    yield* Effect.logInfo(
      `[heal] ${status} after ${toolCalls} desktop tool calls in ${durationMs}ms${failure ? `: ${failure}` : ''}`,
    );
    return result;
  }).pipe(neverFail());

/** Asks about a run that found no document at all: a new account has none, and a broken plugin finds none. */
export const healEmptyRun = (plugin: JsonPlugin) =>
  Effect.gen(function* () {
    const settings = yield* readSettings;
    if (!settings) return undefined;
    const { agentUrl, headers, ...context } = settings;
    if (!(yield* isAvailable(agentUrl, ' the empty run'))) return undefined;

    const url = yield* currentUrl;
    const places = [plugin, url];
    yield* Effect.logInfo(`[heal] Asking the heal agent at ${agentUrl} about a run that found nothing`);
    const session = yield* askAgent({
      label: '[heal]',
      agentUrl,
      headers,
      timeoutMs,
      message: buildEmptyRunPrompt({ ...context, plugin, url }),
      places,
    });
    const result = interpretHealReport(plugin, undefined, healPhases.getDocuments, session, places);
    const { status, toolCalls, durationMs } = result;
    yield* Effect.logInfo(`[heal] Empty run: ${status} after ${toolCalls} desktop tool calls in ${durationMs}ms`);
    return { ...result, emptyRun: true };
  }).pipe(neverFail({ emptyRun: true }));
