/*
 * Draws a growing list of invoices inside a custom element's shadow root. The query collects the
 * pages, which are joined into one list, and the virtualizer chooses the rows around the scroll
 * position. Once the last loaded row is among them, an effect asks for another page, until an
 * answer says that there are no more.
 */
import { QueryClient, QueryClientProvider, useInfiniteQuery } from '@tanstack/react-query';
import { useVirtualizer } from '@tanstack/react-virtual';
import { useEffect, useRef } from 'react';
import { createRoot } from 'react-dom/client';
import type { AppInvoice } from '#e2e/portal/web-apps.ts';

/** Holds only the rows in view, and asks for more as its end comes near. */
function Ledger() {
  const scroller = useRef<HTMLDivElement>(null);
  const { data, fetchNextPage, hasNextPage, isFetching } = useInfiniteQuery({
    queryKey: ['ledger'],
    initialPageParam: 0,
    queryFn: async ({ pageParam }) =>
      (await (await fetch(`/ledger/invoices?page=${pageParam}`)).json()) as {
        invoices: AppInvoice[];
        hasNext: boolean;
      },
    // Pages count from 0, so after pages 0 and 1 the next is 2. Undefined ends the list.
    getNextPageParam: ({ hasNext }, pages) => (hasNext ? pages.length : undefined),
  });
  const invoices = data?.pages.flatMap((page) => page.invoices) ?? [];
  const rows = useVirtualizer({
    count: invoices.length,
    getScrollElement: () => scroller.current,
    estimateSize: () => 40,
  });
  const items = rows.getVirtualItems();
  // With 25 invoices this holds once row 24 is drawn.
  const isAtEnd = (items.at(-1)?.index ?? -1) >= invoices.length - 1;
  useEffect(() => {
    // Waits for a request under way, then checks again when it ends, so short pages follow each
    // other until the view is full.
    if (isAtEnd && hasNextPage && !isFetching) void fetchNextPage();
  }, [isAtEnd, hasNextPage, isFetching, fetchNextPage]);

  return (
    <div ref={scroller} className="scroller" style={{ height: 300, overflow: 'auto' }}>
      <div style={{ height: rows.getTotalSize(), position: 'relative' }}>
        {items.map(({ key, index, start }) => {
          const invoice = invoices[index];
          return (
            invoice && (
              <div key={key} className="invoice" style={{ position: 'absolute', top: start }}>
                <b>{invoice.number}</b> <time>{invoice.date}</time> <i>{invoice.total}</i>{' '}
                <a href={`/ledger/document?ticket=${invoice.ticket}`}>PDF</a>
              </div>
            )
          );
        })}
      </div>
      {data && !hasNextPage && <p className="end">No more invoices</p>}
    </div>
  );
}

class InvoiceLedger extends HTMLElement {
  connectedCallback() {
    // Selectors on the document don't reach into a shadow root; a script has to go through the
    // element's shadowRoot.
    createRoot(this.attachShadow({ mode: 'open' })).render(
      <QueryClientProvider client={new QueryClient()}>
        <Ledger />
      </QueryClientProvider>,
    );
  }
}

customElements.define('invoice-ledger', InvoiceLedger);
document.body.append(document.createElement('invoice-ledger'));
