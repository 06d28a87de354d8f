import { createTranslator } from '#i18n/translations.ts';
import { changeAttributes } from '#main/data/shared/document-attributes.ts';
import type { DocumentValues } from '#main/data/shared/document-values.ts';
import type { Document, DocumentAiResult } from '#main/data/shared/document.ts';
import type { Organization } from '#main/data/shared/organization.ts';
import {
  coerceCustomAttributeValue,
  type MappedAiFields,
  mapAiExtractionFields,
} from '#renderer/documents/ai/ai-fields.ts';
import { keepChanges } from '#renderer/documents/ai/keep-changes.ts';
import { toast } from '#renderer/kit/toast.ts';
import { readStoredLocale } from '#renderer/kit/use-i18n.ts';
import { matchVendorByName } from '#renderer/vendors/match-vendor.ts';

const ifThere = { $onError: 'catch' } as const;

/**
 * Writes what an extraction found into the document; tells whether it could. The user hears of a failure here. What
 * was changed since `before` stays.
 */
export async function applyAiResult(
  document: Document,
  aiResult: DocumentAiResult,
  organization: Organization,
  before?: DocumentValues,
): Promise<boolean> {
  const { $jazz } = document;
  try {
    $jazz.set('ai', aiResult);
    const found = mapAiExtractionFields(aiResult);
    if (found.error) {
      $jazz.delete('ai');
      return false;
    }
    const fields = before ? keepChanges(found, document, before) : found;
    const names = [fields.vendorName, fields.vendorFriendlyName].flatMap((name) => (name ? [name] : []));
    await assignVendorFromAi(document, names, organization);
    applyPlainFields(document, fields, organization.vatNumber);
    await applyAiCustomAttributes(document, fields, organization);
    return true;
  } catch (error) {
    const message = createTranslator(readStoredLocale())('app.applyAiFailed');
    console.error(message, error);
    toast.error(message, { id: `extracting-data${$jazz.refs.pdf?.id}` });
    return false;
  }
}

function applyPlainFields(document: Document, fields: MappedAiFields, ownVatNumber: string | undefined) {
  const { $jazz } = document;
  const { date, total, currency, documentType, invoiceId, vendorTaxId } = fields;
  if (date) $jazz.set('date', date);
  if (total !== undefined) $jazz.set('amount', total);
  if (currency && /^[A-Z]{3}$/.test(currency)) $jazz.set('currency', currency);

  const isOwn = documentType === 'invoice' && Boolean(vendorTaxId) && vendorTaxId === ownVatNumber;
  const type = isOwn ? 'outgoing_invoice' : documentType;
  if (type && type !== 'other') $jazz.set('type', type);

  if (!invoiceId) return;
  $jazz.set('documentId', invoiceId);
  if ($jazz.raw.get('type') !== 'other') $jazz.set('invoiceId', invoiceId);
}

/** Only a vendor whose name hardly differs is set without asking. */
async function assignVendorFromAi(
  document: Document,
  names: readonly string[],
  organization: Organization,
): Promise<void> {
  const { vendors } = await organization.$jazz.ensureLoaded({ resolve: { vendors: { $each: ifThere } } });
  const candidates = vendors.flatMap((vendor) =>
    vendor.$isLoaded && vendor.acceptanceMode !== 'ignored' ? [vendor] : [],
  );
  const match = matchVendorByName(names, candidates);
  const { $jazz } = document;
  if (match?.shouldAutoSet && match.vendor.$jazz.id !== $jazz.raw.get('vendor')) $jazz.set('vendor', match.vendor);
}

/** Attributes that the answer leaves out or gives in a wrong form keep their value. */
async function applyAiCustomAttributes(
  document: Document,
  { customAttributes: found }: MappedAiFields,
  organization: Organization,
): Promise<void> {
  if (!found) return;
  const { customAttributes: definitions } = await organization.$jazz.ensureLoaded({
    resolve: { customAttributes: { $each: ifThere } },
  });
  const accepted = (definitions ?? []).flatMap((definition) => {
    const value = definition.$isLoaded ? coerceCustomAttributeValue(definition, found[definition.key]) : undefined;
    return definition.$isLoaded && value !== undefined ? [[definition.key, value] as const] : [];
  });
  if (accepted.length > 0) changeAttributes(document, Object.fromEntries(accepted));
}
