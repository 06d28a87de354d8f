import { useQuery } from '@tanstack/react-query';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { flatExportFileName } from '#main/exports/shared/export-path.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { loadDocumentPdf } from '#renderer/exports/files/load-document-pdf.ts';
import { getMergedPdfFileName, mergePdfBlobs } from '#renderer/exports/files/merge-pdfs.ts';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient, rpcQueryUtils } from '#renderer/rpc.ts';

const id = 'print-pdf';

/** Prints documents as one job, and says how it went. Nothing while there is no printer. */
export function usePrintDocuments() {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const organization = useCurrentOrganization();
  const account = useSignedInAccount();
  const { data: printers } = useQuery(
    rpcQueryUtils.app.getPrinterAvailability.queryOptions({ refetchInterval: 10_000, staleTime: 10_000 }),
  );
  if (!printers?.available || !account.$isLoaded || !organization.$isLoaded) return undefined;

  return async (documents: readonly DocumentSummary[]) => {
    track('Print Requested', {
      selected_count: documents.length,
      has_available_printer: true,
      printer_count: printers.count,
      has_account: true,
    });
    const printable = documents.filter(({ hasPdf }) => hasPdf);
    const count = printable.length;
    const preparing = count === 1 ? t('export.preparingPdfPrint') : t('export.preparingPdfsPrint', { count });
    toast.loading(preparing, { id });
    try {
      const files = (await Promise.all(printable.map((document) => loadDocumentPdf(document, account)))).filter(
        (file) => file !== undefined,
      );
      const skipped = documents.length - files.length;
      if (skipped > 0) toast(t('export.skippedWithoutPrintablePdf', { count: skipped }), { id: 'print-pdf-skipped' });
      if (files.length === 0) {
        toast.error(t('export.printPdfLoadFailed'), { id });
        return;
      }
      const pdf = await mergePdfBlobs(files.map(({ blob }) => blob));
      const [only] = count === 1 ? printable : [];
      const fileName = only ? flatExportFileName(only, organization.export) : getMergedPdfFileName(files.length);
      const contentBase64 = new Uint8Array(await pdf.arrayBuffer()).toBase64();
      const { success, cancelled, error } = await rpcClient.exports.printPdf({ contentBase64, fileName });
      if (!success && !cancelled) {
        toast.error(error ?? t('export.printDialogFailed'), { id });
        return;
      }
      for (const { record } of files) markFirstExport(record);
      if (cancelled) toast.dismiss(id);
      else toast.success(t('export.printRequested'), { id });
    } catch (error) {
      console.error('Failed to print invoice PDF', error);
      toast.error(t('export.printDialogFailed'), { id });
    }
  };
}
