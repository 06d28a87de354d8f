import { PlayIcon, SettingsIcon, SquareIcon } from 'lucide-react';
import { type KeyboardEvent, useRef, useState } from 'react';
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
  /** Only documents of one vendor are shown. */
  subActive: boolean;
  onClick: () => void;
}

/** One integration: leads to its documents, runs it, and tells how that goes. */
export function SidebarIntegrationItem({ instance, active, subActive, onClick }: SidebarIntegrationItemProps) {
  const { t } = useI18n();
  const { id } = instance.$jazz;
  const { status, isRunning, needsConfig, plugin, isDevPlugin, start, stop } = usePluginRunController(id);
  const { openInstanceSettings } = useInstanceSettingsParam();
  const [isRenaming, setIsRenaming] = useState(false);
  const link = useRef<HTMLButtonElement>(null);
  const name = getInstanceDisplayName(instance, plugin);
  const mayRun = plugin !== undefined && !needsConfig && !isPluginInstanceArchived(instance);
  const fadedClass = needsConfig && 'opacity-50';

  const run = async () => {
    const { state } = await start();
    if (state?.status === 'needs-configuration') openInstanceSettings(id);
  };

  return (
    <IntegrationMenu instance={instance} isRunning={isRunning} stop={stop} onRename={() => setIsRenaming(true)}>
      <div
        data-integration-row
        className={mergeClassNames(
          sidebarLinkClass({ isActive: active, isPartly: subActive }),
          'group/integration relative py-1',
        )}
      >
        {/* Lies under the whole row, so that the row may hold buttons of its own. */}
        <button
          ref={link}
          type="button"
          aria-label={name}
          aria-keyshortcuts="Alt+ArrowUp Alt+ArrowDown"
          aria-current={active ? 'page' : undefined}
          className="absolute inset-0 rounded-md focus-ring -outline-offset-2"
          onClick={onClick}
          onDoubleClick={() => setIsRenaming(true)}
          onKeyDown={walkThroughRow}
        />
        <span className={mergeClassNames('pointer-events-none grid size-5 shrink-0', fadedClass)}>
          <IntegrationIcon pluginId={instance.pluginId} homepage={plugin?.homepage} isDevMode={isDevPlugin} />
        </span>
        <span className="pointer-events-none relative min-w-0 flex-1">
          {isRenaming ? (
            <IntegrationNameField
              instance={instance}
              name={name}
              onClose={() => setIsRenaming(false)}
              onLeave={() => link.current?.focus()}
            />
          ) : (
            <span className={mergeClassNames('block truncate', fadedClass)}>{name}</span>
          )}
          <Folding open={!quietStatuses.has(status)}>
            <StatusLine instanceId={id} status={status} />
          </Folding>
        </span>
        {!isRenaming && (
          <span className={mergeClassNames(rowButtonsClass, needsConfig && 'flex', isDevPlugin && devPluginClass)}>
            {mayRun && (
              <Button
                {...rowButton}
                aria-label={t('app.startPlugin')}
                aria-pressed={isRunning}
                className="size-6 text-muted hover:text-ink [&_svg]:size-3! [&_svg]:fill-current"
                onClick={() => void (isRunning ? stop() : run())}
              >
                {isRunning ? <SquareIcon /> : <PlayIcon />}
              </Button>
            )}
            <Button
              {...rowButton}
              aria-label={t('integrations.settings')}
              className="relative size-6 text-muted hover:text-ink [&_svg]:size-3.5!"
              onClick={() => openInstanceSettings(id)}
            >
              <SettingsIcon />
              {needsConfig && (
                <span aria-hidden className="absolute top-0.5 right-0.5 size-1.5 rounded-full bg-warning" />
              )}
            </Button>
          </span>
        )}
      </div>
    </IntegrationMenu>
  );
}

/** Show with the pointer or the keyboard on the row. `group-hover` would do nothing where the system names no mouse. */
const rowButtonsClass = 'relative -mr-1 hidden rounded-sm group-focus-within/integration:flex [:hover>&]:flex';
const devPluginClass = 'ring-1 ring-warning';
/** Tab goes from row to row; the arrows reach these. */
const rowButton = { variant: 'ghost', size: 'icon-sm', tabIndex: -1, onKeyDown: walkThroughRow } as const;

function walkThroughRow({ key, altKey, currentTarget }: KeyboardEvent<HTMLButtonElement>) {
  const step = { ArrowRight: 1, ArrowLeft: -1 }[key];
  if (step === undefined || altKey) return;
  const buttons = [...(currentTarget.closest('[data-integration-row]')?.querySelectorAll('button') ?? [])];
  buttons[buttons.indexOf(currentTarget) + step]?.focus();
}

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
          tabIndex={-1}
          onKeyDown={walkThroughRow}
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
