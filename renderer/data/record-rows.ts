import { loadPaced } from '#renderer/data/load-paced.ts';

/** Follows one record and ends that; `take` gets nothing when it cannot be had. */
export type FollowRecord<Row> = (id: string, take: (row: Row | undefined) => void) => () => void;

const pace = { atOnce: 50, onTheirWay: 500 };
const publishingPauseMs = 200;

/** Thousands of records as rows for a list: each is followed by itself, and the page is told now and then. */
export class RecordRows<Row> {
  readonly #follow: FollowRecord<Row>;
  readonly #records = new Map<string, { row?: Row | undefined; end?: () => void }>();
  readonly #listeners = new Set<() => void>();
  #wanted: readonly string[] = [];
  #rows: ReadonlyMap<string, Row> = new Map();
  #loading: AbortController | undefined;
  #publishing: number | undefined;

  constructor(follow: FollowRecord<Row>) {
    this.#follow = follow;
  }

  /** By record id, in the order in which they were asked for. */
  readonly getRows = () => this.#rows;

  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  async show(ids: readonly string[]): Promise<void> {
    this.#wanted = ids;
    this.#loading?.abort();
    const { signal } = (this.#loading = new AbortController());
    const missing = ids.filter((id) => !this.#records.has(id));
    if (missing.length === 0) this.#publish();
    await loadPaced(missing, (id) => this.#load(id), pace, signal);
  }

  close(): void {
    this.#loading?.abort();
    clearTimeout(this.#publishing);
    this.#publishing = undefined;
    for (const { end } of this.#records.values()) end?.();
    this.#records.clear();
  }

  async #load(id: string): Promise<void> {
    const record: { row?: Row | undefined; end?: () => void } = {};
    this.#records.set(id, record);
    await new Promise<void>((resolve) => {
      record.end = this.#follow(id, (row) => {
        record.row = row;
        this.#publishing ??= window.setTimeout(() => this.#publish(), this.#rows.size === 0 ? 0 : publishingPauseMs);
        resolve();
      });
    });
  }

  #publish(): void {
    clearTimeout(this.#publishing);
    this.#publishing = undefined;
    const rows = this.#wanted.map((id) => [id, this.#records.get(id)?.row] as const);
    this.#rows = new Map(rows.filter((entry): entry is [string, Row] => entry[1] !== undefined));
    for (const listener of this.#listeners) listener();
  }
}
