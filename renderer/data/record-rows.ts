import { loadPaced, type Pace } from '#renderer/data/load-paced.ts';

/** Follows one record and ends that; `take` gets nothing when it cannot be had. */
export type FollowRecord<Row> = (id: string, take: (row: Row | undefined) => void) => () => void;

interface RowsSnapshot<Row> {
  /** By record id, in the order in which they were asked for. */
  readonly rows: ReadonlyMap<string, Row>;
  /** Some are still to come: without rows there may be records all the same. */
  readonly isLoading: boolean;
  /** Every record has answered: the rows are as the records are. */
  readonly isComplete: boolean;
  /** Of records that cannot be had. They may still come. */
  readonly missingIds: readonly string[];
}

interface Followed<Row> {
  row?: Row | undefined;
  /** Ends following the record; there from the moment when it has been asked for. */
  end?: () => void;
  /** False for a row of the last time. */
  hasAnswered?: boolean;
}

/** Where rows show already, frames come before speed. */
const paces = { hurried: { atOnce: 50, onTheirWay: 500 }, gentle: { atOnce: 8, onTheirWay: 40 } };
const publishingPauseMs = 400;

const rowsToCome = { rows: new Map<string, never>(), isLoading: true, isComplete: false, missingIds: [] };

/**
 * Thousands of records as rows for lists.
 *
 * The sync framework's own deep loading shows nothing before the last of them has come, holds up the page meanwhile,
 * and looks at all of them at every change. Here each record is followed by itself, and the page is told now and then.
 */
export class RecordRows<Row> {
  readonly #follow: FollowRecord<Row>;
  readonly #pace: Pace | undefined;
  readonly #listeners = new Set<() => void>();
  #records = new Map<string, Followed<Row>>();
  #snapshot: RowsSnapshot<Row> = rowsToCome;
  /** Whether it is known which records there are. */
  #isListed = false;
  #unansweredCount = 0;
  #loading: AbortController | undefined;
  #publishing: number | undefined;

  constructor(follow: FollowRecord<Row>, pace?: Pace) {
    this.#follow = follow;
    this.#pace = pace;
  }

  readonly getSnapshot = (): RowsSnapshot<Row> => this.#snapshot;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  /** Shows the rows of the last time until the records come. */
  showKept(rows: Iterable<readonly [string, Row]>): void {
    this.#records = new Map(Array.from(rows, ([id, row]) => [id, { row }]));
    this.#publish();
  }

  /** Follows these records, and no others any more. */
  show(ids: Iterable<string>): void {
    const records = new Map(Array.from(ids, (id) => [id, this.#records.get(id) ?? {}]));
    for (const [id, { end }] of this.#records) if (!records.has(id)) end?.();
    this.#records = records;
    this.#isListed = true;
    this.#unansweredCount = records.values().reduce((count, { hasAnswered }) => count + (hasAnswered ? 0 : 1), 0);
    void this.#load();
    this.#publish();
  }

  /** For a row that changes without its record. */
  replace(id: string, row: Row): void {
    const record = this.#records.get(id);
    if (record) this.#take(record, row);
  }

  close(): void {
    this.#loading?.abort();
    this.#loading = undefined;
    clearTimeout(this.#publishing);
    this.#publishing = undefined;
    for (const { end } of this.#records.values()) end?.();
    this.#records = new Map();
    this.#isListed = false;
    this.#snapshot = rowsToCome;
  }

  /** Asks for the records that have not been asked for yet. */
  async #load(): Promise<void> {
    if (this.#loading) return;
    const { signal } = (this.#loading = new AbortController());
    const pace = this.#pace ?? (this.#snapshot.rows.size === 0 ? paces.hurried : paces.gentle);
    for (;;) {
      const waiting = [...this.#records].filter(([, { end }]) => !end);
      if (waiting.length === 0) break;
      await loadPaced(waiting, ([id, record]) => this.#ask(id, record), pace, signal);
      if (signal.aborted) return;
    }
    this.#loading = undefined;
    if (this.#publishing !== undefined) this.#publish();
  }

  async #ask(id: string, record: Followed<Row>): Promise<void> {
    // It may have left while it waited for its turn.
    if (this.#records.get(id) !== record) return;
    await new Promise<void>((resolve) => {
      record.end = this.#follow(id, (row) => {
        this.#take(record, row);
        resolve();
      });
    });
  }

  #take(record: Followed<Row>, row: Row | undefined): void {
    const isFirstAnswer = !record.hasAnswered;
    record.hasAnswered = true;
    if (isFirstAnswer) this.#unansweredCount--;
    // A row that says the same stays the same object: lists then draw nothing.
    const isSame = record.row === undefined ? row === undefined : JSON.stringify(row) === JSON.stringify(record.row);
    if (!isSame) record.row = row;
    const changesList = !isSame || (isFirstAnswer && (row === undefined || this.#unansweredCount === 0));
    if (changesList) this.#publishSoon();
  }

  /** The first ones show at once, the rest of thousands now and then. */
  #publishSoon(): void {
    const pauseMs = this.#loading && this.#snapshot.rows.size > 0 ? publishingPauseMs : 0;
    this.#publishing ??= window.setTimeout(() => this.#publish(), pauseMs);
  }

  #publish(): void {
    clearTimeout(this.#publishing);
    this.#publishing = undefined;
    const rows = new Map<string, Row>();
    const missingIds: string[] = [];
    for (const [id, { row, hasAnswered }] of this.#records) {
      if (row !== undefined) rows.set(id, row);
      else if (hasAnswered) missingIds.push(id);
    }
    const isArriving = rows.size + missingIds.length < this.#records.size;
    this.#snapshot = {
      rows,
      // Where all are missing, it is more likely that the connection is.
      isLoading: isArriving || (rows.size === 0 && (!this.#isListed || missingIds.length > 0)),
      isComplete: this.#isListed && this.#unansweredCount === 0,
      missingIds,
    };
    for (const listener of this.#listeners) listener();
  }
}
