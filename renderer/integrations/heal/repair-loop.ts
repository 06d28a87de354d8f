import type { HealResult } from '#main/plugin-format/heal-result.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { PluginRunResult } from '#main/plugin-format/run-request.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { saveCreatedPlugin } from '#renderer/integrations/heal/created-plugins.ts';
import {
  type Repair,
  reportFailedRepair,
  reportPress,
  submitRepairs,
} from '#renderer/integrations/heal/heal-reports.ts';
import {
  isHealablePlugin,
  isRunStopped,
  loadHealPreferences,
  needsAgentHeal,
  shouldCheckEmptyRun,
} from '#renderer/integrations/heal/heal-rules.ts';
import { requestHealSessionToken } from '#renderer/integrations/heal/heal-server.ts';
import { type HealState, healStatesAtom, setHealState } from '#renderer/integrations/heal/heal-states.ts';
import { repairedPluginsAtom } from '#renderer/integrations/heal/repaired-plugins.ts';
import {
  isDraft,
  newRunId,
  type RunnableInstance,
  runInstance,
  type RunOptions,
} from '#renderer/integrations/runs/run-instance.ts';
import { pluginRunStatesAtom, runStore } from '#renderer/integrations/runs/run-states.ts';
import { watchStops } from '#renderer/integrations/runs/watch-stops.ts';

const maxAttempts = 5;

export interface RepairOptions extends Pick<RunOptions, 'devMode' | 'startDateOverride' | 'runContext'> {
  readonly healTrigger?: 'manual' | 'automatic';
  /** What the user says is wrong. */
  readonly healNote?: string | undefined;
}

/** How a repair has ended: what the integration shows of it, and what analytics learn besides. */
interface Ending {
  readonly state?: HealState | undefined;
  readonly reason?: string;
  readonly reported?: boolean;
}

/**
 * Runs an integration until it works, each time with the plugin as the agent has repaired it so far. Tells whether the
 * agent could be asked.
 */
export async function retryWithAgent(instance: RunnableInstance, options: RepairOptions = {}): Promise<boolean> {
  if ((await isDraft(instance)) || runStore.get(healStatesAtom)[instance.id]?.status === 'running') return true;
  const repair = new RepairLoop(instance, options);
  try {
    const ending = await repair.run();
    repair.finish(ending);
    return ending.reason !== 'agent_unavailable';
  } catch (error) {
    repair.finish({ state: { status: 'failed', reported: false }, reason: 'exception' });
    throw error;
  }
}

class RepairLoop {
  private readonly instance: RunnableInstance;
  private readonly options: RepairOptions;
  private readonly startedAt = Date.now();
  private readonly properties: Readonly<Record<string, unknown>>;
  private readonly repairs: Repair[] = [];
  private plugin: JsonPlugin;
  /** Without what the agent has changed. */
  private ownPlugin: JsonPlugin;
  private attempt = 0;
  private mayReport = false;

  constructor(instance: RunnableInstance, options: RepairOptions) {
    this.instance = instance;
    this.options = options;
    this.plugin = instance.plugin;
    this.ownPlugin = instance.source.pluginBeforeRepair ?? instance.plugin;
    const { triggerSource = 'single', runAllMode, batchRunId } = options.runContext ?? {};
    this.properties = {
      ...instance.analytics.subject,
      heal_id: crypto.randomUUID(),
      heal_trigger: options.healTrigger ?? 'manual',
      trigger_source: triggerSource,
      ...(runAllMode && { run_all_mode: runAllMode }),
      ...(batchRunId && { batch_run_id: batchRunId }),
      max_attempts: maxAttempts,
      isLocalPlugin: instance.isLocalPlugin,
    };
    this.track('Self Heal Started');
  }

  async run(): Promise<Ending> {
    const { id, organization } = this.instance;
    const wasStopped = watchStops(id);
    let result: PluginRunResult = { result: 'error' };
    while (this.attempt < maxAttempts) {
      this.attempt++;
      // At once: nobody may begin a second repair meanwhile.
      setHealState(id, { status: 'running', attempt: this.attempt, maxAttempts });
      this.mayReport = (await loadHealPreferences(organization.id)).autoReportIssues;
      const healToken = await requestHealSessionToken({ recordTraces: this.mayReport });
      if (wasStopped()) return {};
      // The same plugin would fail again, and nobody has asked for it.
      if (healToken === undefined && this.options.healTrigger === 'automatic') return { reason: 'agent_unavailable' };
      result = await this.tryPlugin(healToken);
      if (result.result === 'cancelled') return {};
      // It never began.
      if (result.state?.status === 'needs-configuration') return { reason: 'missing_result' };
      if (isRunStopped(result)) return { reason: 'expected_stop' };
      if (healToken === undefined) return { reason: 'agent_unavailable' };
      const ending = await this.judge(result);
      if (ending) return ending;
    }
    return { state: { status: 'failed', reported: await this.reportFailure(result) }, reason: 'max_attempts' };
  }

  finish({ state, ...more }: Ending): void {
    setHealState(this.instance.id, state);
    const agentRepairs = this.repairs.filter(({ published }) => !published);
    this.track('Self Heal Completed', {
      outcome: state?.status ?? (more.reason === 'missing_result' ? 'failed' : 'cancelled'),
      attempts: this.attempt,
      duration: Date.now() - this.startedAt,
      repair_count: this.repairs.length,
      agent_repair_count: agentRepairs.length,
      ...(state?.status === 'fixed' && {
        changed: state.changed,
        submitted: state.submitted,
        from_published: state.fromPublished,
      }),
      ...(state?.status === 'failed' && { reported: state.reported }),
      ...more,
    });
  }

  private async tryPlugin(healToken: string | undefined): Promise<PluginRunResult> {
    const { healNote, healTrigger: _, ...options } = this.options;
    const runId = newRunId();
    const startedAt = new Date();
    this.track('Self Heal Attempt Started', { attempt: this.attempt, run_id: runId });
    const result = await runInstance(this.instance, 'start', {
      ...options,
      runId,
      runContext: { ...options.runContext, isFollowed: this.attempt < maxAttempts },
      pluginOverride: this.plugin,
      pluginBeforeRepair: this.isRepairedByAgent() ? this.ownPlugin : undefined,
      persistRunHistory: { startedAt, persistOn: 'always' },
      ...(healToken !== undefined && {
        healWithAgent: true,
        healToken,
        healNote,
        publishedPlugin: this.instance.isLocalPlugin ? this.instance.source.publishedPlugin : undefined,
      }),
    });
    void reportPress(this.instance, result);
    const { heal, documentResult } = result.state ?? {};
    this.track('Self Heal Attempt Completed', {
      attempt: this.attempt,
      run_id: runId,
      result: result.result,
      reason: isRunStopped(result) ? 'expected_stop' : undefined,
      duration: Date.now() - startedAt.getTime(),
      heal_status: heal?.status,
      heal_source: heal?.source,
      heal_applied: heal?.applied,
      heal_duration: heal?.durationMs,
      tool_calls: heal?.toolCalls,
      new_documents: documentResult?.new,
      already_exist_documents: documentResult?.alreadyExist,
      out_of_range_documents: documentResult?.outOfRange,
    });
    return result;
  }

  /** Nothing when the next attempt has a better plugin. */
  private async judge(result: PluginRunResult): Promise<Ending | undefined> {
    const heal = result.state?.heal;
    const isSuccess = result.result === 'success';
    if (isSuccess && !heal?.emptyRun) {
      if (heal?.applied) this.take(heal);
      return { state: await this.submitFix(result.state) };
    }
    if (heal?.status === 'fixed' && heal.patch && heal.patchedPlugin) {
      this.take(heal);
      return undefined;
    }
    if (heal?.status === 'needs-user') {
      const state: HealState = { status: 'needs-user', summary: heal.summary };
      setHealState(this.instance.id, state);
      const isOfInterest = heal.emptyRun === true || result.state?.mode === 'getDocuments';
      return { state, reported: isOfInterest && (await this.reportFailure(result)) };
    }
    if (!isSuccess) return { state: { status: 'failed', reported: await this.reportFailure(result) } };
    if (heal?.status === 'nothing-to-fix') {
      return { state: { status: 'no-invoices', checked: true, summary: heal.summary } };
    }
    return { state: { status: 'no-invoices' }, reason: `empty_run_${heal?.status}` };
  }

  private take({ earlierFixes = [], patchedPlugin, ...last }: HealResult): void {
    for (const { patch, summary, source, sessionId } of [...earlierFixes, last]) {
      if (patch) this.repairs.push({ patch, summary, published: source === 'published', sessionId });
    }
    this.plugin = patchedPlugin ?? this.plugin;
    if (!this.isRepairedByAgent() && !this.instance.source.pluginBeforeRepair) this.ownPlugin = this.plugin;
  }

  private isRepairedByAgent(): boolean {
    return this.repairs.some(({ published }) => !published);
  }

  /** Keeps the repaired plugin, and hands it in so that it works for everybody. */
  private async submitFix(state: PluginRunState | undefined): Promise<HealState> {
    const { new: found = 0, alreadyExist = 0, outOfRange = 0 } = state?.documentResult ?? {};
    const documents = { new: found, alreadyExist, outOfRange };
    if (found + alreadyExist + outOfRange === 0) return { status: 'no-invoices' };
    const { repairs } = this;
    if (repairs.length > 0) await this.keepPlugin();

    const ofAgent = repairs.filter(({ published }) => !published);
    const submitted = ofAgent.length > 0 && (await submitRepairs(this.instance, ofAgent, this.plugin, documents));
    return {
      status: 'fixed',
      changed: repairs.length > 0,
      submitted,
      fromPublished: repairs.length > 0 && ofAgent.length === 0,
      summary: ofAgent.at(-1)?.summary,
    };
  }

  private async keepPlugin(): Promise<void> {
    const { source, organization, isLocalPlugin } = this.instance;
    const { publishedHash, createdByAgent } = source;
    const { plugin } = this;
    if (!isLocalPlugin && publishedHash !== undefined) {
      const repaired = { plugin, publishedHash, repairedAt: Date.now() };
      runStore.set(repairedPluginsAtom, (known) => ({ ...known, [plugin.id]: repaired }));
    }
    if (!createdByAgent) return;
    await saveCreatedPlugin(organization.id, plugin).catch((error: unknown) => {
      console.error('[agent retry] The repaired plugin could not be kept for the organization', error);
    });
  }

  private async reportFailure(result: PluginRunResult): Promise<boolean> {
    return this.mayReport && reportFailedRepair(this.instance, result, this.attempt);
  }

  private track(event: string, more: Readonly<Record<string, unknown>> = {}): void {
    this.instance.analytics.track(event, { ...this.properties, ...more });
  }
}

/** After a run that failed or found nothing, where the organization wants that. Never fails. */
export async function repairIfNeeded(
  instance: RunnableInstance,
  { state }: PluginRunResult,
  options: Omit<RepairOptions, 'healTrigger' | 'healNote'> = {},
): Promise<void> {
  const { id, plugin, organization } = instance;
  const isLatestRun = state !== undefined && state.runId === runStore.get(pluginRunStatesAtom)[id]?.runId;
  if (!isLatestRun || !isHealablePlugin(plugin.id)) return;
  try {
    if (!(await loadHealPreferences(organization.id)).selfHeal) return;
    if (!needsAgentHeal(state) && !shouldCheckEmptyRun(id, state)) return;
    await retryWithAgent(instance, { ...options, healTrigger: 'automatic' });
  } catch (error) {
    console.error('[agent retry] The automatic repair failed', error);
  }
}
