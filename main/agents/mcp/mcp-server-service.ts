import { Context, Effect, Layer, Semaphore } from 'effect';
import { loadOrgDocuments } from '#main/actions/documents/org-documents.ts';
import { MCPOrgContext, type ToolServices } from '#main/agents/mcp/define-mcp-tool.ts';
import { announceServer, loadOrCreateToken, withdrawAnnouncement } from '#main/agents/mcp/mcp-files.ts';
import type { McpHttpServer } from '#main/agents/mcp/mcp-http-server.ts';
import { waitForSignIn } from '#main/data/wait-for-sign-in.ts';
import { clearRunningInstance, interruptRun, runningInstances } from '#main/plugins/run-state/running-instances.ts';

interface RunningMcpServer extends McpHttpServer {
  readonly orgId: string;
  readonly token: string;
  /** Ends the tools at work: none may begin a run after the server has stopped. */
  readonly tools: AbortController;
}

type McpStatus =
  | { readonly running: true; readonly port: number; readonly token: string; readonly orgId: string }
  | { readonly running: false };

interface McpServers {
  /** Gives the port. A server for another organization ends first. */
  startForOrg(orgId: string): Effect.Effect<number, Error>;
  readonly stop: Effect.Effect<void>;
  readonly getStatus: Effect.Effect<McpStatus>;
}

/** Runs of the command and of the pages go on. */
const interruptAgentRuns = Effect.suspend(() =>
  Effect.forEach(
    [...runningInstances].filter(([, { runId }]) => runId.startsWith('mcp-')),
    ([instanceId, run]) =>
      Effect.map(interruptRun(run, 'mcp-server-stopped'), () => clearRunningInstance(instanceId, run.runId)),
    { concurrency: 'unbounded', discard: true },
  ),
);

/** The one server through which local AI agents work, always with one organization. */
export class MCPServerService extends Context.Service<MCPServerService, McpServers>()('MCPServerService') {
  static readonly layer = Layer.effect(
    MCPServerService,
    Effect.gen(function* () {
      const services = yield* Effect.context<ToolServices>();
      // Starts and stops wait for each other.
      const turn = yield* Semaphore.make(1);
      let running: RunningMcpServer | undefined;

      const start = async (orgId: string): Promise<RunningMcpServer> => {
        const token = await loadOrCreateToken(orgId);
        const { startMcpHttpServer } = await import('#main/agents/mcp/mcp-http-server.ts');
        const tools = new AbortController();
        const { signal } = tools;
        const run = async <Result, E>(call: Effect.Effect<Result, E, ToolServices>, caller = signal) => {
          try {
            return await Effect.runPromiseWith(services)(Effect.andThen(Effect.ignore(waitForSignIn), call), {
              signal: AbortSignal.any([signal, caller]),
            });
          } catch (error) {
            throw signal.aborted ? new Error('The MCP server has stopped') : error;
          }
        };
        const server = await startMcpHttpServer({
          token,
          run: (call, caller) => run(Effect.provideService(call, MCPOrgContext, { orgId }), caller),
          // Thousands of documents take a while the first time; the agent has to think first anyway.
          prepare: () => void run(loadOrgDocuments(orgId)).catch(() => undefined),
        });
        try {
          console.info(`MCP server announced at ${await announceServer(orgId, server.port)}`);
        } catch (error) {
          await server.close();
          throw error;
        }
        return { ...server, orgId, token, tools };
      };

      const stopRunning = Effect.gen(function* () {
        if (!running) return;
        const { close, orgId, tools } = running;
        running = undefined;
        tools.abort();
        yield* Effect.promise(close);
        yield* interruptAgentRuns;
        yield* Effect.promise(() => withdrawAnnouncement(orgId));
        yield* Effect.logInfo('MCP server stopped');
      });

      return {
        startForOrg: (orgId) =>
          turn.withPermit(
            Effect.gen(function* () {
              if (running?.orgId === orgId) {
                yield* Effect.logInfo(`MCP server already running for org ${orgId} on port ${running.port}`);
                return running.port;
              }
              if (running) yield* Effect.logInfo('Stopping existing MCP server for different org');
              yield* stopRunning;
              running = yield* Effect.tryPromise({ try: () => start(orgId), catch: (error) => error as Error });
              yield* Effect.logInfo(`MCP server started for org ${orgId} on port ${running.port}`);
              return running.port;
            }),
          ),
        stop: turn.withPermit(stopRunning),
        getStatus: Effect.sync(() => {
          if (!running) return { running: false };
          const { port, token, orgId } = running;
          return { running: true, port, token, orgId };
        }),
      };
    }),
  );
}
