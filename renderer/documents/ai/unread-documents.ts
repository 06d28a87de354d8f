import type { DocumentUnread } from '#main/intake/shared/scrape-event.ts';

export type UnreadDocument = Omit<DocumentUnread, 'type'>;

/** Each has a key of its own: thousands may be handed in at once. */
const prefix = 'quillkite-unread-document ';

/** Remembers a document that is to be read: the window may close before its turn. */
export const rememberUnread = (document: UnreadDocument): void =>
  localStorage.setItem(prefix + document.documentJazzId, JSON.stringify(document));

export const forgetUnread = (documentId: string): void => localStorage.removeItem(prefix + documentId);

/** What the last window left, in any order; whoever takes it has it read. */
export function takeUnread(): readonly UnreadDocument[] {
  const stored = Object.entries(localStorage).filter(([key]) => key.startsWith(prefix)) as [string, string][];
  for (const [key] of stored) localStorage.removeItem(key);
  return stored.map(([, document]) => JSON.parse(document) as UnreadDocument);
}
