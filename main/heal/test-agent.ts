import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { type Answer, createAnswerServer } from '#services/answer-server.ts';
import { type Agent, createAgentAnswer } from '#services/heal-agent/agent-sessions.ts';

export interface TestAgent extends AsyncDisposable {
  readonly url: string;
  /** What the program has asked for. */
  readonly requests: readonly string[];
}

/** For tests: a server in the place of the agent's. */
export async function startAgentServer(answer: Answer): Promise<TestAgent> {
  const requests: string[] = [];
  const server = createAnswerServer('Agent', (request) => {
    requests.push(`${request.method} ${new URL(request.url).pathname}`);
    return answer(request);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    requests,
    async [Symbol.asyncDispose]() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

/** For tests: runs of this process ask this agent, until it is disposed. */
export async function startTestAgent(agent: Agent): Promise<TestAgent> {
  const server = await startAgentServer(createAgentAnswer('', agent));
  process.env['QUILLKITE_HEAL_AGENT_URL'] = server.url;
  return {
    ...server,
    async [Symbol.asyncDispose]() {
      delete process.env['QUILLKITE_HEAL_AGENT_URL'];
      await server[Symbol.asyncDispose]();
    },
  };
}
