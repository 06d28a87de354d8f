import { EventEmitter } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, test } from 'vitest';
import type { WebSocket } from 'ws';
import type { MouseInput, TabViewEvent, TabViewInput } from '#shell/shared/tab-view-messages.ts';
import { TabSession } from '#shell/tabs/tab-session.ts';
import { TabView } from '#shell/tabs/tab-view.ts';

/** Stands for the page of ours that shows the tab. */
class Viewer extends EventEmitter {
  readonly heard: TabViewEvent[] = [];
  close = () => this.emit('close');
  send = (message: string | Buffer) => {
    if (typeof message === 'string') this.heard.push(JSON.parse(message) as TabViewEvent);
  };
  say = (input: TabViewInput) => this.emit('message', Buffer.from(JSON.stringify(input)));
  mouse = (type: MouseInput['type']) =>
    this.say({ type: 'mouse', mouse: { type, x: 9, y: 9, buttons: 0, modifiers: 0, button: 'left', clickCount: 1 } });
}

test('a page fills the person’s clipboard only after a press', async () => {
  const server = createServer((_request, response) => {
    response.setHeader('content-type', 'text/html').end('<body style="cursor: help"><input id="field">');
  });
  await new Promise<void>((resolve) => void server.listen(0, '127.0.0.1', resolve));
  const folder = await mkdtemp(path.join(tmpdir(), 'view-'));
  const session = new TabSession(folder);
  const tab = session.openTab();
  await tab.load(`http://127.0.0.1:${(server.address() as AddressInfo).port}`);
  const viewer = new Viewer();
  const socket = viewer as unknown as WebSocket;
  tab.showIn(new TabView({ tab, session, socket, printPdf: () => Promise.reject(new Error('No printer')) }));
  const copy = (text: string) => tab.evaluate(`field.value = '${text}'; field.select(); document.execCommand('copy')`);
  const copied = () => viewer.heard.flatMap((event) => (event.type === 'copied' ? [event.text] : []));

  const isHeard = () => {
    viewer.mouse('mouseMoved');
    return viewer.heard.some(({ type }) => type === 'pointer');
  };
  await expect.poll(isHeard).toBe(true);
  await expect(copy('unasked')).resolves.toBe(true);
  viewer.mouse('mousePressed');
  viewer.mouse('mouseReleased');
  await copy('asked');
  await expect.poll(copied).toEqual(['asked']);

  await session.end();
  server.closeAllConnections();
  server.close();
  await rm(folder, { recursive: true, maxRetries: 5 });
});
