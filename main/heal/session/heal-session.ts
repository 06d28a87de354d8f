import { setTimeout as sleep } from 'node:timers/promises';
import {
  type AgentEvent,
  type DesktopToolRequest,
  type DesktopToolResult,
  type HealReport,
  healReportFormat,
} from '#main/heal/session/agent-messages.ts';
import {
  cancelHealSession,
  readHealEventStream,
  startHealSession,
  tellHealAgent,
} from '#main/heal/session/agent-service.ts';
import { cutText } from '#main/logging/cut-text.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';

export interface HealSessionOptions {
  readonly agentUrl: string;
  readonly headers?: Readonly<Record<string, string>> | undefined;
  /** What the agent is asked to do. */
  readonly message: string;
  /** 3 minutes when absent. */
  readonly timeoutMs?: number | undefined;
  /** Ends the session from outside. */
  readonly signal: AbortSignal;
  /** What to say to an agent that gives up; it is asked once more at most. */
  readonly challenge?: ((report: HealReport) => string) | undefined;
  readonly runTool: (request: DesktopToolRequest, signal: AbortSignal) => Promise<DesktopToolResult>;
  readonly log: (line: string) => void;
}

interface HealToolCall extends Pick<DesktopToolRequest, 'toolName' | 'input'> {
  /** The tool ran, whatever it found. */
  readonly ok: boolean;
  readonly durationMs: number;
}

export interface HealSessionOutcome {
  readonly sessionId: string;
  readonly report?: HealReport | undefined;
  /** The last that the agent said. */
  readonly answer?: string | undefined;
  readonly failure?: string | undefined;
  /** Those that were answered. */
  readonly toolCalls: readonly HealToolCall[];
  readonly durationMs: number;
}

interface PendingCall {
  readonly request: DesktopToolRequest;
  readonly run: Promise<{ readonly result: DesktopToolResult; readonly ok: boolean; readonly durationMs: number }>;
  requestId?: string;
  /** The agent no longer needs an answer. */
  isSettled: boolean;
}

const maxStreamErrors = 5;
const pauseMs = 1000;
/** No repair needs a tenth of them; an agent that asks without end must not fill the memory. */
const maxToolCalls = 1000;

/** Lets the agent work until it has reported. Fails only when no session could be started. */
export async function runHealSession(options: HealSessionOptions): Promise<HealSessionOutcome> {
  const startedAt = Date.now();
  const { signal, timeoutMs = 180_000 } = options;
  const limited = AbortSignal.any([signal, AbortSignal.timeout(timeoutMs)]);
  const sessionId = await startHealSession(options, options.message, limited);
  options.log(`heal session ${sessionId} started`);
  const outcome = await new HealSession(sessionId, options, limited).run();
  return { sessionId, ...outcome, durationMs: Date.now() - startedAt };
}

class HealSession {
  private readonly id: string;
  private readonly options: HealSessionOptions;
  private readonly signal: AbortSignal;
  /** Tools work only as long as the session lasts. */
  private readonly ended = new AbortController();
  private readonly calls = new Map<string, PendingCall>();
  private readonly toolCalls: HealToolCall[] = [];
  private readonly answering: Promise<void>[] = [];
  private lastRun: Promise<unknown> = Promise.resolve();
  private eventCount = 0;
  private isTurnOver = false;
  private report: HealReport | undefined;
  private answer: string | undefined;
  private failure: string | undefined;

  constructor(id: string, options: HealSessionOptions, signal: AbortSignal) {
    this.id = id;
    this.options = options;
    this.signal = signal;
  }

  async run(): Promise<Omit<HealSessionOutcome, 'sessionId' | 'durationMs'>> {
    await this.followTurn();
    if (await this.askOnceMore()) {
      this.isTurnOver = false;
      await this.followTurn();
    }
    this.ended.abort();
    await Promise.all([this.lastRun, ...this.answering]);
    const { report, answer, failure, toolCalls } = this;
    return { report, answer, failure, toolCalls };
  }

  private get isOver(): boolean {
    return this.isTurnOver || this.failure !== undefined;
  }

  private async followTurn(): Promise<void> {
    let errors = 0;
    while (!this.isOver) {
      if (this.signal.aborted) {
        this.failure = this.options.signal.aborted ? 'The run was stopped.' : 'The heal agent did not finish in time.';
        await cancelHealSession(this.options, this.id);
        return;
      }
      const countBefore = this.eventCount;
      try {
        for await (const event of readHealEventStream(this.options, this.id, this.eventCount, this.signal)) {
          this.eventCount++;
          errors = 0;
          if (event) this.take(event);
          if (this.isOver) break;
        }
        // One that ends at once would be opened without end.
        if (this.eventCount === countBefore) await this.pause();
      } catch (error) {
        if (this.signal.aborted) continue;
        errors++;
        this.options.log(`heal stream error (${errors}): ${String(error)}`);
        if (errors === maxStreamErrors) this.failure = `Lost the connection to the heal agent: ${String(error)}`;
        else await this.pause();
      }
    }
  }

  private async pause(): Promise<void> {
    await sleep(pauseMs, undefined, { signal: this.signal }).catch(() => undefined);
  }

  private take(event: AgentEvent): void {
    switch (event.type) {
      case 'actions.requested':
        for (const action of event.data.actions) this.takeAction(action);
        return;
      case 'input.requested':
        for (const { requestId, kind, action } of event.data.requests) {
          const call = this.calls.get(event.data.callId ?? action?.callId ?? '');
          if (kind === 'question' && call) this.answerCall(call, requestId);
        }
        return;
      case 'input.resolved': {
        const resolved = new Set(event.data.resolutions.map(({ requestId }) => requestId));
        for (const call of this.calls.values()) if (resolved.has(call.requestId ?? '')) call.isSettled = true;
        return;
      }
      case 'action.result': {
        const call = this.calls.get(event.data.result.callId);
        if (call) call.isSettled = true;
        return;
      }
      case 'message.completed':
        this.answer = event.data.message;
        return;
      case 'turn.failed':
      case 'session.failed':
        this.failure = event.data.error?.message ?? event.data.message ?? event.type;
        return;
      case 'session.waiting':
        if (event.data.wait === 'next-user-message') this.isTurnOver = true;
    }
  }

  private takeAction(request: DesktopToolRequest): void {
    const { callId, toolName, input } = request;
    if (toolName === 'report_result') {
      const { data, error } = healReportFormat.safeParse(input);
      if (data) this.report = data;
      else this.options.log(`the agent's report cannot be read: ${error.message}`);
    }
    if (!toolName.startsWith('desktop_') || this.calls.has(callId)) return;
    if (this.calls.size >= maxToolCalls) {
      this.failure = `The heal agent asked for more than ${maxToolCalls} tools.`;
      return;
    }
    this.options.log(`agent asks ${toolName} ${cutText(JSON.stringify(input), 2000)}`);
    // One after the other: they share the tab.
    const run = this.lastRun.then(() => this.runTool(request));
    this.lastRun = run;
    this.calls.set(callId, { request, run, isSettled: false });
  }

  private async runTool(request: DesktopToolRequest): Promise<Awaited<PendingCall['run']>> {
    const signal = AbortSignal.any([this.signal, this.ended.signal]);
    const startedAt = Date.now();
    if (signal.aborted) return { result: { ok: false, error: 'The session stopped.' }, ok: false, durationMs: 0 };
    try {
      const result = await this.options.runTool(request, signal);
      return { result, ok: true, durationMs: Date.now() - startedAt };
    } catch (error) {
      const text = getErrorMessage(error);
      return { result: { ok: false, error: text }, ok: false, durationMs: Date.now() - startedAt };
    }
  }

  private answerCall(call: PendingCall, requestId: string): void {
    if (call.requestId !== undefined || call.isSettled) return;
    call.requestId = requestId;
    this.answering.push(this.sendResult(call, requestId));
  }

  private async sendResult(call: PendingCall, requestId: string): Promise<void> {
    const { callId, toolName, input } = call.request;
    const { result, ok, durationMs } = await call.run;
    this.toolCalls.push({ toolName, input, ok, durationMs });
    const name = `${toolName} ${callId.slice(-6)}`;
    if (call.isSettled || this.signal.aborted) {
      this.options.log(`${name} already resolved, not answering`);
      return;
    }
    try {
      const body = { inputResponses: [{ requestId, text: JSON.stringify(result) }] };
      const { status } = await tellHealAgent(this.options, this.id, body, this.signal);
      this.options.log(`${name} answered -> ${status}`);
    } catch (error) {
      this.options.log(`answering ${toolName} failed: ${String(error)}`);
    }
  }

  /** Tells whether the agent goes on. */
  private async askOnceMore(): Promise<boolean> {
    const { report, options } = this;
    if (this.failure !== undefined || !report || report.outcome === 'fixed' || !options.challenge) return false;
    options.log(`agent reported ${report.outcome}; asking it once more`);
    const message = options.challenge(report);
    return tellHealAgent(options, this.id, { message }, this.signal).then(
      ({ ok }) => ok,
      () => false,
    );
  }
}
