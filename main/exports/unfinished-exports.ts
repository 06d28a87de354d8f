import { settings } from '#main/settings/settings.ts';

/** A sync of one destination, by the session of the sync node in which it runs. */
export interface RunningExport {
  readonly organizationId: string;
  readonly destinationId: string;
  readonly session: string;
  /** When a later start had found out about all that was on its way. */
  readonly settledAt?: number | undefined;
}

/** Enough for a mail with many documents. Whoever began earlier and told no outcome was stopped. */
export const longestSendMs = 300_000;

/** Syncs that run, and those of earlier starts of the program that ended in the middle. */
export class UnfinishedExports {
  private readonly running = new Set<RunningExport>();
  private leftBehind: Set<RunningExport> | undefined;

  /** What this session was sending, nobody is sending any more. */
  isEnded(session: string): boolean {
    return Array.from(this.load()).some((work) => work.session === session);
  }

  /** Remembers a sync on disk until the returned function is called. */
  begin(work: RunningExport): () => void {
    this.running.add(work);
    this.store();
    return () => {
      this.running.delete(work);
      this.store();
    };
  }

  /** Those of an account, whose sessions begin with its id, that nobody has looked after yet. */
  find(accountID: string): RunningExport[] {
    const all = Array.from(this.load());
    return all.filter(({ session, settledAt }) => settledAt === undefined && session.startsWith(accountID));
  }

  /** Nothing is open any more of one that was found. */
  settle(work: RunningExport): void {
    this.load().delete(work);
    this.load().add({ ...work, settledAt: Date.now() });
    this.store();
  }

  clear(): void {
    this.leftBehind = new Set();
    this.store();
  }

  private load(): Set<RunningExport> {
    if (this.leftBehind) return this.leftBehind;
    // So long its documents look as if they were on their way, however many starts follow.
    const matters = ({ settledAt = Infinity }: RunningExport) => Date.now() - settledAt < longestSendMs;
    this.leftBehind = new Set(settings.get('unfinishedExports')?.filter(matters));
    return this.leftBehind;
  }

  private store(): void {
    try {
      settings.set({ unfinishedExports: [...this.load(), ...this.running] });
    } catch (error) {
      // Without it, what is cut off counts as on its way a few minutes longer.
      console.error('Running exports cannot be remembered', error);
    }
  }
}

export const unfinishedExports = new UnfinishedExports();
