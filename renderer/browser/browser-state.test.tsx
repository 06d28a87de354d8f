import { EventPublisher, os } from '@orpc/server';
import { RPCHandler } from '@orpc/server/message-port';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { z } from 'zod';
import {
  type BrowserTab,
  type CollectionBrowserSnapshot,
  emptyBrowserSnapshot,
} from '#main/browser/shared/browser-snapshot.ts';
import { browserActions } from '#renderer/browser/browser-actions.ts';
import { BrowserSnapshotFeed, signInQueue, useBrowserSnapshot } from '#renderer/browser/browser-state.ts';
import { Dialog, DialogContent, DialogTitle, DialogTrigger } from '#renderer/kit/dialog.tsx';
import { renderKit } from '#renderer/kit/render-kit.tsx';

/** The main process as far as these tests need it. */
const snapshots = new EventPublisher<{ snapshot: CollectionBrowserSnapshot }>();
const occlusions: boolean[] = [];
const mainProcess = new RPCHandler({
  app: { setLanguage: os.handler(() => null) },
  browser: {
    state: os.handler(({ signal }) => snapshots.subscribe('snapshot', { signal })),
    setOccluded: os.input(z.object({ occluded: z.boolean() })).handler(({ input }) => {
      occlusions.push(input.occluded);
      return null;
    }),
  },
});
window.addEventListener('message', ({ ports: [port] }) => {
  if (!port) return;
  mainProcess.upgrade(port);
  port.start();
});

async function publish(change: Partial<CollectionBrowserSnapshot>) {
  await vi.waitUntil(() => snapshots.size > 0);
  snapshots.publish('snapshot', { ...emptyBrowserSnapshot, ...change });
}

afterEach(() => void occlusions.splice(0));

const tab = (id: string, attention?: BrowserTab['attention']): BrowserTab => ({
  id,
  pageId: id,
  title: id,
  url: '',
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

test('an embedded page is hidden from the first open dialog to the last closed one', async () => {
  const insideRow = vi.fn<() => void>();
  await renderKit(
    // oxlint-disable-next-line jsx-a11y/click-events-have-key-events, jsx-a11y/no-static-element-interactions
    <div onClick={insideRow}>
      <BrowserSnapshotFeed />
      <SignIns />
      <Dialog>
        <DialogTrigger>First</DialogTrigger>
        <DialogContent aria-describedby={undefined}>
          <DialogTitle>One</DialogTitle>
          <Dialog>
            <DialogTrigger>Second</DialogTrigger>
            <DialogContent aria-describedby={undefined}>
              <DialogTitle>Two</DialogTitle>
            </DialogContent>
          </Dialog>
        </DialogContent>
      </Dialog>
    </div>,
  );
  const mode = page.getByRole('status', { includeHidden: true });
  await page.getByText('First').click();
  await expect.element(page.getByRole('dialog', { name: 'One' })).toBeVisible();
  await publish({ mode: 'embedded' });
  await expect.element(mode).toHaveTextContent('embedded');
  await page.getByText('Second').click();
  await expect.element(page.getByRole('dialog', { name: 'Two' })).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('dialog', { name: 'Two' })).not.toBeInTheDocument();
  await expect.poll(() => occlusions).toEqual([true]);

  await publish({ mode: 'window' });
  await expect.poll(() => occlusions).toEqual([true, false]);
  await publish({ mode: 'embedded' });
  await expect.poll(() => occlusions).toEqual([true, false, true]);
  insideRow.mockClear();
  await page.elementLocator(document.body).click({ position: { x: 5, y: 5 } });
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  await expect.poll(() => occlusions).toEqual([true, false, true, false]);
  expect(insideRow).not.toHaveBeenCalled();
});

test('a browser that cannot be shown is reported, not thrown', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  await expect(browserActions.show('missing')).resolves.toEqual({ success: false });
  expect(warn).toHaveBeenCalledWith('Collection browser action failed', expect.anything());
});
