import { EventEmitter } from 'node:events';
import { Effect } from 'effect';
import type { TabSession } from '#shell/tabs/tab-session.ts';
import type { Tab } from '#shell/tabs/tab.ts';

const quietMs = 500;
/** A request that never ends, as pages use to wait for news, counts no longer than this. */
const maxRequestMs = 5000;

/** Knows when a page has come to rest: nothing was asked for in the last half second. */
export class NetworkQuiet {
  private readonly events = new EventEmitter<{ quiet: [] }>().setMaxListeners(0);
  private isQuiet = false;
  private readonly tab: Tab;
  private readonly session: TabSession;
  private readonly inFlight = new Map<string, NodeJS.Timeout>();
  private quietTimer: NodeJS.Timeout | undefined;

  constructor(tab: Tab, session: TabSession) {
    this.tab = tab;
    this.session = session;
    session.on('request-start', this.begin);
    session.on('request-end', this.end);
    tab.on('navigated', this.restart);
    this.restart();
  }

  /** Completes at once while the page is at rest. */
  readonly untilQuiet = Effect.callback<void>((resume) => {
    if (this.isQuiet) return resume(Effect.void);
    const finish = () => resume(Effect.void);
    this.events.once('quiet', finish);
    return Effect.sync(() => this.events.off('quiet', finish));
  });

  stop(): void {
    this.session.off('request-start', this.begin);
    this.session.off('request-end', this.end);
    this.tab.off('navigated', this.restart);
    for (const timer of this.inFlight.values()) clearTimeout(timer);
    clearTimeout(this.quietTimer);
  }

  private readonly begin = (id: string) => {
    this.isQuiet = false;
    clearTimeout(this.quietTimer);
    // A redirected request begins again under its id.
    clearTimeout(this.inFlight.get(id));
    this.inFlight.set(id, setTimeout(this.end, maxRequestMs, id));
  };

  private readonly end = (id: string) => {
    clearTimeout(this.inFlight.get(id));
    if (this.inFlight.delete(id)) this.awaitQuiet();
  };

  /** Requests of the page before end by themselves; those of the new one may have begun already. */
  private readonly restart = () => {
    this.isQuiet = false;
    this.awaitQuiet();
  };

  private awaitQuiet(): void {
    clearTimeout(this.quietTimer);
    if (this.inFlight.size > 0) return;
    this.quietTimer = setTimeout(() => {
      this.isQuiet = true;
      this.events.emit('quiet');
    }, quietMs);
  }
}
