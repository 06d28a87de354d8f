import type { Account } from 'jazz-tools';
import { type CollectionName, collectionsBefore } from '#main/data/shared/document-lifecycle.ts';
import { type DocumentSummary, summarizeDocument } from '#main/data/shared/document-summary.ts';
import { Document, DocumentMap, PluginInstance } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { loadPaced } from '#renderer/data/load-paced.ts';
import { SharedRecords } from '#renderer/data/shared-records.ts';
import { readRowsAhead, StoredRows } from '#renderer/data/stored-rows.ts';
import { wait } from '#renderer/kit/wait.ts';

export interface CollectionSnapshot {
  /** In the collection's order. At first as this device last knew them. */
  readonly rows: readonly DocumentSummary[];
  /** Until there is something to show. */
  readonly isLoading: boolean;
  /** Every document has been asked for: the rows are as the records are. */
  readonly isComplete: boolean;
  /** There is nothing to show, as the organization or its collection cannot be had. */
  readonly isLost: boolean;
  /** How many documents have no row: they are still on their way, or cannot be had. */
  readonly missingCount: number;
  /** Keys of documents that are missing, or that this account may not read. */
  readonly unavailableKeys: readonly string[];
}

export const emptySnapshot: CollectionSnapshot = {
  rows: [],
  isLoading: true,
  isComplete: false,
  isLost: false,
  missingCount: 0,
  unavailableKeys: [],
};

interface Lost {
  readonly $jazz: { readonly loadingState: string };
}

interface Entry {
  readonly key: string;
  row?: DocumentSummary | undefined;
  document?: Document | undefined;
  isUnavailable?: boolean;
  /** Ends following the record; there from the moment when it has been asked for. */
  end?: () => void;
}

/** Where the rows of the last time already show, frames come before speed. */
const paces = { hurried: { atOnce: 50, onTheirWay: 500 }, gentle: { atOnce: 8, onTheirWay: 40 } };
const publishingPauseMs = 400;
const storingDelayMs = 2000;
const retryPauseMs = 2000;
const graceMs = 60_000;

const rowsId = (organizationId: string, name: CollectionName) => `${organizationId} ${name}`;

/** For the page's start: what it is about to show is read while everything else gets ready. */
export const readDocumentsAhead = (organizationId: string) => readRowsAhead(rowsId(organizationId, 'invoices'));

/**
 * One collection of documents: as rows for lists, and as records for whoever changes them.
 *
 * The sync framework's own deep loading shows nothing before the last of thousands has come, holds up the page
 * meanwhile, and looks at all of them at every change. Here each document is followed by itself.
 */
export class DocumentCollection {
  readonly #organizationId: string;
  readonly #name: CollectionName;
  readonly #loadAs: Account;
  readonly #stored: StoredRows;
  readonly #listeners = new Set<() => void>();
  readonly #vendors = new SharedRecords<Vendor>(
    (id, take) => Vendor.subscribe(id, { loadAs: this.#loadAs }, take),
    (id) => this.#updateRowsOf('vendor', id),
  );
  readonly #instances = new SharedRecords<PluginInstance>(
    (id, take) => PluginInstance.subscribe(id, { loadAs: this.#loadAs }, take),
    (id) => this.#updateRowsOf('instance', id),
  );
  /** By record id, in the collection's order. */
  #entries = new Map<string, Entry>();
  #snapshot = emptySnapshot;
  /** While the records are followed. */
  #session: AbortController | undefined;
  #isComplete = false;
  #isLost = false;
  /** The session whose documents are being loaded. */
  #filling: AbortController | undefined;
  #closing: number | undefined;
  #publishing: number | undefined;
  #storing: number | undefined;

  constructor(organizationId: string, name: CollectionName, loadAs: Account) {
    this.#organizationId = organizationId;
    this.#name = name;
    this.#loadAs = loadAs;
    this.#stored = new StoredRows(rowsId(organizationId, name));
    this.#showStored();
  }

  readonly getSnapshot = (): CollectionSnapshot => this.#snapshot;

  /** Follows the records for as long as somebody listens, and a little longer: people come back to a page. */
  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    clearTimeout(this.#closing);
    if (!this.#session) void this.#open();
    return () => {
      this.#listeners.delete(listener);
      if (this.#listeners.size > 0) return;
      // After signing out nothing may be kept any more.
      clearTimeout(this.#storing);
      this.#closing = window.setTimeout(() => this.#close(), graceMs);
    };
  };

  /** The record of a row, once it has loaded. */
  getDocument(id: string): Document | undefined {
    return this.#entries.get(id)?.document;
  }

  /** Takes documents out that cannot be loaded. Fails when the server has not heard of it in time. */
  async removeUnavailable(): Promise<number> {
    const { unavailableKeys } = this.#snapshot;
    if (unavailableKeys.length === 0) return 0;
    const id = await this.#findId();
    const documents = id === undefined ? undefined : await DocumentMap.load(id, { loadAs: this.#loadAs });
    if (!documents?.$isLoaded) return 0;
    for (const key of unavailableKeys) documents.$jazz.delete(key);
    await documents.$jazz.waitForSync({ timeout: 10_000 });
    return unavailableKeys.length;
  }

  async #open(): Promise<void> {
    const session = new AbortController();
    this.#session = session;
    // They may have been read ahead.
    if (this.#entries.size === 0) {
      await this.#stored.read().catch((error: unknown) => {
        console.error('The rows of the last time are lost; all documents load before they show', error);
      });
      if (session.signal.aborted) return;
      this.#showStored();
    }

    let id = await this.#findId();
    while (id === undefined && !session.signal.aborted) {
      // The organization has not come from the server yet.
      await wait(retryPauseMs);
      id = await this.#findId();
    }
    if (session.signal.aborted || id === undefined) return;
    const latest = new Map<CollectionName, DocumentMap>();
    let isTaking = false;
    const follow = (name: CollectionName, mapId: string, onError: (lost: Lost) => void) => {
      const end = DocumentMap.subscribe(mapId, { loadAs: this.#loadAs, onError }, (documents) => {
        latest.set(name, documents);
        if (isTaking) return;
        isTaking = true;
        // Whoever moves many documents changes the collection many times in a row.
        queueMicrotask(() => {
          isTaking = false;
          if (!session.signal.aborted) this.#takeKeys(latest);
        });
      });
      session.signal.addEventListener('abort', end);
    };
    follow(this.#name, id, (lost) => this.#lose(lost));
    for (const name of collectionsBefore(this.#name)) {
      const otherId = await this.#findId(name);
      if (session.signal.aborted) return;
      if (otherId !== undefined) follow(name, otherId, () => undefined);
    }
  }

  #showStored(): void {
    const { rows } = this.#stored;
    if (rows.length === 0) return;
    this.#entries = new Map(rows.map((row) => [row.id, { key: row.key, row }]));
    this.#publish();
  }

  async #findId(name = this.#name): Promise<string | undefined> {
    const organization = await Organization.load(this.#organizationId, { loadAs: this.#loadAs });
    if (!organization.$isLoaded) {
      this.#lose(organization);
      return undefined;
    }
    const id = organization.$jazz.raw.get(name);
    return typeof id === 'string' ? id : undefined;
  }

  #lose({ $jazz }: Lost): void {
    this.#isLost = true;
    // Whoever has been removed from the organization keeps none of its documents.
    if ($jazz.loadingState === 'unauthorized') {
      for (const { end } of this.#entries.values()) end?.();
      this.#entries = new Map();
      this.#stored.write([]).catch((error: unknown) => console.error('The rows are still kept', error));
    }
    this.#publish();
  }

  #close(): void {
    this.#session?.abort();
    this.#session = undefined;
    for (const { end } of this.#entries.values()) end?.();
    for (const timer of [this.#publishing, this.#storing]) clearTimeout(timer);
    this.#vendors.close();
    this.#instances.close();
    this.#entries = new Map();
    this.#publishing = undefined;
    this.#filling = undefined;
    this.#isComplete = false;
    this.#isLost = false;
    this.#snapshot = emptySnapshot;
  }

  #takeKeys(collections: ReadonlyMap<CollectionName, DocumentMap>): void {
    const raw = collections.get(this.#name)?.$jazz.raw;
    if (!raw) return;
    const before = collectionsBefore(this.#name).flatMap((name) => collections.get(name) ?? []);
    const entries = new Map<string, Entry>();
    for (const key of raw.keys()) {
      if (before.some(({ $jazz }) => $jazz.has(key))) continue;
      const id = raw.get(key);
      if (typeof id === 'string') entries.set(id, this.#entries.get(id) ?? { key });
    }
    for (const [id, { end }] of this.#entries) if (!entries.has(id)) end?.();
    this.#entries = entries;
    this.#isLost = false;
    void this.#fill();
    this.#publish();
  }

  /** Loads the documents that are not there yet. */
  async #fill(): Promise<void> {
    const session = this.#session;
    if (!session || this.#filling === session) return;
    this.#filling = session;
    const pace = this.#snapshot.rows.length === 0 ? paces.hurried : paces.gentle;
    for (;;) {
      const missing = [...this.#entries].filter(([, { end }]) => !end);
      if (missing.length === 0) break;
      await loadPaced(missing, ([id, entry]) => this.#follow(id, entry), pace, session.signal);
      if (session.signal.aborted) return;
    }
    this.#filling = undefined;
    this.#isComplete = true;
    this.#publish();
  }

  async #follow(id: string, entry: Entry): Promise<void> {
    // It may have left the collection while it waited for its turn.
    if (this.#entries.get(id) !== entry) return;
    await new Promise<void>((resolve) => {
      const take = (document: Document | undefined) => {
        const isUnavailable = !document;
        if (isUnavailable !== (entry.isUnavailable ?? false)) this.#publishSoon();
        entry.document = document;
        entry.isUnavailable = isUnavailable;
        this.#updateRow(entry);
        resolve();
      };
      entry.end = Document.subscribe(id, { loadAs: this.#loadAs, onError: () => take(undefined) }, take);
    });
  }

  #updateRow(entry: Entry): void {
    const { document, row } = entry;
    const next =
      document &&
      summarizeDocument(document, {
        vendor: this.#vendors.get(document.$jazz.raw.get('vendor')),
        instance: this.#instances.get(document.$jazz.raw.get('instance')),
      });
    // A row that says the same stays the same object: lists then draw nothing, and nothing is stored.
    if (JSON.stringify(next) === JSON.stringify(row)) return;
    entry.row = next;
    this.#publishSoon();
  }

  #updateRowsOf(field: 'vendor' | 'instance', id: string): void {
    for (const entry of this.#entries.values()) {
      if (entry.document?.$jazz.raw.get(field) === id) this.#updateRow(entry);
    }
  }

  /** The first ones show at once, the rest of thousands now and then. */
  #publishSoon(): void {
    const pauseMs = this.#filling && this.#snapshot.rows.length > 0 ? publishingPauseMs : 0;
    this.#publishing ??= window.setTimeout(() => this.#publish(), pauseMs);
  }

  #publish(): void {
    clearTimeout(this.#publishing);
    this.#publishing = undefined;
    const entries = [...this.#entries.values()];
    const rows = entries.flatMap(({ row }) => row ?? []);
    this.#snapshot = {
      rows,
      isLoading: rows.length === 0 && !this.#isComplete,
      isComplete: this.#isComplete,
      isLost: rows.length === 0 && this.#isLost,
      missingCount: entries.length - rows.length,
      unavailableKeys: entries.flatMap(({ isUnavailable, key }) => (isUnavailable ? key : [])),
    };
    for (const listener of this.#listeners) listener();
    if (!this.#isComplete || this.#listeners.size === 0) return;
    clearTimeout(this.#storing);
    this.#storing = window.setTimeout(() => {
      this.#stored.write(rows).catch((error: unknown) => console.error('The rows were not kept', error));
    }, storingDelayMs);
  }
}
