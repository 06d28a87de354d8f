import { expect, it } from 'vitest';
import { followScrapeEvents, tellPages } from '#main/intake/scrape-event-bus.ts';
import type { InvoicePersisted, ScrapeEvent } from '#main/intake/shared/scrape-event.ts';

it('tells the next page once which documents came in unread while there was none', () => {
  const ids = { organizationId: 'acme', documentJazzId: 'invoice', pdfJazzId: 'pdf' };
  const event = { type: 'invoicePersisted', shouldAutoProcess: true, ...ids } as InvoicePersisted;
  tellPages(event);
  tellPages({ ...event, shouldAutoProcess: false });

  const heard: ScrapeEvent[] = [];
  const stop = followScrapeEvents((each) => heard.push(each));
  expect(heard).toEqual([{ type: 'documentUnread', ...ids }]);
  tellPages(event);
  expect(heard).toHaveLength(2);
  stop();
  followScrapeEvents((each) => heard.push(each))();
  expect(heard).toHaveLength(2);
});
