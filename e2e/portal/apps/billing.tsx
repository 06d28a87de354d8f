/*
 * Shows invoices a page at a time, with the page number held in the component's state. That number
 * is part of the query's key, so Next leads to another request. Each row posts its own ticket in a
 * form, and the answer opens in a new tab.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { AppInvoice } from '#e2e/portal/web-apps.ts';

/** Pages have no address of their own, and nothing of a page stands there before its answer has come. */
function Invoices() {
  const [page, setPage] = useState(0);
  const { data } = useQuery({
    queryKey: [page],
    queryFn: async () =>
      (await (await fetch(`/billing/invoices?page=${page}`)).json()) as { invoices: AppInvoice[]; hasNext: boolean },
  });
  // A new key has no data yet: the old rows and the Next button go at once, so a second click
  // can't skip a page.
  if (!data) return <p>Loading…</p>;
  return (
    <>
      <table>
        <tbody>
          {data.invoices.map(({ number, date, total, ticket }) => (
            <tr key={number}>
              <td className="number">{number}</td>
              <td className="date">{date}</td>
              <td className="total">{total}</td>
              <td aria-label="Document">
                <form method="post" action="/billing/document" target="_blank">
                  <input type="hidden" name="ticket" value={ticket} />
                  <button>Show</button>
                </form>
              </td>
            </tr>
          ))}
        </tbody>
      </table>
      {data.hasNext && (
        <button className="next" onClick={() => setPage(page + 1)}>
          Next
        </button>
      )}
    </>
  );
}

createRoot(document.body.appendChild(document.createElement('main'))).render(
  <QueryClientProvider client={new QueryClient()}>
    <Invoices />
  </QueryClientProvider>,
);
