import { getInvoicesFromChargebeePortal } from '#main/plugins/shared/snippets/chargebee-snippet.ts';
import {
  getInvoiceFromStripeUrl,
  getInvoicesFromStripeBillingPortal,
} from '#main/plugins/shared/snippets/stripe-snippets.ts';
import type { Step } from '#main/plugins/shared/step-format.ts';

/** Step lists that plugins run by name, for billing portals that many vendors share. Each expects `args.url`. */
export const builtInSnippets: Readonly<Record<string, Step[]>> = {
  getInvoicesFromChargebeePortal,
  getInvoicesFromStripeBillingPortal,
  getInvoiceFromStripeUrl,
};
