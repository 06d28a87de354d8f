import { Effect } from 'effect';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { listPluginInstances, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import { listDestinations } from '#main/heal/guard/review-steps.ts';
import type { RunPluginInput } from '#main/plugin-format/run-request.ts';
import { listSites } from '#main/plugin-format/sites.ts';
import { findPluginsOf } from '#main/plugins/catalogue/all-plugins.ts';

/** Where the person is signed in for other integrations of the organization. Nothing while that cannot be known. */
export const findOtherVendors = Effect.fnUntraced(
  function* ({ orgId, pluginId }: Pick<RunPluginInput, 'orgId' | 'pluginId'>) {
    const organization = yield* MainJazzClient.use((jazz) => jazz.loadOrganization(orgId, withPluginInstances));
    const others = listPluginInstances(organization).filter((other) => other.pluginId !== pluginId);
    const ids = [...new Set(others.map((other) => other.pluginId))];
    const plugins = yield* findPluginsOf(orgId, ids);
    const found = ids.flatMap((id) => plugins.get(id)?.plugin ?? []);
    return [...listSites(found.map((plugin) => [plugin.homepage, listDestinations(plugin)]))];
  },
  Effect.timeout('10 seconds'),
  Effect.catch((error) =>
    Effect.as(Effect.logWarning('The sites of other integrations are not known', error), [] as string[]),
  ),
);
