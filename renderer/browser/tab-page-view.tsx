import type { BrowserTab } from '#main/browser/shared/browser-snapshot.ts';
import { PageCanvas } from '#renderer/browser/page-canvas.tsx';
import { tabPhaseLabel } from '#renderer/browser/tab-phase-label.ts';
import { TabFavicon } from '#renderer/browser/tab-status-icon.tsx';
import { usePageKey } from '#renderer/browser/use-page-key.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The tab's page; until its first picture comes, what is known of it. */
export function TabPageView({ tab, takesKeys }: { tab: BrowserTab; takesKeys?: boolean }) {
  const { t } = useI18n();
  usePageKey();
  return (
    <div className="relative min-h-0 flex-1 bg-sunken">
      <div className="absolute inset-0 grid animate-fade-in place-content-center justify-items-center gap-1 [animation-delay:250ms] [animation-fill-mode:both]">
        <TabFavicon tab={tab} />
        <p className="text-ui">{tab.title}</p>
        <p className="text-small text-muted">{tabPhaseLabel(tab, t)}</p>
      </div>
      <PageCanvas key={tab.pageId} tabId={tab.pageId} takesKeys={takesKeys} className="absolute inset-0" />
    </div>
  );
}
