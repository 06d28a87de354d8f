import type { Account } from 'jazz-tools';
import { useJazzContextValue } from 'jazz-tools/react';
import { useSyncExternalStore } from 'react';
import type { CollectionName } from '#main/data/shared/document-lifecycle.ts';
import { DocumentCollection, emptySnapshot } from '#renderer/data/document-collection.ts';
import { useCurrentOrgId } from '#renderer/data/use-current-organization.ts';

/** By the sync node: signing in makes a new one, and the records of the old one stand still. */
const collections = new WeakMap<object, Map<string, DocumentCollection>>();

function getCollection(organizationId: string, name: CollectionName, account: Account): DocumentCollection {
  const { localNode } = account.$jazz;
  const known = collections.get(localNode) ?? new Map<string, DocumentCollection>();
  const key = `${organizationId} ${name}`;
  const collection = known.get(key) ?? new DocumentCollection(organizationId, name, account);
  collections.set(localNode, known.set(key, collection));
  return collection;
}

const subscribeToNothing = () => () => undefined;
const getEmptySnapshot = () => emptySnapshot;

/** A collection of the open organization; all who show it share one. */
export function useDocumentCollection(name: CollectionName) {
  const orgId = useCurrentOrgId();
  const context = useJazzContextValue<Account>();
  const collection = orgId !== undefined && 'me' in context ? getCollection(orgId, name, context.me) : undefined;
  const snapshot = useSyncExternalStore(
    collection?.subscribe ?? subscribeToNothing,
    collection?.getSnapshot ?? getEmptySnapshot,
  );
  return { collection, ...snapshot };
}
