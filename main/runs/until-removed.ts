import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { PluginInstanceList } from '#main/data/shared/document.ts';
import { isRemovedInstance } from '#main/data/shared/plugin-instances.ts';

/** A device that moves an integration takes it out of the list before it puts it back. */
const moveMs = 1000;

/** Ends when the integration is taken out of its organization, on whichever device. Else it never does. */
export const untilRemoved = Effect.fnUntraced(
  function* (orgId: string, instanceId: string) {
    const organization = yield* MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, { pluginInstances: true }));
    const { pluginInstances } = organization;
    if (!pluginInstances) return yield* Effect.never;
    const { id, loadedAs: loadAs } = pluginInstances.$jazz;
    return yield* Effect.callback<void>((resume) => {
      let moving: NodeJS.Timeout | undefined;
      const end = PluginInstanceList.subscribe(id, { loadAs }, () => {
        clearTimeout(moving);
        if (isRemovedInstance(organization, instanceId)) moving = setTimeout(() => resume(Effect.void), moveMs);
      });
      return Effect.sync(() => {
        clearTimeout(moving);
        end();
      });
    });
  },
  // A run does not need the organization before it stores something.
  Effect.catch((error) =>
    Effect.andThen(Effect.logInfo('Nobody hears when the integration is removed', error), Effect.never),
  ),
);
