import { createHash } from 'node:crypto';
import path from 'node:path';
import { TabSession } from '#shell/tab-session.ts';

/** All vendor sessions of the program, each in a folder of its own. */
export class TabSessions {
  private readonly folder: string;
  private readonly sessions = new Map<string, TabSession>();

  constructor(folder: string) {
    this.folder = folder;
  }

  get(id: string): TabSession {
    // Ids come from shared records and may hold anything, also "../".
    const name = createHash('sha256').update(id).digest('hex').slice(0, 32);
    const session = this.sessions.get(id) ?? new TabSession(path.join(this.folder, name));
    this.sessions.set(id, session);
    return session;
  }

  async end(): Promise<void> {
    await Promise.all([...this.sessions.values()].map((session) => session.end()));
  }
}
