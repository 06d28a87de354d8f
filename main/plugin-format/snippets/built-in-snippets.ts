import { getInvoicesFromChargebeePortal } from '#main/plugin-format/snippets/chargebee-snippet.ts';
import {
  getInvoiceFromStripeUrl,
  getInvoicesFromStripeBillingPortal,
} from '#main/plugin-format/snippets/stripe-snippets.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

/** Step lists that plugins run by name, for billing portals that many vendors share. Each expects `args.url`. */
export const builtInSnippets: Readonly<Record<string, Step[]>> = {
  getInvoicesFromChargebeePortal,
  getInvoicesFromStripeBillingPortal,
  getInvoiceFromStripeUrl,
};
