import { atom, useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { createSearchParams, useNavigate, useSearchParams } from 'react-router';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { browserSnapshotAtom, selectedTab } from '#renderer/browser/browser-state.ts';
import { useCollectInstances } from '#renderer/integrations/collect/use-collect-instances.ts';
import { runStore } from '#renderer/integrations/runs/run-states.ts';

/** The tab that the embedded browser shows in the page; undefined while it is hidden. */
export const shownTabIdAtom = atom((get) => {
  const browser = get(browserSnapshotAtom);
  return browser.mode === 'embedded' && browser.visible ? selectedTab(browser)?.id : undefined;
});

/** What the page shows: a tab of the browser, else the integration in the address, else the overview. */
export function useCollectSelection() {
  const navigate = useNavigate();
  const [parameters] = useSearchParams();
  const { instances } = useCollectInstances();
  const shownTabId = useAtomValue(shownTabIdAtom);
  return {
    // Runs of other organizations go on, and their pages stay with them.
    shownTabId: instances.some(({ $jazz }) => $jazz.id === shownTabId) ? shownTabId : undefined,
    selectedIntegration: parameters.get('integration') ?? undefined,
    select: useCallback(
      (instanceId?: string) => {
        if (runStore.get(shownTabIdAtom) !== undefined) browserActions.hide();
        const search = createSearchParams(instanceId === undefined ? {} : { integration: instanceId });
        void navigate({ search: String(search) }, { replace: true });
      },
      [navigate],
    ),
  };
}
