import { once } from 'node:events';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { localhostHostValidation, localhostOriginValidation, toNodeHandler } from '@modelcontextprotocol/node';
import { createMcpHandler, McpServer } from '@modelcontextprotocol/server';
import { closeServer, isSecret, localServerOptions } from '#main/agents/local-server.ts';
import { browserTools } from '#main/agents/mcp/browser-tools.ts';
import type { McpTool, ToolCall } from '#main/agents/mcp/define-mcp-tool.ts';
import { documentTools } from '#main/agents/mcp/document-tools.ts';
import { integrationTools } from '#main/agents/mcp/integration-tools.ts';
import { runTools } from '#main/agents/mcp/run-tools.ts';

const firstPort = 8847;
/** An agent that has gone away takes no answer. */
const farewellMs = 1000;
const tools: readonly McpTool[] = [...integrationTools, ...documentTools, ...runTools, ...browserTools];

export interface McpHttpServer {
  readonly port: number;
  /** The calls that are still open get their answers first; whoever runs the tools ends them before. */
  readonly close: () => Promise<void>;
}

/** Clients give up after a minute in which they hear nothing. */
const progressEveryMs = 10_000;

interface ToolHost {
  readonly token: string;
  /** The call ends with the signal. */
  readonly run: <Result>(call: ToolCall<Result>, signal: AbortSignal) => Promise<Result>;
  /** Called once, when the first agent comes. */
  readonly prepare: () => void;
}

/** Offers the tools to the programs of this computer that have the token. */
export async function startMcpHttpServer({ token, run, prepare }: ToolHost): Promise<McpHttpServer> {
  let isPrepared = false;
  // Each request stands alone and gets a server object of its own.
  const createToolServer = () => {
    if (!isPrepared) prepare();
    isPrepared = true;
    const server = new McpServer({ name: 'quillkite', version: '1.0.0' });
    for (const { name, description, parameters, call, describeProgress } of tools) {
      server.registerTool(name, { description, inputSchema: parameters }, async (input, { mcpReq }) => {
        const { signal, notify, _meta: { progressToken } = {} } = mcpReq;
        let progress = 0;
        const tellProgress = async () => {
          if (progressToken === undefined || signal.aborted) return;
          const message = describeProgress && (await run(describeProgress(input as never), signal));
          const params = { progressToken, progress: ++progress, ...(message && { message }) };
          await notify({ method: 'notifications/progress', params });
        };
        const telling = setInterval(() => void tellProgress().catch(() => undefined), progressEveryMs);
        try {
          return { content: [await run(call(input as never), signal)] };
        } finally {
          clearInterval(telling);
        }
      });
    }
    return server;
  };
  const handler = createMcpHandler(createToolServer, {
    // A run may take longer than a client waits for the beginning of an answer.
    responseMode: 'sse',
    onerror: (error) => console.warn('[MCP] A request failed:', error.message),
  });
  const toNode = toNodeHandler(handler);
  const unanswered = new Set<Promise<void>>();
  const answer = (request: IncomingMessage, response: ServerResponse) => {
    const answered = toNode(request, response).finally(() => unanswered.delete(answered));
    unanswered.add(answered);
  };
  // Any web page can send requests to this computer.
  const isHostAllowed = localhostHostValidation();
  const isOriginAllowed = localhostOriginValidation();

  const server = createServer(localServerOptions, (request, response) => {
    if (!isHostAllowed(request, response) || !isOriginAllowed(request, response)) return;
    if (!isSecret(request.headers.authorization, `Bearer ${token}`)) refuse(response);
    else if (findPath(request) === '/mcp') answer(request, response);
    else response.writeHead(404).end();
  });
  const port = await listen(server);
  return {
    port,
    close: async () => {
      await Promise.race([Promise.allSettled(unanswered), sleep(farewellMs)]);
      await handler.close();
      await closeServer(server);
    },
  };
}

const findPath = ({ url = '' }: IncomingMessage) => url.split('?', 1)[0];

function refuse(response: ServerResponse): void {
  const refusal = { jsonrpc: '2.0', error: { code: -32_000, message: 'Unauthorized' }, id: null };
  response.writeHead(401, { 'content-type': 'application/json' }).end(JSON.stringify(refusal));
}

/** At the first free port: agents are set up with one, so it should be the same after each start. */
async function listen(server: Server): Promise<number> {
  for (let port = firstPort; ; port++) {
    try {
      await once(server.listen(port, '127.0.0.1'), 'listening');
      return (server.address() as AddressInfo).port;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    }
  }
}
