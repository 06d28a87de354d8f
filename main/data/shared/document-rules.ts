import type { Document, DocumentMetadata, EmailMetadata } from '#main/data/shared/document.ts';
import { readEntry } from '#main/data/shared/read-entry.ts';

/** Portals of payment processors, as `browserExtract.via` names them. */
export const PAYMENT_PROCESSOR_LABELS = { paddle: 'Paddle', stripe: 'Stripe', sumup: 'SumUp' } as const;

/** Sources of documents that are not integrations. */
const PROVIDER_DISPLAY_NAMES: Readonly<Record<string, string>> = {
  local: 'Imported Document',
  'local-mobile': 'Scanned Document',
  mail: 'Email Invoice',
};

/** Invoices of the product's own billing come into the organization as documents. */
export const isQuillkiteInvoice = ({ provider }: Pick<Document, 'provider'>): boolean => provider === 'quillkite';

export const isMailDocument = (document: Pick<Document, 'provider'> | undefined): boolean =>
  document?.provider === 'mail';

export const hasEmailMetadata = (metadata: DocumentMetadata): boolean => 'email' in metadata;

export function getMailSender(email: EmailMetadata | undefined): { name?: string; address?: string } {
  const from = email?.from;
  return typeof from === 'string' ? { address: from } : { ...from };
}

export const getProviderDisplayName = (provider: string | undefined): string =>
  provider ? (readEntry(PROVIDER_DISPLAY_NAMES, provider) ?? provider) : 'Unknown';

export const isLocalProvider = (provider: string): boolean => provider === 'local' || provider === 'local-mobile';

export const isMailOrLocalProvider = (provider: string): boolean => provider === 'mail' || isLocalProvider(provider);

export const UNKNOWN_VENDOR = 'Unknown Vendor';

/** The vendor, else the integration that collected the document. */
export function getDocumentVendorName(document: Document | { readonly $isLoaded: false }): string {
  if (!document.$isLoaded) return UNKNOWN_VENDOR;
  const { vendor, instance } = document;
  if (vendor?.$isLoaded) return vendor.name;
  return instance?.$isLoaded ? instance.name : UNKNOWN_VENDOR;
}
