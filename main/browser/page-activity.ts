import { Effect } from 'effect';
import { NetworkCapture } from '#main/browser/network-capture.ts';
import { NetworkQuiet } from '#main/browser/network-quiet.ts';
import { PageDownloads } from '#main/browser/page-downloads.ts';
import type { BrowserTabHandle } from '#main/browser/tabs/tab-broker.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** What goes on in a page while programs work in it. */
interface PageActivity {
  readonly downloads: PageDownloads;
  readonly capture: NetworkCapture;
  readonly quiet: NetworkQuiet;
}

const active = new Map<string, PageActivity & { users: number }>();

function follow(tab: Tab) {
  const quiet = new NetworkQuiet(tab);
  return { downloads: new PageDownloads(tab, quiet), capture: new NetworkCapture(tab), quiet, users: 0 };
}

/**
 * Followed from the first program in a tab to the last, so that one that only looks on takes nothing from a collection.
 */
export const followPageActivity = ({ tab }: BrowserTabHandle) =>
  Effect.acquireRelease(
    Effect.sync((): PageActivity => {
      const activity = active.get(tab.id) ?? follow(tab);
      activity.users++;
      active.set(tab.id, activity);
      return activity;
    }),
    () =>
      Effect.sync(() => {
        const activity = active.get(tab.id);
        if (!activity || --activity.users > 0) return;
        active.delete(tab.id);
        activity.downloads.stop();
        activity.quiet.stop();
      }),
  );
