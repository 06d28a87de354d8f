import { z } from 'zod';
import { MCPServerService } from '#main/agents/mcp/mcp-server-service.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { settings } from '#main/settings/settings.ts';

/** For a deleted organization: its server ends, and the next start brings none back. */
export async function endMcpServerFor(orgId: string): Promise<void> {
  if (settings.get('mcpOrgId') !== orgId || !settings.get('mcpEnabled')) return;
  settings.set({ mcpEnabled: false });
  await runMain(MCPServerService.use((mcp) => mcp.stop));
}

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

    /** Call it when the organization has been deleted. */
    endForOrg: procedure.input(z.object({ orgId: z.string() })).handler(async ({ input: { orgId } }) => {
      await endMcpServerFor(orgId);
      return null;
    }),

    stop: procedure.handler(async () => {
      await runMain(MCPServerService.use((mcp) => mcp.stop));
      settings.set({ mcpEnabled: false });
      return null;
    }),
  };
}
