import { useAtomValue } from 'jotai';
import { SparklesIcon } from 'lucide-react';
import { isAiSelfHealEnabled } from '#main/data/shared/organization.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { isEmptyDocumentsRun, isHealablePlugin } from '#renderer/integrations/heal/heal-rules.ts';
import { deriveHealState, healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { HealStatusCard } from '#renderer/integrations/heal/heal-status-card.tsx';
import type { RepairOptions } from '#renderer/integrations/heal/repair-loop.ts';
import { usePluginRunState, useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { Button, type ButtonProps } from '#renderer/kit/button.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** What the agent has to do with an integration; nothing as long as it has nothing to do with it. */
export function AgentRepairCard({ instanceId }: { instanceId: string }) {
  const state = usePluginRunState(instanceId);
  const heal = deriveHealState(useAtomValue(healStatesAtom)[instanceId], state);
  if (!heal) return null;
  const waitsForUser = state?.status === 'start-auth' && state.heal?.status === 'needs-user';
  return (
    <div className="px-5 pb-5">
      <HealStatusCard state={heal} note={waitsForUser ? state.heal?.summary : undefined} />
    </div>
  );
}

/** Lets the agent repair an integration. Undefined where there is nothing for it to do. */
export function useAgentRepair(instanceId: string) {
  const { t } = useI18n();
  const { plugin, status, retryWithAgent } = usePluginRunController(instanceId);
  const isEmpty = useRunStateValue(instanceId, isEmptyDocumentsRun);
  const isRepairing = useAtomValue(healStatesAtom)[instanceId]?.status === 'running';
  if (!isHealablePlugin(plugin?.id) || isRepairing || (status !== 'error' && !isEmpty)) return undefined;

  return async (options?: Pick<RepairOptions, 'healNote' | 'devMode'>) => {
    try {
      if (!(await retryWithAgent(options))) toast.error(t('integrations.agentUnavailable'));
    } catch (error) {
      console.error('[agent retry] The repair failed', error);
    }
  };
}

interface RepairButtonProps extends Pick<ButtonProps, 'size' | 'className'> {
  onRepair: () => Promise<void>;
  /** Of an organization that has switched automatic repairs off. */
  fallbackLabel: 'integrations.retryWithAgent' | 'integrations.repairWithAi';
}

/** For an integration whose last run failed. */
export function RepairButton({ onRepair, fallbackLabel, ...look }: RepairButtonProps) {
  const { t } = useI18n();
  const organization = useCurrentOrganization({ preferences: true });
  const isEnabled = organization.$isLoaded && isAiSelfHealEnabled(organization.preferences);
  return (
    <Button type="button" variant="outline" onClick={() => void onRepair()} {...look}>
      <SparklesIcon />
      {t(isEnabled ? 'integrations.aiHeal' : fallbackLabel)}
    </Button>
  );
}
