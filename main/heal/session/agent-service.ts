import { setTimeout as sleep } from 'node:timers/promises';
import { z } from 'zod';
import { type AgentEvent, readAgentEvent } from '#main/heal/session/agent-messages.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';

/** Of a plugin that the agent has written only a fraction. */
const maxLineLength = 5_000_000;
const startAttempts = 5;

const setting = () => process.env['QUILLKITE_HEAL_AGENT_URL'] ?? '';

/** Whoever runs the program has switched the agent off. */
export const isHealAgentOff = (): boolean => setting() === 'off';

/** Where the agent answers: a part of the maker's web site, unless the environment names another address. */
export async function getHealAgentUrl(): Promise<string> {
  const { webApi = 'http://127.0.0.1:3000' } = setting() ? {} : await getServiceAddresses();
  return (setting() || `${webApi}/wren/heal`).replace(/\/+$/, '');
}

export async function checkHealAgentHealth(url: string): Promise<boolean> {
  const answer = await fetch(`${url}/v1/health`, { signal: AbortSignal.timeout(15_000) }).catch(() => undefined);
  await answer?.body?.cancel();
  return answer?.ok ?? false;
}

interface AgentAccess {
  readonly agentUrl: string;
  /** Of every request: they tell who asks. */
  readonly headers?: Readonly<Record<string, string>> | undefined;
}

const post = ({ agentUrl, headers }: AgentAccess, path: string, body: unknown, signal: AbortSignal) =>
  fetch(`${agentUrl}/v1/session${path}`, {
    method: 'POST',
    headers: { ...headers, 'content-type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  });

const startedFormat = z.object({ sessionId: z.string().min(1) });

/** Gives the id of the new session. */
export async function startHealSession(access: AgentAccess, message: string, signal: AbortSignal): Promise<string> {
  const fail = (error: unknown) =>
    new Error(`Could not start a heal session at ${access.agentUrl}: ${String(error)}`, { cause: error });
  let lastError: unknown;
  for (let attempt = 1; attempt <= startAttempts; attempt++) {
    try {
      const answer = await post(access, '', { message }, signal);
      if (answer.ok) return startedFormat.parse(await answer.json()).sessionId;
      lastError = new Error(`HTTP ${answer.status}: ${await answer.text()}`);
      // Asking again would not change the answer.
      if ([401, 403, 429].includes(answer.status)) break;
    } catch (error) {
      lastError = error;
    }
    await sleep(300 * attempt, undefined, { signal }).catch(() => undefined);
    if (signal.aborted) break;
  }
  throw fail(lastError);
}

/** What has happened in the session since the event `startIndex`; nothing for events that this program does not know. */
export async function* readHealEventStream(
  { agentUrl, headers = {} }: AgentAccess,
  sessionId: string,
  startIndex: number,
  signal: AbortSignal,
): AsyncGenerator<AgentEvent | undefined> {
  const address = `${agentUrl}/v1/session/${encodeURIComponent(sessionId)}/stream?startIndex=${startIndex}`;
  const answer = await fetch(address, { headers, signal });
  if (!answer.ok || !answer.body) {
    await answer.body?.cancel();
    throw new Error(`stream HTTP ${answer.status}`);
  }
  let rest = '';
  for await (const text of answer.body.pipeThrough(new TextDecoderStream())) {
    const lines = (rest + text).split('\n');
    rest = lines.pop() ?? '';
    if (rest.length > maxLineLength) throw new Error('The heal agent sent a line without end');
    for (const line of lines) if (line.trim()) yield readAgentEvent(line);
  }
}

const pathOf = (sessionId: string) => `/${encodeURIComponent(sessionId)}`;

/** Answers a question of the agent, or says something further to it. Gives the status. */
export async function tellHealAgent(
  access: AgentAccess,
  sessionId: string,
  body: { message: string } | { inputResponses: readonly { requestId: string; text: string }[] },
  signal: AbortSignal,
): Promise<{ readonly ok: boolean; readonly status: number }> {
  const limited = AbortSignal.any([signal, AbortSignal.timeout(30_000)]);
  const answer = await post(access, pathOf(sessionId), body, limited);
  await answer.body?.cancel();
  return answer;
}

/** Nobody waits for the agent's work any more. It ends by itself should this not reach it. */
export async function cancelHealSession(access: AgentAccess, sessionId: string): Promise<void> {
  const answer = await post(access, `${pathOf(sessionId)}/cancel`, undefined, AbortSignal.timeout(5000)).catch(
    () => undefined,
  );
  await answer?.body?.cancel();
}
