import type { Protocol } from 'devtools-protocol';
import type { DevToolsSession } from '#shell/protocol.ts';

export interface Frame {
  id: string;
  url: string;
}

interface FrameListener {
  /** Gets the session of the page and those of its frames, each before it runs; of a frame also the address. */
  onSession: (session: DevToolsSession, frameAddress?: string) => void;
  /** One that may answer the page's requests. */
  onServiceWorker?: (worker: DevToolsSession) => void;
}

type DocumentScript = Protocol.Page.AddScriptToEvaluateOnNewDocumentRequest;

/** The frames of a page. A frame of another site has a process and thus a protocol session of its own. */
export class TabFrames {
  /** Direct children of the main frame, in the order in which the page made them. */
  private readonly children = new Map<string, { url: string; session: DevToolsSession }>();
  private readonly frameIds = new Set<string>();
  private readonly sessions = new Set<DevToolsSession>();
  private readonly scripts: DocumentScript[] = [];
  private readonly page: DevToolsSession;
  private readonly mainFrameId: string;
  private readonly listener: FrameListener;

  constructor(page: DevToolsSession, mainFrameId: string, listener: FrameListener) {
    this.page = page;
    this.mainFrameId = mainFrameId;
    this.listener = listener;
    this.follow(page);
  }

  has(frameId: string): boolean {
    return frameId === this.mainFrameId || this.frameIds.has(frameId);
  }

  list(): Frame[] {
    return [...this.children].map(([id, { url }]) => ({ id, url }));
  }

  /** Runs a script in every document to come, before the document's own scripts. */
  async addScript(script: DocumentScript): Promise<void> {
    this.scripts.push(script);
    await Promise.all(
      [...this.sessions].map((session) => session.send('Page.addScriptToEvaluateOnNewDocument', script)),
    );
  }

  /** Where scripts for a frame are to be sent. */
  async findContext({ id, url }: Frame): Promise<{ session: DevToolsSession; contextId?: number }> {
    const session = this.children.get(id)?.session;
    if (!session) throw new Error(`The page has no frame ${url} any more`);
    if (session !== this.page) return { session };
    let contextId: number | undefined;
    const note = ({ context }: Protocol.Runtime.ExecutionContextCreatedEvent) => {
      const { frameId, isDefault } = context.auxData as { frameId: string; isDefault: boolean };
      if (frameId === id && isDefault) contextId = context.id;
    };
    // Enabling names all contexts once. It stays off otherwise, as pages can notice it.
    session.on('Runtime.executionContextCreated', note);
    await session.send('Runtime.enable');
    session.off('Runtime.executionContextCreated', note);
    session.tell('Runtime.disable');
    return { session, contextId };
  }

  /** Sends only: a session that waits at its start answers later. */
  private follow(session: DevToolsSession, frameAddress?: string): void {
    this.sessions.add(session);
    session.once('detached', () => this.sessions.delete(session));
    session.on('Page.frameAttached', ({ frameId, parentFrameId }) => {
      this.frameIds.add(frameId);
      if (parentFrameId === this.mainFrameId) this.children.set(frameId, { url: '', session });
    });
    session.on('Page.frameDetached', ({ frameId, reason }) => {
      if (reason !== 'remove') return;
      this.frameIds.delete(frameId);
      this.children.delete(frameId);
    });
    session.on('Page.frameNavigated', ({ frame }) => {
      if (frame.id === this.mainFrameId) this.children.clear();
      const child = this.children.get(frame.id);
      if (child) child.url = frame.url + (frame.urlFragment ?? '');
    });
    session.on('Page.navigatedWithinDocument', ({ frameId, url }) => {
      const child = this.children.get(frameId);
      if (child) child.url = url;
    });
    session.on('Target.attachedToTarget', ({ sessionId, targetInfo: { type, targetId, url } }) => {
      const child = session.sibling(sessionId);
      // Workers wait at their start as well, even if a filter leaves them out.
      if (type !== 'iframe') {
        if (type === 'service_worker') this.listener.onServiceWorker?.(child);
        child.tell('Runtime.runIfWaitingForDebugger');
        return;
      }
      const known = this.children.get(targetId);
      if (known) Object.assign(known, { url, session: child });
      child.once('detached', () => {
        // A frame that returns to its parent's site was attached there before.
        if (this.children.get(targetId)?.session === child) this.children.delete(targetId);
      });
      this.follow(child, url);
      child.tell('Runtime.runIfWaitingForDebugger');
    });
    session.tell('Page.enable');
    session.tell('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: true, flatten: true });
    this.listener.onSession(session, frameAddress);
    for (const script of this.scripts) session.tell('Page.addScriptToEvaluateOnNewDocument', script);
  }
}
