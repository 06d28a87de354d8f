import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { getErrorMessage } from '#main/system/shared/error-message.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useDocumentCollection } from '#renderer/data/use-document-collection.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { allPeriod, getPeriodRange } from '#renderer/documents/document-period.ts';
import {
  type ExportChoice,
  exportPeriodLabel,
  exportZipFileName,
  selectExportDocuments,
} from '#renderer/exports/files/export-names.ts';
import { writeExport } from '#renderer/exports/files/write-export.ts';
import { useLeftOutNotice } from '#renderer/exports/status/use-left-out-notice.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

interface FileExportOptions {
  usePattern?: boolean;
  includeCsv?: boolean;
  exportAsZip?: boolean;
}

const toastId = 'export-pdfs';

/** Saves documents in a folder that the user chooses. Says how it went; false when no folder could be chosen. */
export function useDocumentExport() {
  const { t, locale } = useI18n();
  const { track } = useAnalytics();
  const organization = useCurrentOrganization();
  const account = useSignedInAccount();
  const { rows, unavailableKeys } = useDocumentCollection('invoices');
  const describeLeftOut = useLeftOutNotice();

  const chooseFolder = async (exportAsZip: boolean) => {
    try {
      return await rpcClient.exports.selectFilesystemDirectory({ exportAsZip });
    } catch (error) {
      console.error('The folder dialog has failed', error);
      const description = error instanceof Error ? error.message : undefined;
      toast.error(t('export.failedChooseDirectory'), { id: toastId, description });
      return undefined;
    }
  };

  const showOutcome = (total: number, successful: number, description: string | undefined) => {
    const failed = total - successful;
    if (successful === 0) {
      const message = total === 1 ? t('export.pdfExportFailed') : t('export.pdfExportFailureCount', { count: failed });
      toast.error(message, { id: toastId, description, duration: 20_000 });
      return;
    }
    const exported = total === 1 ? t('export.pdfExported') : t('export.exportedPdfs', { count: successful });
    const message = failed > 0 ? `${exported}. ${t('export.failedCountOnly', { count: failed })}` : exported;
    // The list of the documents may be missing where all of them are there.
    if (failed > 0 || description) toast.warning(message, { id: toastId, description, duration: 10_000 });
    else toast.success(message, { id: toastId });
  };

  const trackOutcome = (
    { ids, period = allPeriod }: ExportChoice,
    { includeCsv = false, exportAsZip = false }: FileExportOptions,
    documents: readonly DocumentSummary[],
    { successful, firstTime, alreadyExported }: Awaited<ReturnType<typeof writeExport>>,
  ) => {
    const total = documents.length;
    track('Export Success', {
      period: ids ? (total === 1 ? 'single' : 'custom') : getPeriodRange(period).periodName,
      count: total,
      includeCsv,
      exportAsZip,
      attempted_count: total,
      successful_count: successful,
      failed_count: total - successful,
      missing_pdf_count: documents.filter(({ hasPdf }) => !hasPdf).length,
      skipped_duplicate_path_count: 0,
      first_time_export_count: firstTime,
      already_exported_count: alreadyExported,
    });
  };

  return async (choice: ExportChoice, options: FileExportOptions = {}): Promise<boolean> => {
    if (!organization.$isLoaded || !account.$isLoaded) return false;
    const { usePattern = false, includeCsv = false, exportAsZip = false } = options;
    const documents = selectExportDocuments(rows, choice);
    const total = documents.length;
    const [first] = documents;
    if (choice.ids?.length === 1 && !first?.hasPdf) {
      const description = first && describeLeftOut([first], () => undefined);
      toast.error(t(first ? 'export.pdfExportFailed' : 'export.invoiceNotFound'), { id: toastId, description });
      return true;
    }
    const folder = await chooseFolder(exportAsZip);
    if (typeof folder !== 'string') return folder === null;

    const preparing = t(total === 1 ? 'export.preparingPdf' : 'export.preparingPdfs');
    // The reason of an earlier failure may still be in sight.
    toast.loading(preparing, { id: toastId, description: undefined, duration: undefined });
    const zipName = exportZipFileName(organization.name, exportPeriodLabel(choice, documents, locale));
    const problems = new Map<DocumentSummary | undefined, string>();
    const onProblem = (error: unknown, document?: DocumentSummary) => {
      console.error('A document could not be saved', error);
      problems.set(document, getErrorMessage(error));
    };
    const counts = await writeExport({
      folder,
      documents,
      patterns: organization.export,
      usePattern,
      includeCsv,
      zipName: exportAsZip ? zipName : undefined,
      account,
      onProblem,
      onProgress: (current) => {
        if (total === 1) return;
        const isRead = current === total;
        const progress = isRead ? t('export.exportingPdfs') : t('export.preparingPdfProgress', { current, total });
        toast.loading(progress, { id: toastId });
      },
    }).catch((error: unknown) => {
      onProblem(error);
      return { successful: 0, firstTime: 0, alreadyExported: 0, leftOut: [] };
    });

    const unavailable = choice.ids ? 0 : unavailableKeys.length;
    const notices = [
      problems.get(undefined),
      describeLeftOut(counts.leftOut, (document) => problems.get(document)),
      unavailable > 0 && t('export.unavailableMissing', { count: unavailable }),
    ];
    showOutcome(total, counts.successful, notices.filter(Boolean).join('\n') || undefined);
    trackOutcome(choice, options, documents, counts);
    return true;
  };
}
