import type { DocumentUnread } from '#main/intake/shared/scrape-event.ts';

export type UnreadDocument = Omit<DocumentUnread, 'type'>;

const storageKey = 'quillkite-unread-documents';

const readAll = () => JSON.parse(localStorage.getItem(storageKey) ?? '[]') as UnreadDocument[];

const storeAll = (documents: readonly UnreadDocument[]) => localStorage.setItem(storageKey, JSON.stringify(documents));

/** Remembers a document that is to be read: the window may close before its turn. */
export const rememberUnread = (document: UnreadDocument): void => storeAll([...readAll(), document]);

export const forgetUnread = (documentId: string): void =>
  storeAll(readAll().filter(({ documentJazzId }) => documentJazzId !== documentId));

/** What the last window left; whoever takes it has it read. */
export function takeUnread(): readonly UnreadDocument[] {
  const documents = readAll();
  localStorage.removeItem(storageKey);
  return documents;
}
