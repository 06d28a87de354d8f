import { atom } from 'jotai';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { chooseBrowserSession, withPluginInstances } from '#main/data/shared/plugin-instances.ts';
import type { JsonPlugin } from '#main/plugin-format/plugin-format.ts';
import type { Analytics } from '#renderer/analytics/use-analytics.ts';
import {
  buildSkeletonPlugin,
  noteSubmission,
  removeCreatedPlugin,
  saveCreatedPlugin,
  uniquePluginId,
  withCreatedPlugins,
} from '#renderer/integrations/heal/created-plugins.ts';
import { isWorkRefused, loadHealPreferences } from '#renderer/integrations/heal/heal-rules.ts';
import { requestHealSessionToken, submitNewPlugin } from '#renderer/integrations/heal/heal-server.ts';
import { setHealState } from '#renderer/integrations/heal/heal-states.ts';
import { removeInstance } from '#renderer/integrations/remove-instance.ts';
import { createPluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { newRunId } from '#renderer/integrations/runs/run-instance.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';
import { toRunnableInstance } from '#renderer/integrations/runs/runnable-instance.ts';
import type { AddPlugin } from '#renderer/integrations/use-plugin-instances.ts';
import { wait } from '#renderer/kit/wait.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface AgentCreation {
  readonly pluginId: string;
  readonly domain: string;
  readonly phase: 'building' | 'testing';
}

/** By integration, what the agent is writing for this page. */
export const agentCreationsAtom = atom<Readonly<Record<string, AgentCreation | undefined>>>({});

const setCreation = (instanceId: string, creation: AgentCreation | undefined) =>
  runStore.set(agentCreationsAtom, (creations) => ({ ...creations, [instanceId]: creation }));

export interface Surroundings {
  readonly orgId: string;
  readonly track: Analytics['track'];
  /** Makes the main process and the catalogue know what the records hold. */
  readonly refreshPlugins: () => Promise<void>;
}

/** Ids of the drafts that this page has begun, from before they are stored. */
const ownDraftIds = new Set<string>();

/** Puts an integration for the site in its place, whose plugin is still to be written. Nothing when it can't be added. */
export async function addDraftIntegration(
  domain: string,
  usedIds: ReadonlySet<string>,
  { orgId, track, refreshPlugins }: Surroundings,
  addPlugin: AddPlugin,
): Promise<PluginInstance | undefined> {
  const draft = buildSkeletonPlugin(uniquePluginId(domain, usedIds), domain);
  ownDraftIds.add(draft.id);
  await saveCreatedPlugin(orgId, draft, { domain, status: 'creating' });
  await refreshPlugins();
  const instance = await addPlugin(draft);
  if (!instance) {
    await removeCreatedPlugin(orgId, draft.id);
    return undefined;
  }
  setHealState(instance.$jazz.id, { status: 'creating' });
  setCreation(instance.$jazz.id, { pluginId: draft.id, domain, phase: 'building' });
  track('Create Integration With Agent', { domain });
  return instance;
}

export type CreationOutcome =
  | { readonly status: 'works'; readonly name: string; readonly count: number }
  | { readonly status: 'found-nothing'; readonly name: string; readonly count: number }
  | {
      readonly status: 'failed' | 'agent-unavailable' | 'cancelled' | 'needs-user';
      readonly summary?: string | undefined;
    };

/** Lets the agent write the plugin, tries it, and hands it in. What has come to nothing leaves nothing behind. */
export async function finishDraftIntegration(
  instance: PluginInstance,
  surroundings: Surroundings,
): Promise<CreationOutcome> {
  const { id } = instance.$jazz;
  const { orgId } = surroundings;
  try {
    const written = await writePlugin(instance, surroundings).catch((error: unknown) => {
      console.error('[create integration] The plugin could not be written', error);
      return { outcome: { status: 'failed' } } as const;
    });
    const outcome = 'outcome' in written ? written.outcome : await tryOut(instance, written, surroundings);
    if (!('name' in outcome)) {
      await removeDraft(orgId, instance);
      setHealState(id, undefined);
    }
    return outcome;
  } finally {
    setCreation(id, undefined);
  }
}

/** Right after an organization was made, or the program started, the maker's server may still be told of it. */
async function findServerOrgId({ $jazz }: Organization): Promise<string | undefined> {
  for (let waitedMs = 0; !$jazz.refs.serverState && waitedMs < 30_000; waitedMs += 250) await wait(250);
  return $jazz.refs.serverState?.id;
}

interface WrittenPlugin {
  readonly plugin: JsonPlugin;
  readonly summary: string;
  readonly domain: string;
}

async function writePlugin(
  instance: PluginInstance,
  { orgId, track, refreshPlugins }: Surroundings,
): Promise<{ outcome: CreationOutcome } | WrittenPlugin> {
  const { pluginId, browserContextId } = instance;
  const { id: instanceId } = instance.$jazz;
  const organization = await Organization.load(orgId, { resolve: withCreatedPlugins });
  const record = organization.$isLoaded ? organization.createdPlugins?.[pluginId] : undefined;
  if (!organization.$isLoaded || !record?.$isLoaded) return { outcome: { status: 'failed' } };

  const serverOrgId = await findServerOrgId(organization);
  const { autoReportIssues: recordTraces } = await loadHealPreferences(orgId);
  const healToken = serverOrgId && (await requestHealSessionToken({ recordTraces, purpose: 'create', serverOrgId }));
  if (!healToken) return { outcome: { status: 'agent-unavailable' } };

  const result = await rpcClient.app
    .createPluginWithAgent({
      instanceId,
      runId: newRunId(),
      draft: JSON.parse(record.plugin) as JsonPlugin,
      contextId: chooseBrowserSession({ browserContextId, instanceId, orgId, pluginId }),
      healToken,
    })
    .catch((error: unknown) => {
      console.error('[create integration] The agent failed', error);
      return { status: 'failed', summary: undefined } as const;
    });
  track('Create Integration With Agent Finished', { domain: record.domain, status: result.status });
  const { status, summary } = result;
  if (status !== 'created') return { outcome: { status: status === 'cannot-fix' ? 'failed' : status, summary } };
  await saveCreatedPlugin(orgId, result.plugin, { status: 'created' });
  await refreshPlugins();
  return { plugin: result.plugin, summary: result.summary, domain: record.domain };
}

const createdEntry = { type: 'local', file: '', availableTypes: ['local'], createdByAgent: true } as const;

async function tryOut(
  instance: PluginInstance,
  { plugin, summary, domain }: WrittenPlugin,
  { orgId, track }: Surroundings,
): Promise<CreationOutcome> {
  const { id } = instance.$jazz;
  const { name } = plugin;
  instance.$jazz.set('name', name);
  setCreation(id, { pluginId: plugin.id, domain, phase: 'testing' });

  const organization = await Organization.load(orgId);
  // The catalogue may still hold the draft, or the plugins of another organization.
  const entry = { ...createdEntry, id: plugin.id, plugin };
  const runnable = organization.$isLoaded && toRunnableInstance({ instance, organization, entry, track });
  const run = runnable ? await createPluginRunController(runnable).start() : undefined;
  if (isWorkRefused(run?.state)) return { status: 'failed', summary: run?.error };
  const { new: count = 0, alreadyExist = 0, outOfRange = 0 } = run?.state?.documentResult ?? {};
  submitNewPlugin({ plugin, domain, summary, documents: { new: count, alreadyExist, outOfRange } })
    .then((prUrl) => (prUrl ? noteSubmission(orgId, plugin.id, prUrl) : undefined))
    .catch((error: unknown) => console.error('[create integration] Submitting the plugin failed', error));
  const works = run?.result === 'success' && count + alreadyExist + outOfRange > 0;
  return { status: works ? 'works' : 'found-nothing', name, count };
}

/** Of a plugin that was never finished. */
async function removeDraft(orgId: string, instance: PluginInstance): Promise<void> {
  const organization = await Organization.load(orgId, { resolve: { pluginInstances: true } });
  if (organization.$isLoaded) removeInstance(organization, instance.$jazz.id);
  await removeCreatedPlugin(orgId, instance.pluginId);
}

const staleMs = 3 * 3_600_000;

/** Those that were cut short, as by the end of the program. Another device may still be at work on its own. */
export async function removeStaleDrafts(orgId: string, deviceId: string): Promise<void> {
  const organization = await Organization.load(orgId, { resolve: { ...withCreatedPlugins, ...withPluginInstances } });
  if (!organization.$isLoaded) return;
  for (const [pluginId, record] of Object.entries(organization.createdPlugins ?? {})) {
    if (!record.$isLoaded || record.status !== 'creating' || ownDraftIds.has(pluginId)) continue;
    const isStale = record.device === deviceId || Date.now() - (record.createdAt?.getTime() ?? 0) > staleMs;
    if (!isStale) continue;
    console.warn(`[created plugins] Removing ${pluginId}: its creation was cut short`);
    const instances = organization.pluginInstances?.filter((one) => one.$isLoaded && one.pluginId === pluginId) ?? [];
    for (const { $jazz } of instances) {
      removeInstance(organization, $jazz.id);
      // The agent may go on for a page that is gone.
      await rpcClient.app.stopPlugin({ instanceId: $jazz.id });
    }
    organization.createdPlugins?.$jazz.delete(pluginId);
  }
}
