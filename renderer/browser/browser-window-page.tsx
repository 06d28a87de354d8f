import { showsInfoBar } from '#main/browser/shared/browser-snapshot.ts';
import { BrowserInfoBar } from '#renderer/browser/browser-info-bar.tsx';
import { selectedTab, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { BrowserTabStrip } from '#renderer/browser/browser-tab-strip.tsx';
import { BrowserToolbar } from '#renderer/browser/browser-toolbar.tsx';
import { TabPageView } from '#renderer/browser/tab-page-view.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';

/** The collection browser in a window of its own. */
export function BrowserWindowPage() {
  const snapshot = useBrowserSnapshot();
  const tab = selectedTab(snapshot);
  return (
    <div className="flex h-full flex-col">
      <BrowserTabStrip snapshot={snapshot} />
      <main
        className={mergeClassNames(
          'm-1.5 mt-0 flex min-h-0 flex-1 flex-col overflow-hidden rounded-lg',
          // The place of the page has its colour before it is known what lies there.
          tab ? 'bg-surface' : 'bg-sunken',
        )}
      >
        {tab && (
          <>
            <BrowserToolbar tab={tab} />
            {showsInfoBar(tab) && <BrowserInfoBar tab={tab} />}
            {/* Elsewhere it is on its way out, and the main window shows the page. */}
            {snapshot.mode === 'window' && <TabPageView tab={tab} takesKeys />}
          </>
        )}
      </main>
    </div>
  );
}
