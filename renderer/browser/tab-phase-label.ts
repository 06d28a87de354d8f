import type { Translate } from '#i18n/translations.ts';
import type { BrowserTab, BrowserTabPhase } from '#main/browser/shared/browser-snapshot.ts';
import { isWaitingForSignIn } from '#renderer/browser/browser-state.ts';

const labels = {
  starting: 'browser.phaseStarting',
  checking: 'browser.phaseChecking',
  'signing-in': 'browser.phaseSigningIn',
  'signed-in': 'browser.phaseSignedIn',
  'loading-options': 'browser.phaseLoadingOptions',
  'needs-input': 'browser.phaseNeedsInput',
  collecting: 'browser.phaseCollecting',
  paused: 'browser.phasePaused',
  finished: 'browser.phaseFinished',
  'needs-sign-in': 'browser.phaseNeedsSignIn',
  failed: 'browser.phaseFailed',
  cancelled: 'browser.phaseCancelled',
} as const satisfies Record<BrowserTabPhase, string>;

/** How far the run in a tab is, in words. */
export function tabPhaseLabel(tab: BrowserTab, t: Translate): string {
  if (isWaitingForSignIn(tab)) return t('browser.phaseSigningIn');
  if (tab.phase === 'collecting' && tab.documentsFound > 0) {
    return t('browser.phaseCollectingCount', { count: tab.documentsFound });
  }
  return t(labels[tab.phase]);
}
