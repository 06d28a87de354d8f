import { GlobeIcon } from 'lucide-react';
import type { BrowserTab, BrowserTabPhase } from '#main/browser/shared/browser-snapshot.ts';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { mergeClassNames } from '#renderer/kit/merge-class-names.ts';
import { Spinner } from '#renderer/kit/spinner.tsx';
import { StatusDot, type StatusTone } from '#renderer/kit/status-tone.tsx';

const activePhases: ReadonlySet<BrowserTabPhase> = new Set([
  'starting',
  'checking',
  'signed-in',
  'loading-options',
  'collecting',
]);

/** The site's icon without the frame that it has elsewhere. */
export function TabFavicon({ tab, className }: { tab: BrowserTab; className?: string }) {
  return (
    <Favicon
      url={tab.homepage}
      containerClassName={mergeClassNames('size-4 rounded-none bg-transparent shadow-none', className)}
      fallbackIcon={GlobeIcon}
    />
  );
}

function findTone({ running, phase }: BrowserTab, needsUser: boolean): StatusTone | undefined {
  if (needsUser) return 'amber';
  if (running) return undefined;
  if (phase === 'finished') return 'green';
  return phase === 'failed' || phase === 'needs-sign-in' ? 'red' : undefined;
}

/** Whether a tab is at work, waits for the user or has ended, and for which site. */
export function TabStatusIcon({ tab }: { tab: BrowserTab }) {
  const needsUser = tab.attention !== undefined || tab.phase === 'needs-input';
  if (!needsUser && (activePhases.has(tab.phase) || (tab.loading && tab.running))) {
    return <Spinner className="mx-px size-3.5 text-muted" />;
  }
  const tone = findTone(tab, needsUser);
  return (
    <span className="relative size-4 shrink-0">
      {/* The dot stands free in a notch of the icon. */}
      <TabFavicon
        tab={tab}
        className={tone && 'mask-[radial-gradient(circle_at_14px_14px,transparent_5.5px,black_6px)]'}
      />
      {tone && <StatusDot tone={tone} className="absolute -right-0.5 -bottom-0.5" />}
    </span>
  );
}
