import type { CojsonInternalTypes } from 'cojson';
import { getIndexedDBStorage } from 'cojson-storage-indexeddb';
import { findStorageParts } from '#main/data/shared/framework-parts.ts';

type Change = CojsonInternalTypes.NewContentMessage;

const storageKey = 'quillkite-last-edits';

/** Changes made in this page that the database may not hold yet. */
export const freshChanges = new Set<Change>();

/** Some fields store what was typed when they are left. */
export function leaveField(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

// A page that is closed ends before the database has answered; the browser's small storage takes a text at once.
window.addEventListener('pagehide', leaveField);
// On its own, as the sync framework hands over what changed only after the listener above.
window.addEventListener('pagehide', () => {
  if (freshChanges.size === 0) return;
  localStorage.setItem(storageKey, JSON.stringify([...freshChanges]));
});

async function restoreLastEdits(): Promise<void> {
  const kept = localStorage.getItem(storageKey);
  if (kept === null) return;
  const changes = JSON.parse(kept) as Change[];
  // When the disk is full they are kept once more as this page goes.
  for (const change of changes) freshChanges.add(change);
  const parts = findStorageParts<IDBDatabase>(await getIndexedDBStorage());
  if (!parts) return;
  const { dbClient } = parts;
  // What the database has already is left out by itself.
  for (const change of changes) await parts.storeSingle(change, () => undefined);
  // The server gets them at the next connection, whether or not a page opens the records.
  const ids = [...new Set(changes.map(({ id }) => id))];
  await dbClient.trackCoValuesSyncState(ids.map((id) => ({ id, peerId: 'any', synced: false })));
  dbClient.db.close();
  freshChanges.clear();
  localStorage.removeItem(storageKey);
}

/** Ends before any record may be opened; at most starts there is nothing to do. */
export const lastEditsRestored = restoreLastEdits().catch((error: unknown) =>
  console.error('The last edits before the window was closed are not stored yet', error),
);
