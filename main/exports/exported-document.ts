import { loadReferenced, loadSources } from '#main/data/load-sources.ts';
import type { MainProcessAccount } from '#main/data/shared/account.ts';
import { type DocumentSummary, summarizeDocument } from '#main/data/shared/document-summary.ts';
import { CustomV1AiResult, type Document } from '#main/data/shared/document.ts';

/** A document as destinations get it. */
export interface ExportedDocument extends DocumentSummary {
  /** With its time, where the summary has only the day. */
  readonly storedDate?: Date | undefined;
  /** As AI extraction read it. */
  readonly taxAmount?: number | undefined;
}

export async function describeForExport(document: Document, account: MainProcessAccount): Promise<ExportedDocument> {
  const [sources, ai] = await Promise.all([
    loadSources(document, account),
    loadReferenced(document, 'ai', CustomV1AiResult, account),
  ]);
  return { ...summarizeDocument(document, sources), storedDate: document.date, taxAmount: ai && aiTaxAmount(ai) };
}

/** Earlier extraction services named it otherwise, so only the current one counts. */
function aiTaxAmount({ model, data }: { model: string; data: unknown }): number | undefined {
  const { taxAmount } = (model === 'custom-v1' && data ? data : {}) as { taxAmount?: unknown };
  return typeof taxAmount === 'number' && Number.isFinite(taxAmount) ? Math.abs(taxAmount) : undefined;
}
