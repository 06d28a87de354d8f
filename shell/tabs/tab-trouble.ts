import type { PageTrouble } from '#shell/shared/tab-view-messages.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** Sites that work answer sooner, also over a slow line. */
const slowMs = 10_000;

/** Tells what keeps the person from the tab's page, and when it does so no longer. */
export function followTrouble(tab: Tab, report: (trouble: PageTrouble | undefined) => void): void {
  let answerTimer: NodeJS.Timeout | undefined;
  tab.on('navigation-start', () => {
    clearTimeout(answerTimer);
    answerTimer = setTimeout(() => report('slow'), slowMs).unref();
  });
  tab.on('navigated', () => {
    clearTimeout(answerTimer);
    report(undefined);
  });
  tab.on('loading', (isLoading) => {
    if (isLoading) return;
    clearTimeout(answerTimer);
    // Stopped: the page of before is still there.
    if (tab.trouble === 'slow') report(undefined);
  });
  // Comes after the address of the page that could not be loaded.
  tab.on('failed', ({ message }) => report(message as PageTrouble));
  tab.on('crashed', () => {
    clearTimeout(answerTimer);
    report('crashed');
  });
  tab.once('closed', () => clearTimeout(answerTimer));
}
