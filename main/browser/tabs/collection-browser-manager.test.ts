import { EventEmitter } from 'node:events';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { BrowserBatchItem } from '#main/browser/shared/browser-snapshot.ts';
import { CollectionBrowserManager } from '#main/browser/tabs/collection-browser-manager.ts';
import type { BrowserTabHandle } from '#main/browser/tabs/tab-broker.ts';
import { initialPluginRunState, type PluginRunStatus } from '#main/plugin-format/run-state.ts';
import type { TabSession } from '#shell/tabs/tab-session.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

class FakeTab extends EventEmitter {
  isClosed = false;
  isFocused = false;
  loaded: string[] = [];
  focus = () => undefined;
  setUserAgent = () => undefined;
  close = async () => void (this.isClosed = true);
  load = async (url: string) => void this.loaded.push(url);
}

/** A manager whose desktop is made of notes. */
class Desk {
  isAppActive = true;
  /** Of the system, while another program has the focus. */
  notifications = 0;
  reveals = 0;
  readonly handles = new Map<string, BrowserTabHandle>();
  readonly tabs: FakeTab[] = [];
  readonly manager = new CollectionBrowserManager({
    window: { isFocused: false, reveal: () => (this.reveals += 1), conceal: () => undefined },
    openSession: () => ({ openTab: () => this.openTab() }) as unknown as TabSession,
    showPopup: () => undefined,
    toggleDevTools: () => undefined,
    isAppActive: () => this.isAppActive,
    requestUserAttention: () => (this.notifications += 1),
    focusMainWindow: () => undefined,
  });

  private openTab(): FakeTab {
    const tab = new FakeTab();
    this.tabs.push(tab);
    return tab;
  }
}

const starts =
  (id: string) =>
  ({ manager, handles, tabs }: Desk) => {
    handles.set(id, manager.acquireTab({ contextId: id, uniqueId: id, title: id }));
    tabs.at(-1)?.emit('navigated', 'https://vendor.example/');
  };
const ends =
  (id: string) =>
  ({ manager, handles }: Desk) => {
    const handle = handles.get(id);
    if (handle) manager.releaseTab(id, handle);
  };
const asksForSignIn =
  (id: string) =>
  ({ handles }: Desk) =>
    handles.get(id)?.show('sign-in');
const isSignedIn =
  (id: string) =>
  ({ handles }: Desk) =>
    handles.get(id)?.hide();
const reports =
  (id: string, status: PluginRunStatus) =>
  ({ manager }: Desk) =>
    manager.onPluginStatus({ [id]: { ...initialPluginRunState, status } });
const userDoes = (act: (manager: CollectionBrowserManager) => unknown) => (desk: Desk) => act(desk.manager);
const userShows = userDoes((manager) => manager.visibility.show());
const userHides = userDoes((manager) => manager.visibility.hide());
const pageOpens = userDoes((manager) => manager.visibility.claimEmbeddedSurface());
const pageCloses = userDoes((manager) => manager.visibility.releaseEmbeddedSurface());
const batchStarts = (orgId: string, ...ids: string[]) =>
  userDoes((manager) =>
    manager.setBatch({
      orgId,
      batchRunId: orgId,
      items: ids.map((id): BrowserBatchItem => ({ instanceId: id, label: id, status: 'queued' })),
    }),
  );
const userLeaves = (desk: Desk) => void (desk.isAppActive = false);
const userReturns = (desk: Desk) => {
  desk.isAppActive = true;
  desk.manager.visibility.onAppFocus();
};
const passes = (ms: number) => () => void vi.advanceTimersByTime(ms);

/** The tab on the screen, "-" for none; "!" when the user was called from another program. */
function look(desk: Desk): string {
  const { visible, selectedTabId = 'nothing' } = desk.manager.snapshot;
  const called = desk.notifications > 0 ? '!' : '';
  desk.notifications = 0;
  return (visible ? selectedTabId : '-') + called;
}

describe('who sees the browser, and when', () => {
  it.each<{ name: string; events: [event: (desk: Desk) => unknown, sees: string][] }>([
    {
      name: 'opens for a sign-in and hides after it',
      events: [
        [starts('a'), '-'],
        [asksForSignIn('a'), 'a'],
        [isSignedIn('a'), 'a'],
        [passes(899), 'a'],
        [passes(1), '-'],
      ],
    },
    {
      name: 'stays when the user had opened it',
      events: [
        [starts('a'), '-'],
        [userShows, 'a'],
        [asksForSignIn('a'), 'a'],
        [isSignedIn('a'), 'a'],
        [passes(5000), 'a'],
      ],
    },
    {
      name: 'stays when the run keeps its tab open',
      events: [
        [starts('a'), '-'],
        [asksForSignIn('a'), 'a'],
        [userDoes((manager) => manager.retainTab('a')), 'a'],
        [ends('a'), 'a'],
        [passes(5000), 'a'],
      ],
    },
    {
      name: 'leaves the screen to the earlier sign-in, then shows the next',
      events: [
        [starts('a'), '-'],
        [starts('b'), '-'],
        [asksForSignIn('a'), 'a'],
        [passes(1), 'a'],
        [asksForSignIn('b'), 'a'],
        [isSignedIn('a'), 'b'],
        [passes(5000), 'b'],
        [isSignedIn('b'), 'b'],
        [passes(900), '-'],
      ],
    },
    {
      name: 'asks again only after the user has hidden it',
      events: [
        [starts('a'), '-'],
        [asksForSignIn('a'), 'a'],
        [userHides, '-'],
        [asksForSignIn('a'), 'a'],
        [reports('a', 'start-auth'), 'a'],
        [reports('a', 'error'), 'a'],
        [passes(900), '-'],
      ],
    },
    {
      name: 'waits until the user comes back to the program',
      events: [
        [starts('a'), '-'],
        [userLeaves, '-'],
        [asksForSignIn('a'), '-!'],
        [userReturns, 'a'],
      ],
    },
    {
      name: 'does not open on return when the sign-in is over',
      events: [
        [starts('a'), '-'],
        [userLeaves, '-'],
        [asksForSignIn('a'), '-!'],
        [isSignedIn('a'), '-'],
        [userReturns, '-'],
      ],
    },
    {
      name: 'never opens its window for a batch, and calls once',
      events: [
        [batchStarts('org', 'a', 'b'), '-'],
        [starts('a'), '-'],
        [starts('b'), '-'],
        [userLeaves, '-'],
        [asksForSignIn('b'), '-!'],
        [asksForSignIn('a'), '-'],
        [userShows, 'b'],
      ],
    },
    {
      name: 'shows the first sign-in of a batch inside the main window',
      events: [
        [pageOpens, '-'],
        [batchStarts('org', 'a', 'b'), '-'],
        [starts('a'), '-'],
        [starts('b'), '-'],
        [asksForSignIn('b'), 'b'],
        [asksForSignIn('a'), 'b'],
      ],
    },
    {
      name: 'shows the first sign-in of each organization, also while another one collects',
      events: [
        [pageOpens, '-'],
        [batchStarts('org', 'a', 'b'), '-'],
        [starts('a'), '-'],
        [asksForSignIn('a'), 'a'],
        [isSignedIn('a'), 'a'],
        [batchStarts('other', 'c'), 'a'],
        [starts('b'), 'a'],
        [starts('c'), 'a'],
        [asksForSignIn('b'), 'a'],
        [isSignedIn('b'), 'a'],
        [asksForSignIn('c'), 'c'],
      ],
    },
    {
      name: 'moves into the main window and out of it with a sign-in that waits',
      events: [
        [starts('a'), '-'],
        [asksForSignIn('a'), 'a'],
        [userHides, '-'],
        [pageOpens, 'a'],
        [pageOpens, 'a'],
        [pageCloses, 'a'],
        [pageCloses, 'a'],
        [pageCloses, 'a'],
        [isSignedIn('a'), 'a'],
        [pageOpens, '-'],
      ],
    },
    {
      name: 'hides with its last tab',
      events: [
        [starts('a'), '-'],
        [starts('b'), '-'],
        [userShows, 'a'],
        [userDoes((manager) => manager.closeTab('a')), 'b'],
        [userDoes((manager) => manager.closeTab('b')), '-'],
      ],
    },
  ])('$name', ({ events }) => {
    const desk = new Desk();
    const seen = events.map(([event]) => {
      event(desk);
      return look(desk);
    });
    expect(seen).toEqual(events.map(([, sees]) => sees));
  });
});

it('brings its open window forward for a sign-in, at once or when the user comes back', () => {
  const desk = new Desk();
  for (const event of [starts('a'), starts('b'), userShows]) event(desk);
  expect(desk.reveals).toBe(1);
  asksForSignIn('a')(desk);
  expect(desk.reveals).toBe(2);
  for (const event of [isSignedIn('a'), userLeaves, asksForSignIn('b')]) event(desk);
  expect(desk).toMatchObject({ reveals: 2, notifications: 1 });
  userReturns(desk);
  expect(desk.reveals).toBe(3);
});

describe('which tabs stay open after their run', () => {
  it.each<{ name: string; events: ((desk: Desk) => unknown)[]; open: string[] }>([
    { name: 'none that nobody needs', events: [starts('a'), ends('a'), passes(1500)], open: [] },
    {
      name: 'one that the next run takes over',
      events: [starts('a'), ends('a'), passes(1499), starts('a'), passes(1500)],
      open: ['a'],
    },
    {
      name: 'one that two programs had, until both are done',
      events: [starts('a'), starts('a'), ends('a'), passes(1500)],
      open: ['a'],
    },
    { name: 'the one on the screen', events: [starts('a'), userShows, ends('a'), passes(5000)], open: ['a'] },
    {
      name: 'not the one that was on the screen',
      events: [starts('a'), userShows, ends('a'), userHides, passes(1500)],
      open: [],
    },
    {
      name: 'those of a batch until their turn is over',
      events: [
        batchStarts('org', 'a', 'b'),
        starts('a'),
        starts('b'),
        ends('a'),
        ends('b'),
        userDoes((manager) => manager.updateBatchItem('b', 'completed')),
        passes(1500),
      ],
      open: ['a'],
    },
    {
      name: 'those of one organization when the batch of another ends',
      events: [
        batchStarts('org', 'a'),
        batchStarts('other', 'b'),
        starts('a'),
        starts('b'),
        ends('a'),
        ends('b'),
        userDoes((manager) => manager.finishBatch('other')),
        passes(1500),
      ],
      open: ['a'],
    },
  ])('$name', ({ events, open }) => {
    const desk = new Desk();
    for (const event of events) event(desk);
    expect(desk.manager.snapshot.tabs.map(({ id }) => id)).toEqual(open);
    expect(desk.tabs.filter(({ isClosed }) => !isClosed)).toHaveLength(open.length);
  });
});

it('shows how far a run is, but not how the one before ended', () => {
  const desk = new Desk();
  starts('a')(desk);
  const phaseAfter = (status: PluginRunStatus) => {
    reports('a', status)(desk);
    return desk.manager.snapshot.tabs[0]?.phase;
  };
  const statuses = ['success', 'check-auth', 'ready', 'needs-dynamic-configuration', 'success'] as const;
  expect(statuses.map(phaseAfter)).toEqual(['starting', 'checking', 'checking', 'needs-input', 'finished']);
});

it('replaces a tab whose session changed, and ignores a late release of the old one', () => {
  const { manager } = new Desk();
  const old = manager.acquireTab({ contextId: 'before', uniqueId: 'a', title: 'A' });
  const closed = vi.fn<() => void>();
  old.window.once('closed', closed);
  const current = manager.acquireTab({ contextId: 'after', uniqueId: 'a', title: 'A' });
  expect(closed).toHaveBeenCalledOnce();
  manager.releaseTab('a', old);
  old.close();
  manager.retainTab('a');
  expect(manager.snapshot.tabs).toMatchObject([{ id: 'a', running: true }]);
  expect(manager.acquireTab({ contextId: 'after', uniqueId: 'a' })).toBe(current);

  manager.shutdown();
  expect(() => manager.acquireTab({ contextId: 'after', uniqueId: 'a' })).toThrow('has shut down');
});

it('tells pages once of all that changes at a time', async () => {
  const desk = new Desk();
  const told = vi.fn<(snapshot: object) => void>();
  desk.manager.events.on('state', told);
  starts('a')(desk);
  asksForSignIn('a')(desk);
  reports('a', 'start-auth')(desk);
  await Promise.resolve();
  expect(told).toHaveBeenCalledExactlyOnceWith(desk.manager.snapshot);
});

it.each([
  { typed: ' vendor.example/login ', loaded: ['https://vendor.example/login'] },
  { typed: 'http://vendor.example', loaded: ['http://vendor.example'] },
  { typed: '  ', loaded: [] },
])('opens what the user types: "$typed"', ({ typed, loaded }) => {
  const desk = new Desk();
  starts('a')(desk);
  desk.manager.navigate('a', 'url', typed);
  expect(desk.tabs[0]?.loaded).toEqual(loaded);
});
