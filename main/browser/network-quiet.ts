import { EventEmitter } from 'node:events';
import { Effect } from 'effect';
import type { Tab } from '#shell/tabs/tab.ts';

const quietMs = 500;
/** A request that never ends, as pages use to wait for news, counts no longer than this. */
const maxRequestMs = 5000;

/** Knows when a page has come to rest: nothing was asked for in the last half second. */
export class NetworkQuiet {
  private readonly events = new EventEmitter<{ quiet: []; answer: [] }>().setMaxListeners(0);
  private isQuiet = false;
  private readonly tab: Tab;
  private readonly inFlight = new Map<string, NodeJS.Timeout>();
  /** However long it takes. */
  private readonly unanswered = new Set<string>();
  private quietTimer: NodeJS.Timeout | undefined;

  constructor(tab: Tab) {
    this.tab = tab;
    tab.on('request-start', this.begin);
    tab.on('request-end', this.noteAnswer);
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

  /** Completes when the page has an answer to all that it has asked for by now. */
  readonly untilAnswered = Effect.callback<void>((resume) => {
    const asked = [...this.unanswered];
    const look = () => {
      if (!asked.some((id) => this.unanswered.has(id))) resume(Effect.void);
    };
    this.events.on('answer', look);
    look();
    return Effect.sync(() => this.events.off('answer', look));
  });

  stop(): void {
    this.tab.off('request-start', this.begin);
    this.tab.off('request-end', this.noteAnswer);
    this.tab.off('navigated', this.restart);
    for (const timer of this.inFlight.values()) clearTimeout(timer);
    clearTimeout(this.quietTimer);
  }

  private readonly begin = (id: string) => {
    this.isQuiet = false;
    clearTimeout(this.quietTimer);
    // A redirected request begins again under its id.
    clearTimeout(this.inFlight.get(id));
    this.unanswered.add(id);
    this.inFlight.set(id, setTimeout(this.end, maxRequestMs, id));
  };

  private readonly noteAnswer = (id: string) => {
    this.unanswered.delete(id);
    this.events.emit('answer');
    this.end(id);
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
