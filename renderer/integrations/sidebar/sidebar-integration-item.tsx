import { PlayIcon, SettingsIcon, SquareIcon } from 'lucide-react';
import { type KeyboardEvent, useRef, useState } from 'react';
import type { PluginInstance } from '#main/data/shared/document.ts';
import { isPluginInstanceArchived } from '#main/data/shared/plugin-instances.ts';
import type { PluginRunStatus } from '#main/plugin-format/run-state.ts';
import { useBrowserTab } from '#renderer/browser/browser-state.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { PluginStatusBadge } from '#renderer/integrations/runs/plugin-status-badge.tsx';
import { useRunError } from '#renderer/integrations/runs/run-states.ts';
import { usePluginRunController } from '#renderer/integrations/runs/use-plugin-run-controller.ts';
import { formatRunError } from '#renderer/integrations/settings/run-history-text.ts';
import { useInstanceSettingsParam } from '#renderer/integrations/settings/use-instance-settings-param.ts';
import { IntegrationMenu } from '#renderer/integrations/sidebar/integration-menu.tsx';
import { IntegrationNameField } from '#renderer/integrations/sidebar/integration-name-field.tsx';
import { useShowIntegrationBrowser } from '#renderer/integrations/use-show-integration-browser.ts';
import { Button } from '#renderer/kit/button.tsx';
import { Folding } from '#renderer/kit/folding.tsx';
import { isRepeatedClick } from '#renderer/kit/is-repeated-click.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { sidebarLinkClass } from '#renderer/kit/sidebar-classes.ts';
import { StatusDot } from '#renderer/kit/status-tone.tsx';
import { WithTooltip } from '#renderer/kit/tooltip.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

interface SidebarIntegrationItemProps {
  instance: PluginInstance;
  active: boolean;
  /** Only the documents of one vendor are shown of it. */
  subActive: boolean;
  onClick: () => void;
}

/** One integration: leads to its documents, runs it, and tells how that goes. */
export function SidebarIntegrationItem({ instance, active, subActive, onClick }: SidebarIntegrationItemProps) {
  const { t } = useI18n();
  const { id } = instance.$jazz;
  const controller = usePluginRunController(id);
  const { status, isActive, needsConfig, plugin, isDevPlugin, isOutdated, start, stop } = controller;
  const { openInstanceSettings } = useInstanceSettingsParam();
  const [isRenaming, setIsRenaming] = useState(false);
  const link = useRef<HTMLButtonElement>(null);
  const name = getInstanceDisplayName(instance, plugin);
  const mayRun = plugin !== undefined && !needsConfig && !isPluginInstanceArchived(instance);

  const run = async () => {
    const { state } = await start();
    if (state?.status === 'needs-configuration') openInstanceSettings(id);
  };

  return (
    <IntegrationMenu instance={instance} isActive={isActive} stop={stop} onRename={() => setIsRenaming(true)}>
      <div
        role="toolbar"
        data-integration-row
        tabIndex={-1}
        aria-label={name}
        className={mergeClassNames(
          sidebarLinkClass({ isActive: active && !subActive }),
          'group/integration relative py-1',
          subActive && 'bg-hover',
        )}
        onKeyDown={moveWithinRow}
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
        />
        <span className={mergeClassNames('pointer-events-none grid size-5 shrink-0', needsConfig && 'opacity-50')}>
          <IntegrationIcon pluginId={instance.pluginId} homepage={plugin?.homepage} isDevMode={isDevPlugin} />
        </span>
        <span className="pointer-events-none relative min-w-0 flex-1">
          {isRenaming ? (
            <IntegrationNameField
              instance={instance}
              name={name}
              onClose={() => setIsRenaming(false)}
              onDone={() => link.current?.focus()}
            />
          ) : (
            <span className={mergeClassNames('block truncate', needsConfig && 'text-muted')}>{name}</span>
          )}
          <Folding open={!quietStatuses.has(status)}>
            <StatusLine instanceId={id} status={status} isOutdated={isOutdated} />
          </Folding>
        </span>
        {!isRenaming && (
          <span
            className={mergeClassNames(
              // Shows with the pointer or the keyboard on the row. `group-hover` would do nothing where the system names no mouse.
              'relative -mr-1 hidden rounded-sm group-focus-within/integration:flex [:hover>&]:flex',
              needsConfig && 'flex',
              isDevPlugin &&
                'bg-[repeating-linear-gradient(135deg,var(--warning-soft)_0_6px,transparent_6px_12px)] ring-1 ring-warning',
            )}
          >
            {mayRun && (
              <Button
                variant="ghost"
                size="icon-sm"
                tabIndex={-1}
                aria-label={t('app.startPlugin')}
                aria-pressed={isActive}
                className={mergeClassNames(rowButtonClass, '[&_svg]:size-3! [&_svg]:fill-current')}
                onClick={(event) => !isRepeatedClick(event) && void (isActive ? stop() : run())}
              >
                {isActive ? <SquareIcon /> : <PlayIcon />}
              </Button>
            )}
            <Button
              variant="ghost"
              size="icon-sm"
              tabIndex={-1}
              aria-label={t('integrations.settings')}
              className={mergeClassNames(rowButtonClass, '[&_svg]:size-3.5!')}
              onClick={() => openInstanceSettings(id)}
            >
              <SettingsIcon />
              {needsConfig && <StatusDot tone="amber" className="absolute top-0.5 right-0.5 size-1.5" />}
            </Button>
          </span>
        )}
      </div>
    </IntegrationMenu>
  );
}

const rowButtonClass = 'relative size-6 text-muted hover:text-ink';

/** The Tab key stops once at each row; from there the arrow keys lead to its buttons. */
function moveWithinRow({ key, altKey, currentTarget }: KeyboardEvent<HTMLElement>): void {
  const step = { ArrowRight: 1, ArrowLeft: -1 }[key];
  if (step === undefined || altKey) return;
  const buttons = [...currentTarget.querySelectorAll('button')];
  buttons[buttons.findIndex((button) => button === document.activeElement) + step]?.focus();
}

/** Nothing is going on and nothing is asked of the user. */
const quietStatuses: ReadonlySet<PluginRunStatus> = new Set(['ready', 'authed', 'success', 'cancelled']);

interface StatusLineProps {
  instanceId: string;
  status: PluginRunStatus;
  isOutdated: boolean;
}

/** Says what went wrong, and leads to the page where the run takes place as long as there is one. */
function StatusLine({ instanceId, status, isOutdated }: StatusLineProps) {
  const { t } = useI18n();
  const error = useRunError(instanceId);
  const tab = useBrowserTab(instanceId);
  const showBrowser = useShowIntegrationBrowser();
  const label = isOutdated ? t('dialogs.updateRequired') : undefined;
  const badge = <PluginStatusBadge short status={status} label={label} className="text-small text-muted" />;
  if (!tab && error === undefined) return badge;
  return (
    <WithTooltip side="bottom" content={formatRunError(error, t) || t('browser.showInBrowser')}>
      {tab ? (
        <button
          type="button"
          tabIndex={-1}
          aria-label={t('browser.showInBrowser')}
          className="pointer-events-auto flex max-w-full rounded-xs focus-ring hover:[&_*]:text-ink"
          onClick={() => showBrowser(tab.id)}
        >
          {badge}
        </button>
      ) : (
        <span className="pointer-events-auto flex max-w-full">{badge}</span>
      )}
    </WithTooltip>
  );
}
