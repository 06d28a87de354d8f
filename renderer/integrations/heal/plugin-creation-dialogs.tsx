import { useCoState } from 'jazz-tools/react';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { PluginInstance } from '#main/data/shared/document.ts';
import {
  agentCreationsAtom,
  type CreationOutcome,
  finishDraftIntegration,
} from '#renderer/integrations/heal/agent-creations.ts';
import { useCreationSurroundings } from '#renderer/integrations/heal/use-creation-surroundings.ts';
import { celebrate } from '#renderer/kit/confetti.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** One agent works for each integration once, whatever pages come and go. */
const agentCreationStartedIds = new Set<string>();

/** Brings the integrations that the agent is writing to their end. Mounted once. */
export function PluginCreationDialogs() {
  const creations = useAtomValue(agentCreationsAtom);
  return Object.entries(creations).map(
    ([instanceId, creation]) =>
      creation && <CreateIntegrationWithAgentRunner key={instanceId} instanceId={instanceId} />,
  );
}

function CreateIntegrationWithAgentRunner({ instanceId }: { instanceId: string }) {
  const instance = useCoState(PluginInstance, instanceId);
  const surroundings = useCreationSurroundings();
  const tell = useTellOutcome();
  const run = useEffectEvent(async () => {
    if (!instance.$isLoaded || !surroundings || agentCreationStartedIds.has(instanceId)) return;
    agentCreationStartedIds.add(instanceId);
    tell(await finishDraftIntegration(instance, surroundings));
  });
  const isReady = instance.$isLoaded && surroundings !== undefined;
  useEffect(() => {
    if (isReady) void run();
  }, [isReady]);
  return null;
}

const failureKeys = {
  failed: 'integrations.createFailed',
  'agent-unavailable': 'integrations.agentUnavailable',
  cancelled: 'integrations.createCancelled',
  'needs-user': 'integrations.createNeedsSignIn',
} as const;

function useTellOutcome() {
  const { t } = useI18n();
  return (outcome: CreationOutcome) => {
    if (outcome.status === 'works') {
      void celebrate();
      toast.success(t('integrations.createWorks', outcome), { duration: 6000 });
    } else if (outcome.status === 'found-nothing') {
      toast(t('integrations.createdNoInvoices', outcome), { duration: 6000 });
    } else toast.error(t(failureKeys[outcome.status]), { description: outcome.summary, duration: 8000 });
  };
}
