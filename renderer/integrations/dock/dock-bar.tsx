import { ChevronUpIcon } from 'lucide-react';
import { useSettingsPages } from '#renderer/data/use-settings-pages.ts';
import {
  type ActivityEntry,
  type ActivitySummary,
  activitySummaryLabel,
  dockTitle,
  isEntryActive,
  needsUserAttention,
} from '#renderer/integrations/dock/activity-entries.ts';
import { CloseButton } from '#renderer/integrations/dock/activity-entry-row.tsx';
import type { Dock } from '#renderer/integrations/dock/use-dock.ts';
import { getInstanceDisplayName } from '#renderer/integrations/instance-display-name.ts';
import { IntegrationIcon } from '#renderer/integrations/integration-icon.tsx';
import { openQuestion } from '#renderer/integrations/runs/put-off-questions.ts';
import { useInstancePlugin } from '#renderer/integrations/use-instance-plugin.ts';
import { useShowIntegrationBrowser } from '#renderer/integrations/use-show-integration-browser.ts';
import { Button } from '#renderer/kit/button.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** All runs in two lines. A click lists them. */
export function DockBar({ dock: { shown, summary, isExpanded, toggle, dismiss } }: { dock: Dock }) {
  const { t } = useI18n();
  const { total, completed, isDone } = summary;
  const title = dockTitle(summary, t);
  return (
    <div className="relative flex min-h-14 items-center gap-3 px-3.5 py-2">
      {!isDone && !isExpanded && (
        <span
          aria-hidden
          className="absolute inset-0 origin-left bg-hover transition-transform duration-300"
          style={{ transform: `scaleX(${Math.round((100 * completed) / Math.max(total, 1)) / 100})` }}
        />
      )}
      <button
        type="button"
        aria-label={title}
        aria-expanded={isExpanded}
        className="absolute inset-0 focus-ring -outline-offset-2 hover:bg-hover"
        onClick={toggle}
      />
      <FaviconStack entries={shown} />
      <span className="pointer-events-none relative min-w-0 flex-1">
        <span className="block truncate text-ui font-medium">{title}</span>
        <EntriesSummary entries={shown} summary={summary} />
      </span>
      <DockAction summary={summary} />
      {isDone && !isExpanded && <CloseButton onClick={dismiss} />}
      {!isDone && !summary.waitingForSignIn && !summary.asking && <Spinner className="text-muted" />}
      <ChevronUpIcon
        className={mergeClassNames(
          'pointer-events-none relative size-4 shrink-0 text-muted transition-transform',
          isExpanded && 'rotate-180',
        )}
      />
    </div>
  );
}

/** The way to whoever needs the user. */
function DockAction({ summary: { waitingForSignIn, asking, needsHelp } }: { summary: ActivitySummary }) {
  const { t } = useI18n();
  const { openIntegration } = useSettingsPages();
  const showBrowser = useShowIntegrationBrowser();
  if (waitingForSignIn) {
    return (
      <Button size="sm" className="relative" onClick={() => showBrowser(waitingForSignIn.instance.$jazz.id)}>
        {t('browser.signIn')}
      </Button>
    );
  }
  if (asking) {
    return (
      <Button size="sm" className="relative" onClick={() => openQuestion(asking.instance.$jazz.id)}>
        {t('integrations.select')}
      </Button>
    );
  }
  if (!needsHelp) return null;
  return (
    <Button
      size="sm"
      variant="outline"
      className="relative"
      onClick={() => openIntegration(needsHelp.instance.$jazz.id)}
    >
      {t('integrations.settings')}
    </Button>
  );
}

/** Degrees, by how many there are. */
const tilts = [[], [0], [-7, 7], [-11, 0, 11]];

function FaviconStack({ entries }: { entries: readonly ActivityEntry[] }) {
  const active = entries.filter(isEntryActive);
  const shown = (active.length > 0 ? active : entries).slice(0, 3);
  return (
    <span className="pointer-events-none relative flex shrink-0 -space-x-2">
      {shown.map(({ instance }, index) => (
        <span
          key={instance.$jazz.id}
          className="inline-grid rounded-[5px] bg-ground"
          style={{ rotate: `${tilts[shown.length]?.[index] ?? 0}deg` }}
        >
          <StackedIcon instance={instance} />
        </span>
      ))}
    </span>
  );
}

const StackedIcon = ({ instance }: Pick<ActivityEntry, 'instance'>) => (
  <IntegrationIcon {...useInstancePlugin(instance).icon} />
);

/** Who needs the user, and how many are at which point. Only the names may end in an ellipsis. */
function EntriesSummary({ entries, summary }: { entries: readonly ActivityEntry[]; summary: ActivitySummary }) {
  const { t } = useI18n();
  const label = activitySummaryLabel(summary, t);
  const needUser = entries.filter(needsUserAttention);
  const names = needUser.length > 0 ? listNames(needUser) : label === '' && listNames(entries);
  return (
    <span className="flex flex-wrap gap-x-1 text-small text-muted">
      {names && (
        <span className="flex max-w-full gap-x-1">
          <span className="truncate">{names}</span>
          {label && <span>·</span>}
        </span>
      )}
      {label}
    </span>
  );
}

function listNames(entries: readonly ActivityEntry[]): string {
  const [names, others] = [entries.slice(0, 2), entries.length - 2];
  return names.map(({ instance }) => getInstanceDisplayName(instance)).join(', ') + (others > 0 ? ` +${others}` : '');
}
