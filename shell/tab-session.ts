import { EventEmitter } from 'node:events';
import { mkdir } from 'node:fs/promises';
import { type Browser, launchBrowser } from '#shell/chromium.ts';
import type { DevToolsSession } from '#shell/protocol.ts';
import { Tab, type TabPage } from '#shell/tab.ts';

/**
 * Vendor tabs that share cookies and storage, which outlast the program.
 *
 * Each session has a headless browser process with a profile of its own.
 */
export class TabSession extends EventEmitter<{ 'request-start': [id: string]; 'request-end': [id: string] }> {
  private readonly profile: string;
  private readonly sessions = new Map<string, DevToolsSession>();
  private running: Promise<Browser> | undefined;

  constructor(profile: string) {
    super();
    this.profile = profile;
  }

  /** Answers at once; calls on the tab wait until its process has started. */
  openTab(): Tab {
    return new Tab(this.createPage());
  }

  /** Ends the process in order: a killed browser loses the last seconds of cookies and storage. */
  async end(): Promise<void> {
    const browser = await this.running;
    browser?.connection.browser.tell('Browser.close');
    await browser?.exited;
  }

  private async createPage(): Promise<TabPage> {
    const { connection } = await this.browser();
    const { targetId } = await connection.browser.send('Target.createTarget', { url: 'about:blank' });
    const session = this.sessions.get(targetId);
    if (!session) throw new Error('The new page was not attached');
    // Its empty document must be there first: it would end a load that began before.
    await session.send('Runtime.runIfWaitingForDebugger');
    return { connection, session, targetId };
  }

  private browser(): Promise<Browser> {
    this.running ??= this.launch();
    return this.running;
  }

  private async launch(): Promise<Browser> {
    await mkdir(this.profile, { recursive: true, mode: 0o700 });
    const browser = await launchBrowser(this.profile, ['--headless=new', '--no-startup-window']);
    const { connection } = browser;
    void browser.exited.then(() => (this.running = undefined));
    connection.browser.on('Target.attachedToTarget', ({ sessionId, targetInfo: { targetId } }) => {
      const session = connection.session(sessionId);
      this.sessions.set(targetId, session);
      session.once('detached', () => this.sessions.delete(targetId));
    });
    await connection.browser.send('Target.setAutoAttach', {
      autoAttach: true,
      waitForDebuggerOnStart: true,
      flatten: true,
      filter: [{ type: 'page' }],
    });
    return browser;
  }
}
