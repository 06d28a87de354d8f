/*
 * Draws what is seen before a run over all integrations: how they are doing, the buttons that
 * start one, and a card each for having no integrations and for preparing. The standings of the
 * instances are counted in one derived atom, and the counts choose the title, status and tone.
 * Starting is left to the caller: the buttons only hand a mode to `onStart`, 'smart' from the main
 * card and 'ready' or 'force' from the rows below it.
 */
import { atom, useAtomValue } from 'jotai';
import { ActivityIcon, SlidersHorizontalIcon } from 'lucide-react';
import { useMemo } from 'react';
import type { Translate } from '#i18n/translations.ts';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { AddIntegrationPicker } from '#renderer/integrations/add-integration-picker.tsx';
import { CollectRowFrame, CollectSection, CollectStatusCard } from '#renderer/integrations/collect/collect-cards.tsx';
import { instanceStandingAtom, needsUser } from '#renderer/integrations/collect/instance-standing.ts';
import { findRecentSuccess } from '#renderer/integrations/collect/recent-runs.ts';
import type { RunAllMode } from '#renderer/integrations/collect/run-all-state.ts';
import { Button } from '#renderer/kit/button.tsx';
import { CardList, CardNote } from '#renderer/kit/card.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface RunAllOverviewProps {
  instances: readonly PluginInstance[];
  /** It is not known yet which integrations there are. */
  isLoading: boolean;
  onStart: (mode: RunAllMode) => void;
}

/** How the integrations are doing, and the button that collects from all of them. */
export function RunAllOverview({ instances, isLoading, onStart }: RunAllOverviewProps) {
  const { t } = useI18n();
  // With no instances `ready` is true and `needYou` is 0, so only `isLoading` keeps the title from
  // saying that all is good before the list has arrived.
  const { ready, needYou, fresh } = useCounts(instances);
  return (
    <>
      <CollectSection
        icon={<ActivityIcon />}
        title={t('runall.sectionStatus')}
        note={`${t('runall.startDescription')} ${t('runall.modeSmartHint')}`}
      >
        <CollectStatusCard
          title={
            isLoading || !ready
              ? t('runall.loading')
              : needYou > 0
                ? t('runall.summaryIssues', { count: needYou })
                : t('runall.allGood')
          }
          status={
            ready && instances.length > 0
              ? t('runall.collectedToday', { count: fresh, total: instances.length })
              : undefined
          }
          tone={needYou > 0 ? 'amber' : 'green'}
          actions={<Button onClick={() => onStart('smart')}>{t('integrations.runAll')}</Button>}
        />
      </CollectSection>
      <CollectSection icon={<SlidersHorizontalIcon />} title={t('runall.sectionMoreOptions')}>
        <CardList>
          {runAllExtraModes(t).map(({ mode, title, hint }) => (
            <CollectRowFrame
              key={mode}
              name={title}
              detail={hint}
              action={
                <Button variant="outline" size="sm" aria-label={title} onClick={() => onStart(mode)}>
                  {t('integrations.run')}
                </Button>
              }
            />
          ))}
        </CardList>
      </CollectSection>
    </>
  );
}

/**
 * The two numbers are counted independently. Of five instances two may need the user and three be
 * fresh, with one in both: the title then counts 2 and the status says 3 of 5.
 */
function useCounts(instances: readonly PluginInstance[]) {
  // useAtomValue subscribes to the atom object, so the atom must stay the same between renders;
  // one made anew each time could render without end. A new `instances` array makes a new atom,
  // even if its contents are equal.
  const countsAtom = useMemo(
    () =>
      atom((get) => {
        const standings = instances.map(({ $jazz }) => get(instanceStandingAtom($jazz.id)));
        // A single standing that is not ready holds back the whole summary, since counts over only
        // some of the instances could be too low.
        return {
          ready: standings.every((standing) => standing.ready),
          needYou: standings.filter(needsUser).length,
          fresh: standings.filter(({ runs }) => findRecentSuccess(runs)).length,
        };
      }),
    [instances],
  );
  return useAtomValue(countsAtom);
}

/**
 * 'smart' is absent because the main button starts it. The rows appear in this order, and the mode
 * serves as their key.
 */
const runAllExtraModes = (t: Translate): { mode: RunAllMode; title: string; hint: string }[] => [
  { mode: 'ready', title: t('integrations.runReady'), hint: t('runall.modeReadyHint') },
  { mode: 'force', title: t('integrations.forceRunAll'), hint: t('runall.modeForceHint') },
];

/**
 * The caller gets only the id of the new instance, not the instance itself.
 */
export function CollectEmptySection({ onAdded }: { onAdded: (instanceId: string) => void }) {
  const { t } = useI18n();
  return (
    <CollectSection icon={<ActivityIcon />} title={t('runall.sectionStatus')}>
      <CollectStatusCard
        title={t('integrations.noIntegrations')}
        actions={
          <AddIntegrationPicker align="end" onAdd={({ $jazz }) => onAdded($jazz.id)}>
            <Button>{t('common.addIntegration')}</Button>
          </AddIntegrationPicker>
        }
      >
        <CardNote>{t('integrations.noIntegrationsHint')}</CardNote>
      </CollectStatusCard>
    </CollectSection>
  );
}

export function CollectPreparingSection() {
  const { t } = useI18n();
  return (
    <CollectSection icon={<ActivityIcon />} title={t('runall.sectionProgress')}>
      <CollectStatusCard title={t('runall.preparing')} />
    </CollectSection>
  );
}
