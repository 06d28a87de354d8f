import { PanelRightCloseIcon } from 'lucide-react';
import { useLayoutEffect, useRef } from 'react';
import { showsInfoBar } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { BrowserInfoBar } from '#renderer/browser/browser-info-bar.tsx';
import { selectedTab, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { BrowserToolbar } from '#renderer/browser/browser-toolbar.tsx';
import { TabPageView } from '#renderer/browser/tab-page-view.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** The collection browser inside the main window. The page around it holds a claim on it. */
export function EmbeddedBrowserPanel() {
  const { t } = useI18n();
  const tab = selectedTab(useBrowserSnapshot());
  if (!tab) return null;
  const hide = (
    <Button variant="outline" size="sm" className="ml-1" onClick={browserActions.hide}>
      <PanelRightCloseIcon />
      {t('browser.hide')}
    </Button>
  );
  return (
    <PanelInset>
      <BrowserToolbar tab={tab} variant="embedded" trailing={hide} />
      {showsInfoBar(tab) && <BrowserInfoBar tab={tab} variant="embedded" />}
      <TabPageView tab={tab} />
    </PanelInset>
  );
}

const insetProperty = '--browser-panel-inset';

/** Tells the page's other parts how much room the panel takes at the right, so that they keep clear of it. */
function PanelInset({ children }: { children: React.ReactNode }) {
  const panel = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = panel.current;
    if (!element) return undefined;
    const { style } = document.documentElement;
    const measure = () => {
      const { left, width, height } = element.getBoundingClientRect();
      const isOpen = width > 1 && height > 1;
      style.setProperty(insetProperty, `${isOpen ? Math.max(innerWidth - left, 0) : 0}px`);
    };
    // Called at most once per frame, and once at the start.
    const resizing = new ResizeObserver(measure);
    resizing.observe(element);
    window.addEventListener('resize', measure);
    return () => {
      resizing.disconnect();
      window.removeEventListener('resize', measure);
      style.setProperty(insetProperty, '0px');
    };
  }, []);
  return (
    <div ref={panel} className="flex min-h-0 flex-1 flex-col">
      {children}
    </div>
  );
}
