import { referencedId } from '#main/data/referenced-id.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { type DocumentSummary, summarizeDocument } from '#main/data/shared/document-summary.ts';
import { CustomV1AiResult, type Document, PluginInstance } from '#main/data/shared/document.ts';
import { Vendor } from '#main/data/shared/vendor.ts';

/** A document as destinations get it. */
export interface ExportedDocument extends DocumentSummary {
  /** With its time, where the summary has only the day. */
  readonly storedDate?: Date | undefined;
  /** As AI extraction read it. */
  readonly taxAmount?: number | undefined;
}

export async function describeForExport(document: Document, account: MainProcessAccount): Promise<ExportedDocument> {
  const load = async <Value extends { readonly $isLoaded: boolean }>(
    field: 'vendor' | 'instance' | 'ai',
    from: { load(id: string, options: { loadAs: MainProcessAccount; skipRetry: true }): Promise<Value> },
  ) => {
    const id = referencedId(document, field);
    const value = id ? await from.load(id, { loadAs: account, skipRetry: true }) : undefined;
    return value?.$isLoaded ? (value as Extract<Value, { $isLoaded: true }>) : undefined;
  };
  const [vendor, instance, ai] = await Promise.all([
    load('vendor', Vendor),
    load('instance', PluginInstance),
    load('ai', CustomV1AiResult),
  ]);
  return {
    ...summarizeDocument(document, { vendor, instance }),
    storedDate: document.date,
    taxAmount: ai && aiTaxAmount(ai),
  };
}

/** Earlier extraction services named it otherwise, so only the current one counts. */
function aiTaxAmount({ model, data }: { model: string; data: unknown }): number | undefined {
  const { taxAmount } = (model === 'custom-v1' && data ? data : {}) as { taxAmount?: unknown };
  return typeof taxAmount === 'number' && Number.isFinite(taxAmount) ? Math.abs(taxAmount) : undefined;
}
