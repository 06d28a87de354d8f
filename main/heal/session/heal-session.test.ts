import { setTimeout as sleep } from 'node:timers/promises';
import { expect, it, vi } from 'vitest';
import type { DesktopToolResult } from '#main/heal/session/agent-messages.ts';
import { type HealSessionOptions, runHealSession } from '#main/heal/session/heal-session.ts';
import { startAgentServer } from '#main/heal/test-agent.ts';
import { type Agent, createAgentAnswer } from '#services/heal-agent/agent-sessions.ts';

const talk = (agentUrl: string, options: Partial<HealSessionOptions> = {}) =>
  runHealSession({
    agentUrl,
    message: 'Repair it',
    signal: new AbortController().signal,
    runTool: async () => ({ ok: true }),
    log: () => undefined,
    ...options,
  });
const talkTo = async (agent: Agent, options?: Partial<HealSessionOptions>) => {
  await using server = await startAgentServer(createAgentAnswer('', agent));
  return { ...(await talk(server.url, options)), requests: server.requests };
};

it('runs one tool at a time, answers each, and asks once more before the agent gives up', async () => {
  const messages: string[] = [];
  const used: string[] = [];
  const outcome = await talkTo(
    async ({ message, ask }) => {
      messages.push(message);
      const results = await Promise.all(['desktop_a', 'desktop_b'].map((name) => ask(name)));
      return { outcome: 'cannot-fix', summary: JSON.stringify(results) };
    },
    {
      runTool: async ({ toolName }): Promise<DesktopToolResult> => {
        used.push(`${toolName} begins`);
        await sleep(20);
        used.push(`${toolName} ends`);
        if (toolName === 'desktop_b') throw new Error('The page is gone');
        return { ok: true, count: 3 };
      },
      challenge: () => 'Look again',
    },
  );
  expect(messages).toEqual(['Repair it', 'Look again']);
  expect(used.slice(0, 4)).toEqual(['desktop_a begins', 'desktop_a ends', 'desktop_b begins', 'desktop_b ends']);
  expect(outcome.failure).toBeUndefined();
  expect(outcome.report?.summary).toBe('[{"ok":true,"count":3},{"ok":false,"error":"The page is gone"}]');
  expect(outcome.toolCalls.map(({ ok }) => ok)).toEqual([true, false, true, false]);
});

const waiting = { type: 'session.waiting', data: { wait: 'next-user-message' } };
const report = (outcome: string) => ({
  type: 'actions.requested',
  data: { actions: [{ toolName: 'report_result', input: { outcome } }] },
});
const lines = (...events: (object | string)[]) =>
  events.map((event) => `${typeof event === 'string' ? event : JSON.stringify(event)}\n`).join('');

it.each<{ name: string; streams: string[]; expected: object }>([
  {
    name: 'goes on after a stream that ended at once, and handles no event twice',
    streams: ['', lines(report('fixed')), lines(waiting)],
    expected: { report: { outcome: 'fixed' }, failure: undefined },
  },
  {
    name: 'gives up on lines that nobody can read',
    streams: Array.from({ length: 5 }, () => lines('<html>')),
    expected: { report: undefined, failure: expect.stringMatching(/^Lost the connection/) as string },
  },
  {
    name: 'takes no report that it does not understand, and no event that it does not know',
    streams: [lines(report('perfect'), { type: 'news' }, { type: 'input.requested' }, waiting)],
    expected: { report: undefined, failure: undefined },
  },
  {
    name: 'tells why the agent failed',
    streams: [lines({ type: 'turn.failed', data: { error: { message: 'Out of ideas' } } })],
    expected: { failure: 'Out of ideas' },
  },
])('$name', async ({ streams, expected }) => {
  const indexes: string[] = [];
  await using server = await startAgentServer((request) => {
    const { searchParams } = new URL(request.url);
    if (request.method === 'POST') return Response.json({ sessionId: 'a' });
    return new Response(streams[indexes.push(searchParams.get('startIndex') ?? '') - 1]);
  });
  expect(await talk(server.url)).toMatchObject(expected);
  expect(indexes).toHaveLength(streams.length);
});

it('starts although the service stumbles, and knows when it is not wanted', async () => {
  const answers = [500, 500, 429];
  await using server = await startAgentServer(() => new Response('No', { status: answers.shift() ?? 200 }));
  await expect(talk(server.url)).rejects.toThrow(/^Could not start a heal session at http.*HTTP 429: No$/);
  expect(answers).toEqual([]);
});

it.each(['the run is stopped', 'its time is over'])('leaves nothing at work when %s', async (reason) => {
  const stop = new AbortController();
  const toolEnded = vi.fn<() => void>();
  const { failure, requests } = await talkTo(async ({ ask }) => ask('desktop_wait'), {
    signal: stop.signal,
    timeoutMs: reason === 'its time is over' ? 500 : 60_000,
    runTool: async (_request, signal) => {
      if (reason === 'the run is stopped') stop.abort();
      await sleep(60_000, undefined, { signal }).catch(toolEnded);
      return { ok: true };
    },
  });
  expect(failure).toBe(stop.signal.aborted ? 'The run was stopped.' : 'The heal agent did not finish in time.');
  expect(toolEnded).toHaveBeenCalled();
  expect(requests.at(-1)).toMatch(/cancel$/);
});
