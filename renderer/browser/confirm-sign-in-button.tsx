import { CircleCheckIcon } from 'lucide-react';
import { useEffect, useState } from 'react';
import type { BrowserTab } from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { pageKeyStop } from '#renderer/browser/use-page-key.ts';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const emphasisDelayMs = 20_000;

/** The latest request of each tab, and where the tab was then. They outlast the button, which shows one tab at a time. */
const signInRequests = new Map<string, { requestedAt: number; url: string }>();

function noteRequest({ id, url, attention }: BrowserTab) {
  const requestedAt = attention?.requestedAt ?? 0;
  const known = signInRequests.get(id);
  if (known?.requestedAt === requestedAt) return known;
  const request = { requestedAt, url };
  signInRequests.set(id, request);
  return request;
}

const stripUrlFragment = (url: string) => url.replace(/#.*/, '');

/**
 * Tells the run that the user has signed in. It gains weight once that is likely: when the page has moved on, or after
 * a while. Mounted anew for each request.
 */
export function ConfirmSignInButton({ tab }: { tab: BrowserTab }) {
  const { t } = useI18n();
  const [request] = useState(() => noteRequest(tab));
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), request.requestedAt + emphasisDelayMs - Date.now());
    return () => clearTimeout(timer);
  }, [request]);
  const isLikely = isDue || stripUrlFragment(tab.url) !== stripUrlFragment(request.url);
  return (
    <Button
      {...pageKeyStop}
      variant={isLikely ? 'default' : 'outline'}
      size="sm"
      className="h-7 rounded-sm px-2.5"
      onClick={() => browserActions.confirmSignIn(tab.id)}
    >
      <CircleCheckIcon className="size-3.5" />
      {t('browser.confirmSignIn')}
    </Button>
  );
}
