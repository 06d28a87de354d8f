import type { Account } from 'jazz-tools';
import { type CollectionName, collectionsBefore } from '#main/data/shared/document-lifecycle.ts';
import { type DocumentSummary, summarizeDocument } from '#main/data/shared/document-summary.ts';
import { Document, DocumentMap, PluginInstance } from '#main/data/shared/document.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { Vendor } from '#main/data/shared/vendor.ts';
import { RecordRows } from '#renderer/data/record-rows.ts';
import { SharedRecords } from '#renderer/data/shared-records.ts';
import { readRowsAhead, StoredRows } from '#renderer/data/stored-rows.ts';
import { waitUntilCurrent } from '#renderer/data/wait-until-current.ts';
import { wait } from '#renderer/kit/wait.ts';

interface CollectionSnapshot {
  /** In the collection's order. At first as this device last knew them. */
  readonly rows: readonly DocumentSummary[];
  /** Some are still to come: without rows there may be documents all the same. */
  readonly isLoading: boolean;
  /** Every document has answered: the rows are as the records are. */
  readonly isComplete: boolean;
  /** There is nothing to show, as the organization or its collection cannot be had. */
  readonly isLost: boolean;
  /** Keys of documents that are missing, or that this account may not read. */
  readonly unavailableKeys: readonly string[];
}

export const emptySnapshot: CollectionSnapshot = {
  rows: [],
  isLoading: true,
  isComplete: false,
  isLost: false,
  unavailableKeys: [],
};

interface Lost {
  readonly $jazz: { readonly loadingState: string };
}

const storingDelayMs = 2000;
const retryPauseMs = 2000;
/** Whoever has no connection by then has none. */
const connectingMs = 3000;
const graceMs = 60_000;

const rowsId = (organizationId: string, name: CollectionName) => `${organizationId} ${name}`;

/** For the page's start: what it is about to show is read while everything else gets ready. */
export const readDocumentsAhead = (organizationId: string) => readRowsAhead(rowsId(organizationId, 'invoices'));

/** One collection of documents: as rows for lists, and as records for whoever changes them. */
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
  readonly #documents = new Map<string, Document>();
  readonly #rows = new RecordRows<DocumentSummary>((id, take) => this.#follow(id, take));
  /** Of the documents, by their record ids. */
  #keys: ReadonlyMap<string, string> = new Map();
  #snapshot = emptySnapshot;
  /** While the records are followed. */
  #session: AbortController | undefined;
  #isLost = false;
  #closing: number | undefined;
  #storing: number | undefined;

  constructor(organizationId: string, name: CollectionName, loadAs: Account) {
    this.#organizationId = organizationId;
    this.#name = name;
    this.#loadAs = loadAs;
    this.#stored = new StoredRows(rowsId(organizationId, name));
    this.#rows.subscribe(() => this.#publish());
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
    return this.#documents.get(id);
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
    if (this.#snapshot.rows.length === 0) {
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
    this.#rows.showKept(rows.map((row) => [row.id, row]));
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
      this.#rows.close();
      this.#stored.write([]).catch((error: unknown) => console.error('The rows are still kept', error));
    }
    this.#publish();
  }

  #close(): void {
    this.#session?.abort();
    this.#session = undefined;
    clearTimeout(this.#storing);
    this.#rows.close();
    this.#vendors.close();
    this.#instances.close();
    this.#isLost = false;
    this.#snapshot = emptySnapshot;
  }

  #takeKeys(collections: ReadonlyMap<CollectionName, DocumentMap>): void {
    const documents = collections.get(this.#name);
    if (!documents) return;
    const { raw } = documents.$jazz;
    const before = collectionsBefore(this.#name).flatMap((name) => collections.get(name) ?? []);
    const keys = new Map<string, string>();
    for (const key of raw.keys()) {
      if (before.some(({ $jazz }) => $jazz.has(key))) continue;
      const id = raw.get(key);
      if (typeof id === 'string') keys.set(id, key);
    }
    this.#keys = keys;
    this.#isLost = false;
    const { rows, isLoading } = this.#snapshot;
    if (keys.size === 0 && rows.length === 0 && isLoading) void this.#showNothing(documents);
    else this.#rows.show(keys.keys());
  }

  /** This device may know the collection from a time when it was still empty. */
  async #showNothing({ $jazz }: DocumentMap): Promise<void> {
    if (!this.#session) return;
    const { signal } = this.#session;
    const patience = AbortSignal.any([signal, AbortSignal.timeout(connectingMs)]);
    await waitUntilCurrent($jazz.localNode, [$jazz.id], patience);
    if (!signal.aborted && this.#keys.size === 0) this.#rows.show([]);
  }

  #follow(id: string, take: (row: DocumentSummary | undefined) => void): () => void {
    const end = Document.subscribe(
      id,
      {
        loadAs: this.#loadAs,
        onError: () => {
          this.#documents.delete(id);
          take(undefined);
        },
      },
      (document) => {
        this.#documents.set(id, document);
        take(this.#summarize(document));
      },
    );
    return () => {
      end();
      this.#documents.delete(id);
    };
  }

  #summarize(document: Document): DocumentSummary {
    const { raw } = document.$jazz;
    return summarizeDocument(document, {
      vendor: this.#vendors.get(raw.get('vendor')),
      instance: this.#instances.get(raw.get('instance')),
    });
  }

  #updateRowsOf(field: 'vendor' | 'instance', id: string): void {
    for (const [documentId, document] of this.#documents) {
      if (document.$jazz.raw.get(field) === id) this.#rows.replace(documentId, this.#summarize(document));
    }
  }

  #publish(): void {
    const { rows, isLoading, isComplete, missingIds } = this.#rows.getSnapshot();
    this.#snapshot = {
      rows: [...rows.values()],
      isLoading,
      isComplete,
      isLost: rows.size === 0 && this.#isLost,
      unavailableKeys: missingIds.flatMap((id) => this.#keys.get(id) ?? []),
    };
    for (const listener of this.#listeners) listener();
    if (!isComplete || this.#listeners.size === 0) return;
    clearTimeout(this.#storing);
    this.#storing = window.setTimeout(() => {
      this.#stored.write(this.#snapshot.rows).catch((error: unknown) => console.error('The rows were not kept', error));
    }, storingDelayMs);
  }
}
