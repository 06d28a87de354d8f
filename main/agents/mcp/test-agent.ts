import { Client, StreamableHTTPClientTransport } from '@modelcontextprotocol/client';

interface Connection {
  readonly port: number;
  readonly token: string;
}

/** For tests: an agent as others build them, with the protocol's own client. */
export async function connectAgent({ port, token }: Connection) {
  const client = new Client({ name: 'agent', version: '1.0.0' });
  const url = new URL(`http://127.0.0.1:${port}/mcp`);
  const headers = { authorization: `Bearer ${token}` };
  await client.connect(new StreamableHTTPClientTransport(url, { requestInit: { headers } }));
  return {
    listTools: async () => (await client.listTools()).tools,
    /** Gives what the tool answers, or rejects with its failure. */
    async call(
      name: string,
      parameters: Record<string, unknown> = {},
      options: { signal?: AbortSignal } = {},
    ): Promise<unknown> {
      const request = { name, arguments: parameters };
      const { isError, content } = await client.callTool(request, { timeout: 120_000, ...options });
      const [answer] = content;
      if (answer?.type !== 'text') return answer;
      if (isError) throw new Error(answer.text);
      return answer.text.startsWith('<') ? answer.text : (JSON.parse(answer.text) as unknown);
    },
    [Symbol.asyncDispose]: () => client.close(),
  };
}
