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

    /** For a deleted organization: its server ends, and the next start brings none back. */
    endForOrg: procedure.input(z.object({ orgId: z.string() })).handler(async ({ input: { orgId } }) => {
      if (settings.get('mcpOrgId') !== orgId) return null;
      settings.set({ mcpEnabled: false });
      await runMain(MCPServerService.use((mcp) => mcp.stop));
      return null;
    }),

    stop: procedure.handler(async () => {
      await runMain(MCPServerService.use((mcp) => mcp.stop));
      settings.set({ mcpEnabled: false });
      return null;
    }),
  };
}
