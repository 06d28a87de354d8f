import { useAtomValue } from 'jotai';
import { memo } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import { countNewDocuments } from '#main/plugin-format/run-progress.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { isWaitingForSignIn, useBrowserTab } from '#renderer/browser/browser-state.ts';
import { pageKeyStop } from '#renderer/browser/use-page-key.ts';
import { collectGroupLabels, useCollectGroups } from '#renderer/integrations/collect/collect-groups.ts';
import { classifyInstanceStatus, instanceStandingAtom } from '#renderer/integrations/collect/instance-standing.ts';
import {
  runAllItemStateAtom,
  runAllItemStateLabel,
  runAllItemTone,
} from '#renderer/integrations/collect/run-all-item.ts';
import { useIsRunAllRunning } from '#renderer/integrations/collect/run-all-state.ts';
import { useCollectInstances } from '#renderer/integrations/collect/use-collect-instances.ts';
import { useCollectSelection } from '#renderer/integrations/collect/use-collect-selection.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { useInstancePlugin } from '#renderer/integrations/use-instance-plugin.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { fadedLinkClass, sidebarLinkClass } from '#renderer/kit/sidebar-classes.ts';
import { StatusDot, type StatusTone } from '#renderer/kit/status-tone.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** Every integration with what it needs or how far it is. */
export function CollectIntegrationList() {
  const { t } = useI18n();
  const { instances } = useCollectInstances();
  const { shownTabId, selectedIntegration, select } = useCollectSelection();
  const groups = useCollectGroups(instances);
  const selectedId = shownTabId ?? selectedIntegration;

  return groups.map(({ group, members }) => (
    <section key={group} className="mb-3">
      <h2 className="px-2 py-1.5 text-small font-medium text-muted">
        {t(collectGroupLabels[group])} ({members.length})
      </h2>
      {members.map((instance) => (
        <CollectIntegrationItem
          key={instance.$jazz.id}
          instance={instance}
          isSelected={instance.$jazz.id === selectedId}
          onSelect={select}
        />
      ))}
    </section>
  ));
}

interface CollectIntegrationItemProps {
  instance: PluginInstance;
  isSelected: boolean;
  onSelect: (instanceId: string) => void;
}

const CollectIntegrationItem = memo(function CollectIntegrationItem({
  instance,
  isSelected,
  onSelect,
}: CollectIntegrationItemProps) {
  const { id } = instance.$jazz;
  const { name, icon } = useInstancePlugin(instance);
  const { label, tone, pulse, waitsForSignIn } = useStatusLine(instance);
  return (
    <button
      type="button"
      aria-current={isSelected ? 'page' : undefined}
      {...(isSelected && pageKeyStop)}
      className={mergeClassNames(
        sidebarLinkClass({ isActive: isSelected }),
        'py-1 text-left',
        isPluginInstanceArchived(instance) && !waitsForSignIn && fadedLinkClass,
      )}
      onClick={() => (waitsForSignIn ? void browserActions.show(id) : onSelect(id))}
    >
      <IntegrationIcon {...icon} />
      <span className="min-w-0 flex-1">
        <span className="block truncate" title={name}>
          {name}
        </span>
        <span className="flex items-center gap-1.5 text-small font-normal text-muted">
          {label && <StatusDot tone={tone} pulsing={pulse} className="size-1.5" />}
          <span className="truncate">{label || '\u00A0'}</span>
        </span>
      </span>
    </button>
  );
});

interface StatusLine {
  label: string;
  tone: StatusTone;
  pulse: boolean;
}

function useStatusLine(instance: PluginInstance): StatusLine & { waitsForSignIn: boolean } {
  const { t, locale } = useI18n();
  const { id } = instance.$jazz;
  const standing = useAtomValue(instanceStandingAtom(id));
  const itemState = useAtomValue(runAllItemStateAtom(id));
  const isRunAll = useIsRunAllRunning();
  const count = useRunStateValue(id, countNewDocuments);
  const tab = useBrowserTab(id);
  const waitsForSignIn = tab !== undefined && isWaitingForSignIn(tab);
  const isArchived = isPluginInstanceArchived(instance);

  const describe = (): StatusLine => {
    if (isRunAll && !isArchived) {
      return { label: runAllItemStateLabel(itemState, count, t), ...runAllItemTone(itemState) };
    }
    if (waitsForSignIn) return { label: t('runall.statusSignIn'), tone: 'amber', pulse: true };
    if (isArchived) return { label: t('integrations.archived'), tone: 'muted', pulse: false };
    const { kind, shortLabel, tone } = classifyInstanceStatus(standing, t, locale);
    return { label: shortLabel, tone, pulse: kind === 'running' };
  };
  return { ...describe(), waitsForSignIn };
}
