import { XIcon } from 'lucide-react';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { BrowserTab, CollectionBrowserSnapshot } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { tabPhaseLabel } from '#renderer/browser/tab-phase-label.ts';
import { TabStatusIcon } from '#renderer/browser/tab-status-icon.tsx';
import { pageKeyStop } from '#renderer/browser/use-page-key.ts';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The tabs of the browser's own window. */
export function BrowserTabStrip({ snapshot: { tabs, selectedTabId } }: { snapshot: CollectionBrowserSnapshot }) {
  const { t } = useI18n();
  const { row, hasMoreBefore, hasMoreAfter } = useScrollEdges(tabs.length);
  return (
    <div className="relative h-11 shrink-0">
      <div
        ref={row}
        role="tablist"
        aria-label={t('browser.title')}
        className="flex h-full scroll-px-5.5 scrollbar-none gap-1 overflow-x-auto px-5.5 pt-1.5"
      >
        {tabs.map((tab) => (
          <BrowserTabItem key={tab.id} tab={tab} isSelected={tab.id === selectedTabId} />
        ))}
      </div>
      <EdgeShadow isShown={hasMoreBefore} className="left-0 bg-linear-to-r" />
      <EdgeShadow isShown={hasMoreAfter} className="right-0 bg-linear-to-l" />
    </div>
  );
}

function EdgeShadow({ isShown, className }: { isShown: boolean; className: string }) {
  return (
    <div
      className={mergeClassNames(
        'pointer-events-none absolute inset-y-0 w-5 from-ink/18 to-transparent transition-opacity duration-200',
        !isShown && 'opacity-0',
        className,
      )}
    />
  );
}

function BrowserTabItem({ tab, isSelected }: { tab: BrowserTab; isSelected: boolean }) {
  const { t } = useI18n();
  const item = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (isSelected) item.current?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }, [isSelected]);
  const phase = tabPhaseLabel(tab, t);
  const closeLabel = t(tab.running ? 'browser.closeTabStopsRun' : 'browser.closeTab');
  return (
    <div
      ref={item}
      role="tab"
      tabIndex={0}
      aria-selected={isSelected}
      {...(isSelected && pageKeyStop)}
      title={`${tab.title} — ${phase}`}
      className={mergeClassNames(
        'relative isolate flex h-8 max-w-55 min-w-33 flex-1 items-center gap-2 rounded-md pr-1.5 pl-2.5 focus-ring',
        !isSelected && 'text-muted hover:bg-press',
      )}
      onClick={() => browserActions.selectTab(tab.id)}
      onAuxClick={({ button }) => button === 1 && browserActions.closeTab(tab.id)}
      onKeyDown={(event) => {
        if (event.target !== event.currentTarget || (event.key !== 'Enter' && event.key !== ' ')) return;
        event.preventDefault();
        browserActions.selectTab(tab.id);
      }}
    >
      {isSelected && <SelectedTabGround />}
      <TabStatusIcon tab={tab} />
      <span className="grid min-w-0 flex-1">
        <span className="truncate text-small leading-4 font-medium">{tab.title}</span>
        <span className="truncate text-micro leading-3.5 text-muted">{phase}</span>
      </span>
      <button
        type="button"
        aria-label={closeLabel}
        title={closeLabel}
        className={mergeClassNames(
          'grid size-5 shrink-0 place-items-center rounded-sm text-muted focus-ring hover:bg-press hover:text-ink',
          // Until it shows, the title has its room.
          !isSelected &&
            '-ml-2 w-0 opacity-0 focus-visible:ml-0 focus-visible:w-5 focus-visible:opacity-100 [:hover>&]:ml-0 [:hover>&]:w-5 [:hover>&]:opacity-100',
        )}
        onClick={(event) => {
          event.stopPropagation();
          browserActions.closeTab(tab.id);
        }}
      >
        <XIcon className="size-3.5" />
      </button>
    </div>
  );
}

/** Tab and card read as one surface: the tab reaches down to it, with a small curve on each side. */
function SelectedTabGround() {
  const curve = 'absolute bottom-0 size-2';
  return (
    <span className="absolute inset-x-0 top-0 -bottom-1.5 -z-10 rounded-t-lg bg-surface">
      <span className={`${curve} -left-2 bg-[radial-gradient(circle_at_0_0,transparent_7.5px,var(--surface)_8px)]`} />
      <span
        className={`${curve} -right-2 bg-[radial-gradient(circle_at_100%_0,transparent_7.5px,var(--surface)_8px)]`}
      />
    </span>
  );
}

/** Whether a row that scrolls sideways goes on beyond its edges. Measured anew when the number of its items changes. */
function useScrollEdges(itemCount: number) {
  const row = useRef<HTMLDivElement>(null);
  const [edges, setEdges] = useState({ hasMoreBefore: false, hasMoreAfter: false });
  useLayoutEffect(() => {
    const element = row.current;
    if (!element) return undefined;
    const measure = () => {
      const { scrollLeft, scrollWidth, clientWidth } = element;
      const hasMoreBefore = scrollLeft > 1;
      const hasMoreAfter = scrollWidth - clientWidth - scrollLeft > 1;
      setEdges((before) =>
        before.hasMoreBefore === hasMoreBefore && before.hasMoreAfter === hasMoreAfter
          ? before
          : { hasMoreBefore, hasMoreAfter },
      );
    };
    measure();
    const resizing = new ResizeObserver(measure);
    resizing.observe(element);
    element.addEventListener('scroll', measure);
    return () => {
      resizing.disconnect();
      element.removeEventListener('scroll', measure);
    };
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- no event tells of a new item
  }, [itemCount]);
  return { row, ...edges };
}
