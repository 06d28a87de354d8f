import { EventEmitter } from 'node:events';
import { Effect } from 'effect';
import type { Tab } from '#shell/tabs/tab.ts';

const quietMs = 500;
/** A request that never ends, as pages use to wait for news, counts no longer than this. */
const maxRequestMs = 5000;
/** What a page asks for at one go begins within this time. */
const repeatMs = 800;
/** A page may go on asking all day. */
const maxRequests = 500;

interface PageRequest {
  /** Without its query, which may be new each time. */
  readonly address: string;
  readonly startedAt: number;
  answeredAt?: number;
  /** Since when nothing more is expected of it; 0 if nothing ever was. */
  doneAt: number;
}

/** Knows when a page has come to rest: nothing was asked for in the last half second. */
export class NetworkQuiet {
  private readonly events = new EventEmitter<{ quiet: []; done: [] }>().setMaxListeners(0);
  private isQuiet = false;
  private readonly tab: Tab;
  private readonly inFlight = new Map<string, NodeJS.Timeout>();
  /** The last ones, however long they take. */
  private readonly requests = new Map<string, PageRequest>();
  /** Addresses whose last requests did not end in time. The page need not wait for them again. */
  private readonly endless = new Set<string>();
  /** When the document first came to rest. */
  private restedAt = 0;
  private quietTimer: NodeJS.Timeout | undefined;

  constructor(tab: Tab) {
    this.tab = tab;
    tab.on('request-start', this.begin);
    tab.on('request-answer', this.noteAnswer);
    tab.on('request-end', this.end);
    tab.on('navigated', this.restart);
    this.restart('', false);
  }

  /** Completes at once while the page is at rest. */
  readonly untilQuiet = Effect.callback<void>((resume) => {
    if (this.isQuiet) return resume(Effect.void);
    const finish = () => resume(Effect.void);
    this.events.once('quiet', finish);
    return Effect.sync(() => this.events.off('quiet', finish));
  });

  /** Completes when the page has its answers to what it has asked for since then; without a time, since it was loaded. */
  readonly untilAnswered = (since?: number) =>
    Effect.callback<void>((resume) => {
      const expected = this.findExpected(since ?? this.restedAt);
      const look = () => {
        if (expected.every(isDone)) resume(Effect.void);
      };
      this.events.on('done', look);
      look();
      return Effect.sync(() => this.events.off('done', look));
    });

  /** When the page had its last answer to what it has asked for since then; Infinity while one is open. */
  findLastAnswer(since: number): number {
    return Math.max(0, ...this.findExpected(since).map(({ doneAt }) => doneAt));
  }

  /** Whether the last answer from this address has at least begun. */
  hasAnswer(url: string): boolean {
    const address = withoutQuery(url);
    return [...this.requests.values()].findLast((request) => request.address === address)?.answeredAt !== undefined;
  }

  stop(): void {
    this.tab.off('request-start', this.begin);
    this.tab.off('request-answer', this.noteAnswer);
    this.tab.off('request-end', this.end);
    this.tab.off('navigated', this.restart);
    for (const timer of this.inFlight.values()) clearTimeout(timer);
    clearTimeout(this.quietTimer);
  }

  /** Without those by which the page goes on waiting for news, as it did before, or asks again although nothing comes. */
  private findExpected(since: number): PageRequest[] {
    const requests = [...this.requests.values()];
    const firstOpen = new Map<string, number>();
    const news = new Set<string>();
    for (const request of requests) {
      const { address, startedAt, answeredAt = Infinity } = request;
      if (startedAt < since && answeredAt >= since) news.add(address);
      if (isDone(request)) continue;
      if (startedAt - (firstOpen.get(address) ?? startedAt) > repeatMs) news.add(address);
      else if (!firstOpen.has(address)) firstOpen.set(address, startedAt);
    }
    return requests.filter(({ startedAt, address }) => startedAt >= since && !news.has(address));
  }

  private readonly begin = (id: string, url: string) => {
    const address = withoutQuery(url);
    const isEndless = this.endless.has(address);
    // A redirected request begins again under its id.
    if (!this.requests.has(id))
      this.requests.set(id, { address, startedAt: Date.now(), doneAt: isEndless ? 0 : Infinity });
    const [oldest = ''] = this.requests.keys();
    if (this.requests.size > maxRequests) this.requests.delete(oldest);
    if (isEndless) return;
    this.isQuiet = false;
    clearTimeout(this.quietTimer);
    clearTimeout(this.inFlight.get(id));
    this.inFlight.set(id, setTimeout(this.giveUp, maxRequestMs, address));
  };

  private readonly noteAnswer = (id: string) => {
    const request = this.requests.get(id);
    if (!request) return;
    request.answeredAt ??= Date.now();
    // News may come through it without end, and some pages never read their answers.
    setTimeout(this.finish, maxRequestMs, id).unref();
  };

  private readonly end = (id: string, isWhole: boolean) => {
    const request = this.requests.get(id);
    if (request && isWhole) this.endless.delete(request.address);
    this.finish(id);
    this.leave(id);
  };

  private readonly finish = (id: string) => {
    const request = this.requests.get(id);
    if (!request || isDone(request)) return;
    request.doneAt = Date.now();
    request.answeredAt ??= request.doneAt;
    this.events.emit('done');
  };

  private readonly giveUp = (address: string) => {
    this.endless.add(address);
    for (const id of this.inFlight.keys()) if (this.requests.get(id)?.address === address) this.leave(id);
  };

  private leave(id: string): void {
    clearTimeout(this.inFlight.get(id));
    if (this.inFlight.delete(id)) this.awaitQuiet();
  }

  /** Requests of the page before end by themselves; those of the new one may have begun already. */
  private readonly restart = (_url: string, isInPage: boolean) => {
    if (!isInPage) this.restedAt = Infinity;
    this.isQuiet = false;
    this.awaitQuiet();
  };

  private awaitQuiet(): void {
    clearTimeout(this.quietTimer);
    if (this.inFlight.size > 0) return;
    this.quietTimer = setTimeout(() => {
      this.isQuiet = true;
      this.restedAt = Math.min(this.restedAt, Date.now());
      this.events.emit('quiet');
    }, quietMs);
  }
}

const isDone = ({ doneAt }: PageRequest) => doneAt < Infinity;
const withoutQuery = (url: string) => url.replace(/[?#].*/, '');
