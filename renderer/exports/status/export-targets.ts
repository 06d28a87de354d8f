import type { Account } from 'jazz-tools';
import { useJazzContextValue } from 'jazz-tools/react';
import { useSyncExternalStore } from 'react';
import type { Document } from '#main/data/shared/document.ts';
import {
  type ExportDestination,
  ExportStatus,
  ExportStatusMap,
  listOddRules,
} from '#main/data/shared/export-destination.ts';
import { listLoaded } from '#main/data/shared/loaded-records.ts';
import { Organization } from '#main/data/shared/organization.ts';
import type { DestinationRules } from '#main/exports/shared/eligibility.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import { RecordRows } from '#renderer/data/record-rows.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';

/** How far a document has come to a destination. "loading": there is something to know about it, but it is not here yet. */
export type DocumentExport =
  | (Pick<ExportStatus, 'status' | 'errorMessage' | 'timestamp'> &
      Partial<Pick<ExportStatus, 'mayHaveArrived' | 'isSending'>>)
  | { readonly status: 'loading' };
const toCome: DocumentExport = { status: 'loading' };
/** Until it is known which documents a destination has. */
const exportsToCome: ExportTarget['exports'] = { get: () => toCome };

export interface ExportTarget {
  readonly id: string;
  readonly record: ExportDestination;
  /** Plain data: thousands of documents are held against it. */
  readonly rules: DestinationRules;
  /** By the ids of the documents' records. */
  readonly exports: Pick<ReadonlyMap<string, DocumentExport>, 'get'>;
}

/** There are as many statuses as documents, times the destinations: they come gently. */
const pace = { atOnce: 25, onTheirWay: 100 };
const publishingPauseMs = 100;
const graceMs = 60_000;

/** Stands for the destinations until they have loaded. */
export const targetsToCome: readonly ExportTarget[] = [];

function readRules(destination: ExportDestination): DestinationRules {
  const { type, enabled, manualOnly, startDate, documentTypes } = destination;
  const mapping = type === 'datev' ? destination.documentTypeMapping : undefined;
  return {
    type,
    enabled,
    manualOnly: manualOnly === true || listOddRules(destination).length > 0,
    startDate,
    documentTypes,
    documentTypeMapping: mapping,
  };
}

/** An organization's destinations with what each of them has already. */
class ExportTargets {
  readonly #organizationId: string;
  readonly #loadAs: Account;
  readonly #listeners = new Set<() => void>();
  #destinations: readonly ExportDestination[] = [];
  /** By the ids of the destinations. */
  #exports = new Map<string, ExportTarget['exports']>();
  #snapshot = targetsToCome;
  #session: AbortController | undefined;
  #publishing: number | undefined;
  #closing: number | undefined;

  constructor(organizationId: string, loadAs: Account) {
    this.#organizationId = organizationId;
    this.#loadAs = loadAs;
  }

  readonly getSnapshot = (): readonly ExportTarget[] => this.#snapshot;

  /** Follows the records for as long as somebody listens, and a little longer. */
  readonly subscribe = (listener: () => void): (() => void) => {
    this.#listeners.add(listener);
    clearTimeout(this.#closing);
    if (!this.#session) this.#open();
    return () => {
      this.#listeners.delete(listener);
      if (this.#listeners.size === 0) this.#closing = window.setTimeout(() => this.#close(), graceMs);
    };
  };

  #open(): void {
    const session = new AbortController();
    this.#session = session;
    const end = Organization.subscribe(
      this.#organizationId,
      { loadAs: this.#loadAs, resolve: { exportDestinations: { $each: { $onError: 'catch' } } } },
      ({ exportDestinations }) => {
        this.#destinations = listLoaded(exportDestinations);
        for (const destination of this.#destinations) this.#followExports(destination, session.signal);
        this.#publish();
      },
    );
    session.signal.addEventListener('abort', end);
  }

  #close(): void {
    this.#session?.abort();
    this.#session = undefined;
    this.#exports = new Map();
  }

  #followExports({ $jazz }: ExportDestination, signal: AbortSignal): void {
    const raw = $jazz.raw as unknown as { get(field: string): unknown };
    const mapId = raw.get('exports');
    if (typeof mapId !== 'string' || this.#exports.has($jazz.id)) return;
    this.#exports.set($jazz.id, exportsToCome);
    const statuses = new RecordRows<DocumentExport>((id, take) => this.#followStatus(id, take), pace);
    const endTelling = statuses.subscribe(() => this.#publishSoon());
    const end = ExportStatusMap.subscribe(mapId, { loadAs: this.#loadAs }, ({ $jazz: { raw: ids } }) => {
      const statusIds = new Map(ids.keys().map((documentId) => [documentId, ids.get(documentId) as string]));
      this.#exports.set($jazz.id, {
        get: (documentId) => {
          const id = statusIds.get(documentId);
          return id === undefined ? undefined : (statuses.getSnapshot().rows.get(id) ?? toCome);
        },
      });
      statuses.show(statusIds.values());
    });
    signal.addEventListener('abort', () => {
      end();
      endTelling();
      statuses.close();
    });
  }

  #followStatus(id: string, take: (status: DocumentExport | undefined) => void): () => void {
    const options = { loadAs: this.#loadAs, onError: () => take(undefined) };
    return ExportStatus.subscribe(id, options, ({ status, errorMessage, timestamp, mayHaveArrived, isSending }) =>
      take({ status, errorMessage, timestamp, mayHaveArrived, isSending }),
    );
  }

  #publishSoon(): void {
    this.#publishing ??= window.setTimeout(() => this.#publish(), publishingPauseMs);
  }

  #publish(): void {
    clearTimeout(this.#publishing);
    this.#publishing = undefined;
    this.#snapshot = this.#destinations.map((record) => {
      const { id } = record.$jazz;
      return { id, record, rules: readRules(record), exports: this.#exports.get(id) ?? new Map() };
    });
    for (const listener of this.#listeners) listener();
  }
}

/** The user has found a document at its destination whose sending was cut off. */
export async function markArrived({ $jazz }: ExportDestination, document: Document): Promise<void> {
  const mapId = ($jazz.raw as unknown as { get(field: string): string }).get('exports');
  const documentId = document.$jazz.id;
  const loadAs = $jazz.loadedAs as Account;
  const statuses = await ExportStatusMap.load(mapId, { loadAs, resolve: { [documentId]: true } });
  const entry = statuses.$isLoaded ? statuses[documentId] : undefined;
  if (!entry?.$isLoaded) return;
  entry.$jazz.applyDiff({ status: 'completed', mayHaveArrived: false });
  markFirstExport(document);
}

/** By the sync node: signing in makes a new one. */
const known = new WeakMap<object, Map<string, ExportTargets>>();

function getTargets(organizationId: string, account: Account): ExportTargets {
  const ofAccount = known.get(account.$jazz.localNode) ?? new Map<string, ExportTargets>();
  const targets = ofAccount.get(organizationId) ?? new ExportTargets(organizationId, account);
  known.set(account.$jazz.localNode, ofAccount.set(organizationId, targets));
  return targets;
}

const subscribeToNothing = () => () => undefined;

/** The destinations of the open organization, in its order. Those that can't be loaded are left out. */
export function useExportTargets(): readonly ExportTarget[] {
  const orgId = useCurrentOrgId();
  const context = useJazzContextValue<Account>();
  const targets = orgId !== undefined && 'me' in context ? getTargets(orgId, context.me) : undefined;
  return useSyncExternalStore(targets?.subscribe ?? subscribeToNothing, targets?.getSnapshot ?? (() => targetsToCome));
}
