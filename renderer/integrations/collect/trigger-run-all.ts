import { PluginInstance } from '#main/data/shared/document.ts';
import { listIds } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { activeRunStatuses } from '#main/plugin-format/run-state.ts';
import type { Analytics } from '#renderer/analytics/use-analytics.ts';
import { type InstanceStanding, instanceStandingAtom } from '#renderer/integrations/collect/instance-standing.ts';
import { isRecentSuccess } from '#renderer/integrations/collect/recent-runs.ts';
import { buildRunAllEventProperties } from '#renderer/integrations/collect/run-all-analytics.ts';
import { type BatchMember, randomBatchId, runAllBatch } from '#renderer/integrations/collect/run-all-batch.ts';
import {
  idleRunAllState,
  type RunAllMode,
  type RunAllSkipReason,
  readRunAllState,
  setRunAllState,
} from '#renderer/integrations/collect/run-all-state.ts';
import { healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { createPluginRunController } from '#renderer/integrations/runs/plugin-run-controller.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';
import { findRunnableInstance } from '#renderer/integrations/runs/runnable-instance.ts';

interface RunAllRequest {
  mode: RunAllMode;
  organization: Organization;
  /** Those that are not archived, in the order of the organization. */
  instances: readonly PluginInstance[];
  track: Analytics['track'];
  /** Leaves out those that have not loaded, in place of the answer "not-ready". */
  allowUnready?: boolean;
}

/** Starts all integrations that can run and have something to do. Each organization has one such run at a time. */
export function triggerRunAll({
  mode,
  organization,
  instances,
  track,
  allowUnready = false,
}: RunAllRequest): 'already-running' | 'not-ready' | 'nothing-to-run' | 'started' {
  const orgId = organization.$jazz.id;
  if (readRunAllState(orgId).status === 'running') return 'already-running';
  const standings = instances.map(({ $jazz }) => runStore.get(instanceStandingAtom($jazz.id)));
  if (!allowUnready && !standings.every(({ ready }) => ready)) return 'not-ready';

  const batchRunId = randomBatchId();
  const queue: BatchMember[] = [];
  const skipReasons: Record<string, RunAllSkipReason> = {};
  for (const [index, instance] of instances.entries()) {
    const member = createMember(instance, organization, track);
    const reason = member && !isDraft(instance, organization) ? findSkipReason(standings[index], mode) : 'unavailable';
    if (reason) skipReasons[instance.$jazz.id] = reason;
    else if (member) queue.push(member);
  }

  const skipped = Object.keys(skipReasons);
  const properties = buildRunAllEventProperties({
    mode,
    batchRunId,
    totalIntegrations: instances.length,
    queueCount: queue.length,
    skippedCount: skipped.length,
    skipReasons,
    ...(queue.length === 0 && { blockedReason: 'nothing-eligible' }),
  });
  track('Run All Triggered', properties);
  if (queue.length === 0) {
    const now = Date.now();
    const result = { ...idleRunAllState, mode, batchRunId, startedAt: now, finishedAt: now, skipped, skipReasons };
    setRunAllState(orgId, { ...result, status: 'nothing-to-run' });
    return 'nothing-to-run';
  }
  void runAllBatch({ orgId, mode, batchRunId, queue, skipReasons, totalIntegrations: instances.length, track });
  return 'started';
}

/** The agent is still writing its plugin, here or on another device. */
function isDraft({ $jazz, pluginId }: PluginInstance, { createdPlugins }: Organization): boolean {
  const record = createdPlugins?.$isLoaded ? createdPlugins[pluginId] : undefined;
  const isBeingWritten = record?.$isLoaded === true && record.status === 'creating';
  return isBeingWritten || runStore.get(healStatesAtom)[$jazz.id]?.status === 'creating';
}

function findSkipReason(standing: InstanceStanding | undefined, mode: RunAllMode): RunAllSkipReason | undefined {
  if (!standing?.ready || standing.status === 'not-found') return 'unavailable';
  const { status, runs } = standing;
  if (status === 'needs-configuration') return 'needs-config';
  if (status === 'needs-auth' && mode === 'ready') return 'needs-auth';
  // One that waits for the user must not be broken off either.
  if (activeRunStatuses.has(status) || standing.repair) return 'already-running';
  return mode !== 'force' && isRecentSuccess(runs) ? 'recent-success' : undefined;
}

/** Undefined for an integration whose plugin can't run. */
function createMember(
  instance: PluginInstance,
  organization: Organization,
  track: Analytics['track'],
): BatchMember | undefined {
  const { pluginId } = instance;
  const runnable = findRunnableInstance({ instance, organization, track });
  return (
    runnable && {
      instanceId: runnable.id,
      pluginId,
      label: runnable.displayName,
      controller: createPluginRunController(runnable),
      isWanted: () => isStillActive(organization.$jazz.id, runnable.id),
    }
  );
}

async function isStillActive(orgId: string, instanceId: string): Promise<boolean> {
  const [organization, instance] = await Promise.all([
    Organization.load(orgId, { resolve: { pluginInstances: true } }),
    PluginInstance.load(instanceId),
  ]);
  const list = organization.$isLoaded ? organization.pluginInstances : undefined;
  // What can't be looked up has been neither removed nor archived.
  const isListed = !list || listIds(list).includes(instanceId);
  return isListed && !(instance.$isLoaded && isPluginInstanceArchived(instance));
}
