import { z } from 'zod';
import { MCPServerService } from '#main/agents/mcp/mcp-server-service.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { settings } from '#main/settings/settings.ts';

/** The `mcp` namespace: switches the server for local agents, and remembers the choice for the next start. */
export function createMcpProcedures() {
  return {
    status: procedure.handler(() => runMain(MCPServerService.use((mcp) => mcp.getStatus))),

    startForOrg: procedure.input(z.object({ orgId: z.string() })).handler(async ({ input: { orgId } }) => {
      const port = await runMain(MCPServerService.use((mcp) => mcp.startForOrg(orgId)));
      // Only now: a server that cannot start must not be tried again at every launch.
      settings.set({ mcpOrgId: orgId, mcpEnabled: true });
      return { port, orgId };
    }),

    stop: procedure.handler(async () => {
      await runMain(MCPServerService.use((mcp) => mcp.stop));
      settings.set({ mcpEnabled: false });
      return null;
    }),
  };
}
