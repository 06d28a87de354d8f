import { randomUUID } from 'node:crypto';
import { EventEmitter, once } from 'node:events';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import type { Answer } from '#services/answer-server.ts';

export type ToolResult = Readonly<Record<string, unknown>> & { readonly ok: boolean };

/** What an agent can do: look into the user's page through the program. */
export interface Conversation {
  /** The task, and then whatever the program says further. */
  readonly message: string;
  readonly ask: (toolName: string, input?: Readonly<Record<string, unknown>>) => Promise<ToolResult>;
}

/** Gives the report with which the work ends. */
export type Agent = (conversation: Conversation) => Promise<object>;

/** A stream is answered as soon as there is news, and asked for again. */
const patienceMs = 20_000;

class AgentSession extends EventEmitter<{ event: []; response: [requestId: string, text: string] }> {
  readonly events: object[] = [];
  private readonly agent: Agent;
  private isCancelled = false;

  constructor(agent: Agent) {
    super();
    this.setMaxListeners(0);
    this.agent = agent;
  }

  async work(message: string): Promise<void> {
    try {
      const report = await this.agent({ message, ask: (toolName, input = {}) => this.ask(toolName, input) });
      this.tell('actions.requested', { actions: [{ callId: randomUUID(), toolName: 'report_result', input: report }] });
      this.tell('session.waiting', { wait: 'next-user-message' });
    } catch (error) {
      this.tell('turn.failed', { error: { message: getErrorMessage(error) } });
    }
  }

  async eventsSince(index: number): Promise<object[]> {
    if (this.events.length <= index) {
      await once(this, 'event', { signal: AbortSignal.timeout(patienceMs) }).catch(() => undefined);
    }
    return this.events.slice(index);
  }

  cancel(): void {
    this.isCancelled = true;
    this.emit('response', '', '');
  }

  private tell(type: string, data: object): void {
    this.events.push({ type, data });
    this.emit('event');
  }

  private async ask(toolName: string, input: object): Promise<ToolResult> {
    const callId = randomUUID();
    const requestId = randomUUID();
    const answered = new Promise<string>((resolve, reject) => {
      const take = (id: string, text: string) => {
        if (id !== requestId && !this.isCancelled) return;
        this.off('response', take);
        if (this.isCancelled) reject(new Error('The session was cancelled'));
        else resolve(text);
      };
      this.on('response', take);
    });
    this.tell('actions.requested', { actions: [{ callId, toolName, input }] });
    this.tell('input.requested', { requests: [{ requestId, kind: 'question', action: { callId } }] });
    const result = JSON.parse(await answered) as ToolResult;
    this.tell('input.resolved', { resolutions: [{ requestId }] });
    return result;
  }
}

interface SessionMessage {
  readonly message?: string;
  readonly inputResponses?: readonly { readonly requestId: string; readonly text: string }[];
}

/** Lets the program talk to an agent; all addresses begin with `path`. */
export function createAgentAnswer(path: string, agent: Agent): Answer {
  const sessions = new Map<string, AgentSession>();

  const start = (message = '') => {
    const id = randomUUID();
    const session = new AgentSession(agent);
    sessions.set(id, session);
    void session.work(message);
    return Response.json({ sessionId: id });
  };

  return async (request) => {
    const { pathname, searchParams } = new URL(request.url);
    const [name, id = '', action = ''] = pathname
      .slice(path.length)
      .replace(/^\/v1\//, '')
      .split('/');
    if (name === 'health') return Response.json({ status: 'ok' });
    const body = request.method === 'POST' && action !== 'cancel' ? ((await request.json()) as SessionMessage) : {};
    if (name === 'session' && !id) return start(body.message);
    const session = sessions.get(id);
    if (!session) return new Response('Not found', { status: 404 });

    if (action === 'stream') {
      const events = await session.eventsSince(Number(searchParams.get('startIndex')));
      return new Response(events.map((event) => `${JSON.stringify(event)}\n`).join(''));
    }
    if (action === 'cancel') {
      session.cancel();
      sessions.delete(id);
    }
    for (const { requestId, text } of body.inputResponses ?? []) session.emit('response', requestId, text);
    if (body.message !== undefined) void session.work(body.message);
    return Response.json({ status: 'ok' });
  };
}
