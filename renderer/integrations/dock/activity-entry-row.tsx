import { useAtomValue } from 'jotai';
import { CircleCheckIcon, CircleXIcon, SparklesIcon, SquareIcon, XIcon } from 'lucide-react';
import { memo, type ReactNode } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import type { PluginRunState } from '#main/plugin-format/run-state.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSettingsPages } from '#renderer/data/use-settings-pages.ts';
import { type ActivityKind, getActivityKind, hasFailed } from '#renderer/integrations/dock/activity-entries.ts';
import { activityEntryLabel } from '#renderer/integrations/dock/activity-entry-label.ts';
import { RepairButton, useAgentRepair } from '#renderer/integrations/heal/agent-repair.tsx';
import { healStatesAtom } from '#renderer/integrations/heal/heal-states.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { openQuestion } from '#renderer/integrations/runs/put-off-questions.ts';
import { usePluginRunState } from '#renderer/integrations/runs/run-states.ts';
import { isPluginRunBusy } from '#renderer/integrations/runs/run-status.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { useInstancePlugin } from '#renderer/integrations/use-instance-plugin.ts';
import { useShowIntegrationBrowser } from '#renderer/integrations/use-show-integration-browser.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface ActivityEntryRowProps {
  instance: PluginInstance;
  /** Its last run tells nothing yet. */
  isQueued: boolean;
  /** Puts the whole dock away, where this is its only entry. */
  onDismiss?: (() => void) | undefined;
}

/** One run: leads to its page, or to the settings of the integration once that is gone. */
export const ActivityEntryRow = memo(function ActivityEntryRow({
  instance,
  isQueued,
  onDismiss,
}: ActivityEntryRowProps) {
  const i18n = useI18n();
  const { id } = instance.$jazz;
  const { name, icon } = useInstancePlugin(instance);
  const lastState = usePluginRunState(id);
  const state = isQueued ? undefined : lastState;
  const kind = getActivityKind(state, useAtomValue(healStatesAtom)[id]);
  const organization = useCurrentOrganization();
  const startDate = organization.$isLoaded ? organization.startDate : undefined;
  const open = useOpenInstance(id);
  const label = activityEntryLabel({ state, kind, startDate }, i18n);
  const needsUser =
    state?.status === 'start-auth' || state?.status === 'needs-dynamic-configuration' || kind.type === 'needs-help';

  return (
    <div className="group relative flex min-h-12 items-center gap-3 px-3.5 py-2">
      <button
        type="button"
        aria-label={name}
        className="absolute inset-0 focus-ring -outline-offset-2 hover:bg-hover"
        onClick={open.page}
      />
      <span className="pointer-events-none relative flex min-w-0 flex-1 items-center gap-3">
        <IntegrationIcon {...icon} />
        <span className="min-w-0 flex-1">
          <span className="block truncate text-ui font-medium">{name}</span>
          <span
            title={label}
            className={mergeClassNames('line-clamp-2 text-small wrap-anywhere', !needsUser && 'text-muted')}
          >
            {label}
          </span>
          {kind.type === 'needs-help' && kind.summary && (
            <span title={kind.summary} className="line-clamp-2 text-small text-muted">
              {kind.summary}
            </span>
          )}
        </span>
      </span>
      {!isQueued && <EntryAction instanceId={id} kind={kind} onOpenSettings={open.settings} />}
      {onDismiss ? <CloseButton onClick={onDismiss} /> : <EntryMark state={state} kind={kind} />}
    </div>
  );
});

function useOpenInstance(instanceId: string) {
  const { openIntegration } = useSettingsPages();
  const tab = useBrowserTab(instanceId);
  const showBrowser = useShowIntegrationBrowser();
  const settings = () => openIntegration(instanceId);
  return { settings, page: () => (tab ? showBrowser(instanceId) : settings()) };
}

interface EntryActionProps {
  instanceId: string;
  kind: ActivityKind;
  onOpenSettings: () => void;
}

function EntryAction({ instanceId, kind, onOpenSettings }: EntryActionProps): ReactNode {
  const { t } = useI18n();
  const { status, isRunning, stop } = usePluginRunController(instanceId);
  const showBrowser = useShowIntegrationBrowser();
  const repair = useAgentRepair(instanceId);
  if (status === 'start-auth') {
    return (
      <Button size="sm" className="relative" onClick={() => showBrowser(instanceId)}>
        {t('browser.signIn')}
      </Button>
    );
  }
  if (status === 'needs-dynamic-configuration') {
    return (
      <Button size="sm" className="relative" onClick={() => openQuestion(instanceId)}>
        {t('integrations.select')}
      </Button>
    );
  }
  if (kind.type === 'needs-help') {
    return (
      <Button size="sm" variant="outline" className="relative" onClick={onOpenSettings}>
        {t('integrations.settings')}
      </Button>
    );
  }
  if (status === 'error' && repair) {
    return <RepairButton size="sm" className="relative" fallbackLabel="integrations.repairWithAi" onRepair={repair} />;
  }
  if (!isRunning) return null;
  return (
    <Button
      size="icon-sm"
      variant="ghost"
      aria-label={t('integrations.actionStop')}
      className="relative text-muted [&_svg]:size-3! [&_svg]:fill-current"
      // Whoever closes the page ends the agent's work on it.
      onClick={() => (kind.type === 'creating' ? browserActions.closeTab(instanceId) : void stop())}
    >
      <SquareIcon />
    </Button>
  );
}

function EntryMark({ state, kind }: { state: PluginRunState | undefined; kind: ActivityKind }) {
  const { status = 'ready' } = state ?? {};
  if (status === 'start-auth' || kind.type === 'needs-help') return null;
  if (kind.type !== 'none') return <SparklesIcon className="relative size-4 shrink-0 animate-pulse text-accent-ink" />;
  if (hasFailed(state)) return <CircleXIcon className="relative size-4 shrink-0 text-[#e34949]" />;
  if (status === 'success')
    return <CircleCheckIcon className="relative size-4 shrink-0 text-[#373737] dark:text-muted" />;
  return isPluginRunBusy(status) ? <Spinner className="relative text-muted" /> : null;
}

export function CloseButton({ onClick }: { onClick: () => void }) {
  const { t } = useI18n();
  return (
    <Button
      size="icon-sm"
      variant="ghost"
      aria-label={t('dialogs.close')}
      className="relative text-muted"
      onClick={onClick}
    >
      <XIcon />
    </Button>
  );
}
