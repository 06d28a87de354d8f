import { loadReferenced, loadSources } from '#main/data/load-sources.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { sharedDate } from '#main/data/shared/document-day.ts';
import { type DocumentSummary, summarizeDocument } from '#main/data/shared/document-summary.ts';
import { CustomV1AiResult, type Document } from '#main/data/shared/document.ts';

/** A document as destinations get it. */
export interface ExportedDocument extends DocumentSummary {
  /** The same day in UTC, with its time if it has one. */
  readonly storedDate?: Date | undefined;
  /** As AI extraction read it. */
  readonly taxAmount?: number | undefined;
}

/** Documents that name no currency count in euros everywhere in the program. */
export const isInEuros = ({ currency }: ExportedDocument): boolean => !currency || currency === 'EUR';

/** It gives money back, whether its amount bears a minus or not. */
export const isCreditNote = ({ type }: ExportedDocument): boolean =>
  type === 'refund' || type === 'outgoing_credit_note';

export async function describeForExport(document: Document, account: MainProcessAccount): Promise<ExportedDocument> {
  const [sources, ai] = await Promise.all([
    loadSources(document, account),
    loadReferenced(document, 'ai', CustomV1AiResult, account),
  ]);
  const summary = summarizeDocument(document, sources);
  const storedDate = document.date && sharedDate(document.date);
  return { ...summary, storedDate, taxAmount: ai && aiTaxAmount(ai) };
}

/** Earlier extraction services named it otherwise, so only the current one counts. */
function aiTaxAmount({ model, data }: { model: string; data: unknown }): number | undefined {
  const { taxAmount } = (model === 'custom-v1' && data ? data : {}) as { taxAmount?: unknown };
  return typeof taxAmount === 'number' && Number.isFinite(taxAmount) ? Math.abs(taxAmount) : undefined;
}
