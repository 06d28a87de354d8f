import { EventEmitter } from 'node:events';
import type { ScrapeEvent } from '#main/intake/shared/scrape-event.ts';

/** Tells pages about documents on their way into the organization. */
export const scrapeEventBus = new EventEmitter<{ event: [ScrapeEvent] }>();

export const tellPages = (event: ScrapeEvent): boolean => scrapeEventBus.emit('event', event);
