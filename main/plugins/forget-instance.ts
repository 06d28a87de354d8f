import { Effect } from 'effect';
import { InstanceConfigStore } from '#main/data/instance-config-store.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { PluginInstance } from '#main/data/shared/document.ts';
import { findAbandonedSession, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { Desktop } from '#main/desktop.ts';
import { clearMailboxMemory } from '#main/intake/mail/mailbox-memory.ts';

/**
 * Takes off this device what it keeps for an integration that has been removed: passwords, what is known of its mailbox,
 * and the cookies of its vendor, unless other integrations are signed in with them too.
 */
export const forgetInstance = Effect.fn('forgetInstance')(function* (orgId: string, instanceId: string) {
  const jazz = yield* MainJazzClient;
  const loadAs = yield* jazz.getAccount;
  const instance = yield* Effect.promise(() => PluginInstance.load(instanceId, { loadAs }));
  if (!instance.$isLoaded) return yield* Effect.fail(new Error(`There is no integration ${instanceId}`));
  const { removeSession, tabs } = yield* Desktop;
  tabs.closeTab(instanceId);
  yield* InstanceConfigStore.use((store) => store.remove(instanceId));
  yield* Effect.tryPromise(() => clearMailboxMemory(instanceId));
  const session = findAbandonedSession(yield* jazz.loadOrganization(orgId, withPluginInstances), instance);
  if (session) yield* Effect.tryPromise(() => removeSession(session));
});
