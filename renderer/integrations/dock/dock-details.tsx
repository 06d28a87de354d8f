import { motion } from 'motion/react';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { dockGroupLabels, getDockGroup } from '#renderer/integrations/dock/activity-entries.ts';
import { ActivityEntryRow, CloseButton } from '#renderer/integrations/dock/activity-entry-row.tsx';
import type { Dock } from '#renderer/integrations/dock/use-dock.ts';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

export const DOCK_SPRING = { type: 'spring', stiffness: 550, damping: 42, mass: 0.8 } as const;

/** The rows come in one after the other, but nobody waits for the last of many. */
const secondsApart = 0.025;
const mostSteps = 8;

const groups = Object.keys(dockGroupLabels) as (keyof typeof dockGroupLabels)[];

/** Every run by itself. */
export function DockDetails({ dock: { shown, summary, dismiss, stopAll } }: { dock: Dock }) {
  const { t } = useI18n();
  const hasTabs = useBrowserSnapshot().tabs.length > 0;
  return (
    <>
      <div className="max-h-80 overflow-y-auto py-1">
        {groups.map((group) => {
          const members = shown.filter((entry) => getDockGroup(entry) === group);
          return (
            members.length > 0 && (
              <section key={group}>
                <h3 className="px-3.5 py-1.5 text-small font-medium text-muted">{t(dockGroupLabels[group])}</h3>
                {members.map((entry) => (
                  <motion.div
                    key={entry.instance.$jazz.id}
                    initial={{ opacity: 0, y: 8 }}
                    animate={{ opacity: 1, y: 0 }}
                    transition={{ ...DOCK_SPRING, delay: Math.min(shown.indexOf(entry), mostSteps) * secondsApart }}
                  >
                    <ActivityEntryRow instance={entry.instance} isQueued={!entry.state} />
                  </motion.div>
                ))}
              </section>
            )
          );
        })}
      </div>
      <div className="flex items-center justify-end gap-1 border-y border-line px-2 py-1.5">
        {hasTabs && (
          <Button size="sm" variant="ghost" onClick={() => void browserActions.show()}>
            {t('browser.show')}
          </Button>
        )}
        {summary.isDone ? (
          <CloseButton onClick={dismiss} />
        ) : (
          <Button size="sm" variant="ghost" onClick={stopAll}>
            {t('runall.stopAll')}
          </Button>
        )}
      </div>
    </>
  );
}
