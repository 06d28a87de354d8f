import { EventEmitter } from 'node:events';
import { mkdtemp, rm, statfs } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, test, vi } from 'vitest';
import type { DevToolsSession } from '#shell/protocol.ts';
import { TabDownloads } from '#shell/tabs/tab-downloads.ts';

vi.mock('node:fs/promises', async (load) => ({ ...(await load<object>()), statfs: vi.fn<typeof statfs>() }));

const megabyte = 1_000_000;

test.each([
  { name: 'goes on while the disk has room for it', free: 5, received: 1, total: 2, isEnded: false },
  { name: 'goes on where the drive does not tell its size', free: undefined, received: 1, total: 2, isEnded: false },
  { name: 'goes on for a while without a size of its own', free: 5, received: 1, total: 0, isEnded: false },
  { name: 'ends when it would fill the disk', free: 5, received: 1, total: 10, isEnded: true },
  { name: 'ends before it has filled the disk without end', free: 900, received: 200, total: 0, isEnded: true },
  { name: 'ends when no document is so large', free: undefined, received: 1, total: 2000, isEnded: true },
])('a download $name', async ({ free, received, total, isEnded }) => {
  const size = free === undefined ? { blocks: 0, bavail: 0 } : { blocks: 10_000, bavail: free };
  const asked = new Promise<void>((resolve) => {
    vi.mocked(statfs).mockImplementation((() => {
      resolve();
      return Promise.resolve({ ...size, bsize: megabyte });
    }) as never);
  });
  const folder = await mkdtemp(path.join(tmpdir(), 'downloads-'));
  const told: string[] = [];
  const browser = Object.assign(new EventEmitter(), {
    tell: (method: string) => told.push(method),
    send: () => Promise.resolve({}),
  });
  await new TabDownloads(folder).watch(browser as unknown as DevToolsSession, () => path.join(folder, 'file.pdf'));
  browser.emit('Browser.downloadWillBegin', { guid: '1', frameId: '', url: '', suggestedFilename: '' });
  browser.emit('Browser.downloadProgress', {
    guid: '1',
    state: 'inProgress',
    receivedBytes: received * megabyte,
    totalBytes: total * megabyte,
  });
  await asked;
  await new Promise(setImmediate);
  expect(told.includes('Browser.cancelDownload')).toBe(isEnded);
  await rm(folder, { recursive: true });
});
