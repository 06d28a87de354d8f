import type { Account } from 'jazz-tools';
import { useCoState, useJazzContextValue } from 'jazz-tools/react';
import { useSyncExternalStore } from 'react';
import { Organization } from '#main/data/shared/organization.ts';
import { DocumentCollection, emptySnapshot } from '#renderer/data/document-collection.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';

/** Accepted documents, the inbox, the trash. */
export type CollectionName = 'invoices' | 'unsortedInvoices' | 'deletedDocuments';

/** By the sync node: signing in makes a new one, and the records of the old one stand still. */
const collections = new WeakMap<object, Map<string, DocumentCollection>>();

function getCollection(id: string, account: Account): DocumentCollection {
  const { localNode } = account.$jazz;
  const known = collections.get(localNode) ?? new Map<string, DocumentCollection>();
  const collection = known.get(id) ?? new DocumentCollection(id, account);
  collections.set(localNode, known.set(id, collection));
  return collection;
}

const subscribeToNothing = () => () => undefined;
const getEmptySnapshot = () => emptySnapshot;

/** A collection of the open organization; all who show it share one. */
export function useDocumentCollection(name: CollectionName) {
  const id = useCoState(Organization, useCurrentOrgId(), {
    select: (organization) => (organization.$isLoaded ? organization.$jazz.raw.get(name) : undefined),
  });
  const context = useJazzContextValue<Account>();
  const collection = typeof id === 'string' && 'me' in context ? getCollection(id, context.me) : undefined;
  const snapshot = useSyncExternalStore(
    collection?.subscribe ?? subscribeToNothing,
    collection?.getSnapshot ?? getEmptySnapshot,
  );
  return { collection, ...snapshot };
}
