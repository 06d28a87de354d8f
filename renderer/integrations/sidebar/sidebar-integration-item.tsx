import { PlayIcon, SettingsIcon, SquareIcon } from 'lucide-react';
import { useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import type { PluginRunState, PluginRunStatus } from '#main/plugins/shared/run-state.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { PluginStatusBadge } from '#renderer/integrations/runs/plugin-status-badge.tsx';
import { useRunStateValue } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { formatRunError } from '#renderer/integrations/settings/run-history-text.ts';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { IntegrationMenu } from '#renderer/integrations/sidebar/integration-menu.tsx';
import { IntegrationNameField } from '#renderer/integrations/sidebar/integration-name-field.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { Folding } from '#renderer/layout/folding.tsx';
import { sidebarLinkClass } from '#renderer/layout/sidebar-classes.ts';

export interface SidebarIntegrationItemProps {
  instance: PluginInstance;
  active: boolean;
  onClick: () => void;
}

/** One integration: leads to its documents, runs it, and tells how that goes. */
export function SidebarIntegrationItem({ instance, active, onClick }: SidebarIntegrationItemProps) {
  const { t } = useI18n();
  const { id } = instance.$jazz;
  const { status, isRunning, needsConfig, plugin, isDevPlugin, start, stop } = usePluginRunController(id);
  const { openInstanceSettings } = useInstanceSettingsParam();
  const [isRenaming, setIsRenaming] = useState(false);
  const name = getInstanceDisplayName(instance, plugin);
  const mayRun = plugin !== undefined && !needsConfig && !isPluginInstanceArchived(instance);
  const fadedClass = needsConfig && 'opacity-50';

  const run = async () => {
    const { state } = await start();
    if (state?.status === 'needs-configuration') openInstanceSettings(id);
  };

  return (
    <IntegrationMenu instance={instance} isRunning={isRunning} stop={stop} onRename={() => setIsRenaming(true)}>
      <div className={mergeClassNames(sidebarLinkClass({ isActive: active }), 'group/integration relative py-1')}>
        {/* Lies under the whole row, so that the row may hold buttons of its own. */}
        <button
          type="button"
          aria-label={name}
          aria-current={active ? 'page' : undefined}
          className="absolute inset-0 rounded-md focus-ring -outline-offset-2"
          onClick={onClick}
          onDoubleClick={() => setIsRenaming(true)}
        />
        <span className={mergeClassNames('pointer-events-none grid size-5 shrink-0', fadedClass)}>
          <IntegrationIcon pluginId={instance.pluginId} homepage={plugin?.homepage} isDevMode={isDevPlugin} />
        </span>
        <span className="pointer-events-none relative min-w-0 flex-1">
          {isRenaming ? (
            <IntegrationNameField instance={instance} name={name} onClose={() => setIsRenaming(false)} />
          ) : (
            <span className={mergeClassNames('block truncate', fadedClass)}>{name}</span>
          )}
          <Folding open={!quietStatuses.has(status)}>
            <StatusLine instanceId={id} status={status} />
          </Folding>
        </span>
        {mayRun && !isRenaming && (
          <Button
            variant="ghost"
            size="icon-sm"
            aria-label={t('app.startPlugin')}
            aria-pressed={isRunning}
            className={mergeClassNames(rowButtonClass, '[&_svg]:size-3! [&_svg]:fill-current')}
            onClick={() => void (isRunning ? stop() : run())}
          >
            {isRunning ? <SquareIcon /> : <PlayIcon />}
          </Button>
        )}
        {!isRenaming && (
          <Button
            variant="ghost"
            size="icon-sm"
            aria-label={t('integrations.settings')}
            className={mergeClassNames(rowButtonClass, '[&_svg]:size-3.5!', needsConfig && 'inline-flex')}
            onClick={() => openInstanceSettings(id)}
          >
            <SettingsIcon />
          </Button>
        )}
      </div>
    </IntegrationMenu>
  );
}

/** Shows with the pointer or the keyboard on the row. `group-hover` would do nothing where the system names no mouse. */
const rowButtonClass =
  'relative -mr-1 hidden size-6 text-muted group-focus-within/integration:inline-flex [:hover>&]:inline-flex hover:text-ink';

/** Nothing is going on and nothing is asked of the user. */
const quietStatuses: ReadonlySet<PluginRunStatus> = new Set(['ready', 'authed', 'success', 'cancelled']);

const errorOf = (state: PluginRunState | undefined) => state?.error ?? undefined;

/** Says what went wrong, and leads to the page where the run takes place as long as there is one. */
function StatusLine({ instanceId, status }: { instanceId: string; status: PluginRunStatus }) {
  const { t } = useI18n();
  const error = useRunStateValue(instanceId, errorOf);
  const tab = useBrowserTab(instanceId);
  const badge = <PluginStatusBadge short status={status} className="text-small text-muted" />;
  if (!tab && error === undefined) return badge;
  return (
    <WithTooltip side="bottom" content={formatRunError(error, t) || t('browser.showInBrowser')}>
      {tab ? (
        <button
          type="button"
          aria-label={t('browser.showInBrowser')}
          className="pointer-events-auto flex max-w-full rounded-xs focus-ring hover:[&_*]:text-ink"
          onClick={() => void browserActions.show(tab.id)}
        >
          {badge}
        </button>
      ) : (
        <span className="pointer-events-auto flex max-w-full">{badge}</span>
      )}
    </WithTooltip>
  );
}
