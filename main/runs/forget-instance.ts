import { Effect } from 'effect';
import { Desktop } from '#main/browser/desktop.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { PluginInstance } from '#main/data/shared/document.ts';
import { listAbandonedSessions, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { clearMailboxMemory } from '#main/mail/mailbox-memory.ts';
import { InstanceConfigStore } from '#main/plugins/run-state/instance-config-store.ts';

/**
 * Takes off this device what it keeps for an integration that has been removed: passwords, what is known of its mailbox,
 * and the cookies of its vendor, unless other integrations are signed in with them too.
 */
export const forgetInstance = Effect.fn('forgetInstance')(function* (orgId: string, instanceId: string) {
  const jazz = yield* MainJazzClient;
  const loadAs = yield* jazz.getAccount;
  const instance = yield* Effect.tryPromise(() => PluginInstance.load(instanceId, { loadAs }));
  if (!instance.$isLoaded) return yield* Effect.fail(new Error(`There is no integration ${instanceId}`));
  const { removeSession, tabs } = yield* Desktop;
  tabs.closeTab(instanceId);
  // With a locked key store the passwords stay; all else goes even so.
  const passwordsRemoved = yield* Effect.exit(InstanceConfigStore.use((store) => store.remove(instanceId)));
  yield* Effect.tryPromise(() => clearMailboxMemory(instanceId));
  const organization = yield* jazz.loadOrganization(orgId, withPluginInstances);
  yield* Effect.tryPromise(() => Promise.all(listAbandonedSessions(organization, instance).map(removeSession)));
  yield* passwordsRemoved;
});
