import { once } from 'node:events';
import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import { WebSocket } from 'ws';

interface Target {
  type: string;
  url: string;
  webSocketDebuggerUrl: string;
}

async function findVendorPages(userData: string): Promise<Target[]> {
  const sessions = path.join(userData, 'sessions');
  const targets = await Promise.all(
    (await readdir(sessions)).map(async (session) => {
      const portFile = await readFile(path.join(sessions, session, 'profile', 'DevToolsActivePort'), 'utf8');
      const answer = await fetch(`http://127.0.0.1:${portFile.split('\n')[0]}/json/list`);
      return (await answer.json()) as Target[];
    }),
  );
  return targets.flat().filter(({ type }) => type === 'page');
}

/** The value of a script in each vendor's page whose address begins so. The program does not notice. */
export async function readVendorPages(userData: string, address: string, expression: string): Promise<unknown[]> {
  const pages = (await findVendorPages(userData)).filter(({ url }) => url.startsWith(address));
  return Promise.all(pages.map((page) => evaluate(page, expression)));
}

export async function readVendorPage(userData: string, address: string, expression: string): Promise<unknown> {
  const page = (await findVendorPages(userData)).find(({ url }) => url.startsWith(address));
  if (!page) throw new Error(`No tab is at ${address}`);
  return evaluate(page, expression);
}

async function evaluate(page: Target, expression: string): Promise<unknown> {
  const socket = new WebSocket(page.webSocketDebuggerUrl);
  await once(socket, 'open');
  const answered = once(socket, 'message');
  const params = { expression, awaitPromise: true, returnByValue: true };
  socket.send(JSON.stringify({ id: 1, method: 'Runtime.evaluate', params }));
  const [answer] = (await answered) as [Buffer];
  socket.close();
  const { result } = JSON.parse(answer.toString()) as { result: { result: { value: unknown } } };
  return result.result.value;
}
