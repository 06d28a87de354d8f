import { useEffect } from 'react';
import { describeFailure } from '#renderer/describe-failure.ts';
import { ProgressBar } from '#renderer/kit/progress-bar.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { rpcClient } from '#renderer/rpc.ts';

const isPdfPath = (path: string): boolean => path.toLowerCase().endsWith('.pdf');

/** The system keeps what other programs drag there; it is gone before it could be read. */
const isTemporaryPath = (path: string): boolean => path.startsWith('/var/folders');

/** Takes PDFs of this computer into the organization: files opened with the program, and those given to `importFiles`. */
export function useDocumentImport(organizationId: string | undefined) {
  const { t } = useI18n();

  useEffect(
    () =>
      window.api.onFileOpened((filepath) => {
        console.log('[ImportDocuments] Renderer received file path', filepath);
        if (!isPdfPath(filepath)) {
          console.warn('Ignoring non-PDF file import', filepath);
        } else if (!organizationId) {
          console.warn('Ignoring PDF import because no organization is selected', filepath);
          toast.error(t('app.importSelectOrg'));
        } else {
          toast.promise(rpcClient.app.addLocalInvoice({ filepath, organizationId }), {
            loading: t('app.adding'),
            success: t('app.documentAdded'),
            error: (error: unknown) => ({ message: t('app.addFailed'), description: describeFailure(error) }),
          });
        }
      }),
    [organizationId, t],
  );

  /** Gives one message for all files. Those that fail do not keep the others out. */
  async function importFiles(files: readonly File[]): Promise<void> {
    if (files.length === 0) return;
    if (!organizationId) {
      toast.error(t('app.importSelectOrgs'));
      return;
    }
    const paths = await Promise.all(files.map((file) => window.api.getPathForFile(file)));
    const documents = paths.filter((path) => {
      if (isTemporaryPath(path)) return false;
      if (!isPdfPath(path)) console.warn('Ignoring non-PDF dropped file', path);
      return isPdfPath(path);
    });
    if (documents.length === 0) return;

    const count = documents.length;
    let done = 0;
    const id = toast.loading(t('app.addingDocuments', { count }));
    const results = await Promise.allSettled(
      documents.map(async (filepath) => {
        try {
          await rpcClient.app.addLocalInvoice({ filepath, organizationId });
        } finally {
          const progress = <ProgressBar className="mt-2" value={(++done / count) * 100} />;
          toast.loading(t('app.addingDocuments', { count }), { id, description: count > 1 && progress });
        }
      }),
    );
    const reasons = results.flatMap((result) => (result.status === 'rejected' ? [describeFailure(result.reason)] : []));
    if (reasons.length === 0) {
      toast.success(t('app.documentsAdded', { count }), { id, description: undefined });
    } else {
      toast.error(t('app.documentsAddFailed', { count: reasons.length }), {
        id,
        description: <FailureList reasons={reasons} />,
        // It takes a while to read which files are missing.
        duration: Number.POSITIVE_INFINITY,
        closeButton: true,
      });
    }
  }

  return { importFiles };
}

function FailureList({ reasons }: { reasons: readonly string[] }) {
  return (
    <ul className="mt-1 max-h-40 space-y-1 overflow-y-auto wrap-anywhere">
      {[...new Set(reasons)].map((reason) => (
        <li key={reason}>{reason}</li>
      ))}
    </ul>
  );
}
