import type { WebSocket } from 'ws';
import type { DevToolsSession } from '#shell/protocol.ts';
import type { Tab } from '#shell/tabs/tab.ts';

type OpenTools = (onSocket: (socket: WebSocket) => void) => Promise<() => void>;

interface ToolsMessage {
  id: number;
  method: 'Page.enable';
  params?: object;
  /** Names a frame or worker of the page. */
  sessionId?: string;
}

/** The browser's developer tools for vendor tabs, in a window of the browser that shows our pages. */
export class TabTools {
  private readonly openTools: OpenTools;
  private readonly open = new Map<Tab, () => void>();

  constructor(openTools: OpenTools) {
    this.openTools = openTools;
  }

  async toggle(tab: Tab): Promise<void> {
    const close = this.open.get(tab);
    if (close) {
      close();
      return;
    }
    const page = await tab.openProtocol();
    const end = () => void this.open.delete(tab);
    page.once('detached', end);
    this.open.set(tab, end);
    const closeWindow = await this.openTools((socket) => {
      relay(socket, page);
      socket.once('close', () => void page.detach().catch(() => undefined));
    });
    this.open.set(tab, closeWindow);
    page.once('detached', closeWindow);
  }
}

/** Passes everything on between the tools and the page with its frames and workers. */
function relay(socket: WebSocket, page: DevToolsSession): void {
  const sessions = new Map<string | undefined, DevToolsSession>();
  const listen = (session: DevToolsSession, sessionId?: string) => {
    sessions.set(sessionId, session);
    session.on('event', (method, params) => socket.send(JSON.stringify({ method, params, sessionId })));
    session.on('Target.attachedToTarget', (child) => listen(session.sibling(child.sessionId), child.sessionId));
  };
  listen(page);
  socket.on('message', (data: Buffer) => {
    const { id, method, params, sessionId } = JSON.parse(data.toString()) as ToolsMessage;
    const answer = (content: object) => socket.send(JSON.stringify({ id, sessionId, ...content }));
    sessions
      .get(sessionId)
      ?.send(method, params)
      .then(
        (result) => answer({ result }),
        ({ message }: Error) => answer({ error: { code: -32_000, message } }),
      );
  });
}
