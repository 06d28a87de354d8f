import { Effect } from 'effect';
import { z } from 'zod';
import { tabServicesLayer } from '#main/browser/automation-browser-layer.ts';
import { AutomationBrowser } from '#main/browser/automation-browser.ts';
import { WindowContext } from '#main/browser/browser-window.ts';
import { extractFieldsScript } from '#main/browser/page-scripts.ts';
import type { KnownMails } from '#main/mail/known-mails.ts';
import type { ReadMail } from '#main/mail/read-mail.ts';
import type { ReceiptLink, ReceiptPortal } from '#main/mail/receipt-portals.ts';
import type { ScannedMessage } from '#main/mail/scan-mailboxes.ts';
import { scrapedDocumentFormat } from '#main/plugins/documents/scraped-document.ts';
import { PluginStatusHandler } from '#main/plugins/run-state/plugin-status-handler.ts';
import { publishInvoice } from '#main/plugins/steps/document-steps.ts';

interface PageFormat {
  /** Is there once the receipt is. */
  readonly receipt: string;
  readonly fields: Parameters<typeof extractFieldsScript>[0];
  /** Of a text that says more than its value. */
  readonly values?: Readonly<Record<string, RegExp>>;
}

const pageFormats: Readonly<Record<ReceiptPortal, PageFormat>> = {
  paddle: {
    receipt: '.receipt-table',
    fields: {
      id: 'h1.c-heading',
      date: 'time',
      total: '#total-with-tax-amount',
      vendorName: '.header-link',
      vendorDomain: { selector: '.header-link', attribute: 'href' },
      vatNumber: '.g-container .end-sm',
    },
    values: { id: / #(.+)/, vatNumber: /VAT Number:\s*(\w+)/ },
  },
  sumup: {
    receipt: '#sale_receipt_no .value',
    fields: {
      id: '#sale_receipt_no .value',
      date: '#date_time',
      total: '.amount-value',
      vendorName: '#merchant_data .box-title',
      vatNumber: '#merchant_data > div:nth-child(3)',
    },
  },
};

const textsFormat = z.record(z.string(), z.string().optional());
const vendorFormat = z.object({
  vendorName: z.string().optional(),
  vendorDomain: z.string().optional(),
  vatNumber: z.string().optional(),
});

const statusScript = `() => performance.getEntriesByType('navigation')[0]?.responseStatus ?? 0`;

const readReceiptPage = Effect.fnUntraced(function* ({ portal, url }: ReceiptLink) {
  const browser = yield* AutomationBrowser;
  const { receipt, fields, values = {} } = pageFormats[portal];
  yield* browser.navigate(url);
  // Many are gone after a while; there is nothing to wait for.
  const status = yield* browser.executeInPage(statusScript, z.number());
  if (status >= 400) return yield* Effect.fail(new Error(`The page answers with error ${status}`));
  yield* browser.waitForSelector(receipt);
  const texts = yield* browser.executeInPage(extractFieldsScript(fields), textsFormat);
  const entries = Object.entries(texts).flatMap(([name, text = '']) => {
    const pattern = values[name];
    const value = (pattern ? pattern.exec(text)?.[1] : text)?.trim();
    return value ? [[name, value]] : [];
  });
  const page: unknown = Object.fromEntries(entries);
  return {
    document: yield* Effect.try({
      try: () => scrapedDocumentFormat.parse(page),
      catch: (error) => error as z.ZodError,
    }),
    vendor: vendorFormat.parse(page),
    pdf: yield* browser.getPdf(),
  };
});

/** Prints the receipt to which a mail leads. Answers false when it has been collected before. */
export const publishReceiptPage = Effect.fnUntraced(function* (
  link: ReceiptLink,
  { metadata }: ReadMail,
  { mailKey }: ScannedMessage,
  known: KnownMails,
) {
  const { portal: via, url } = link;
  yield* Effect.logInfo(`Extracting ${via} invoice from ${url}`);
  const tab = yield* WindowContext;
  // Anybody can send a link: its page sees no sign-in of the integrations, which may share a session with the mailbox.
  const { document, vendor, pdf } = yield* readReceiptPage(link).pipe(
    Effect.provide(tabServicesLayer({ ...tab, contextId: `mail-${tab.uniqueId}` })),
    Effect.timeout('30 seconds'),
    Effect.mapError(({ message }) => new Error(`Failed to extract ${via} invoice from ${url}: ${message}`)),
  );
  const { vendorName: name, vendorDomain: domain, vatNumber } = vendor;
  const email = { ...metadata, mailKey, browserExtract: { via, vendor: { name, domain, vatNumber } } };
  const id = known.takeReceiptId(document.id, email);
  if (id === undefined) return false;
  yield* PluginStatusHandler.use((handler) => handler.dispatch({ type: 'reportDocument', new: 1 }));
  yield* publishInvoice({ ...document, id, invoiceId: document.id, type: 'invoice' }, pdf, { email });
  return true;
});
