import { useCoState } from 'jazz-tools/react';
import { useSyncExternalStore } from 'react';
import { Organization } from '#main/data/shared/organization.ts';
import { DocumentCollection, emptySnapshot } from '#renderer/data/document-collection.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';

/** Accepted documents, the inbox, the trash. */
export type CollectionName = 'invoices' | 'unsortedInvoices' | 'deletedDocuments';

const collections = new Map<string, DocumentCollection>();

function getCollection(id: string): DocumentCollection {
  const collection = collections.get(id) ?? new DocumentCollection(id);
  collections.set(id, collection);
  return collection;
}

const subscribeToNothing = () => () => undefined;
const getEmptySnapshot = () => emptySnapshot;

/** A collection of the open organization; all who show it share one. */
export function useDocumentCollection(name: CollectionName) {
  const id = useCoState(Organization, useCurrentOrgId(), {
    select: (organization) => (organization.$isLoaded ? organization.$jazz.raw.get(name) : undefined),
  });
  const collection = typeof id === 'string' ? getCollection(id) : undefined;
  const snapshot = useSyncExternalStore(
    collection?.subscribe ?? subscribeToNothing,
    collection?.getSnapshot ?? getEmptySnapshot,
  );
  return { collection, ...snapshot };
}
