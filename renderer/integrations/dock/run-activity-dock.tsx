import { AnimatePresence, motion } from 'motion/react';
import { useMatch } from 'react-router';
import { dockTitle } from '#renderer/integrations/dock/activity-entries.ts';
import { ActivityEntryRow } from '#renderer/integrations/dock/activity-entry-row.tsx';
import { DockBar } from '#renderer/integrations/dock/dock-bar.tsx';
import { DOCK_SPRING, DockDetails } from '#renderer/integrations/dock/dock-details.tsx';
import { useDock } from '#renderer/integrations/dock/use-dock.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const DOCK_WIDTH = { collapsed: 416, expanded: 480 };

/** Pages keep clear of the dock while it is folded. */
function noteHeight(bar: HTMLElement | null) {
  if (!bar) return undefined;
  const { style } = document.documentElement;
  const margin = 16;
  const resizing = new ResizeObserver(() => style.setProperty('--dock-inset', `${bar.offsetHeight + margin}px`));
  resizing.observe(bar);
  return () => {
    resizing.disconnect();
    style.removeProperty('--dock-inset');
  };
}

/** Follows runs on every page but the one that shows them in full. It goes away once all have ended and were seen. */
export function RunActivityDock() {
  const { t } = useI18n();
  const isOnCollectPage = useMatch('/org/:orgId/collect') !== null;
  const dock = useDock();
  const { shown, summary, isExpanded, dismiss, setIsHovered } = dock;
  const [single] = shown.length === 1 ? shown : [];
  return (
    <AnimatePresence>
      {!isOnCollectPage && shown.length > 0 && (
        <motion.section
          id="run-dock"
          aria-label={dockTitle(summary, t)}
          initial={{ opacity: 0, y: 16 }}
          animate={{ opacity: 1, y: 0, width: isExpanded ? DOCK_WIDTH.expanded : DOCK_WIDTH.collapsed }}
          exit={{ opacity: 0, y: 16 }}
          transition={DOCK_SPRING}
          className="fixed right-[calc(1rem+var(--browser-panel-inset,0px))] bottom-4 z-30 max-w-[calc(100vw-2rem)] overflow-hidden rounded-xl bg-raised shadow-popover [--ground:var(--raised)]"
          onPointerEnter={() => setIsHovered(true)}
          onPointerLeave={() => setIsHovered(false)}
        >
          {single ? (
            <div ref={noteHeight}>
              <ActivityEntryRow
                instance={single.instance}
                isQueued={!single.state}
                onDismiss={summary.isDone ? dismiss : undefined}
              />
            </div>
          ) : (
            <>
              <AnimatePresence initial={false}>
                {isExpanded && (
                  <motion.div
                    initial={{ height: 0 }}
                    animate={{ height: 'auto' }}
                    exit={{ height: 0 }}
                    transition={DOCK_SPRING}
                    className="overflow-hidden"
                  >
                    <DockDetails dock={dock} />
                  </motion.div>
                )}
              </AnimatePresence>
              <div ref={noteHeight}>
                <DockBar dock={dock} />
              </div>
            </>
          )}
        </motion.section>
      )}
    </AnimatePresence>
  );
}
