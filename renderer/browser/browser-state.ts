import { atom, useAtomValue, useSetAtom } from 'jotai';
import { selectAtom } from 'jotai/utils';
import { useMemo } from 'react';
import {
  type BrowserTab,
  type CollectionBrowserSnapshot,
  emptyBrowserSnapshot,
} from '#main/browser/shared/browser-snapshot.ts';
import { useRpcSubscription } from '#renderer/rpc-subscription.ts';
import { rpcClient } from '#renderer/rpc.ts';

export const browserSnapshotAtom = atom(emptyBrowserSnapshot);

/** Keeps this page's snapshot fresh. Mounted once per page. */
export function BrowserSnapshotFeed(): null {
  const setSnapshot = useSetAtom(browserSnapshotAtom);
  useRpcSubscription(() => rpcClient.browser.state(), setSnapshot, [setSnapshot]);
  return null;
}

export function useBrowserSnapshot(): CollectionBrowserSnapshot {
  return useAtomValue(browserSnapshotAtom);
}

/** Draws anew only when something about this tab has changed. */
export function useBrowserTab(tabId: string | undefined): BrowserTab | undefined {
  const tabAtom = useMemo(
    () =>
      selectAtom(
        browserSnapshotAtom,
        ({ tabs }) => tabs.find(({ id }) => id === tabId),
        (one, other) => JSON.stringify(one) === JSON.stringify(other),
      ),
    [tabId],
  );
  return useAtomValue(tabAtom);
}

export function selectedTab({ tabs, selectedTabId }: CollectionBrowserSnapshot): BrowserTab | undefined {
  return tabs.find(({ id }) => id === selectedTabId);
}

export function isWaitingForSignIn({ attention }: BrowserTab): boolean {
  return attention?.reason === 'sign-in';
}

/** The sign-ins to do, oldest request first. Hiding the browser does not take a request off the list. */
export function signInQueue({ tabs }: CollectionBrowserSnapshot): BrowserTab[] {
  return tabs
    .filter(isWaitingForSignIn)
    .toSorted((one, other) => (one.attention?.requestedAt ?? 0) - (other.attention?.requestedAt ?? 0));
}
