import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { findSession, type OpenSession } from '#main/browser/tabs/find-session.ts';
import {
  type BrowserTabHandle,
  BrowserTabWindow,
  type TabBroker,
  type TabRequest,
} from '#main/browser/tabs/tab-broker.ts';
import { TabSession } from '#shell/tabs/tab-session.ts';

export interface TestTabs {
  readonly broker: TabBroker;
  close(): Promise<void>;
}

/** For tests: programs of this process get real tabs, which nobody sees. All share one session, unless they want one apart. */
export async function openTestTabs(): Promise<TestTabs> {
  const folder = await mkdtemp(path.join(tmpdir(), 'tabs-'));
  const shared = new TabSession(path.join(folder, 'shared'));
  const apart = new Map<string, TabSession>();
  const openSession: OpenSession = (contextId, source) => {
    if (!source) return apart.get(contextId) ?? shared;
    const session = apart.get(contextId) ?? new TabSession(path.join(folder, contextId), undefined, source);
    apart.set(contextId, session);
    return session;
  };
  const broker = createPlainTabBroker(openSession);
  const close = async () => {
    await Promise.all([shared, ...apart.values()].map((session) => session.end()));
    await rm(folder, { recursive: true, force: true, maxRetries: 5 });
  };
  return { broker, close };
}

/** Tabs without a collection browser around them. Each closes with its last release, unless it is retained. */
function createPlainTabBroker(openSession: OpenSession): TabBroker {
  const open = new Map<string, { handle: BrowserTabHandle; holders: number; isRetained: boolean }>();

  const openTab = (request: TabRequest) => {
    const { uniqueId } = request;
    const session = findSession(openSession, request);
    const tab = session.openTab();
    const window = new BrowserTabWindow();
    const close = () => {
      window.emitClose();
      open.delete(uniqueId);
      tab.close().then(
        () => window.emitClosed(),
        (error: unknown) => console.error(error),
      );
    };
    const entry = {
      handle: { tab, session, window, show: () => undefined, hide: () => undefined, close },
      holders: 0,
      isRetained: false,
    };
    open.set(uniqueId, entry);
    return entry;
  };

  return {
    acquireTab(request) {
      const earlier = open.get(request.uniqueId)?.handle;
      if (earlier && earlier.session !== findSession(openSession, request)) earlier.close();
      const entry = open.get(request.uniqueId) ?? openTab(request);
      entry.holders++;
      return entry.handle;
    },
    releaseTab(tabId, handle) {
      const entry = open.get(tabId);
      if (entry?.handle !== handle) return;
      entry.holders--;
      if (entry.holders === 0 && !entry.isRetained) handle.close();
    },
    retainTab(tabId) {
      const entry = open.get(tabId);
      if (entry) entry.isRetained = true;
    },
    closeTab: (tabId) => open.get(tabId)?.handle.close(),
  };
}
