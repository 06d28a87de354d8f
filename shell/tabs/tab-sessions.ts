import { createHash } from 'node:crypto';
import { rm } from 'node:fs/promises';
import path from 'node:path';
import type { WebSocket } from 'ws';
import type { SignInSource } from '#shell/tabs/sign-in-source.ts';
import { TabSession } from '#shell/tabs/tab-session.ts';
import { TabView, type TabViewOptions } from '#shell/tabs/tab-view.ts';
import type { Tab } from '#shell/tabs/tab.ts';

/** All vendor sessions of the program, each in a folder of its own. */
export class TabSessions {
  private readonly folder: string;
  private readonly findSwitches: () => Promise<string[]>;
  private readonly printPdf: TabViewOptions['printPdf'];
  private readonly sessions = new Map<string, TabSession>();

  constructor(folder: string, findSwitches: () => Promise<string[]>, printPdf: TabViewOptions['printPdf']) {
    this.printPdf = printPdf;
    this.folder = folder;
    this.findSwitches = findSwitches;
  }

  /** A new one begins with the sign-ins of the source, if there is one. */
  get(id: string, source?: SignInSource): TabSession {
    const session = this.sessions.get(id) ?? new TabSession(this.folderOf(id), this.findSwitches, source);
    this.sessions.set(id, session);
    return session;
  }

  findTab(id: string): Tab | undefined {
    return [...this.sessions.values()].map((session) => session.findTab(id)).find(Boolean);
  }

  /** Draws a tab in the page of ours that opened the socket. False if there is no such tab. */
  show(tabId: string, socket: WebSocket): boolean {
    const session = [...this.sessions.values()].find((candidate) => candidate.findTab(tabId));
    const tab = session?.findTab(tabId);
    if (!session || !tab) return false;
    tab.showIn(new TabView({ tab, session, socket, printPdf: this.printPdf }));
    return true;
  }

  async end(): Promise<void> {
    await Promise.all([...this.sessions.values()].map((session) => session.end()));
  }

  /** Closes the tabs of one session and forgets what sites have stored there. */
  async remove(id: string): Promise<void> {
    await this.sessions.get(id)?.end();
    this.sessions.delete(id);
    await rm(this.folderOf(id), { recursive: true, force: true, maxRetries: 5 });
  }

  /** Closes all tabs and forgets what sites have stored, also in earlier starts of the program. */
  async clear(): Promise<void> {
    await this.end();
    this.sessions.clear();
    await rm(this.folder, { recursive: true, force: true, maxRetries: 5 });
  }

  /** Ids come from shared records and may hold anything, also "../". */
  private folderOf(id: string): string {
    return path.join(this.folder, createHash('sha256').update(id).digest('hex').slice(0, 32));
  }
}
