import { EventPublisher, os } from '@orpc/server';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import {
  type BrowserTab,
  type CollectionBrowserSnapshot,
  emptyBrowserSnapshot,
} from '#main/browser/shared/browser-snapshot.ts';
import { answerCalls } from '#renderer/answer-calls.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { BrowserSnapshotFeed, signInQueue, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { renderKit } from '#renderer/kit/render-kit.tsx';

const snapshots = new EventPublisher<{ snapshot: CollectionBrowserSnapshot }>();
answerCalls({ browser: { state: os.handler(({ signal }) => snapshots.subscribe('snapshot', { signal })) } });

async function publish(change: Partial<CollectionBrowserSnapshot>) {
  await vi.waitUntil(() => snapshots.size > 0);
  snapshots.publish('snapshot', { ...emptyBrowserSnapshot, ...change });
}

const tab = (id: string, attention?: BrowserTab['attention']): BrowserTab => ({
  id,
  pageId: id,
  title: id,
  url: '',
  isSecure: false,
  loading: false,
  canGoBack: false,
  canGoForward: false,
  phase: 'signing-in',
  documentsFound: 0,
  running: true,
  retained: false,
  attention,
});

function SignIns() {
  const snapshot = useBrowserSnapshot();
  return (
    <output>{`${snapshot.mode}: ${signInQueue(snapshot)
      .map(({ id }) => id)
      .join()}`}</output>
  );
}

test('sign-ins queue up by age, also those that the user put off', async () => {
  await renderKit(
    <>
      <BrowserSnapshotFeed />
      <SignIns />
    </>,
  );
  await expect.element(page.getByRole('status')).toHaveTextContent('window:');
  await publish({
    tabs: [
      tab('late', { reason: 'sign-in', requestedAt: 20, snoozed: false }),
      tab('watched', { reason: 'watch', requestedAt: 1, snoozed: false }),
      tab('quiet'),
      tab('early', { reason: 'sign-in', requestedAt: 10, snoozed: true }),
    ],
  });
  await expect.element(page.getByRole('status')).toHaveTextContent('window: early,late');
});

test('a browser that cannot be shown is reported, not thrown', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  await expect(browserActions.show('missing')).resolves.toEqual({ success: false });
  expect(warn).toHaveBeenCalledWith('Collection browser action failed', expect.anything());
});
