import { EventEmitter } from 'node:events';
import type { ScrapeEvent } from '#main/intake/shared/scrape-event.ts';
import { settings } from '#main/settings/settings.ts';

/** Tells pages about documents on their way into the organization. */
export const scrapeEventBus = new EventEmitter<{ event: [ScrapeEvent] }>();

/** Imports and runs end after the window: what waits for AI extraction then is kept for the next page. */
export function tellPages(event: ScrapeEvent): void {
  if (scrapeEventBus.emit('event', event) || event.type !== 'invoicePersisted' || !event.shouldAutoProcess) return;
  const { organizationId, documentJazzId, pdfJazzId } = event;
  const unread = settings.get('unreadDocuments') ?? [];
  settings.set({ unreadDocuments: [...unread, { organizationId, documentJazzId, pdfJazzId }] });
}

export function followScrapeEvents(push: (event: ScrapeEvent) => void): () => void {
  scrapeEventBus.on('event', push);
  const unread = settings.get('unreadDocuments');
  for (const document of unread ?? []) push({ type: 'documentUnread', ...document });
  if (unread) settings.delete('unreadDocuments');
  return () => void scrapeEventBus.off('event', push);
}
