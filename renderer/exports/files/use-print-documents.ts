import { useQuery } from '@tanstack/react-query';
import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { flatExportFileName } from '#main/exports/shared/export-path.ts';
import { markFirstExport } from '#main/exports/shared/mark-first-export.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { useCurrentOrganization } from '#renderer/data/use-current-organization.ts';
import { useSignedInAccount } from '#renderer/data/use-signed-in-account.ts';
import { useDocumentNames } from '#renderer/documents/name-documents.ts';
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
  const nameDocuments = useDocumentNames();
  const organization = useCurrentOrganization();
  const account = useSignedInAccount();
  const { data: printers } = useQuery(
    rpcQueryUtils.app.getPrinterAvailability.queryOptions({ refetchInterval: 10_000, staleTime: 10_000 }),
  );
  if (!printers?.available || !account.$isLoaded || !organization.$isLoaded) return undefined;

  const nameFile = (document: DocumentSummary) => flatExportFileName(document, organization.export);
  const showSkipped = (skipped: readonly DocumentSummary[]) => {
    const count = skipped.length;
    if (count === 0) return;
    toast(t('export.skippedWithoutPrintablePdf', { count }), {
      id: 'print-pdf-skipped',
      description: nameDocuments(skipped),
      // The print dialog's window lies over it at first.
      duration: 20_000,
    });
  };

  const showCutOff = (cutOff: readonly DocumentSummary[]) => {
    if (cutOff.length === 0) return;
    const text = t('export.printedInPart', { documents: nameDocuments(cutOff) });
    toast.warning(text, { id: 'print-pdf-cut-off', duration: 20_000 });
  };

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
      const load = async (document: DocumentSummary) => {
        const file = await loadDocumentPdf(document, account);
        return file && { ...file, document };
      };
      const files = (await Promise.all(printable.map(load))).filter((file) => file !== undefined);
      const unreadable = new Set<Blob>();
      const blobs = files.map(({ blob }) => blob);
      const cutOff = new Set<Blob>();
      const pdf = await mergePdfBlobs(blobs, {
        onUnreadable: (blob, error) => {
          console.error('A document cannot be printed', error);
          unreadable.add(blob);
        },
        onCutOff: (blob) => void cutOff.add(blob),
      });
      const printed = files.filter(({ blob }) => !unreadable.has(blob));
      const rows = new Set(printed.map(({ document }) => document));
      showSkipped(documents.filter((document) => !rows.has(document)));
      showCutOff(files.filter(({ blob }) => cutOff.has(blob)).map(({ document }) => document));
      if (printed.length === 0) {
        toast.error(t('export.printPdfLoadFailed'), { id });
        return;
      }
      const [only] = count === 1 ? printable : [];
      const fileName = only ? nameFile(only) : getMergedPdfFileName(printed.length);
      const contentBase64 = new Uint8Array(await pdf.arrayBuffer()).toBase64();
      const { success, cancelled, error } = await rpcClient.exports.printPdf({ contentBase64, fileName });
      if (!success && !cancelled) {
        toast.error(error ?? t('export.printDialogFailed'), { id });
        return;
      }
      for (const { record } of printed) markFirstExport(record);
      if (cancelled) toast.dismiss(id);
      else toast.success(t('export.printRequested'), { id });
    } catch (error) {
      console.error('Failed to print invoice PDF', error);
      toast.error(t('export.printDialogFailed'), { id });
    }
  };
}
