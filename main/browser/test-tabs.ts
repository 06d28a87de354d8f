import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { createPlainTabBroker } from '#main/browser/plain-tab-broker.ts';
import type { TabBroker } from '#main/browser/tab-broker.ts';
import { TabSession } from '#shell/tab-session.ts';

export interface TestTabs {
  readonly broker: TabBroker;
  close(): Promise<void>;
}

/** For tests: programs of this process get real tabs, which nobody sees. */
export async function openTestTabs(): Promise<TestTabs> {
  const folder = await mkdtemp(path.join(tmpdir(), 'tabs-'));
  const session = new TabSession(folder);
  const broker = createPlainTabBroker(() => session);
  const close = async () => {
    await session.end();
    await rm(folder, { recursive: true, force: true, maxRetries: 5 });
  };
  return { broker, close };
}
