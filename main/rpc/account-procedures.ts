import { MCPServerService } from '#main/agents/mcp/mcp-server-service.ts';
import { begunChanges } from '#main/data/begun-changes.ts';
import { followDeletedOrganizations } from '#main/data/follow-deleted-organizations.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { credentialsSchema } from '#main/data/shared/account.ts';
import { resumeExports } from '#main/exports/sync-all-unsynced.ts';
import { unfinishedExports } from '#main/exports/unfinished-exports.ts';
import { isHealAgentOff } from '#main/heal/session/agent-service.ts';
import { forgetImports, pauseImports } from '#main/intake/running-imports.ts';
import { unreadDocuments } from '#main/intake/unread-documents.ts';
import { clearMailboxMemories } from '#main/mail/mailbox-memory.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { endMcpServerFor } from '#main/rpc/mcp-procedures.ts';
import { procedure } from '#main/rpc/procedure.ts';
import { forgetRemovedInstances } from '#main/runs/forget-removed-instances.ts';
import { getServiceAddresses } from '#main/settings/service-addresses.ts';
import { settings } from '#main/settings/settings.ts';
import { forgetSignInRecord } from '#main/settings/sign-in-record.ts';

let removals = new AbortController();

function followRemovals(): void {
  removals.abort();
  removals = new AbortController();
  const { signal } = removals;
  const warn = (error: unknown) => {
    if (!signal.aborted) console.warn('Nobody hears of all that is removed elsewhere', error);
  };
  runMain(forgetRemovedInstances, { signal }).catch(warn);
  const endServer = (orgId: string) => void endMcpServerFor(orgId).catch(warn);
  runMain(followDeletedOrganizations(endServer), { signal }).catch(warn);
}

/** The part of the `exports` namespace that signs the main process in: scripts know it by that name. */
export function createSignInProcedures() {
  return {
    setJazzCredentials: procedure.input(credentialsSchema).handler(async ({ input }) => {
      await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(input)));
      void runMain(resumeExports(input.accountID));
      followRemovals();
      return { success: true };
    }),
  };
}

/** The `account` namespace: where the account's records are, and what this device keeps beside them. */
export function createAccountProcedures() {
  return {
    getServiceAddresses: procedure.handler(async () => ({
      ...(await getServiceAddresses()),
      isHealAgentOff: isHealAgentOff(),
    })),

    signOut: procedure.handler(async () => {
      removals.abort();
      await pauseImports();
      await runMain(MainJazzClient.use((jazz) => jazz.clearCredentials));
      return null;
    }),

    /** For a deleted account. Removes as much as possible, also when a part fails. Its window then opens anew. */
    clearLocalData: procedure.handler(async ({ context }) => {
      removals.abort();
      const results = await Promise.allSettled([
        runMain(InstanceConfigStore.use((configs) => configs.clear)),
        runMain(MCPServerService.use((mcp) => mcp.stop)),
        runMain(MainJazzClient.use((jazz) => jazz.forgetAccount)),
        context.shell.clearSessions(),
        clearMailboxMemories(),
        forgetImports(),
        Promise.resolve().then(() => unreadDocuments.clear()),
        Promise.resolve().then(() => unfinishedExports.clear()),
        Promise.resolve().then(() => settings.delete('forgottenInstances')),
        Promise.resolve().then(() => settings.delete('mcpEnabled')),
        Promise.resolve().then(() => settings.delete('mcpOrgId')),
        Promise.resolve().then(() => settings.delete('views')),
      ]);
      const { shell } = context;
      // In this order: after a kill in between, the next start goes on with the deletion.
      forgetSignInRecord(shell);
      begunChanges.clear();
      await shell.forgetPages('everything');
      const errors = results.flatMap((result) => (result.status === 'rejected' ? [String(result.reason)] : []));
      if (errors.length === 0) return { success: true };
      console.warn('Failed to clear some local data:', errors);
      return { success: false, error: errors.join('\n') };
    }),
  };
}
